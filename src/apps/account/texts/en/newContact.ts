export const newContact = {
  new_contact: {
    title: 'You can’t use this one yet',
    phone:
      'This phone number was changed recently. To keep your money safe, it can’t reset your PIN or password until {{hour}} on {{day}}.',
    email:
      'This email address was changed recently. To keep your money safe, it can’t reset your PIN or password until {{hour}} on {{day}}.',
    help: 'If it wasn’t you who changed it, or you can’t wait, please call us now: {{hotline}}.',
    call: 'Call support',
  },
};

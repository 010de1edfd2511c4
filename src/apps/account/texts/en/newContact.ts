export const newContact = {
  new_contact: {
    title: 'You can’t use this one yet',
    phone:
      'This phone number was changed recently. To keep your money safe, it can’t reset your PIN or password until {{time}}.',
    email:
      'This email address was changed recently. To keep your money safe, it can’t reset your PIN or password until {{time}}.',
    help: 'If you didn’t change it, or can’t wait, please call us now: {{hotline}}.',
    call: 'Call support',
  },
};

export const contact = {
  update_info: {
    change: 'Change',
    update: 'Update',
    instruction: 'We will send a code to make sure that this is yours.',
    notice: 'You sign in with this, and it receives the codes for your transactions.',
    notice_phone_not_verify: 'This number is not verified yet. Verify it to protect your account.',
    notice_email_not_verify: 'This address is not verified yet. Verify it to protect your account.',
    invalid_email: 'This is not an e-mail address. Please check it.',
    verify_by_otp: 'Verify with a code',
    phone_success: 'Your phone number is updated.',
    phone_verify_success: 'Your phone number is verified.',
    email_success: 'Your e-mail address is updated.',
    email_verify_success: 'Your e-mail address is verified.',
  },
};

export const phone = {
  update_info: {
    change: 'Change',
    instruction: 'Enter your phone number. We will send a code to it.',
    notice: 'You sign in with this number, and it receives the codes for your transactions.',
    notice_phone_not_verify: 'This number is not verified yet. Verify it to protect your account.',
    verify_by_otp: 'Verify with a code',
    phone_success: 'Your phone number is updated.',
    phone_verify_success: 'Your phone number is verified.',
  },
};

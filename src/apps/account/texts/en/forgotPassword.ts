export const forgotPassword = {
  forgot_password: {
    title: 'Forgot password',
    create: 'Create a password',
    email: 'Email',
    invalid_email: 'This email address is not valid. Please check it.',
    email_verify: 'Get the code by email',
    phone_verify: 'Get the code by phone',
    send_code: 'Get a code',
    reset_pass: 'Set a new password',
    new_pass: 'New password',
    confirm_pass: 'Repeat the new password',
    not_match: 'The two passwords do not match.',
    success: 'Your password has been changed. Please sign in.',
    created: 'Your password has been created.',
  },
};

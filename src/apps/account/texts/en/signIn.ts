export const signIn = {
  sign_in: {
    title: 'Sign in',
    username_input_label: 'Phone number or email',
    password_input_label: 'Password',
    forgot_password: 'Forgot password?',
    incorrect_error: 'Wrong account or password.',
    send_otp: 'Get a code',
    login: 'Sign in',
    login_button_title_by_password: 'Sign in with a password',
    login_button_title_by_otp: 'Sign in with a code',
    method_separator_text: 'Or sign in with',
  },
  restrict_single_session_popup: {
    title: 'Signed in on another device',
    description:
      'To protect your assets, an account is signed in on one device at a time. If you continue, the other device will be signed out.',
    continue_login: 'Sign in here',
    go_back: 'Go back',
  },
};

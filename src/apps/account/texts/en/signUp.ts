export const signUp = {
  sign_up_input_phone: {
    your_phone_number: 'Your phone number',
    agree: 'I agree',
    agree_by_age_term_and_condition:
      'I am <bold>at least 18 years old</bold> and agree to the <underlineB>Terms of use</underlineB> and the <underlineA>Privacy policy</underlineA>.',
    policy_title: 'Privacy policy',
    term_title: 'Terms of use',
    send_otp: 'Get a code',
  },
  sign_up_input_name: {
    what_is_your_name: 'What is your name?',
    please_input_correct_name_in_indentity:
      'Enter your name as it appears on your ID, so that we can verify you faster.',
    last_name_label: 'Last and middle name <destructive>*</destructive>',
    last_name_desc: 'For example: Nguyễn Minh',
    first_name_label: 'First name <destructive>*</destructive>',
    first_name_desc: 'For example: Anh',
  },
  sign_up_limit_break: {
    title: 'No more sign-ups on this device',
    content:
      'This device has reached its limit of registered accounts. Please sign in with an account that you already have.',
  },
  sign_up_success: {
    title: 'Welcome!',
    description: 'Your account is ready. Start saving today.',
    start: 'Get started',
  },
};

export const codes = {
  common: { yes: 'Yes', no: 'No' },
  onboarding_referral: {
    title: 'Did someone invite you?',
    description: 'Enter a friend’s code, and you both get a reward 7 days after you start saving.',
    find: 'Find them in your contacts',
    submit_option_1: 'Enter a code',
    submit_option_2: 'Skip',
  },
  onboarding_referral_input: {
    title: 'Enter a referral code',
    description:
      'It is your friend’s phone number or the code that they sent you. They will see your name and phone number.',
    valid_code_title: 'This code is valid',
    valid_code_description: 'The offers for your first savings are ready.',
    place_holder: 'Referral code',
    success: 'The code has been applied',
    apply: 'Apply',
    continue: 'Continue',
  },
  referral_by_code: {
    ref_code_error_user_not_existed: 'This referral code does not exist. Please check it.',
    ref_code_error_user_is_cheater: 'This referral code can no longer be used.',
    not_allow_own_referral_code: 'You can’t use your own referral code.',
    ref_code_error_referee: 'You brought this friend to Mavelo, so their code doesn’t work for you.',
    ref_code_error_saver: 'Referral codes are for customers who have never saved or invested.',
    ref_code_error_default: 'This referral code is incorrect. Please check it.',
  },
  input_referral_code: {
    placeholder: 'Referral code',
    description:
      'Enter the phone number or the code of the person who invited you. They will see your name and phone number.',
    code: 'Code',
    choose_ref_code: 'Choose',
  },
  find_referral_code: {
    title: 'Find who invited you',
    description:
      'If they are in your contacts and use the app, you need no code. Your contacts are sent to Mavelo to find them.',
    search: 'Search your contacts',
    enter_code: 'Enter a referral code',
    who: 'Who invited you?',
    contacts: 'your contacts',
    nobody: 'Nobody in your contacts uses the app yet.',
    refused: 'Your contacts can’t be read',
    can_allow: 'You can enter a referral code, or allow access to your contacts in the settings.',
    can_type: 'You can still enter a referral code.',
    open_settings: 'Open settings',
  },
  onboarding_find_referral: {
    referred_by: 'You were invited by',
    invalid_code: 'This person’s code can’t be used.',
    receive_info_friend: 'Tell me when my friends invest',
    share_info_friend:
      'Tell my friends when I invest <i>(whoever invited you always knows, as they get a reward)</i>',
  },
  product_review: {
    promotion_for_first_investment: 'Offers for your first savings',
  },
  user_profile: { referrer: 'Invited by' },
  referer_from_deeplink: {
    success: 'The referral code has been applied',
    failed: 'The referral code is not applied yet.',
  },
  referral: {
    referrer_description: 'You can’t change who invited you once the code has been applied.',
    applied_referral: 'You have already been invited',
    applied_referral_desciption: '<bold>{{name}}</bold> invited you, so no other code can be applied.',
  },
};

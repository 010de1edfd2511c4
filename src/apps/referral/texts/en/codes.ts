export const codes = {
  onboarding_referral: {
    title: 'Did somebody invite you?',
    description: 'Enter their referral code, and you both get a reward when you start saving.',
    submit_option_1: 'Enter a code',
    submit_option_2: 'Skip',
  },
  onboarding_referral_input: {
    title: 'Enter a referral code',
    description: 'It is your friend’s phone number or the code that they sent you.',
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
    ref_code_error_default: 'This referral code is not right. Please check it.',
  },
  input_referral_code: {
    ref_code_error_user_not_existed: 'The code in this link does not exist.',
    ref_code_error_user_is_cheater: 'The code in this link can no longer be used.',
    not_allow_own_referral_code: 'This is your own referral link.',
    ref_code_error_default: 'This referral link is not right.',
  },
  product_review: {
    promotion_for_first_investment: 'Offers for your first savings',
  },
  user_profile: { referrer: 'Invited by' },
  referer_from_deeplink: { success: 'The referral code has been applied' },
  referral: {
    referrer_description: 'Who invited you can’t be changed once the code has been applied.',
    applied_referral: 'You have already been invited',
    applied_referral_desciption: '<bold>{{name}}</bold> invited you, so no other code can be applied.',
  },
};

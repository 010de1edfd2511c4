/** Who invited the customer. */
export const codes = {
  onboarding_referral: {
    title: 'Bạn được ai giới thiệu?',
    description: 'Nhập mã giới thiệu để cả hai cùng nhận thưởng khi bạn bắt đầu tích luỹ.',
    submit_option_1: 'Nhập mã',
    submit_option_2: 'Bỏ qua',
  },
  onboarding_referral_input: {
    title: 'Nhập mã giới thiệu',
    description: 'Mã giới thiệu là số điện thoại hoặc mã mà bạn của bạn đã gửi.',
    valid_code_title: 'Mã giới thiệu hợp lệ',
    valid_code_description: 'Ưu đãi dành cho khoản tích luỹ đầu tiên của bạn đã sẵn sàng.',
    place_holder: 'Mã giới thiệu',
    success: 'Áp dụng mã thành công',
    apply: 'Áp dụng',
    continue: 'Tiếp tục',
  },
  referral_by_code: {
    ref_code_error_user_not_existed: 'Mã giới thiệu này không tồn tại. Bạn kiểm tra lại nhé.',
    ref_code_error_user_is_cheater: 'Mã giới thiệu này không còn dùng được.',
    not_allow_own_referral_code: 'Bạn không thể dùng mã giới thiệu của chính mình.',
    ref_code_error_default: 'Mã giới thiệu chưa đúng. Bạn kiểm tra lại nhé.',
  },
  input_referral_code: {
    ref_code_error_user_not_existed: 'Mã trong liên kết này không tồn tại.',
    ref_code_error_user_is_cheater: 'Mã trong liên kết này không còn dùng được.',
    not_allow_own_referral_code: 'Đây là liên kết giới thiệu của chính bạn.',
    ref_code_error_default: 'Liên kết giới thiệu này chưa đúng.',
  },
  product_review: {
    promotion_for_first_investment: 'Ưu đãi cho khoản tích luỹ đầu tiên',
  },
  user_profile: { referrer: 'Người giới thiệu' },
  referer_from_deeplink: { success: 'Đã áp dụng mã giới thiệu' },
  referral: {
    referrer_description: 'Người giới thiệu không thể thay đổi sau khi đã áp dụng.',
    applied_referral: 'Bạn đã có người giới thiệu',
    applied_referral_desciption:
      'Bạn đã được <bold>{{name}}</bold> giới thiệu nên không thể áp dụng thêm mã khác.',
  },
} as const;

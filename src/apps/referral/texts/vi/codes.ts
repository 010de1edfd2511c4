/** Who invited the customer. */
export const codes = {
  common: { yes: 'Có', no: 'Không' },
  onboarding_referral: {
    title: 'Bạn được ai giới thiệu?',
    description: 'Nhập mã của bạn bè để cả hai cùng nhận thưởng 7 ngày sau khi bạn bắt đầu tích luỹ.',
    find: 'Tìm người mời trong danh bạ',
    submit_option_1: 'Nhập mã',
    submit_option_2: 'Bỏ qua',
  },
  onboarding_referral_input: {
    title: 'Nhập mã giới thiệu',
    description:
      'Mã giới thiệu là số điện thoại hoặc mã mà bạn của bạn đã gửi. Người đó sẽ thấy tên và số điện thoại của bạn.',
    valid_code_title: 'Mã giới thiệu hợp lệ',
    valid_code_description: 'Ưu đãi dành cho khoản tích luỹ đầu tiên của bạn đã sẵn sàng.',
    place_holder: 'Mã giới thiệu',
    success: 'Áp dụng mã thành công',
    apply: 'Áp dụng',
    continue: 'Tiếp tục',
  },
  referral_by_code: {
    ref_code_error_user_not_existed: 'Mã giới thiệu này không tồn tại. Hãy kiểm tra lại.',
    ref_code_error_user_is_cheater: 'Mã giới thiệu này không còn dùng được.',
    not_allow_own_referral_code: 'Bạn không thể dùng mã giới thiệu của chính mình.',
    ref_code_error_referee: 'Bạn đã giới thiệu người này, nên không dùng được mã của họ.',
    ref_code_error_saver: 'Mã giới thiệu chỉ dành cho khách hàng chưa từng tích luỹ hay đầu tư.',
    ref_code_error_default: 'Mã giới thiệu chưa đúng. Hãy kiểm tra lại.',
  },
  input_referral_code: {
    placeholder: 'Mã giới thiệu',
    description:
      'Nhập số điện thoại hoặc mã của người đã mời bạn. Người đó sẽ thấy tên và số điện thoại của bạn.',
    code: 'Mã',
    choose_ref_code: 'Chọn',
  },
  find_referral_code: {
    title: 'Tìm người đã mời bạn',
    description:
      'Nếu người đó có trong danh bạ và đang dùng ứng dụng, bạn không cần nhập mã. Danh bạ được gửi đến Mavelo để tìm.',
    search: 'Tìm trong danh bạ',
    enter_code: 'Nhập mã giới thiệu',
    who: 'Ai đã mời bạn?',
    contacts: 'danh bạ',
    nobody: 'Chưa có ai trong danh bạ của bạn dùng ứng dụng.',
    refused: 'Chưa xem được danh bạ',
    can_allow: 'Bạn có thể nhập mã giới thiệu, hoặc cho phép xem danh bạ trong phần cài đặt.',
    can_type: 'Bạn vẫn có thể nhập mã giới thiệu.',
    open_settings: 'Mở cài đặt',
  },
  onboarding_find_referral: {
    referred_by: 'Bạn được giới thiệu bởi',
    invalid_code: 'Mã của người này không dùng được.',
    receive_info_friend: 'Nhận thông tin khi bạn bè đầu tư',
    share_info_friend: 'Cho bạn bè biết khi tôi đầu tư <i>(người mời bạn luôn biết, vì họ được thưởng)</i>',
  },
  product_review: {
    promotion_for_first_investment: 'Ưu đãi cho khoản tích luỹ đầu tiên',
  },
  user_profile: { referrer: 'Người giới thiệu' },
  referer_from_deeplink: { success: 'Đã áp dụng mã giới thiệu', failed: 'Chưa áp dụng được mã giới thiệu.' },
  referral: {
    referrer_description: 'Người giới thiệu không thể thay đổi sau khi đã áp dụng.',
    applied_referral: 'Bạn đã có người giới thiệu',
    applied_referral_desciption:
      'Bạn đã được <bold>{{name}}</bold> giới thiệu nên không thể áp dụng thêm mã khác.',
  },
} as const;

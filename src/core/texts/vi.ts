export default {
  // What the servers refuse: the app shows the text of the error's message.
  duplicate_request_id: 'Yêu cầu này đã được gửi. Bạn kiểm tra lại lịch sử trước khi thử lại nhé.',
  invalid_password: 'Tài khoản hoặc mật khẩu chưa đúng.',
  invalid_phone: 'Số điện thoại chưa đúng. Bạn kiểm tra lại nhé.',
  invalid_re_login_token: 'Yêu cầu đăng nhập đã hết hạn. Bạn đăng nhập lại nhé.',
  invalid_refresh_token: 'Phiên đăng nhập đã hết hạn. Bạn đăng nhập lại nhé.',
  invalid_request_signature: 'Yêu cầu không hợp lệ. Bạn cập nhật ứng dụng rồi thử lại nhé.',
  invalid_social_code: 'Chưa đăng nhập được bằng tài khoản này. Bạn thử lại nhé.',
  limit_device_register: 'Thiết bị này đã đạt giới hạn số tài khoản được đăng ký.',
  multiple_active_sessions: 'Tài khoản đang đăng nhập trên một thiết bị khác.',
  password_not_match: 'Hai mật khẩu chưa giống nhau.',
  password_too_short: 'Mật khẩu cần có ít nhất 8 ký tự.',
  pin_code_blocked: 'Mã PIN đang bị khoá. Bạn liên hệ bộ phận hỗ trợ để mở lại nhé.',
  unauthorized: 'Bạn cần đăng nhập để tiếp tục.',
  user_not_found: 'Chưa có tài khoản nào với thông tin này.',

  common: {
    error: 'Đã có lỗi xảy ra. Bạn thử lại sau nhé.',
    retry: 'Thử lại',
    back: 'Quay lại',
    close: 'Đóng',
    cancel: 'Huỷ',
    confirm: 'Xác nhận',
    continue: 'Tiếp tục',
    detail: 'Xem chi tiết',
    duration: '{{months}} tháng',
    duration_day: '{{days}} ngày',
    interest_rate_per_year: '{{rate}}%/năm',
    interest_rate_without_year: '{{rate}}%',
  },
  error_toast: {
    session_expired: 'Phiên đăng nhập đã hết hạn. Bạn đăng nhập lại nhé.',
  },
  format_money: {
    billion: '{{value}} tỷ',
    million: '{{value}} triệu',
    thousand: '{{value}} nghìn',
  },
  not_built_yet: {
    title: 'Sắp ra mắt',
    body: 'Tính năng này đang được hoàn thiện. Bạn quay lại sau nhé.',
  },
  screen_error: {
    title: 'Chưa mở được màn hình này',
    body: 'Bạn kiểm tra kết nối mạng rồi thử lại nhé.',
  },
} as const;

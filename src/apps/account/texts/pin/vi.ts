import { newContact } from '../vi/newContact';

export default {
  ...newContact,
  common: { phone: 'Số điện thoại', email: 'Email' },
  create_pin_code: {
    title: 'Tạo mã PIN',
    subtitle: 'Mã PIN bảo vệ tài khoản và giao dịch của bạn.',
    subtitle_confirm: 'Nhập lại mã PIN để xác nhận.',
    error_confirm_pin_incorrect: 'Mã PIN nhập lại chưa khớp. Hãy nhập lại.',
    error_create_pin_failed: 'Chưa tạo được mã PIN. Hãy nhập lại để thử lần nữa.',
    created: 'Đã tạo mã PIN',
    created_but_not_entered: 'Chưa mở được tài khoản của bạn. Hãy kiểm tra kết nối mạng rồi thử lại.',
  },
  forgot_pin_code: {
    title: 'Quên mã PIN',
    subtitle: 'Chọn nơi nhận mã xác thực để đặt lại mã PIN.',
    label_button: 'Nhận mã xác thực',
  },
  forgot_pin_code_otp: {
    error_verify_phone: 'Mã xác thực gửi đến số điện thoại của bạn chưa đúng hoặc đã hết hạn.',
    error_verify_email: 'Mã xác thực gửi đến email của bạn chưa đúng hoặc đã hết hạn.',
  },
  forgot_pin_code_reset: {
    title: 'Đặt lại mã PIN',
    header: 'Nhập mã PIN mới.',
    header_confirm_pin: 'Nhập lại mã PIN mới để xác nhận.',
    error_confirm_pin_incorrect: 'Mã PIN nhập lại chưa khớp. Hãy nhập lại.',
    error_reset_failed: 'Chưa đặt lại được mã PIN. Hãy nhập lại, hoặc quay lại để nhận mã xác thực mới.',
  },
  update_pin_code: {
    header: 'Đổi mã PIN',
    input_current_pin: 'Nhập mã PIN hiện tại',
    input_new_pin: 'Nhập mã PIN mới',
    confirm_new_pin: 'Nhập lại mã PIN mới',
    error_duplicate_pin: 'Mã PIN mới phải khác mã PIN hiện tại.',
    error_confirm_pin: 'Mã PIN nhập lại chưa khớp. Hãy nhập lại.',
    error_update_failed: 'Chưa đổi được mã PIN. Hãy thử lại.',
  },
  update_pin_code_success: {
    header: 'Đổi mã PIN',
    title: 'Đổi mã PIN thành công',
    subtitle: 'Từ bây giờ, bạn dùng mã PIN mới để mở ứng dụng và xác nhận giao dịch.',
    label_button: 'Về trang chủ',
  },
  force_update_pin_code: {
    title: 'Nâng cấp mã PIN lên 6 số',
    description: 'Mã PIN 6 số khó đoán hơn và bảo vệ tiền của bạn tốt hơn. Việc nâng cấp chỉ mất một phút.',
    continue: 'Tiếp tục',
    input_your_current_pin: 'Nhập mã PIN 4 số hiện tại',
    input_new_pin: 'Nhập mã PIN mới',
    input_confirm_new_pin: 'Nhập lại mã PIN mới',
    incorrect_re_input: 'Mã PIN nhập lại chưa khớp. Hãy nhập lại.',
    upgrade_pin_code_success: 'Nâng cấp mã PIN thành công',
  },
} as const;

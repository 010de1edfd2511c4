export const signIn = {
  sign_in: {
    title: 'Đăng nhập',
    username_input_label: 'Số điện thoại hoặc email',
    password_input_label: 'Mật khẩu',
    forgot_password: 'Quên mật khẩu?',
    incorrect_error: 'Tài khoản hoặc mật khẩu chưa đúng.',
    send_otp: 'Nhận mã xác thực',
    login: 'Đăng nhập',
    login_button_title_by_password: 'Đăng nhập bằng mật khẩu',
    login_button_title_by_otp: 'Đăng nhập bằng mã xác thực',
    method_separator_text: 'Hoặc đăng nhập bằng',
  },
  restrict_single_session_popup: {
    title: 'Đang đăng nhập ở thiết bị khác',
    description:
      'Để bảo vệ tài sản của bạn, mỗi tài khoản chỉ đăng nhập trên một thiết bị. Nếu bạn tiếp tục, thiết bị kia sẽ được đăng xuất.',
    continue_login: 'Đăng nhập tại đây',
    go_back: 'Quay lại',
  },
} as const;

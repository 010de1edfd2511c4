export const forgotPassword = {
  forgot_password: {
    title: 'Quên mật khẩu',
    create: 'Tạo mật khẩu',
    email: 'Email',
    invalid_email: 'Email chưa đúng. Hãy kiểm tra lại.',
    email_verify: 'Nhận mã qua email',
    phone_verify: 'Nhận mã qua số điện thoại',
    send_code: 'Nhận mã xác thực',
    reset_pass: 'Đặt mật khẩu mới',
    new_pass: 'Mật khẩu mới',
    confirm_pass: 'Nhập lại mật khẩu mới',
    not_match: 'Hai mật khẩu chưa giống nhau.',
    success: 'Đã đổi mật khẩu. Hãy đăng nhập lại.',
    created: 'Đã tạo mật khẩu.',
  },
} as const;

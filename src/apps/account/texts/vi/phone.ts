export const phone = {
  update_info: {
    change: 'Thay đổi',
    instruction: 'Nhập số điện thoại của bạn. Chúng tôi sẽ gửi mã xác thực đến số này.',
    notice: 'Số điện thoại dùng để đăng nhập và nhận mã cho các giao dịch của bạn.',
    notice_phone_not_verify: 'Số điện thoại này chưa được xác minh. Bạn xác minh để bảo vệ tài khoản nhé.',
    verify_by_otp: 'Xác minh bằng mã OTP',
    phone_success: 'Đã cập nhật số điện thoại.',
    phone_verify_success: 'Đã xác minh số điện thoại.',
  },
} as const;

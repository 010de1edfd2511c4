export const menu = {
  side_menu: {
    title: 'Tài khoản',
    setting: 'Cài đặt',
  },
  setting: {
    password: 'Đổi mật khẩu',
    pin: 'Mã PIN',
    biometrics: 'Mở khoá bằng vân tay',
  },
} as const;

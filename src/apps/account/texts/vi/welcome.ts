export const welcome = {
  welcome: {
    wc_1_title: 'Tích luỹ từ khoản nhỏ',
    wc_1_des: 'Bắt đầu với một khoản nhỏ, sinh lời mỗi ngày và rút ra khi cần.',
    wc_2_title: 'Đầu tư theo cách của bạn',
    wc_2_des: 'Tích luỹ kỳ hạn, quỹ đầu tư, cổ phiếu: chọn sản phẩm hợp với mục tiêu của bạn.',
    wc_3_title: 'An toàn trong tầm tay',
    wc_3_des: 'Mã PIN bảo vệ ứng dụng, tiền tích luỹ chỉ rút về tài khoản đứng tên bạn.',
    sign_in: 'Đăng nhập',
    short_sign_up: 'Đăng ký',
    choose_language: 'Chọn ngôn ngữ',
  },
} as const;

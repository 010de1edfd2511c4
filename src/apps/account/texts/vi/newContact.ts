/** Whoever resets a PIN or a password may read this. */
export const newContact = {
  new_contact: {
    title: 'Bạn chưa dùng được cách này',
    phone:
      'Số điện thoại này mới được đổi. Để giữ an toàn cho tiền của bạn, đến {{hour}} ngày {{day}} số này mới đặt lại được mã PIN và mật khẩu.',
    email:
      'Email này mới được đổi. Để giữ an toàn cho tiền của bạn, đến {{hour}} ngày {{day}} email này mới đặt lại được mã PIN và mật khẩu.',
    help: 'Nếu không phải bạn đổi, hoặc bạn cần gấp, hãy gọi ngay cho chúng tôi: {{hotline}}.',
    call: 'Gọi hỗ trợ',
  },
} as const;

export const contract = {
  contract: {
    confirm: 'Ký hợp đồng',
    modal_title: 'Xác nhận ký hợp đồng',
    modal_content:
      'Bạn đã đọc và đồng ý với nội dung hợp đồng. Chúng tôi sẽ gửi mã xác thực để bạn ký trực tuyến.',
    accept: 'Đồng ý và nhận mã',
    skip: 'Để sau',
    unread: 'Chưa tải được hợp đồng. Hãy kiểm tra kết nối mạng rồi thử lại.',
  },
  contract_otp_input: {
    description: 'Nhập mã xác thực để ký hợp đồng. Mã đã được gửi đến',
    error_verify_phone: 'Mã xác thực chưa đúng hoặc đã hết hạn. Hãy kiểm tra tin nhắn mới nhất.',
    error_verify_email: 'Mã xác thực chưa đúng hoặc đã hết hạn. Hãy kiểm tra email mới nhất.',
  },
  sign_contract_success: {
    title: 'Ký hợp đồng',
    sign_contract_success_title: 'Hợp đồng đã có hiệu lực',
    sign_contract_success_desc:
      'Từ bây giờ, tiền của bạn được ghi nhận ngay khi về đến nơi. Khoản đã chuyển trước đó, nếu có, cũng vừa được ghi nhận.',
    done: 'Hoàn tất',
  },
} as const;

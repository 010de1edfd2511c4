export default {
  common: {
    understood: 'Đã hiểu',
  },
  fab: {
    menu: 'Hỗ trợ',
    open_facebook_label: 'Trang Facebook',
    open_chat_label: 'Chat với chúng tôi',
    open_st_sell_label: 'Bán cổ phiếu',
    open_st_buy_label: 'Mua cổ phiếu',
  },
  force_update_modal: {
    title: 'Đã có phiên bản mới',
    description: 'Bạn cập nhật ứng dụng để tiếp tục sử dụng an toàn nhé.',
    update_label: 'Cập nhật ngay',
  },
  pdf_viewer: {
    download_success: 'Đã tải tài liệu về máy.',
  },
  payment_method: {
    flexible_savings: 'Số dư tích luỹ linh hoạt',
    flexible_savings_description: 'Số dư hiện có:',
    bank_transfer: 'Chuyển khoản ngân hàng',
    bank_transfer_description: 'Quét mã QR hoặc chuyển khoản từ ứng dụng ngân hàng',
    bank_withdraw: 'Tài khoản ngân hàng',
    bank_withdraw_description: 'Nhận tiền về tài khoản đã liên kết',
  },
  saving_history: {
    waiting_for_payment: 'Chờ thanh toán',
    processing: 'Đang xử lý',
    success: 'Thành công',
    failed: 'Thất bại',
    cancelled: 'Đã huỷ',
    expired: 'Đã hết hạn',
  },
  saving_movement: {
    deposit: 'Nạp tiền tích luỹ',
    pay_interest: 'Nhận lãi',
    reinvest: 'Tái tục',
    withdrawal: 'Rút tiền',
    settlement: 'Tất toán',
  },
  stock: {
    error_network: {
      loss_network: 'Mất kết nối mạng',
      loss_network_description: 'Bạn kiểm tra Wi-Fi hoặc dữ liệu di động rồi thử lại nhé.',
      retry_cta_label: 'Thử lại',
    },
    require_pincode_alert: {
      title: 'Tạo mã PIN',
      description: 'Bạn chưa có mã PIN. Mã PIN bảo vệ tài sản của bạn mỗi khi giao dịch.',
      subtitle_description: 'Chỉ mất chưa đến một phút để tạo.',
      confirm_label: 'Tạo mã PIN',
    },
  },
} as const;

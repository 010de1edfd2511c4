export default {
  common: {
    understood: 'Đã hiểu',
  },
  fab: {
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

export const opening = {
  sa_kafi_open_account: {
    title: 'Mở tài khoản Kafi',
    ekyc: 'Danh tính',
    more_info: 'Liên hệ',
    contract: 'Hợp đồng',
    account_unread: 'tài khoản Kafi của bạn',
    steps_unread: 'các bước mở tài khoản',
    contract_unread: 'hợp đồng',
    accept_terms_open_contract:
      'Tôi đã đọc và đồng ý với hợp đồng mở tài khoản, và cho phép Mavelo gửi thông tin danh tính của tôi đến Kafi.',
    read_and_agree: 'Đồng ý và tiếp tục',
    receive_content: 'Mã xác thực đã được gửi đến',
    choose_product_to_deposit: 'Bạn muốn nạp vào sản phẩm nào?',
    accumulate_now_label: 'Tích luỹ ngay',
    client_info_existed:
      'Bạn đã có tài khoản tại Kafi với thông tin này. Hãy liên hệ bộ phận hỗ trợ để liên kết tài khoản đó.',
    open_kafi_account_pending_title: 'Kafi đang duyệt tài khoản',
    open_kafi_account_pending_description: 'Thường chỉ mất vài phút. Kết quả hiển thị ở trang Tích luỹ Kafi.',
    open_kafi_account_pending_button_label: 'Đã hiểu',
    open_kafi_account_success_title: 'Tài khoản đã sẵn sàng',
    open_kafi_account_success_description: 'Chọn sản phẩm để bắt đầu khoản tích luỹ đầu tiên.',
    open_kafi_account_failed_title: 'Chưa mở được tài khoản',
    open_kafi_account_failed_description:
      'Kafi chưa mở được tài khoản cho bạn. Hãy thử lại sau hoặc liên hệ bộ phận hỗ trợ.',
    open_kafi_account_failed_button_label: 'Đã hiểu',
    unclear_title: 'Chưa rõ yêu cầu đã đến Kafi hay chưa',
    unclear_description:
      'Kết nối bị gián đoạn khi đang gửi. Trang Tích luỹ Kafi cho biết tài khoản của bạn đang ở bước nào.',
    unclear_label: 'Xem tài khoản',
  },
} as const;

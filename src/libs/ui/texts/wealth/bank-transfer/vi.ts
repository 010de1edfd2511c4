export const bank_transfer = {
  reward_warn1: 'Giao dịch này sẽ sử dụng',
  reward_warn2: 'từ tiền thưởng của bạn.',
  understood2: 'Đã hiểu',

  title: 'Chuyển khoản',
  qr_tab: 'Quét mã QR',
  manual_tab: 'Nhập thông tin',

  receiver_bank: 'Ngân hàng nhận',
  account_owner: 'Chủ tài khoản',
  account_number: 'Số tài khoản',
  amount: 'Số tiền',
  transfer_required: 'Nội dung chuyển khoản <alert>(bắt buộc)</alert>',
  copied: 'Đã sao chép',
  re_notice: 'Các giao dịch bất động sản được thanh toán vào tài khoản này.',

  instruction: 'Mở ứng dụng ngân hàng của bạn và chuyển khoản theo thông tin dưới đây.',
  gift_instruction: 'Khi tiền đến, người nhận có thể mở quà và nhận vào khoản tích luỹ của mình.',
  warning_message: 'Hãy nhập đúng số tiền và nội dung chuyển khoản để tiền được ghi nhận tự động.',
  see_instruction: 'Xem hướng dẫn chuyển khoản',

  watch_estate: 'Xem tài sản',
  qr_step_1: '1. Lưu mã QR',
  qr_step_2: '2. Quét mã trong ứng dụng ngân hàng',
  qr_step_3: '3. Báo đã chuyển khoản',
  bank_number: 'Số tài khoản: {{accountNumber}}',
  transfer_content_shorthand: 'Nội dung: {{packageId}}',
  save_qr_code: 'Lưu mã QR',
  success_save_qr: 'Đã lưu mã QR vào thư viện ảnh',
  error_save_qr: 'Chưa lưu được mã QR. Hãy thử lại hoặc chụp màn hình.',
  save_qr_code_description:
    'Ứng dụng chưa được phép lưu ảnh. Hãy mở phần cài đặt và cho phép truy cập ảnh để lưu mã QR.',
  later: 'Để sau',
  go_to_setting: 'Mở cài đặt',
  choose_bank_app: 'Bạn dùng ứng dụng ngân hàng nào để quét mã?',
  choose_your_bank: 'Chọn ngân hàng của bạn',
  guiding_use_qr_on_bank_app: 'Quét mã QR đã lưu trong ứng dụng {{bankName}}',
  open_bank_app: 'Mở ứng dụng {{bankName}}',
  other_bank: 'Chọn ngân hàng khác',
  bank_app_not_supported: 'Chưa mở được ứng dụng ngân hàng. Hãy tự mở ứng dụng để chuyển khoản.',
  after_success_deposit:
    'Khi ứng dụng ngân hàng báo chuyển khoản thành công, bạn quay lại đây và nhấn nút bên dưới.',
  banked: 'Tôi đã chuyển khoản',

  transfer_instruction: 'Hướng dẫn chuyển khoản',
  step_1: 'Bước 1',
  instruction_1:
    'Sao chép <bold>số tài khoản</bold> trên màn hình thanh toán, rồi mở ứng dụng ngân hàng của bạn và dán vào ô tài khoản nhận.',
  step_2: 'Bước 2',
  instruction_2:
    'Nhập đúng <bold>số tiền</bold> và <bold>nội dung chuyển khoản</bold> để khoản tiền được ghi nhận tự động.',
  step_3: 'Bước 3',
  instruction_3:
    'Khi ngân hàng báo chuyển thành công, bạn quay lại màn hình thanh toán và nhấn <bold>Tôi đã chuyển khoản</bold>, nếu có nút này.',

  after_notice_title: 'Sau khi chuyển khoản',
  after_notice_1: 'Khoản tiền thường được ghi nhận trong vài phút.',
  after_notice_2: 'Vào ngày nghỉ hoặc ngoài giờ làm việc của ngân hàng, thời gian có thể lâu hơn.',
  after_notice_3: 'Cần hỗ trợ? Hãy gọi tổng đài bất cứ lúc nào, hoặc chat từ 8:00 đến 22:00.',

  code: 'Mã giao dịch',
  message: 'Nội dung chuyển khoản',
  created_at: 'Thời gian tạo',
  payment_method: 'Phương thức thanh toán',
  bank_transfer_method: 'Chuyển khoản ngân hàng',
  transfer_amount: 'Số tiền chuyển khoản',
  contact_via_hotline: 'Gọi tổng đài',
  contact_via_chat: 'Nhắn tin',

  amount_to_transfer: 'Số tiền cần chuyển',
  reward: 'Đã dùng {{amount}} tiền thưởng',
  time_left: 'Giờ còn lại',
  time_over: 'Đã hết thời gian thanh toán. Nếu chưa chuyển khoản, bạn nên tạo giao dịch mới.',
  declared_title: 'Chúng tôi đang chờ tiền về',
  declared_description: 'Bạn đã báo chuyển khoản. Giao dịch được cập nhật ngay khi ngân hàng báo có.',
  see_transfer_details: 'Xem lại thông tin chuyển khoản',
  cancelled_title: 'Giao dịch này đã bị huỷ',
  cancelled_description:
    'Bạn không cần chuyển khoản nữa. Nếu đã chuyển, tiền vẫn là của bạn: khi đến nơi sẽ được ghi nhận hoặc trả lại.',
  covered_title: 'Bạn không cần chuyển khoản',
  covered_description: 'Tiền thưởng đã trả toàn bộ giao dịch này.',
  done: 'Hoàn tất',
  paid_title: 'Đã nhận được tiền',
  paid_description: 'Giao dịch này đã được thanh toán, bạn không cần chuyển thêm.',
  unsigned_title: 'Đã nhận được tiền',
  unsigned_description: 'Hãy ký hợp đồng dịch vụ để kích hoạt khoản tích luỹ.',
  sign: 'Ký hợp đồng',
  unread_title: 'Chưa tải được thông tin thanh toán',
  unread_description: 'Hãy kiểm tra kết nối mạng rồi thử lại. Giao dịch của bạn vẫn được giữ nguyên.',
} as const;

export const bank_qr_picker = {
  choose_bank: 'Chọn ngân hàng của bạn',
  input_bank: 'Tìm ngân hàng',
  empty: 'Không tìm thấy ngân hàng nào',
} as const;

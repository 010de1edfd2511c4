/** What the savings partner refuses, by the code of its answer. */
export const sa_kafi_error = {
  account_blocked: 'Tài khoản Kafi của bạn đang bị khoá. Hãy liên hệ bộ phận hỗ trợ.',
  account_not_approved: 'Bạn cần có tài khoản Kafi đã được duyệt để tiếp tục.',
  account_not_found: 'Không tìm thấy tài khoản Kafi này.',
  amount_too_large: 'Số tiền vượt mức tối đa. Hãy nhập số nhỏ hơn.',
  amount_too_small: 'Số tiền chưa đạt mức tối thiểu. Hãy nhập số lớn hơn.',
  balance_not_enough: 'Số dư không đủ để thực hiện giao dịch.',
  contact_required: 'Bạn cần có số điện thoại và email để mở tài khoản.',
  contract_not_found: 'Không tìm thấy hợp đồng này.',
  contract_not_running: 'Hợp đồng này đã kết thúc hoặc đang được tất toán.',
  invalid_otp: 'Mã xác thực chưa đúng hoặc đã hết hạn. Hãy kiểm tra lại.',
  invalid_pin_code: 'Mã PIN chưa được xác nhận. Hãy nhập lại.',
  kyc_required: 'Bạn cần xác minh danh tính trước khi tiếp tục.',
  order_not_found: 'Yêu cầu này không còn nữa. Hãy tạo yêu cầu mới.',
  partner_closed: 'Kafi chưa nhận lệnh rút vào giờ này. Hãy thử lại trong giờ làm việc.',
  partner_in_maintenance: 'Kafi đang bảo trì. Hãy thử lại sau.',
  partner_not_found: 'Kafi đang tạm ngừng phục vụ. Hãy thử lại sau.',
  product_not_found: 'Sản phẩm này không còn nữa. Hãy chọn sản phẩm khác.',
  step_not_found: 'Bước này không còn nữa. Hãy thử lại sau.',
  too_many_guesses: 'Bạn đã nhập sai nhiều lần. Hãy đợi một lúc rồi thử lại.',
  withdraw_conditions_not_met:
    'Bạn cần hoàn tất xác minh và liên kết tài khoản ngân hàng trước khi rút tiền.',
} as const;

export const savings_kafi_maintenance_modal = {
  title: 'Kafi đang bảo trì',
  description_account_opening:
    'Bạn chưa thể mở tài khoản từ <bold>{{fromTime}} ngày {{fromDate}}</bold> đến <bold>{{toTime}} ngày {{toDate}}</bold>. Các khoản tích luỹ hiện có không bị ảnh hưởng.',
  description_contract:
    'Bạn chưa thể mở hợp đồng mới từ <bold>{{fromTime}} ngày {{fromDate}}</bold> đến <bold>{{toTime}} ngày {{toDate}}</bold>. Các khoản tích luỹ hiện có không bị ảnh hưởng.',
  description_both:
    'Bạn chưa thể mở tài khoản và hợp đồng mới từ <bold>{{fromTime}} ngày {{fromDate}}</bold> đến <bold>{{toTime}} ngày {{toDate}}</bold>. Các khoản tích luỹ hiện có không bị ảnh hưởng.',
  close: 'Đã hiểu',
} as const;

export const sa_kafi_common = {
  create_contract_warning: {
    note: 'Số tiền này chưa sinh lời',
    title: 'Tiền đang chờ trong tài khoản Kafi',
    description: '{{amount}} đang chờ bạn chọn sản phẩm để bắt đầu sinh lời.',
    cta: 'Chọn sản phẩm',
  },
} as const;

export const sa_kafi_open_account = {
  kafi_interest_prefix: 'Lãi suất',
  kafi_interest: '{{rate}}%/năm',
  kafi_max_interest: 'đến {{rate}}%/năm',
  kafi_product_name: 'Tích luỹ {{name}}',
  duration_flexible: 'Không kỳ hạn',
  duration_term: 'Kỳ hạn {{duration}} ngày',
} as const;

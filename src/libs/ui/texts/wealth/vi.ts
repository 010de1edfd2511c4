import { bank_qr_picker, bank_transfer } from './bank-transfer/vi';

export default {
  common: {
    bank_account: 'Tài khoản ngân hàng',
    complete: 'Hoàn tất',
    created_at: 'Thời gian tạo',
    empty_list_message: 'Chưa có dữ liệu',
    flexible_saving: 'Tích luỹ linh hoạt',
    product: 'Sản phẩm',
    skip: 'Bỏ qua',
    source: 'Nguồn tiền',
    transaction_id: 'Mã giao dịch',
    use_reward: 'Sử dụng tiền thưởng',
    withdraw_source: 'Nơi nhận tiền',
    interest: 'Lãi',
    latest_unit_price: 'Giá gần nhất',
    mf_unit: 'CCQ',
    month: 'tháng',
    no_term: 'Không kỳ hạn',
    not_verified: 'Chưa xác minh',
    one_year_growth_rate: 'Tăng trưởng 1 năm',
    profit: 'Lợi nhuận',
    reward: 'Tiền thưởng',
    saving_code: 'Mã sổ',
    term: 'Kỳ hạn',
    term_saving: 'Tích luỹ kỳ hạn',
    trade_schedule: 'Lịch giao dịch',
    trouble_title: 'Bạn gặp vấn đề với giao dịch này?',
    vnd_currency: 'đồng',
    year: 'năm',
  },
  bank_qr_picker,
  bank_transfer,
  fs_deposit_input: {
    predict_interest_title: 'Lợi nhuận dự kiến',
    predict_interest_description:
      'Lợi nhuận dự kiến nếu bạn giữ nguyên khoản tích luỹ, sau khi trừ 5% thuế thu nhập cá nhân. Lãi suất có thể thay đổi theo từng thời kỳ.',
    interest_term: 'Sau {{months}} tháng',
  },
  fs_withdraw_success: {
    note: 'Thời gian nhận tiền còn tuỳ thuộc vào ngân hàng của bạn.',
  },
  modal_blur: {
    agree: 'Đồng ý',
    back: 'Quay lại',
  },
  onboarding: {
    banner: {
      title: 'Thử thách một câu hỏi',
      description: 'Trả lời đúng để nhận lãi suất ưu đãi cho khoản tích luỹ đầu tiên.',
    },
  },
  onboarding_sa_sign_contract: {
    sign_contract: 'Ký hợp đồng dịch vụ',
    sign_contract_desc_1: 'Kích hoạt khoản tích luỹ của bạn ngay khi tiền về',
    sign_contract_desc_2: 'Bảo vệ quyền lợi của bạn theo pháp luật',
    sign_contract_desc_3: 'Ký trực tuyến bằng mã xác thực, chỉ mất vài phút',
  },
  otp_guide_modal: {
    title: 'Vì sao bạn chưa nhận được mã?',
    reason_1_title: 'Số điện thoại chưa đúng',
    reason_1_content:
      'Bạn kiểm tra lại số điện thoại hiển thị phía trên ô nhập mã. Nếu chưa đúng, quay lại để sửa.',
    reason_2_title: 'Điện thoại mất sóng',
    reason_2_content:
      'Bạn thử di chuyển đến nơi có sóng tốt hơn, hoặc bật rồi tắt chế độ máy bay, sau đó gửi lại mã.',
    reason_3_title: 'Hộp thư tin nhắn đã đầy',
    reason_3_content: 'Bạn xoá bớt tin nhắn cũ để điện thoại nhận được tin nhắn mới.',
    reason_4_title: 'Tin nhắn bị chặn hoặc vào mục spam',
    reason_4_content: 'Bạn tìm mã trong mục tin nhắn rác, và tắt tính năng chặn tin nhắn từ người gửi lạ.',
    reason_5_title: 'Bạn vừa chuyển mạng giữ số',
    reason_5_content: 'Sau khi chuyển mạng, tin nhắn có thể đến trễ trong vài giờ. Bạn thử lại sau nhé.',
    reason_6_title: 'SIM đang bị khoá hoặc hết hạn',
    reason_6_content: 'Bạn thử gọi đi hoặc nhắn tin. Nếu không được, hãy liên hệ nhà mạng để mở lại SIM.',
    reason_7_title: 'Bạn đang ở nước ngoài',
    reason_7_content: 'Bạn cần bật chuyển vùng quốc tế để nhận tin nhắn từ Việt Nam.',
    question: 'Bạn vẫn chưa nhận được mã?',
    contact_mavelo: 'Trò chuyện với chúng tôi',
    understood: 'Đã hiểu',
  },
  otp_layout: {
    input_otp: 'Nhập mã xác thực',
    received_otp_from_mavelo: 'Mã xác thực đã được gửi đến',
    not_received_otp: 'Chưa nhận được mã?',
    resend_otp: 'Gửi lại mã',
    see_common_error: 'Xem các lỗi thường gặp',
  },
  payment_method_selection: {
    current_reward: 'Tiền thưởng hiện có',
    choose_method: 'Chọn phương thức',
    not_enough_balance: 'không đủ số dư',
  },
  saving_input_screen: {
    input_max_amount: 'Nhập số tối đa',
    required_min_amount: 'Số tiền tối thiểu là {{amount}}',
    required_max_amount: 'Số tiền tối đa là {{amount}}',
    settlement_profit: 'Lợi nhuận khi đáo hạn',
    settlement_profit_description:
      'Lợi nhuận dự kiến khi bạn giữ khoản tích luỹ đến hết kỳ hạn, sau khi trừ phí và 5% thuế thu nhập cá nhân.',
  },
  side_menu: {
    logout: 'Đăng xuất',
    logout_account: 'Đăng xuất tài khoản',
    logout_account_sure: 'Bạn có chắc muốn đăng xuất không?',
    nope: 'Không, ở lại',
    edit: 'Sửa',
    support: 'Hỗ trợ',
    update_kyc: 'Cập nhật định danh',
    update_kyc_shorthand: 'Cập nhật',
    verified: 'Đã xác minh',
    verifying: 'Đang xác minh',
    your_rank: 'Hạng thành viên',
  },
  update_bank: {
    choose_city: 'Chọn tỉnh, thành phố',
  },
  w_box: {
    copy_message: 'Đã sao chép',
  },
  w_notice_withdraw: {
    note: 'Lưu ý',
    you_cannot_cancel_withdraw: 'Bạn <bold>không thể huỷ</bold> lệnh rút tiền sau khi xác nhận.',
    create_new_transaction_after_done_the_previous:
      'Bạn chỉ có thể tạo lệnh rút mới sau khi <bold>lệnh trước hoàn tất</bold>.',
    about_large_transaction: 'Giao dịch có giá trị lớn có thể cần <bold>thêm thời gian</bold> để xử lý.',
  },
  withdraw_reason: {
    question: 'Vì sao bạn muốn rút tiền?',
    reason_1: 'Tôi cần tiền cho chi tiêu hằng ngày',
    reason_2: 'Tôi có việc cần tiền gấp',
    reason_3: 'Tôi đã đạt được mục tiêu tích luỹ',
    reason_4: 'Tôi muốn chuyển sang kênh đầu tư khác',
    reason_5: 'Tôi muốn thử tính năng rút tiền',
    reason_other: 'Lý do khác',
  },
  home: {
    start_invest_bottom_sheet_title: 'Bắt đầu đầu tư',
  },
  kyc: {
    update_kyc: {
      modal_title: 'Cập nhật thông tin định danh',
      modal_description: 'Thông tin định danh của bạn cần được cập nhật trước khi tiếp tục giao dịch.',
      modal_cta: 'Cập nhật ngay',
    },
  },
  mf_buy_confirm: {
    understood: 'Đã hiểu',
  },
  mf_detail: {
    buy_fee_rate: 'Phí mua',
    sell_fee_rate_less: 'Phí bán khi giữ dưới {{days}} ngày',
    sell_fee_rate_more: 'Phí bán khi giữ từ {{days}} ngày',
    fee_rate: '{{rate}}%',
    fee_table_note: 'Phí do công ty quản lý quỹ thu và có thể thay đổi theo từng thời kỳ.',
  },
  mutual_fund_class: {
    etf: 'Quỹ ETF',
    high_growth: 'Tăng trưởng',
    balanced: 'Cân bằng',
    safe: 'An toàn',
  },
  pending_order: {
    created_at: 'Tạo lúc',
    detail: 'Chi tiết',
    payment: 'Thanh toán',
    mutual_fund_subtitle: 'Mua chứng chỉ quỹ',
  },
  product_intro: {
    saving_now: 'Tích luỹ ngay',
  },
  product_review: {
    maximum: 'Tối đa',
  },
  referral_reminder: {
    title: 'Mời bạn, nhận thưởng',
    content: 'Cả hai cùng nhận thưởng khi bạn bè bắt đầu tích luỹ.',
  },
  remind_contract_card: {
    saving_wait_for_active: 'Khoản tích luỹ đang chờ kích hoạt',
    sign_contract: 'Ký hợp đồng dịch vụ',
    sign_contract_desc_1: 'Kích hoạt khoản tích luỹ của bạn',
    sign_contract_desc_2: 'Bảo vệ quyền lợi của bạn theo pháp luật',
    sign_contract_desc_3: 'Ký trực tuyến, chỉ mất vài phút',
    do_it: 'Thực hiện ngay',
  },
  sa_home: {
    fs: {
      interest_rate: 'Sinh lời mỗi ngày',
      description_1: 'Nạp và rút bất cứ lúc nào',
      description_2: 'Bắt đầu chỉ từ 200,000 đ',
    },
    ts: {
      personal_interest_rate: 'Lãi suất cao hơn',
      personal_description_1: 'Kỳ hạn linh hoạt từ 1 đến 12 tháng',
      personal_description_2: 'Biết trước lợi nhuận khi đáo hạn',
    },
    saving_protected_by: 'Khoản tích luỹ được bảo vệ bởi',
    partner_acbc: 'Đơn vị quản lý tài sản',
    partner_bidv: 'Ngân hàng giám sát',
  },
  sa_kafi_open_account: {
    kafi_interest_prefix: 'Lãi suất',
    kafi_interest: '{{rate}}%/năm',
    kafi_max_interest: 'đến {{rate}}%/năm',
  },
  saving_product_item: {
    flexible_saving: 'Tích luỹ linh hoạt',
    groups_saving: 'Tích luỹ nhóm',
    saving_amount: 'Số tiền tích luỹ',
  },
  suggest_sa_package: {
    saving: 'Tích luỹ {{term}}',
  },
  support_bottom_sheet: {
    direct_chat: 'Chat trực tiếp <italic>(8:00 - 22:00)</italic>',
    hotline_24_7: 'Tổng đài <italic>(24/7)</italic>',
    email: 'Gửi email',
    question: 'Câu hỏi thường gặp',
    priority: 'Ưu tiên',
  },
  tier: {
    regular_member: 'Thành viên',
    silver_member: 'Thành viên Bạc',
    gold_member: 'Thành viên Vàng',
    diamond_member: 'Thành viên Kim cương',
  },
  transaction: {
    chat_with_mavelo: 'Chat với Mavelo',
  },
  ts_transaction_detail: {
    complete_now: 'Hoàn tất ngay',
  },
  w_floating_button: {
    title: 'Tiền nhàn rỗi cũng sinh lời',
    description: 'Tích luỹ linh hoạt, nhận lãi mỗi ngày.',
  },
} as const;

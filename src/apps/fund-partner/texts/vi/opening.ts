export const steps = {
  title: 'Mở tài khoản Dragon Capital',
  ekyc: 'Danh tính',
  more_info: 'Thông tin',
  contract: 'Hợp đồng',
  steps_unread: 'các bước mở tài khoản',
  bank_not_confirmed: 'Ngân hàng chưa xác nhận tài khoản này. Hãy kiểm tra lại, hoặc thử lại sau ít phút.',
} as const;

export const opening = {
  mf_open_dc_intro: {
    title: 'Đầu tư chứng chỉ quỹ trực tiếp tại Dragon Capital',
    desc_1: 'Chứng chỉ quỹ đứng tên bạn tại công ty quản lý quỹ',
    desc_2: 'Bắt đầu chỉ từ 100,000 đ',
    desc_3: 'Theo dõi và đặt lệnh ngay trên Mavelo',
    desc_4: 'Tiền bán về thẳng tài khoản ngân hàng của bạn',
    note: 'Bạn cần căn cước công dân và khoảng 5 phút để hoàn tất. Mở tài khoản miễn phí. Mavelo gửi thông tin danh tính của bạn đến Dragon Capital.',
    open_account: 'Mở tài khoản',
  },
  mf_open_account_live_selfie: {
    description: 'Chụp một ảnh chân dung để Dragon Capital đối chiếu với giấy tờ của bạn',
    take_picture: 'Chụp ảnh',
    retake_picture: 'Chụp lại',
    use_this_picture: 'Dùng ảnh này',
    allow_camera: 'Cho phép dùng camera',
    no_camera: 'Mavelo cần quyền dùng camera để chụp ảnh của bạn.',
    not_taken: 'Chưa chụp được ảnh. Hãy thử lại.',
    not_sent: 'Chưa gửi được ảnh. Hãy kiểm tra kết nối và thử lại.',
  },
  mf_open_dc_sign_contract: {
    loading: 'Dragon Capital đang chuẩn bị hợp đồng của bạn…',
    unread: 'hợp đồng',
    agree: 'Tôi đã đọc và đồng ý với hợp đồng mở tài khoản',
    continue: 'Ký hợp đồng',
  },
  mf_open_dc_otp: {
    receive_content: 'Dragon Capital đã gửi mã ký hợp đồng đến số',
    new_code: 'Quay lại và ký lần nữa để nhận mã mới.',
  },
  mf_open_dc_success: {
    title: 'Tài khoản đã sẵn sàng',
    description: 'Số tài khoản của bạn tại Dragon Capital là <bold>{{accountId}}</bold>.',
    trading: 'Đầu tư ngay',
  },
  mf_open_dc_waiting: {
    title: 'Hồ sơ đang được xét duyệt',
    description: 'Dragon Capital đang xem hồ sơ của bạn. Chúng tôi sẽ báo bạn ngay khi có kết quả.',
    understood: 'Đã hiểu',
  },
} as const;

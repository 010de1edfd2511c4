const TAndC = [
  '<bold>1. Tài khoản chứng khoán Mavelo</bold>',
  'Tài khoản cho phép bạn mua và bán cổ phiếu niêm yết. Bạn mua từng mã theo số cổ phiếu nguyên, mỗi lệnh từ 10,000 đ và dưới 100 cổ phiếu; phần lẻ đến từ giỏ cổ phiếu và quà tặng. Cổ phiếu bạn mua thuộc về bạn, và được Mavelo ghi nhận trong tài khoản đứng tên bạn.',
  '<bold>2. Nạp và rút tiền</bold>',
  'Bạn nạp tiền bằng chuyển khoản với nội dung riêng của tài khoản, hoặc chuyển từ tích luỹ linh hoạt. Để rút về ngân hàng, từ 50,000 đ mỗi lần, bạn cần xác minh danh tính, ký hợp đồng và liên kết tài khoản ngân hàng đứng tên mình. Tiền chưa dùng để mua cổ phiếu không sinh lời.',
  '<bold>3. Đặt lệnh</bold>',
  'Trong giờ giao dịch, lệnh khớp ngay theo giá thị trường. Trong phiên ATO và ATC, lệnh khớp khi phiên kết thúc. Ngoài giờ, lệnh chờ phiên kế tiếp và có thể huỷ trước khi phiên bắt đầu. Từ 14:45 đến 16:00 mỗi ngày giao dịch, chúng tôi không nhận lệnh.',
  '<bold>4. Phí và thuế</bold>',
  'Mỗi lệnh có phí giao dịch, hiển thị trước khi bạn xác nhận. Khi bán, thuế 0.1% giá trị bán được khấu trừ theo quy định.',
  '<bold>5. Rủi ro</bold>',
  'Giá cổ phiếu có thể giảm, và bạn có thể nhận lại ít hơn số tiền đã đầu tư. Kết quả trong quá khứ không đảm bảo cho tương lai.',
].join('<br/>');

export default {
  /** The terms of the own account. */
  TAndC,
  frs_t_and_c: {
    enter_email_placeholder: 'Email nhận bản tin (bắt buộc)',
    read_and_agree: 'Tôi đã đọc và đồng ý',
    terms_of_use: 'Điều khoản sử dụng',
  },
} as const;

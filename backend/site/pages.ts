// The pages of the web site that the app opens, by path.
export interface Page {
  title: string;
  paragraphs: string[];
}

const saving: Page = {
  title: 'Tích luỹ cùng Mavelo',
  paragraphs: [
    'Bắt đầu từ 200.000 đ. Tiền của bạn được tính lãi mỗi ngày, kể cả cuối tuần và ngày lễ.',
    'Tích luỹ linh hoạt cho phép rút tiền bất cứ lúc nào. Tích luỹ kỳ hạn có lãi suất cao hơn khi bạn giữ tiền đến hết kỳ.',
    'Hạn mức nạp của từng sản phẩm được hiển thị trong ứng dụng trước khi bạn xác nhận.',
  ],
};

export const pages: Record<string, Page> = {
  '/': {
    title: 'Mavelo',
    paragraphs: [
      'Ứng dụng tích luỹ và đầu tư dành cho người Việt Nam.',
      'Tiền của bạn được giữ tại các ngân hàng và công ty quản lý quỹ đối tác.',
    ],
  },
  '/about': {
    title: 'Về Mavelo',
    paragraphs: [
      'Chúng tôi giúp việc tích luỹ và đầu tư trở nên đơn giản, từ những khoản tiền nhỏ đầu tiên.',
    ],
  },
  '/tich-luy': saving,
  '/tich-luy-linh-hoat': {
    title: 'Tích luỹ linh hoạt là gì?',
    paragraphs: [
      'Bạn nạp và rút tiền khi cần, tiền lãi được cộng vào số dư mỗi ngày.',
      'Phù hợp với quỹ dự phòng và những khoản bạn có thể cần đến trong thời gian ngắn.',
    ],
  },
  '/tich-luy-ky-han': {
    title: 'Tích luỹ kỳ hạn là gì?',
    paragraphs: [
      'Bạn chọn kỳ hạn từ 1 đến 12 tháng và nhận lãi suất cố định đến ngày đáo hạn.',
      'Nếu rút trước hạn, khoản tiền được tính theo lãi suất rút trước hạn ghi trong ứng dụng.',
    ],
  },
  '/ho-tro': {
    title: 'Trung tâm hỗ trợ',
    paragraphs: [
      'Bạn có thể trò chuyện với chúng tôi ngay trong ứng dụng, ở nút hỗ trợ tại màn hình chính.',
      'Thời gian hỗ trợ: 8:00 – 21:00, tất cả các ngày trong tuần.',
    ],
  },
  '/ho-tro/dau-tu/dieu-khoan-su-dung': {
    title: 'Điều khoản sử dụng',
    paragraphs: [
      'Bạn cần đủ 18 tuổi và sử dụng thông tin cá nhân của chính mình khi mở tài khoản.',
      'Bạn giữ bí mật mật khẩu, mã PIN và mã xác thực. Chúng tôi không bao giờ hỏi bạn những mã này.',
      'Mỗi giao dịch chỉ được thực hiện sau khi bạn xác nhận.',
    ],
  },
  '/ho-tro/dau-tu/chinh-sach-bao-mat': {
    title: 'Chính sách bảo mật',
    paragraphs: [
      'Chúng tôi chỉ thu thập thông tin cần thiết để xác minh danh tính và thực hiện giao dịch của bạn.',
      'Thông tin của bạn được mã hoá khi truyền và khi lưu trữ, và không được bán cho bên thứ ba.',
      'Bạn có thể yêu cầu xem, sửa hoặc xoá thông tin của mình.',
    ],
  },
  '/ho-tro/dau-tu/huong-dan-nap-rut-tien-tai-mavelo': {
    title: 'Hướng dẫn nạp và rút tiền',
    paragraphs: [
      'Nạp tiền: chọn sản phẩm, nhập số tiền, sau đó quét mã QR hoặc chuyển khoản đúng nội dung được hiển thị.',
      'Rút tiền: tiền được chuyển về tài khoản ngân hàng mang tên bạn.',
    ],
  },
  '/ho-tro/dau-tu/huong-dan-nap-va-rut-tien-cac-san-pham-tich-luy': {
    title: 'Nạp và rút tiền tích luỹ',
    paragraphs: [
      'Khoản chuyển của bạn thường được ghi nhận trong vài phút.',
      'Nội dung chuyển khoản giúp hệ thống nhận ra lệnh của bạn, vì vậy hãy giữ nguyên nội dung này.',
    ],
  },
  '/ho-tro/dau-tu/huong-dan-dau-tu-tren-mavelo': {
    title: 'Hướng dẫn đầu tư',
    paragraphs: ['Bắt đầu với mục tiêu và thời gian của bạn, rồi chọn sản phẩm có mức rủi ro phù hợp.'],
  },
  '/ho-tro/dau-tu/tien-lai-tich-luy-duoc-tinh-va-chi-tra-nhu-the-nao': {
    title: 'Tiền lãi được tính như thế nào?',
    paragraphs: [
      'Tiền lãi một ngày = số dư × lãi suất năm ÷ 365.',
      'Ví dụ: 10.000.000 đ với lãi suất 6%/năm nhận khoảng 1.643 đ tiền lãi mỗi ngày.',
    ],
  },
  '/watch': {
    title: 'Câu hỏi thường gặp',
    paragraphs: [
      'Tôi rút tiền lúc nào được? Tích luỹ linh hoạt: bất cứ lúc nào. Tích luỹ kỳ hạn: khi đến hạn, hoặc sớm hơn với lãi suất thấp hơn.',
      'Khi nào tôi nhận được lãi? Tiền lãi được tính mỗi ngày, kể cả cuối tuần và ngày lễ.',
      'Quên mã PIN thì làm thế nào? Chọn "Quên mã PIN?" khi ứng dụng hỏi mã, rồi xác thực bằng số điện thoại của bạn.',
    ],
  },
  '/playlist': {
    title: 'Dành cho người mới',
    paragraphs: ['Xác minh danh tính, chọn sản phẩm đầu tiên và nạp tiền: mỗi bước chỉ mất vài phút.'],
  },
  '/chinh-sach-vip': {
    title: 'Ưu đãi dành cho khách hàng VIP',
    paragraphs: ['Khách hàng VIP được chọn các sản phẩm tích luỹ có lãi suất riêng trong thời gian ưu đãi.'],
  },
  '/khuyen-mai/tich-luy-ky-han-dau-tien': {
    title: 'Lãi suất 8%/năm cho lần đầu',
    paragraphs: [
      'Dành cho khoản tích luỹ kỳ hạn 3 tháng đầu tiên của bạn, từ 200.000 đ đến 100.000.000 đ.',
      'Mỗi khách hàng được áp dụng một lần.',
    ],
  },
  '/blog/thoi-quen-tich-luy': {
    title: '5 cách giữ thói quen tích luỹ',
    paragraphs: [
      'Tích luỹ ngay khi nhận lương, trước khi chi tiêu.',
      'Đặt một mục tiêu có con số và ngày hoàn thành.',
      'Bắt đầu nhỏ: 200.000 đ mỗi tuần là hơn 10 triệu đồng sau một năm.',
      'Để riêng quỹ dự phòng và khoản đầu tư.',
      'Xem lại mỗi tháng và tăng dần số tiền.',
    ],
  },
  '/blog/tai-tuc': {
    title: 'Tái tục khoản tích luỹ',
    paragraphs: ['Khi đến hạn, khoản tích luỹ của bạn có thể tự động bắt đầu một kỳ mới.'],
  },
};

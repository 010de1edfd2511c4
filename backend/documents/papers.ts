// What everybody reads before agreeing to something.
import { answerDocument, type Paragraph } from '../savings/pdf.ts';

interface Paper {
  title: string;
  /** What it is about. */
  opening?: string;
  /** Each with its heading. */
  articles: [heading: string, ...texts: string[]][];
}

const PAPERS: Record<string, Paper> = {
  '/static/documents/conversion-terms.pdf': {
    title: 'ĐIỀU KHOẢN CHUYỂN TÀI SẢN',
    articles: [
      [
        'Điều 1. Phạm vi',
        'Khách hàng chuyển sức mua, hoặc tiền bán cổ phiếu, từ tài khoản Mavelo sang tài khoản của mình tại Rodizo.',
      ],
      [
        'Điều 2. Chuyển tiền',
        'Toàn bộ sức mua được chuyển trong một lần. Lệnh chuyển không thể huỷ sau khi xác nhận. Ở tiểu khoản ký quỹ, tiền còn lại lúc 17:00 được dùng để trả khoản vay, nếu có.',
      ],
      [
        'Điều 3. Chuyển cổ phiếu',
        'Toàn bộ cổ phiếu của một mã, kể cả trong giỏ cổ phiếu, được bán theo giá thị trường, không thu phí giao dịch.',
      ],
      ['Điều 4. Thuế', 'Thuế bán cổ phiếu là 0.1% giá trị bán, trừ khi khách hàng chọn ưu đãi miễn thuế.'],
      [
        'Điều 5. Ưu đãi',
        'Mỗi khách hàng chọn một ưu đãi một lần. Quà tặng không quá 200,000 đ cho mỗi khách hàng.',
      ],
      ['Điều 6. Rủi ro', 'Giá mua lại tại Rodizo có thể cao hơn hoặc thấp hơn giá đã bán.'],
    ],
  },
  '/static/documents/securities-terms.pdf': {
    title: 'ĐIỀU KHOẢN MỞ TÀI KHOẢN GIAO DỊCH CHỨNG KHOÁN',
    articles: [
      [
        '1. Thông tin gửi cho Rodizo',
        'Mavelo gửi cho Rodizo họ tên, ngày sinh, địa chỉ, số giấy tờ, số điện thoại và email mà khách hàng đã xác minh. Rodizo dùng các thông tin này để mở và quản lý tài khoản.',
      ],
      [
        '2. Mở và liên kết tài khoản',
        'Tài khoản đứng tên khách hàng. Khách hàng ký hợp đồng với Rodizo bằng mã xác nhận gửi đến số điện thoại, và đăng nhập để liên kết tài khoản với ứng dụng Mavelo.',
      ],
      [
        '3. Tiền và cổ phiếu',
        'Tiền và cổ phiếu do Rodizo giữ bằng tên của khách hàng. Lệnh mua, lệnh bán và lệnh rút tiền đều do khách hàng tự đặt và xác nhận. Riêng ở tiểu khoản ký quỹ, Rodizo dùng tiền còn lại lúc 17:00 để thu nợ, và có thể bán cổ phiếu để thu hồi nợ.',
      ],
      [
        '4. Rủi ro',
        'Giá cổ phiếu có thể tăng hoặc giảm. Khách hàng có thể nhận lại ít hơn số tiền đã đầu tư.',
      ],
      [
        '5. Chấm dứt',
        'Khách hàng có thể đóng tài khoản tại Rodizo khi không còn tiền, cổ phiếu và khoản nợ trong tài khoản.',
      ],
    ],
  },
  '/static/mavelo-apps-v2/insurrance/home/insurance-rule-2.pdf': {
    title: 'QUY TẮC BẢO HIỂM XE CƠ GIỚI',
    opening: 'Áp dụng cho bảo hiểm xe máy và ô tô được bán trên ứng dụng.',
    articles: [
      [
        'Điều 1. Phạm vi bảo hiểm',
        'Doanh nghiệp bảo hiểm bồi thường thiệt hại về sức khoẻ, tính mạng và tài sản mà xe được bảo hiểm gây ra cho người khác khi tham gia giao thông.',
        'Hành khách trên ô tô kinh doanh vận tải hành khách cũng được bồi thường thiệt hại về sức khoẻ và tính mạng.',
        'Mức bồi thường tối đa cho thiệt hại về người là 150 triệu đồng cho mỗi người trong một vụ tai nạn.',
        'Mức bồi thường tối đa cho thiệt hại về tài sản trong một vụ tai nạn là 50 triệu đồng đối với xe máy và 100 triệu đồng đối với ô tô.',
      ],
      [
        'Điều 2. Người ngồi trên xe',
        'Gói có bảo hiểm người ngồi trên xe trả thêm đến 10 triệu đồng cho mỗi người ngồi trên xe khi gặp tai nạn.',
      ],
      [
        'Điều 3. Trường hợp không bồi thường',
        'Hành động cố ý gây thiệt hại; người lái xe không có giấy phép lái xe phù hợp hoặc có nồng độ cồn trong máu; người lái xe gây tai nạn rồi bỏ chạy; tài sản bị mất cắp trong vụ tai nạn.',
      ],
      [
        'Điều 4. Thời hạn bảo hiểm',
        'Bảo hiểm có hiệu lực từ thời điểm ghi trên giấy chứng nhận, sau khi phí đã được thanh toán đủ, đến hết thời điểm kết thúc ghi trên giấy chứng nhận.',
      ],
      [
        'Điều 5. Yêu cầu bồi thường',
        'Khi xảy ra tai nạn, người được bảo hiểm gọi tổng đài của doanh nghiệp bảo hiểm, giữ nguyên hiện trường nếu an toàn, và gửi hồ sơ trong vòng một năm kể từ ngày xảy ra tai nạn.',
        'Hồ sơ gồm giấy chứng nhận bảo hiểm, giấy phép lái xe, đăng ký xe, ảnh hiện trường và giấy tờ chứng minh thiệt hại.',
      ],
      [
        'Điều 6. Phí bảo hiểm',
        'Phí theo loại xe, mục đích sử dụng và số chỗ ngồi, đã gồm thuế giá trị gia tăng.',
      ],
    ],
  },
};

const paragraphs = ({ title, opening, articles }: Paper): Paragraph[] => [
  { text: title, size: 16 },
  ...(opening ? [{ text: opening }] : []),
  ...articles.flatMap(([heading, ...texts]) => [
    { text: heading, size: 12, above: 16 },
    ...texts.map((text) => ({ text })),
  ]),
];

const serve = (paper: Paper) => (request: Request) => answerDocument(request, paragraphs(paper));

/** By their addresses. */
export const paperRoutes = Object.fromEntries(
  Object.entries(PAPERS).map(([path, paper]) => [path, serve(paper)]),
);

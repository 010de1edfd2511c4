// A company in a few sentences.
import { INDUSTRIES, type Industry, type Stock } from './stocks.ts';

type Texts = { vi: string; en: string };

const BUSINESS: Record<Industry, Texts> = {
  banks: {
    vi: 'Ngân hàng nhận tiền gửi, cho vay cá nhân và doanh nghiệp, đồng thời cung cấp dịch vụ thẻ, thanh toán và ngân hàng số trên cả nước. Lợi nhuận phụ thuộc nhiều vào tăng trưởng tín dụng, biên lãi và chất lượng các khoản vay.',
    en: 'The bank takes deposits, lends to households and companies, and offers cards, payments and digital banking throughout the country. Its profit depends on how fast lending grows, on the interest margin and on the quality of its loans.',
  },
  realEstate: {
    vi: 'Doanh nghiệp phát triển, bán và cho thuê bất động sản tại các thành phố lớn. Doanh thu thay đổi theo tiến độ bàn giao dự án, quỹ đất và lãi suất vay mua nhà.',
    en: 'The company develops, sells and lets property in the large cities. Its revenue follows the handover of its projects, its land and the interest on home loans.',
  },
  technology: {
    vi: 'Doanh nghiệp xuất khẩu phần mềm, cung cấp dịch vụ công nghệ thông tin, viễn thông và giáo dục. Phần lớn tăng trưởng đến từ khách hàng nước ngoài và các hợp đồng chuyển đổi số.',
    en: 'The company exports software and offers IT services, telecommunications and education. Most of its growth comes from customers abroad and from contracts for digital change.',
  },
  retail: {
    vi: 'Doanh nghiệp vận hành chuỗi cửa hàng bán lẻ và kênh bán hàng trực tuyến. Kết quả kinh doanh gắn với sức mua của người tiêu dùng, số cửa hàng và hiệu quả của từng cửa hàng.',
    en: 'The company runs chains of shops and sells online. Its results follow what people spend, the number of its shops and what each of them earns.',
  },
  consumer: {
    vi: 'Doanh nghiệp sản xuất và phân phối hàng tiêu dùng thiết yếu với mạng lưới bán hàng phủ khắp cả nước. Nhu cầu ổn định giúp dòng tiền đều đặn, trong khi giá nguyên liệu ảnh hưởng đến biên lợi nhuận.',
    en: 'The company makes everyday goods and sells them throughout the country. Steady demand brings steady cash, while the price of raw materials moves its margin.',
  },
  materials: {
    vi: 'Doanh nghiệp sản xuất nguyên vật liệu cho xây dựng và công nghiệp. Lợi nhuận biến động theo giá hàng hoá thế giới, nhu cầu đầu tư công và xuất khẩu.',
    en: 'The company makes materials for building and industry. Its profit moves with world prices, public investment and exports.',
  },
  energy: {
    vi: 'Doanh nghiệp hoạt động trong chuỗi khai thác, phân phối và sản xuất năng lượng. Giá dầu khí và sản lượng điện tiêu thụ là hai yếu tố tác động mạnh nhất đến kết quả.',
    en: 'The company produces and distributes energy. Two things move its results most: the price of oil and gas, and how much power is used.',
  },
  transport: {
    vi: 'Doanh nghiệp khai thác các đường bay trong nước và quốc tế, cùng dịch vụ mặt đất và hàng hoá. Chi phí nhiên liệu, tỷ giá và nhu cầu du lịch quyết định lợi nhuận.',
    en: 'The company flies routes at home and abroad and offers ground and cargo services. Fuel, exchange rates and travel decide its profit.',
  },
  finance: {
    vi: 'Doanh nghiệp có thương hiệu lâu năm và mạng lưới phân phối rộng. Doanh thu tăng cùng với nhu cầu chăm sóc sức khoẻ và bảo vệ tài chính của người dân.',
    en: 'The company has a long-standing name and sells in many places. Its revenue grows with people’s need for health care and for protection.',
  },
  funds: {
    vi: 'Quỹ mô phỏng biến động của rổ VN30: khi mua một chứng chỉ quỹ, bạn đầu tư vào 30 doanh nghiệp lớn cùng lúc. Chứng chỉ quỹ được giao dịch trong phiên như cổ phiếu.',
    en: 'The fund follows the VN30 basket: one unit invests in thirty large companies at once. Its units are traded during the session like shares.',
  },
};

export const describe = ({ name, industry, exchange, shares }: Stock, language: keyof Texts) => {
  const kind = INDUSTRIES[industry][language].toLowerCase();
  const count = shares.toLocaleString('en-US');
  const facts = {
    vi: `${name.vi} thuộc nhóm ${kind}, niêm yết trên sàn ${exchange} với khoảng ${count} triệu cổ phiếu đang lưu hành.`,
    en: `${name.en} (${kind}) is listed on ${exchange}, with about ${count} million shares.`,
  };
  return `${facts[language]} ${BUSINESS[industry][language]}`;
};

// What our editors explain to people who are new to stocks.
export type Text = Record<'vi' | 'en', string>;

/**
 * One guide in both languages. Because Text is a Record over vi and en, a title or paragraph that
 * lacks either language doesn't compile. The languages live side by side in each paragraph, not in
 * two separate lists, so a translation can't slip against its original when paragraphs are added,
 * removed or moved.
 */
export interface Guide {
  title: Text;
  /**
   * The order is the reading order. The type allows an empty list, although each guide below has
   * two or three paragraphs.
   */
  paragraphs: Text[];
  /** A picture of the static-file server. */
  picture: string;
}

/**
 * Lets the list below be written as plain pairs of Vietnamese and English, without repeating the
 * keys for each sentence. The picture comes first, then the title, and whatever follows becomes a
 * paragraph, so a guide grows by one more pair at its end. The names vi and en in the tuples are
 * labels only: both are strings, and a pair written the wrong way round compiles and shows each
 * reader the other language.
 */
const guide = (
  picture: string,
  title: [vi: string, en: string],
  ...paragraphs: [vi: string, en: string][]
): Guide => {
  // Position alone decides the language: the first string becomes vi, the second en. For instance,
  // the pair 'Đọc P/E trong hai phút', 'P/E explained in two minutes' becomes an object with the
  // first under vi and the second under en.
  const text = ([vi, en]: [string, string]) => ({ vi, en });
  // The function text can be handed to map directly because it takes one parameter and so ignores
  // the index that map passes along. Without further pairs, the rest parameter is an empty array
  // and so are the paragraphs, never undefined.
  return { picture, title: text(title), paragraphs: paragraphs.map(text) };
};

/**
 * Built once when the module loads, so whoever imports it shares the same objects. The readonly
 * type stops adding and reordering through this name, but not changes to the fields of a guide.
 * Pictures may repeat: coins, chart and pie each serve two guides, so a picture can't be used as a
 * key. Figures such as the 7% limit, the trading hours or the 0.1% tax are plain prose. Nothing
 * here ties them to code that applies such rules, so a change has to be made by hand, in both
 * languages.
 */
export const GUIDES: readonly Guide[] = [
  guide(
    'coins',
    [
      'Mua từ một cổ phiếu: sở hữu doanh nghiệp lớn từ số tiền nhỏ',
      'From one share on: own a part of a large company',
    ],
    [
      'Tại ACBS, lệnh mua theo lô 100 cổ phiếu, có thể hơn mười triệu đồng. Trong tài khoản chứng khoán Mavelo, bạn mua được từ một cổ phiếu.',
      'At ACBS you buy by the hundred shares, which can cost more than ten million dong. In your Mavelo stock account you can buy from one share on.',
    ],
    [
      'Cổ phiếu ấy tăng giảm theo đúng giá thị trường, và bạn bán lại được trong giờ giao dịch.',
      'Your shares rise and fall with the market price, and you can sell them again in trading hours.',
    ],
    [
      'Cách dễ nhất để bắt đầu là chọn một doanh nghiệp bạn hiểu rõ và mua một khoản nhỏ mỗi tháng.',
      'The easiest way to begin: choose a company that you understand, and buy a little of it every month.',
    ],
  ),
  guide(
    'chart',
    ['Giá trần, giá sàn và giá tham chiếu là gì?', 'Ceiling, floor and reference price: what are they?'],
    [
      'Giá tham chiếu là giá đóng cửa của phiên trước. Trong một phiên, giá trên HOSE chỉ được tăng hoặc giảm tối đa 7% so với mức này.',
      'The reference price is the close of the day before. Within a day, prices on HOSE may rise or fall by at most 7% from there.',
    ],
    [
      'Mức cao nhất gọi là giá trần, mức thấp nhất gọi là giá sàn. Lệnh đặt ngoài khoảng này sẽ không được nhận.',
      'The highest price is called the ceiling, the lowest the floor. Orders outside of them are not accepted.',
    ],
    [
      'Biên độ này giúp thị trường bình tĩnh lại trong những ngày nhiều tin tức.',
      'The limits help the market to calm down on days with much news.',
    ],
  ),
  guide(
    'piggy',
    [
      'Mua đều mỗi tháng: thói quen nhỏ, kết quả lớn',
      'A fixed amount each month: a small habit that adds up',
    ],
    [
      'Không ai đoán đúng đáy của thị trường mãi. Mua một khoản cố định mỗi tháng giúp bạn mua được nhiều hơn khi giá thấp và ít hơn khi giá cao.',
      'Nobody keeps guessing the lowest point. With a fixed amount each month you buy more when prices are low, and less when they are high.',
    ],
    [
      'Sau một thời gian, giá mua trung bình của bạn sẽ ít phụ thuộc vào may rủi hơn.',
      'After some time, your average price depends less on luck.',
    ],
  ),
  guide(
    'pie',
    ['Vì sao không nên để tất cả vào một cổ phiếu?', 'Why not put everything into one stock?'],
    [
      'Một doanh nghiệp tốt vẫn có thể gặp một năm xấu. Nếu chỉ giữ một mã, cả khoản đầu tư của bạn cũng có năm xấu như vậy.',
      'A good company can have a bad year. Who holds only that one has the same bad year with all their money.',
    ],
    [
      'Năm đến mười cổ phiếu thuộc các ngành khác nhau là đủ để một tin xấu không làm bạn mất ngủ.',
      'Five to ten stocks of different industries are enough to sleep well when one of them has bad news.',
    ],
    [
      'Quỹ hoán đổi danh mục còn đơn giản hơn: một chứng chỉ đã gồm hàng chục cổ phiếu.',
      'Exchange-traded funds are simpler still: one of them holds dozens of stocks.',
    ],
  ),
  guide(
    'bank',
    ['Đọc P/E trong hai phút', 'P/E explained in two minutes'],
    [
      'P/E là giá cổ phiếu chia cho lợi nhuận của một cổ phiếu trong một năm. P/E bằng 12 nghĩa là bạn trả 12 đồng cho mỗi đồng lợi nhuận hằng năm.',
      'P/E is the price of a share divided by what the company earns a share in a year. With a P/E of 12 you pay 12 dong for each dong of yearly profit.',
    ],
    [
      'Con số này chỉ có ý nghĩa khi so với các doanh nghiệp cùng ngành: ngân hàng thường có P/E thấp hơn công nghệ.',
      'Compare it within an industry only: banks usually have a lower P/E than technology.',
    ],
  ),
  guide(
    'wallet',
    [
      'Cổ tức: khi doanh nghiệp chia lợi nhuận cho bạn',
      'Dividends: when a company shares its profit with you',
    ],
    [
      'Doanh nghiệp có thể trả cổ tức bằng tiền hoặc bằng cổ phiếu. Ai giữ cổ phiếu vào ngày chốt danh sách sẽ được nhận.',
      'A company pays dividends in money or in shares. Whoever holds its shares on the record date receives them.',
    ],
    [
      'Ngay trước ngày chốt, giá cổ phiếu được điều chỉnh giảm theo phần cổ tức, nên mua vội để nhận cổ tức không giúp bạn có lời.',
      'Just before that date the price is lowered by the dividend, so hurrying to buy for it earns you nothing.',
    ],
  ),
  guide(
    'chart',
    [
      'Lệnh ATO, ATC và lệnh thị trường khác nhau thế nào?',
      'ATO, ATC and market orders: what is the difference?',
    ],
    [
      'Lệnh thị trường khớp ngay theo giá tốt nhất trong phiên liên tục, từ 9:15 đến 14:30 và nghỉ trưa từ 11:30 đến 13:00.',
      'A market order is filled at once at the best price, from 9:15 to 14:30 with a break from 11:30 to 13:00.',
    ],
    [
      'Lệnh ATO và ATC khớp theo một mức giá chung khi phiên mở cửa hoặc đóng cửa kết thúc.',
      'ATO and ATC orders are filled at one common price when the opening or the closing auction ends.',
    ],
    [
      'Đặt lệnh vào buổi tối? Lệnh của bạn sẽ chờ đến phiên tiếp theo.',
      'Ordering in the evening? Your order waits for the next session.',
    ],
  ),
  guide(
    'coins',
    ['Cảnh báo giá: để thị trường tự gọi bạn', 'Price alerts: let the market call you'],
    [
      'Nhìn bảng giá cả ngày khiến bạn dễ mua bán theo cảm xúc. Hãy đặt trước mức giá bạn quan tâm rồi làm việc khác.',
      'Who watches prices all day trades on feelings. Set the price that matters to you, and do something else.',
    ],
    [
      'Khi cổ phiếu chạm mức đó, bạn sẽ nhận được thông báo và có thể quyết định trong bình tĩnh.',
      'You hear from us when the stock gets there, and decide calmly.',
    ],
  ),
  guide(
    'house',
    ['Đầu tư bao lâu thì đủ?', 'How long should you stay invested?'],
    [
      'Trong một ngày, giá cổ phiếu gần như là may rủi. Trong mười năm, nó đi theo lợi nhuận của doanh nghiệp.',
      'Within a day, a price is almost luck. Within ten years it follows what the company earns.',
    ],
    [
      'Vì vậy, tiền cần dùng trong ba năm tới nên để ở tích luỹ, phần còn lại mới dành cho cổ phiếu.',
      'So keep what you need in the next three years in your savings, and buy stocks with the rest.',
    ],
  ),
  guide(
    'pie',
    ['Phí và thuế khi giao dịch cổ phiếu', 'Fees and taxes of stock trading'],
    [
      'Mỗi lệnh mua hoặc bán có một khoản phí giao dịch nhỏ. Khi bán, bạn nộp thêm thuế 0.1% trên giá trị bán, dù lời hay lỗ.',
      'Each order costs a small fee. When you sell, there is a tax of 0.1% on the amount, whether you gained or lost.',
    ],
    [
      'Mua bán càng nhiều, phần này càng lớn. Đây là thêm một lý do để giữ lâu hơn.',
      'The more you trade, the more you pay: one more reason to hold on for longer.',
    ],
  ),
];

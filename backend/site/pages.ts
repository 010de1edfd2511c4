// The pages of the web site that the app opens, by path. Every text stands in Vietnamese and in English.
import { feeRateOf } from '../stocks/trading/costs.ts';
import type { AccountKind } from '../stocks/trading/records.ts';

export type Text = readonly [vietnamese: string, english: string];

/** What reads the same in both languages. */
export const same = (text: string): Text => [text, text];

export interface Page {
  title: Text;
  /** A picture of the static-file server, as high as it is wide. */
  picture?: string;
  paragraphs?: readonly Text[];
  /** What counts at a glance: a name and a value each. */
  facts?: readonly (readonly [Text, Text])[];
  /** What to do, one after the other. */
  steps?: readonly Text[];
  questions?: readonly (readonly [Text, Text])[];
  /** Other pages: what each is called, and its path. */
  links?: readonly (readonly [Text, string])[];
}

const TILES = 'home/mavelo-product';

const feeAt = (kind: AccountKind) => `${Number((feeRateOf(kind) * 100).toFixed(4))}%`;
const FEES = { own: feeAt('own'), normal: feeAt('normal'), broker: feeAt('broker') };

const flexible: Page = {
  title: ['Tích luỹ linh hoạt là gì?', 'What are flexible savings?'],
  picture: `${TILES}/sa_1.png`,
  paragraphs: [
    [
      'Bạn nạp và rút tiền khi cần. Lợi nhuận được tính mỗi ngày và cộng vào số dư vào cuối tháng.',
      'You deposit and withdraw whenever you need to. Interest is calculated every day, and added to your balance at the end of the month.',
    ],
    [
      'Phù hợp với quỹ dự phòng và những khoản bạn có thể cần đến trong thời gian ngắn.',
      'It suits your emergency fund, and money that you may need soon.',
    ],
  ],
  facts: [
    [
      ['Bắt đầu từ', 'From'],
      ['200,000 đ', '200,000 đ'],
    ],
    [
      ['Kỳ hạn', 'Term'],
      ['Không có', 'None'],
    ],
    [
      ['Tính lãi', 'Interest'],
      ['Mỗi ngày', 'Every day'],
    ],
  ],
};

const term: Page = {
  title: ['Tích luỹ kỳ hạn là gì?', 'What are term savings?'],
  picture: 'banners/ads_term_saving.png',
  paragraphs: [
    [
      'Bạn chọn kỳ hạn từ 1 đến 12 tháng và nhận lãi suất cố định đến ngày đáo hạn.',
      'You choose a term of 1 to 12 months, and your rate is fixed until maturity.',
    ],
    [
      'Nếu rút trước hạn, khoản tiền được tính theo lãi suất rút trước hạn ghi trong ứng dụng.',
      'Money that you withdraw early earns the early withdrawal rate, which the app shows beforehand.',
    ],
  ],
  facts: [
    [
      ['Bắt đầu từ', 'From'],
      ['200,000 đ', '200,000 đ'],
    ],
    [
      ['Kỳ hạn', 'Term'],
      ['1 – 12 tháng', '1 – 12 months'],
    ],
    [
      ['Khi đáo hạn', 'At maturity'],
      ['Tái tục, hoặc về tích luỹ linh hoạt', 'Renewed, or into flexible savings'],
    ],
  ],
};

const groupSaving: Page = {
  title: ['Tích luỹ nhóm', 'Group savings'],
  picture: `${TILES}/ref.png`,
  paragraphs: [
    [
      'Bạn bè cùng tích luỹ trong một nhóm, mỗi người giữ số tiền của riêng mình và cả nhóm thường hưởng lãi suất cao hơn khi tích luỹ một mình, chưa tính ưu đãi.',
      'Friends save together in a group. Everybody’s money stays their own, and all of them usually earn more than alone, special offers aside.',
    ],
  ],
  steps: [
    [
      'Chọn chương trình, đặt tên nhóm và mời bạn bè.',
      'Choose a campaign, name your group and invite friends.',
    ],
    [
      'Mỗi người nạp tiền trước ngày nhóm bắt đầu: bằng tiền thưởng, từ tích luỹ linh hoạt hoặc chuyển khoản.',
      'Everybody pays in before the group begins: by reward, from flexible savings or by bank transfer.',
    ],
    [
      'Tiền sinh lời từ ngày nhóm bắt đầu. Khi đáo hạn, gốc và lãi về tích luỹ linh hoạt của từng người.',
      'The money earns from that day on. At maturity, it goes into everybody’s flexible savings with its interest.',
    ],
  ],
  questions: [
    [
      ['Nhóm cần bao nhiêu người?', 'How many do we need?'],
      [
        'Ít nhất 2 người đã nạp tiền. Nếu chưa đủ, tiền của bạn về tích luỹ linh hoạt.',
        'At least 2 who have paid in. Otherwise your money goes into flexible savings.',
      ],
    ],
    [
      ['Tôi có thể rút trước hạn không?', 'Can I take my money out early?'],
      [
        'Có, từ khi kỳ tích luỹ bắt đầu đến 3 ngày trước khi đáo hạn. Bạn nhận lãi suất rút trước hạn và rời nhóm.',
        'Yes, from the beginning of the term until 3 days before its end. You get the rate for early withdrawals, and leave the group.',
      ],
    ],
  ],
};

const assistant: Page = {
  title: ['Liên kết Zalo với Mavelo', 'Link Zalo with Mavelo'],
  picture: 'ai/zalo_oa_guiding.png',
  paragraphs: [
    [
      'Trợ lý trả lời ngay trong Zalo, bằng số điện thoại mà bạn dùng ở Mavelo.',
      'The assistant answers in Zalo, under the phone number that you use at Mavelo.',
    ],
  ],
  steps: [
    ['Nhấn “Dùng thử trên Zalo” trong ứng dụng.', 'Press “Try it on Zalo” in the app.'],
    ['Mở tin nhắn của Mavelo trong Zalo.', 'Open the message from Mavelo in Zalo.'],
    ['Nhấn “Đồng ý liên kết” và bắt đầu hỏi.', 'Press “Đồng ý liên kết” (agree to link), and begin to ask.'],
  ],
};

export const pages: Record<string, Page> = {
  '/tro-ly-ai': assistant,
  '/': {
    title: ['Mavelo', 'Mavelo'],
    paragraphs: [
      [
        'Ứng dụng tích luỹ và đầu tư dành cho người Việt Nam.',
        'The app for saving and investing in Vietnam.',
      ],
      [
        'Đơn vị quản lý tài sản đầu tư khoản tích luỹ của bạn, ngân hàng giám sát theo dõi dòng tiền.',
        'An asset manager invests your savings, and a supervising bank watches the flow of money.',
      ],
    ],
  },
  '/about': {
    title: ['Về Mavelo', 'About Mavelo'],
    picture: 'portfolio/welcome.png',
    paragraphs: [
      [
        'Chúng tôi giúp việc tích luỹ và đầu tư trở nên đơn giản, từ những khoản tiền nhỏ đầu tiên.',
        'We make saving and investing simple, from the first small amount on.',
      ],
    ],
  },
  '/tich-luy': {
    title: ['Tích luỹ cùng Mavelo', 'Saving with Mavelo'],
    picture: `${TILES}/sa_1.png`,
    paragraphs: [
      [
        'Bắt đầu từ 200,000 đ. Tiền của bạn được tính lãi mỗi ngày, kể cả cuối tuần và ngày lễ.',
        'Start with 200,000 đ. Your money earns interest every day, weekends and holidays included.',
      ],
      [
        'Riêng tiền về vào thứ Sáu, cuối tuần hoặc ngày lễ có thể chỉ sinh lời từ ngày làm việc kế tiếp.',
        'Only money that arrives on a Friday, at a weekend or on a holiday may wait for the next working day.',
      ],
      [
        'Hạn mức nạp của từng sản phẩm được hiển thị trong ứng dụng trước khi bạn xác nhận.',
        'The app shows the limit of each product before you confirm.',
      ],
    ],
    facts: [
      [
        ['Linh hoạt', 'Flexible'],
        ['Rút tiền bất cứ lúc nào', 'Take it out any time'],
      ],
      [
        ['Kỳ hạn', 'Term'],
        ['Lãi suất cố định', 'A fixed rate'],
      ],
    ],
  },
  '/gioi-thieu-bat-dong-san': {
    title: ['Đầu tư bất động sản theo cổ phần', 'Real estate by shares'],
    picture: `${TILES}/re_1.png`,
    steps: [
      ['Mua lại cổ phần mà khách hàng khác rao bán.', 'Buy shares that other customers sell.'],
      ['Trả các đợt góp và phí quản lý đúng hạn.', 'Pay the instalments and the yearly fee in time.'],
      [
        'Rao bán lại một phần hoặc tất cả; bạn bán được khi có người mua.',
        'Offer some or all of them again; they are sold once somebody buys.',
      ],
    ],
  },
  '/faqs': {
    title: ['Hỏi đáp về bất động sản', 'Questions about real estate'],
    questions: [
      [
        ['Tôi nhận tiền bán cổ phần ở đâu?', 'Where does the money for my shares go?'],
        [
          'Vào tài khoản ngân hàng đã xác minh của bạn, sau khi trừ 1% phí và 2% thuế. Phí quản lý đã đến hạn vẫn do bạn trả.',
          'To your verified bank account, less a fee of 1% and a tax of 2%. A management fee that is due stays yours to pay.',
        ],
      ],
      [
        ['Vì sao chưa có ai mua cổ phần của tôi?', 'Why does nobody buy my shares?'],
        [
          'Giá càng gần số tiền đã góp, cổ phần càng dễ bán. Lệnh bán có hiệu lực 30 ngày.',
          'The closer the price is to what was paid in, the sooner they sell. An offer stands for 30 days.',
        ],
      ],
      [
        ['Tôi có thể bị lỗ không?', 'Can I lose money?'],
        [
          'Có. Phí và thuế được tính trên giá bán, kể cả khi bạn không có lãi, và không ai cam kết sẽ có người mua. Phí quản lý đã trả trước không được hoàn lại khi bán.',
          'Yes. The fee and the tax are taken from the price, even without a profit, and nobody promises that there will be a buyer. A management fee that you have paid ahead is not returned with a sale.',
        ],
      ],
      [
        ['Tôi trả góp trễ thì sao?', 'What if I pay an instalment late?'],
        [
          'Phần chưa trả không sinh lợi nhuận cam kết cho đến ngày bạn trả.',
          'It earns none of the promised profit until the day on which you pay it.',
        ],
      ],
    ],
  },
  '/tich-luy-linh-hoat': flexible,
  '/tich-luy-ky-han': term,
  '/kafi': {
    title: ['Kafi là công ty nào?', 'About Kafi'],
    picture: `${TILES}/ka_2.png`,
    paragraphs: [
      [
        'Kafi là công ty chứng khoán mà Mavelo hợp tác để bạn có thêm một nơi tích luỹ.',
        'Kafi is the securities company that Mavelo works with to give you one more place to save.',
      ],
      [
        'Tiền của bạn nằm trong tài khoản đứng tên bạn tại Kafi, tách biệt với tài sản của công ty và của Mavelo.',
        'Your money lies in an account in your own name at Kafi, apart from what the company and Mavelo own.',
      ],
    ],
  },
  '/kafi/cach-tinh-loi-nhuan': {
    title: ['Lợi nhuận được tính thế nào?', 'How is interest calculated?'],
    facts: [
      [
        ['K7', 'K7'],
        [
          'Lãi suất tăng mỗi tuần trong 4 tuần đầu, rồi giữ nguyên; ưu đãi cộng thêm chỉ trong 4 tuần đầu',
          'The rate rises every week for 4 weeks, then stays; a special offer adds to it for these 4 weeks only',
        ],
      ],
      [
        ['K90', 'K90'],
        ['Lãi suất cố định trong 90 ngày', 'A fixed rate for 90 days'],
      ],
      [
        ['Thuế', 'Tax'],
        ['5% lợi nhuận', '5% of the interest'],
      ],
    ],
    paragraphs: [
      [
        'Lợi nhuận một ngày = số tiền × lãi suất năm của ngày đó ÷ 365. Thuế được khấu trừ khi Kafi trả lợi nhuận.',
        'A day’s interest = amount × that day’s yearly rate ÷ 365. Tax is taken off when Kafi pays it.',
      ],
    ],
  },
  '/kafi/nap-tien': {
    title: ['Nạp tiền vào Kafi', 'Depositing at Kafi'],
    steps: [
      ['Chọn sản phẩm và nhập số tiền.', 'Choose a product and enter an amount.'],
      [
        'Chuyển khoản đến số tài khoản đứng tên bạn, đúng số tiền và nội dung.',
        'Transfer to the account in your name, with the right amount and message.',
      ],
      [
        'Kafi duyệt hợp đồng, thường chỉ sau vài phút.',
        'Kafi approves the contract, usually within minutes.',
      ],
    ],
    questions: [
      [
        ['Tôi quên ghi nội dung thì sao?', 'What if I forget the message?'],
        [
          'Tiền vẫn nằm trong tài khoản của bạn tại Kafi. Hãy chọn sản phẩm trong ứng dụng để bắt đầu sinh lời.',
          'The money waits in your account at Kafi. Choose a product in the app and it starts to earn.',
        ],
      ],
    ],
  },
  '/kafi/rut-tien': {
    title: ['Rút tiền từ Kafi', 'Withdrawing from Kafi'],
    steps: [
      [
        'Mở hợp đồng trong danh mục Kafi, chọn “Rút tiền”.',
        'Open the contract in your Kafi portfolio and choose “Withdraw”.',
      ],
      ['Rút một phần hoặc tất toán.', 'Take out a part of it, or all.'],
      ['Nhập mã xác thực được gửi đến điện thoại.', 'Enter the code that is sent to your phone.'],
      [
        'Tiền về tài khoản ngân hàng đã xác minh của bạn.',
        'The money goes to your own verified bank account.',
      ],
    ],
    questions: [
      [
        ['Tiền chưa vào hợp đồng nào thì rút thế nào?', 'How do I withdraw money that is in no contract?'],
        [
          'Hãy mở hợp đồng K7 (từ 500,000 đ) bằng số tiền đó, rồi tất toán.',
          'Open a K7 contract with it (from 500,000 đ), then withdraw it all.',
        ],
      ],
    ],
  },
  '/ho-tro/dau-tu/dieu-khoan-su-dung': {
    title: ['Điều khoản sử dụng', 'Terms of use'],
    paragraphs: [
      [
        'Bạn cần đủ 18 tuổi và sử dụng thông tin cá nhân của chính mình khi mở tài khoản.',
        'You must be 18 or older, and open your account with your own details.',
      ],
      [
        'Bạn giữ bí mật mật khẩu, mã PIN và mã xác thực. Nhân viên Mavelo không bao giờ hỏi bạn những mã này.',
        'You keep your password, PIN and codes to yourself. Our staff never ask for them.',
      ],
      [
        'Lệnh của bạn chỉ được thực hiện sau khi bạn xác nhận. Riêng giỏ cổ phiếu được bán tự động khi gói đăng ký đã kết thúc và hết thời gian để bạn tự bán.',
        'Your orders are only carried out once you have confirmed them. Only a basket of stocks is sold for you when its subscription has ended, and with it your time to sell it yourself.',
      ],
    ],
  },
  '/ho-tro/dau-tu/chinh-sach-bao-mat': {
    title: ['Chính sách bảo mật', 'Privacy policy'],
    paragraphs: [
      [
        'Chúng tôi thu thập thông tin để xác minh danh tính, thực hiện giao dịch, hỗ trợ bạn và cải thiện ứng dụng. Họ tên, số điện thoại, email, tổng tài sản và cách bạn dùng ứng dụng được gửi đến các đơn vị cung cấp dịch vụ phân tích, hỗ trợ khách hàng và đo hiệu quả quảng cáo cho chúng tôi. Khi bạn mở tài khoản hoặc mua bảo hiểm tại một đối tác, đối tác đó nhận thông tin cần thiết. Khi bạn xác minh danh tính, ảnh giấy tờ, ảnh chân dung và vị trí, nếu bạn cho phép, được gửi đến các đơn vị giúp chúng tôi kiểm tra. Nếu bạn cho phép, tên và số điện thoại trong danh bạ được gửi đến Mavelo để tìm bạn bè.',
        'We collect what we need to verify your identity, carry out your orders, support you and improve the app. Your name, phone number, email, total assets and how you use the app are sent to the companies that provide our analytics, customer support and advertising measurement. Where you open an account or buy insurance with a partner, that partner gets the details it needs. When you verify your identity, the photos of your document and your face, and your location if you allow it, go to the companies that check them for us. If you allow it, the names and numbers in your contacts are sent to Mavelo to find your friends.',
      ],
      [
        'Người đã mời bạn thấy họ tên, ảnh và số điện thoại của bạn, và biết khi bạn bắt đầu tích luỹ, vì họ được thưởng. Nếu cả hai bên đồng ý, người đó và bạn bè có nhau trong danh bạ được báo mỗi ngày bạn đầu tư, không kèm sản phẩm hay số tiền. Thành viên cùng nhóm tích luỹ thấy số tiền của nhau trong nhóm đó.',
        'Whoever invited you sees your name, picture and phone number, and knows when you begin to save, as they get a reward. If both sides agree, they, and friends who are in your contacts as you are in theirs, are told on each day on which you invest, but not in what or how much. Members of a saving group see what each of them has saved in it.',
      ],
      [
        'Khách hàng khác có thể thấy tên và ảnh của bạn khi bạn rao bán cổ phần bất động sản, bình luận trong cộng đồng, tặng quà hoặc tích luỹ nhóm. Ai có số điện thoại của bạn có thể biết bạn dùng Mavelo, thấy ảnh của bạn, và thấy tên bạn khi nhập số đó làm mã giới thiệu hoặc để tặng quà. Ai có liên kết của một món quà thấy tên và số điện thoại của người tặng và người nhận, lời nhắn và số tiền.',
        'Other customers may see your name and picture when you offer shares of real estate, comment in the community, give something or save in a group. Whoever has your phone number can learn that you use Mavelo, sees your picture, and sees your name when they enter it as a referral code, or to give you something. Whoever has the link of a gift sees the names and phone numbers of both sides, the message and the amount.',
      ],
      ['Thông tin của bạn không được bán cho bên thứ ba.', 'Your details are never sold.'],
      [
        'Bạn có thể yêu cầu xem, sửa hoặc xoá thông tin của mình.',
        'You can ask to see, correct or delete them.',
      ],
    ],
  },
  '/ho-tro/dau-tu/huong-dan-nap-rut-tien-tai-mavelo': {
    title: ['Hướng dẫn nạp và rút tiền', 'How to deposit and withdraw'],
    picture: `${TILES}/rw_1.png`,
    steps: [
      ['Chọn sản phẩm và nhập số tiền bạn muốn nạp.', 'Choose a product and enter the amount to pay in.'],
      [
        'Quét mã QR hoặc chuyển khoản đúng số tiền và nội dung được hiển thị.',
        'Scan the QR code, or transfer the exact amount with the message that is shown.',
      ],
      [
        'Khi rút, tiền được chuyển về tài khoản ngân hàng đứng tên bạn.',
        'When you take money out, it goes to the bank account in your name.',
      ],
    ],
  },
  '/ho-tro/dau-tu/huong-dan-nap-va-rut-tien-cac-san-pham-tich-luy': {
    title: ['Nạp và rút tiền tích luỹ', 'Depositing and withdrawing savings'],
    picture: `${TILES}/rw_1.png`,
    paragraphs: [
      [
        'Khoản chuyển của bạn thường được ghi nhận trong vài phút.',
        'Your transfer is usually recorded within a few minutes.',
      ],
      [
        'Số tiền và nội dung chuyển khoản giúp hệ thống nhận ra lệnh của bạn, vì vậy hãy giữ nguyên cả hai.',
        'Its amount and message tell us which order it pays, so please leave both as they are.',
      ],
    ],
  },
  '/ho-tro/dau-tu/huong-dan-dau-tu-tren-mavelo': {
    title: ['Hướng dẫn đầu tư', 'How to invest'],
    picture: `${TILES}/st_1.png`,
    steps: [
      ['Đặt mục tiêu và thời gian của bạn.', 'Set your goal and your time.'],
      ['Chọn sản phẩm có mức rủi ro phù hợp.', 'Choose a product whose risk suits you.'],
      ['Bắt đầu nhỏ và thêm đều đặn mỗi tháng.', 'Begin small, and add a little every month.'],
    ],
    questions: [
      [
        [
          'Khi nào lệnh trong tài khoản chứng khoán Mavelo khớp?',
          'When is an order of my Mavelo stock account filled?',
        ],
        [
          'Vào ngày giao dịch, lệnh khớp ngay khi bạn đặt từ 9:15 đến 11:30 và từ 13:00 đến 14:30. Lệnh đặt từ 9:00 khớp lúc 9:15, lệnh đặt từ 14:30 khớp lúc 14:45. Từ 14:45 đến 16:00 chưa đặt được lệnh. Vào lúc khác, lệnh chờ phiên kế tiếp.',
          'On trading days at once from 9:15 to 11:30 and from 13:00 to 14:30. One placed from 9:00 on is filled at 9:15, one from 14:30 on at 14:45. From 14:45 to 16:00 no orders are taken. At other times it waits for the next session.',
        ],
      ],
      [
        ['Mua bán cổ phiếu tốn bao nhiêu?', 'What does trading cost?'],
        [
          `Phí là một phần giá trị lệnh: ${FEES.own} tại Mavelo, ${FEES.normal} tại Rodizo, ${FEES.broker} tại ACBS. Khi bán, thuế là 0.1% giá trị bán.`,
          `A fee of each order’s value: ${FEES.own} at Mavelo, ${FEES.normal} at Rodizo, ${FEES.broker} at ACBS. A sale is taxed at 0.1% of its value.`,
        ],
      ],
      [
        ['Khi nào tôi dùng được tiền bán?', 'When can I use the money from a sale?'],
        [
          'Ngay khi lệnh khớp: để mua tiếp, hoặc rút về ngân hàng nếu bạn đã xác minh danh tính, ký hợp đồng và liên kết tài khoản ngân hàng.',
          'As soon as the order is filled: to buy again, or to withdraw it, once you have verified your identity, signed the contract and linked a bank account.',
        ],
      ],
    ],
  },
  '/ho-tro/dau-tu/huong-dan-giao-dich-tai-rodizo': {
    title: ['Giao dịch cổ phiếu tại Rodizo', 'Trading stocks at Rodizo'],
    picture: `${TILES}/st_1.png`,
    steps: [
      [
        'Mở hoặc liên kết tài khoản Rodizo trong phần tài sản cổ phiếu.',
        'Open or link your Rodizo account where your stocks are shown.',
      ],
      [
        'Chuyển tiền vào số tài khoản của tiểu khoản.',
        'Transfer money to the account number of your sub-account.',
      ],
      [
        'Chọn cổ phiếu, chọn mua hoặc bán bằng tài khoản Rodizo, rồi nhập số lượng và giá.',
        'Choose a stock, buy or sell it with your Rodizo account, and enter quantity and price.',
      ],
      ['Theo dõi lệnh trong lịch sử giao dịch.', 'Follow your order in the history.'],
    ],
    questions: [
      [
        ['Khi nào lệnh được khớp?', 'When is my order filled?'],
        [
          'Khi thị trường có giá bạn đặt. Lệnh chưa khớp hết hiệu lực lúc 14:30 của ngày giao dịch, hoặc 14:45 nếu bạn đặt từ 14:30.',
          'Once the market has your price. What is not filled ends at 14:30 of the trading day, or at 14:45 when you order from 14:30 on.',
        ],
      ],
    ],
  },
  '/ho-tro/dau-tu/tien-lai-tich-luy-duoc-tinh-va-chi-tra-nhu-the-nao': {
    title: ['Tiền lãi được tính như thế nào?', 'How is interest calculated?'],
    picture: 'referral/reward_icon.png',
    paragraphs: [
      ['Tiền lãi một ngày = số dư × lãi suất năm ÷ 365.', 'A day’s interest = balance × yearly rate ÷ 365.'],
      [
        'Khi trả lãi, 5% thuế thu nhập cá nhân được khấu trừ.',
        '5% personal income tax is taken off when interest is paid.',
      ],
    ],
    facts: [
      [
        ['Số dư', 'Balance'],
        ['10,000,000 đ', '10,000,000 đ'],
      ],
      [
        ['Lãi suất', 'Rate'],
        ['6.00%/năm', '6.00%/year'],
      ],
      [
        ['Tiền lãi mỗi ngày, trước thuế', 'Interest a day, before tax'],
        ['1,644 đ', '1,644 đ'],
      ],
    ],
  },
  '/watch': {
    title: ['Câu hỏi thường gặp', 'Common questions'],
    questions: [
      [
        ['Tôi rút tiền lúc nào được?', 'When can I take my money out?'],
        [
          'Tích luỹ linh hoạt: bất cứ lúc nào. Tích luỹ kỳ hạn: khi đáo hạn nếu bạn không tái tục, hoặc sớm hơn với lãi suất thấp hơn.',
          'Flexible savings: at any time. Term savings: when the term ends, unless you renew it, or earlier at a lower rate.',
        ],
      ],
      [
        ['Khi nào tôi nhận được lãi?', 'When do I get interest?'],
        [
          'Tích luỹ linh hoạt: vào cuối tháng. Tích luỹ kỳ hạn: khi đáo hạn. Tiền lãi được tính mỗi ngày.',
          'Flexible savings: at the end of the month. Term savings: when the term ends. It is calculated every day.',
        ],
      ],
      [
        ['Quên mã PIN thì làm thế nào?', 'I forgot my PIN. What now?'],
        [
          'Chọn “Quên mã PIN?” khi ứng dụng hỏi mã, rồi nhập mã được gửi đến số điện thoại hoặc email của bạn.',
          'Choose “Forgot your PIN?” where the app asks for it, then enter the code that goes to your phone or email.',
        ],
      ],
    ],
  },
  '/playlist': {
    title: ['Dành cho người mới', 'For beginners'],
    picture: `${TILES}/sa_1.png`,
    steps: [
      ['Xác minh danh tính bằng căn cước.', 'Verify your identity with your ID card.'],
      ['Chọn sản phẩm đầu tiên.', 'Choose your first product.'],
      ['Nạp tiền: mỗi bước chỉ mất vài phút.', 'Pay in: each step takes a few minutes.'],
    ],
  },
  '/chinh-sach-vip': {
    title: ['Ưu đãi dành cho hạng Kim cương', 'Offers for Diamond members'],
    picture: 'referral/referred_user_reward.png',
    paragraphs: [
      [
        'Khách hàng hạng Kim cương được chọn các sản phẩm tích luỹ có lãi suất riêng trong thời gian ưu đãi.',
        'Diamond members may choose savings with rates of their own as long as the offer lasts.',
      ],
      [
        'Bạn đạt hạng này khi tài sản bình quân trong một tháng từ 1 tỷ đồng.',
        'You reach this rank when you have had at least 1 billion đ on average over a month.',
      ],
    ],
  },
  '/khuyen-mai/tich-luy-ky-han-12-thang': {
    title: ['Lãi suất 7%/năm cho 12 tháng', '7% a year for 12 months'],
    picture: 'banners/ads_term_saving.png',
    paragraphs: [
      [
        'Lãi suất cố định đến ngày đáo hạn, dành cho mọi khách hàng.',
        'The rate is fixed until maturity, and open to everybody.',
      ],
    ],
    facts: [
      [
        ['Lãi suất', 'Rate'],
        ['7.00%/năm', '7.00%/year'],
      ],
      [
        ['Kỳ hạn', 'Term'],
        ['12 tháng', '12 months'],
      ],
      [
        ['Số tiền', 'Amount'],
        ['200,000 đ – 2,000,000,000 đ', '200,000 đ – 2,000,000,000 đ'],
      ],
    ],
  },
  '/blog/thoi-quen-tich-luy': {
    title: ['5 cách giữ thói quen tích luỹ', '5 ways to keep saving'],
    picture: 'banners/ads_monthly_habit.png',
    steps: [
      ['Tích luỹ ngay khi nhận lương, trước khi chi tiêu.', 'Save on payday, before you spend.'],
      ['Đặt một mục tiêu có con số và ngày hoàn thành.', 'Set a goal with an amount and a date.'],
      [
        'Bắt đầu nhỏ: 200,000 đ mỗi tuần là hơn 10 triệu đồng sau một năm.',
        'Begin small: 200,000 đ a week is more than 10 million đ after a year.',
      ],
      ['Để riêng quỹ dự phòng và khoản đầu tư.', 'Keep your emergency fund apart from what you invest.'],
      ['Xem lại mỗi tháng và tăng dần số tiền.', 'Look at it once a month, and raise the amount.'],
    ],
  },
  '/ho-tro/danh-muc/tich-luy-nhom': groupSaving,
  '/blog/tat-tan-tat-ve-tich-luy-nhom-tai-mavelo': groupSaving,
  '/blog/tang-qua-tich-luy': {
    title: ['Quà tặng tích luỹ là gì?', 'What is a gift of savings?'],
    picture: `${TILES}/gf_1.png`,
    paragraphs: [
      [
        'Bạn chọn một tấm thiệp, số tiền và số điện thoại của người nhận. Quà vào tích luỹ linh hoạt của họ và sinh lời mỗi ngày khi họ đã ký hợp đồng.',
        'You choose a card, an amount and a phone number. The gift goes into their flexible savings and earns every day once they have signed the contract.',
      ],
    ],
    questions: [
      [
        ['Người nhận cần có tài khoản không?', 'Does the receiver need an account?'],
        [
          'Không. Chúng tôi mở sẵn một tài khoản, người nhận đăng nhập bằng số điện thoại của mình.',
          'No. We open one, and they sign in with their phone number.',
        ],
      ],
    ],
  },
  '/ho-tro/dau-tu/dieu-khoan-su-dung-tang-qua': {
    title: ['Điều khoản sử dụng quà tặng', 'Terms of gifts'],
    steps: [
      [
        'Mỗi món quà từ 200,000 đ đến 10,000,000 đ, là bội số của 100,000 đ.',
        'A gift is worth 200,000 đ to 10,000,000 đ, in steps of 100,000 đ.',
      ],
      [
        'Quà chưa được thanh toán trong 24 giờ sẽ bị huỷ. Nếu tiền đến muộn, quà vẫn được gửi, hoặc tiền vào tích luỹ linh hoạt của người tặng.',
        'A gift that is not paid within 24 hours is cancelled. If its money comes late, it still goes out, or the money goes into its sender’s flexible savings.',
      ],
      [
        'Người nhận có 30 ngày để nhận quà. Sau đó, tiền vào tích luỹ linh hoạt của người tặng.',
        'It can be claimed for 30 days. After that, the money goes into its sender’s flexible savings.',
      ],
      [
        'Khi được nhận, quà vào tài khoản tích luỹ linh hoạt của người nhận.',
        'Once claimed, it goes into the receiver’s flexible savings.',
      ],
    ],
  },
  '/blog/huong-dan-nap-tien-chung-khoan-tu-so-du-tich-luy-cua-mavelo': {
    title: ['Đầu tư cổ phiếu từ số dư tích luỹ', 'Buying stocks from your savings'],
    picture: `${TILES}/st_1.png`,
    paragraphs: [
      [
        'Tiền trong tích luỹ linh hoạt chuyển ngay sang tài khoản chứng khoán Mavelo, không cần qua ngân hàng.',
        'Flexible savings move to your Mavelo stock account at once, without a bank transfer.',
      ],
    ],
    steps: [
      [
        'Mở tài khoản chứng khoán Mavelo và chọn nạp tiền.',
        'Open your Mavelo stock account and choose to deposit.',
      ],
      [
        'Chọn “Nạp từ tích luỹ linh hoạt” và nhập số tiền.',
        'Choose to deposit from savings, and enter the amount.',
      ],
      [
        'Xác nhận bằng mã PIN. Tiền vào sức mua của bạn ngay.',
        'Confirm with your PIN. The money is in your buying power at once.',
      ],
    ],
  },
  '/blog/tich-luy-tu-do-khong-lo-ve-phi': {
    title: ['Tích luỹ tự do, không lo về phí', 'Save freely, without fees'],
    picture: `${TILES}/sa_1.png`,
    paragraphs: [
      [
        'Nạp và rút tiền tích luỹ linh hoạt đều miễn phí. Bạn nhận đủ số tiền đã yêu cầu.',
        'Flexible savings cost nothing to pay in or take out. You receive all that you asked for.',
      ],
      [
        'Ngân hàng của bạn có thể thu phí chuyển khoản theo biểu phí riêng.',
        'Your own bank may charge for a transfer.',
      ],
    ],
  },
  '/blog/tai-tuc': {
    title: ['Tái tục khoản tích luỹ', 'Renewing a term'],
    picture: 'banners/ads_term_saving.png',
    paragraphs: [
      [
        'Khi đáo hạn, khoản tích luỹ của bạn có thể tự động bắt đầu một kỳ hạn mới.',
        'When a term ends, your money can begin a new one by itself.',
      ],
      [
        'Phần “Khi đáo hạn” trong chi tiết khoản tích luỹ cho biết điều gì sẽ diễn ra. Bạn đổi được lựa chọn này trước khi đáo hạn.',
        'The details of your savings say under “At maturity” what will happen. You can change it before the term ends.',
      ],
    ],
  },
  '/blog/chuyen-tai-san-sang-rodizo': {
    title: ['Vì sao nên chuyển tài sản sang Rodizo?', 'Why move your assets to Rodizo?'],
    picture: `${TILES}/st_1.png`,
    paragraphs: [
      [
        'Tài khoản chứng khoán Mavelo phù hợp để bắt đầu với vài cổ phiếu. Tại Rodizo, bạn giao dịch theo số cổ phiếu nguyên trên sàn và tự chọn giá.',
        'The Mavelo stock account is made for beginning with a few shares. At Rodizo you trade whole shares on the exchange, at your own price.',
      ],
      [
        'Toàn bộ tiền được chuyển trong một lần và thường đến nơi sau ít phút. Cổ phiếu được bán tại Mavelo, rồi bạn mua lại tại Rodizo.',
        'All your money moves in one go, and usually arrives within minutes. Shares are sold at Mavelo, and you buy them back at Rodizo.',
      ],
    ],
  },
  '/ho-tro/dau-tu/hoi-dap-chuyen-tai-san': {
    title: ['Hỏi đáp về chuyển tài sản', 'Questions about moving assets'],
    questions: [
      [
        ['Tôi có thể huỷ khi đang chuyển không?', 'Can I stop a transfer?'],
        [
          'Không. Sau khi bạn nhập mã PIN, cổ phiếu được bán và tiền được chuyển đi.',
          'No. Once you have entered your PIN, shares are sold and the money is sent.',
        ],
      ],
      [
        ['Khi nào tôi chuyển được cổ phiếu?', 'When can I move shares?'],
        [
          'Từ thứ Hai đến thứ Sáu, trừ ngày lễ, 9:15 – 11:30 và 13:00 – 14:30. Tiền chuyển được vào mọi lúc.',
          'Monday to Friday except on holidays, 9:15 – 11:30 and 13:00 – 14:30. Money moves at any time.',
        ],
      ],
      [
        ['Tôi xem kết quả ở đâu?', 'Where do I see the result?'],
        [
          'Trong màn hình chuyển cổ phiếu, mỗi mã đã chuyển có một thẻ với giá bán, thuế và số tiền.',
          'The screen for moving shares has a card for each stock, with its price, tax and money.',
        ],
      ],
    ],
  },
};

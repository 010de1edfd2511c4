// What customers are told, in the app's languages. "{amount}", "{name}" and the like are filled in.

interface Words {
  heading: string;
  content: string;
}

interface News {
  /** Whether money has moved, something was decided, or it is about stocks: those have an inbox of their own. */
  category: 'TRANSACTIONAL' | 'UPDATE' | 'STOCK';
  vi: Words;
  en: Words;
}

const money = (vi: Words, en: Words): News => ({ category: 'TRANSACTIONAL', vi, en });
const decision = (vi: Words, en: Words): News => ({ category: 'UPDATE', vi, en });
/** The app draws an arrow where a heading tells of growth or profit, of a move or a loss. */
const stock = (vi: Words, en: Words): News => ({ category: 'STOCK', vi, en });

export const NEWS = {
  saved: money(
    { heading: 'Tích luỹ thành công', content: '{amount} của bạn đã vào khoản tích luỹ {name}.' },
    { heading: 'Your money is saved', content: '{amount} has been added to your savings {name}.' },
  ),
  waits_for_contract: money(
    { heading: 'Đã nhận {amount}', content: 'Hãy ký hợp đồng để kích hoạt khoản tích luỹ.' },
    { heading: '{amount} received', content: 'Sign the contract to activate your savings.' },
  ),
  came_late: money(
    {
      heading: 'Tiền của lệnh {name} đã về tích luỹ linh hoạt',
      content: 'Lệnh đã kết thúc trước khi {amount} của bạn đến, nên không được thực hiện.',
    },
    {
      heading: 'The money for {name} is in flexible savings',
      content: 'The order had ended before your {amount} arrived, so it was not carried out.',
    },
  ),
  not_awaited: money(
    {
      heading: '{amount} đã về tích luỹ linh hoạt',
      content:
        'Không có lệnh nào đang chờ khoản chuyển này. Lệnh chưa thanh toán vẫn chờ đúng số tiền của lệnh.',
    },
    {
      heading: '{amount} is in flexible savings',
      content: 'No order was waiting for this transfer. One that is unpaid still waits for its own amount.',
    },
  ),
  not_awaited_back: money(
    {
      heading: '{amount} đang được chuyển trả lại bạn',
      content:
        'Không có lệnh nào đang chờ khoản chuyển này. Lệnh chưa thanh toán vẫn chờ đúng số tiền của lệnh.',
    },
    {
      heading: '{amount} is on its way back to you',
      content: 'No order was waiting for this transfer. One that is unpaid still waits for its own amount.',
    },
  ),
  paid_out: money(
    {
      heading: 'Đã chuyển tiền cho bạn',
      content: '{amount} đã được chuyển đến tài khoản ngân hàng của bạn.',
    },
    { heading: 'Your money is on its way', content: '{amount} was sent to your bank account.' },
  ),
  withdrawal_refused: money(
    {
      heading: 'Chưa rút được tiền',
      content: '{amount} vẫn ở trong khoản tích luỹ của bạn. Hãy thử lại hoặc liên hệ bộ phận hỗ trợ.',
    },
    {
      heading: 'Your withdrawal was not made',
      content: '{amount} is still in your savings. Please try again, or contact support.',
    },
  ),
  contract_refused: money(
    { heading: 'Chưa mở được {name}', content: '{amount} vẫn ở trong tài khoản của bạn tại đối tác.' },
    { heading: '{name} was not opened', content: '{amount} is still in your account at the partner.' },
  ),
  waits_at_partner: money(
    {
      heading: 'Đã nhận {amount}',
      content: 'Số tiền đang ở trong tài khoản của bạn tại đối tác. Hãy mở hợp đồng để sinh lời.',
    },
    {
      heading: '{amount} received',
      content: 'It is in your account at the partner. Open a contract, and it starts to earn.',
    },
  ),
  into_flexible: money(
    { heading: 'Tiền đã về tích luỹ linh hoạt', content: '{amount} từ {name} đã về tích luỹ linh hoạt.' },
    { heading: 'Now in flexible savings', content: '{amount} from {name} is now in your flexible savings.' },
  ),
  group_not_started: money(
    {
      heading: 'Nhóm {name} chưa thể bắt đầu',
      content: 'Nhóm chưa có đủ người nạp tiền. {amount} của bạn đã về tích luỹ linh hoạt.',
    },
    {
      heading: 'Your group {name} could not begin',
      content: 'Too few friends have paid in. {amount} is now in your flexible savings.',
    },
  ),
  next_term: money(
    { heading: 'Kỳ hạn mới bắt đầu', content: '{amount} từ {name} tiếp tục sinh lời trong kỳ hạn mới.' },
    { heading: 'A new term has begun', content: '{amount} from {name} keeps earning in a new term.' },
  ),
  profit: money(
    { heading: 'Bạn nhận được lợi nhuận', content: '{amount} đã được cộng vào {name}.' },
    { heading: 'You have earned interest', content: '{amount} was added to {name}.' },
  ),
  month_profit: money(
    { heading: 'Bạn nhận được lợi nhuận', content: '{amount} đã được cộng vào tích luỹ linh hoạt.' },
    { heading: 'You have earned interest', content: '{amount} was added to your flexible savings.' },
  ),
  reward: money(
    { heading: 'Bạn nhận được tiền thưởng', content: '{amount} đã vào số dư tiền thưởng của bạn.' },
    { heading: 'You have a reward', content: '{amount} is in your reward balance.' },
  ),
  birthday_present: money(
    { heading: 'Chúc mừng sinh nhật!', content: 'Mavelo tặng bạn {amount}, đã vào số dư tiền thưởng.' },
    { heading: 'Happy birthday!', content: 'We have added {amount} to your reward balance as a present.' },
  ),
  reward_ends: money(
    {
      heading: 'Tiền thưởng sắp hết hạn',
      content: 'Hãy dùng {amount} để tích luỹ hoặc đầu tư trước ngày {day}.',
    },
    {
      heading: 'Your reward is about to expire',
      content: 'Save or invest your {amount} before {day}.',
    },
  ),
  reward_ended: money(
    { heading: 'Tiền thưởng đã hết hạn', content: '{amount} tiền thưởng chưa dùng đã được thu hồi.' },
    { heading: 'Your reward has expired', content: '{amount} was not used in time and has been taken back.' },
  ),
  gift_taken_back: money(
    {
      heading: 'Quà cho khách hàng mới được thu hồi',
      content:
        'Bạn đã nhận quà này ở tài khoản trước. {amount} được trừ vào tiền thưởng, phần đã dùng vào lần nhận tiền tới.',
    },
    {
      heading: 'Gifts for new customers are taken back',
      content:
        'You had them with your earlier account. {amount} is taken from your reward, or from your next payout where it is spent.',
    },
  ),
  gift_paid_back: money(
    {
      heading: '{amount} được trừ vào khoản tiền vừa chuyển',
      content:
        'Đó là quà cho khách hàng mới mà bạn đã dùng và từng nhận ở tài khoản trước. Ngân hàng nhận phần còn lại.',
    },
    {
      heading: '{amount} was kept from your payout',
      content:
        'It pays back gifts for new customers that you had with your earlier account and have spent. Your bank receives the rest.',
    },
  ),
  first_rate_ended: decision(
    {
      heading: 'Khoản tích luỹ của bạn hưởng lãi suất thường',
      content:
        'Ưu đãi cho khoản tích luỹ đầu tiên chỉ áp dụng một lần, và bạn đã tích luỹ ở tài khoản trước.',
    },
    {
      heading: 'Your savings earn the usual rate',
      content: 'The offer for first savings applies once, and you have saved with an earlier account.',
    },
  ),
  friend_reward: money(
    {
      heading: 'Thưởng giới thiệu bạn bè',
      content: '{amount} cho lời giới thiệu giữa bạn và {name} đã vào số dư tiền thưởng.',
    },
    {
      heading: 'Referral reward',
      content: '{amount} for the invitation between you and {name} is in your reward balance.',
    },
  ),
  friend_invested: decision(
    { heading: 'Tin từ bạn bè', content: '{name} vừa đầu tư trên Mavelo.' },
    { heading: 'News from a friend', content: '{name} has just invested with Mavelo.' },
  ),
  broker_opened: decision(
    { heading: 'Tài khoản ACBS đã được mở', content: 'Hãy nạp tiền để bắt đầu giao dịch.' },
    { heading: 'Your ACBS account is open', content: 'Deposit money to start trading.' },
  ),
  broker_refused: decision(
    { heading: 'ACBS chưa mở tài khoản', content: 'Hãy liên hệ bộ phận hỗ trợ để biết thêm.' },
    { heading: 'ACBS has declined your application', content: 'Our support can tell you more.' },
  ),
  securities_opened: decision(
    { heading: 'Tài khoản Rodizo đã được mở', content: 'Hãy liên kết tài khoản để bắt đầu giao dịch.' },
    { heading: 'Your Rodizo account is open', content: 'Link it to start trading.' },
  ),
  securities_refused: decision(
    { heading: 'Rodizo chưa duyệt hồ sơ', content: 'Hãy kiểm tra lại thông tin rồi gửi hồ sơ mới.' },
    {
      heading: 'Rodizo has declined your application',
      content: 'Please check your details, and apply again.',
    },
  ),
  stock_deposit: money(
    {
      heading: 'Tiền đã vào tài khoản chứng khoán {account}',
      content: 'Bạn có thêm {amount} để mua cổ phiếu.',
    },
    {
      heading: 'Money has reached your {account} stock account',
      content: 'You have {amount} more to buy shares with.',
    },
  ),
  stock_withdrawal_returned: money(
    {
      heading: 'Chưa rút được tiền',
      content: '{amount} đã trở lại tài khoản chứng khoán {account} của bạn.',
    },
    { heading: 'Your withdrawal was not made', content: '{amount} is back in your {account} stock account.' },
  ),
  money_at_partner: money(
    {
      heading: 'Tiền đã đến tài khoản Rodizo',
      content: 'Bạn có thêm {amount} để mua cổ phiếu tại Rodizo.',
    },
    { heading: 'Your money is at Rodizo', content: 'You have {amount} more to buy shares with there.' },
  ),
  loan_paid: money(
    {
      heading: 'Đã trả nợ vay {amount}',
      content: 'Tiền trong tiểu khoản ký quỹ đã được dùng để trả khoản vay {name}.',
    },
    {
      heading: '{amount} of your loan is paid back',
      content: 'The money on your margin account went to the loan {name}.',
    },
  ),
  shares_bought: stock(
    { heading: 'Đã mua {name}', content: 'Lệnh mua trong tài khoản {account} đã khớp với giá trị {amount}.' },
    { heading: '{name} bought', content: 'Your order was filled for {amount} in your {account} account.' },
  ),
  shares_sold: stock(
    { heading: 'Đã bán {name}', content: 'Lệnh bán trong tài khoản {account} đã khớp với giá trị {amount}.' },
    { heading: '{name} sold', content: 'Your order was filled for {amount} in your {account} account.' },
  ),
  free_shares: stock(
    {
      heading: 'Bạn có cổ phiếu {name}',
      content: 'Cổ phiếu miễn phí đã vào tài khoản chứng khoán {account} của bạn.',
    },
    { heading: 'You own shares of {name}', content: 'Your free shares are in your {account} stock account.' },
  ),
  theme_paid: money(
    {
      heading: 'Đã thanh toán gói {name}',
      content: 'Phí {amount} đã được trừ từ sức mua trong tài khoản {account}.',
    },
    {
      heading: '{name} is paid',
      content: '{amount} has been taken from the buying power of your {account} account.',
    },
  ),
  theme_not_paid: money(
    {
      heading: 'Chưa thanh toán được gói {name}',
      content: 'Sức mua của bạn chưa đủ {amount}. Hãy nạp thêm tiền rồi đăng ký lại.',
    },
    {
      heading: '{name} could not be paid',
      content: 'Your buying power is less than {amount}. Deposit money and subscribe again.',
    },
  ),
  theme_basket_not_paid: money(
    {
      heading: 'Chưa thanh toán được gói {name}',
      content: 'Sức mua của bạn chưa đủ {amount}. Hãy nạp thêm tiền trong 2 ngày để giỏ không bị bán.',
    },
    {
      heading: '{name} could not be paid',
      content:
        'Your buying power is less than {amount}. Deposit money within 2 days, or your basket will be sold.',
    },
  ),
  theme_rebalanced: stock(
    {
      heading: 'Giỏ {name} đã được tái cân bằng',
      content: 'Tỷ trọng các mã trong giỏ của bạn đã được cập nhật.',
    },
    { heading: '{name} has been rebalanced', content: 'The stocks in your basket have their new weights.' },
  ),
  theme_not_rebalanced: stock(
    {
      heading: 'Giỏ {name} chưa được tái cân bằng toàn bộ',
      content: 'Lịch sử giỏ cho biết lệnh nào đã khớp. Tiền bán chưa dùng nằm trong sức mua của bạn.',
    },
    {
      heading: '{name} could not be rebalanced completely',
      content: 'Its history shows what was traded. Money that is left is in your buying power.',
    },
  ),
  stock_order_expired: stock(
    {
      heading: 'Lệnh {name} đã hết hạn',
      content: 'Lệnh không khớp. Tiền hoặc cổ phiếu giữ cho lệnh đã trở lại tài khoản {account} của bạn.',
    },
    {
      heading: 'Your order for {name} has expired',
      content: 'It was not filled. The money or shares set aside for it are back in your {account} account.',
    },
  ),
  stock_order_unpaid: stock(
    {
      heading: 'Lệnh mua {name} không khớp',
      content:
        'Tài khoản {account} thiếu {amount} để trả giá mua và phí. Tiền của lệnh đã trở lại tài khoản.',
    },
    {
      heading: 'Your order for {name} was not filled',
      content:
        'Your {account} account was {amount} short of the price with its fee. The order’s money is back there.',
    },
  ),
  stock_order_rejected: stock(
    {
      heading: 'Lệnh {name} bị từ chối',
      content: 'Tiền hoặc cổ phiếu giữ cho lệnh đã trở lại tài khoản {account} của bạn.',
    },
    {
      heading: 'Your order for {name} was rejected',
      content: 'The money or shares set aside for it are back in your {account} account.',
    },
  ),
  fund_bought: money(
    { heading: 'Đã mua quỹ {name}', content: 'Chứng chỉ quỹ trị giá {amount} đã vào tài khoản của bạn.' },
    { heading: 'You hold {name}', content: 'Fund units for {amount} are in your account.' },
  ),
  fund_sold: money(
    { heading: 'Đã bán quỹ {name}', content: '{amount} đã được chuyển đến tài khoản ngân hàng của bạn.' },
    { heading: '{name} is sold', content: '{amount} was sent to your bank account.' },
  ),
  fund_money_back: money(
    { heading: '{amount} đã được hoàn lại', content: 'Lệnh mua quỹ {name} của bạn không được thực hiện.' },
    { heading: '{amount} was sent back', content: 'Your order for {name} was not carried out.' },
  ),
  fund_sale_refused: decision(
    { heading: 'Chưa bán được quỹ {name}', content: 'Chứng chỉ quỹ vẫn ở trong tài khoản của bạn.' },
    { heading: '{name} was not sold', content: 'The units are still in your account.' },
  ),
  fund_contract_waits: decision(
    { heading: '{name} đã duyệt hồ sơ của bạn', content: 'Hãy ký hợp đồng để hoàn tất mở tài khoản.' },
    { heading: '{name} has accepted you', content: 'Sign the contract, and your account is open.' },
  ),
  fund_account_opened: decision(
    { heading: 'Tài khoản {name} đã được mở', content: 'Bạn có thể bắt đầu đầu tư chứng chỉ quỹ.' },
    { heading: 'Your {name} account is open', content: 'You can start investing in funds.' },
  ),
  fund_unpaid: decision(
    {
      heading: 'Lệnh mua quỹ {name} đã hết hạn',
      content: 'Chúng tôi chưa nhận được {amount} đúng hạn. Bạn có thể đặt lệnh mới.',
    },
    {
      heading: 'Your order for {name} has expired',
      content: '{amount} did not arrive in time. You can place a new order.',
    },
  ),
  real_estate_bought: money(
    { heading: 'Bạn đã sở hữu cổ phần {name}', content: 'Chúng tôi đã nhận {amount} bạn chuyển.' },
    { heading: 'You hold shares of {name}', content: 'We have received your {amount}.' },
  ),
  real_estate_sold: money(
    {
      heading: 'Đã bán cổ phần {name}',
      content: 'Giá bán là {amount}. Tiền về tài khoản ngân hàng của bạn sau khi trừ phí và thuế.',
    },
    {
      heading: 'Your shares of {name} are sold',
      content: 'The price is {amount}. After fees and tax, it goes to your bank account.',
    },
  ),
  real_estate_profit: money(
    {
      heading: 'Lợi nhuận từ {name}',
      content: '{amount} lợi nhuận cam kết được trả vào tài khoản ngân hàng đã xác minh của bạn.',
    },
    {
      heading: 'Profit from {name}',
      content: 'The promised profit of {amount} goes to your verified bank account.',
    },
  ),
  real_estate_profit_unpaid: money(
    {
      heading: 'Lợi nhuận từ {name}',
      content: 'Hãy thêm tài khoản ngân hàng để nhận {amount} lợi nhuận cam kết.',
    },
    {
      heading: 'Profit from {name}',
      content: 'Add a bank account to receive the promised profit of {amount}.',
    },
  ),
  real_estate_sold_unpaid: money(
    {
      heading: 'Đã bán cổ phần {name}',
      content: 'Giá bán là {amount}. Hãy thêm tài khoản ngân hàng để nhận tiền, sau khi trừ phí và thuế.',
    },
    {
      heading: 'Your shares of {name} are sold',
      content: 'The price is {amount}. Add a bank account to receive it, after fees and tax.',
    },
  ),
  real_estate_unsold: decision(
    {
      heading: 'Lệnh bán {name} đã hết hạn',
      content: 'Cổ phần chưa bán vẫn là của bạn. Bạn có thể rao bán lại.',
    },
    {
      heading: 'Your offer for {name} has expired',
      content: 'The shares that nobody bought are still yours. You can offer them again.',
    },
  ),
  real_estate_due: money(
    {
      heading: 'Khoản cần thanh toán cho {name}',
      content: 'Hãy thanh toán {amount}. Hạn thanh toán là {day}.',
    },
    { heading: 'A payment for {name}', content: 'Please pay {amount}. It is due on {day}.' },
  ),
  real_estate_overdue: money(
    {
      heading: 'Khoản quá hạn cho {name}',
      content: 'Chúng tôi chưa nhận được {amount}. Hạn thanh toán là {day}.',
    },
    {
      heading: 'An overdue payment for {name}',
      content: 'We have not received {amount}. It was due on {day}.',
    },
  ),
  real_estate_due_on_sale: money(
    {
      heading: 'Khoản cần thanh toán cho {name}',
      content:
        'Hạn thanh toán {amount} là {day}. Nếu cổ phần chưa bán được, hãy huỷ lệnh bán rồi thanh toán.',
    },
    {
      heading: 'A payment for {name}',
      content: '{amount} is due on {day}. Unless your shares are sold by then, cancel the offer, then pay.',
    },
  ),
  real_estate_paid: money(
    { heading: 'Đã nhận thanh toán {name}', content: '{amount} đã được thanh toán cho gói đầu tư của bạn.' },
    { heading: 'Your payment for {name} is in', content: '{amount} was paid for your holding.' },
  ),
  real_estate_refunded: money(
    {
      heading: 'Tiền được chuyển trả lại bạn',
      content: '{amount} đến sau khi lệnh đã kết thúc, nên chúng tôi đã chuyển trả lại.',
    },
    {
      heading: 'Your money is on its way back',
      content: '{amount} came after the order had ended, so we have sent it back.',
    },
  ),
  real_estate_unpaid: decision(
    {
      heading: 'Lệnh mua {name} đã hết hạn',
      content: 'Chúng tôi chưa nhận được {amount} đúng hạn. Bạn có thể đặt lệnh mới.',
    },
    {
      heading: 'Your order for {name} has expired',
      content: '{amount} did not arrive in time. You can place a new order.',
    },
  ),
  gift_paid: money(
    { heading: 'Quà đã sẵn sàng', content: '{name} có thể nhận {amount} bạn tặng.' },
    { heading: 'Your gift is ready', content: '{name} can now claim the {amount} you gave.' },
  ),
  gift_received: money(
    { heading: 'Bạn có quà từ {name}', content: 'Mở quà để nhận {amount} vào tích luỹ.' },
    { heading: 'You have a gift from {name}', content: 'Open it, and {amount} goes into your savings.' },
  ),
  gift_claimed: money(
    { heading: 'Quà đã được nhận', content: '{name} đã nhận {amount} bạn tặng.' },
    { heading: 'Your gift has arrived', content: '{name} has claimed the {amount} you gave.' },
  ),
  gift_cancelled: decision(
    { heading: 'Món quà đã bị huỷ', content: 'Quà {amount} tặng {name} chưa được thanh toán trong 24 giờ.' },
    { heading: 'Your gift was cancelled', content: '{amount} for {name} was not paid within 24 hours.' },
  ),
  gift_returned: money(
    {
      heading: 'Món quà chưa gửi được',
      content: 'Người nhận hiện không thể nhận món quà này, nên {amount} đã vào phần tích luỹ của bạn.',
    },
    {
      heading: 'Your gift could not be sent',
      content: 'Its receiver can’t be given it at the moment, so {amount} went into your own savings.',
    },
  ),
  gift_expired: decision(
    {
      heading: 'Món quà đã hết hạn',
      content: '{name} chưa nhận {amount} bạn tặng. Số tiền đã vào phần tích luỹ của bạn.',
    },
    {
      heading: 'Your gift has expired',
      content: '{name} has not claimed the {amount} you gave. It went into your own savings.',
    },
  ),
  insured: decision(
    {
      heading: 'Bảo hiểm đã được cấp',
      content: 'Giấy chứng nhận {name} đã sẵn sàng. Bảo hiểm có hiệu lực từ ngày {day}.',
    },
    {
      heading: 'Your policy is issued',
      content: 'The certificate of “{name}” is ready. You are covered from {day} on.',
    },
  ),
  insurance_unpaid: decision(
    { heading: 'Bảo hiểm chưa được thanh toán', content: '{name} đã bị huỷ vì quá hạn thanh toán.' },
    { heading: 'Your insurance was not paid', content: '“{name}” was cancelled: the time to pay is over.' },
  ),
  insurance_ends: decision(
    {
      heading: 'Bảo hiểm sắp hết hạn',
      content: '{name} có hiệu lực đến ngày {day}. Hãy gia hạn trong ứng dụng.',
    },
    { heading: 'Your cover is about to end', content: '“{name}” runs out on {day}. Renew it in the app.' },
  ),
  insurance_ended: decision(
    { heading: 'Bảo hiểm đã hết hạn', content: '{name} đã hết hiệu lực. Hãy gia hạn trong ứng dụng.' },
    { heading: 'Your cover has ended', content: '“{name}” has run out. You can renew it in the app.' },
  ),
  identity_approved: decision(
    { heading: 'Xác minh danh tính', content: 'Danh tính của bạn đã được xác minh.' },
    { heading: 'Identity check', content: 'Your identity is verified.' },
  ),
  identity_rejected: decision(
    {
      heading: 'Xác minh danh tính',
      content: 'Chưa xác minh được danh tính của bạn. Hãy chụp lại giấy tờ và chân dung.',
    },
    {
      heading: 'Identity check',
      content: 'We could not verify your identity. Please photograph your card and yourself again.',
    },
  ),
  identity_kept: decision(
    {
      heading: 'Xác minh danh tính',
      content:
        'Danh tính của bạn vẫn ở trạng thái đã xác minh, nhưng lần xác minh mới chưa được chấp nhận. Hãy chụp lại giấy tờ và chân dung.',
    },
    {
      heading: 'Identity check',
      content:
        'Your identity is still verified, but the new check was not accepted. Please photograph your card and yourself again.',
    },
  ),
  account_opened: decision(
    { heading: 'Tài khoản {name} đã được mở', content: 'Bạn có thể bắt đầu tích luỹ.' },
    { heading: 'Your {name} account is open', content: 'You can start saving.' },
  ),
  account_refused: decision(
    { heading: 'Chưa mở được tài khoản {name}', content: 'Hãy xem bước tiếp theo trong ứng dụng.' },
    { heading: 'Your {name} account was not opened', content: 'The app tells you what to do next.' },
  ),
  group_invitation: decision(
    { heading: 'Lời mời tích luỹ nhóm', content: 'Bạn được mời vào nhóm tích luỹ của {name}.' },
    { heading: 'An invitation to save together', content: 'You are invited to save in a group of {name}.' },
  ),
  group_joined: decision(
    {
      heading: 'Nhóm của bạn có thành viên mới',
      content: '{name} vừa tham gia nhóm. Các thành viên thấy số tiền của nhau trong nhóm.',
    },
    {
      heading: 'Your group has a new member',
      content: '{name} has joined. Members see what each of them has saved in the group.',
    },
  ),
  campaign_opened: decision(
    { heading: '{name} đã mở', content: 'Bạn rủ bạn bè lập nhóm đến hết ngày {day} nhé.' },
    { heading: '{name} is open', content: 'Form a group with your friends by {day}.' },
  ),
  tier_increased: decision(
    { heading: 'Bạn đã thăng hạng thành viên', content: 'Hạng mới có thêm quyền lợi dành cho bạn.' },
    { heading: 'You have reached a higher rank', content: 'It comes with new benefits for you.' },
  ),
  tier_decreased: decision(
    { heading: 'Hạng thành viên đã thay đổi', content: 'Bạn tích luỹ thêm để trở lại hạng trước nhé.' },
    { heading: 'Your rank has changed', content: 'Save more to return to your former rank.' },
  ),
  tier_trial_ended: decision(
    { heading: 'Hết thời gian dùng thử hạng', content: 'Bạn tích luỹ thêm để đạt hạng này nhé.' },
    { heading: 'Your trial rank has ended', content: 'Save more to reach that rank yourself.' },
  ),
  price_rose: stock(
    { heading: '{name} đã tăng đến giá bạn đặt', content: 'Giá {name} hiện là {amount}.' },
    { heading: '{name} has risen to your price', content: '{name} now costs {amount}.' },
  ),
  price_fell: stock(
    { heading: '{name} đã giảm đến giá bạn đặt', content: 'Giá {name} đã giảm còn {amount}.' },
    { heading: '{name} has fallen to your price', content: '{name} now costs {amount}.' },
  ),
  stock_rose: stock(
    { heading: '{name} tăng trưởng hơn {percent}% trong {period}', content: 'Giá {name} hiện là {amount}.' },
    { heading: '{name} is up by {percent}% in {period}', content: '{name} now costs {amount}.' },
  ),
  stock_fell: stock(
    {
      heading: '{name} biến động: giảm hơn {percent}% trong {period}',
      content: 'Giá {name} hiện là {amount}.',
    },
    { heading: '{name} is down by {percent}% in {period}', content: '{name} now costs {amount}.' },
  ),
  shares_gained: stock(
    { heading: 'Lợi nhuận {name} của bạn đạt {percent}%', content: 'Giá {name} hiện là {amount}.' },
    { heading: 'Your {name} shares have gained {percent}%', content: '{name} now costs {amount}.' },
  ),
  shares_lost: stock(
    { heading: '{name} của bạn chạm mức lỗ {percent}%', content: 'Giá {name} hiện là {amount}.' },
    { heading: 'Your {name} shares have lost {percent}%', content: '{name} now costs {amount}.' },
  ),
} satisfies Record<string, News>;

export type NewsName = keyof typeof NEWS;

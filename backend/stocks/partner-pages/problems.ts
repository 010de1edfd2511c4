import { refuse } from '../../frame/errors.ts';
import type { Text } from './page.ts';

/** Why the firm can't do what the customer has sent, by the code of the refusal. */
const PROBLEMS = {
  'Invalid code': ['Mã xác thực chưa đúng hoặc đã hết hạn.', 'The code is wrong, or has expired.'],
  account_not_found: ['Không tìm thấy tài khoản này.', 'This account was not found.'],
  application_is_over: [
    'Hồ sơ đã được gửi. Hãy quay lại ứng dụng để xem kết quả.',
    'Your application was sent. Go back to the app to see the result.',
  ],
  bank_not_found: ['Hãy chọn ngân hàng.', 'Please choose a bank.'],
  buying_power_not_enough: [
    'Sức mua không đủ cho lệnh này.',
    'Your buying power is too little for this order.',
  ],
  card_not_read: [
    'Chưa đọc được mặt trước căn cước. Hãy chụp lại rõ nét.',
    'The front of your card could not be read. Please take a sharper picture.',
  ],
  can_not_cancel_order: ['Lệnh này không còn huỷ được.', 'This order can no longer be cancelled.'],
  invalid_account_number: ['Số tài khoản chưa đúng.', 'This account number is not valid.'],
  invalid_otp: ['Mã xác thực chưa đúng hoặc đã hết hạn.', 'The code is wrong, or has expired.'],
  not_your_account: [
    'Ngân hàng không xác nhận đây là tài khoản của bạn.',
    'The bank does not confirm that this account is yours.',
  ],
  loan_has_changed: [
    'Tiền mặt trong tiểu khoản đã giảm, nên lệnh này cần vay nhiều hơn. Hãy xem lại lệnh.',
    'There is less cash on the account now, so this order takes a larger loan. Please review it again.',
  ],
  no_application: [
    'Chưa có yêu cầu mở tài khoản với số này. Hãy bắt đầu trong ứng dụng Mavelo.',
    'Nobody with this number has asked for an account. Please begin in the Mavelo app.',
  ],
  only_cancel_queued_order: ['Lệnh này không còn huỷ được.', 'This order can no longer be cancelled.'],
  order_not_found: ['Không tìm thấy lệnh này.', 'This order was not found.'],
  price_out_of_range: [
    'Giá phải nằm giữa giá sàn và giá trần.',
    'The price has to be between floor and ceiling.',
  ],
  quantity_out_of_range: ['Số cổ phiếu phải là số nguyên, từ 1 trở lên.', 'Enter whole shares, 1 or more.'],
  selling_stock_not_available: [
    'Bạn không có đủ cổ phiếu để bán.',
    'You don’t have that many shares to sell.',
  ],
  terms_not_accepted: ['Bạn cần đồng ý với hợp đồng để tiếp tục.', 'Please agree to the contract to go on.'],
  too_many_guesses: [
    'Bạn đã nhập sai nhiều lần. Hãy đợi một lúc rồi thử lại.',
    'Too many wrong codes. Please wait a while and try again.',
  ],
} satisfies Record<string, Text>;

const UNKNOWN: Text = ['Chưa thực hiện được. Hãy thử lại.', 'That didn’t work. Please try again.'];

export const explain = (code: string) => (PROBLEMS as Record<string, Text>)[code] ?? UNKNOWN;

/** Refuses what was sent on a page, which then says why. */
export const objectTo = (problem: keyof typeof PROBLEMS): never => refuse(problem);

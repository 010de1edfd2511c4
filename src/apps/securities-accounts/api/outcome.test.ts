import { texts } from '../texts';
import { refusalText } from './outcome';

beforeAll(() => texts.load());

test.each([
  ['account_not_found', 'Không tìm thấy tiểu khoản này.'],
  ['balance_not_enough', 'Tiểu khoản không đủ tiền cho số tiền này và phí chuyển.'],
  ['a_new_reason', 'Đã có lỗi xảy ra. Hãy thử lại sau.'],
])('the refusal %s is told in words of the sub-accounts', (code, words) => {
  expect(refusalText(code)).toBe(words);
});

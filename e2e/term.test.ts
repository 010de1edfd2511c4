import assert from 'node:assert/strict';
import { termStart } from '../backend/frame/workingDays.ts';
import { seededCustomers } from '../backend/index.ts';
import { dong, payOpenOrder } from './books.ts';
import {
  agreeOnDate,
  comeToSavings,
  enterPin,
  goBack,
  press,
  pressKeys,
  pressTop,
  see,
  touch,
} from './hand.ts';
import { journey, type Journey } from './journey.ts';

const { id, pin } = seededCustomers.invested;

/** Time passes for the back end and on the phone. */
const pass = async (journey: Journey, milliseconds: number) => {
  journey.backend.control.clock.advance({ seconds: milliseconds / 1000 });
  await agreeOnDate(journey);
};

/** What is bought on a day off begins later. */
const waitForWorkingDay = (journey: Journey) => {
  const now = journey.backend.store.clock.now();
  return pass(journey, termStart(now) - now);
};

/** Some days later the customer opens the app again. */
const comeBackLater = async (journey: Journey, days: number) => {
  await pass(journey, days * 24 * 60 * 60 * 1000);
  await comeToSavings(journey, 'term');
};

/** Buys a term of 1 month and pays for it. */
const buy = async (journey: Journey) => {
  const { page } = journey;
  await touch(page, 'deposit.touch_area');
  await press(page, 'Kỳ hạn khác');
  await press(page, '1 tháng');
  await pressKeys(page, ['2', '0', '000', '000']);
  await press(page, 'Tiếp tục');
  await see(page, 'Tự động tái tục');
  await press(page, 'Chuyển khoản ngân hàng');
  await press(page, 'Xác nhận');
  await see(page, 'Số tiền cần chuyển');
  payOpenOrder(journey, 'invested', 20_000_000);
  await touch(page, 'close.touch_area');
};

const books = ({ backend }: Journey) => {
  const { balances } = backend.control.savings.books();
  assert.equal(
    Object.values(balances).reduce((sum, balance) => sum + balance, 0),
    0,
  );
  return balances;
};

journey('a term is bought, earns, and a part of it comes back early', async (journey) => {
  const { page, backend } = journey;
  await waitForWorkingDay(journey);
  await comeToSavings(journey, 'term');
  await buy(journey);

  await comeBackLater(journey, 10);
  await see(page, dong(50_000_000));
  await touch(page, 'account_0_details.touch_area');
  await press(page, 'Đã hiểu');
  await see(page, 'Tích luỹ 1 tháng');
  // 4.8% a year for ten days, less 5% tax.
  await see(page, `+${dong(26_301 - 1_315)}`);

  await press(page, 'Rút tiền');
  await press(page, 'Lý do khác');
  await see(page, dong(20_000_000));
  await touch(page, 'delete_text.icon');
  await pressKeys(page, ['5', '000', '000']);
  await press(page, 'Tiếp tục');
  // 1% a year for what is taken out early.
  const received = 5_000_000 + 1_370 - 69;
  await see(page, dong(received));
  await press(page, 'Xác nhận');
  await press(page, 'Rút tiền');
  await see(page, 'Nhập mã PIN');
  await enterPin(page, '000000');
  await see(page, /Mã PIN chưa đúng/);
  await enterPin(page, pin);
  await see(page, 'Đã nhận lệnh rút tiền');
  await see(page, dong(received));
  await press(page, 'Hoàn tất');
  await see(page, 'Khoản đang tích luỹ');

  await touch(page, 'account_0_withdraw.touch_area');
  await see(page, 'Đang có lệnh rút chờ xử lý');
  await press(page, 'Đã hiểu');
  const { outside = 0 } = books(journey);
  const [withdrawal] = backend.control.savings.termWithdrawals({ customerId: id });
  assert.equal(withdrawal?.reason, 'Lý do khác');
  backend.control.savings.approveTermWithdrawal({ pid: withdrawal.pid });
  assert.equal(books(journey).outside, outside + received - 1_370);
  await goBack(page);
  await press(page, 'Tích luỹ kỳ hạn');
  await see(page, dong(45_000_000));
});

journey('a term that ends rolls over with its profit', async (journey) => {
  const { page } = journey;
  await waitForWorkingDay(journey);
  await comeToSavings(journey, 'term');
  await buy(journey);

  await comeBackLater(journey, 31);
  const rolled = 20_000_000 + 78_904 - 3_945;
  await see(page, dong(30_000_000 + rolled));
  await see(page, dong(rolled));
  books(journey);
  await press(page, 'Lịch sử');
  await press(page, 'Tất toán');
  await see(page, 'Tất toán khoản tích luỹ');
  await pressTop(page.getByText(/^TS61/));
  await press(page, 'Đã hiểu');
  await see(page, dong(rolled));
});

journey('a withdrawal whose answer is lost is looked up, and not sent again', async (journey) => {
  const { page, backend } = journey;
  await comeToSavings(journey, 'term');
  await touch(page, 'account_0_withdraw.touch_area');
  await press(page, 'Bỏ qua');
  await press(page, 'Tiếp tục');
  await press(page, 'Xác nhận');
  await press(page, 'Rút tiền');
  await see(page, 'Nhập mã PIN');
  backend.control.faults.add({ kind: 'lost', operation: 'create_ts_withdrawal' });
  await enterPin(page, pin);
  await see(page, 'Đã nhận lệnh rút tiền');
  assert.equal(backend.control.savings.termWithdrawals({ customerId: id }).length, 1);
});

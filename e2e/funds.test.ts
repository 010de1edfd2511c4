/*
 * Takes one customer from buying a fund by transfer to selling the whole holding. The screen is
 * used for the orders, while the transfer and the passing of time come from the backend, which has
 * to happen between the steps for an order to move on.
 */
import assert from 'node:assert/strict';
import { seededCustomers } from '../backend/index.ts';
import { dong } from './books.ts';
import { comeHome, press, see, skipFirstSteps, touch } from './hand.ts';
import { journey, type Journey } from './journey.ts';

/**
 * Goes to a screen by its link within the running app, with the whole link encoded into the hash.
 */
const open = ({ page }: Journey, link: string) =>
  page.evaluate((wanted) => (location.hash = encodeURIComponent(`tamberlowv2://${wanted}`)), link);

journey('a fund is bought by transfer, grows, and is sold to the bank', async (phone) => {
  const { page, backend } = phone;
  const { id } = seededCustomers.verified;
  await comeHome(phone, 'verified');
  await skipFirstSteps(page);
  await open(phone, 'mf-detail/fund-mvsf');
  await see(page, 'Quỹ cổ phiếu tăng trưởng');
  await press(page, 'Đầu tư ngay');
  await press(page, '10,000,000');
  await press(page, 'Tiếp tục');
  await see(page, 'Xác nhận đầu tư');
  await press(page, 'Xác nhận');
  await see(page, 'Số tiền cần chuyển');
  const [order] = backend.control.funds.orders({ customerId: id });
  assert(order?.side === 'buy');
  // Amount and content are copied from the order, so that the transfer can be matched with it.
  backend.control.bank.creditTransfer({
    accountNumber: '12010009876543',
    amount: order.amount,
    content: order.content,
  });
  backend.control.clock.advance({ minutes: 1 });
  await open(phone, 'mf-account');
  await see(page, 'Quỹ đang nắm giữ');
  await press(page, 'MVSF');
  await see(page, 'Lịch sử giao dịch');
  backend.control.clock.advance({ days: 5 });
  await press(page, 'Bán');
  await press(page, '100%');
  await press(page, 'Tiếp tục');
  await see(page, 'Xác nhận bán');
  await press(page, 'Bán');
  await press(page, 'Xác nhận');
  await see(page, 'Đặt lệnh bán thành công');
  await touch(page, 'close.touch_area');
  backend.control.clock.advance({ minutes: 1 });
  backend.control.clock.advance({ minutes: 1 });
  // The newest order comes first: the place that held the purchase now holds the sale.
  const [sale] = backend.control.funds.orders({ customerId: id });
  assert.equal(sale?.status, 'success');
  await press(page, 'Đã bán');
  // A sale's amount is read from the order, since its price after five days isn't known in
  // advance.
  await see(page, dong(sale?.side === 'sell' ? (sale.amount ?? 0) : 0));
});

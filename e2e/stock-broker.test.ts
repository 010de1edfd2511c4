// A limit order at the broker, from a stock's page to the books.
import assert from 'node:assert/strict';
import { seededCustomers } from '../backend/index.ts';
import { boundsOf } from '../backend/stocks/market/prices.ts';
import { closeBellTip, comeHome, enterPin, press, see } from './hand.ts';
import { journey } from './journey.ts';

journey('a customer buys a hundred shares at the broker with a code', async (phone) => {
  const { page, backend } = phone;
  const { control, store } = backend;
  const { id: customerId } = seededCustomers.investor;
  control.clock.advance({ seconds: (Date.parse('2027-03-10T10:00:00+07:00') - store.clock.now()) / 1000 });
  control.trading.deposit({ customerId, account: 'broker', amount: 50_000_000 });
  await comeHome(phone, 'investor');
  await press(page, 'Cổ phiếu');
  await page.getByLabel('Khám phá cổ phiếu').last().click();
  await page.getByPlaceholder('Tìm theo mã hoặc tên công ty').last().fill('HPG');
  await see(page, '1 kết quả');
  await press(page, 'HPG');
  await closeBellTip(page);
  await press(page, 'Mua');
  await press(page, 'Lệnh giới hạn tại ACBS');
  await see(page, 'Mua HPG');
  await press(page, 'Giá đặt (nghìn đồng)');
  await enterPin(page, `${boundsOf(store, 'HPG').ceiling / 1000}`);
  await press(page, 'Số lượng');
  await enterPin(page, '100');
  await press(page, 'Tiếp tục');
  await press(page, 'Xác nhận');
  await see(page, 'Nhập mã xác nhận');
  await page.waitForTimeout(500);
  await page.keyboard.type(control.trading.sentCode({ customerId }) ?? '');
  await see(page, 'Lệnh mua đã gửi đến ACBS');
  const { account } = control.trading.records({ customerId, account: 'broker' });
  assert.equal(account.holdings.find(({ code }) => code === 'HPG')?.quantity, 100);
});

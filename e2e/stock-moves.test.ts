import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { seededCustomers } from '../backend/index.ts';
import { statement } from '../backend/bank/statement.ts';
import { dong } from './books.ts';
import { comeHome, enterPin, press, see } from './hand.ts';
import { journey } from './journey.ts';

/** The ways of money into the own account and out of it, from the portfolio on. */
const openMoneyMenu = async (page: Page) => {
  await press(page, 'Xem chi tiết');
  await see(page, 'Lệnh chờ khớp');
  await press(page, 'Nạp/rút');
  await see(page, 'Nạp và rút tiền');
};

const release = async (page: Page) => {
  await press(page, 'Tiếp tục');
  await see(page, 'Nhập mã PIN của bạn');
  await enterPin(page, '135790');
};

journey('an investor takes money out to the bank, saves a part, and gets it back', async (phone) => {
  const { page, backend } = phone;
  const { id: customerId } = seededCustomers.investor;
  const cash = () => backend.control.trading.records({ customerId, account: 'own' }).cash;
  await comeHome(phone, 'investor');
  await press(page, 'Cổ phiếu');
  const before = cash();

  await openMoneyMenu(page);
  await press(page, 'Rút về ngân hàng');
  await see(page, 'Bạn muốn rút bao nhiêu?');
  await enterPin(page, '700000');
  await release(page);
  await see(page, 'Đã nhận lệnh rút tiền');
  assert.equal(cash(), before - 700_000);
  backend.control.clock.advance({ seconds: 6 });
  assert.equal(statement(backend.store)[0]?.amount, 700_000);
  await press(page, 'Hoàn tất');

  await openMoneyMenu(page);
  await press(page, 'Chuyển sang tích luỹ linh hoạt');
  await press(page, dong(1_000_000));
  await release(page);
  await see(page, 'Tiền đang được chuyển');
  backend.control.clock.advance({ seconds: 6 });
  await press(page, 'Hoàn tất');

  await openMoneyMenu(page);
  await press(page, 'Nạp từ tích luỹ linh hoạt');
  await press(page, 'Tất cả');
  await release(page);
  await see(page, 'Đã chuyển vào tài khoản chứng khoán');
  assert.equal(cash(), before - 700_000);
  await see(page, dong(before - 700_000));
});

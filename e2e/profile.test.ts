import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { saveAs } from './books.ts';
import {
  enterPin,
  goBack,
  press,
  proveIdentity,
  recordBankAccount,
  see,
  signContract,
  signUp,
  touch,
} from './hand.ts';
import { journey } from './journey.ts';

const openFlexibleSavings = async (page: Page) => {
  await press(page, 'Tài sản');
  await press(page, 'Tích luỹ');
  await press(page, 'Tích luỹ linh hoạt');
  await see(page, 'Tổng tích luỹ');
};

journey('who signed up in the app takes money out', async (phone) => {
  const { page, backend } = phone;
  const number = '0912000222';
  await signUp(phone, number);
  const customer = [...backend.store.customers.values()].find((one) => one.phone === number);
  assert(customer);
  saveAs(phone, customer.id, 3_000_000);
  await page.reload();
  await enterPin(page, '246813');
  await press(page, 'Thực hiện ngay');
  await proveIdentity(page);
  await signContract(phone, number);
  await press(page, 'Hoàn tất');

  await openFlexibleSavings(page);
  await touch(page, 'fs_detail.withdraw.touch_area');
  await recordBankAccount(page);
  await press(page, 'Lý do khác');
  for (const key of ['5', '0', '0', '000']) await press(page, key);
  await press(page, 'Tiếp tục');
  await press(page, 'Xác nhận');
  await press(page, 'Rút tiền');
  await enterPin(page, '246813');
  await see(page, 'Đã nhận lệnh rút tiền');
  await press(page, 'Hoàn tất');
  await see(page, 'Tổng tích luỹ');

  const statuses = () =>
    backend.control.savings.withdrawals({ customerId: customer.id }).map(({ status }) => status);
  assert.deepEqual(statuses(), ['new']);
  backend.control.clock.advance({ seconds: 10 });
  assert.deepEqual(statuses(), ['success']);
  assert.equal(backend.control.savings.books().balances[`flexible:${customer.id}`], 2_500_000);
  await goBack(page);
  await see(page, 'Tích luỹ linh hoạt');
});

import assert from 'node:assert/strict';
import { seededCustomers } from '../backend/index.ts';
import { dong, holdings } from './books.ts';
import { fill, openAccount, press, proveIdentity, see, signContract, skipTour } from './hand.ts';
import { journey } from './journey.ts';

const AMOUNT = 2_000_000;
const PHONE = '0912000444';

journey('a new customer names who invited them, chooses savings, and the money arrives', async (phone) => {
  const { page, backend } = phone;
  await openAccount(phone, PHONE);
  await skipTour(page);
  await press(page, 'Tìm người mời trong danh bạ');
  // A browser has no phone book.
  await press(page, 'Tìm trong danh bạ');
  await see(page, 'Chưa xem được danh bạ');
  await press(page, 'Nhập mã giới thiệu');
  await fill(page, 'code', seededCustomers.invested.phone);
  await page.keyboard.press('Enter');
  await press(page, 'Tiếp tục');

  await see(page, 'Bạn muốn bắt đầu với sản phẩm nào?');
  await press(page, 'Tích luỹ');
  await press(page, 'Bắt đầu');
  await press(page, 'Tích luỹ 3 tháng');
  await press(page, 'Tiếp tục');
  await press(page, '2,000,000');
  await press(page, 'Tiếp tục');
  await see(page, dong(AMOUNT));
  await press(page, 'Xác nhận');
  await see(page, 'Số tiền cần chuyển');
  await press(page, 'Nhập thông tin');
  await press(page, 'Tôi đã chuyển khoản');
  // A first purchase counts once its owner is known and has signed.
  await see(page, 'Ký hợp đồng dịch vụ');
  await press(page, 'Tiếp tục');
  await proveIdentity(page);
  await signContract(phone, PHONE);

  backend.control.clock.advance({ minutes: 1 });
  const customer = [...backend.store.customers.values()].find((one) => one.phone === PHONE);
  assert(customer);
  assert.equal(customer.referred_code, seededCustomers.invested.phone);
  assert.equal(holdings(phone, customer.id).savings, AMOUNT);
});

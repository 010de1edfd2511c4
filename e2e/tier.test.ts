import assert from 'node:assert/strict';
import { seededCustomers } from '../backend/index.ts';
import { pointMovementsOf, pointsOf } from '../backend/tiers/points.ts';
import { tierOf } from '../backend/tiers/ranks.ts';
import { vouchersOf } from '../backend/tiers/vouchers.ts';
import { saveAs } from './books.ts';
import {
  fill,
  goBack,
  listenToPushes,
  openAccount,
  openPortfolio,
  press,
  pressPush,
  see,
  signUp,
  touch,
} from './hand.ts';
import { journey, type Journey } from './journey.ts';

/** Signs somebody up in the app whose savings and points may begin at once, and shows the pushes that arrive. */
const signUpAsSaver = async (phone: Journey, number: string) => {
  const { page, backend } = phone;
  await page.context().grantPermissions(['notifications', 'clipboard-read', 'clipboard-write']);
  await listenToPushes(page);
  await page.reload();
  await signUp(phone, number);
  const customer = [...backend.store.customers.values()].find((one) => one.phone === `0${number}`);
  assert(customer);
  customer.confirm_contract = true;
  customer.kyc = { ...backend.store.customers.get(seededCustomers.verified.id)!.kyc! };
  return customer;
};

/** One whole month at least, in which the customer keeps looking into the app. */
const passMonths = async ({ backend }: Journey) => {
  const body = new URLSearchParams({ days: '62' });
  await fetch(`${backend.origin}/phone/wait`, { method: 'POST', body, redirect: 'manual' });
};

journey('who signed up saves: each month’s end may bring a higher rank', async (phone) => {
  const { page } = phone;
  const { id } = await signUpAsSaver(phone, '912000222');
  saveAs(phone, id, 60_000_000);
  await passMonths(phone);
  await pressPush(page, 'Bạn đã thăng hạng thành viên');
  await see(page, 'Chúc mừng bạn thăng hạng');
  await see(page, 'Hạng Bạc');
  await touch(page, 'close');
  await openPortfolio(page);
  await page.getByTestId('tier_point_account').click();
  await see(page, '20 triệu – 100 triệu');
  await goBack(page);

  saveAs(phone, id, 200_000_000);
  await passMonths(phone);
  await pressPush(page, 'Bạn đã thăng hạng thành viên');
  await see(page, 'Hạng Vàng');
  await see(page, 'Quà sinh nhật');
  await press(page, 'Tìm hiểu thêm');
  await see(page, '100 triệu – 1 tỷ');
  await press(page, 'Tìm hiểu cách xếp hạng thành viên');
  await page.locator('img[src*="tier/policy"]').waitFor();
});

journey('earned points buy a voucher; a gift of a higher rank stays closed', async (phone) => {
  const { page, backend } = phone;
  const { store } = backend;
  const { id } = await signUpAsSaver(phone, '912000444');
  saveAs(phone, id, 60_000_000);
  await passMonths(phone);
  const earned = pointsOf(store, id);
  const movements = pointMovementsOf(store, id).length;
  await pressPush(page, 'Bạn đã thăng hạng thành viên');
  await press(page, 'Tìm hiểu thêm');
  await touch(page, 'go-to-gift-intro');
  await touch(page, 'choose-member-rank.touch_area');
  await press(page, 'Vàng');
  await press(page, 'Cà phê Sương Sớm');
  await see(page, 'Quà này dành cho hạng: Vàng, Kim cương.');
  await press(page, 'Đã hiểu');
  await touch(page, 'choose-member-rank.touch_area');
  await press(page, 'Thành viên');
  await touch(page, 'choose-gift-type.touch_area');
  await press(page, 'Giải trí');
  await press(page, 'Phiếu quà tặng 50,000 đ');
  await see(page, '90 ngày');
  await touch(page, 'trade-gift.touch_area');
  // The answer never comes: what became of the order is looked up.
  backend.control.faults.add({ kind: 'lost', operation: 'place_gift_order' });
  await press(page, 'Đồng ý');
  await press(page, 'Xem mã quà');

  const [voucher, ...others] = vouchersOf(store, id);
  assert(voucher);
  assert.equal(others.length, 0);
  assert.equal(pointsOf(store, id), earned - 500);
  assert.equal(pointMovementsOf(store, id).length, movements + 1);
  await press(page, voucher.code);
  await see(page, 'Đã sao chép');
  assert.equal(await page.evaluate(() => navigator.clipboard.readText()), voucher.code);

  await goBack(page);
  await press(page, 'Quà của tôi');
  await see(page, 'Còn 90 ngày');
  await see(page, (earned - 500).toLocaleString('en-US'));
  await touch(page, 'member-point');
  await see(page, '-500 điểm');
});

journey('a diamond friend’s code lets a new customer try a rank', async (phone) => {
  const { page, backend } = phone;
  await openAccount(phone, '912000333');
  await press(page, 'Nhập mã');
  await fill(page, 'code', seededCustomers.premium.phone);
  await press(page, 'Áp dụng');
  await see(page, 'Áp dụng mã thành công');
  await press(page, 'Tiếp tục');
  await see(page, 'Bạn được dùng thử hạng Vàng');
  await see(page, seededCustomers.premium.name.toLocaleUpperCase('vi'));
  await press(page, 'Tiếp tục');
  await press(page, 'Bắt đầu');
  const friend = [...backend.store.customers.values()].find((one) => one.phone === '0912000333');
  assert(friend);
  assert.equal(tierOf(backend.store, friend.id).name, 'gold');
});

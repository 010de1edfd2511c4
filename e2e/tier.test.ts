import assert from 'node:assert/strict';
import { seededCustomers } from '../backend/index.ts';
import { pointMovementsOf, pointsOf } from '../backend/tiers/points.ts';
import { tierOf } from '../backend/tiers/ranks.ts';
import { vouchersOf } from '../backend/tiers/vouchers.ts';
import { saveAs } from './books.ts';
import { comeHome, enterPin, fill, goBack, openAccount, press, see, seeHome, touch } from './hand.ts';
import { journey } from './journey.ts';

journey('a month ends, and a new rank is announced and explained', async (phone) => {
  const { page, backend, comeBackAs } = phone;
  const { id, pin } = seededCustomers.verified;
  saveAs(phone, id, 400_000_000);
  backend.control.clock.advance({ days: 62 });
  await comeBackAs('verified', 'tamberlowv2://tier-increased');
  await see(page, 'Nhập mã PIN');
  await enterPin(page, pin);
  await see(page, 'Chúc mừng bạn thăng hạng');
  await see(page, 'Thành viên Vàng');
  await see(page, 'Quà sinh nhật');
  await press(page, 'Tìm hiểu thêm');
  await see(page, '100 triệu – 1 tỷ');
  await press(page, 'Bạc');
  await see(page, '20 triệu – 100 triệu');
  await press(page, 'Tìm hiểu cách xếp hạng thành viên');
  await page.locator('img[src*="tier/policy"]').waitFor();
});

journey('points buy a voucher; a gift of a higher rank stays closed', async (phone) => {
  const { page, backend } = phone;
  const { store } = backend;
  const { id } = seededCustomers.invested;
  await comeHome(phone, 'invested');
  await seeHome(page);
  await press(page, 'Tài sản');
  await page.getByTestId('tier_point_account.touch_area').click();
  await touch(page, 'store.touch_area');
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
  assert.equal(pointsOf(store, id), 750);
  assert.equal(pointMovementsOf(store, id).length, 2);
  await press(page, voucher.code);
  await page.context().grantPermissions(['clipboard-read']);
  assert.equal(await page.evaluate(() => navigator.clipboard.readText()), voucher.code);

  await goBack(page);
  await press(page, 'Quà của tôi');
  await see(page, 'Còn 90 ngày');
  await see(page, '750');
  await touch(page, 'member_point.touch_area');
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

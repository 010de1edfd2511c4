import assert from 'node:assert/strict';
import { approvedKyc } from '../backend/identity/seeds.ts';
import { seededCustomers } from '../backend/index.ts';
import { saveAs } from './books.ts';
import {
  comeHome,
  enterPin,
  fill,
  goBack,
  openAccount,
  openWelcome,
  press,
  pullDown,
  register,
  see,
} from './hand.ts';
import { journey, type Journey } from './journey.ts';

journey('a shared code brings a friend, whose first savings earn a reward', async (phone) => {
  const { page, backend, anotherPhone } = phone;
  await comeHome(phone, 'invested');
  await press(page, 'Mời bạn bè');
  await see(page, seededCustomers.invested.phone);
  await page.getByTestId('referral_screen.copy_code').click();
  await see(page, 'Đã sao chép');

  const friends = await anotherPhone();
  await openAccount({ page: friends, backend }, '912000222');
  await press(friends, 'Nhập mã');
  await fill(friends, 'code', 'KHONG-CO');
  await press(friends, 'Áp dụng');
  await see(friends, 'Mã giới thiệu này không tồn tại. Hãy kiểm tra lại.');
  await press(friends, 'Thử lại');
  await fill(friends, 'code', seededCustomers.invested.phone);
  await press(friends, 'Áp dụng');
  await see(friends, 'Áp dụng mã thành công');
  await press(friends, 'Tiếp tục');
  await press(friends, 'Bắt đầu');

  const friend = [...backend.store.customers.values()].find((one) => one.phone === '0912000222');
  assert(friend);
  assert.equal(friend.referred_code, seededCustomers.invested.phone);
  await press(page, 'Lịch sử');
  await press(page, /^Chưa tích luỹ \(/);
  await see(page, 'Nhắc bạn bè');
  await goBack(page);
  friend.confirm_contract = true;
  friend.kyc = approvedKyc('Nguyễn Hoàng Yến', '079192000222');
  saveAs(phone, friend.id, 2_000_000);

  await press(page, 'Lịch sử');
  await press(page, 'Nguyễn Hoàng Yến');
  await see(page, 'Chờ nhận');
  await goBack(page);
  backend.control.clock.advance({ days: 7 });
  await pullDown(page);
  await press(page, 'Nguyễn Hoàng Yến');
  await see(page, '+50,000 đ');
});

/** The link that a customer shares. */
const readLink = async (phone: Journey) => {
  await comeHome(phone, 'invested');
  await press(phone.page, 'Mời bạn bè');
  const link = await phone.page
    .getByText(/ref-code=/)
    .last()
    .textContent();
  assert(link);
  return link;
};

journey('a shared link also brings a friend who opens it in a browser', async (phone) => {
  const { backend, anotherPhone } = phone;
  const link = await readLink(phone);

  const friends = await anotherPhone();
  await friends.goto(link);
  await openAccount({ page: friends, backend }, '912000333');
  await see(friends, 'Đã áp dụng mã giới thiệu');
  await see(friends, seededCustomers.invested.name);
  await press(friends, 'Tiếp tục');
  await press(friends, 'Bắt đầu');
});

journey('who mistypes the first PIN begins anew', async ({ page, backend }) => {
  await openWelcome(page);
  await register({ page, backend }, '912000444');
  await enterPin(page, '111222');
  await see(page, 'Nhập lại mã PIN để xác nhận.');
  await goBack(page);
  await see(page, 'Mã PIN bảo vệ tài khoản và giao dịch của bạn.');
  assert.equal(
    await page.locator('[data-testid$="_nav_bar_back.touch_area"]').filter({ visible: true }).count(),
    0,
  );
});

import assert from 'node:assert/strict';
import { devices, type Page } from 'playwright-core';
import { seededCustomers } from '../backend/index.ts';
import {
  enterCode,
  enterSentCode,
  fill,
  openApp,
  openSignIn,
  openWelcome,
  press,
  see,
  seeFocus,
  signInByPassword,
  signUp,
  touch,
  unlock,
} from './hand.ts';
import { journey } from './journey.ts';

const { invested } = seededCustomers;

journey('a first launch shows three pictures, and the chosen language stays', async ({ page }) => {
  await openApp(page);
  await see(page, 'Tích luỹ từ khoản nhỏ');
  await openWelcome(page);
  await press(page, 'Tiếng Việt');
  await press(page, 'English');
  await see(page, 'Safe in your hands');
  await page.reload();
  await see(page, 'Start small');
  // Whoever has seen the last picture is asked no more to go on.
  await see(page, 'Sign up');
});

journey('a new customer signs up: phone, code, name, PIN, home', async (phone) => {
  await signUp(phone, '912000111');
});

journey('sign-in with a code', async ({ page, backend }) => {
  await openSignIn(page);
  await fill(page, 'username_input', invested.phone);
  await press(page, 'Nhận mã xác thực');
  await see(page, 'Nhập mã xác thực');
  await enterCode(page, '000000');
  await see(page, /^Mã xác thực chưa đúng/);
  await enterSentCode(page, backend, invested.phone);
  await unlock(page, invested.pin);
});

journey('sign-in with a password', async ({ page }) => {
  await openSignIn(page);
  await signInByPassword(page, invested.email, 'not the password');
  await see(page, 'Tài khoản hoặc mật khẩu chưa đúng.');
  await seeFocus(page, 'Đăng nhập');
  await fill(page, 'password_input', invested.password);
  await press(page, 'Đăng nhập');
  await unlock(page, invested.pin);
});

const signInWith = async (page: Page, provider: 'google' | 'apple', name: string) => {
  const [chooser] = await Promise.all([page.waitForEvent('popup'), touch(page, `${provider}.touch_area`)]);
  await chooser.getByText(name).click();
};

journey('sign-in with a Google account', async ({ page }) => {
  await openSignIn(page);
  assert.equal(await page.getByTestId('sign_in_screen.apple.touch_area').count(), 0);
  await signInWith(page, 'google', invested.name);
  await unlock(page, invested.pin);
});

journey('a Google account that is new here gives its phone number first', async ({ page, backend }) => {
  await openSignIn(page);
  await signInWith(page, 'google', 'Đỗ Khánh Linh');
  await press(page, 'Cập nhật ngay');
  await fill(page, 'phone_input', '0912000222');
  await press(page, 'Nhận mã xác thực');
  await see(page, 'Nhập mã xác thực');
  await enterSentCode(page, backend, '0912000222');
  await see(page, 'Bạn muốn bắt đầu với sản phẩm nào?');
});

journey('sign-in with an Apple ID, on a phone of theirs', async ({ anotherPhone }) => {
  const page = await anotherPhone({ userAgent: devices['iPhone 15'].userAgent });
  await openSignIn(page);
  await signInWith(page, 'apple', invested.name);
  await unlock(page, invested.pin);
});

journey('a second phone takes the one session over', async ({ page, anotherPhone }) => {
  await openSignIn(page);
  await signInByPassword(page, invested.phone, invested.password);
  await unlock(page, invested.pin);

  const other = await anotherPhone();
  await openSignIn(other);
  await signInByPassword(other, invested.phone, invested.password);
  await see(other, 'Đang đăng nhập ở thiết bị khác');
  await press(other, 'Đăng nhập tại đây');
  await unlock(other, invested.pin);

  await press(page, 'Tài sản');
  await see(page, 'Phiên đăng nhập đã kết thúc. Hãy đăng nhập lại.');
  await see(page, 'Đăng ký');
});

const RECOVERIES = [
  { by: 'phone', contact: invested.phone },
  { by: 'e-mail', contact: invested.email },
];

for (const { by, contact } of RECOVERIES) {
  journey(`a forgotten password is replaced by ${by}`, async ({ page, backend }) => {
    await openSignIn(page);
    await fill(page, 'username_input', contact);
    await press(page, 'Đăng nhập bằng mật khẩu');
    await press(page, 'Quên mật khẩu?');
    await press(page, 'Nhận mã xác thực');
    await see(page, 'Nhập mã xác thực');
    await enterSentCode(page, backend, contact);
    await fill(page, 'new_password', 'Matkhau@moi1');
    await fill(page, 'confirm_password', 'Matkhau@moi1');
    await press(page, 'Xác nhận');
    await see(page, 'Đã đổi mật khẩu. Hãy đăng nhập lại.');
    await fill(page, 'password_input', 'Matkhau@moi1');
    await press(page, 'Đăng nhập');
    await unlock(page, invested.pin);
  });
}

import type { Page } from 'playwright-core';
import { enterCode, fill, press, proveIdentity, see, signUp, skipTour, touch } from './hand.ts';
import { journey, type Journey } from './journey.ts';

const openLink = (page: Page, link: string) =>
  page.evaluate((path) => {
    location.hash = `tamberlow://${path}`;
  }, link);

/** The partner's own code is not one of ours. */
const receivePartnerCode = async (page: Page, { control }: Journey['backend']) => {
  const find = () => control.identity.sentMessages().find(({ text }) => text.includes('ký hợp đồng mở'));
  while (!find()) await page.waitForTimeout(50);
  return find()!.text.slice(0, 4);
};

journey('who signed up opens an account at the fund partner', async (phone) => {
  const { page, backend } = phone;
  await skipTour(page);
  await signUp(phone, '901234567');
  await openLink(page, 'mf-open-dc-account');
  await see(page, 'Đầu tư chứng chỉ quỹ trực tiếp tại Dragon Capital');
  await press(page, 'Mở tài khoản');
  await proveIdentity(page);
  await touch(page, 'choose-bank.touch_area');
  await press(page, 'Techcombank');
  await touch(page, 'choose-city.touch_area');
  await press(page, 'Hà Nội');
  await fill(page, 'account_number', '19033344455566');
  await press(page, 'Lưu tài khoản');
  await fill(page, 'email_input', 'yen@example.com');
  await press(page, 'Cập nhật');
  await see(page, /^Chụp một ảnh chân dung/);
  await press(page, 'Chụp ảnh');
  await see(page, 'Dùng ảnh này');
  await press(page, 'Dùng ảnh này');
  await see(page, /^Tôi đã đọc và đồng ý/);
  await press(page, /^Tôi đã đọc và đồng ý/);
  await press(page, 'Ký hợp đồng');
  await see(page, 'Nhập mã xác thực');
  await enterCode(page, await receivePartnerCode(page, backend));
  await see(page, 'Tài khoản đã sẵn sàng');
});

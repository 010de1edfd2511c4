/*
 * Follows a customer to a fund that is held at a partner: one journey opens the account there, the
 * other buys with an account that is already open. Signing needs a code from the messages the
 * backend has sent, which receivePartnerCode picks out, and the clock decides whether the code is
 * still good and how far an order has come. The purchase ends by comparing the units on the screen
 * with those in the partner's records.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { openFundAccount } from '../backend/fund-partner/testing.ts';
import { unitsIn } from '../backend/funds/records.ts';
import { seededCustomers } from '../backend/index.ts';
import {
  comeHome,
  enterCode,
  fill,
  pressTop,
  press,
  pressKeys,
  proveIdentity,
  see,
  signUp,
  skipTour,
  touch,
  until,
} from './hand.ts';
import { journey, type Journey } from './journey.ts';

/**
 * Changes the hash of the running page, so the app follows the link without loading again. The
 * path is handed over as an argument because the inner function runs in the browser and can't see
 * variables of the test.
 */
const openLink = (page: Page, link: string) =>
  page.evaluate((path) => {
    location.hash = `tamberlow://${path}`;
  }, link);

/** The code for the customer's latest signature: the partner's own one is not one of ours. */
const receivePartnerCode = async (page: Page, { control }: Journey['backend'], signatures = 1) => {
  // Waits until exactly as many contract messages exist as there were signatures, and takes the
  // first, the newest one. After a second signature the caller has to pass 2, since a count of 1
  // no longer fits.
  const { text } = await until(page, () => {
    const sent = control.identity.sentMessages().filter((message) => message.text.includes('ký hợp đồng mở'));
    return sent.length === signatures && sent[0];
  });
  // The message starts with the code, which is four characters long.
  return text.slice(0, 4);
};

journey(
  'who signed up finds a fund on the home, and opens the account at the partner for it',
  async (phone) => {
    const { page, backend } = phone;
    await skipTour(page);
    await signUp(phone, '901234567');
    await press(page, 'Quỹ đầu tư');
    await press(page, 'DCDS');
    await press(page, 'Đầu tư ngay');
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
    // The code is fetched at once but entered six minutes later, when it has expired. The app then
    // sends the customer back to sign again, and the second message brings a fresh code.
    const lateCode = await receivePartnerCode(page, backend);
    backend.control.clock.advance({ minutes: 6 });
    await enterCode(page, lateCode);
    await see(page, /quay lại và ký lần nữa/);
    await pressTop(page.getByRole('button', { name: 'Quay lại', exact: true }));
    await press(page, 'Ký hợp đồng');
    await enterCode(page, await receivePartnerCode(page, backend, 2));
    await see(page, 'Tài khoản đã sẵn sàng');
    await press(page, 'Đầu tư ngay');
    await see(page, 'Bạn muốn đầu tư bao nhiêu?');
  },
);

journey('a fund at the partner is bought by transfer and followed to its units', async (phone) => {
  const { page, backend } = phone;
  const { id: customerId } = seededCustomers.invested;
  // Asks the partner's records anew on each call, because the order and its holdings change as the
  // clock moves.
  const records = () => backend.control.fundPartner.records({ customerId });
  // The account is opened before the app, so the fund leads straight to the amount and not to the
  // contract.
  openFundAccount(backend, customerId);
  await comeHome(phone, 'invested');
  await press(page, 'DCDS');
  await see(page, 'Bạn muốn đầu tư bao nhiêu?');
  await pressKeys(page, ['2', '000', '000']);
  await press(page, 'Tiếp tục');
  await see(page, 'Smart OTP');
  await see(page, /^\d{6}$/);
  await press(page, 'Đặt lệnh');
  await see(page, 'Số tiền cần chuyển');
  // The journey makes no transfer of its own. After the first minute the app reports the money,
  // and after the second the order has succeeded and its units exist.
  backend.control.clock.advance({ minutes: 1 });
  await see(page, 'Đã nhận được tiền');
  backend.control.clock.advance({ minutes: 1 });
  assert.equal(records().orders[0]?.status, 'SUCCESS');
  const units = unitsIn(records().holdings[0]!.lots);
  await openLink(page, `mf-dc-buy-detail/${records().orders[0]!.id}`);
  await see(page, 'Chi tiết lệnh mua');
  await see(page, `${units} CCQ`);
});

import assert from 'node:assert/strict';
import { enterCode, fill, goBack, openWelcome, press, see, touch, until } from './hand.ts';
import { journey, type Journey } from './journey.ts';

const WALLET = '0987654321';

type Phone = Pick<Journey, 'page' | 'backend'>;

/** The code that the wallet has sent last, once there is one after the `seen` messages. */
const receiveWalletCode = async ({ page, backend }: Phone, seen: number) => {
  const { sentMessages } = backend.control.identity;
  const { to, text } = await until(page, () => sentMessages().length > seen && sentMessages()[0]);
  assert.equal(to, WALLET);
  return /\d{6}/.exec(text)?.[0] ?? '';
};

/** From the welcome screen to the wallet's overview. */
const enterWallet = async (phone: Phone) => {
  const { page, backend } = phone;
  const seen = backend.control.identity.sentMessages().length;
  await press(page, 'Đăng nhập bằng ví');
  await fill(page, 'phone_input', WALLET);
  await press(page, 'Gửi mã xác thực');
  const code = await receiveWalletCode(phone, seen);
  await see(page, WALLET);
  await enterCode(page, code === '000000' ? '111111' : '000000');
  await see(page, /còn 4 lần thử/);
  await enterCode(page, code);
  await see(page, 'Tổng số dư');
};

const stored = (page: Journey['page']) =>
  page.evaluate(() =>
    ['secret:zlp_access_token', 'secret:zlp_refresh_token']
      .map((key) => sessionStorage.getItem(key))
      .concat(localStorage.getItem('zlp_phone')),
  );

journey('a wallet customer comes in by a code, looks around, and signs out', async (phone) => {
  const { page } = phone;
  await openWelcome(page);
  await enterWallet(phone);
  await see(page, 'Bạn chưa có giao dịch nào');
  await press(page, 'Cách tính lãi');
  await page.frameLocator('iframe').getByText('1,369 đ').waitFor();
  await goBack(page);

  await touch(page, 'menu.touch_area');
  await see(page, 'Phạm Thanh Hà');
  await press(page, 'Đăng xuất');
  await see(page, 'Đăng xuất tài khoản ví');
  await press(page, 'Đăng xuất');
  await see(page, 'Gửi mã xác thực');
  assert.deepEqual(await stored(page), [null, null, null]);
  await goBack(page);
  await see(page, 'Đăng ký');
});

journey(
  'the wallet’s session opens its overview at the next start, as long as the mode is on',
  async (phone) => {
    const { page, backend } = phone;
    await openWelcome(page);
    await enterWallet(phone);
    const [, before] = await stored(page);
    // The first token has run out meanwhile.
    backend.control.clock.advance({ minutes: 20 });
    await page.reload();
    await see(page, 'Tổng số dư');
    assert.notEqual((await stored(page))[1], before);

    backend.control.clock.advance({ minutes: 20 });
    await touch(page, 'menu.touch_area');
    await press(page, 'Tài khoản ngân hàng');
    await see(page, 'Bạn chưa liên kết tài khoản ngân hàng nào.');

    backend.control.documents.change({ path: 'documents/configs/zlp', fields: { enable_flag: false } });
    await page.reload();
    await see(page, 'Đăng ký');
    assert.equal(await page.getByText('Đăng nhập bằng ví').count(), 0);
    assert.deepEqual(await stored(page), [null, null, null]);
  },
);

journey('a wallet that does not answer signs nobody out: the next start finds the session', async (phone) => {
  const { page, backend } = phone;
  await openWelcome(page);
  await enterWallet(phone);
  const session = await stored(page);
  backend.control.faults.add({ kind: 'failing', path: '/wallet' });
  await page.reload();
  await see(page, 'Đăng ký');
  assert.deepEqual(await stored(page), session);
  backend.control.faults.clear();
  await page.reload();
  await see(page, 'Tổng số dư');
});

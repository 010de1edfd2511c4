import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { seededCustomers } from '../backend/index.ts';
import { goTo } from './days.ts';
import { closeBellTip, comeHome, goBack, press, see } from './hand.ts';
import { journey } from './journey.ts';

/** The partner's own page in the app. */
const partnerPage = (page: Page) => page.frameLocator('iframe').last();

journey('a customer opens an account at the partner, links it, and buys a stock there', async (phone) => {
  const { page, backend } = phone;
  const { control } = backend;
  const { id: customerId } = seededCustomers.verified;
  const code = () => control.partnerPages.sentCode({ customerId })!;
  goTo(phone, '10:00');
  await comeHome(phone, 'verified');
  await press(page, 'Cổ phiếu');
  await see(page, 'Đầu tư cổ phiếu tại Rodizo');
  await page.getByTestId('stock.rodizo_introduction.agree_with_terms.checkbox').click();
  await press(page, 'Mở tài khoản');

  const firm = partnerPage(page);
  const confirm = async (name: string) => {
    // The code has been sent once the page asks for it.
    await firm.getByRole('textbox').waitFor();
    await firm.getByRole('textbox').fill(code());
    await firm.getByRole('button', { name }).click();
  };
  await firm.getByRole('checkbox').check();
  await firm.getByRole('button', { name: 'Tiếp tục' }).click();
  await confirm('Ký hợp đồng');
  await see(page, 'Đang mở tài khoản');
  control.clock.advance({ seconds: 3 });
  await firm.getByRole('button', { name: 'Nhận mã' }).click();
  await confirm('Đăng nhập');
  await see(page, 'Đã liên kết tài khoản Rodizo');

  const account = () => control.trading.records({ customerId, account: 'normal' });
  control.trading.deposit({ customerId, account: 'normal', amount: 20_000_000 });
  await press(page, 'Bắt đầu giao dịch');
  // What the screen shows by itself changes with the day.
  await page.getByPlaceholder('Tìm theo mã hoặc tên công ty').last().fill('SSB');
  await see(page, '1 kết quả');
  await press(page, 'SSB');
  await closeBellTip(page);
  await press(page, 'Mua');
  await firm.getByLabel('Số lượng').fill('10');
  await firm.getByRole('button', { name: 'Tiếp tục' }).click();
  const order = firm.getByRole('button', { name: 'Xác nhận đặt lệnh' });
  await order.waitFor();
  // The order arrives, and its answer doesn't. To order again opens the same page, which tells how that has ended.
  control.faults.add({ kind: 'lost', path: '/securities/' });
  await order.click();
  await see(page, 'Thử lại');
  control.faults.clear();
  await goBack(page);
  await press(page, 'Mua');
  await see(page, /Lệnh mua đã được gửi đến Rodizo/);
  await see(page, /^Đây là lần trước/);
  assert.deepEqual(
    account().orders.map(({ quantity }) => quantity),
    [10],
  );
  await press(page, 'Xem tài sản');
});

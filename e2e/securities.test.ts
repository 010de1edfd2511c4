import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { seededCustomers } from '../backend/index.ts';
import { comeHome, press, see } from './hand.ts';
import { journey } from './journey.ts';

const MORNING = Date.parse('2027-03-10T10:00:00+07:00');

/** The partner's own page in the app. */
const partnerPage = (page: Page) => page.frameLocator('iframe').last();

journey('a customer opens an account at the partner and links it', async (phone) => {
  const { page, backend } = phone;
  const { control, store } = backend;
  const { id: customerId } = seededCustomers.verified;
  const code = () => control.partnerPages.sentCode({ customerId })!;
  control.clock.advance({ seconds: (MORNING - store.clock.now()) / 1000 });
  await comeHome(phone, 'verified');
  await press(page, 'Cổ phiếu');
  await see(page, 'Đầu tư cổ phiếu tại Rodizo');
  await page.getByTestId('stock.rodizo_introduction.agree_with_terms.checkbox').click();
  await press(page, 'Mở tài khoản');

  const firm = partnerPage(page);
  await firm.getByRole('checkbox').check();
  await firm.getByRole('button', { name: 'Tiếp tục' }).click();
  await firm.getByRole('textbox').fill(code());
  await firm.getByRole('button', { name: 'Ký hợp đồng' }).click();
  await see(page, 'Đang mở tài khoản');
  control.clock.advance({ seconds: 3 });
  await firm.getByRole('button', { name: 'Nhận mã' }).click();
  await firm.getByRole('textbox').fill(code());
  await firm.getByRole('button', { name: 'Đăng nhập' }).click();
  await see(page, 'Đã liên kết tài khoản Rodizo');
  assert.equal(control.trading.records({ customerId, account: 'normal' }).cash, 0);
  await press(page, 'Bắt đầu giao dịch');
  await see(page, 'Khám phá');
});

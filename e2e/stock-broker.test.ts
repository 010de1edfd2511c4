// The account at the broker, from its opening to the money back at the bank.
import assert from 'node:assert/strict';
import { seededCustomers } from '../backend/index.ts';
import { boundsOf } from '../backend/stocks/market/prices.ts';
import type { Page } from 'playwright-core';
import { goTo } from './days.ts';
import { closeBellTip, comeHome, enterPin, press, pressTop, see, typeCode } from './hand.ts';
import { journey, type Journey } from './journey.ts';

/** A hundred shares of HPG at the highest price. */
const enterOrder = async ({ page, backend: { store } }: Journey) => {
  await see(page, 'Mua HPG');
  await press(page, 'Giá đặt (nghìn đồng)');
  await enterPin(page, `${boundsOf(store, 'HPG').ceiling / 1000}`);
  await press(page, 'Số lượng');
  await enterPin(page, '100');
};

/** From the typed order to its result. */
const placeOrder = async ({ page, backend: { control } }: Journey, customerId: string) => {
  await press(page, 'Tiếp tục');
  await press(page, 'Xác nhận');
  await see(page, 'Nhập mã xác thực');
  await typeCode(page, control.trading.sentCode({ customerId }) ?? '');
  await see(page, 'Lệnh mua đã gửi đến ACBS');
  const { account } = control.trading.records({ customerId, account: 'broker' });
  assert.equal(account.holdings.find(({ code }) => code === 'HPG')?.quantity, 100);
};

journey('a customer buys a hundred shares at the broker with a code', async (phone) => {
  const { page, backend } = phone;
  const { id: customerId } = seededCustomers.investor;
  goTo(phone, '10:00');
  backend.control.trading.deposit({ customerId, account: 'broker', amount: 50_000_000 });
  await comeHome(phone, 'investor');
  await press(page, 'Cổ phiếu');
  await pressTop(page.getByLabel('Khám phá cổ phiếu'));
  await page.getByPlaceholder('Tìm theo mã hoặc tên công ty').last().fill('HPG');
  await see(page, '1 kết quả');
  await press(page, 'HPG');
  await closeBellTip(page);
  await press(page, 'Mua');
  await press(page, 'Lệnh giới hạn tại ACBS');
  await enterOrder(phone);
  await placeOrder(phone, customerId);
});

/** The broker's own page in the app. */
const brokerPage = (page: Page) => page.frameLocator('iframe').last();

/** Card and face, from the broker's first page to what the app makes of it. */
const passCheck = async (page: Page, { phone, code }: { phone: string; code: () => string }) => {
  const broker = brokerPage(page);
  await broker.getByLabel('Số điện thoại').fill(phone);
  await broker.getByRole('button', { name: 'Nhận mã' }).click();
  await broker.getByLabel('Mã xác thực').waitFor();
  await broker.getByLabel('Mã xác thực').fill(code());
  await broker.getByRole('button', { name: 'Tiếp tục' }).click();
  await broker.getByRole('button', { name: 'Chụp', exact: true }).click();
  await broker.getByRole('button', { name: 'Chụp', exact: true }).click();
  await broker.getByRole('button', { name: 'Gửi', exact: true }).click();
  await see(page, 'Mở email');
};

/** What lies on the customer's phone: the contract to sign, the bank, and whom to call. */
const signContract = async (phone: Page) => {
  // The page draws itself anew now and then, which would bring the target back.
  await phone.getByRole('link', { name: /contract/ }).evaluate((link) => {
    link.removeAttribute('target');
    (link as HTMLElement).click();
  });
  await phone.getByLabel('Ngân hàng').selectOption({ label: 'Techcombank' });
  await phone.getByLabel('Số tài khoản').fill('19033344455566');
  await phone.getByRole('checkbox').check();
  await phone.getByRole('button', { name: 'Ký hợp đồng' }).click();
  await see(phone, /Bạn đã ký hợp đồng/);
};

journey('a customer opens an account at the broker, and pays in', async (journey) => {
  const { page, backend } = journey;
  const { control } = backend;
  const { id: customerId, phone, pin = '' } = seededCustomers.verified;
  const code = () => control.trading.sentCode({ customerId }) ?? '';
  goTo(journey, '10:00');
  await journey.comeBackAs('verified', 'tamberlowv2://stock-detail/HPG');
  await see(page, 'Nhập mã PIN');
  await enterPin(page, pin);
  await closeBellTip(page);
  await press(page, 'Mua');
  await see(page, 'Bạn chưa có tài khoản tại ACBS');
  await page.getByText('Mở tài khoản', { exact: true }).filter({ visible: true }).nth(1).click();
  await press(page, 'Bắt đầu xác minh');
  await passCheck(page, { phone, code });

  const beside = await page.context().newPage();
  await beside.goto(`${backend.origin}/phone`);
  await signContract(beside);
  await beside.close();
  await press(page, 'Ký uỷ quyền');
  const broker = brokerPage(page);
  await broker.getByRole('button', { name: 'Nhận mã' }).click();
  await broker.getByLabel('Mã xác thực').waitFor();
  await broker.getByLabel('Mã xác thực').fill(code());
  await broker.getByRole('button', { name: 'Ký uỷ quyền' }).click();
  await see(page, /ACBS đang mở tài khoản/);
  control.clock.advance({ seconds: 3 });
  await see(page, 'Tài khoản ACBS đã được mở');

  await press(page, 'Nạp tiền');
  await press(page, 'Chọn ngân hàng');
  await press(page, 'Vietcombank');
  await press(page, 'Chọn chi nhánh');
  await press(page, 'Sở giao dịch Hà Nội');
  const content = await page.getByText(/chuyen tien vao/).innerText();
  control.bank.creditTransfer({ accountNumber: '0011004417745', amount: 3_000_000, content });
  await pressTop(page.getByRole('button', { name: 'Quay lại' }));
  await press(page, 'Mua');
  await press(page, 'Lệnh giới hạn tại ACBS');
  await see(page, 'Sức mua: 3,000,000 đ');
});

journey(
  'who lacks one dong hears so before the code; with it, all the money goes into shares',
  async (journey) => {
    const { page, backend } = journey;
    const { control, store } = backend;
    const { id: customerId, pin = '' } = seededCustomers.verified;
    goTo(journey, '10:00');
    const deposit = (amount: number) => control.trading.deposit({ customerId, account: 'broker', amount });
    const value = boundsOf(store, 'HPG').ceiling * 100;
    deposit(value - 1);
    await journey.comeBackAs('verified', 'tamberlowv2://stock-detail/HPG');
    await see(page, 'Nhập mã PIN');
    await enterPin(page, pin);
    await closeBellTip(page);
    await press(page, 'Mua');
    await press(page, 'Lệnh giới hạn tại ACBS');
    await enterOrder(journey);
    await press(page, 'Tiếp tục');
    await see(page, /Sức mua không đủ/);
    deposit(1);
    await press(page, 'Cập nhật giá');
    await see(page, `Sức mua: ${value.toLocaleString('en-US')} đ`);
    await placeOrder(journey, customerId);
    await press(page, 'Xem tài khoản');
    await see(page, 'Nạp/rút');
  },
);

journey('a customer calls the broker, and the money comes to the bank', async (journey) => {
  const { page, backend } = journey;
  const { control } = backend;
  const { id: customerId, pin = '' } = seededCustomers.investor;
  const { cash } = control.trading.records({ customerId, account: 'broker' });
  const amount = cash.toLocaleString('en-US');
  await journey.comeBackAs('investor', 'tamberlowv2://stock-portfolio/WS');
  await see(page, 'Nhập mã PIN');
  await enterPin(page, pin);
  await press(page, 'Nạp/rút');
  await press(page, 'Rút về ngân hàng');
  await see(page, `${amount} đ`);

  const beside = await page.context().newPage();
  await beside.goto(`${backend.origin}/phone?who=${customerId}`);
  const call = beside.locator('#calls');
  await call.getByPlaceholder('Số tiền').fill(amount);
  await call.getByRole('button', { name: 'Gọi' }).click();
  await see(beside, /đang được chuyển đến tài khoản/);
  control.clock.advance({ seconds: 6 });
  await see(beside, `+${amount} đ`);
  assert.equal(control.trading.records({ customerId, account: 'broker' }).cash, 0);
});

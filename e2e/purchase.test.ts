import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { seededCustomers } from '../backend/index.ts';
import type { Transfer } from '../backend/bank/transfers.ts';
import { dong, holdings } from './books.ts';
import { comeHome, enterSentCode, goBack, openPortfolio, press, see, skipTour, touch } from './hand.ts';
import { journey, type Customer, type Journey } from './journey.ts';
import { readTransfer } from './qr.ts';

/** A customer chooses savings, types the amount and orders. */
const order = async (page: Page, amount: string, chooseProduct: (page: Page) => Promise<void>) => {
  await see(page, 'Bạn muốn bắt đầu với sản phẩm nào?');
  await press(page, 'Tích luỹ');
  await chooseProduct(page);
  await touch(page, 'input_wrapper.box');
  for (const digit of amount) await press(page, digit);
  await press(page, 'Tiếp tục');
  await see(page, 'Xác nhận khoản tích luỹ');
  await press(page, 'Tiếp tục');
  await see(page, 'Bạn muốn chuyển khoản thế nào?');
};
const flexible = (page: Page) => press(page, 'Nạp và rút bất cứ lúc nào');
const sixMonths = async (page: Page) => {
  await press(page, 'Lãi suất cố định');
  await press(page, 'Tích luỹ 6 tháng');
};

const ownAccount = (name: Customer) => `963${seededCustomers[name].phone.slice(-9)}`;

const shownCode = async (page: Page) => {
  const picture = page.getByTestId('transfer_qr_code').filter({ visible: true });
  return readTransfer(page, await picture.screenshot());
};

/** The money arrives, and pays an order. */
const arrive = ({ backend }: Journey, transfer: Transfer) =>
  assert(backend.control.bank.creditTransfer(transfer).paid);

/** No dong is lost, none waits for an owner, and the customer's savings are what was paid. */
const checkBooks = (journey: Journey, name: Customer, savings: number) => {
  const { balances } = journey.backend.control.savings.books();
  assert.equal(
    Object.values(balances).reduce((sum, balance) => sum + balance, 0),
    0,
  );
  assert.equal(balances.unmatched ?? 0, 0);
  assert.equal(holdings(journey, seededCustomers[name].id).savings, savings);
};

const seesBalance = async (journey: Journey, name: Customer, savings: number) => {
  checkBooks(journey, name, savings);
  await see(journey.page, 'Tổng tài sản');
  await see(journey.page, dong(savings));
};

journey('flexible savings, paid by QR code', async (phone) => {
  const { page } = phone;
  await comeHome(phone, 'verified');
  await order(page, '2350000', flexible);
  await press(page, 'Quét mã QR');
  await see(page, '1. Chuyển khoản bằng mã QR');
  await press(page, 'Tiếp tục');
  await see(page, '2. Lưu mã QR về điện thoại');

  const transfer = await shownCode(page);
  assert.deepEqual(
    { ...transfer, content: transfer.content.slice(0, 5) },
    {
      isValid: true,
      bank: '970418',
      accountNumber: ownAccount('verified'),
      amount: 2_350_000,
      content: 'QRMVL',
    },
  );
  const saving = page.waitForEvent('download');
  await press(page, 'Lưu mã QR');
  const saved = await saving;
  assert.match(saved.suggestedFilename(), /^qr_MVLFS\d+_[\d-]+\.jpg$/);
  assert.deepEqual(await readTransfer(page, await saved.path()), transfer);

  await see(page, '3. Mở ứng dụng ngân hàng và chuyển khoản');
  await press(page, 'Tôi đã chuyển khoản');
  await see(page, 'Chúng tôi đang chờ tiền về');
  arrive(phone, transfer);
  await press(page, 'Tiếp tục');
  await seesBalance(phone, 'verified', 2_350_000);
});

journey('term savings, paid by copied details', async (phone) => {
  const { page } = phone;
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  const copied = () => page.evaluate(() => navigator.clipboard.readText());
  await comeHome(phone, 'verified');
  await order(page, '5000000', sixMonths);
  await press(page, 'Sao chép thông tin');
  await see(page, '1. Sao chép thông tin để chuyển khoản');
  await press(page, 'Tiếp tục');
  await see(page, '2. Bạn chuyển khoản từ ngân hàng nào?');
  await press(page, 'Tiếp tục');
  await see(page, '3. Sao chép thông tin và chuyển khoản');
  await see(page, dong(5_000_000));

  await page.getByTestId('copy-account-number').click();
  await see(page, 'Đã sao chép số tài khoản');
  const accountNumber = await copied();
  await page.getByTestId('copy-transfer-content').click();
  await see(page, 'Đã sao chép nội dung chuyển khoản');
  // The money is faster than the customer's word.
  arrive(phone, { accountNumber, amount: 5_000_000, content: await copied() });
  await see(page, 'Đã nhận được tiền');
  await press(page, 'Tiếp tục');
  await seesBalance(phone, 'verified', 5_000_000);
});

journey('an order that was left is paid later from the pending orders', async (phone) => {
  const { page, backend } = phone;
  await skipTour(page);
  await comeHome(phone, 'verified');
  await order(page, '1200000', flexible);
  await press(page, 'Quét mã QR');
  await press(page, 'Tiếp tục');
  await see(page, '2. Lưu mã QR về điện thoại');
  await touch(page, 'close.touch_area');

  await openPortfolio(page);
  await see(page, 'Chờ thanh toán');
  await press(page, 'Thanh toán');
  await see(page, 'Số tiền cần chuyển');
  const transfer = await shownCode(page);
  await press(page, 'Nhập thông tin');
  backend.control.faults.add({ kind: 'lost', operation: 'confirm_payment' });
  await press(page, 'Tôi đã chuyển khoản');
  await see(page, /bạn không cần chuyển lại/);
  // The order, which the screen follows, tells that the word has arrived.
  await see(page, 'Chúng tôi đang chờ tiền về');
  backend.control.faults.clear();
  arrive(phone, transfer);
  await touch(page, 'close.touch_area');
  await press(page, 'Đầu tư');
  await seesBalance(phone, 'verified', 1_200_000);
});

journey('money waits for the contract, and the signature sets it free', async (phone) => {
  const { page, backend } = phone;
  const { phone: number } = seededCustomers.withoutContract;
  await comeHome(phone, 'withoutContract');
  await order(page, '3000000', flexible);
  await press(page, 'Quét mã QR');
  await press(page, 'Tiếp tục');
  await see(page, '2. Lưu mã QR về điện thoại');
  const transfer = await shownCode(page);
  await press(page, 'Lưu mã QR');
  await press(page, 'Tôi đã chuyển khoản');
  await see(page, 'Chúng tôi đang chờ tiền về');
  arrive(phone, transfer);
  checkBooks(phone, 'withoutContract', 0);

  await press(page, 'Tiếp tục');
  await press(page, 'Bắt đầu');
  await see(page, 'Hợp đồng dịch vụ');
  await press(page, 'Ký hợp đồng');
  await press(page, 'Đồng ý và nhận mã');
  await enterSentCode(page, backend, number);
  await see(page, 'Hợp đồng đã có hiệu lực');
  await press(page, 'Hoàn tất');
  await seesBalance(phone, 'withoutContract', 3_000_000);
});

journey('a new customer pays before the identity check, and the reminder shows what waits', async (phone) => {
  const { page } = phone;
  await comeHome(phone, 'new');
  await order(page, '2000000', flexible);
  await press(page, 'Quét mã QR');
  await press(page, 'Tiếp tục');
  await see(page, '2. Lưu mã QR về điện thoại');
  arrive(phone, await shownCode(page));
  await see(page, 'Đã nhận được tiền');
  await press(page, 'Tiếp tục');
  await press(page, 'Bắt đầu');
  await goBack(page);
  await see(page, 'Khoản tích luỹ đang chờ kích hoạt');
  await see(page, dong(2_000_000));
  checkBooks(phone, 'new', 0);
});

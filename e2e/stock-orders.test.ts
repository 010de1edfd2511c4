// Orders of shares from the first press to the books, in which every dong and every share is found again.
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { seededCustomers } from '../backend/index.ts';
import { readBooks } from '../backend/ledger/ledger.ts';
import { COLLECTION_ACCOUNT, depositMessage } from '../backend/stocks/trading/accounts.ts';
import { closeBellTip, comeHome, enterPin, press, see, signUp } from './hand.ts';
import { journey, type Journey } from './journey.ts';

const goTo = ({ backend: { control, store } }: Journey, moment: string) =>
  control.clock.advance({ seconds: (Date.parse(`${moment}:00+07:00`) - store.clock.now()) / 1000 });

/** What a customer has, and what fees and taxes have taken from everybody. */
const read = ({ backend: { control, store } }: Journey, customerId: string) => {
  const { balances } = readBooks(store);
  assert.equal(
    Object.values(balances).reduce((sum, balance) => sum + balance, 0),
    0,
  );
  const { account, cash, orders } = control.trading.records({ customerId, account: 'own' });
  return {
    cash,
    shares: Object.fromEntries(account.holdings.map(({ code, quantity }) => [code, quantity])),
    reward: balances[`reward:${customerId}`] ?? 0,
    fees: balances['stock-fees'] ?? 0,
    tax: balances['stock-tax'] ?? 0,
    orders: orders.map(({ status }) => status),
  };
};

const close = (page: Page) => page.getByRole('button', { name: 'Đóng', exact: true }).last().click();

const openStock = async (page: Page, code: string) => {
  await page.getByLabel('Khám phá cổ phiếu').last().click();
  await page.getByPlaceholder('Tìm theo mã hoặc tên công ty').last().fill(code);
  await see(page, '1 kết quả');
  await press(page, code);
  await closeBellTip(page);
};

/** From a stock's page to the result of an order that the own account takes. */
const trade = async (page: Page, side: 'Mua' | 'Bán', shares: string, pin: string) => {
  await press(page, side);
  await press(page, 'Tài khoản Mavelo');
  await see(page, `${side} cổ phiếu`);
  await enterPin(page, shares);
  await press(page, 'Tiếp tục');
  await press(page, 'Xác nhận');
  await see(page, 'Nhập mã PIN của bạn');
  await enterPin(page, pin);
};

journey(
  'who signed up opens the account from a stock, is credited a transfer, buys, and sells half',
  async (phone) => {
    const { page, backend } = phone;
    const { control, store } = backend;
    goTo(phone, '2027-03-10T10:00');
    control.stocks.setPrice({ code: 'HPG', price: 25_000 });
    await signUp(phone, '912000777');
    await press(page, 'Cổ phiếu');
    await see(page, /Mavelo có một món quà/);
    await close(page);
    await openStock(page, 'HPG');
    await press(page, 'Mua');
    await page.locator('[data-testid*="create-frs-account-in-menu"]').last().click();
    await page.getByRole('textbox').last().fill('yen@example.com');
    await press(page, 'Tôi đã đọc và đồng ý');
    await see(page, 'Tuyệt vời!');
    await close(page);

    const customer = [...store.customers.values()].find((one) => one.phone === '0912000777');
    assert(customer);
    const content = `CHUYEN TIEN ${depositMessage(customer)}`;
    control.bank.creditTransfer({ accountNumber: COLLECTION_ACCOUNT, amount: 1_000_000, content });
    const before = read(phone, customer.id);

    await trade(page, 'Mua', '20', '246813');
    await see(page, 'Mua thành công');
    assert.deepEqual(read(phone, customer.id), {
      ...before,
      cash: 1_000_000 - 500_000 - 750,
      shares: { HPG: 20 },
      fees: before.fees + 750,
      orders: ['FULLY_FILLED'],
    });
    await close(page);

    await trade(page, 'Bán', '10', '246813');
    await see(page, 'Bán thành công');
    assert.deepEqual(read(phone, customer.id), {
      ...before,
      cash: 499_250 + 250_000 - 375 - 250,
      shares: { HPG: 10 },
      fees: before.fees + 750 + 375,
      tax: before.tax + 250,
      orders: ['FULLY_FILLED', 'FULLY_FILLED'],
    });
  },
);

journey('the answer to an order is lost: the books hold one, and the customer finds it', async (phone) => {
  const { page, backend } = phone;
  const { id } = seededCustomers.firstShares;
  goTo(phone, '2027-03-10T10:00');
  backend.control.stocks.setPrice({ code: 'HPG', price: 25_000 });
  const before = read(phone, id);
  await comeHome(phone, 'firstShares');
  await press(page, 'Cổ phiếu');
  await openStock(page, 'HPG');
  // The network is gone for as long as the app looks for the order.
  backend.control.faults.add({ kind: 'lost', operation: 'place_order_by_quantity', times: 1 });
  backend.control.faults.add({ kind: 'unreachable', operation: 'orders' });
  await trade(page, 'Mua', '10', seededCustomers.firstShares.pin);
  await see(page, 'Chưa rõ lệnh đã được đặt hay chưa');
  backend.control.faults.clear();
  await press(page, 'Xem lệnh của tôi');
  await press(page, 'Mua HPG');
  await see(page, 'Chi tiết lệnh');
  await see(page, '250,000 đ');
  const { shares, ...rest } = before;
  assert.deepEqual(read(phone, id), {
    ...rest,
    shares: { ...shares, HPG: 10 },
    cash: before.cash - 250_375,
    fees: before.fees + 375,
    orders: [...before.orders, 'FULLY_FILLED'],
  });
});

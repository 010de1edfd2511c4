import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { seededCustomers } from '../backend/index.ts';
import { grantReward } from '../backend/savings/rewards.ts';
import { accounts } from '../backend/stocks/trading/records.ts';
import { comeHome, enterPin, press, see } from './hand.ts';
import { journey, type Journey } from './journey.ts';
import { readTransfer } from './qr.ts';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();

/** Presses what carries no text of its own, wherever it stands. */
const tap = (page: Page, name: string) =>
  page.locator(`[data-testid*="${name}"]`).filter({ visible: true }).last().click();

const goTo = ({ backend: { control, store } }: Journey, moment: string) =>
  control.clock.advance({ seconds: (Date.parse(`${moment}:00+07:00`) - store.clock.now()) / 1000 });

const sum = (amounts: (number | undefined)[]) =>
  amounts.reduce<number>((total, next) => total + (next ?? 0), 0);

/** The own account in the books, in which no dong is lost. */
const readBooks = ({ backend: { control } }: Journey, customerId: string) => {
  const { balances } = control.savings.books();
  assert.equal(sum(Object.values(balances)), 0);
  const { account, cash, orders } = control.trading.records({ customerId, account: 'own' });
  return {
    cash,
    reward: balances[`reward:${customerId}`] ?? 0,
    held: sum(orders.map(({ id }) => balances[accounts.order(id)])),
    fee: sum(orders.map(({ fill }) => fill?.fee)),
    tax: sum(orders.map(({ fill }) => fill?.tax)),
    orders: orders.length,
    shares: sum(account.holdings.map(({ quantity }) => quantity)),
  };
};
type Books = ReturnType<typeof readBooks>;

/** What has changed in the books. */
const changes = (before: Books, after: Books) =>
  Object.fromEntries(
    Object.entries(after)
      .map(([name, value]) => [name, value - before[name as keyof Books]] as const)
      .filter(([, change]) => change),
  );

const INVESTOR = seededCustomers.firstShares;

/** By the floating button to the entry of an order for FPT. */
const buyFPT = async (page: Page) => {
  await tap(page, 'floating_button.open');
  await press(page, /^Mua/);
  await press(page, 'Tài khoản Mavelo');
  await press(page, 'Tất cả');
  await press(page, 'FPT');
  await see(page, /^Giá (thị trường|đóng cửa)/);
};

/** From the entry to the PIN. */
const order = async (page: Page, quantity: string) => {
  for (const digit of quantity) await press(page, digit);
  await press(page, 'Tiếp tục');
  await press(page, 'Xác nhận');
};

const release = async (page: Page, pin: string) => {
  await see(page, 'Nhập mã PIN của bạn');
  await enterPin(page, pin);
};

/** The market has a price for FPT, and the customer stands on the stock home. */
const begin = async (phone: Journey, moment: string) => {
  goTo(phone, '2027-03-10T10:00');
  phone.backend.control.stocks.setPrice({ code: 'FPT', price: 25_000 });
  goTo(phone, moment);
  await comeHome(phone, 'firstShares');
  await press(phone.page, 'Cổ phiếu');
  return readBooks(phone, INVESTOR.id);
};

/** Sends what the shown QR code asks for, with an amount of one's own. */
const transfer = async ({ page, backend }: Journey, amount: number) => {
  const picture = page.getByTestId('transfer_qr_code').filter({ visible: true });
  const { accountNumber, content } = await readTransfer(page, await picture.screenshot());
  backend.control.bank.creditTransfer({ accountNumber, amount, content });
};

journey('an order of the night is paid by the reward first, and filled in the morning', async (phone) => {
  const { page, backend } = phone;
  const customer = backend.store.customers.get(INVESTOR.id);
  assert(customer);
  grantReward(backend.store, customer, 50_000);
  const before = await begin(phone, '2027-03-10T20:00');
  await buyFPT(page);
  await order(page, '10');
  await release(page, '111111');
  await see(page, /còn 4 lần thử/);
  await enterPin(page, INVESTOR.pin);
  await see(page, 'Lệnh mua đang chờ khớp');
  // It may cost up to the morning's ceiling, and the reward pays first.
  assert.deepEqual(changes(before, readBooks(phone, INVESTOR.id)), {
    cash: 50_000 - 267_901,
    reward: -50_000,
    held: 267_901,
    orders: 1,
  });

  goTo(phone, '2027-03-11T09:16');
  assert.deepEqual(changes(before, readBooks(phone, INVESTOR.id)), {
    cash: 50_000 - 250_375,
    reward: -50_000,
    fee: 375,
    orders: 1,
    shares: 10,
  });
});

journey('who has too little for an auction is told, brings the money and gets the shares', async (phone) => {
  const { page } = phone;
  const before = await begin(phone, '2027-03-10T14:31');
  await buyFPT(page);
  await order(page, '99');
  await see(page, 'Sức mua chưa đủ');
  await press(page, 'Nạp tiền vào tài khoản');
  await transfer(phone, 2_000_000);
  await button(page, 'Đóng').click();
  await press(page, 'Xác nhận');
  await release(page, INVESTOR.pin);
  await see(page, 'Lệnh mua đang chờ khớp');
  goTo(phone, '2027-03-10T14:46');
  assert.deepEqual(changes(before, readBooks(phone, INVESTOR.id)), {
    cash: 2_000_000 - 2_475_000 - 3_712,
    fee: 3_712,
    orders: 1,
    shares: 99,
  });
});

journey(
  'an order whose answer is lost stands in the books once, and the customer finds it',
  async (phone) => {
    const { page, backend } = phone;
    const before = await begin(phone, '2027-03-10T10:00');
    await buyFPT(page);
    await order(page, '10');
    backend.control.faults.add({ kind: 'lost', operation: 'place_order_by_quantity', times: 1 });
    await release(page, INVESTOR.pin);
    await see(page, 'Mua thành công');
    assert.deepEqual(changes(before, readBooks(phone, INVESTOR.id)), {
      cash: -250_375,
      fee: 375,
      orders: 1,
      shares: 10,
    });
  },
);

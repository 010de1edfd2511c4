// Orders of shares from the first press to the books, in which every dong and every share is found again.
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { seededCustomers } from '../backend/index.ts';
import { readBooks } from '../backend/ledger/ledger.ts';
import { COLLECTION_ACCOUNT, depositMessage, virtualAccountOf } from '../backend/stocks/trading/accounts.ts';
import { goTo } from './days.ts';
import { closeBellTip, comeHome, enterPin, press, pressTop, see, signUp, typeCode, until } from './hand.ts';
import { journey, type Journey } from './journey.ts';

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

const close = (page: Page) => pressTop(page.getByRole('button', { name: 'Đóng', exact: true }));

const openStock = async (page: Page, code: string) => {
  await pressTop(page.getByLabel('Khám phá cổ phiếu'));
  await page.getByPlaceholder('Tìm theo mã hoặc tên công ty').last().fill(code);
  await see(page, '1 kết quả');
  await press(page, code);
  await closeBellTip(page);
};

/** From the number of shares to the PIN. */
const order = async (page: Page, shares: string) => {
  await see(page, /^Giá thị trường/);
  await enterPin(page, shares);
  await press(page, 'Tiếp tục');
  await press(page, 'Xác nhận');
};

const sign = async (page: Page, pin: string) => {
  await see(page, 'Nhập mã PIN của bạn');
  await enterPin(page, pin);
};

/** From a stock's page to the result of an order that the own account takes. */
const trade = async (page: Page, side: 'Mua' | 'Bán', shares: string, pin: string) => {
  await press(page, side);
  await press(page, 'Chứng khoán Mavelo');
  await order(page, shares);
  await sign(page, pin);
};

journey(
  'who signed up opens the account from a stock, is credited a transfer, buys, and sells half',
  async (phone) => {
    const { page, backend } = phone;
    const { control, store } = backend;
    goTo(phone, '10:00');
    control.stocks.setPrice({ code: 'HPG', price: 25_000 });
    await signUp(phone, '912000777');
    await press(page, 'Cổ phiếu');
    await see(page, /Mavelo có một món quà/);
    await close(page);
    await openStock(page, 'HPG');
    await press(page, 'Mua');
    const missing = page.getByText('Bạn chưa có tài khoản chứng khoán Mavelo').last();
    await missing.locator('xpath=following::*[text()="Mở tài khoản"][1]').click();
    await page.getByRole('textbox').last().fill('yen@example.com');
    await press(page, 'Tôi đã đọc và đồng ý');
    await press(page, 'Hoàn tất');
    // The menu that has led here is open again.
    await see(page, 'Khớp ngay theo giá thị trường');
    await press(page, 'Chứng khoán Mavelo');
    await see(page, /^Giá thị trường/);
    await close(page);

    const customer = [...store.customers.values()].find((one) => one.phone === '0912000777');
    assert(customer);
    const content = `CHUYEN TIEN ${depositMessage(store, customer)}`;
    control.bank.creditTransfer({ accountNumber: COLLECTION_ACCOUNT, amount: 1_000_000, content });
    const before = read(phone, customer.id);

    await trade(page, 'Mua', '20', '246813');
    await see(page, 'Mua thành công');
    assert.deepEqual(read(phone, customer.id), {
      ...before,
      // The reward for the account pays first.
      cash: 1_000_000 + 10_000 - 500_000 - 750,
      reward: 0,
      shares: { HPG: 20 },
      fees: before.fees + 750,
      orders: ['FULLY_FILLED'],
    });
    await close(page);

    await trade(page, 'Bán', '10', '246813');
    await see(page, 'Bán thành công');
    assert.deepEqual(read(phone, customer.id), {
      ...before,
      cash: 509_250 + 250_000 - 375 - 250,
      reward: 0,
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
  goTo(phone, '10:00');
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

journey(
  'at night an order that the reward pays in part is cancelled after a wrong PIN, and the next is filled in the morning',
  async (phone) => {
    const { page, backend } = phone;
    const { id, pin } = seededCustomers.firstShares;
    goTo(phone, '14:00');
    backend.control.stocks.setPrice({ code: 'HPG', price: 25_000 });
    backend.control.savings.grantReward({ customerId: id, amount: 50_000 });
    goTo(phone, '20:00');
    const before = read(phone, id);
    await comeHome(phone, 'firstShares');
    await press(page, 'Cổ phiếu');
    const orderAtNight = async () => {
      await pressTop(page.getByTestId('floating_button.open.touch_area'));
      await press(page, 'Mua cổ phiếu');
      await press(page, 'Chứng khoán Mavelo');
      await press(page, 'Tất cả');
      await press(page, 'HPG');
      await order(page, '10');
      await sign(page, pin);
      await see(page, 'Lệnh mua đang chờ khớp');
      // As the customer has confirmed it: the service names the fee only on the order's own page.
      await see(page, '375 đ');
    };

    await orderAtNight();
    // It may cost up to the morning's ceiling: 267,500 đ and a fee of 401 đ.
    const waiting = { ...before, cash: before.cash - 217_901, reward: 0 };
    assert.deepEqual(read(phone, id), { ...waiting, orders: [...before.orders, 'QUEUED'] });
    await press(page, 'Xem tài khoản');
    await press(page, 'Mua HPG');
    await press(page, 'Huỷ lệnh');
    await see(page, 'Bạn có chắc muốn huỷ lệnh này?');
    await press(page, 'Huỷ lệnh');
    await sign(page, '000000');
    await see(page, /^Mã PIN chưa đúng/);
    await enterPin(page, pin);
    await see(page, 'Đã huỷ lệnh');
    assert.deepEqual(read(phone, id), { ...before, orders: [...before.orders, 'CANCELLED'] });
    await close(page);
    await see(page, 'Đã huỷ');
    await pressTop(page.getByRole('button', { name: 'Quay lại' }));

    await orderAtNight();
    goTo(phone, '09:16', { daysLater: 1 });
    backend.store.catchUp();
    const filled = read(phone, id);
    assert.deepEqual(filled.orders, [...before.orders, 'CANCELLED', 'FULLY_FILLED']);
    const { fill } = backend.control.trading.records({ customerId: id, account: 'own' }).orders.at(-1)!;
    assert(fill);
    assert.equal(fill.reward, 50_000);
    assert.deepEqual(
      { ...filled, orders: before.orders },
      {
        ...before,
        shares: { ...before.shares, HPG: 10 },
        cash: before.cash - (fill.value + fill.fee - 50_000),
        reward: 0,
        fees: before.fees + fill.fee,
      },
    );
    await press(page, 'Xem tài khoản');
    await press(page, 'Cổ phiếu');
    await see(page, 'HPG');
  },
);

journey(
  'who buys for more than there is in an auction is warned, adds money, and gets the shares',
  async (phone) => {
    const { page, backend } = phone;
    const { control, store } = backend;
    const { id, pin } = seededCustomers.firstShares;
    goTo(phone, '14:00');
    control.stocks.setPrice({ code: 'HPG', price: 25_000 });
    goTo(phone, '14:31');
    const before = read(phone, id);
    await comeHome(phone, 'firstShares');
    await press(page, 'Cổ phiếu');
    await openStock(page, 'HPG');
    await press(page, 'Mua');
    await press(page, 'Chứng khoán Mavelo');
    await order(page, '90');
    await see(page, 'Sức mua chưa đủ');
    await press(page, 'Nạp tiền vào tài khoản');
    await see(page, 'Nhập thông tin');
    const customer = store.customers.get(id)!;
    const accountNumber = virtualAccountOf(store, customer)?.account_number ?? COLLECTION_ACCOUNT;
    control.bank.creditTransfer({
      accountNumber,
      amount: 2_000_000,
      content: depositMessage(store, customer),
    });
    await close(page);
    await press(page, 'Xác nhận');
    await sign(page, pin);
    await see(page, 'Lệnh mua đang chờ khớp');
    goTo(phone, '14:46');
    store.catchUp();
    const { fill } = control.trading.records({ customerId: id, account: 'own' }).orders.at(-1)!;
    assert(fill);
    assert.deepEqual(read(phone, id), {
      ...before,
      shares: { ...before.shares, HPG: 90 },
      cash: before.cash + 2_000_000 - fill.value - fill.fee,
      fees: before.fees + fill.fee,
      orders: [...before.orders, 'FULLY_FILLED'],
    });
  },
);

journey("a broker's order is cancelled from the stock's history, with a code by SMS", async (phone) => {
  const { page, backend } = phone;
  const { control } = backend;
  const { id: customerId } = seededCustomers.investor;
  goTo(phone, '10:00');
  control.stocks.setPrice({ code: 'HPG', price: 25_000 });
  const atBroker = () => control.trading.records({ customerId, account: 'broker' });
  const { cash } = atBroker();
  control.trading.placeLimitOrder({
    customerId,
    account: 'broker',
    code: 'HPG',
    side: 'BUY',
    quantity: 100,
    price: 23_500,
  });
  assert.equal(atBroker().cash, cash - 2_350_000 - 5_875);
  await comeHome(phone, 'investor');
  await press(page, 'Cổ phiếu');
  await openStock(page, 'HPG');
  await press(page, 'Lịch sử giao dịch HPG');
  await press(page, 'ACBS');
  await press(page, 'Mua HPG');
  await see(page, '0 / 100');
  await press(page, 'Huỷ lệnh');
  await see(page, 'Bạn có chắc muốn huỷ lệnh này?');
  await press(page, 'Huỷ lệnh');
  await see(page, /mã xác/i);
  await typeCode(page, await until(page, () => control.trading.sentCode({ customerId })));
  await see(page, 'Yêu cầu huỷ đã gửi đến ACBS');
  assert.equal(atBroker().cash, cash);
  assert.equal(atBroker().orders.at(-1)?.status, 'CANCELLED');
});

import { createBackend, seededCustomers } from '..';
import { statement } from '../bank/statement';
import { payUntil } from '../bank/unpaid';
import type { SeededName } from '../identity/seeds';
import { DAY, midnight, ZONE } from '../frame/workingDays';
import { noticesOf, wordsOf } from '../notifications/notify';
import { ask, tokenOf } from '../testing';
import { PROPERTIES, propertyOf } from './properties';
import { payInstallment } from './installments';
import { openPackage } from './packages';
import { interestAt, isPaidUp, packageOf, packagesOf, paidAmountOf, stateOf } from './records';
import { declareSent } from './transfers';
import {
  cancelBuyRequest,
  cancelSellRequest,
  createBuyRequest,
  createSellRequest,
  sellShares,
} from './trading';
import { realEstateAssets } from './values';

const start = () => {
  // At noon no month ends, which would bring other news.
  const backend = createBackend({ begins: midnight(Date.now()) + DAY / 2 });
  const { store, control } = backend;
  backend.store.catchUp();
  const customer = (name: SeededName) => store.customers.get(seededCustomers[name].id)!;
  /** Every share has one holder, and every dong one place. */
  const balances = () => {
    const { shares, balances: all } = control.realEstate.books();
    for (const one of shares) expect(one.held).toBe(one.shares);
    expect(Object.values(all).reduce((sum, balance) => sum + balance, 0)).toBe(0);
    return all;
  };
  const offer = () =>
    stateOf(store).sellRequests.find(({ status, sharesLeft }) => status === 'started' && sharesLeft > 3)!;
  const buy = (shares: number, { id: sell_request, price } = offer(), name: SeededName = 'verified') =>
    createBuyRequest(store, customer(name), { sell_request, num_of_shares: shares, price });
  return { backend, store, control, customer, balances, offer, buy };
};

test('a buyer takes shares, pays them by a transfer with or without "QR", and holds a package with open instalments', () => {
  const { store, control, customer, balances, offer, buy } = start();
  const wanted = offer();
  const left = wanted.sharesLeft;
  const request = buy(2);
  expect(wanted.sharesLeft).toBe(left - 2);
  const { amount, content } = stateOf(store).bills.at(-1)!;
  expect(amount).toBe(2 * wanted.price);
  const transfer = { accountNumber: '12010009876543', amount, content: `QR${content} chuyen tien` };
  expect(control.bank.creditTransfer(transfer).paid).toBe(request.billId);
  const [bought] = packagesOf(store, customer('verified').id);
  expect(bought).toMatchObject({ shares: 2, propertyId: PROPERTIES[0]!.id });
  expect(bought!.installments.filter(({ paidAt }) => !paidAt)).toHaveLength(2);
  expect(paidAmountOf(bought!)).toBe(amount);
  expect(customer('verified')).toMatchObject({ status: 'invested', invested_status: { real_estate: true } });
  balances();
});

test('before they buy, customers read when each instalment is due, and what the profit goes by', async () => {
  const { backend, store, offer } = start();
  const wanted = offer();
  const page = await backend.fetch(new Request(`http://localhost/trading/buy/${wanted.id}`));
  const html = await page.text();
  const toCome = packageOf(store, wanted)!.installments.filter(({ paidAt }) => !paidAt);
  expect(toCome).toHaveLength(2);
  for (const { at } of toCome) {
    const day = new Date(at + ZONE).toISOString().slice(0, 10).split('-').toReversed().join('/');
    expect(html).toContain(`Góp đến hạn ngày ${day}`);
  }
  const { price } = propertyOf(packageOf(store, wanted)!);
  expect(wanted.price).not.toBe(price);
  expect(html).toMatch(
    new RegExp(`Giá gốc mỗi cổ phần.*${price.toLocaleString('en-US')}.*trên giá gốc`, 's'),
  );
});

test('shares that are not there, one’s own or taken already are refused; an unpaid request frees its shares', () => {
  const { store, control, customer, balances, offer, buy } = start();
  const wanted = offer();
  const left = wanted.sharesLeft;
  expect(() => buy(left + 1)).toThrow('shares_not_left');
  expect(() => buy(1, { ...wanted, price: 1 })).toThrow('price_changed');
  const request = buy(3);
  expect(() => buy(1)).toThrow('buy_request_open');
  expect(() => cancelBuyRequest(store, customer('invested'), request.id)).toThrow('request_not_cancellable');
  cancelBuyRequest(store, customer('verified'), request.id);
  const second = buy(1, wanted);
  control.clock.advance({ hours: 25 });
  expect([second.status, wanted.sharesLeft]).toEqual(['expired', left]);
  expect(() => declareSent(store, customer('verified'), second.billId)).toThrow('order_cancelled');

  const [one] = packagesOf(store, customer('shareholder').id);
  const wish = { investment_package: one!.id, num_of_shares: 1, price: 15_000_000 };
  expect(() => createSellRequest(store, customer('verified'), wish)).toThrow('package_not_found');
  const own = createSellRequest(store, customer('shareholder'), { ...wish, num_of_shares: one!.shares });
  expect(() => createSellRequest(store, customer('shareholder'), wish)).toThrow('shares_on_sale');
  expect(() => buy(1, own, 'shareholder')).toThrow('own_sell_request');
  balances();
});

test('who has reported the transfer keeps the shares until banks have had a working day for it', () => {
  const { store, control, customer, buy } = start();
  control.outside.hold({ actor: 'transfers' });
  const request = buy(1);
  declareSent(store, customer('verified'), request.billId);
  const end = payUntil(request.createdAt, store.clock.now());
  control.clock.advance({ seconds: (end - store.clock.now()) / 1000 - 1 });
  expect(request.status).toBe('accepted');
  control.clock.advance({ seconds: 1 });
  expect(request.status).toBe('expired');
});

test('money that was sent before a request was cancelled goes back', () => {
  const { backend, store, control, customer, balances, buy } = start();
  const request = buy(1);
  const { amount } = stateOf(store).bills.at(-1)!;
  stateOf(store).bills.at(-1)!.sentAt = store.clock.now();
  control.clock.advance({ seconds: 1 });
  cancelBuyRequest(store, customer('verified'), request.id);
  control.clock.advance({ seconds: 10 });
  expect(stateOf(store).bills.at(-1)).toMatchObject({ amount, refundedAt: expect.any(Number) });
  expect(packagesOf(store, customer('verified').id)).toEqual([]);
  expect(backend.store.holdingsOf(customer('verified').id)).toBe(0);
  balances();
});

test('buyers take an offer part by part, and 97 % of its price go to the bank; a cancelled one sells nothing more', () => {
  const { store, control, customer, balances } = start();
  const seller = customer('shareholder');
  const [one] = packagesOf(store, seller.id);
  const { id: investment_package, shares } = one!;
  const earned = interestAt({ ...one!, shares: 1 }, propertyOf(one!).profit, store.clock.now());
  const offer = createSellRequest(store, seller, { investment_package, num_of_shares: 2, price: 10_500_000 });
  control.clock.advance({ seconds: 21 });
  expect(offer).toMatchObject({ status: 'started', sharesLeft: 1 });
  control.clock.advance({ seconds: 21 });
  expect(offer).toMatchObject({ status: 'ended', sharesLeft: 0 });
  expect(one!.shares).toBe(shares - 2);
  control.clock.advance({ seconds: 6 });
  expect(balances()[`real-estate-sold:${seller.id}`]).toBe(0);
  expect(statement(store)[0]).toMatchObject({
    customerId: seller.id,
    amount: 21_000_000 * 0.97 + earned * 2,
  });
  const other = createSellRequest(store, seller, { investment_package, num_of_shares: 1, price: 10_500_000 });
  cancelSellRequest(store, seller, other.id);
  control.clock.advance({ minutes: 5 });
  expect(other).toMatchObject({ status: 'cancelled', sharesLeft: 1 });
  const dear = createSellRequest(store, seller, { investment_package, num_of_shares: 1, price: 90_000_000 });
  control.clock.advance({ days: 31 });
  expect(dear).toMatchObject({ status: 'expired', sharesLeft: 1 });
  expect(noticesOf(store, seller.id).map(({ news }) => news)).toContain('real_estate_unsold');
  balances();
});

test('what customers ask of each other makes nobody else pay', () => {
  const { store, control, customer, balances, buy } = start();
  const [seller, friend] = [customer('shareholder'), customer('verified')];
  const one = packagesOf(store, seller.id).find((each) => !isPaidUp(each))!;
  const wish = { investment_package: one.id, num_of_shares: 1 };
  const paid = paidAmountOf(one) / one.shares;
  expect(() => createSellRequest(store, seller, { ...wish, price: paid - 1 })).toThrow('price_below_paid');
  const dear = createSellRequest(store, seller, { ...wish, price: 400_000_000 });
  buy(1, dear);
  const { amount, content } = stateOf(store).bills.at(-1)!;
  control.bank.creditTransfer({ accountNumber: '12010009876543', amount, content });
  const [bought] = packagesOf(store, friend.id);
  expect([paidAmountOf(bought!), store.holdingsOf(friend.id)]).toEqual([400_000_000, paid]);
  control.clock.advance({ days: 100 });
  const { profit } = propertyOf(one);
  expect(realEstateAssets(store, friend.id).interest).toBe(Math.round((paid * profit * 100) / 365));
  const again = createSellRequest(store, friend, {
    investment_package: bought!.id,
    num_of_shares: 1,
    price: 400_000_000,
  });
  control.clock.advance({ minutes: 5 });
  expect(again.sharesLeft).toBe(1);
  balances();
});

test('who buys from the people and sells to them gains nothing, whatever is still to be paid', () => {
  const { store, control, customer } = start();
  const holder = customer('shareholder');
  const one = packagesOf(store, holder.id).find((each) => !isPaidUp(each))!;
  const { price } = stateOf(store).sellRequests.find(
    (each) => packageOf(store, each)!.propertyId === one.propertyId,
  )!;
  const wish = { investment_package: one.id, num_of_shares: 1 };
  const sell = (asked: number) => {
    const offer = createSellRequest(store, holder, { ...wish, price: asked });
    control.clock.advance({ seconds: 21 });
    if (offer.sharesLeft) cancelSellRequest(store, holder, offer.id);
    return offer.status;
  };
  expect([sell(price + 1), sell(price)]).toEqual(['cancelled', 'ended']);
  // An instalment falls due that this holder doesn't pay: the shares bring no more for it.
  const due = one.installments.find(({ paidAt }) => !paidAt)!;
  control.clock.advance({ seconds: (due.at + 31 * DAY - store.clock.now()) / 1000 });
  const offered = stateOf(store).sellRequests.findLast(
    (each) => packageOf(store, each)!.propertyId === one.propertyId && each.status === 'started',
  )!;
  expect(offered.price).toBe(price + due.perShare);
  expect([sell(offered.price), sell(price)]).toEqual(['cancelled', 'ended']);
});

test('what a seller without a bank account gets waits for one, and the seller is told so', () => {
  const { store, control, customer, balances } = start();
  const seller = customer('shareholder');
  const bank = seller.bank_info;
  seller.bank_info = null;
  const [one] = packagesOf(store, seller.id);
  const earned = interestAt({ ...one!, shares: 1 }, propertyOf(one!).profit, store.clock.now());
  createSellRequest(store, seller, { investment_package: one!.id, num_of_shares: 1, price: 10_000_000 });
  control.clock.advance({ minutes: 2 });
  const [sold, profit] = noticesOf(store, seller.id).map(({ news }) => news);
  expect([sold, profit]).toEqual(['real_estate_sold_unpaid', 'real_estate_profit_unpaid']);
  expect(balances()[`real-estate-sold:${seller.id}`]).toBe(9_700_000 + earned);
  const before = realEstateAssets(store, seller.id).balance;
  seller.bank_info = bank;
  control.clock.advance({ seconds: 6 });
  expect(balances()[`real-estate-sold:${seller.id}`]).toBe(0);
  expect(before - realEstateAssets(store, seller.id).balance).toBe(9_700_000 + earned);
});

test('a holder is told once, a week ahead, what has to be paid, and once more when it is overdue', () => {
  const { store, control, customer } = start();
  const holder = customer('shareholder');
  const [open] = packagesOf(store, holder.id).flatMap(({ installments }) =>
    installments.filter(({ paidAt }) => !paidAt),
  );
  const told = () => noticesOf(store, holder.id).filter(({ news }) => news === 'real_estate_due').length;
  const days = Math.floor((open!.at - store.clock.now()) / DAY);
  control.clock.advance({ days: days - 8 });
  const before = told();
  control.clock.advance({ days: 2 });
  const after = told();
  expect(after).toBeGreaterThan(before);
  control.clock.advance({ days: 1 });
  expect(told()).toBe(after);

  const toldLate = () => noticesOf(store, holder.id).filter(({ news }) => news === 'real_estate_overdue');
  control.clock.advance({ seconds: (midnight(open!.at) + DAY - 1000 - store.clock.now()) / 1000 });
  expect(toldLate()).toEqual([]);
  control.clock.advance({ days: 1 });
  control.clock.advance({ days: 1 });
  const names = toldLate().map((notice) => wordsOf(notice, 'vi').heading);
  expect(names.toSorted()).toEqual([
    'Khoản quá hạn cho Căn hộ Vườn Sen',
    'Khoản quá hạn cho Căn hộ Đồi Thông',
  ]);
});

test('who hears only afterwards that something was due is not reminded of it, too', () => {
  const { store, customer } = start();
  const holder = customer('shareholder');
  const dues = packagesOf(store, holder.id).flatMap(({ installments }) => installments);
  const missed = dues.find(({ paidAt }) => !paidAt)!;
  Object.assign(missed, { at: store.clock.now() - 2 * DAY, toldAt: undefined });
  store.catchUp();
  const told = noticesOf(store, holder.id);
  expect(told.some(({ news }) => news === 'real_estate_overdue')).toBe(true);
  store.catchUp();
  expect(noticesOf(store, holder.id)).toHaveLength(told.length);
});

test('who offers shares reads what comes before their instalment', () => {
  const { store, control, customer } = start();
  const holder = customer('shareholder');
  const one = packagesOf(store, holder.id).find((each) => !isPaidUp(each))!;
  const { at } = one.installments.find(({ paidAt }) => !paidAt)!;
  control.clock.advance({ days: Math.floor((at - store.clock.now()) / DAY) - 8 });
  const price = 900_000_000;
  const offer = createSellRequest(store, holder, { investment_package: one.id, num_of_shares: 1, price });
  control.clock.advance({ days: 2 });
  expect(offer.status).toBe('started');
  expect(noticesOf(store, holder.id).map(({ news }) => news)).toContain('real_estate_due_on_sale');
});

test('an instalment is paid once, partly by the reward, however often it was asked for', () => {
  const { store, control, customer, balances } = start();
  const holder = customer('shareholder');
  const one = packagesOf(store, holder.id).find(({ installments }) =>
    installments.some(({ paidAt }) => !paidAt),
  )!;
  const due = one.installments.find(({ paidAt }) => !paidAt)!;
  const fee = one.fees.find(({ paidAt }) => !paidAt)!;
  const reward = balances()[`reward:${holder.id}`]!;
  const wish = { id: one.id, schedule_id: due.id, use_reward: true };
  payInstallment(store, holder, wish);
  payInstallment(store, holder, { ...wish, management_fee_schedule_id: fee.id });
  const bills = stateOf(store).bills.slice(-2);
  expect(bills.map(({ rewardAmount }) => rewardAmount)).toEqual([reward, reward]);
  expect(balances()[`reward:${holder.id}`]).toBe(0);
  const sale = { investment_package: one.id, num_of_shares: 1, price: 12_000_000 };
  control.clock.advance({ seconds: 56 });
  expect(() => createSellRequest(store, holder, sale)).toThrow('package_payment_open');
  control.clock.advance({ seconds: 5 });
  expect([due.paidAt, fee.paidAt]).toEqual([expect.any(Number), expect.any(Number)]);
  expect(() => payInstallment(store, holder, wish)).toThrow('installment_paid');
  balances();
});

test.each([
  ['the same day in Vietnam, also in its first hours', '2026-03-01T00:30', '03-01 03-01 03-01 03-01 03-01'],
  ['the last of February, from a leap day', '2024-02-29T12:00', '02-28 02-28 02-28 02-29 02-28'],
])('what is due each year is due on %s', (_, bought, expected) => {
  const { store, customer } = start();
  const [property] = PROPERTIES;
  const soldAt = Date.parse(`${bought}+07:00`);
  const { fees } = openPackage(store, {
    property: property!,
    ownerId: customer('shareholder').id,
    shares: 1,
    soldAt,
  });
  const days = fees.map(({ at }) => new Date(at + ZONE).toISOString().slice(5, 10));
  expect(days.join(' ')).toBe(expected);
});

test('an instalment that is overdue earns nothing until it is paid', () => {
  const { store, control, customer } = start();
  const holder = customer('shareholder');
  const one = packagesOf(store, holder.id).find(({ installments }) =>
    installments.some(({ paidAt }) => !paidAt),
  )!;
  const due = one.installments.find(({ paidAt }) => !paidAt)!;
  const earned = () => interestAt(one, 0.1, store.clock.now());
  const before = earned();
  control.clock.advance({ days: 100 });
  expect(earned() - before).toBeCloseTo((paidAmountOf(one) * 0.1 * 100) / 365, -1);
  const unpaid = earned();
  payInstallment(store, holder, { id: one.id, schedule_id: due.id });
  control.clock.advance({ seconds: 61 });
  expect(earned()).toBe(unpaid);
});

test('a reward that pays all is still told with the answer, and settles the fee right after', async () => {
  const { backend, store, customer, balances } = start();
  const holder = customer('shareholder');
  const one = packagesOf(store, holder.id).find(({ fees }) => fees.some(({ paidAt }) => !paidAt))!;
  const fee = one.fees.find(({ paidAt }) => !paidAt)!;
  const token = await tokenOf(backend, 'shareholder');
  const { data } = await ask(
    backend,
    `mutation { pay_installment(input: { id: "${one.id}", management_fee_schedule_id: "${fee.id}", use_reward: true }) {
      prefix_package_id transactions { status amount reward_amount } } }`,
    { token },
  );
  const [made] = data.pay_installment.transactions;
  expect(made).toMatchObject({ status: 'NEW', reward_amount: made.amount });
  store.catchUp();
  expect(fee.paidAt).toEqual(expect.any(Number));
  balances();
});

test('a package says which property it is of, in English, too', async () => {
  const { backend } = start();
  const token = await tokenOf(backend, 'shareholder');
  const { data } = await ask(
    backend,
    '{ investment_packages(input: {}) { docs { offer { property { name } } } } }',
    { token, headers: { 'accept-language': 'en' } },
  );
  const names = data.investment_packages.docs.map(({ offer }: any) => offer.property.name);
  expect(names.toSorted()).toEqual(['Vườn Sen Apartment', 'Đồi Thông Apartment']);
});

test('others read what somebody sells, and not how much they have', async () => {
  const { backend, offer } = start();
  const { data } = await ask(
    backend,
    `{ sell_request(input: { id: "${offer().id}" }) {
      num_of_shares investment_package { amount paid_amount num_of_shares offer { property { name } } } } }`,
    { token: await tokenOf(backend, 'verified') },
  );
  expect(data.sell_request).toEqual({
    num_of_shares: offer().shares,
    investment_package: {
      amount: null,
      paid_amount: null,
      num_of_shares: null,
      offer: { property: { name: expect.any(String) } },
    },
  });
});

test('the promised profit is paid when the promise ends, once, and at the rate that the property names', () => {
  const { store, control, customer, balances } = start();
  const holder = customer('shareholder');
  const one = packagesOf(store, holder.id).find(({ installments }) => installments.length === 1)!;
  const { profit, price } = propertyOf(one);
  const years = (one.endsAt - one.createdAt) / (365 * DAY);
  const received = () =>
    one.transactions
      .filter(({ description }) => description === 'receive_profit')
      .map(({ amount }) => amount);
  store.clock.advance(one.endsAt - 1000 - store.clock.now());
  store.catchUp();
  expect(received()).toEqual([]);
  control.clock.advance({ seconds: 1 });
  control.clock.advance({ days: 400 });
  const [amount] = received();
  expect(received()).toHaveLength(1);
  expect(amount).toBeCloseTo(price * one.shares * profit * years, -4);
  expect(statement(store).some((entry) => entry.customerId === holder.id && entry.amount >= amount!)).toBe(
    true,
  );
  expect(noticesOf(store, holder.id).map(({ news }) => news)).toContain('real_estate_profit');
  expect(realEstateAssets(store, holder.id).interest).toBe(0);
  balances();
});

test('a yearly fee that is overdue stays due in a sale, all of it', () => {
  const { store, control, customer, balances } = start();
  const holder = customer('shareholder');
  const one = packagesOf(store, holder.id).find(({ installments }) => installments.length === 1)!;
  const [fee] = one.fees;
  store.clock.advance(fee!.at + DAY - store.clock.now());
  store.catchUp();
  const { shares } = one;
  const feesBefore = balances().fees ?? 0;
  const sale = { investment_package: one.id, num_of_shares: shares, price: 10_000_000 };
  createSellRequest(store, holder, sale);
  payInstallment(store, holder, { id: one.id, management_fee_schedule_id: fee!.id });
  expect(() => payInstallment(store, holder, { id: one.id, schedule_id: one.installments[0]!.id })).toThrow();
  control.clock.advance({ seconds: 21 });
  const sold = shares - one.shares;
  expect(sold).toBeGreaterThan(0);
  control.outside.hold({ actor: 'property buyers' });
  control.clock.advance({ minutes: 1 });
  expect(fee!.paidAt).toEqual(expect.any(Number));
  // The yearly fee of all shares, once, and one per cent of what was sold.
  expect(balances().fees! - feesBefore).toBe(Math.round(fee!.perShare * shares) + sold * 100_000);
  const [bought] = stateOf(store).packages.slice(-1);
  expect(bought!.fees.every(({ at }) => at > store.clock.now())).toBe(true);
});

test.each([false, true])(
  'the last share pays the fee that is overdue, once, also when a transfer is on its way: %p',
  (isAsked) => {
    const { store, control, customer, balances } = start();
    const holder = customer('shareholder');
    const one = packagesOf(store, holder.id).find(({ installments }) => installments.length === 1)!;
    const [fee] = one.fees;
    store.clock.advance(fee!.at + DAY - store.clock.now());
    store.catchUp();
    const { shares } = one;
    const feesBefore = balances().fees ?? 0;
    control.outside.hold({ actor: 'property buyers' });
    const sale = { investment_package: one.id, num_of_shares: shares, price: 10_000_000 };
    const request = createSellRequest(store, holder, sale);
    if (isAsked) payInstallment(store, holder, { id: one.id, management_fee_schedule_id: fee!.id });
    sellShares(store, request, { buyerId: 'somebody', shares, from: 'outside' });
    expect(one.shares).toBe(0);
    expect(fee!.paidAt).toEqual(expect.any(Number));
    control.clock.advance({ minutes: 2 });
    expect(balances().fees! - feesBefore).toBe(Math.round(fee!.perShare * shares) + shares * 100_000);
  },
);

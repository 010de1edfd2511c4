/*
 * Fills a store with referrals at several stages, all brought by the seeded investing customer.
 * Each friend in the table becomes a customer on an earlier day, takes that customer's code and,
 * where the table gives a day for it, invests later. The store's clock is turned back for each of
 * these steps and forward again, so the records carry past times. Rewards are settled once, after
 * the last friend, with the clock at the present again.
 */
import type { Store } from '../frame/store.ts';
import { DAY } from '../frame/workingDays.ts';
import { createCustomer } from '../identity/accounts.ts';
import { approvedKyc, seededCustomers } from '../identity/seeds.ts';
import { createOrder, payOrder } from '../savings/orders.ts';
import { FLEXIBLE_OFFER } from '../savings/products.ts';
import { applyCode } from './codes.ts';
import { failReferral, settleRewards } from './referrals.ts';

/** Whom the investing customer has brought. They can't sign in. */
const FRIENDS = [
  { name: 'Ngô Thanh Hằng', phone: '0901234601', joined: 15, invested: 12 },
  { name: 'Đỗ Minh Quân', phone: '0901234602', joined: 6, invested: 3 },
  { name: 'Trịnh Bảo Ngọc', phone: '0901234603', joined: 2 },
  {
    name: 'Phan Văn Kiên',
    phone: '0901234604',
    joined: 30,
    note: 'Tài khoản trùng thông tin với một tài khoản đã có.',
  },
];

/**
 * Counts back from the present: with `joined: 15` and `invested: 12` the order is made three days
 * after the customer. The result is kept so that the clock can go forward before it is returned.
 */
const daysAgo = <Result>(store: Store, days: number, act: () => Result) => {
  store.clock.advance(-days * DAY);
  const result = act();
  store.clock.advance(days * DAY);
  return result;
};

const invite = (store: Store, { name, phone, joined, invested, note }: (typeof FRIENDS)[number]) => {
  const friend = daysAgo(store, joined, () => {
    const customer = createCustomer(store, {
      id: `customer-${phone}`,
      phone,
      first_name: name.split(' ').at(-1),
      last_name: name.split(' ').slice(0, -1).join(' '),
      verified_phone: true,
      confirm_contract: true,
      kyc: approvedKyc(name, `079192${phone.slice(-6)}`),
    });
    // The referrer's phone number serves as the code.
    applyCode(store, customer, seededCustomers.invested.phone);
    return customer;
  });
  // The clock is at the present again here, so the failure comes after the joining.
  if (note) failReferral(store, friend.id, note);
  if (invested === undefined) return;
  daysAgo(store, invested, () => {
    const order = createOrder(store, friend, {
      kind: 'fs',
      productPid: FLEXIBLE_OFFER.id,
      amount: 2_000_000,
    });
    payOrder(store, friend, order, order.content);
  });
};

export const seedReferrals = (store: Store) => {
  for (const friend of FRIENDS) invite(store, friend);
  settleRewards(store);
};

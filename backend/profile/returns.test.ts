/*
 * Follows somebody who leaves and signs up again with the same identity card. Until the new
 * account is verified it is treated as a new customer's, with gift, first rate and referral; then
 * the card is recognised and these are taken back or refused. comeBack plays the first part and
 * hands over verify, so each test decides what happens before the card is known. What was already
 * spent becomes a debt, which the tests read from the amounts of later payouts.
 */
import { createBackend, seededCustomers } from '..';
import { payOut, statement } from '../bank/statement';
import { createCustomer } from '../identity/accounts';
import { rememberCard } from '../identity/former';
import { signIn } from '../identity/sessions';
import { OUTSIDE, readBooks } from '../ledger/ledger';
import { noticesOf } from '../notifications/notify';
import { applyCode } from '../referral/codes';
import { referralsBy } from '../referral/referrals';
import { createOrder, payOrder } from '../savings/orders';
import { isForFirstSavings } from '../savings/products';
import { termAccountsOf } from '../savings/term';
import { openOwnAccount, stepsFor } from '../stocks/gifts/rewards';
import { ask } from '../testing';
import { earnPoints, pointsOf } from '../tiers/points';
import { setTier } from '../tiers/ranks';
import { deactivate } from './accounts';

/** Somebody who has had all that new customers are given leaves, and has another account. */
const comeBack = () => {
  const { store, control, fetch } = createBackend();
  const before = store.customers.get(seededCustomers.verified.id)!;
  const referrer = store.customers.get(seededCustomers.invested.id)!;
  // Taken before deactivate empties the old customer; verify puts the same card on the new
  // account.
  const { kyc } = before;
  openOwnAccount(store, before);
  earnPoints(store, before.id, 50_000_000, store.clock.now());
  // What was saved is at the bank again.
  before.invested_status.savings = true;
  deactivate(store, before);

  // Without a card yet, so nothing links this customer to the old account and the gifts below are
  // given.
  const customer = createCustomer(store, { phone: '0912000666', verified_phone: true });
  applyCode(store, customer, referrer.phone!);
  openOwnAccount(store, customer);
  // The card alone does nothing. The catch-up after it runs recogniseReturns, which compares it
  // with the remembered ones.
  const verify = () => {
    Object.assign(customer, { kyc, confirm_contract: true });
    store.catchUp();
  };
  // A customer without any reward entry has no balance in the books, which counts as 0.
  const reward = () => readBooks(store).balances[`reward:${customer.id}`] ?? 0;
  const news = () => noticesOf(store, customer.id).map((notice) => notice.news);
  return { store, control, fetch, customer, referrer, verify, reward, news };
};

test('who comes back with the same card is no new customer', () => {
  const { store, control, customer, referrer, verify, reward, news } = comeBack();
  expect(reward()).toBe(10_000);
  verify();
  expect([reward(), news()[0], stepsFor(store, customer)]).toEqual([
    0,
    'gift_taken_back',
    ['FRS_DEPOSIT', 'BUY_FRS_STOCK'],
  ]);
  earnPoints(store, customer.id, 50_010_000, store.clock.now());
  expect(pointsOf(store, customer.id)).toBe(1);
  const wish = { kind: 'ts', amount: 1_000_000 } as const;
  // The first-savings product is refused, while the plain one for the same three months goes
  // through below.
  expect(() => createOrder(store, customer, { ...wish, productPid: 'ts-3m-first' })).toThrow(
    'first_savings_once',
  );
  const order = createOrder(store, customer, { ...wish, productPid: 'ts-3m' });
  payOrder(store, customer, order, order.content);
  control.clock.advance({ days: 40 });
  // Forty days after a paid order the referral stands as failed and the reward is still 0, so the
  // new savings earn nobody a referral gift.
  const [referral] = referralsBy(store, referrer.id);
  expect([referral?.referee, referral?.failedAt, reward()]).toEqual([customer, expect.any(Number), 0]);
});

test('who comes back is shown no offer that they would be refused', async () => {
  const { store, fetch, customer, referrer, verify } = comeBack();
  setTier(store, customer.id, 'diamond', true);
  const token = signIn(store, customer, {}).access_token;
  // Three signs of being new: the number of first-savings products on offer, the state of the
  // challenge, and whether the tier has its special offer.
  const read = async () => {
    const question =
      '{ ts_products { docs { pid } } me { completed_challenge } vo_user_tier { tier { tierBenefit { fsProductSpecialOffer { id } } } } }';
    const { data } = await ask({ fetch }, question, { token });
    const pids: string[] = data.ts_products.docs.map(({ pid }: { pid: string }) => pid);
    const { fsProductSpecialOffer } = data.vo_user_tier.tier.tierBenefit;
    return [pids.filter(isForFirstSavings).length, data.me.completed_challenge, !!fsProductSpecialOffer];
  };
  expect(await read()).toEqual([3, null, true]);
  verify();
  expect(await read()).toEqual([0, false, false]);
  // Clears the code that comeBack applied, so that the refusal comes from having returned and not
  // from having a code already.
  customer.referred_code = null;
  expect(() => applyCode(store, customer, referrer.phone!)).toThrow('referral_code_for_new_customers');
});

test('what was had twice before the card was known is taken back, also when it is spent', () => {
  const { store, customer, verify, reward, news } = comeBack();
  // rewardAmount spends the gift of 10,000 before the card is known, so it can no longer simply be
  // taken from the reward balance.
  const wish = { kind: 'ts', productPid: 'ts-3m-first', amount: 1_000_000, rewardAmount: 10_000 } as const;
  const order = createOrder(store, customer, wish);
  payOrder(store, customer, order, order.content);
  customer.confirm_contract = true;
  verify();
  // The running order drops to 0.055, the rate without the first-savings extra.
  expect([order.interestRate, reward()]).toEqual([0.055, 0]);
  expect(termAccountsOf(store, customer.id).every(({ interestRate }) => interestRate === 0.055)).toBe(true);
  expect(news().slice(0, 2).toSorted()).toEqual(['first_rate_ended', 'gift_taken_back']);
  // The debt is the spent 10,000. The first payout of 4,000 is held back whole, and the remaining
  // 6,000 comes off the second, which pays 94,000. The statement lists the latest first.
  for (const amount of [4_000, 100_000])
    payOut(store, { from: OUTSIDE, customerId: customer.id, amount, code: 'A1' });
  expect(
    statement(store)
      .slice(0, 2)
      .map(({ amount }) => amount),
  ).toEqual([94_000, 0]);
});

test('a first rate that was paid to its end is taken back, and a gift that ran out is not', () => {
  const { store, control, customer, verify, news } = comeBack();
  const order = createOrder(store, customer, { kind: 'ts', productPid: 'ts-3m-first', amount: 100_000_000 });
  customer.confirm_contract = true;
  payOrder(store, customer, order, order.content);
  // Long enough for the three months to end, so the higher interest has been paid and can only be
  // claimed back as a debt.
  control.clock.advance({ days: 100 });
  verify();
  expect(news()[0]).toBe('gift_taken_back');
  // What was earned stays in the history as it was paid.
  expect([order, ...termAccountsOf(store, customer.id)].map(({ interestRate }) => interestRate)).toEqual([
    0.08, 0.08,
  ]);
  // Pays out and returns what really reached the bank, which is the newest line of the statement.
  const received = ({ id: customerId }: typeof customer, amount: number) => {
    payOut(store, { from: OUTSIDE, customerId, amount, code: 'A1' });
    return statement(store)[0]!.amount;
  };
  // Whoever leaves with a debt has it when they come back.
  expect([received(customer, 500_000), news()[0]]).toEqual([0, 'gift_paid_back']);
  // Remembers the card together with what is still owed, as leaving would, without ending the
  // account.
  rememberCard(store, customer);
  const next = createCustomer(store, { phone: '0912000667', verified_phone: true, kyc: customer.kyc });
  customer.kyc = null;
  // 500,000 was held back from the first account and 85,617 was left, so the debt was 585,617 in
  // all. The next account pays the rest and receives 14,383; after that payouts arrive in full.
  expect(received(next, 100_000)).toBe(100_000 - 85_617);
  expect(received(next, 100_000)).toBe(100_000);
});

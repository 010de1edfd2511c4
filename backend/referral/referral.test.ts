import { createBackend, seededCustomers } from '../index';
import { changePhone, createCustomer, forgetCustomer } from '../identity/accounts';
import { approvedKyc } from '../identity/seeds';
import { OUTSIDE } from '../ledger/ledger';
import { noticesOf, wordsOf } from '../notifications/notify';
import { deactivate } from '../profile/accounts';
import { createOrder, payOrder } from '../savings/orders';
import { FLEXIBLE_OFFER } from '../savings/products';
import { payIntoFlexible } from '../savings/term';
import { ask, tokenOf } from '../testing';
import { applyCode, whyInvalid } from './codes';
import { nextRefereeReward, referralsBy } from './referrals';
import { rewardTransactions, toReferral, toReferralDetail } from './views';

const begin = () => {
  const { store, control } = createBackend();
  const referrer = store.customers.get(seededCustomers.verified.id)!;
  const friend = createCustomer(store, {
    phone: '0912000333',
    verified_phone: true,
    confirm_contract: true,
    kyc: approvedKyc('Ngô Thanh Hằng', '079192000333'),
  });
  const invest = () => {
    const order = createOrder(store, friend, {
      kind: 'fs',
      productPid: FLEXIBLE_OFFER.id,
      amount: 1_000_000,
    });
    payOrder(store, friend, order, order.content);
  };
  const seen = () => {
    store.catchUp();
    return referralsBy(store, referrer.id).map(toReferral)[0];
  };
  const rewards = () => [referrer, friend].map((one) => one.user_credits[0]?.reward_balance ?? 0);
  const news = () => noticesOf(store, referrer.id).map((notice) => notice.news);
  return { store, control, referrer, friend, invest, seen, rewards, news };
};

test('a friend earns both a reward once the first investment has stood for a week', () => {
  const { store, control, referrer, friend, invest, seen, rewards, news } = begin();
  applyCode(store, friend, referrer.referral_code);
  expect(seen()).toMatchObject({ status: 'NEW', totalRewardsAmount: 0 });
  expect(nextRefereeReward(store, friend.id)).toMatchObject({ referrer, amount: 50_000 });

  invest();
  expect(seen()?.status).toBe('PENDING');
  control.clock.advance({ days: 8 });
  expect(seen()).toMatchObject({ status: 'PARTIAL_FULFILLED', totalRewardsAmount: 50_000 });
  expect(rewards()).toEqual([50_000, 50_000]);
  control.clock.advance({ days: 30 });
  expect(seen()?.status).toBe('FULFILLED');
  expect(rewards()).toEqual([100_000, 50_000]);

  control.clock.advance({ days: 81 });
  expect(news()).not.toContain('reward_ends');
  control.clock.advance({ days: 1 });
  expect(rewards()).toEqual([100_000, 0]);
  control.clock.advance({ days: 7 });
  seen();
  expect(rewards()).toEqual([0, 0]);
  expect(news().slice(0, 2)).toEqual(['reward_ended', 'reward_ends']);
  expect(rewardTransactions(store, referrer).map(({ description }) => description)).toEqual([
    'reclaim_reward',
    'referral_reward',
    'referral_reward',
  ]);
});

test('money that a friend moves into flexible savings counts as the first savings, too', () => {
  const { store, control, referrer, friend, seen, rewards } = begin();
  applyCode(store, friend, referrer.phone!);
  const money = { from: OUTSIDE, amount: 1_000_000, at: store.clock.now() };
  payIntoFlexible(store, { customerId: friend.id, code: 'FUND' }, money);
  expect(seen()?.status).toBe('PENDING');
  control.clock.advance({ days: 7 });
  expect(rewards()).toEqual([50_000, 50_000]);
});

test('a reward that an unpaid order gives back after its end is taken back then, not before', () => {
  const { store, control, friend } = begin();
  const amount = 50_000;
  control.savings.grantReward({ customerId: friend.id, amount });
  control.clock.advance({ days: 89, hours: 12 });
  const wish = {
    kind: 'fs',
    productPid: FLEXIBLE_OFFER.id,
    amount: 1_000_000,
    rewardAmount: amount,
  } as const;
  createOrder(store, friend, wish);
  control.clock.advance({ days: 1 });
  const [taken, returned] = rewardTransactions(store, friend);
  expect([taken?.description, returned?.description]).toEqual(['reclaim_reward', 'refund_reward']);
  expect(taken?.created_at).toBe(control.clock.now());
});

test('a friend counts once verified, and with what a first deposit takes', () => {
  const { store, control, referrer, friend, seen, rewards } = begin();
  const { kyc } = friend;
  friend.kyc = null;
  applyCode(store, friend, referrer.phone!);
  const save = (amount: number) => {
    const money = { from: OUTSIDE, amount, at: store.clock.now() };
    payIntoFlexible(store, { customerId: friend.id, code: 'FUND' }, money);
    control.clock.advance({ days: 40 });
    return seen()?.status;
  };
  expect(save(200_000)).toBe('NEW');
  friend.kyc = kyc;
  expect(seen()?.status).toBe('PENDING');
  control.clock.advance({ days: 7 });
  expect(rewards()).toEqual([50_000, 50_000]);

  const poor = createCustomer(store, { phone: '0912000444', verified_phone: true, kyc });
  applyCode(store, poor, referrer.phone!);
  payIntoFlexible(
    store,
    { customerId: poor.id, code: 'FUND' },
    { from: OUTSIDE, amount: 1, at: store.clock.now() },
  );
  control.clock.advance({ days: 20 });
  expect(rewards()[0]).toBe(50_000);
});

test('a friend who leaves brings nothing that is still to come', () => {
  const { store, control, referrer, friend, seen, rewards } = begin();
  applyCode(store, friend, referrer.phone!);
  const money = { from: OUTSIDE, amount: 200_000, at: store.clock.now() };
  payIntoFlexible(store, { customerId: friend.id, code: 'FUND' }, money);
  control.clock.advance({ days: 8 });
  expect(rewards()[0]).toBe(50_000);
  forgetCustomer(store, friend);
  control.clock.advance({ days: 60 });
  expect([seen()?.status, rewards()[0]]).toEqual(['PARTIAL_FULFILLED', 50_000]);
});

test('a friend is still rewarded when who brought them has left, whose name nobody keeps', () => {
  const { store, control, referrer, friend, invest, rewards } = begin();
  applyCode(store, friend, referrer.referral_code);
  invest();
  forgetCustomer(store, referrer);
  control.clock.advance({ days: 8 });
  expect(rewards()).toEqual([0, 50_000]);
  const told = noticesOf(store, friend.id).find(({ news }) => news === 'friend_reward')!;
  expect(wordsOf(told, 'vi').content).toContain('bạn và Tài khoản đã xoá');
});

test('a referral that is found invalid earns nothing more', () => {
  const { store, control, referrer, friend, invest, seen, rewards } = begin();
  applyCode(store, friend, referrer.phone!);
  invest();
  control.referral.failReferral({ refereeId: friend.id, notes: 'same person' });
  control.clock.advance({ days: 60 });
  expect(seen()).toMatchObject({ status: 'FAILED', totalRewardsAmount: 0 });
  expect(rewards()).toEqual([0, 0]);
});

test('a friend who can bring nothing any more is said to, also before any savings', () => {
  const { store, control, referrer, friend, seen } = begin();
  const periods = () =>
    toReferralDetail(referralsBy(store, referrer.id)[0]!).rewardPeriods.map(({ status }) => status);
  applyCode(store, friend, referrer.phone!);
  control.referral.failReferral({ refereeId: friend.id, notes: 'same person' });
  expect(periods()).toEqual(['FAILED', 'FAILED']);

  const leaver = createCustomer(store, { phone: '0912000444', verified_phone: true });
  control.clock.advance({ days: 1 });
  applyCode(store, leaver, referrer.phone!);
  expect([seen()?.status, periods()]).toEqual(['NEW', []]);
  deactivate(store, leaver);
  expect([seen()?.status, periods()]).toEqual(['FAILED', ['FAILED', 'FAILED']]);
});

test.each(['referrer', 'friend'] as const)('nobody is rewarded when the %s cheats', (who) => {
  const begun = begin();
  const { store, control, referrer, friend, invest, seen, rewards } = begun;
  applyCode(store, friend, referrer.phone!);
  invest();
  begun[who].status = 'cheating';
  const failed = seen();
  control.clock.advance({ days: 60 });
  expect(seen()).toEqual({ ...failed, status: 'FAILED' });
  expect(rewards()).toEqual([0, 0]);
});

test('only new customers take a code, once, and never their own', () => {
  const { store, referrer, friend, invest } = begin();
  expect(whyInvalid(store, friend, 'nobody')).toBe('USER_NOT_EXISTED');
  expect(whyInvalid(store, friend, '')).toBe('USER_NOT_EXISTED');
  expect(whyInvalid(store, friend, 'constructor')).toBe('USER_NOT_EXISTED');
  const gone = store.customers.get(seededCustomers.new.id)!;
  deactivate(store, gone);
  expect(whyInvalid(store, friend, gone.referral_code)).toBe('USER_NOT_EXISTED');
  expect(whyInvalid(store, friend, friend.phone!)).toBe('NOT_ALLOW_OWN_REFERRAL_CODE');
  applyCode(store, friend, referrer.referral_code);
  expect(() => applyCode(store, friend, 'DOITAC2024')).toThrow('referral_code_already_applied');
  friend.referred_code = null;
  invest();
  expect(() => applyCode(store, friend, referrer.referral_code)).toThrow('referral_code_for_new_customers');
});

test('a code counts however it is typed, and a friend’s picture comes with its whole address', async () => {
  const backend = createBackend();
  const { store } = backend;
  const [referrer, friend] = (['verified', 'new'] as const).map((name) =>
    store.customers.get(seededCustomers[name].id)!,
  );
  expect(whyInvalid(store, friend!, 'doitac2024')).toBeNull();
  applyCode(store, friend!, ` ${referrer!.referral_code.toLowerCase()}`);
  expect(friend!.referred_code).toBe(referrer!.referral_code);
  const { data } = await ask(backend, '{ referrals_v4 { docs { refereeInfo { avatar } } } }', {
    token: await tokenOf(backend, 'verified'),
  });
  expect(data.referrals_v4.docs[0].refereeInfo.avatar).toMatch(/^http:/);
});

test('a friend who has changed the phone number still stands behind the code that it was', async () => {
  const backend = createBackend();
  const { store } = backend;
  const [referrer, friend] = (['verified', 'new'] as const).map((name) =>
    store.customers.get(seededCustomers[name].id)!,
  );
  const { phone } = referrer!;
  applyCode(store, friend!, phone!);
  changePhone(referrer!, '0912000555');
  createCustomer(store, { phone, verified_phone: true, first_name: 'Người lạ' });
  const { data } = await ask(backend, `{ get_referrer(input: { referral_code: "${phone}" }) { name } }`, {
    token: await tokenOf(backend, 'new'),
  });
  expect(data.get_referrer.name).toBe(seededCustomers.verified.name);
});

test('who came by a customer can’t bring them in turn, not by way of friends either', () => {
  const { store, referrer, friend } = begin();
  const third = createCustomer(store, { phone: '0912000444', verified_phone: true });
  applyCode(store, friend, referrer.phone!);
  applyCode(store, third, friend.phone!);
  expect(whyInvalid(store, referrer, friend.phone!)).toBe('NOT_ALLOW_REFEREE_CODE');
  expect(() => applyCode(store, referrer, third.phone!)).toThrow('referral_code_invalid');
});

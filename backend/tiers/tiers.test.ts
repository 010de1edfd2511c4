import { createBackend, seededCustomers } from '..';
import { noticesOf } from '../notifications/notify';
import { createOrder, payOrder } from '../savings/orders';
import { ask, tokenOf } from '../testing';
import type { SeededName } from '../identity/seeds';

const MID_JUNE = '2027-06-16T00:00:00+07:00';

const open = async (name: SeededName = 'verified') => {
  const backend = createBackend({ controls: true });
  const { store, control } = backend;
  const until = (date: string) =>
    control.clock.advance({ seconds: (Date.parse(date) - store.clock.now()) / 1000 });
  // A session does not outlive the days that pass here.
  const send = async (query: string) => ask(backend, query, { token: await tokenOf(backend, name) });
  const { id } = seededCustomers[name];
  const save = (amount: number) => {
    const customer = store.customers.get(id)!;
    payOrder(store, customer, createOrder(store, customer, { kind: 'ts', productPid: 'ts-12m', amount }), '');
  };
  const member = async () => {
    const { vo_user_tier } = (await send('{ vo_user_tier { tier { name } pointAccount { balance } } }')).data;
    return { rank: vo_user_tier.tier.name, points: vo_user_tier.pointAccount.balance };
  };
  const history = async () =>
    (
      await send(`{ vo_point_transactions(input: { page: 1, limit: 20 }) { total docs {
        type pointsAmount description createdAt monthlyAvgAum highestMonthlyAvgAum } } }`)
    ).data.vo_point_transactions;
  const news = async () =>
    (
      await send('{ notifications(input: { filter: { category: "UPDATE" } }) { docs { headings { en } } } }')
    ).data.notifications.docs.map(({ headings }: { headings: { en: string } }) => headings.en);
  const buy = (giftId: string, quantity = 1) =>
    send(`mutation { place_gift_order(input: { giftId: "${giftId}", platform: "ios", quantity: ${quantity} }) {
      pid ubVouchers { pid } } }`);
  return { ...backend, until, send, save, member, history, news, buy };
};

test('a month’s average decides the rank, and only a new highest one earns points', async () => {
  const { until, save, member, history, news } = await open();
  until(MID_JUNE);
  save(60_000_000);
  expect(await member()).toEqual({ rank: 'regular', points: 0 });
  // Half of June.
  until('2027-07-01T00:00:00+07:00');
  expect(await member()).toEqual({ rank: 'silver', points: 3_000 });
  expect(await news()).toEqual(['You have reached a higher rank']);
  // Two months pass before anybody looks: August is no higher than July, but for the profit.
  until('2027-09-01T00:00:00+07:00');
  const { docs } = await history();
  expect(docs.at(-1)).toEqual({
    type: 'outcome',
    pointsAmount: 3_000,
    description: 'increase_monthly_aum',
    createdAt: '2027-06-30T16:59:59.999Z',
    monthlyAvgAum: 30_000_000,
    highestMonthlyAvgAum: 0,
  });
  expect(docs.at(-2)).toMatchObject({ highestMonthlyAvgAum: 30_000_000 });
  const { points } = await member();
  expect(points).toBe(docs.reduce((sum: number, one: { pointsAmount: number }) => sum + one.pointsAmount, 0));
  expect(points).toBeLessThan(6_200);
});

test('who holds less comes down; a rank that was promised stays', async () => {
  const { until, control, member, news } = await open();
  until(MID_JUNE);
  control.tiers.setTier({ customer: seededCustomers.verified.phone, tier: 'gold' });
  until('2027-07-02T00:00:00+07:00');
  expect(await member()).toEqual({ rank: 'regular', points: 0 });
  expect(await news()).toEqual(['Your rank has changed']);
  const promised = await open('premiumNew');
  promised.until('2027-07-02T00:00:00+07:00');
  expect(await promised.member()).toMatchObject({ rank: 'diamond' });
});

const gifts = async ({ send }: Awaited<ReturnType<typeof open>>, filter: string) =>
  (
    await send(`{ vo_ub_gifts(input: { page: 1, limit: 20, filter: { ${filter} } }) {
      total docs { id pid point quantity appliedFromTierId categoryId } } }`)
  ).data.vo_ub_gifts;

test('an order takes the points, one gift, and makes one voucher', async () => {
  const backend = await open('invested');
  const { send, member, buy, history, fetch } = backend;
  expect((await gifts(backend, 'fromQuantity: 1, status: "active"')).total).toBeGreaterThan(20);
  const { docs } = await gifts(backend, 'appliedFromTierId: "1", parentCategoryId: "food", fromQuantity: 1');
  const [gift] = docs;
  expect(docs).toHaveLength(4);
  const { data } = await buy(gift.id);
  const [{ pid }] = data.place_gift_order.ubVouchers;
  expect(await member()).toEqual({ rank: 'silver', points: 1_250 - gift.point });
  expect((await history()).docs[0]).toMatchObject({ type: 'income', pointsAmount: gift.point });
  expect((await gifts(backend, 'appliedFromTierId: "1", parentCategoryId: "food"')).docs[0]).toMatchObject({
    quantity: gift.quantity - 1,
  });
  const voucher = `vo_ub_voucher(input: { pid: "${pid}" }) { code codeImage expired ubGift { pid } }`;
  const { vo_ub_voucher: bought, vo_ub_vouchers: all } = (
    await send(
      `{ ${voucher} vo_ub_vouchers(input: { filter: { status: "success" } }) { total docs { pid } } }`,
    )
  ).data;
  expect(all).toEqual({ total: 1, docs: [{ pid }] });
  expect(bought).toMatchObject({ code: expect.stringMatching(/^\d{12}$/), ubGift: { pid: gift.pid } });
  expect((await fetch(bought.codeImage)).headers.get('content-type')).toBe('image/png');
  // Nobody else reads it.
  const other = await ask(backend, `{ ${voucher} }`, { token: await tokenOf(backend, 'verified') });
  expect(other.data).toEqual({ vo_ub_voucher: null });
});

test('what is refused changes nothing', async () => {
  const backend = await open('invested');
  const { control, buy, member } = backend;
  const all = await gifts(backend, 'parentCategoryId: "food"');
  const idOf = (tier: string) =>
    all.docs.findLast((gift: { appliedFromTierId: string }) => gift.appliedFromTierId === tier).id;
  const { id, pid } = all.docs[0];
  const refusals: [string, number, string][] = [
    [idOf('3'), 1, 'voucher_of_higher_rank'],
    [idOf('2'), 1, 'points_not_enough'],
    [id, -1, 'voucher_not_available'],
    [id, 3, 'points_not_enough'],
    ['999', 1, 'voucher_not_available'],
  ];
  for (const [gift, quantity, key] of refusals)
    expect((await buy(gift, quantity)).error).toMatchObject({ message: key });
  control.tiers.changeGift({ pid, quantity: 0 });
  expect((await buy(id)).error).toMatchObject({ message: 'vouchers_gone' });
  control.tiers.changeGift({ pid, quantity: 5, isActive: false });
  expect((await buy(id)).error).toMatchObject({ message: 'voucher_not_available' });
  expect(await member()).toEqual({ rank: 'silver', points: 1_250 });
  expect((await gifts(backend, 'status: "inactive"')).docs).toMatchObject([{ pid, quantity: 5 }]);
});

test('a high rank is given a reward on the birthday, once', async () => {
  const { until, store } = await open('premiumNew');
  const { id } = seededCustomers.premiumNew;
  const reward = () => store.customers.get(id)!.user_credits[0]?.reward_balance ?? 0;
  until('2027-05-19T23:00:00+07:00');
  expect(reward()).toBe(0);
  until('2027-05-20T08:00:00+07:00');
  until('2027-05-20T20:00:00+07:00');
  expect(reward()).toBe(100_000);
  expect(noticesOf(store, id)[0]).toMatchObject({ news: 'birthday_present', amount: 100_000 });
  // A correction brings no second birthday.
  store.customers.get(id)!.kyc!.birthday = '1992-05-22';
  until('2027-05-23T00:00:00+07:00');
  expect(reward()).toBe(100_000);
});

test('a birthday counts by the rank of its day, however late anybody looks', async () => {
  const { until, control, store } = await open('verified');
  const { id, phone } = seededCustomers.verified;
  const reward = () => store.customers.get(id)!.user_credits[0]?.reward_balance ?? 0;
  until('2027-05-02T00:00:00+07:00');
  control.tiers.setTier({ customer: phone, tier: 'gold' });
  // By the month's end the rank is lost.
  until('2027-06-10T00:00:00+07:00');
  expect(reward()).toBe(100_000);
  until('2028-07-10T00:00:00+07:00');
  expect(reward()).toBe(0);
});

test('whoever reaches a high rank with the month has a birthday by it on that very day', async () => {
  const { until, save, store } = await open();
  const customer = store.customers.get(seededCustomers.verified.id)!;
  customer.kyc!.birthday = '1990-07-01';
  until('2027-06-01T00:00:00+07:00');
  save(200_000_000);
  until('2027-06-30T23:59:40+07:00');
  until('2027-07-01T00:00:10+07:00');
  until('2027-07-01T00:02:00+07:00');
  expect(customer.user_credits[0]?.reward_balance).toBe(100_000);
});

test('a diamond member’s code lets a friend try gold for 30 days', async () => {
  const { send, member, news, control } = await open('verified');
  const { data } = await send(`mutation { apply_referral_code(input: {
    referral_code: "${seededCustomers.premium.phone}" }) { trialTier { pid tier { name } } } }`);
  expect(data.apply_referral_code.trialTier.tier).toEqual({ name: 'gold' });
  control.clock.advance({ days: 29 });
  expect(await member()).toMatchObject({ rank: 'gold' });
  control.clock.advance({ days: 1 });
  expect(await member()).toMatchObject({ rank: 'regular' });
  expect(await news()).toContain('Your trial rank has ended');
});

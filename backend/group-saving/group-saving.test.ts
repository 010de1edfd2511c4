/*
 * Runs group savings from founding a group to settlement, each test on a fresh backend with seeded
 * customers. Time passes when a test advances the clock, and that also lets bank transfers arrive
 * and terms begin or end. Holding an outside actor such as transfers or settlements keeps its step
 * from happening until it is released, which is how the tests create unpaid deposits and late
 * settlements. Results are read from deposit states, notices and the balances of the books.
 */
import { createBackend, seededCustomers, type Store } from '..';
import { createCustomer } from '../identity/accounts';
import { noticesOf } from '../notifications/notify';
import { deactivate } from '../profile/accounts';
import { signContract } from '../savings/contract';
import { createOrder, payOrder } from '../savings/orders';
import { FLEXIBLE_OFFER } from '../savings/products';
import { rateOfGroup } from './balances';
import { campaignsOf, isOpen, type Campaign } from './campaigns';
import { createDeposit, declareDeposit, roomFor, type DepositWish } from './deposits';
import { createGroup, joinGroup, savedBy, updateGroup, type Group } from './groups';
import { invite, putOff } from './invitations';
import { groupSavings, previewWithdrawal, removeMember, withdraw } from './terms';

const MILLION = 1_000_000;

const customerIn = (store: Store, name: keyof typeof seededCustomers) =>
  store.customers.get(seededCustomers[name].id)!;

/**
 * The host already belongs to the group that is returned. Everybody else has to join before pay
 * works for them, because it pays into this group whoever is named. Without further wishes it
 * orders 1 million by bank transfer.
 */
const start = () => {
  const { store, control } = createBackend();
  const campaign = campaignsOf(store).find(({ key }) => key === 'travel')!;
  const customer = (name: keyof typeof seededCustomers) => customerIn(store, name);
  const host = customer('verified');
  const group = createGroup(store, host, { name: 'Hội bạn thân', campaignPid: campaign.pid });
  const pay = (name: keyof typeof seededCustomers, wish: Partial<DepositWish>) =>
    createDeposit(store, customer(name), {
      groupPid: group.pid,
      productPid: campaign.productPid,
      amount: MILLION,
      ...wish,
    });
  const until = (time: number) => {
    // Rounds up to whole seconds, so the clock reaches or slightly passes the time and never stops
    // short: 1500 ms ahead becomes 2 seconds.
    control.clock.advance({ seconds: Math.ceil((time - store.clock.now()) / 1000) });
  };
  // Each movement takes from one account what it gives to another, so the balances must add up to
  // zero unless money was lost or made up.
  const sumOfBooks = () =>
    Object.values(control.savings.books().balances).reduce((sum, balance) => sum + balance, 0);
  return { store, control, campaign, customer, host, group, pay, until, sumOfBooks };
};

/**
 * Fills flexible savings through an ordinary order, paid with the order's own content.
 */
const give = (store: Store, name: keyof typeof seededCustomers, amount: number) => {
  const customer = customerIn(store, name);
  const order = createOrder(store, customer, { kind: 'fs', productPid: FLEXIBLE_OFFER.id, amount });
  payOrder(store, customer, order, order.content);
};

/**
 * Includes members who have left, so positions follow the order of joining and stay stable.
 */
const saved = (store: Store, { members }: Group) => members.map((member) => savedBy(store, member));

test('a group is paid into in three ways, earns for its term, and pays out into flexible savings', () => {
  const { store, control, campaign, customer, host, group, pay, until, sumOfBooks } = start();
  const friend = customer('invested');
  joinGroup(store, friend, group.pid);
  control.savings.grantReward({ customerId: host.id, amount: MILLION });

  // The reward covers everything, so there is no transfer to wait for and the deposit is saved at
  // once.
  expect(pay('verified', { rewardAmount: MILLION }).status).toBe('success');
  const transfer = pay('verified', { amount: 2 * MILLION });
  expect(transfer.status).toBe('new');
  control.clock.advance({ minutes: 1 });
  expect(transfer.status).toBe('success');
  expect(pay('invested', { amount: 5 * MILLION, paymentMethod: 'flexible_savings' }).status).toBe('success');
  // The host has 1 million by reward and 2 million by bank; the friend has 5 million from savings.
  expect(saved(store, group)).toEqual([3 * MILLION, 5 * MILLION]);
  expect(groupSavings(store, host.id)).toEqual({ totalBalance: 3 * MILLION, interestAmount: 0 });

  until(campaign.startsAt);
  expect(group).toMatchObject({ startedAt: campaign.startsAt, interestRate: 0.062 });
  updateGroup(store, host, { groupPid: group.pid, expectedRolloverMethod: 'extend_group' });
  control.clock.advance({ days: 30 });
  // The friend joined second, after the host.
  const [, account] = group.members;
  const wish = { accountPid: account!.pid, withdrawalAmount: 5 * MILLION };
  // 5 million for 30 days at 1 % a year, less 5 % tax.
  expect(previewWithdrawal(store, friend, wish)).toMatchObject({ interest: 4110, tax: 206 });
  // The account belongs to the friend, so the host is told that it does not exist. Next, a
  // withdrawal of only part of the balance is refused.
  expect(() => withdraw(store, host, wish)).toThrow('account_not_found');
  expect(() => withdraw(store, friend, { ...wish, withdrawalAmount: MILLION })).toThrow(
    'withdraw_data_changed',
  );
  withdraw(store, friend, wish);
  // joinGroup simply returns the group to somebody who is still in it, so this refusal also shows
  // that the withdrawal ended the membership.
  expect(() => joinGroup(store, friend, group.pid)).toThrow('campaign_has_been_started');
  expect(() => invite(store, host, { groupPid: group.pid, phones: [], link: '' })).toThrow(
    'campaign_has_been_started',
  );

  // One second before maturity the group is frozen, and the choice made earlier, extend_group, has
  // to stand.
  until(campaign.maturesAt - 1000);
  expect(() =>
    updateGroup(store, host, { groupPid: group.pid, expectedRolloverMethod: 'dismiss_group' }),
  ).toThrow('group_frozen');
  until(campaign.maturesAt);
  expect(group.endedBy).toBe('settle_group');
  expect(saved(store, group)).toEqual([0, 0]);
  const [settlement] = control.groupSaving.transactions({ customerId: host.id });
  // 3 million at 6.2 % for 90 days of a 365-day year earns 45_863, and 5 % tax on that is 2293.
  // The friend's withdrawal did not change the rate fixed at the start.
  expect(settlement).toMatchObject({ kind: 'settlement', amount: 3 * MILLION, interest: 45_863, tax: 2293 });
  const next = control.groupSaving.groups().find(({ pid }) => pid === group.nextPid);
  // The friend left early and so is not carried over into the group that goes on.
  expect(next?.members.map(({ customerId }) => customerId)).toEqual([host.id]);
  expect(sumOfBooks()).toBe(0);
});

test('a month’s profit is told once, also when a group has paid out since anybody looked', () => {
  const { store, control, campaign, customer, group, pay, until } = start();
  const friend = customer('invested');
  joinGroup(store, friend, group.pid);
  pay('verified', {});
  pay('invested', { paymentMethod: 'flexible_savings' });
  control.clock.advance({ minutes: 1 });
  // Leaps past the end of the term and 40 days more, so that a month turns after the group has
  // paid out.
  until(campaign.maturesAt + 40 * 24 * 60 * 60_000);
  store.catchUp();
  const months = noticesOf(store, friend.id).flatMap(({ news, at }) => (news === 'month_profit' ? at : []));
  // Two notices for the same month would carry the same time, and the set would be smaller than
  // the list.
  expect(new Set(months).size).toBe(months.length);
});

test.each([
  [2, 0.064],
  [3, 0.066],
])('%i friends who save earn %d, whoever else has joined', (savers, rate) => {
  const { store, control } = createBackend();
  const { pid: campaignPid, productPid, startsAt } = campaignsOf(store).find(({ tiers }) => tiers.length)!;
  const friends = (['verified', 'invested', 'investor'] as const).map((name) => customerIn(store, name));
  const group = createGroup(store, friends[0]!, { name: 'Xây nhà', campaignPid });
  for (const friend of friends.slice(1)) joinGroup(store, friend, group.pid);
  // Seven members who pay nothing. If joining alone counted, both rows of the table would reach
  // the same number of savers and the same rate.
  for (let invented = 0; invented < 7; invented += 1) joinGroup(store, createCustomer(store, {}), group.pid);
  for (const friend of friends.slice(0, savers))
    createDeposit(store, friend, { groupPid: group.pid, productPid, amount: 2 * MILLION });
  control.clock.advance({ seconds: (startsAt - store.clock.now()) / 1000 });
  expect(group).toMatchObject({ startedAt: startsAt, interestRate: rate });
});

test('a reward counts as little as the rest of a deposit that nobody has paid, and who is invited counts already', () => {
  const { store, control } = createBackend();
  const { pid: campaignPid, productPid } = campaignsOf(store).find(({ tiers }) => tiers.length)!;
  // The guest stays outside the group at first. The friend has no signed contract, so their paid
  // money is only pending, yet it has to count.
  const [host, friend, guest] = (['verified', 'withoutContract', 'invested'] as const).map((name) =>
    customerIn(store, name),
  );
  const group = createGroup(store, host!, { name: 'Xây nhà', campaignPid });
  joinGroup(store, friend!, group.pid);
  const deposit = { groupPid: group.pid, productPid, amount: 2 * MILLION };
  createDeposit(store, friend!, deposit);
  control.clock.advance({ minutes: 1 });
  // From here on transfers are held back: the friend's has arrived, the host's will not.
  control.outside.hold({ actor: 'transfers' });
  control.savings.grantReward({ customerId: host!.id, amount: MILLION });
  createDeposit(store, host!, { ...deposit, rewardAmount: MILLION });
  const rates = () => [host, friend, guest].map((asker) => rateOfGroup(store, group, asker!.id));
  // Whoever asks is counted as a saver. The guest therefore sees two, the friend and themselves;
  // counting the host's reward would make three and give 0.066.
  expect(rates()).toEqual([0.064, 0.064, 0.064]);
  control.outside.release({ actor: 'transfers' });
  control.clock.advance({ minutes: 1 });
  // With the host's transfer in, the guest would be the third saver. Host and friend still see
  // two, and the guest's joining without paying changes nothing below.
  expect(rates()).toEqual([0.064, 0.064, 0.066]);
  joinGroup(store, guest!, group.pid);
  expect(rates()).toEqual([0.064, 0.064, 0.066]);
});

test('one alone is no group: when the term would begin, the money goes into flexible savings', () => {
  const { store, control, campaign, host, group, pay, until, sumOfBooks } = start();
  control.savings.grantReward({ customerId: host.id, amount: 2 * MILLION });
  pay('verified', { rewardAmount: MILLION });
  control.outside.hold({ actor: 'transfers' });
  // Half of this deposit is reward, already set aside, and the other half is a transfer that can't
  // arrive.
  const unpaid = pay('verified', { amount: 2 * MILLION, rewardAmount: MILLION });
  until(campaign.startsAt);
  expect(group.endedBy).toBe('deactivate_at_cp_start');
  expect(noticesOf(store, host.id)[0]).toMatchObject({ news: 'group_not_started', name: 'Hội bạn thân' });
  expect(unpaid.status).toBe('cancelled');
  const { balances } = control.savings.books();
  // The saved deposit of 1 million went to flexible savings, and the 1 million of reward in the
  // unpaid one came back as reward.
  expect([balances[`flexible:${host.id}`], balances[`reward:${host.id}`]]).toEqual([MILLION, MILLION]);
  expect(sumOfBooks()).toBe(0);
});

test('an unpaid deposit gives way to the next one, but to none that is refused', () => {
  const { control, campaign, pay } = start();
  control.outside.hold({ actor: 'transfers' });
  // Takes the full maximum, but undeclared it reserves no room, so the next deposit still passes
  // the amount check.
  const unpaid = pay('verified', { amount: campaign.maxAmount });
  // Flexible savings are too low, and that is found out before the older deposit would have to
  // give way.
  expect(() => pay('verified', { paymentMethod: 'flexible_savings' })).toThrow('balance_not_enough');
  expect(unpaid.status).toBe('new');
  pay('verified', {});
  expect(unpaid.status).toBe('cancelled');
});

test('money waits for the signed contract', () => {
  const { store, control, customer, group, pay } = start();
  const friend = customer('withoutContract');
  joinGroup(store, friend, group.pid);
  const deposit = pay('withoutContract', {});
  control.clock.advance({ minutes: 1 });
  expect(deposit.status).toBe('pending');
  // Pending money already shows in the member's total, although it is not yet in the group
  // account.
  expect(groupSavings(store, friend.id)).toEqual({ totalBalance: MILLION, interestAmount: 0 });
  // While money waits for the contract, the member can't be removed, not even by themselves.
  expect(() => removeMember(store, friend, { groupPid: group.pid, kickedMemberUid: friend.uid })).toThrow(
    'member_has_saved',
  );
  signContract(store, friend);
  store.catchUp();
  // The host comes first and has paid nothing; the friend's million has moved into the group
  // account.
  expect([deposit.status, ...saved(store, group)]).toEqual(['success', 0, MILLION]);
  expect(friend).toMatchObject({ status: 'invested', invested_status: { group_savings: true } });
});

test('a contract signed after the end of the term brings the money into flexible savings', () => {
  const { store, control, campaign, customer, group, pay, until, sumOfBooks } = start();
  const friend = customer('withoutContract');
  joinGroup(store, friend, group.pid);
  // Both pay, because a group with a single saver would be ended when the term begins.
  pay('verified', {});
  pay('withoutContract', {});
  control.clock.advance({ minutes: 1 });
  // Keeps the group from being settled at maturity, so the contract is signed when the term is
  // over but the group has not ended.
  control.outside.hold({ actor: 'settlements' });
  until(campaign.startsAt);
  until(campaign.maturesAt);
  control.clock.advance({ days: 2 });
  signContract(store, friend);
  control.outside.release({ actor: 'settlements' });
  store.catchUp();
  expect(group.endedBy).toBe('settle_group');
  // Whichever comes first, settlement or activation, the money must end up here, since activate
  // looks at the end of the group as well as at the maturity date.
  expect(control.savings.books().balances[`flexible:${friend.id}`]).toBe(MILLION);
  expect(sumOfBooks()).toBe(0);
});

test('money that was sent before the term began and comes after it goes into flexible savings', () => {
  const { store, control, campaign, host, pay, until } = start();
  until(campaign.startsAt - 2000);
  const deposit = pay('verified', {});
  // A declared deposit is cancelled at the start of the term just like an undeclared one.
  declareDeposit(store, deposit);
  control.clock.advance({ seconds: 3 });
  expect(deposit.status).toBe('cancelled');
  // The transfer is still on its way, so the account can't be closed although the deposit is
  // cancelled.
  expect(() => deactivate(store, host)).toThrow('account_holds_money');
  control.clock.advance({ seconds: 3 });
  expect(deposit.status).toBe('cancelled');
  expect(control.savings.books().balances[`flexible:${host.id}`]).toBe(MILLION);
  // Once the late money is in, the deposit is no longer awaited. Entries without a fixed amount
  // are left out of the comparison.
  expect(store.awaited().filter(({ amount: asked }) => asked !== null)).toEqual([]);
});

test('an account with money in a group can’t be closed; who has closed theirs is in no group', () => {
  const { store, control, customer, host, group, pay } = start();
  const friend = customer('new');
  joinGroup(store, friend, group.pid);
  control.savings.grantReward({ customerId: friend.id, amount: MILLION });
  // Paid wholly by reward, so the friend has money in the group without any transfer.
  pay('new', { rewardAmount: MILLION });
  expect(() => deactivate(store, friend)).toThrow('account_holds_money');
  // The host has paid nothing and may close the account. The group then passes to the next member
  // present.
  deactivate(store, host);
  store.catchUp();
  expect(group.adminId).toBe(friend.id);
  // Members who have left stay in the list with the time they left, so they have to be filtered
  // out.
  expect(group.members.filter(({ leftAt }) => !leftAt)).toHaveLength(1);
});

test('a group refuses what it can’t take', () => {
  const { store, campaign, customer, host, group, pay } = start();
  const other = createGroup(store, customer('premium'), { name: 'Khác', campaignPid: campaign.pid });
  expect(() => createGroup(store, host, { name: 'Thêm', campaignPid: campaign.pid })).toThrow(
    'member_already_join_in_campaign',
  );
  expect(() => joinGroup(store, host, other.pid)).toThrow('already_joined_another_group');
  // Together with the host these four make five, which fills the group; the next one is refused.
  for (const name of ['invested', 'new', 'fourDigitPin', 'blockedPin'] as const)
    joinGroup(store, customer(name), group.pid);
  expect(() => joinGroup(store, customer('withoutPin'), group.pid)).toThrow('group_size_exceeded');
  const upcoming = campaignsOf(store).find((one) => !isOpen(store, one)) as Campaign;
  expect(() => createGroup(store, host, { name: 'Sớm', campaignPid: upcoming.pid })).toThrow(
    'campaign_not_open',
  );
  // Each row spoils one thing in an otherwise valid wish. 50_100_000 is one step of 100_000 above
  // the maximum of 50 million, and 1_050_000 is large enough but not a multiple of 100_000.
  for (const [wish, refusal] of [
    [{ amount: 900_000 }, 'amount_too_small'],
    [{ amount: 50_100_000 }, 'amount_too_large'],
    [{ amount: 1_050_000 }, 'amount_not_divisible'],
    [{ paymentMethod: 'flexible_savings' }, 'balance_not_enough'],
    [{ groupPid: other.pid }, 'not_group_member'],
  ] as const)
    expect(() => pay('verified', wish)).toThrow(refusal);
  expect(() =>
    removeMember(store, customer('new'), { groupPid: group.pid, kickedMemberUid: host.uid }),
  ).toThrow('not_group_admin');
  const left = removeMember(store, host, { groupPid: group.pid, kickedMemberUid: host.uid });
  // Removing somebody who has already gone gives the same result again instead of a refusal.
  expect(removeMember(store, host, { groupPid: group.pid, kickedMemberUid: host.uid })).toEqual(left);
  // The first of those still present in order of joining takes over from the host.
  expect(group.adminId).toBe(seededCustomers.invested.id);
});

test('who puts an invitation off hears of it once more, unless they have joined or the group is full by then', () => {
  const { store, control, customer, host, group, campaign, until } = start();
  const { pid: groupPid } = group;
  const told = (name: keyof typeof seededCustomers) =>
    noticesOf(store, customer(name).id).filter(({ news }) => news === 'group_invitation');
  for (const name of ['premium', 'invested'] as const)
    putOff(store, customer(name), { groupPid, inviterUid: host.uid });
  // Joins before the reminder is due, which must silence it.
  joinGroup(store, customer('invested'), groupPid);
  expect(told('premium')).toEqual([]);
  control.clock.advance({ days: 3 });
  expect(told('premium').map(({ link }) => link)).toEqual([
    expect.stringMatching(`group-savings/invitation/${groupPid}/${host.uid}$`),
  ]);
  expect(told('invested')).toEqual([]);

  until(campaign.startsAt - 60_000);
  putOff(store, customer('new'), { groupPid });
  // With only a minute left before the start, the reminder can't wait for days and comes within 31
  // seconds.
  control.clock.advance({ seconds: 31 });
  expect(told('new')).toHaveLength(1);
  control.clock.advance({ minutes: 1 });
  expect(() => putOff(store, customer('new'), { groupPid })).toThrow('campaign_has_been_started');
});

test('what is left below the least deposit is no room', () => {
  const { store, campaign, host, pay } = start();
  // Only a declared deposit takes up room; without this the full maximum would still be free.
  declareDeposit(store, pay('verified', { amount: 49 * MILLION }));
  expect(roomFor(store, host, campaign)).toBe(MILLION);
  const { maxAmount } = campaign;
  // 49.9 million less 49 million leaves 900_000, which is under the least deposit and therefore
  // counts as nothing.
  expect(roomFor(store, host, { ...campaign, maxAmount: maxAmount - 100_000 })).toBe(0);
});

test('who has saved 500 million in all adds no more by bank', () => {
  const { store, customer, group, pay } = start();
  joinGroup(store, customer('premium'), group.pid);
  // The limit concerns only new money from the bank. The same amount from flexible savings is
  // accepted below, because it was already part of what the customer has saved.
  expect(() => pay('premium', { paymentMethod: 'bank_transfer' })).toThrow('amount_too_large');
  expect(pay('premium', { paymentMethod: 'flexible_savings' }).status).toBe('success');
});

test('a refused deposit leaves the money where it was', () => {
  const { store, control, host, pay } = start();
  give(store, 'verified', 2 * MILLION);
  pay('verified', { paymentMethod: 'flexible_savings' });
  // After the first deposit only 1 million is left in flexible savings, too little for 3 million.
  expect(() => pay('verified', { amount: 3 * MILLION, paymentMethod: 'flexible_savings' })).toThrow();
  expect(control.savings.books().balances[`flexible:${host.id}`]).toBe(MILLION);
  // The refused attempt must leave no transaction behind, only the deposit that succeeded.
  expect(control.groupSaving.transactions({ customerId: host.id })).toHaveLength(1);
});

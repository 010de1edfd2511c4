// What `money.test.ts` does with markets, with what customers save, give, insure and hold of buildings. `SEEDS=50` tries
// as many courses of events.
import { isDeepStrictEqual } from 'node:util';
import { statement } from './bank/statement';
import type { Customer } from './frame/customer';
import { DAY } from './frame/workingDays';
import { campaignOf, campaignsOf, isOpen } from './group-saving/campaigns';
import { groupsOf, groupsWith, memberIn, savedBy } from './group-saving/groups';
import { depositsOf } from './group-saving/transactions';
import { sentCode } from './identity/codes';
import { noteNamed } from './identity/lookUps';
import { policiesOf } from './insurance/policies';
import { balanceOf, OUTSIDE, readBooks, type Move } from './ledger/ledger';
import { contractsOf, heldIn } from './partner-savings/records';
import { approveAccount } from './partner-savings/testing';
import { askedFor } from './real-estate/people';
import { packagesOf, stateOf, worthPerShare } from './real-estate/records';
import { accounts } from './savings/accounts';
import { packagesOf as flexiblePackagesOf } from './savings/flexible';
import { isUnpaid, ordersOf } from './savings/orders';
import { historyOf } from './savings/history';
import { FLEXIBLE_OFFER } from './savings/products';
import { balanceOfTerm, termAccount, termAccountsOf } from './savings/term';
import type { Endpoint } from './schema/read';
import { begin, oneOf, openWith, orAbsurd, random, SEEDS, senderOf, untilHour } from './turns';

/**
 * For each seed; the two customers take turns, so each acts 100 times.
 */
const TURNS = 200;
/**
 * The order matters: an index into this list also picks the customer from `customers`.
 */
const NAMES = ['premium', 'shareholder'] as const;
const PIN = '135790';

/**
 * Seven dong on top in one draw of four give amounts such as 50,007, so that shares and interest
 * don't always come out even.
 */
const dong = () =>
  orAbsurd(oneOf([50, 100, 200, 500, 1_000, 2_000, 5_000, 20_000]) * 1000 + oneOf([0, 0, 0, 7]));
/**
 * Half of the draws use no reward. The last one can go far beyond the 1,000,000 granted at the
 * start, which has to be refused.
 */
const reward = () => oneOf(['0', '0', '100000', dong()]);
const shares = () => orAbsurd(oneOf([1, 1, 2, 3]));
const way = () => oneOf(['bank_transfer', 'flexible_savings']);
/**
 * The part of the input that opening a term and changing it later have in common.
 */
const afterwards = () =>
  `settlementType: "${oneOf(['term_savings', 'flexible_savings'])}", settlementProductPid: "ts-1m"`;

/**
 * Gives both customers what the operations build on: each has the phone numbers of both noted,
 * some reward to spend and an approved account at the savings partner.
 */
const start = () => {
  const backend = openWith(NAMES);
  for (const { id: customerId } of backend.customers) {
    for (const { phone } of backend.customers) noteNamed(backend.store, customerId, phone);
    backend.control.savings.grantReward({ customerId, amount: 1_000_000 });
    approveAccount(backend, customerId);
  }
  return backend;
};
type Running = ReturnType<typeof start>;

/** One customer's turn. Now and then they name something of the other one. */
const turnOf = (backend: Running, index: number) => {
  const { store, customers } = backend;
  const customer = customers[index]!;
  const send = senderOf(backend, NAMES[index]!);
  const tell = (endpoint: Endpoint, wish: string) => send(endpoint, `mutation { ${wish} }`);
  // About one time in twenty an operation names something that belongs to the other customer,
  // while the sender stays the same. The test then sees whether the other's accounts have changed.
  const someone = () => (random() < 0.95 ? customer : customers[1 - index]!);
  return {
    ...backend,
    customer,
    friend: customers[1 - index]!,
    someone,
    send,
    tell,
    /** Says for most orders that their money was sent. */
    pay: async (made: any, wish: (made: any) => string) => {
      // A refused order has none of the fields that `wish` reads, so `wish` is called only without
      // a message. Some three in ten orders stay unpaid on purpose. The caller gets the answer to
      // the order, not to the payment.
      if (!made.message && random() < 0.7) await tell('app', `${wish(made)} { message }`);
      return made;
    },
    // The newest three groups, whoever formed them, so that both customers often meet in one.
    // Before the first group this is undefined, which the operations have to bear.
    group: () => oneOf(groupsOf(store).slice(-3)),
    // Without any contract the request still goes out, with an id that nothing has.
    contract: () => oneOf(contractsOf(store, someone().id).slice(-4))?.id ?? 'none',
    term: () => oneOf(termAccountsOf(store, someone().id).slice(0, 5))?.pid ?? 'none',
    property: () => oneOf(packagesOf(store, someone().id)),
  };
};

/**
 * Each operation returns the answer it is to be judged by: `message` or `error_message` in it
 * means a refusal. None may throw when the customer has nothing to act on, since that would end
 * the whole course.
 */
const OPERATIONS: Record<string, (turn: ReturnType<typeof turnOf>) => unknown> = {
  'save flexibly': async ({ tell, pay }) =>
    pay(
      await tell(
        'app',
        `create_package(input: { offer: "${FLEXIBLE_OFFER.id}", saving_amount: ${dong()}, use_reward: true,
          use_reward_amount: ${reward()} }) { latest_transaction { id } }`,
      ),
      (made) => `confirm_payment(input: { transaction_id: "${made.latest_transaction.id}" })`,
    ),
  'withdraw savings': ({ tell }) =>
    tell('app', `create_withdrawal(input: { amount: ${dong()}, pin_code: "${PIN}" }) { id }`),
  'save for a term': async ({ tell, pay }) =>
    pay(
      await tell(
        'app',
        `create_ts_account(input: { productPid: "${oneOf(['ts-1m', 'ts-3m', 'ts-3m-first', 'ts-12m-diamond'])}",
          amount: ${dong()}, rewardAmount: ${reward()}, paymentMethod: "${way()}", ${afterwards()} }) { pid }`,
      ),
      ({ pid }) => `confirm_ts_payment(input: { pid: "${pid}" })`,
    ),
  'choose what follows a term': ({ tell, term }) =>
    tell('app', `update_ts_account(input: { accountPid: "${term()}", ${afterwards()} }) { pid }`),
  'take back term savings': async ({ send, tell, term }) => {
    // Kept in one text because each call of `dong` draws anew: preview and withdrawal must speak
    // of the same amount.
    const wish = `accountPid: "${term()}", withdrawalAmount: ${dong()}`;
    // A preview is a query, so it goes through `send`; `tell` would wrap it in a mutation.
    const told = await send(
      'app',
      `{ preview_ts_withdrawal(input: { ${wish} }) { interestRate totalAmount } }`,
    );
    // A refused preview has no rate or total to pass on.
    if (told.message) return told;
    const { interestRate, totalAmount } = told;
    return tell(
      'app',
      `create_ts_withdrawal(input: { ${wish}, receiveMethod: "${way()}", interestRate: ${interestRate},
        totalAmount: ${totalAmount}, pinCode: "${PIN}" }) { pid }`,
    );
  },
  'form a group': ({ tell, store }) => {
    const campaign = oneOf(campaignsOf(store).filter((one) => isOpen(store, one)));
    return tell('app', `create_gs_group(input: { name: "Nhóm", campaignPid: "${campaign?.pid}" }) { pid }`);
  },
  'join a group': ({ tell, group }) =>
    tell('app', `add_member_to_gs_group(input: { groupPid: "${group()?.pid}" }) { pid }`),
  'save in a group': ({ tell, group, store }) => {
    // Drawn once, so that the product is the one of this group's campaign.
    const one = group();
    const product = one && campaignOf(store, one.campaignPid).productPid;
    return tell(
      'app',
      `create_gs_deposit(input: { groupPid: "${one?.pid}", productPid: "${product}", rewardAmount: ${reward()},
        amount: ${orAbsurd(oneOf([1, 2, 5]) * 1_000_000)}, paymentMethod: "${way()}" }) { pid }`,
    );
  },
  'send somebody out of a group': ({ tell, group, someone }) =>
    tell(
      'app',
      `kick_member_from_gs_group(input: { groupPid: "${group()?.pid}", kickedMemberUid: "${someone().uid}" }) { pid }`,
    ),
  'take money out of a group': ({ tell, someone, store }) => {
    const { id } = someone();
    const group = oneOf(groupsWith(store, id));
    const member = group && memberIn(group, id);
    // Asks for exactly what the member has saved. Somebody without a group asks for 0 from an
    // account that doesn't exist.
    const amount = member ? savedBy(store, member) : 0;
    return tell(
      'app',
      `create_gs_withdrawal(input: { accountPid: "${member?.pid}", withdrawalAmount: ${amount} }) { pid }`,
    );
  },
  'give savings': ({ tell, friend, someone }) =>
    tell(
      'app',
      `create_fs_gift_sa_account(input: { receiverId: "${oneOf([friend, friend, someone()]).id}",
        amount: ${dong()}, message: "", relationship: "friend" }) { status }`,
    ),
  'claim gifts': ({ tell }) => tell('app', 'claim_gift_sa_accounts { total }'),
  'insure a motorbike': ({ tell, store }) => {
    const texts = ['VEHCILE_INSURANCE_DRIVER_NAME', 'COMMON_ADDRESS', 'VEHICLE_INSURANCE_VIN_NUMBER'];
    const answers = [...texts, 'VEHICLE_INSURANCE_REGISTRATION_PLATE'].map((code) => [code, 'A1']);
    // The codes are enum values, so they go into the request without quotes, unlike the answers.
    const all = [...answers, ['VEHICLE_INSURANCE_MOTOR_TYPE', 'motor-over-50']];
    return tell(
      'stock',
      `insurance_issue_policy(input: { plan_id: "plan-motorbike", insurer_id: "insurer-pvi",
        effected_at: "${new Date(store.clock.now() + DAY).toISOString()}", email: "a@tamberlow.example",
        duration_year: ${shares()}, payment_method: ${oneOf(['BANK_TRANSFER', 'FLEXIBLE_SAVINGS'])},
        extra_info_list: [${all.map(([code, value]) => `{ code: ${code}, value: "${value}" }`).join()}]
      }) { error_message }`,
    );
  },
  'buy shares of a building': async ({ tell, pay, store }) => {
    // Any started offer will do, also one that the customer made.
    const offer = oneOf(stateOf(store).sellRequests.filter(({ status }) => status === 'started'));
    return pay(
      await tell(
        'app',
        `create_buy_request(input: { sell_request: "${offer?.id}", num_of_shares: ${shares()},
          price: ${orAbsurd(offer?.price ?? 0)} }) { transactions { id } }`,
      ),
      (made) => `confirm_payment(input: { transaction_id: "${made.transactions[0].id}" })`,
    );
  },
  'cancel a purchase': ({ tell, store, someone }) => {
    const { id } = someone();
    const request = oneOf(
      stateOf(store)
        .buyRequests.filter(({ buyerId }) => buyerId === id)
        .slice(-2),
    );
    return tell('app', `cancel_buy_request(input: { id: "${request?.id}" }) { id }`);
  },
  'sell shares of a building': ({ tell, property }) => {
    // Drawn once, because the price asked below has to belong to the package that is sold.
    const one = property();
    // The people outside pay what they ask themselves, and nobody but the other customer anything else.
    const price = oneOf([one ? askedFor(one) : 1, 1, 400_000_000]);
    return tell(
      'app',
      `create_sell_request(input: { investment_package: "${one?.id}", num_of_shares: ${shares()},
        price: ${price} }) { id }`,
    );
  },
  'take back an offer': ({ tell, store, someone }) => {
    const { id } = someone();
    const request = oneOf(
      stateOf(store)
        .sellRequests.filter(({ sellerId }) => sellerId === id)
        .slice(-2),
    );
    return tell('app', `cancel_sell_request(input: { id: "${request?.id}" }) { id }`);
  },
  'pay what is due for a building': ({ tell, property }) => {
    const one = property();
    // Without a property both lists are empty and both ids name nothing. The request then carries
    // both ids or just one of them.
    const [installment, fee] = [oneOf(one?.installments.slice(-2) ?? []), oneOf(one?.fees ?? [])];
    const wishes = [`schedule_id: "${installment?.id}"`, `management_fee_schedule_id: "${fee?.id}"`];
    return tell(
      'app',
      `pay_installment(input: { id: "${one?.id}", use_reward: ${oneOf([true, false])},
        ${oneOf([wishes, [wishes[0]], [wishes[1]]]).join(', ')} }) { id }`,
    );
  },
  'transfer to the partner': ({ control, customer, store }) =>
    control.bank.creditTransfer({
      accountNumber: control.partnerSavings.records({ customerId: customer.id }).account!.number,
      amount: 300_000,
      content: 'tiet kiem',
      reference: `${store.clock.now()} ${random()}`,
    }),
  'save at the partner': ({ tell }) =>
    tell(
      'stock',
      `savings_open_contract(input: { product_id: "${oneOf(['kafi-kf-seven', 'kafi-kf-90'])}", amount: ${dong()},
        payment_method: ${oneOf(['BANK_TRANSFER', 'ACCOUNT_BALANCE'])} }) { error_message }`,
    ),
  'withdraw from the partner': async ({ tell, contract, store, customer }) => {
    const id = contract();
    const asked = await tell(
      'stock',
      `savings_withdraw_contract(input: { contract_id: "${id}", amount: ${dong()} }) { error_message }`,
    );
    // Without an accepted request there is nothing to confirm.
    if (asked.error_message) return asked;
    // One confirmation in four draws a contract again, which may be another one than the code was
    // sent for.
    return tell(
      'stock',
      `savings_confirm_withdrawal_contract(input: { contract_id: "${oneOf([id, id, id, contract()])}",
        otp: "${sentCode(store, customer.phone!)}" }) { error_message }`,
    );
  },
  'withdraw from the partner by PIN': async ({ tell, contract }) => {
    // The PIN isn't part of the request that follows, so it has to be given beforehand.
    await tell('app', `validate_pin_code(input: { pin_code: "${PIN}" }) { valid }`);
    const wish = `contract_id: "${contract()}", receive_method: ${oneOf(['BANK_TRANSFER', 'FLEXIBLE_SAVING'])}`;
    // Both beginnings leave the bracket open for `wish`: one withdraws an amount, the other
    // settles the contract as a whole and names none.
    const operation = oneOf([`saving_withdraw_contract(amount: ${dong()},`, 'saving_settle_contract(']);
    return tell('stock', `${operation} ${wish}) { error_message }`);
  },
};

/** Now and then somebody outside stops working or goes on, or refuses what a customer has asked for. */
const changeWorld = ({ control, customers, store }: Running) => {
  const { id: customerId } = oneOf(customers);
  const actor = oneOf([
    'payouts',
    'savings partner',
    'property buyers',
    'insurer',
    'settlements',
    'transfers',
  ]);
  // Only a withdrawal that is still new can be turned down.
  const waits = ({ status }: { status: string }) => status === 'new';
  // Three releases stand against one hold, so that somebody who has stopped working is likely to
  // go on again and money doesn't pile up for the rest of the course.
  const changes = [
    () => control.outside.hold({ actor }),
    () => control.outside.release({ actor }),
    () => control.outside.release({ actor }),
    () => control.outside.release({ actor }),
    () => control.partnerSavings.refuse({ customerId, reason: oneOf(['no', undefined]) }),
    () => {
      const withdrawal = control.savings.withdrawals({ customerId }).find(waits);
      if (withdrawal) control.savings.rejectWithdrawal(withdrawal);
    },
    () => {
      const withdrawal = control.savings.termWithdrawals({ customerId }).find(waits);
      if (withdrawal) control.savings.rejectTermWithdrawal(withdrawal);
    },
  ];
  if (random() < 0.2) oneOf(changes)();
  // Done before the test takes its first total, so that what became due through the change isn't
  // put down to the customer's operation.
  store.catchUp();
};

const sumOf = (all: number[]) => all.reduce((sum, one) => sum + one, 0);

/** The reward, also where it waits with an order for the rest of the money. */
const rewardOf = ({ store }: Running, { id }: Customer) => {
  // An order takes its reward out of the account before it is paid. With 100,000 of 1,000,000 in
  // an unpaid order, 900,000 in the account and 100,000 here still make the same sum. Paid or
  // ended ones are left out, or the reward would count twice.
  const waiting = [
    ...ordersOf(store, id).filter(isUnpaid),
    ...depositsOf(store).filter(({ customerId, status }) => customerId === id && status === 'new'),
    ...stateOf(store).bills.filter((bill) => bill.customerId === id && !bill.paidAt && !bill.endedAt),
  ];
  return balanceOf(store, accounts.reward(id)) + sumOf(waiting.map(({ rewardAmount }) => rewardAmount));
};

/** What a move of the books has cost the customers, less what it has given them. */
const costOf = ({ store, customers }: Running) => {
  const ids = customers.map(({ id }) => id);
  const isOther = (account: string) => {
    // Accounts are named by kind and id. The id of a term is that of the account and not of a
    // customer, so its owner has to be looked up; a term nobody knows counts as somebody else's.
    const [kind, id = ''] = account.split(':');
    if (kind === 'term') return !ids.includes(termAccount(store, id)?.customerId ?? '');
    return (kind === 'flexible' || kind === 'reward') && !ids.includes(id);
  };
  // Tax and fees on a sale are a cost only to the one who sells, so the sales of these customers
  // are known by their memo.
  const sold = stateOf(store).sellRequests.flatMap(({ id, sellerId }) =>
    ids.includes(sellerId) ? `${id} sold` : [],
  );
  // The sign balances what the move does to the other sums: 500 of profit raise the holdings by
  // 500 and count -500 here, while 50 of tax lower them and count 50.
  return ({ from, to, memo, amount }: Move) => {
    if (isOther(from) || isOther(to)) return 0;
    if (to === accounts.tax || to === accounts.fees)
      return / (tax|pay_management_fee)$/.test(memo) || sold.includes(memo) ? amount : 0;
    // Other money from outside counts 0, because the customer's bank statement already shows it
    // going out.
    if (from === OUTSIDE) return memo.endsWith(' profit') || to.startsWith('reward:') ? -amount : 0;
    return memo === 'reclaim_reward' ? amount : 0;
  };
};

/** What both customers have with us and at the bank, and what it has cost. Nothing but a fault changes it. */
const totalOf = (running: Running) => {
  const { store, customers } = running;
  const ids = customers.map(({ id }) => id);
  // Each sum makes up for another: saving 100,000 raises the holdings and lowers the customer's
  // side of the bank statement by as much. Shares add just the difference to their price outside,
  // since the holdings have them at `worthPerShare`. A premium counts from the moment the policy
  // is issued. Whoever adds a new way to spend or earn money needs its counterpart here, or the
  // test reports a loss.
  return sumOf([
    ...ids.map((id) => store.holdingsOf(id)),
    ...customers.map((customer) => rewardOf(running, customer)),
    // Shares are worth what they are bought for outside.
    ...ids
      .flatMap((id) => packagesOf(store, id))
      .map((one) => (askedFor(one) - worthPerShare(one)) * one.shares),
    ...statement(store).map(({ customerId, amount }) => (ids.includes(customerId ?? '') ? amount : 0)),
    ...ids.flatMap((id) => policiesOf(store, id)).map(({ issuedAt, premium }) => (issuedAt ? premium : 0)),
    ...readBooks(store).moves.map(costOf(running)),
  ]);
};

/** What lies in a customer's accounts: never below 0, and nobody else's to change. */
const heldBy = ({ store }: Running, { id }: Customer) => [
  balanceOf(store, accounts.reward(id)),
  ...flexiblePackagesOf(store, id).map(({ balance }) => balance),
  ...termAccountsOf(store, id).flatMap((one) => [balanceOfTerm(store, one), one.heldAmount]),
  ...groupsWith(store, id).flatMap((group) => savedBy(store, memberIn(group, id)!) || []),
  ...contractsOf(store, id).map((contract) => heldIn(store, contract)),
  ...packagesOf(store, id).map((one) => one.shares),
];

/** Whether the history of the flexible savings adds up to what they hold. */
const isTold = ({ store }: Running, { id }: Customer) => {
  // Rows that are still new count as well, since a withdrawal leaves the balance when it is asked
  // for. New savings don't: their money hasn't arrived in the account yet.
  const rows = historyOf(store, id).filter(
    ({ status, description }) => status === 'success' || (status === 'new' && description !== 'savings'),
  );
  // An income here is the customer's, so it leaves the savings: 200,000 saved and 50,000 withdrawn
  // make 150,000.
  const moved = sumOf(rows.map(({ type, amount }) => (type === 'income' ? -amount : amount)));
  return moved === balanceOf(store, accounts.flexible(id));
};

/** Until the next seconds, minutes, morning or evening, or the end of a short term. */
const pause = (now: number) => {
  const later = untilHour(now, oneOf([9.1, 10, 20]));
  // In seconds. A third of the draws don't wait at all, so that the next customer acts while
  // earlier work is still under way; the longest goes eight days past the hour drawn.
  return oneOf([0, 0, 0, 0, 2, 10, 10, 180, 180, later, later, later + 8 * 24 * 3600]);
};

test.each(SEEDS)('whatever customers save, every dong stays theirs (%d)', async (seed) => {
  // Comes before anything is drawn, so that a seed gives the same course again.
  begin(seed);
  const running = start();
  const { customers, control, store } = running;
  const done = new Set<string>();
  const wrong: unknown[] = [];
  for (let turn = 0; turn < TURNS; turn += 1) {
    changeWorld(running);
    const index = turn % 2;
    const name = oneOf(Object.keys(OPERATIONS));
    const friend = customers[1 - index]!;
    // Read after the change outside and right before the operation, so that a difference can only
    // come from the operation.
    const [before, untouched] = [totalOf(running), heldBy(running, friend)];
    const answer: any = await OPERATIONS[name]!(turnOf(running, index));
    // Remembers which operations have been accepted at least once.
    if (!answer.message && !answer.error_message) done.add(name);
    const after = totalOf(running);
    // Compared before the clock moves, because time alone may change what the friend holds.
    const isOwn = isDeepStrictEqual(heldBy(running, friend), untouched);
    const seconds = pause(store.clock.now());
    control.clock.advance({ seconds });
    const later = totalOf(running);
    // Three totals are compared, before the operation, right after it and after the pause, and may
    // differ by less than 3 đ, which leaves room for rounding. Besides, no account may be below 0,
    // each history has to add up, and the shares of each property have to match those held.
    const isKept =
      [before, later].every((total) => Math.abs(total - after) < 3) &&
      customers.every((customer) => heldBy(running, customer).every((held) => held >= 0)) &&
      customers.every((customer) => isTold(running, customer)) &&
      control.realEstate.books().shares.every((property) => property.shares === property.held);
    // A refusal is a fair answer, but an unexpected error counts as a fault even when the money is
    // right. Faults are gathered with their turn and totals instead of stopping the course.
    if (!isKept || !isOwn || answer.message === 'Unexpected error.')
      wrong.push({ turn, who: NAMES[index], name, answer, isOwn, before, after, later, seconds });
  }
  expect(wrong).toEqual([]);
  // If nearly everything were refused, no money would move and the checks above would prove
  // little.
  expect(done.size).toBeGreaterThan(Object.keys(OPERATIONS).length / 2);
});

/*
 * Takes a whole backend through the life of a subscription to the banks basket: paying, buying,
 * rebalancing, renewing, cancelling and the sale at the end. Each test gets its own backend from
 * start, acts mainly through GraphQL requests as the verified customer, and reads the outcome from
 * the same API, the cash records and the ledger. Nothing happens between requests unless the clock
 * is moved, so the steps alternate between asking and advancing. A subscription has to be charged
 * before an order is taken, and an order has to be filled before the next one.
 */
import { createBackend, seededCustomers } from '../..';
import { readBooks } from '../../ledger/ledger';
import { noticesOf } from '../../notifications/notify';
import { sharePermissions } from '../../referral/friends';
import { addReferral } from '../../referral/referrals';
import { ask, signature, tokenOf } from '../../testing';
import { findStock } from '../market/stocks';
import { placeOrder } from '../trading/placing';
import { accountOf, type Wish } from '../trading/records';
import { cancelSubscription } from './subscriptions';

const PIN = '135790';
const BANKS = 'theme-banks';

/** A customer with an own account and money in it, on a Wednesday in Vietnam, a day before baskets are rebalanced. */
const start = (cash = 5_000_000) => {
  // The dates below follow from this moment. A month begun on 10 March is paid until 23:59:59 on 9
  // April, a Friday, so the two days customers have for selling fall on a weekend and run out
  // before Monday, 12 April.
  const backend = createBackend({ begins: Date.parse('2027-03-10T10:00+07:00') });
  const { control, store } = backend;
  const { id: customerId } = seededCustomers.verified;
  // Moments are Vietnamese wall time without seconds, and only later ones make sense, as the
  // difference is what the clock advances by. From 10:00:10 on 10 March, '2027-03-11T10:01' is
  // 86,450 seconds away.
  const goTo = (moment: string) =>
    control.clock.advance({ seconds: (Date.parse(`${moment}:00+07:00`) - store.clock.now()) / 1000 });
  control.trading.deposit({ customerId, account: 'own', amount: cash });
  // Answers with the GraphQL error if there is one, otherwise with the first root field, so a
  // query should ask for one root field only. That is why some refusals below are matched by
  // `message` and others by `error_message` within a normal answer.
  const send = async (query: string): Promise<any> => {
    const token = await tokenOf(backend, 'verified');
    const { data, error } = await ask(backend, query, { endpoint: 'stock', token, headers: signature() });
    return error ?? Object.values(data)[0];
  };
  // The answer is from before the clock moves, so it still shows the payment as PENDING. The four
  // seconds afterwards let the charge go through, and whoever awaits this can count on the
  // subscription being there if the money was.
  const subscribe = async (plan = 'month') => {
    const answer = await send(`mutation { theme_subscribe(theme_id: "${BANKS}", plan_id: "${BANKS}-${plan}",
      pin_code: "${PIN}") { status error_message transaction { id status } } }`);
    control.clock.advance({ seconds: 4 });
    return answer;
  };
  const order = async (side: 'BUY' | 'SELL', amount: number) =>
    send(`mutation { theme_place_basket_order(input: { theme_id: "${BANKS}", amount: ${amount},
      bid_ask_type: ${side}, pin_code: "${PIN}" }) { status error_message basket_group_order { group_order_id } } }`);
  const theme = () =>
    send(`{ theme(theme_id: "${BANKS}") { ... on Theme { is_forced_selling
      subscription { planId ended_at unsubscribed_at } stock_portfolio_items { weight stock_asset { code } }
      rebalance_schedules { id status rebalanced_at }
      theme_basket { id performance { num_of_stocks sellable_value tamv total_cost_value }
        basket_performance_chart { timestamp basket_performances }
        basket_portfolio_items { weight quantity sellable_quantity stock_asset { code } } } } } }`);
  /** A stock by itself, outside of any basket. */
  const trade = (wish: Wish) =>
    placeOrder(store, store.customers.get(customerId)!, accountOf(store, { id: customerId }, 'own')!, wish);
  // Quantities by stock code, such as { VCB: 5 }. A stock that the basket has sold completely has
  // no entry, so an empty basket gives {}.
  const held = async () =>
    Object.fromEntries(
      (await theme()).theme_basket.basket_portfolio_items.map((item: any) => [
        item.stock_asset.code,
        item.quantity,
      ]),
    );
  // The underscore keeps it apart from the parameter `cash`, the opening deposit; it is handed out
  // as `cash`.
  const cash_ = () => control.trading.records({ customerId, account: 'own' }).cash;
  // Money is moved from one ledger account to another, so the balances of all accounts together
  // must stay at zero, whatever was bought, sold or charged.
  const isBalanced = () =>
    Object.values(readBooks(store).balances).reduce((sum, balance) => sum + balance, 0) === 0;
  return {
    ...backend,
    customerId,
    goTo,
    send,
    subscribe,
    order,
    theme,
    trade,
    held,
    cash: cash_,
    isBalanced,
  };
};

test('a subscription is paid from the buying power, renewed by itself, and ends when the money is short', async () => {
  const { subscribe, theme, cash, goTo, order, isBalanced } = start(25_000);
  // There is money enough for this order, so the refusal can only come from the lack of a
  // subscription.
  expect(await order('BUY', 20_000)).toMatchObject({ error_message: 'theme_not_subscribe_yet' });
  expect(await subscribe()).toMatchObject({ status: 'success', transaction: { status: 'PENDING' } });
  expect(cash()).toBe(15_000);
  // This is 23:59:59 on 9 April in Vietnam: the end is counted from the midnight that began 10
  // March, one month on and one second back, not from the hour of the payment.
  expect((await theme()).subscription).toMatchObject({ ended_at: '2027-04-09T16:59:59.000Z' });
  expect(await subscribe()).toMatchObject({
    status: 'failed',
    error_message: 'tmt_theme_already_subscribed',
  });

  // The first month ended in the night, and the renewal is dated one second after that end, at
  // midnight on 10 April. It takes 10,000 of the 15,000 left, and the new end is counted from 10
  // April, not from this visit at ten.
  goTo('2027-04-10T10:00');
  expect(cash()).toBe(5_000);
  expect((await theme()).subscription).toMatchObject({ ended_at: '2027-05-09T16:59:59.000Z' });
  // Now 5,000 is left for a price of 10,000, so the renewal fails and takes nothing. With no
  // basket to sell, the subscription is removed at once instead of waiting for money.
  goTo('2027-05-10T10:00');
  expect([cash(), (await theme()).subscription]).toEqual([5_000, null]);
  expect(isBalanced()).toBe(true);
});

test('how a rebalancing changes the weights is told to subscribers only', async () => {
  const { subscribe, theme, send } = start();
  // The schedule and its id can be read without a subscription; only the weights behind it are
  // refused.
  const [next] = (await theme()).rebalance_schedules;
  const weights = () =>
    send(`{ theme_rebalance_schedule(schedule_id: "${next.id}") { rebalance_stocks { new_weight } } }`);
  expect(await weights()).toMatchObject({ message: 'tmt_theme_not_subscribe_yet' });
  await subscribe();
  expect((await weights()).rebalance_stocks.length).toBeGreaterThan(2);
});

test('a basket is bought stock by stock for no more than its amount, and sold in part and as a whole', async () => {
  const { subscribe, order, theme, control, send, cash, isBalanced } = start();
  await subscribe();
  // What is left after the fee, 4,990,000. Ordering one more than this is refused, and ordering
  // exactly this is accepted, which pins the limit to the last unit.
  const before = cash();
  expect(await order('BUY', 1000)).toMatchObject({ error_message: 'order_amount_out_of_range' });
  expect(await order('BUY', before + 1)).toMatchObject({ error_message: 'buying_power_not_enough' });
  const { basket_group_order } = await order('BUY', before);
  const read = () =>
    send(`{ theme_basket_group_order(theme_id: "${BANKS}", group_order_id: "${basket_group_order.group_order_id}") {
      group_order { status total_order_count fully_filled_order_count cancellable_at } } }`);
  // Two seconds in, one of the three orders is filled; the five seconds after the next refusal
  // complete the others. While any is open, a second group order is refused.
  control.clock.advance({ seconds: 2 });
  expect((await read()).group_order).toMatchObject({
    total_order_count: 3,
    fully_filled_order_count: 1,
    cancellable_at: '2027-03-10T07:30:00.000Z',
  });
  expect(await order('BUY', 1_000_000)).toMatchObject({
    error_message: 'still_basket_group_order_is_pending',
  });
  control.clock.advance({ seconds: 5 });
  expect((await read()).group_order).toMatchObject({
    status: 'FULLY_FILLED',
    fully_filled_order_count: 3,
    cancellable_at: null,
  });
  expect(cash()).toBeGreaterThanOrEqual(0);

  const { theme_basket: bought } = await theme();
  expect(bought.performance).toMatchObject({ num_of_stocks: 3, sellable_value: expect.any(Number) });
  expect(await order('SELL', Math.floor(bought.performance.sellable_value / 2))).toMatchObject({
    status: 'success',
  });
  control.clock.advance({ seconds: 6 });
  const left = (await theme()).theme_basket.performance.sellable_value;
  // With one digit of precision the share left may differ from one half by less than 0.05, which
  // leaves room for the rounding of quantities.
  expect(left / bought.performance.sellable_value).toBeCloseTo(0.5, 1);

  const sellAll = (pin: string, basket = bought.id) =>
    send(`mutation { thematic_sell_all_basket_portfolio(input: { basket_id: "${basket}", pin_code: "${pin}" })
      { status error_message } }`);
  expect(await sellAll('000000')).toMatchObject({ message: 'invalid_pin_code' });
  // A wrong PIN fails the request as a whole, while a basket id that isn't the customer's comes
  // back as a failed answer.
  expect(await sellAll(PIN, 'basket-somebody-theme-banks')).toMatchObject({
    error_message: 'theme_basket_not_found',
  });
  expect(await sellAll(PIN)).toMatchObject({ status: 'success' });
  control.clock.advance({ seconds: 6 });
  expect((await theme()).theme_basket.basket_portfolio_items).toEqual([]);
  expect(isBalanced()).toBe(true);
});

test.each([1, 40])(
  'a registered basket has the new weights after the rebalancing (%d orders)',
  async (times) => {
    // The deposit grows with the number of orders: 20,000,000 for one order of 8,000,000, and
    // 800,000,000 for forty of 6,000,000, which cost 240,000,000 together.
    const { subscribe, order, theme, control, send, goTo, cash, isBalanced } = start(20_000_000 * times);
    await subscribe();
    for (let bought = 0; bought < times; bought += 1) {
      expect(await order('BUY', times > 1 ? 6_000_000 : 8_000_000)).toMatchObject({ status: 'success' });
      // Each order must be filled before the next, which would otherwise be refused as pending.
      // Forty rounds take four minutes, so the basket is complete long before the rebalancing on
      // the next day.
      control.clock.advance({ seconds: 6 });
    }
    const [next] = (await theme()).rebalance_schedules;
    expect(next).toMatchObject({ status: 'NEW', rebalanced_at: '2027-03-11T03:00:00.000Z' });
    const register = () =>
      send(`mutation { theme_register_rebalance_schedule(schedule_id: "${next.id}") { status } }`);
    expect(await register()).toEqual({ status: 'success' });
    const before = cash();

    // The rebalancing is due at 03:00 UTC, which is 10:00 in Vietnam, so this looks at it one
    // minute later.
    goTo('2027-03-11T10:01');
    const schedule = await send(`{ theme_rebalance_schedule(schedule_id: "${next.id}") {
    status rebalance_registered_basket { status } } }`);
    expect(schedule).toEqual({ status: 'REBALANCED', rebalance_registered_basket: { status: 'SUCCESS' } });
    const { stock_portfolio_items, theme_basket } = await theme();
    for (const { weight, stock_asset } of stock_portfolio_items) {
      // A stock of the theme that is missing from the basket makes the next line throw, so this
      // also checks that everything in the theme is held.
      const held = theme_basket.basket_portfolio_items.find(
        (item: any) => item.stock_asset.code === stock_asset.code,
      );
      expect(Math.abs(held.weight - weight)).toBeLessThan(0.01);
    }
    // The purchases are paid from the sales: the customer adds nothing, and less than 10,000 is
    // left over.
    expect(cash()).toBeGreaterThanOrEqual(before);
    expect(cash() - before).toBeLessThan(10_000);
    expect(isBalanced()).toBe(true);
  },
);

describe('who is short of money when the subscription ends', () => {
  // After the fee 4,000,000 remains, and the basket takes up to 3,995,000 of it, too much for
  // another 10,000 to be left. By 09:20 on Monday, 12 April, the renewal has failed and the two
  // days for selling are over, but the sale waits for 13:00, so the basket is still whole.
  const prepare = async () => {
    const customer = start(4_010_000);
    await customer.subscribe();
    await customer.order('BUY', 3_995_000);
    customer.goTo('2027-04-12T09:20');
    expect(customer.cash()).toBeLessThan(10_000);
    expect(await customer.theme()).toMatchObject({ is_forced_selling: true });
    return customer;
  };

  test('keeps the basket by adding money before it is sold', async () => {
    const { control, customerId, theme, cash, held } = await prepare();
    const [before, basket] = [cash(), await held()];
    control.trading.deposit({ customerId, account: 'own', amount: 50_000 });
    control.clock.advance({ seconds: 1 });
    // A late payment starts a new period at the moment it is made, not at the old end: from 12
    // April it runs to the end of 11 May. The days in between aren't charged, so 50,000 comes in
    // and 10,000 goes out.
    expect(await theme()).toMatchObject({
      is_forced_selling: false,
      subscription: { unsubscribed_at: null, ended_at: '2027-05-11T16:59:59.000Z' },
    });
    expect([cash(), await held()]).toEqual([before + 40_000, basket]);
  });

  test('pays for no further month by selling it', async () => {
    const { control, theme, send } = await prepare();
    const { theme_basket } = await theme();
    await send(`mutation { thematic_sell_all_basket_portfolio(input: { basket_id: "${theme_basket.id}",
      pin_code: "${PIN}" }) { status } }`);
    // Single seconds let the subscription be looked at while the sales come in. Their proceeds
    // would cover the fee, but nothing is charged while the group order is pending or once the
    // basket is empty.
    for (let second = 0; second < 8; second += 1) control.clock.advance({ seconds: 1 });
    expect((await theme()).subscription).toBeNull();
    const payments = await send('{ theme_subscription_transactions { nodes { status } } }');
    // The first month and the one failed renewal. Later checks without money make no new payment,
    // so the list doesn't grow while the customer is short.
    expect(payments.nodes).toEqual([{ status: 'SUCCESS' }, { status: 'FAILED' }]);
  });
});

test('who has no subscription is sent a part of the basket; who holds it sees all of it', async () => {
  const { subscribe, order, theme, store, customerId, control } = start();
  const shown = async () => (await theme()).stock_portfolio_items.length;
  const locked = await shown();
  await subscribe();
  const all = await shown();
  expect(locked).toBeLessThan(all);
  await order('BUY', 4_000_000);
  control.clock.advance({ seconds: 6 });
  cancelSubscription(store, customerId, BANKS);
  // This leads to 10 April, the day after the paid month and within the two days for selling. The
  // subscription has run out but the basket is still held, and that alone keeps the whole list
  // open.
  control.clock.advance({ days: 31 });
  expect(await shown()).toBe(all);
});

describe('a rebalancing', () => {
  /** A customer whose basket takes part in the next one. */
  const prepare = async () => {
    const customer = start();
    await customer.subscribe();
    await customer.order('BUY', 4_000_000);
    customer.control.clock.advance({ seconds: 6 });
    const [next] = (await customer.theme()).rebalance_schedules;
    // Reads the schedules anew, so a later call registers for the one that is first by then, while
    // `status` keeps asking about the one that was first at the start.
    const register = async () => {
      const [{ id }] = (await customer.theme()).rebalance_schedules;
      return customer.send(`mutation { theme_register_rebalance_schedule(schedule_id: "${id}") { status } }`);
    };
    const status = async () => {
      const query = `{ theme_rebalance_schedule(schedule_id: "${next.id}") { rebalance_registered_basket { status } } }`;
      return (await customer.send(query)).rebalance_registered_basket?.status;
    };
    expect(await register()).toEqual({ status: 'success' });
    return { ...customer, register, status, before: [await customer.held(), customer.cash()] };
  };

  test('sells nothing when it could not buy what the basket lacks', async () => {
    const { goTo, status, held, cash, before } = await prepare();
    const stocks = ['VCB', 'TCB', 'MBB'].map((code) => findStock(code)!);
    for (const stock of stocks) stock.isOnSale = false;
    goTo('2027-03-11T10:01');
    // The stocks are found without a store, so the flag would outlast this backend. It is set back
    // before the expectations, since a failing one would end the test and leave the stocks off
    // sale for those after it.
    for (const stock of stocks) stock.isOnSale = true;
    expect(await status()).toBe('FAILED');
    expect([await held(), cash()]).toEqual(before);
  });

  test('buys when its sales are filled, however long the market takes for them', async () => {
    const { control, goTo, status, cash, before, isBalanced } = await prepare();
    control.outside.hold({ actor: 'exchange' });
    goTo('2027-03-11T10:01');
    // With the exchange held, the sales can't be filled, so the basket stays REGISTERED past the
    // hour of the rebalancing instead of failing. One second after the release both the sales and
    // the purchases are through.
    expect(await status()).toBe('REGISTERED');
    control.outside.release({ actor: 'exchange' });
    control.clock.advance({ seconds: 1 });
    expect(await status()).toBe('SUCCESS');
    expect(Math.abs(cash() - (before[1] as number))).toBeLessThan(10_000);
    expect(isBalanced()).toBe(true);
  });

  test('is no investment that friends hear of', async () => {
    const { store, customerId, goTo, status, trade } = await prepare();
    const friend = store.customers.get(seededCustomers.premium.id)!;
    addReferral(store, friend, store.customers.get(customerId)!);
    // Both sides share and want to know, so a missing notice can't be put down to a permission.
    for (const id of [customerId, friend.id])
      sharePermissions(store).set(id, { know_friend_investment: true, share_my_investment: true });
    const told = (id: string, what: string) =>
      noticesOf(store, id).filter(({ news }) => news === what).length;
    // Counted beforehand, so that only notices from the rebalancing make the difference.
    const bought = told(customerId, 'shares_bought');
    goTo('2027-03-11T10:01');
    expect(await status()).toBe('SUCCESS');
    expect(told(customerId, 'shares_bought')).toBeGreaterThan(bought);
    expect(told(friend.id, 'friend_invested')).toBe(0);
    // The counter-check: a purchase outside the basket does reach the friend, which shows that the
    // silence before was due to the rebalancing and not to the referral.
    trade({ code: 'FPT', side: 'BUY', amount: 20_000 });
    store.catchUp();
    expect(told(friend.id, 'friend_invested')).toBe(1);
  });

  test('takes place for who has cancelled only until the subscription ends', async () => {
    const { goTo, send, register, status } = await prepare();
    await send(`mutation { theme_cancel_subscription(theme_id: "${BANKS}") { status } }`);
    goTo('2027-03-11T10:01');
    expect(await status()).toBe('SUCCESS');
    // The subscription is still paid until the end of 9 April, yet registering is refused: what
    // counts is whether it reaches as far as the rebalancing on offer.
    goTo('2027-04-08T10:01');
    expect(await register()).toMatchObject({ message: 'tmt_theme_not_subscribe_yet' });
  });

  test('that came after the end of a subscription is no matter of a later one', async () => {
    const { store, customerId, goTo, send, register, subscribe } = await prepare();
    // On the last paid day the subscription isn't cancelled yet, so registering for a rebalancing
    // beyond its end is accepted. Cancelling afterwards leaves that registration without a
    // subscription.
    goTo('2027-04-09T10:00');
    expect(await register()).toEqual({ status: 'success' });
    await send(`mutation { theme_cancel_subscription(theme_id: "${BANKS}") { status } }`);
    // The basket is sold.
    goTo('2027-04-12T13:00');
    goTo('2027-09-08T10:00');
    expect(await subscribe()).toMatchObject({ status: 'success' });
    // The newest notice comes first. If the old registration were taken up under the new
    // subscription, word of it would stand before that of the payment.
    expect(noticesOf(store, customerId)[0]!.news).toBe('theme_paid');
  });
});

test('after the end of a cancelled subscription the basket is sold, and the money stands in the account', async () => {
  const { subscribe, order, theme, control, send, goTo, cash, isBalanced } = start();
  await subscribe();
  await order('BUY', 4_000_000);
  control.clock.advance({ seconds: 6 });
  const cancelled = await send(`mutation { theme_cancel_subscription(theme_id: "${BANKS}") { status } }`);
  expect(cancelled).toEqual({ status: 'success' });
  // Cancelling only stops the renewal; what is paid for stays usable until its end.
  expect(await theme()).toMatchObject({
    is_forced_selling: false,
    subscription: { planId: `${BANKS}-month` },
  });
  goTo('2027-04-12T08:00');
  expect(await theme()).toMatchObject({
    is_forced_selling: true,
    theme_basket: { performance: { num_of_stocks: 3 } },
  });
  expect(await order('BUY', 500_000)).toMatchObject({ error_message: 'theme_not_subscribe_yet' });
  // The two days ended at 23:59:59 on Sunday, but the sale also waits for 13:00, so at eleven all
  // three stocks are still there.
  goTo('2027-04-12T11:00');
  expect((await theme()).theme_basket.basket_portfolio_items).toHaveLength(3);
  goTo('2027-04-12T13:00');
  control.clock.advance({ seconds: 10 });
  expect(await theme()).toMatchObject({ is_forced_selling: false, subscription: null });
  expect((await theme()).theme_basket.basket_portfolio_items).toEqual([]);
  // Of 5,000,000 the fee and the basket leave about 990,000, so a sum this high shows that the
  // proceeds have arrived.
  expect(cash()).toBeGreaterThan(3_500_000);
  expect(isBalanced()).toBe(true);
});

test('what is bought by itself does not belong to the basket, also when the basket had such shares before', async () => {
  const { subscribe, order, trade, held, control, send, goTo } = start();
  const { id: customerId } = seededCustomers.verified;
  await subscribe();
  await order('BUY', 3_000_000);
  control.clock.advance({ seconds: 6 });
  const { VCB, TCB, MBB } = await held();
  // Shares sold by themselves are taken from the basket when it holds them: VCB disappears from it
  // and TCB loses one. The five VCB bought afterwards don't refill it.
  trade({ code: 'VCB', side: 'SELL', quantity: VCB });
  trade({ code: 'TCB', side: 'SELL', quantity: 1 });
  trade({ code: 'VCB', side: 'BUY', quantity: 5 });
  // Quantities can be fractions, so the difference is rounded to two digits to drop what
  // floating-point subtraction leaves behind.
  expect(await held()).toEqual({ TCB: Number((TCB - 1).toFixed(2)), MBB });

  await send(`mutation { theme_cancel_subscription(theme_id: "${BANKS}") { status } }`);
  goTo('2027-04-12T13:00');
  control.clock.advance({ seconds: 10 });
  const { account } = control.trading.records({ customerId, account: 'own' });
  // The forced sale takes TCB and MBB and leaves the five VCB. An array must match in length too,
  // so any other holding would fail this.
  expect(account.holdings).toMatchObject([{ code: 'VCB', quantity: 5 }]);
});

test('who sells for all that the basket is worth keeps no crumbs', async () => {
  const { subscribe, order, theme, held, control } = start();
  for (const [code, price] of Object.entries({ VCB: 60_000, TCB: 25_000, MBB: 25_050 }))
    control.stocks.setPrice({ code, price });
  await subscribe();
  await order('BUY', 4_000_000);
  control.clock.advance({ seconds: 6 });
  const { performance } = (await theme()).theme_basket;
  // The amount has to be turned into quantities of three stocks, where rounding could leave
  // fractions behind. Asking for exactly the sellable value must empty the basket all the same.
  expect(await order('SELL', performance.sellable_value)).toMatchObject({ status: 'success' });
  control.clock.advance({ seconds: 6 });
  expect(await held()).toEqual({});
});

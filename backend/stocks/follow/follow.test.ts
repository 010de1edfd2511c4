/*
 * Drives price alerts, the first-deposit reward, watch lists and news through GraphQL, as the app
 * would, against a backend built anew in each test. Requests go out with the token of a seeded
 * customer, while prices, deposits and the clock are moved through the backend's controls.
 * Refusals are expected as error messages inside the data, since the shared send function fails a
 * test on any GraphQL error. Tests that let days pass must sign in again before their next
 * request. The helpers of each group build on the common open function and add what that group
 * needs.
 */
import { createBackend, seededCustomers } from '../..';
import { ask, signature, tokenOf } from '../../testing';
import { followedCodes } from './followed';

const { id: customerId } = seededCustomers.invested;
const DAY = { days: 1 };

/**
 * Each call makes a backend of its own, so alerts, lists and likes of one test can't leak into
 * another. Everything the backend offers is passed on, next to the helpers.
 */
const open = async () => {
  const backend = createBackend({ controls: true });
  // The object stays the same and only its fields are refilled, so a send function taken before a
  // new sign-in still picks up the new tokens.
  const tokens = { invested: '', verified: '', investor: '' };
  /** A session ends while days pass. */
  const signIn = async () => {
    for (const name of ['invested', 'verified', 'investor'] as const)
      tokens[name] = await tokenOf(backend, name);
  };
  await signIn();
  const send = async (query: string, who: keyof typeof tokens = 'invested') => {
    // The token is looked up at each request, not when send is made, which is what lets signIn
    // renew it halfway through a test.
    const asked = { endpoint: 'frs-stock', token: tokens[who], headers: signature() } as const;
    const { data, error } = await ask(backend, query, asked);
    // A refusal by the rules of a domain arrives in data as error_message. Anything in error
    // therefore means a broken query or a lost session, and stops the test here.
    expect(error).toBeUndefined();
    return data;
  };
  return { ...backend, signIn, send, asOther: (query: string) => send(query, 'verified') };
};

describe('price alerts', () => {
  // The stock is a parameter with a default, so passing undefined also means stock-fpt; refusalOf
  // below relies on that.
  const create = (fields: string, stock = 'stock-fpt') => `mutation {
    create_stock_pricing_alert(input: { stock_asset_id: "${stock}", ${fields} }) {
      error_message stock_pricing_alert { id }
    }
  }`;
  const alert = (fields: string) => `type: PRICE, direction: INCREASE, frequency: EVERYDAY, ${fields}`;
  const start = async () => {
    const backend = await open();
    const { control } = backend;
    // 100 000 is the base from which the tests reckon: 105 000 is a rise of 5%, and 95 000 a fall
    // of 5%.
    control.stocks.setPrice({ code: 'FPT', price: 100_000 });
    // Notifications come newest first, so they are reversed to read in the order of sending. The
    // filter on the link leaves out whatever else the customer was told.
    const told = () =>
      control.notifications
        .of({ customerId })
        .filter(({ link }) => link.includes('price-alert'))
        .map(({ news }) => news)
        .reverse();
    // The clock moves on a second after each price, so two prices set in a row never share one
    // moment.
    const setPrice = (price: number) => {
      control.stocks.setPrice({ code: 'FPT', price });
      control.clock.advance({ seconds: 1 });
    };
    return { ...backend, told, setPrice };
  };

  test('one is told when its price is reached, and at most once a day', async () => {
    const { send, told, setPrice, control, fetch } = await start();
    await send(create(alert('alert_value: 105000')));
    setPrice(104_900);
    expect(told()).toEqual([]);
    // The alert counts as reached at exactly its value: 104 900 was silent, 105 000 tells. The 106
    // 000 that follows is above it too, but falls on the same day and adds nothing.
    setPrice(105_000);
    setPrice(106_000);
    expect(told()).toEqual(['price_rose']);
    const [notice] = control.notifications.of({ customerId });
    expect(notice!.link).toBe('tamberlowv2://price-alert-to-stock-detail/FPT');
    const phone = await fetch(`http://localhost/phone?who=${customerId}`);
    expect(await phone.text()).toContain('FPT đã tăng đến giá bạn đặt');

    // A new day alone brings no second message, though the last price set was above 105 000. It
    // takes the next price, 107 000, to bring one. Nothing is sent after this, so no new sign-in
    // is needed.
    control.clock.advance(DAY);
    expect(told()).toHaveLength(1);
    setPrice(107_000);
    expect(told()).toHaveLength(2);
  });

  test('one that was meant for once is gone afterwards', async () => {
    const { send, told, setPrice } = await start();
    await send(create('type: PRICE, direction: DECREASE, frequency: ONCE, alert_value: 95000'));
    setPrice(94_000);
    expect(told()).toEqual(['price_fell']);
    const { total_stock_pricing_alert_by_user } = await send(
      '{ total_stock_pricing_alert_by_user { total } }',
    );
    // Only the alert of frequency ONCE existed, so a total of 0 shows that firing removed it.
    expect(total_stock_pricing_alert_by_user).toEqual({ total: 0 });
  });

  test('a change is counted over its period', async () => {
    const { send, told, setPrice, control, signIn } = await start();
    // Twenty days are more than the WEEK of the alert, so the whole period looked back on lies
    // after the price of 100 000 was set.
    control.clock.advance({ days: 20 });
    await signIn();
    await send(
      create('type: PERCHANGE, direction: DECREASE, frequency: ONCE, alert_value: 5, period_time: WEEK'),
    );
    // Against 100 000 this is a fall of 4.9%, just short of the 5 asked for. The next price, 95
    // 000, is a fall of exactly 5% and is enough.
    setPrice(95_100);
    expect(told()).toEqual([]);
    setPrice(95_000);
    expect(told()).toEqual(['stock_fell']);
  });

  test('a gain is that of the customer’s own shares', async () => {
    const { control, send } = await start();
    const { id } = seededCustomers.investor;
    const { holdings } = control.trading.records({ customerId: id, account: 'own' }).account;
    // FPT must be among the investor's seeded holdings in the account called own, otherwise the
    // destructuring throws before anything is tested.
    const { cost, quantity } = holdings.find(({ code }) => code === 'FPT')!;
    const fields = 'type: GROWTH, direction: INCREASE, frequency: ONCE, alert_value: 20';
    await send(create(fields), 'investor');
    const told = (gain: number) => {
      // Cost divided by quantity is the average price paid. Rounding up keeps the gain from ending
      // just below the mark: at 1 000 000 for 7 shares, 1.2 times the average is 171 428.57, and
      // 171 428 would still be less than 20%.
      control.stocks.setPrice({ code: 'FPT', price: Math.ceil((cost / quantity) * gain) });
      control.clock.advance({ seconds: 1 });
      // The newest message of any kind is read, so the customer must already have one when the
      // price is still too low; with none, this line would throw.
      return control.notifications.of({ customerId: id })[0]!.news;
    };
    expect(told(1.19)).not.toBe('shares_gained');
    expect(told(1.2)).toBe('shares_gained');
  });

  test.each([
    ['a value of nothing', alert('alert_value: 0'), 'price_alert_value_invalid'],
    [
      'a loss of more than everything',
      'type: PERCHANGE, direction: DECREASE, frequency: ONCE, alert_value: 101',
      'price_alert_value_invalid',
    ],
    [
      'a gain on shares that the customer has not',
      'type: GROWTH, direction: INCREASE, frequency: ONCE, alert_value: 5',
      'stock_not_held',
    ],
  ])('%s is refused', async (_, fields, error_message) => {
    const { send } = await open();
    // The stock is BVH instead of the default, because the last case needs one that this customer
    // doesn't hold. The first two fail on their value whatever the stock.
    const { create_stock_pricing_alert } = await send(create(fields, 'stock-bvh'));
    expect(create_stock_pricing_alert).toEqual({ error_message, stock_pricing_alert: null });
  });

  test('the same one twice, a 51st one, and an unknown stock are refused', async () => {
    const { send } = await open();
    const refusalOf = async (value: number, stock?: string) =>
      (await send(create(alert(`alert_value: ${value}`), stock))).create_stock_pricing_alert.error_message;
    // The values have to differ, as an equal alert would be refused as a duplicate. The loop ends
    // with the list exactly full at 50.
    for (let value = 1; value <= 50; value++) expect(await refusalOf(value)).toBeNull();
    // With the list full, the order of the checks shows: a duplicate is named as such, and so is
    // an unknown stock two lines down. Only a new, valid alert meets the limit.
    expect(await refusalOf(50)).toBe('price_alert_exists');
    expect(await refusalOf(51)).toBe('price_alert_limit_reached');
    expect(await refusalOf(51, 'stock-none')).toBe('stock_not_found');
  });

  test('nobody deletes somebody else’s', async () => {
    const { send, asOther } = await open();
    const { create_stock_pricing_alert } = await send(create(alert('alert_value: 90000')));
    const { id } = create_stock_pricing_alert.stock_pricing_alert;
    const remove = `mutation {
      delete_stock_pricing_alerts(stock_pricing_alert_ids: ["${id}"]) { status error_message }
    }`;
    const list = '{ stock_pricing_alerts_group_by_stock_asset { stock_asset { code } total } }';
    // The same mutation is sent by both customers, so the only difference is who asks. The list is
    // read in between to show that the refused attempt left the alert in place.
    expect((await asOther(remove)).delete_stock_pricing_alerts.status).toBe('failed');
    expect((await send(list)).stock_pricing_alerts_group_by_stock_asset).toEqual([
      { stock_asset: { code: 'FPT' }, total: 1 },
    ]);
    expect((await send(remove)).delete_stock_pricing_alerts.status).toBe('success');
    expect((await send(list)).stock_pricing_alerts_group_by_stock_asset).toEqual([]);
  });
});

test('the first deposit earns a reward that can be claimed', async () => {
  const { control, send } = await open();
  const count = async () =>
    (await send('{ count_stock_user_rewards(status: CLAIMABLE) { amount } }')).count_stock_user_rewards
      .amount;
  control.trading.records({ customerId, account: 'own' });
  expect(await count()).toBe(0);
  // The count is taken right before and right after this deposit, so the step from 0 to 1 can only
  // be its doing.
  control.trading.deposit({ customerId, account: 'own', amount: 1_000_000 });
  expect(await count()).toBe(1);
});

describe('watch lists', () => {
  const start = async () => {
    const backend = await open();
    // The whole answer is returned, not just the category, so that tests can look at refusals as
    // well.
    const create = async (name: string) =>
      (
        await backend.send(`mutation {
        create_watch_list_category(name: "${name}") { status error_message category { id } }
      }`)
      ).create_watch_list_category;
    // The filter is put behind skip: 0 without a comma, which GraphQL treats as white space
    // anyway. Each list comes back as one row, its name followed by its codes, such as Banks, VCB.
    const lists = async (filter = '') => {
      const { watch_list_categories } = await backend.send(
        `{ watch_list_categories(limit: 10, skip: 0 ${filter}) { categories { name order stocks { code } } } }`,
      );
      return watch_list_categories.categories.map(({ name, stocks }: any) => [
        name,
        ...stocks.map(({ code }: any) => code),
      ]);
    };
    return { ...backend, create, lists };
  };

  test('are filled, flipped, put in order and deleted', async () => {
    const { send, create, lists } = await start();
    // The awaits inside the array run one after another, so the lists are created in this order.
    // The spaces around Banks are gone when the lists are read below.
    const [banks, others, empty] = [
      await create(' Banks '),
      await create('Others'),
      await create('Empty'),
    ].map(({ category }) => category.id);
    await send(`mutation {
      update_watch_list_category(watch_list_id: "${banks}", stock_asset_ids: ["stock-vcb", "stock-fpt"]) { status }
    }`);
    // Flipping works for each list on its own: FPT is in Banks and leaves it, and is not in Others
    // and joins it. That leaves only VCB in Banks.
    await send(`mutation {
      update_multiple_watch_list_categories(stock_asset_id: "stock-fpt", category_ids: ["${banks}", "${others}"]) {
        status
      }
    }`);
    await send(`mutation {
      update_watch_list_categories_order(watch_list_ids: ["${empty}", "${others}", "${banks}"]) { status }
    }`);
    expect(await lists()).toEqual([['Empty'], ['Others', 'FPT'], ['Banks', 'VCB']]);
    // The two filters split the lists between them: each list is in exactly one answer, and both
    // keep the order that was set.
    expect(await lists('stock_asset_id: "stock-fpt", is_include: true')).toEqual([['Others', 'FPT']]);
    expect(await lists('stock_asset_id: "stock-fpt", is_include: false')).toEqual([
      ['Empty'],
      ['Banks', 'VCB'],
    ]);
    await send(`mutation { delete_watch_list_category(id: "${empty}") { status } }`);
    expect(await lists()).toHaveLength(2);
  });

  test('have names of their own, and there are ten at most', async () => {
    const { send, create, asOther } = await start();
    const { category } = await create('List 1');
    expect(await create('List 1')).toMatchObject({
      status: 'failed',
      error_message: 'watch_list_category_name_is_already_exists',
    });
    expect(await create('  ')).toMatchObject({ error_message: 'watch_list_name_invalid' });
    // List 1 is there already and the two refused names took no place, so nine more make ten. The
    // eleventh is the first to meet the limit.
    for (let count = 2; count <= 10; count++)
      expect(await create(`List ${count}`)).toMatchObject({ status: 'success' });
    expect(await create('List 11')).toMatchObject({ error_message: 'watch_list_limit_reached' });
    const rename = (name: string) =>
      `mutation { update_watch_list_category(watch_list_id: "${category.id}", name: "${name}") { error_message } }`;
    expect((await send(rename('List 2'))).update_watch_list_category.error_message).toBe(
      'watch_list_category_name_is_already_exists',
    );
    // A list may be given the name that it has already; the check for duplicates must not count
    // the list itself.
    expect((await send(rename('List 1'))).update_watch_list_category.error_message).toBeNull();
    expect((await asOther(rename('Mine'))).update_watch_list_category.error_message).toBe(
      'watch_list_not_found',
    );
  });
});

describe('news', () => {
  const page =
    'stock_news_list { id title like_count is_liked publish_time relation_stocks { code } } has_next';

  test('appear by the clock, and first of each day what concerns the stocks that the customer follows', async () => {
    const { send, control, signIn } = await open();
    // The answer has a single field named after the query, so taking the first value lets one
    // helper read both the plain and the personal list.
    const read = async (what: string) => Object.values<any>(await send(`{ ${what} { ${page} } }`))[0];
    const [latest] = (await read('stock_news_list(limit: 1)')).stock_news_list;
    // Long enough for Tết, when there is little news.
    control.clock.advance({ days: 14 });
    await signIn();
    const { stock_news_list: since } = await read('stock_news_list(limit: 0)');
    // What was newest is now more than ten places down, so the list runs from new to old and has
    // grown. An article that had vanished would give -1 and fail as well. More than ten rows also
    // show that limit: 0 doesn't cut the list.
    expect(since.findIndex(({ id }: any) => id === latest.id)).toBeGreaterThan(10);

    // The stock is taken from the news themselves, so at least one article is sure to concern it.
    // Its id is built from the code in lower case, as in stock-fpt for FPT.
    const about = since.findLast((news: any) => news.relation_stocks.length).relation_stocks[0];
    const { create_watch_list_category } = await send(
      'mutation { create_watch_list_category(name: "Mine") { category { id } } }',
    );
    await send(`mutation {
      update_watch_list_category(
        watch_list_id: "${create_watch_list_category.category.id}", stock_asset_ids: ["stock-${about.code.toLowerCase()}"]
      ) { status }
    }`);
    const { stock_news_list: forYou } = await read('for_you_stock_news_list(limit: 0)');
    // Days are those of Vietnam, seven hours ahead of UTC. An article of 18:00 UTC on 1 March
    // becomes 01:00 on 2 March, and belongs to the second.
    const inVietnam = ({ publish_time }: any) =>
      new Date(Date.parse(publish_time) + 7 * 3_600_000).toISOString().slice(0, 10);
    const concerns = (news: any) => news.relation_stocks.some(({ code }: any) => code === about.code);
    // Object.groupBy keeps date keys in the order in which they first appear, so the days stay
    // newest first like the list they come from.
    const days = Object.values(Object.groupBy<string, any>(since, inVietnam)) as any[][];
    // Only one code is looked at here, so this relies on the signed-in customer following no other
    // stock that the news mention. Within each half of a day the original order must be kept.
    expect(forYou).toEqual(
      days.flatMap((day) => [...day.filter(concerns), ...day.filter((news) => !concerns(news))]),
    );
    expect(await read('for_you_stock_news_list(limit: 1)')).toMatchObject({ has_next: true });
  });

  test('concern the shares in each of a customer’s accounts', async () => {
    const { control, store } = await open();
    const { id } = seededCustomers.investor;
    const held = (['own', 'broker', 'normal', 'margin'] as const).flatMap(
      (account) => control.trading.records({ customerId: id, account }).account.holdings,
    );
    // The followed codes may include more than the shares held, from alerts and watch lists, so
    // only containment is asked for.
    expect([...followedCodes(store, id)]).toEqual(expect.arrayContaining(held.map(({ code }) => code)));
  });

  test('a like is taken back by the next one, and links lead to the stocks', async () => {
    const { send } = await open();
    // The category is chosen so that its newest article names a stock; the link is checked with
    // the first one further down.
    const category = 'news-companies';
    const read = async () =>
      (await send(`{ stock_news_list(category_id: "${category}", limit: 1) { ${page} } }`)).stock_news_list
        .stock_news_list[0];
    const before = await read();
    const like = `mutation { like_stock_news(stock_news_id: "${before.id}") { status } }`;
    await send(like);
    expect(await read()).toEqual({ ...before, is_liked: true, like_count: before.like_count + 1 });
    await send(like);
    // Comparing the whole article shows that the second like restores both the flag and the count,
    // and touches no other field that was read.
    expect(await read()).toEqual(before);

    const article = (id: string) => `{
      stock_news(stock_news_id: "${id}") {
        ... on StockNews { content }
        ... on StockNewsNotFoundError { error_message }
      }
    }`;
    const { code } = before.relation_stocks[0];
    // The closing quotation mark is part of the text looked for, so the link has to end with the
    // code and not merely begin with it.
    expect((await send(article(before.id))).stock_news.content).toContain(`/co-phieu/${code}"`);
    expect((await send(article('news-none'))).stock_news).toEqual({ error_message: 'stock_news_not_found' });
  });
});

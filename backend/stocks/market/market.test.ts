import { createBackend } from '../..';
import { DAY, monthsBefore } from '../../frame/workingDays';
import type { Endpoint } from '../../schema/read';
import { onboardingContent } from '../../documents/content/onboarding';
import { ask } from '../../testing';
import { categories as offered, stocksIn } from './categories';
import { boundsOf, previousClose, priceOf } from './prices';
import { isSettling, nextSessionStart, sessionAt } from './sessions';
import { stocks } from './stocks';

/** A Wednesday in Vietnam, and the Thursday before the New Year's holiday. */
const wednesday = (time: string) => Date.parse(`2026-12-23T${time}:00+07:00`);
const newYearsEve = (time: string) => Date.parse(`2026-12-31T${time}:00+07:00`);
const monday = (time: string) => Date.parse(`2027-01-04T${time}:00+07:00`);

test.each([
  ['08:59', 'CLOSED', wednesday('09:00')],
  ['09:00', 'ATO', wednesday('09:15')],
  ['09:15', 'OPENING', wednesday('11:30')],
  ['11:30', 'LUNCH_BREAK', wednesday('13:00')],
  ['14:29', 'OPENING', wednesday('14:30')],
  ['14:30', 'ATC', wednesday('14:45')],
  ['14:45', 'CLOSED', wednesday('09:00') + 24 * 60 * 60 * 1000],
])('at %s the session is %s', (time, status, endsAt) => {
  expect(sessionAt(wednesday(time))).toEqual({ status, endsAt });
});

test('after the last session of the year the next one is on Monday', () => {
  expect(sessionAt(newYearsEve('15:00'))).toEqual({ status: 'CLOSED', endsAt: monday('09:00') });
  expect(nextSessionStart(newYearsEve('14:00'), 'OPENING')).toBe(monday('09:15'));
  expect([newYearsEve('15:59'), newYearsEve('16:00'), monday('08:00')].map(isSettling)).toEqual([
    true,
    false,
    false,
  ]);
});

test('newcomers choose three stocks, so each list that they are offered holds as many', async () => {
  const backend = createBackend();
  const { categories } = onboardingContent['documents/configs/stock_onboarding_categories'];
  for (const { id } of categories) {
    const list = stocksIn(
      backend.store,
      offered.find((one) => one.id === id)!,
    );
    expect([id, list.length >= 3]).toEqual([id, true]);
  }
});

describe('prices', () => {
  const { store, control } = createBackend();

  test('stay between floor and ceiling, and stand still while nobody trades', () => {
    for (const { code } of stocks) {
      const { floor, ceiling } = boundsOf(store, code, wednesday('10:00'));
      for (const time of ['09:15', '10:00', '11:00', '13:30', '14:29', '20:00']) {
        expect(priceOf(store, code, wednesday(time))).toBeGreaterThanOrEqual(floor);
        expect(priceOf(store, code, wednesday(time))).toBeLessThanOrEqual(ceiling);
      }
      expect(priceOf(store, code, wednesday('11:30'))).toBe(priceOf(store, code, wednesday('13:00')));
      expect(priceOf(store, code, wednesday('14:45'))).toBe(priceOf(store, code, wednesday('23:00')));
      // The day's last price is the one from which the next day starts.
      expect(previousClose(store, code, newYearsEve('10:00') + 4 * 24 * 60 * 60 * 1000)).toBe(
        priceOf(store, code, newYearsEve('14:45')),
      );
    }
  });

  test('that are set hold from then on, and not before', () => {
    const before = priceOf(store, 'FPT', store.clock.now() - 1);
    control.stocks.setPrice({ code: 'FPT', price: 120_000 });
    control.clock.advance({ days: 4 });
    expect(priceOf(store, 'FPT')).toBe(120_000);
    expect(priceOf(store, 'FPT', store.clock.now() - 5 * 24 * 60 * 60 * 1000)).not.toBe(120_000);
    expect(before).not.toBe(120_000);
  });
});

describe('what the app asks for', () => {
  const backend = createBackend();
  const read = async (endpoint: Endpoint, query: string) => (await ask(backend, query, { endpoint })).data;

  test('a chart ends with the price of now, and its growth is that of its ends', async () => {
    const { price } = backend.control.stocks.price({ code: 'FPT' });
    for (const type of ['D', '1W', '1M', '3M', '1Y', '5Y']) {
      const { get_stock_intraday_stats: chart } = await read(
        'ws-stock',
        `{ get_stock_intraday_stats(input: { stock_code: "FPT", type: "${type}" }) { t c v total_growth { growth_amount } } }`,
      );
      expect(chart.t.length).toBeGreaterThan(1);
      expect(chart.t).toEqual([...new Set(chart.t)].toSorted((one, other) => Number(one) - Number(other)));
      expect([chart.c.length, chart.v.length]).toEqual([chart.t.length, chart.t.length]);
      expect(Math.min(...chart.v)).toBeGreaterThanOrEqual(0);
      expect(chart.c.at(-1)).toBe(price);
      expect(chart.total_growth.growth_amount).toBe(price - chart.c[0]);
    }
  });

  test.each([
    ['1M', 1],
    ['1Y', 12],
    ['5Y', 60],
  ])('a chart of %s begins so many months ago', async (type, months) => {
    const { get_stock_intraday_stats: chart } = await read(
      'ws-stock',
      `{ get_stock_intraday_stats(input: { stock_code: "FPT", type: "${type}" }) { t } }`,
    );
    const start = monthsBefore(backend.store.clock.now(), months);
    // Holidays and a weekend may lie before that day.
    expect(Math.abs(Number(chart.t[0]) * 1000 - start)).toBeLessThan(12 * DAY);
  });

  test.each([
    ['fpt', ['FPT', 'FRT']],
    ['hoa phat', ['HPG']],
    ['Hòa Phát', ['HPG']],
    ['đức', ['DGC']],
    [' ', []],
  ])('%s finds %j', async (keywords, codes) => {
    const { search_stocks: found } = await read(
      'ws-stock',
      `{ search_stocks(keywords: "${keywords}") { stocks { code } } }`,
    );
    expect(found.stocks.map(({ code }: { code: string }) => code)).toEqual(codes);
  });

  test('a company is found and called by its English name in English', async () => {
    const { data } = await ask(
      backend,
      '{ search_stocks(keywords: "mobile world") { stocks { name short_name description } } }',
      { endpoint: 'ws-stock', headers: { 'accept-language': 'en' } },
    );
    const description = expect.stringMatching(/^Mobile World \(/);
    expect(data.search_stocks.stocks).toEqual([
      { name: 'Mobile World', short_name: 'Mobile World', description },
    ]);
  });

  test('texts about a stock are chosen by code, stock and date', async () => {
    const codesFor = async (query: string) => {
      const { stock_contents: contents } = await read(
        'stock',
        `{ stock_contents(query: "${query}") { nodes { code parsed_content(stock_asset_id: "stock-fpt") } } }`,
      );
      expect(JSON.stringify(contents)).not.toContain('{{');
      return contents.nodes.map(({ code }: { code: string }) => code);
    };
    const now = backend.store.clock.date().toISOString();
    expect(await codesFor(`code:PE_1,PB_1 stockAssetId:stock-fpt status:ACTIVE publishedAt:${now}`)).toEqual([
      'PE_1',
      'PB_1',
    ]);
    expect(await codesFor('stockAssetId:stock-fpt publishedAt:2020-01-01T00:00:00.000Z')).toEqual([]);
  });

  test('a report can be opened, one that nobody wrote can not', async () => {
    const { get_broker_house_recommendations: all } = await read(
      'ws-stock',
      `{ get_broker_house_recommendations(limit: 1) {
        broker_house_recommendations { analyst { recommendations { report_link } } }
      } }`,
    );
    const link: string = all.broker_house_recommendations[0].analyst.recommendations[0].report_link;
    const report = await backend.fetch(link);
    expect(report.headers.get('content-type')).toBe('application/pdf');
    expect(
      Buffer.from(await report.arrayBuffer())
        .subarray(0, 4)
        .toString(),
    ).toBe('%PDF');
    expect((await backend.fetch(link.replace(/-\d+\.pdf$/, '-1.pdf'))).status).toBe(404);
  });
});

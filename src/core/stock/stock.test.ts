import { Platform } from 'react-native';
import {
  calculatePlacePrice,
  convertTimestamp,
  convertToISOFormat,
  convertToSellSectionData,
  findStocks,
  formatDataToPiceChartFRS,
  getClosetZeroValue,
  getDateRange,
  getDiffDate,
  getDiffInfo,
  getMaximumAmountToInput,
  getMinimumAmountToInput,
  getMPTradingSession,
  getMPTradingTime,
  getNextDozenValue,
  getStockCodeFromPath,
  getStockFromHTML,
  getStockWebviewSupport,
  getTimeLabels,
  groupByTimeCashTransactions,
  groupByTimeTransactionHistories,
  isBiggerThanDays,
  isDateAfterDate,
  removeRedundantDecimal,
} from '.';

test.each([
  ['1,234.5678', 2, '1,234.56'],
  ['1,234', 1, '1,234'],
])('%s is cut to %s decimals', (typed, decimals, cut) => {
  expect(removeRedundantDecimal(typed, decimals)).toBe(cut);
});

test('what a basket may cost follows from its dearest and its cheapest share', () => {
  const basket = [
    { latestPrice: 20_000, weight: 0.5 },
    { latestPrice: null, weight: 0.5 },
  ];
  expect([getMinimumAmountToInput(basket), getMaximumAmountToInput(basket)]).toEqual([40_000, 3_960_000]);
  expect([getMinimumAmountToInput([]), getMaximumAmountToInput([])]).toEqual([0, 0]);
  expect(calculatePlacePrice(100_000)).toBe(99_973);
});

describe('the ring of a portfolio', () => {
  const ring = (...percentages: number[]) =>
    formatDataToPiceChartFRS(
      percentages.map((percentage, index) => ({ code: `S${index}`, percentage, amount: percentage * 1000 })),
    ).flatMap(({ y, stockCode, amount }) => (y ? [[stockCode, y, amount]] : []));

  test.each([
    [[100], [['S0', 100, '100,000 đ']]],
    [
      [60.004, 39.996],
      [
        ['S0', 60, '60,004 đ'],
        ['S1', 40, '39,996 đ'],
      ],
    ],
    [
      [30, 25, 20, 12, 8, 5],
      [
        ['S0', 30, '30,000 đ'],
        ['S1', 25, '25,000 đ'],
        ['S2', 20, '20,000 đ'],
        ['S3', 12, '12,000 đ'],
        [expect.any(String), 13, '13,000 đ'],
      ],
    ],
    [
      [99.6, 0.4],
      [
        ['S0', 99.6, '99,600 đ'],
        [expect.any(String), 0.4, '400 đ'],
      ],
    ],
  ])('of %j', (percentages, slices) => {
    expect(ring(...percentages)).toEqual(slices);
  });

  test('shows a stock of the partner that its rounding hides', () => {
    const holdings = [
      { code: 'FPT', amount: 9_000, percentage: 90 },
      { code: 'VNM', amount: 999, percentage: 10 },
      { code: 'HPG', amount: 1, percentage: 0 },
      { code: 'VCB', amount: 0, percentage: 0 },
    ];
    expect(formatDataToPiceChartFRS(holdings, 'RODIZO')[2]?.y).toBe(0.01);
  });
});

test('a chart has few labels, and months over long times', () => {
  const days = (count: number) =>
    Array.from({ length: count }, (_, index) => new Date(2026, 0, 1 + index).getTime());
  expect(getTimeLabels([])).toEqual([]);
  expect(getTimeLabels(days(3))).toEqual(['01/01/2026', '02/01/2026', '03/01/2026']);
  expect(getTimeLabels(days(120))).toEqual(['01/01/2026', '10/02/2026', '22/03/2026', '30/04/2026']);
  expect(getTimeLabels(days(121)).at(-1)).toBe('05/2026');
  const noon = new Date(2026, 0, 2, 12, 30).getTime() / 1000;
  expect(['1W', '5Y', 'X'].map((period) => convertTimestamp(noon, period))).toEqual([
    '02/01 12:30',
    '02/01/2026',
    undefined,
  ]);
  expect([23, -23, 20, 0].map((value) => getNextDozenValue(value))).toEqual([30, -30, 20, 0]);
  expect([[], [-20, -10, 0, 10], [-5, 5, 15], [5, 15]].map(getClosetZeroValue)).toEqual([0, 0, 5, 0]);
});

test('histories stand under their days', () => {
  const rows = [
    { at: '2026-12-22T23:30:00Z', id: '1' },
    { at: '2026-12-22T01:00:00Z', id: '2' },
    { at: 'soon', id: '3' },
  ];
  expect(groupByTimeTransactionHistories(rows, 'at', undefined, 0)).toEqual([
    { title: '22/12/2026', data: rows.slice(0, 2) },
    { title: 'stock.portfolio_order_history_tab.past_label', data: [rows[2]] },
  ]);
  const typed = [{ at: '05/12/2026 09:30' }];
  expect(groupByTimeTransactionHistories(typed, 'at', 'DD/MM/YYYY HH:mm')[0]?.title).toBe('05/12/2026');
});

test.each([
  ['WITHDRAW', 'Gap deduction', 'gap_deduction', undefined],
  ['WITHDRAW', 'to_savings', 'withdrawal_to_fs_label', undefined],
  ['WITHDRAW', 'to_savings_2', 'withdrawal_to_bank_account_label', undefined],
  ['WITHDRAW', 'to_partner_conversion_1', 'withdrawal_to_partner_conversion_label', undefined],
  ['DEPOSIT', 'cash_dividend_FPT', 'cash_dividend_label', 'FPT'],
  ['DEPOSIT', null, 'deposit_from_bank_account_label', undefined],
])('%s %s is %s', (type, transfer_message, movement, code) => {
  const [section] = groupByTimeCashTransactions([
    { type, transfer_message, updated_at: new Date().toISOString() },
  ]);
  expect(section?.title).toBe('stock.portfolio_order_history_tab.today_label');
  expect(section?.data[0]).toMatchObject({ title: `stock.portfolio_cash_history_tab.${movement}` });
  expect(section?.data[0]?.code).toBe(code);
});

test('what can be sold comes first', () => {
  const [ready, waiting] = [{ sellable_quantity: 1 }, { sellable_quantity: 0 }];
  expect(convertToSellSectionData([waiting, ready])).toEqual([
    { title: 'stock.sell_stock_listing.sellable_label', data: [{ ...ready, disabled: false }] },
    { title: 'stock.sell_stock_listing.incoming_label', data: [{ ...waiting, disabled: true }] },
  ]);
  expect(convertToSellSectionData([])).toEqual([
    { title: 'stock.sell_stock_listing.sellable_label', data: [{ code: 'empty_code' }] },
  ]);
  expect(getDiffInfo([{ id: 'a' }, { id: 'b' }], [{ id: 'b' }, { id: 'c' }])).toEqual({
    added: [{ data: { id: 'c' }, status: 'added' }],
    removed: [{ data: { id: 'a' }, status: 'removed' }],
  });
});

test.each([
  ['hoa', ['HPG', 'HSG']],
  ['Hòa', ['HPG', 'HSG']],
  ['hs', ['HSG']],
  [' ', ['HPG', 'HSG']],
])('a list is searched for %s', (text, codes) => {
  const stocks = [
    { code: 'HPG', name: 'Tập đoàn Hòa Phát' },
    { code: 'HSG', name: 'Tập đoàn Hoa Sen' },
  ];
  expect(findStocks(stocks, text).map(({ code }) => code)).toEqual(codes);
});

test('days are counted from midnight to midnight', () => {
  expect(getDiffDate(new Date(2026, 11, 24, 0, 5), new Date(2026, 11, 23, 23, 55))).toBe(1);
  const { startDate, endDate } = getDateRange(30);
  expect(isBiggerThanDays(startDate, endDate, 30)).toBe(false);
  expect(isBiggerThanDays(startDate, endDate, 29)).toBe(true);
  expect([isDateAfterDate(endDate), isDateAfterDate('02/01/2026', '01/01/2026')]).toEqual([false, true]);
  expect(convertToISOFormat('05/12/2026', '09:30:00')).toBe(new Date(2026, 11, 5, 9, 30).toISOString());
});

test('a partner’s history ends with the day that it is in Vietnam', () => {
  jest.useFakeTimers({ now: new Date('2026-12-24T18:30:00Z') });
  expect(getDateRange(30)).toEqual({ startDate: '25/11/2026', endDate: '25/12/2026' });
  expect(['25/12/2026', '26/12/2026'].map((day) => isDateAfterDate(day))).toEqual([false, true]);
  jest.useRealTimers();
});

test.each([
  ['OPENING', false, 'in-hour', 'MP'],
  ['ATO', true, 'ato-hour', 'ATO'],
  ['ATC', false, 'atc-hour', 'ATC'],
  ['LUNCH_BREAK', false, 'gtc-hour', 'GTC'],
  ['CLOSED', true, 'out-of-trading', 'Settlement'],
])('%s, settling: %s', (status, isSettling, time, session) => {
  expect([getMPTradingTime(status, isSettling), getMPTradingSession(status, isSettling)]).toEqual([
    time,
    session,
  ]);
});

test('an article names its stocks by links', () => {
  const marker = '/co-phieu/';
  expect(getStockCodeFromPath('https://site/co-phieu/FPT-tap-doan', marker)).toBe('FPT');
  expect(getStockCodeFromPath('https://site/tin-tuc/1', marker)).toBeNull();
  const html = `<a href="/co-phieu/FPT-a">1</a><a href='/co-phieu/VNM'>2</a><a href="/co-phieu/FPT">3</a>`;
  expect(getStockFromHTML(html, marker)).toEqual(['FPT', 'VNM']);
});

test.each([
  ['android', 27, 'UNSUPPORTED'],
  ['android', 28, 'WEBVIEW'],
  ['ios', '13.4', 'UNSUPPORTED'],
  ['ios', '14.3', 'IN_APP_BROWSER'],
  ['ios', '14.4.1', 'WEBVIEW'],
  ['ios', '16.0', 'WEBVIEW'],
])('on %s %s pages are shown as %s', (system, version, support) => {
  jest.replaceProperty(Platform, 'OS', system as 'ios');
  Object.defineProperty(Platform, 'Version', { value: version, configurable: true });
  expect(getStockWebviewSupport()).toBe(support);
});

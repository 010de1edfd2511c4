import { premiumLines, productLines, type Holdings, type ProductAccess } from './productLines';

const HOLDINGS: Holdings = {
  portfolio: {
    savings_balance: 1_000_000,
    term_savings_balance: 2_000_000,
    group_savings_balance: 4_000_000,
    mf_balance: 500_000,
    real_estate_balance: 0,
  },
  rewardBalance: 50_000,
  fundHoldings: [
    { id: '1', available_quantity: 10, nav: 20_000, total_pending_subscription_amount: 100_000 },
    { id: '2', available_quantity: null, nav: 30_000 },
  ],
  partnerSavings: 0,
  brokerBalance: 0,
};
const ALL: ProductAccess = {
  groupSavings: true,
  funds: true,
  stocks: true,
  withdrawnStocks: false,
  realEstate: true,
  partnerSavings: true,
};

const lineOf = (type: string, holdings = HOLDINGS, access = ALL) =>
  productLines(holdings, access).find((line) => line.type === type);

test('each product with its amount; what is missing is not known', () => {
  expect(productLines(HOLDINGS, ALL).map(({ type, amount }) => [type, amount])).toEqual([
    ['reward', 50_000],
    ['sa', 7_000_000],
    ['mf', 800_000],
    ['st', undefined],
    ['re', 0],
    ['is', undefined],
    ['kafi_wealth', 0],
  ]);
  expect(lineOf('sa', { ...HOLDINGS, portfolio: { savings_balance: 1 } })?.amount).toBeUndefined();
  expect(lineOf('mf', { ...HOLDINGS, fundHoldings: undefined })?.amount).toBeUndefined();
  expect(lineOf('sa', HOLDINGS, { ...ALL, groupSavings: false })?.amount).toBe(3_000_000);
});

test('a premium customer sees the savings, and other products only while there is something in them', () => {
  const portfolio = { ...HOLDINGS.portfolio, mf_balance: 0 };
  const saver = { ...HOLDINGS, portfolio, fundHoldings: [], rewardBalance: 0 };
  const owner = {
    ...saver,
    portfolio: { ...portfolio, real_estate_balance: 90_000_000 },
    rewardBalance: 1,
    policies: 2,
  };
  const savings = { type: 'sa', amount: 7_000_000 };
  expect(premiumLines(saver, ALL)).toMatchObject([savings]);
  expect(premiumLines(owner, ALL)).toMatchObject([
    savings,
    { type: 'reward', amount: 1 },
    { type: 're', amount: 90_000_000 },
    { type: 'is' },
  ]);
});

test('a silent partner hides no line of a premium customer who holds something there, or did', () => {
  const typesOf = (holdings: Partial<Holdings>, held = {}) =>
    premiumLines({ ...HOLDINGS, rewardBalance: 0, fundHoldings: undefined, ...holdings }, ALL, held).map(
      ({ type, amount }) => [type, amount],
    );
  const savings = ['sa', 7_000_000];
  expect(typesOf({})).toEqual([savings, ['mf', undefined]]);
  const portfolio = { ...HOLDINGS.portfolio, mf_balance: 0 };
  expect(typesOf({ portfolio })).toEqual([savings]);
  expect(typesOf({ portfolio }, { mf: true })).toEqual([savings, ['mf', undefined]]);
  expect(typesOf({ portfolio, fundHoldings: [] }, { mf: true })).toEqual([savings]);
  expect(typesOf({ portfolio, partnerSavings: undefined }, { kafi_wealth: true })).toEqual([
    savings,
    ['kafi_wealth', undefined],
  ]);
});

test('rewards and insurance stay when every other product is closed', () => {
  const closed = { ...ALL, funds: false, stocks: false, realEstate: false, partnerSavings: false };
  expect(productLines(HOLDINGS, closed).map(({ type }) => type)).toEqual(['reward', 'sa', 'is']);
});

test.each([
  ['nothing in them: gone', {}, undefined],
  ['stocks', { portfolio: { stock_total_balance: 1 } }, { amount: 1, disabled: true }],
  ['cash at the broker', { brokerBalance: 1 }, { disabled: true }],
])('withdrawn stocks with %s', (_, holdings, line) => {
  const found = lineOf('st', { ...HOLDINGS, ...holdings }, { ...ALL, withdrawnStocks: true });
  if (line) expect(found).toMatchObject({ ...line, title: 'portfolio.stock_only_support_android' });
  else expect(found).toBeUndefined();
});

import {
  ownOrderRow,
  pendingRows,
  termPurchaseRow,
  type PartnerOrder,
  type PendingSources,
} from './pendingOrders';

const NOTHING: PendingSources = {
  waitingPayment: [],
  termPurchases: [],
  partnerOrders: [],
  waitingConfirmation: [],
  holdings: [],
  declaredPartnerOrders: [],
};

const partnerOrder = (id: string, order: Partial<PartnerOrder> = {}): PartnerOrder => ({
  id,
  created_at: '2026-03-01T00:00:00.000Z',
  portfolio_id: 'holding-1',
  order_amount: 2_000_000,
  status: 'NEW',
  payment_target: 'INTERNAL',
  income_transaction: null,
  ...order,
});

const savings = (id: string, created_at: string, confirmed_payment = false) => ({
  id: `transaction-${id}`,
  amount: 500_000,
  created_at,
  confirmed_payment,
  investment_package: { id, type: 'savings' },
});

test.each([
  [
    'savings lead to their package',
    savings('package-1', '2026-03-01T00:00:00.000Z'),
    { id: 'package-1', type: 'fs', amount: 500_000, confirmed_payment: false },
  ],
  [
    'a fund order leads to itself',
    { id: 'order-1', total_amount: 3_000_000, asset: { code: 'MVBF', issuer: { image: 'logo.png' } } },
    { id: 'order-1', type: 'mf', title: 'MVBF', logo: 'logo.png', amount: 3_000_000 },
  ],
  [
    'a package of another kind counts as a fund',
    { id: 'transaction-3', amount: 1, investment_package: { id: 'package-3', type: 'bond' } },
    { id: 'transaction-3', type: 'mf', title: '', amount: 0 },
  ],
])('own orders: %s', (_, order, row) => {
  expect(ownOrderRow(order)).toMatchObject(row);
});

test('a term purchase has the name of its product', () => {
  const purchase = { pid: 'tst-1', amount: 1, createdAt: null, confirmed_payment: null, rewardAmount: null };
  const account = { pid: null, product: { pid: null, name: 'Kỳ hạn 6 tháng', matureInterestRate: null } };
  expect(termPurchaseRow({ ...purchase, account })).toMatchObject({ id: 'tst-1', title: 'Kỳ hạn 6 tháng' });
  expect(termPurchaseRow({ ...purchase, account: null }).title).toBe('pending_order.savings_title');
});

test.each([
  ['NEW', 'INTERNAL', null, 'pendingOrders'],
  ['NEW', 'EXTERNAL', null, 'pendingOrders'],
  ['PROCESSING', 'EXTERNAL', null, 'pendingOrders'],
  ['PROCESSING', 'EXTERNAL', '2026-03-01T01:00:00.000Z', 'confirmedOrders'],
  ['PROCESSING', 'INTERNAL', null, undefined],
  ['SUCCESS', 'EXTERNAL', null, undefined],
])('a partner order that is %s, to be paid %s and received %s stands in %s', (...row) => {
  const [status, payment_target, received_at, list] = row;
  const rows = pendingRows({
    ...NOTHING,
    partnerOrders: [partnerOrder('order', { status, payment_target, income_transaction: { received_at } })],
  });
  const found = (['pendingOrders', 'confirmedOrders'] as const).find((name) => rows[name].length);
  expect(found).toBe(list);
});

test('the newest stands first, and what the customer declared paid stands apart', () => {
  const same = '2026-03-02T00:00:00.000Z';
  const { confirmedOrders, pendingOrders } = pendingRows({
    ...NOTHING,
    waitingPayment: [savings('late', '2026-03-03T00:00:00.000Z', true), savings('one', same)],
    partnerOrders: [partnerOrder('declared'), partnerOrder('open', { portfolio_id: 'unknown' })],
    // The unpaid ones were read before the customer declared this one paid.
    waitingConfirmation: [
      savings('late', '2026-03-03T00:00:00.000Z', true),
      savings('two', same),
      savings('undated', undefined as never),
    ],
    holdings: [{ id: 'holding-1', fund: { code: 'DCDS', logo_url: 'funds/dcds.svg' } }],
    declaredPartnerOrders: ['declared'],
  });
  expect(confirmedOrders.map(({ id }) => id)).toEqual(['late', 'declared']);
  expect(confirmedOrders[1]).toMatchObject({
    title: 'DCDS',
    logo: expect.stringMatching(/funds\/dcds\.png$/),
  });
  expect(pendingOrders.map(({ id }) => id)).toEqual(['undated', 'one', 'two', 'open']);
  expect(pendingOrders[3]).toMatchObject({
    title: '',
    logo: expect.stringMatching(/mf-partner\/dc\/logo\.png$/),
  });
});

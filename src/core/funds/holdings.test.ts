import { convertToDCOrder, holdingsAtPartner, mergeDCMFAndMaveloMFAccount } from './holdings';

const atPartner = holdingsAtPartner([
  {
    id: 'partner-1',
    profit: 50,
    profit_percent: 5,
    balance_quantity: 12,
    available_quantity: 10,
    fund: { id: 'theirs', code: 'DCDS', nav: 100, logo_url: 'dcds.svg' },
    orders: [
      {
        id: 'p1',
        type: 'REDEMPTION',
        status: 'PROCESSING',
        created_at: '2026-12-02T00:00:00Z',
        cash_date: '2026-12-09T00:00:00Z',
      },
    ],
  },
  { id: 'partner-2', balance_quantity: 0, fund: { code: 'DCBF' }, orders: [] },
]);

test('what is held and ordered of one fund in two places is one entry, its latest order first', () => {
  const own = {
    id: 'own-1',
    total_units: 5,
    total_profit: 50,
    current_value: 500,
    asset: { id: 'ours', code: 'DCDS' },
    trade_orders: { docs: [{ id: 'o1', type: 'buy', created_at: '2026-12-03T00:00:00Z' }] },
  };
  const [first, second, ...others] = mergeDCMFAndMaveloMFAccount(atPartner, [
    own,
    { id: 'own-2', asset: { code: 'MVSF' } },
  ]);
  expect(others).toEqual([]);
  expect(first).toMatchObject({
    id: 'partner-1',
    maveloAccountId: 'own-1',
    total_units: 15,
    current_value: 1_500,
    total_profit: 100,
    isROVOVFund: true,
    asset: { id: 'theirs' },
    mergedAsset: { id: 'ours' },
  });
  expect(first?.profit_rate).toBeCloseTo(100 / 1_400);
  expect(first?.trade_orders?.docs?.map(({ id, isMFDCFlow }) => [id, isMFDCFlow])).toEqual([
    ['o1', false],
    ['p1', true],
  ]);
  expect(second).toMatchObject({ id: 'own-2', maveloAccountId: 'own-2' });
  expect(atPartner[0]?.current_value).toBe(1_000);
});

test('nobody knows what units without a price are worth', () => {
  const held = holdingsAtPartner([
    { id: 'partner-1', balance_quantity: 5, available_quantity: 5, fund: { code: 'DCDS' } },
  ]);
  expect(held[0]?.current_value).toBeUndefined();
  const own = { id: 'own-1', total_profit: -50, current_value: 500, asset: { code: 'DCDS' } };
  const [both] = mergeDCMFAndMaveloMFAccount(held, [own]);
  expect([both?.current_value, both?.profit_rate]).toEqual([undefined, undefined]);
});

test('a sale that is being paid is under way at the partner, too', () => {
  expect(convertToDCOrder(undefined)).toEqual([]);
  expect(convertToDCOrder([{ id: 'o1', type: 'sell', status: 'withdrawing', total_units: 3 }])).toMatchObject(
    [{ id: 'o1', type: 'REDEMPTION', status: 'PROCESSING', order_quantity: 3, isMaveloOrder: true }],
  );
});

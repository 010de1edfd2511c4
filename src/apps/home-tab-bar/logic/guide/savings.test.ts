import { savingsGuide } from './savings';

const TERM = {
  pid: 'tst-1',
  amount: 5_000_000,
  account: { product: { matureInterestRate: { duration: 180 } } },
};
const FLEXIBLE = { amount: 300_000, investment_package: { id: 'package-1' } };
const CHOSEN = { productInfo: { pid: 'ts-3m', type: 'ts', matureInterestRate: { duration: 90 } } };

test.each([
  ['nothing yet', [undefined, undefined, {}], { status: 'new', amount: 0 }],
  ['a chosen product', [undefined, undefined, CHOSEN], { status: 'chosen', duration: 90, amount: 0 }],
  [
    'a chosen flexible product with an amount',
    [undefined, undefined, { productInfo: { pid: 'offer', type: 'fs' }, amount: 200_000 }],
    { status: 'chosen', isFlexible: true, amount: 200_000 },
  ],
  [
    'an unpaid deposit, whatever is chosen',
    [undefined, FLEXIBLE, CHOSEN],
    { status: 'pending', isFlexible: true, amount: 300_000, order: { id: 'package-1', type: 'fs' } },
  ],
  [
    'two unpaid orders: the one with a term',
    [TERM, FLEXIBLE, {}],
    { status: 'pending', isFlexible: false, duration: 180, order: { id: 'tst-1', type: 'ts' } },
  ],
] as const)('%s', (_, [term, flexible, selection], guide) => {
  expect(savingsGuide(term, flexible, selection)).toMatchObject(guide);
});

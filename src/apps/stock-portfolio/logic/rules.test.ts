/*
 * Pins the rules of the stock portfolio that need no screen: totals, tabs, cash movements, date
 * ranges and the steps of an opening. Each test calls plain functions with literal input and
 * compares the result, without a backend or rendering. Text keys are compared instead of
 * translations.
 */
import { FRSPortfolioTabIndex as Tab } from '@/core/constants/stock';
import { getDateRange } from '@/core/stock';
import { cashFacts } from './cashMovements';
import { rangeErrors } from './dateRange';
import { partnerOpening } from '@/core/securities/opening';
import { ownTabs, partnerTabs } from './tabs';
import { calculateTotalValues, heldByBuys, withOpenOrders } from './totals';

test('accounts are worth what they hold together, and open orders are a part of it', () => {
  const partner = { totalMoney: 500_000, totalGainLossValue: 20_000, totalMarketValue: 200_000 };
  const own = { balance: 1_000_000, growth: 50_000, marketValue: 300_000 };
  expect(calculateTotalValues(partner, own)).toEqual({
    totalBalance: 1_500_000,
    totalGrowthValue: 70_000,
    totalMarketValue: 500_000,
  });
  // Without an own account only the partner's money counts.
  expect(calculateTotalValues(partner).totalBalance).toBe(500_000);
  // Two buys and a sell of 950,000 are added to the balance; the order without a price counts as
  // zero.
  const orders = [
    { bidask_type: 'BUY', total_pending_amount: 300_000 },
    { bidask_type: 'BUY', total_pending_amount: 200_000 },
    { bidask_type: 'SELL', total_pending_amount: 950_000 },
    // An order of the auction has no price yet.
    { bidask_type: 'SELL', total_pending_amount: null },
  ];
  // The sell is divided by 0.95: 950,000 becomes 1,000,000. With 500,000 of buys, 10,000,000 grows
  // to 11,500,000, while heldByBuys leaves the sell out.
  expect([withOpenOrders(10_000_000, orders), heldByBuys(orders)]).toEqual([11_500_000, 500_000]);
  // The other totals are cut, too.
  expect(withOpenOrders(2_500_000.7, [])).toBe(2_500_000);
});

test('an account has the tabs that it can fill', () => {
  const keys = (account: Parameters<typeof ownTabs>[0]) => ownTabs(account).map(({ key }) => key);
  const all = [Tab.assets, Tab.proportion, Tab.themeOrderHistory, Tab.priceAlerts];
  const few = [Tab.proportion, Tab.priceAlerts];
  expect(keys({ isApproved: true, hasHoldings: false })).toEqual(all);
  // Holdings don't make up for a missing approval. For an approved account on an unsupported phone
  // they do decide: without them two tabs are left, with them all four.
  expect(keys({ isApproved: false, hasHoldings: true })).toEqual(few);
  expect(keys({ isApproved: true, hasHoldings: false, isUnsupported: true })).toEqual(few);
  expect(keys({ isApproved: true, hasHoldings: true, isUnsupported: true })).toEqual(all);
  expect(keys({ isApproved: true, hasHoldings: true, hidesBaskets: true })).not.toContain(
    Tab.themeOrderHistory,
  );
  // The letters in the account number decide: NM gives two tabs, MG all three.
  expect([partnerTabs('088C234510NM').length, partnerTabs('088C234510MG').length]).toEqual([2, 3]);
});

// Each row holds a movement, the facts that matter for it, and the end of its text key. A deposit
// shows its id only when its message marks it as one of the app's own, and a payment for a basket
// shows the basket's name instead of an id. A message that mentions themeName but can't be parsed
// falls back to a plain withdrawal with its id.
test.each([
  [
    { type: 'DEPOSIT', status: 'SUCCESS' },
    { isDeposit: true, id: undefined },
    'success_withdrawal_history_label',
  ],
  [
    { type: 'DEPOSIT', status: 'NEW', transfer_message: 'from_savings', deposit_transaction_id: 'D1' },
    { id: 'D1', outcome: 'pending' },
    'peding_withdrawal_history_label',
  ],
  [
    { type: 'WITHDRAW', status: 'FAILED', withdraw_transaction_id: 'W1' },
    { isDeposit: false, id: 'W1', outcome: 'failed' },
    'failed_deposit_history_label',
  ],
  [
    {
      type: 'WITHDRAW',
      status: 'SUCCESS',
      transfer_message: '{"themeName":"Ngân hàng"}',
      withdraw_transaction_id: 'W2',
    },
    { basket: 'Ngân hàng', id: undefined },
    'success_register_theme_label',
  ],
  [
    {
      type: 'WITHDRAW',
      status: 'SUCCESS',
      transfer_message: 'themeName, cut off {',
      withdraw_transaction_id: 'W3',
    },
    { basket: '', id: 'W3' },
    'success_deposit_history_label',
  ],
])('a movement of money is told as what it is: %j', (movement, facts, text) => {
  // toMatchObject compares only the facts that a row names, so a row can leave out the others.
  expect(cashFacts(movement)).toMatchObject(facts);
  expect(cashFacts(movement).statusText).toBe(`stock.portfolio_cash_history_tab.${text}`);
});

test('the days of a history lie in one year, in order, and in the past', () => {
  const { startDate, endDate } = getDateRange(30);
  expect(rangeErrors({ startDate, endDate })).toEqual({});
  // One mistake is told at both ends, each with its own text.
  expect(rangeErrors({ startDate: endDate, endDate: startDate })).toMatchObject({
    from: 'stock.rodizo_transaction_filter.error_from_date_2',
    to: 'stock.rodizo_transaction_filter.error_to_date_1',
  });
  expect(rangeErrors({ startDate, endDate: '31/12/2099' }).to).toBe(
    'stock.rodizo_transaction_filter.error_to_date_2',
  );
  // This range is short and in order, so only the start before the release date can be at fault.
  expect(rangeErrors({ startDate: '31/05/2023', endDate: '30/06/2023' }).from).toBe(
    'stock.rodizo_transaction_filter.error_from_date_1',
  );
  // The span is 366 days, one above the limit, since it includes 29 February 2024.
  expect(rangeErrors({ startDate: '01/06/2023', endDate: '01/06/2024' }).from).toBe(
    'stock.rodizo_transaction_filter.error_date_range',
  );
});

test('an opening at the partner names the next step, unless somebody else has to take it', () => {
  // The same status gives different results: with 'new' as the second argument the customer has to
  // wait, without it there is a button to continue.
  expect(partnerOpening('NEW', 'new')).toMatchObject({
    waiting: 'stock.create_account_cta.waiting_for_kyc_level_2',
  });
  expect(partnerOpening('NEW').cta).toBe('stock.create_account_cta.continue');
  // The property itself must be absent, not merely undefined, while a review is pending.
  expect(partnerOpening('PENDING_REVIEW')).not.toHaveProperty('cta');
  expect(partnerOpening('REJECTED').cta).toBe('stock.create_account_cta.try_again');
  expect(partnerOpening('APPROVED')).toEqual({});
});

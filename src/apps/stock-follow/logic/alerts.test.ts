/*
 * Runs the alert logic against one made-up stock, from the typed text through alertValueOf to the
 * message of checkAlert, and checks on its own which level is suggested next. The rows sit on and
 * just beside each limit, so a changed comparison such as < to <= shows up here.
 */
import { texts } from '../texts';
import { alertValueOf } from './alertKinds';
import { checkAlert, type AlertFacts } from './checkAlert';
import { getPriceAlertSuggestion } from './suggestion';

// The messages are matched by their wording, so the texts must be loaded before the first check.
beforeAll(() => texts.load());

const alert = { id: '1', frequency: 'ONCE', period_time: null } as const;
const facts: AlertFacts = {
  existing: [
    { ...alert, type: 'PRICE', direction: 'INCREASE', alert_value: 26_000 },
    { ...alert, type: 'PERCHANGE', direction: 'INCREASE', alert_value: 5, period_time: 'WEEK' },
  ],
  lastPrice: 25_000,
  change: -4,
  growth: -8,
  period: 'WEEK',
};

// The order inside checkAlert matters here: zero, then the 100% limit, then duplicates, then what
// holds already. With a change of -4, move_below 3.9 warns since 3.9 < 4, while 4 itself passes.
test.each([
  ['rise_above', '0.', 'error', /lớn hơn 0/],
  ['rise_above', '26', 'error', /đã có cảnh báo cho mức 26.00/],
  ['drop_below', '26', 'warning', /25.00/],
  ['rise_above', '25', 'warning', /25.00/],
  ['drop_below', '25', undefined, undefined],
  ['rise_above', '25.05', undefined, undefined],
  ['move_above', '5', 'error', /tăng 5% trong/],
  ['move_below', '3.9', 'warning', /giảm 4%/],
  ['move_below', '4', undefined, undefined],
  ['move_below', '100.1', 'error', /100%/],
  ['profit_at', '2', undefined, undefined],
  ['loss_at', '7.9', 'warning', /lỗ 8.0%/],
  ['loss_at', '100', undefined, undefined],
] as const)('%s %s: %s', (kind, typed, type, text) => {
  const message = checkAlert(kind, alertValueOf(kind, typed), facts);
  expect(message?.type).toBe(type);
  if (text) expect(message?.text).toMatch(text);
});

test('the same change over another period is another alert', () => {
  expect(checkAlert('move_above', 5, { ...facts, period: 'MONTH' })).toBeUndefined();
});

test('a typed price is whole dong', () => {
  expect(alertValueOf('rise_above', '32.2')).toBe(32_200);
  expect(alertValueOf('profit_at', '5.5')).toBe(5.5);
});

// A level that has been reached is skipped: a gain of exactly 3 leads to 5, and with an average of
// 100,000 to 105,000. Zero counts as a gain, and from 10 either way nothing is offered.
test.each([
  [0, 3, 103_000],
  [2.99, 3, 103_000],
  [3, 5, 105_000],
  [9.99, 10, 110_000],
  [10, undefined, undefined],
  [-0.01, -3, 97_000],
  [-3, -5, 95_000],
  [-9.99, -10, 90_000],
  [-10, undefined, undefined],
])('at a gain of %s%% the next alert is offered at %s%%', (growth_rate, growth, price) => {
  const holding = { average_price: 100_000, price_data: { total_growth: { growth_rate } } };
  const suggestion = getPriceAlertSuggestion(holding);
  expect(suggestion?.suggestionGrowth).toBe(growth);
  if (price) expect(suggestion?.suggestionPrice).toBeCloseTo(price);
});

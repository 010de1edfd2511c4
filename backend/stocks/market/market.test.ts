import { createBackend } from '../..';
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

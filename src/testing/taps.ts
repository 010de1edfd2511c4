// Whatever a test presses, no outside service hears a number of the customer or of a friend: a phone's, or a bank account's.
import { recordedCalls, type RecordedCall } from '@/platform/recorded-calls';

const NUMBER = /(?<![\p{L}\d,])\d{9,16}(?![\p{L}\d,])/u;
const SPACE_WITHIN = /(?<=\d)[\s.](?=\d)/g;
const looked = new WeakSet<RecordedCall>();

afterEach(() => {
  const taps = recordedCalls.filter(({ values }) => values[0] === 'user_tap');
  const fresh = taps.filter((tap) => !looked.has(tap));
  for (const tap of fresh) looked.add(tap);
  const told = fresh.map(({ values }) => {
    const { amount: _, ...others } = values[1] as { amount?: unknown };
    return JSON.stringify(others).replace(SPACE_WITHIN, '');
  });
  expect(told.filter((tap) => NUMBER.test(tap))).toEqual([]);
});

import { press, see, tapPad, touch, unlock } from '../../e2e/hand.ts';
import { markTouches, openSaversPhone, PIN, workTimes } from './phone.ts';

const KEYS = [
  '1',
  '5',
  '0',
  '000',
  'del',
  '7',
  '9',
  '3',
  'del',
  'del',
  '4',
  '2',
  'del',
  '6',
  '8',
  'del',
  '000',
];

/** From touch to frame, for each key of an amount. */
export const amountKeys = async () => {
  const { page, close } = await openSaversPhone();
  await unlock(page, PIN);
  await press(page, 'Tài sản');
  await press(page, 'Tích luỹ');
  await press(page, 'Tích luỹ kỳ hạn');
  await touch(page, 'deposit.touch_area');
  await see(page, 'Kỳ hạn khác');
  await page.waitForTimeout(1000);
  await page.evaluate(markTouches, 'touchstart');
  const times = await workTimes(page, async () => {
    await tapPad(page, [...KEYS, ...KEYS, ...KEYS], 150);
    await page.waitForTimeout(500);
  });
  await close();
  return times;
};

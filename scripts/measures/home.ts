import { tapPad } from '../../e2e/hand.ts';
import { markSight, openSaversPhone, PIN, workTimes } from './phone.ts';

/** From the last digit of the PIN to the home. */
export const homeAfterPin = async () => {
  const { page, close } = await openSaversPhone();
  await page.evaluate(() => addEventListener('touchstart', () => performance.mark('from'), true));
  await page.evaluate(markSight, 'home_screen.balance_value.text');
  await page.waitForTimeout(1000);
  const times = await workTimes(page, async () => {
    await tapPad(page, [...PIN], 250);
    await page.waitForFunction(() => performance.getEntriesByName('to').length);
  });
  await close();
  return times;
};

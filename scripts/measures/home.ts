import { tapPad } from '../../e2e/hand.ts';
import { openSaversPhone, PIN, workTimes } from './phone.ts';

/** Runs in the page: marks each touch, and when the home shows its balance. */
const mark = () => {
  addEventListener('touchstart', () => performance.mark('from'), true);
  const look = () => {
    const balance = document.querySelector('[data-testid="home_screen.balance_value.text"]');
    if (balance?.checkVisibility()) performance.mark('to');
    else requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
};

/** From the last digit of the PIN to the home. */
export const homeAfterPin = async () => {
  const { page, close } = await openSaversPhone();
  await page.evaluate(mark);
  await page.waitForTimeout(1000);
  const times = await workTimes(page, async () => {
    await tapPad(page, [...PIN], 250);
    await page.waitForFunction(() => performance.getEntriesByName('to').length);
  });
  await close();
  return times;
};

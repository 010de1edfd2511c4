import { tapPad } from '../../e2e/hand.ts';
import { openSaversPhone, PIN } from './phone.ts';

/** Runs in the page: notes how long after the last touch the home shows its balance. */
const watch = () => {
  let touched = 0;
  addEventListener('touchstart', ({ timeStamp }) => (touched = timeStamp), true);
  const look = () => {
    if (!document.querySelector('[data-testid="home_screen.balance_value.text"]')?.checkVisibility()) {
      return void requestAnimationFrame(look);
    }
    Object.assign(window, { opened: performance.now() - touched });
  };
  requestAnimationFrame(look);
};

/** From the last digit of the PIN to the home. */
export const homeAfterPin = async (slowdown: number) => {
  const { page, slowDown, close } = await openSaversPhone();
  await slowDown(slowdown);
  await page.evaluate(watch);
  await page.waitForTimeout(1000);
  await tapPad(page, [...PIN], 250);
  const opened = await page.waitForFunction(() => (window as { opened?: number }).opened);
  const time = (await opened.jsonValue()) ?? NaN;
  await close();
  return time;
};

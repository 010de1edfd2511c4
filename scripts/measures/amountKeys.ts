import { press, see, tapPad, touch, unlock } from '../../e2e/hand.ts';
import { openSaversPhone, PIN } from './phone.ts';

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

/** Runs in the page: notes how long after each touch the frame is drawn that answers it. */
const watch = () => {
  const frames: number[] = [];
  Object.assign(window, { frames });
  addEventListener(
    'touchstart',
    ({ timeStamp }) =>
      requestAnimationFrame(() => {
        const { port1, port2 } = new MessageChannel();
        port1.onmessage = () => frames.push(performance.now() - timeStamp);
        port2.postMessage(undefined);
      }),
    true,
  );
};

/** From touch to frame, for each key of an amount. */
export const amountKeys = async (slowdown: number) => {
  const { page, slowDown, close } = await openSaversPhone();
  await unlock(page, PIN);
  await press(page, 'Tài sản');
  await press(page, 'Tích luỹ');
  await press(page, 'Tích luỹ kỳ hạn');
  await touch(page, 'deposit.touch_area');
  await see(page, 'Kỳ hạn khác');
  await page.waitForTimeout(1000);
  await slowDown(slowdown);
  await page.evaluate(watch);
  await tapPad(page, [...KEYS, ...KEYS, ...KEYS], 150);
  await page.waitForTimeout(500);
  const times = await page.evaluate(() => (window as unknown as { frames: number[] }).frames);
  await close();
  return times;
};

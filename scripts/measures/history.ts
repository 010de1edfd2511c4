import { recordTermMovement, termAccountsOf } from '../../backend/savings/term.ts';
import { press, see, unlock } from '../../e2e/hand.ts';
import { openSaversPhone, PIN, SAVER } from './phone.ts';

const ENTRIES = 2000;
const SECONDS = 10;
const HOUR = 3_600_000;

type Phone = Awaited<ReturnType<typeof openSaversPhone>>;

const fillHistory = ({ store }: Phone['backend']) => {
  const [account] = termAccountsOf(store, SAVER);
  for (let count = 1; account && count <= ENTRIES; count += 1) {
    recordTermMovement(store, {
      accountPid: account.pid,
      customerId: SAVER,
      description: 'withdrawal',
      status: 'success',
      at: store.clock.now() - count * 8 * HOUR,
      amount: 100_000 + count,
      interestRate: 0.01,
      interest: 0,
      tax: 0,
      receiveMethod: 'bank_transfer',
    });
  }
};

/** Runs in the page: notes how long each frame takes. */
const watch = () => {
  const frames: number[] = [];
  let last = performance.now();
  const next = (now: number) => {
    frames.push(now - last);
    last = now;
    requestAnimationFrame(next);
  };
  requestAnimationFrame(next);
  Object.assign(window, { frames });
};

/** One stroke upwards. */
const swipe = async ({ page, devtools }: Phone) => {
  const finger = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    devtools.send('Input.dispatchTouchEvent', { type, touchPoints: y === undefined ? [] : [{ x: 195, y }] });
  await finger('touchStart', 740);
  for (let y = 680; y > 200; y -= 60) {
    await page.waitForTimeout(12);
    await finger('touchMove', y);
  }
  await finger('touchEnd');
  await page.waitForTimeout(200);
};

/** How long each frame takes while a finger goes through a long history. */
export const longHistory = async (slowdown: number) => {
  const phone = await openSaversPhone();
  const { page, slowDown, close } = phone;
  fillHistory(phone.backend);
  await unlock(page, PIN);
  await press(page, 'Tài sản');
  await press(page, 'Tích luỹ');
  await press(page, 'Tích luỹ kỳ hạn');
  await press(page, 'Lịch sử');
  await see(page, /^Tháng /);
  await page.waitForTimeout(1000);
  await slowDown(slowdown);
  await page.evaluate(watch);
  const end = Date.now() + SECONDS * 1000;
  while (Date.now() < end) await swipe(phone);
  const frames = await page.evaluate(() => (window as unknown as { frames: number[] }).frames);
  await close();
  return frames;
};

import { recordTermMovement, termAccountsOf } from '../../backend/savings/term.ts';
import { press, see, unlock } from '../../e2e/hand.ts';
import { openSaversPhone, PIN, SAVER, workTimes } from './phone.ts';

const ENTRIES = 2000;
const STROKES = 30;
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

/** For each stroke of a finger through a long history. */
export const longHistory = async () => {
  const phone = await openSaversPhone();
  const { page, close } = phone;
  fillHistory(phone.backend);
  await unlock(page, PIN);
  await press(page, 'Tài sản');
  await press(page, 'Tích luỹ');
  await press(page, 'Tích luỹ kỳ hạn');
  await press(page, 'Lịch sử');
  await see(page, /^Tháng /);
  await page.waitForTimeout(1000);
  const times = await workTimes(page, async () => {
    for (let stroke = 0; stroke < STROKES; stroke += 1) {
      await page.evaluate(() => performance.mark('from'));
      await swipe(phone);
      await page.evaluate(() => performance.mark('to'));
    }
  });
  await close();
  return times;
};

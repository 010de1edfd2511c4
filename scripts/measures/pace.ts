import { openPage, quantile, watchTouches } from './phone.ts';

/** Runs in the page: a fixed amount of what every app does. It sorts, copies, draws and lays out a long list. */
const work = () => {
  const from = performance.now();
  const rows = Array.from({ length: 3000 }, (_, at) => ({ name: `row ${(at * 7919) % 3000}`, at }));
  rows.sort((one, other) => (one.name < other.name ? -1 : 1));
  const list = document.createElement('div');
  for (const { name, at } of JSON.parse(JSON.stringify(rows)) as typeof rows) {
    const row = list.appendChild(document.createElement('div'));
    row.style.padding = `${at % 5}px`;
    row.textContent = name;
  }
  document.body.append(list);
  const time = list.offsetHeight && performance.now() - from;
  list.remove();
  return time;
};

const PLAIN = `<p id="count" style="font-size: 32px">0</p>
  <script>ontouchstart = ontouchmove = () => (count.textContent = Number(count.textContent) + 1)</script>`;

const openPlain = async (slowdown: number) => {
  const browser = await openPage();
  await browser.page.setContent(PLAIN);
  await browser.slowDown(slowdown);
  return browser;
};

/** What this machine takes now for the fixed piece of work, in ms. */
export const workPace = async (slowdown: number) => {
  const { page, close } = await openPlain(slowdown);
  const works: number[] = [];
  while (works.length < 9) works.push(await page.evaluate(work));
  await close();
  return quantile(works, 0.5);
};

type Finger = (type: 'touchStart' | 'touchMove' | 'touchEnd', x?: number) => Promise<unknown>;

/** The times from a touch to the frame that answers it, on a page with nothing but a number. */
const plainTimes =
  (
    touch: 'touchstart' | 'touchmove',
    play: (finger: Finger, wait: (ms: number) => Promise<void>) => Promise<void>,
  ) =>
  async (slowdown: number) => {
    const { page, devtools, close } = await openPlain(slowdown);
    const read = await watchTouches(page, touch);
    await play(
      (type, x) =>
        devtools.send('Input.dispatchTouchEvent', {
          type,
          touchPoints: x === undefined ? [] : [{ x, y: 400 }],
        }),
      (ms) => page.waitForTimeout(ms),
    );
    const times = await read();
    await close();
    return times;
  };

export const plainTouches = plainTimes('touchstart', async (finger, wait) => {
  for (let count = 0; count < 20; count += 1) {
    await finger('touchStart', 100);
    await wait(50);
    await finger('touchEnd');
    await wait(50);
  }
});

export const plainMoves = plainTimes('touchmove', async (finger, wait) => {
  await finger('touchStart', 4);
  for (let x = 8; x < 380; x += 2) {
    await finger('touchMove', x);
    await wait(12);
  }
  await finger('touchEnd');
});

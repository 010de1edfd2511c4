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

/**
 * What this machine takes in ms, whatever the app does: for a fixed piece of work, and from a touch or a move to the frame
 * that answers it on a page with nothing but a number, 95 of 100.
 */
export const paceOf = async (slowdown: number) => {
  const { page, devtools, slowDown, close } = await openPage();
  await page.setContent(PLAIN);
  await slowDown(slowdown);
  const works: number[] = [];
  while (works.length < 9) works.push(await page.evaluate(work));
  const finger = (type: 'touchStart' | 'touchMove' | 'touchEnd', x?: number) =>
    devtools.send('Input.dispatchTouchEvent', { type, touchPoints: x === undefined ? [] : [{ x, y: 400 }] });
  const readTouches = await watchTouches(page, 'touchstart');
  for (let count = 0; count < 60; count += 1) {
    await finger('touchStart', 100);
    await page.waitForTimeout(50);
    await finger('touchEnd');
    await page.waitForTimeout(50);
  }
  const touches = await readTouches();
  const readMoves = await watchTouches(page, 'touchmove');
  await finger('touchStart', 4);
  for (let x = 8; x < 380; x += 2) {
    await finger('touchMove', x);
    await page.waitForTimeout(12);
  }
  await finger('touchEnd');
  const moves = await readMoves();
  await close();
  return { work: quantile(works, 0.5), touch: quantile(touches, 0.95), move: quantile(moves, 0.95) };
};

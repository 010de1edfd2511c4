import { markSight, openPhone, workTimes } from './phone.ts';

const BUTTON = 'welcome_screen.continue.touch_area';

/** Runs in the page: tells when the first screen can be pressed, and for how long the page took no press until then. */
const watch = (testID: string) => {
  let blocked = 0;
  new PerformanceObserver((list) => {
    for (const { duration } of list.getEntries()) blocked += Math.max(0, duration - 50);
  }).observe({ type: 'longtask', buffered: true });
  const look = () => {
    const button = document.querySelector(`[data-testid="${testID}"]`);
    if (!button?.checkVisibility()) return void requestAnimationFrame(look);
    const usable = performance.now();
    const [paint] = performance.getEntriesByName('first-contentful-paint');
    setTimeout(() => tell(JSON.stringify({ usable, blocked, paint: paint?.startTime ?? usable })), 200);
  };
  requestAnimationFrame(look);
};
declare const tell: (seen: string) => void;

/** A cold load of the app on a new phone. What drives the page stays out of it: its scripts would be measured, too. */
export const firstScreen = async (slowdown: number) => {
  const { backend, page, devtools, slowDown, close } = await openPhone();
  const scripts = new Set<string>();
  let bytes = 0;
  devtools.on('Network.responseReceived', ({ requestId, type }) => {
    if (type === 'Script') scripts.add(requestId);
  });
  devtools.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    if (scripts.has(requestId)) bytes += encodedDataLength;
  });
  await page.addInitScript(watch, BUTTON);
  for (const part of ['Runtime', 'Network', 'Performance'] as const) await devtools.send(`${part}.enable`);
  await devtools.send('Runtime.addBinding', { name: 'tell' });
  await slowDown(slowdown);
  const seen = new Promise<{ payload: string }>((resolve) => devtools.once('Runtime.bindingCalled', resolve));
  await devtools.send('Page.navigate', { url: backend.origin });
  const { usable, blocked, paint } = JSON.parse((await seen).payload);
  const { metrics } = await devtools.send('Performance.getMetrics');
  const memory = metrics.find(({ name }) => name === 'JSHeapUsedSize')?.value ?? NaN;
  await close();
  return { usable, blocked, paint, kilobytes: bytes / 1024, megabytes: memory / 1024 ** 2 };
};

/** The same in work. */
export const firstScreenWork = async () => {
  const { backend, page, close } = await openPhone();
  await page.addInitScript(() => void performance.mark('from'));
  await page.addInitScript(markSight, BUTTON);
  const times = await workTimes(page, async () => {
    await page.goto(backend.origin);
    await page.waitForFunction(() => performance.getEntriesByName('to').length);
  });
  await close();
  return times;
};

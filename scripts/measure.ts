// Measures seven cold loads of the built browser version's first usable screen.
import { join } from 'node:path';
import { chromium, type Browser } from 'playwright-core';
import { startBackend } from '../backend/index.ts';

const root = join(import.meta.dirname, '..');
const LOADS = 7;

const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

const load = async (browser: Browser, url: string, slowdown: number) => {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, locale: 'vi-VN' });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Network.enable');
  await devtools.send('Performance.enable');
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  const scripts = new Set<string>();
  let bytes = 0;
  devtools.on(
    'Network.responseReceived',
    ({ requestId, type }) => type === 'Script' && scripts.add(requestId),
  );
  devtools.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    if (scripts.has(requestId)) bytes += encodedDataLength;
  });
  await page.addInitScript(() => {
    const blocked = { time: 0 };
    Object.assign(window, { blocked });
    new PerformanceObserver((list) => {
      for (const entry of list.getEntries()) blocked.time += Math.max(0, entry.duration - 50);
    }).observe({ type: 'longtask', buffered: true });
  });
  const from = Date.now();
  await page.goto(url, { waitUntil: 'commit' });
  await page.getByTestId('welcome_screen.continue.touch_area').waitFor({ timeout: 60_000 });
  const usable = Date.now() - from;
  await page.waitForFunction(() => performance.getEntriesByName('first-contentful-paint').length > 0);
  const { paint, blocked } = await page.evaluate(() => ({
    paint: performance.getEntriesByName('first-contentful-paint')[0]?.startTime ?? 0,
    blocked: (window as unknown as { blocked: { time: number } }).blocked.time,
  }));
  const { metrics } = await devtools.send('Performance.getMetrics');
  const memory = metrics.find(({ name }) => name === 'JSHeapUsedSize')?.value ?? 0;
  await context.close();
  return { kilobytes: bytes / 1024, paint, usable, blocked, memory: memory / 1024 ** 2 };
};

const backend = await startBackend({ port: 0, staticFolder: join(root, 'dist/web') });
const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
for (const slowdown of [1, 4]) {
  const loads = [];
  for (let turn = 0; turn < LOADS; turn += 1) loads.push(await load(browser, backend.origin, slowdown));
  const of = (name: keyof (typeof loads)[number]) => median(loads.map((one) => one[name])).toFixed(0);
  console.log(`
${slowdown === 1 ? 'As it is' : `CPU slowed ${slowdown} times`} (median of ${LOADS} cold loads)
  JavaScript before the first screen  ${of('kilobytes')} KB, compressed
  first contentful paint              ${of('paint')} ms
  first usable screen                 ${of('usable')} ms
  total blocking time                 ${of('blocked')} ms
  memory                              ${of('memory')} MB`);
}
await browser.close();
await backend.close();

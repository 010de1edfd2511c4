// Measures the built browser version: the first screen, and what a finger does on a slow phone.
import { availableParallelism, loadavg } from 'node:os';
import { amountKeys } from './measures/amountKeys.ts';
import { firstScreen } from './measures/firstScreen.ts';
import { longHistory } from './measures/history.ts';
import { homeAfterPin } from './measures/home.ts';
import { paceOf } from './measures/pace.ts';
import { closeBrowser, quantile } from './measures/phone.ts';
import { priceChart } from './measures/priceChart.ts';

const SLOW = 4;

const repeat = async <Result>(times: number, measure: () => Promise<Result>) => {
  const results: Result[] = [];
  while (results.length < times) results.push(await measure());
  return results;
};

const show = (what: string, value: number, unit: string, aim?: number) => {
  const figure = `${value.toFixed(0)} ${unit}`.padStart(9);
  const aimed = aim === undefined ? '' : `   aim ${aim.toFixed(0)}${value > aim ? ', missed' : ''}`;
  console.log(`  ${what.padEnd(40)}${figure}${aimed}`);
};

const showFirstScreen = async (slowdown: number, aims: { usable?: number; blocked?: number } = {}) => {
  const loads = await repeat(7, () => firstScreen(slowdown));
  const median = (name: keyof (typeof loads)[number]) =>
    quantile(
      loads.map((load) => load[name]),
      0.5,
    );
  show('first contentful paint', median('paint'), 'ms');
  show('first screen usable', median('usable'), 'ms', aims.usable);
  show('blocked time at the start', median('blocked'), 'ms', aims.blocked);
  return median;
};

console.log('\nAs it is');
const median = await showFirstScreen(1);
show('JavaScript before the first screen', median('kilobytes'), 'KB');
show('memory', median('megabytes'), 'MB');

console.log(`\nCPU slowed ${SLOW} times`);
// Aims go by what the same work takes on this machine, so that they mean the same on every one. Where they were set, they
// came to 50 ms for an answer and 500 ms for the home.
const { work, touch, move } = await paceOf(SLOW);
show('a fixed piece of work', work, 'ms');
show('touch to frame on an empty page', touch, 'ms');
show('move to frame on an empty page', move, 'ms');
/** What an answer may take beyond that of a page with nothing on it. */
const own = work / 13;
await showFirstScreen(SLOW, { usable: 5 * work, blocked: 2 * work });
const homes = await repeat(5, () => homeAfterPin(SLOW));
show('home after the last digit of the PIN', quantile(homes, 0.5), 'ms', 1.9 * work);
const keys = (await repeat(3, () => amountKeys(SLOW))).flat();
show('amount keys: touch to frame, 95 of 100', quantile(keys, 0.95), 'ms', touch + own);
const moves = (await repeat(3, () => priceChart(SLOW))).flat();
show('price chart: touch to frame, 95 of 100', quantile(moves, 0.95), 'ms', move + own);
const frames = await repeat(3, () => longHistory(SLOW));
// Frames come in whole sixtieths of a second: this is more than three of them.
const late = frames.map((times) => times.filter((time) => time > 55).length);
show('long history: frames over 55 ms in 10 s', quantile(late, 0.5), '', 0);

const [load = 0] = loadavg();
if (load > availableParallelism() / 2) {
  console.log('\nOther programs have kept this machine busy: the figures are worse than the app.');
}
await closeBrowser();
process.exit(0);

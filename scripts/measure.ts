// Measures the built browser version: the first screen, and what a finger does on a slow phone.
import { availableParallelism, loadavg } from 'node:os';
import { amountKeys } from './measures/amountKeys.ts';
import { firstScreen } from './measures/firstScreen.ts';
import { longHistory } from './measures/history.ts';
import { homeAfterPin } from './measures/home.ts';
import { plainMoves, plainTouches, workPace } from './measures/pace.ts';
import { closeBrowser, quantile } from './measures/phone.ts';
import { priceChart } from './measures/priceChart.ts';

const SLOW = 4;

const median = (values: number[]) => quantile(values, 0.5);
const slowest = (values: number[]) => quantile(values, 0.95);

const repeat = async <Result>(times: number, measure: () => Promise<Result>) => {
  const results: Result[] = [];
  while (results.length < times) results.push(await measure());
  return results;
};

/** Every reading of the fixed piece of work. */
const works: number[] = [];

/**
 * What the customer waits for, and what a fixed piece of work takes in the same minutes. Aims go by that, so that they mean
 * the same on every machine, and whatever else it does.
 */
const besideWork = async <Result>(times: number, measure: () => Promise<Result>) => {
  const pairs = await repeat(times, async () => ({ work: await workPace(SLOW), result: await measure() }));
  works.push(...pairs.map(({ work }) => work));
  return { work: median(pairs.map(({ work }) => work)), results: pairs.map(({ result }) => result) };
};

const show = (what: string, value: number, unit: string, aim?: number) => {
  const figure = `${value.toFixed(0)} ${unit}`.padStart(9);
  const aimed = aim === undefined ? '' : `   aim ${aim.toFixed(0)}${value > aim ? ', missed' : ''}`;
  console.log(`  ${what.padEnd(40)}${figure}${aimed}`);
};

type Loads = Awaited<ReturnType<typeof firstScreen>>[];
const medianOf = (loads: Loads, name: keyof Loads[number]) => median(loads.map((load) => load[name]));

const showFirstScreen = (loads: Loads, aims: { usable?: number; blocked?: number } = {}) => {
  show('first contentful paint', medianOf(loads, 'paint'), 'ms');
  show('first screen usable', medianOf(loads, 'usable'), 'ms', aims.usable);
  show('blocked time at the start', medianOf(loads, 'blocked'), 'ms', aims.blocked);
};

console.log('\nAs it is');
const loads = await repeat(7, () => firstScreen(1));
showFirstScreen(loads);
show('JavaScript before the first screen', medianOf(loads, 'kilobytes'), 'KB');
show('memory', medianOf(loads, 'megabytes'), 'MB');

console.log(`\nCPU slowed ${SLOW} times`);
const first = await besideWork(7, () => firstScreen(SLOW));
show('a fixed piece of work', first.work, 'ms');
// Where the aims were set, they came to 50 ms for an answer and 500 ms for the home.
showFirstScreen(first.results, { usable: 5 * first.work, blocked: 2 * first.work });
const homes = await besideWork(5, () => homeAfterPin(SLOW));
show('home after the last digit of the PIN', median(homes.results), 'ms', 1.9 * homes.work);

/** What a finger waits for, and what it would on an empty page, which a little work of the app's own may come upon. */
const showTouches = async (
  what: string,
  measure: (slowdown: number) => Promise<number[]>,
  plain: (slowdown: number) => Promise<number[]>,
) => {
  const { work, results } = await besideWork(3, async () => ({
    empty: await plain(SLOW),
    own: await measure(SLOW),
  }));
  const empty = slowest(results.flatMap((one) => one.empty));
  show(
    `${what}: touch to frame, 95 of 100`,
    slowest(results.flatMap(({ own }) => own)),
    'ms',
    empty + work / 13,
  );
};
await showTouches('amount keys', amountKeys, plainTouches);
await showTouches('price chart', priceChart, plainMoves);
const frames = await repeat(3, () => longHistory(SLOW));
// Frames come in whole sixtieths of a second: this is more than three of them.
const late = frames.map((times) => times.filter((time) => time > 55).length);
show('long history: frames over 55 ms in 10 s', median(late), '', 0);

const [load = 0] = loadavg();
if (load > availableParallelism() / 2) {
  console.log('\nOther programs have kept this machine busy: the figures are worse than the app.');
}
const [least, most] = [Math.min(...works), Math.max(...works)];
if (most > 1.5 * least) {
  const span = `${least.toFixed(0)} to ${most.toFixed(0)} ms`;
  console.log(`\nThe same piece of work took ${span}: compare two builds in turn, not one with the aims.`);
}
await closeBrowser();
process.exit(0);

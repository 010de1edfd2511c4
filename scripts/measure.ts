// Measures the built browser version: how soon the first screen is there, and how much work a finger makes.
import { availableParallelism, loadavg } from 'node:os';
import { amountKeys } from './measures/amountKeys.ts';
import { firstScreen, firstScreenWork } from './measures/firstScreen.ts';
import { longHistory } from './measures/history.ts';
import { homeAfterPin } from './measures/home.ts';
import { fixedWork } from './measures/pace.ts';
import { closeBrowser } from './measures/phone.ts';
import { priceChart } from './measures/priceChart.ts';

const SLOW = 4;

const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? NaN;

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

type Loads = Awaited<ReturnType<typeof firstScreen>>[];
const medianOf = (loads: Loads, name: keyof Loads[number]) => median(loads.map((load) => load[name]));

const showFirstScreen = (loads: Loads) => {
  show('first contentful paint', medianOf(loads, 'paint'), 'ms');
  show('first screen usable', medianOf(loads, 'usable'), 'ms');
  show('blocked time at the start', medianOf(loads, 'blocked'), 'ms');
};

console.log('\nAs it is');
const loads = await repeat(7, () => firstScreen(1));
showFirstScreen(loads);
show('JavaScript before the first screen', medianOf(loads, 'kilobytes'), 'KB');
show('memory', medianOf(loads, 'megabytes'), 'MB');

console.log(`\nCPU slowed ${SLOW} times`);
showFirstScreen(await repeat(7, () => firstScreen(SLOW)));

console.log('\nWork of the thread that draws');
/** The aims are for a machine that takes so long for the fixed piece of work, in ms. */
const USUAL = 28;
// What else a machine does makes the same work longer, and never shorter.
let least = Infinity;
const showWork = async (what: string, measure: () => Promise<number[]>, times: number, aim: number) => {
  const results = await repeat(times, async () => {
    least = Math.min(least, ...(await fixedWork()));
    return measure();
  });
  show(what, median(results.flat()), 'ms', (aim * least) / USUAL);
};
await showWork('the first screen', firstScreenWork, 7, 230);
await showWork('home after the last digit of the PIN', homeAfterPin, 5, 110);
// On a phone four times as slow these two are drawn within 50 ms.
await showWork('a key of an amount', amountKeys, 2, 12);
await showWork('a move over the price chart', priceChart, 2, 3);
await showWork('a stroke through a long history', longHistory, 2, 140);
show('a fixed piece of work', least, 'ms');

const [load = 0] = loadavg();
if (load > availableParallelism() / 2) {
  console.log('\nOther programs have kept this machine busy: the figures are worse than the app.');
}
await closeBrowser();
process.exit(0);

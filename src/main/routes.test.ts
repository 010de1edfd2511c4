import { PARTS, ROUTE_GROUPS, STEPS } from '@/core/navigation';
import { loadScreen } from './routes';
import { SCREENS } from './screens';

/** The root's own, which are there before the tables are. */
const OF_THE_START = ['FlashScreen', 'LaunchScreen', 'WelcomeScreen'];

test('every route has its screen, and every part is drawn', async () => {
  const names = [
    ...Object.values(ROUTE_GROUPS).flat(),
    ...PARTS,
    ...Object.keys(STEPS),
  ] as (keyof typeof SCREENS)[];
  const screens = await Promise.all(names.map(async (name) => [name, await loadScreen(name)] as const));
  expect(screens.flatMap(([name, screen]) => (screen ? [] : [name]))).toEqual(OF_THE_START);
  expect(OF_THE_START.every((name) => name in SCREENS)).toBe(true);
});

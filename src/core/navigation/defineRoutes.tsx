import { lazy, type ComponentType } from 'react';
import type { TextSource } from '@/core/texts';
import type { RouteName } from './registry';

type Screen = ComponentType<any>;
export type RouteTable = Partial<Record<RouteName, Screen>>;

// React keeps the first answer of a lazy component for ever, a failure too: after one, the next drawing asks anew.
const loadedWhenOpened = (load: () => Promise<Screen>): Screen => {
  const ask = () =>
    lazy(async () => {
      try {
        return { default: await load() };
      } catch (error) {
        Loaded = ask();
        throw error;
      }
    });
  let Loaded = ask();
  return (props: object) => <Loaded {...props} />;
};

/** A feature's screens by route name. A screen, its feature's texts and all they need load when it first opens. */
export const defineRoutes = (texts: TextSource, screens: Partial<Record<RouteName, () => Promise<Screen>>>) =>
  Object.fromEntries(
    Object.entries(screens).map(([name, load]) => [
      name,
      loadedWhenOpened(async () => {
        const [screen] = await Promise.all([load(), texts.load()]);
        return screen;
      }),
    ]),
  ) as RouteTable;

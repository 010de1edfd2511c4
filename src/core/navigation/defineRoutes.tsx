import { createContext, use, type ComponentType, type ReactNode } from 'react';
import type { TextSource } from '@/core/texts';
import { loadedLater } from '@/core/utils/loadedLater';
import type { RouteName } from './registry';

/** `preload` has the screen's code there before it opens. */
type Screen = ComponentType<any> & { preload?: () => Promise<void> };
export type RouteTable = Partial<Record<RouteName, Screen>>;

/** What stands in a screen's place while its code loads. The root provides it. */
export const ScreenWaiting = createContext<ReactNode>(null);

/** A screen whose code comes with its first opening. */
export const loadedWhenOpened = (load: () => Promise<Screen>): Screen => {
  const Loaded = loadedLater<object>(async () => {
    const Screen = await load();
    await Screen.preload?.();
    return Screen;
  });
  const Opened = (props: object) => <Loaded {...props} waiting={use(ScreenWaiting)} throwsFailure />;
  return Object.assign(Opened, { preload: Loaded.preload });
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

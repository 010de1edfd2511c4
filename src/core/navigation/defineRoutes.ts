import { lazy, type ComponentType, type LazyExoticComponent } from 'react';
import type { TextSource } from '@/core/texts';
import type { RouteName } from './registry';

type Screen = ComponentType<any>;
export type RouteTable = Partial<Record<RouteName, LazyExoticComponent<Screen>>>;

/** A feature's screens by route name. A screen, its feature's texts and all they need load when it first opens. */
export const defineRoutes = (texts: TextSource, screens: Partial<Record<RouteName, () => Promise<Screen>>>) =>
  Object.fromEntries(
    Object.entries(screens).map(([name, load]) => [
      name,
      lazy(async () => {
        const [screen] = await Promise.all([load(), texts.load()]);
        return { default: screen };
      }),
    ]),
  ) as RouteTable;

import type { RouteName } from './registry';

let built: ReadonlySet<string> | undefined;

/** The root says which screens there are, once it knows. */
export const setBuiltScreens = (names: readonly string[]) => {
  built = new Set(names);
};

/** Whether a screen is still being built: what leads there says so. */
export const isComing = (name: RouteName) => built !== undefined && !built.has(name);

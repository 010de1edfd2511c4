import { navigate, type RouteName } from '../navigation';

/** A route with its parameters, which the screen itself checks: they come from a link. */
export type Screen = readonly [name: RouteName, params?: object];

export const openScreen = (...[name, params]: Screen) =>
  (navigate as (name: RouteName, params?: object) => void)(name, params);

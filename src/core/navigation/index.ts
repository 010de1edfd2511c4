import type { RouteName } from './names';

/** The screens that can be opened, with their parameters; each feature adds its own. */
export interface RouteParams {
  FlashScreen: undefined;
  LaunchScreen: undefined;
}

/** What features draw on each other's screens, with its properties; each feature adds its own. */
export interface PartProps {}

export type ParamsOf<Name extends RouteName> = RouteParams[Name];

export {
  defineParts,
  defineRoutes,
  loadedWhenOpened,
  ScreenWaiting,
  type RouteScreen,
  type RouteTable,
} from './defineRoutes';
export { EachSubject } from './EachSubject';
export { HOLDERS, type PartName, type RouteName } from './names';
export { RouteScreens, useRouteScreen } from './screens';
export {
  closeShowing,
  goBack,
  isOpen,
  leaveSteps,
  navigate,
  navigationRef,
  popTo,
  popToTop,
  push,
  replaceScreen,
  returnTo,
  replaceSteps,
  resetRoot,
  resetTo,
  useCloseScreen,
  useRouteParams,
  useWayOut,
} from './actions';
export { noteScreen } from './noteScreen';

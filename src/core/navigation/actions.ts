// Navigation from anywhere. Nothing here acts until the container has drawn for the first time.
import {
  CommonActions,
  createNavigationContainerRef,
  NavigationRouteContext,
  StackActions,
  useNavigation,
  useRoute,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { use, useCallback } from 'react';
import { visitAgain } from '../reading/visits';
import type { ParamsOf } from '.';
import { HOLDERS, type RouteName } from './names';

export const navigationRef = createNavigationContainerRef<Record<string, object | undefined>>();

type Arguments<Name extends RouteName> =
  undefined extends ParamsOf<Name> ? [params?: ParamsOf<Name>] : [params: ParamsOf<Name>];

/** The screen that holds a tab or a step. */
const holderOf = (name: string) => (HOLDERS as Partial<Record<string, RouteName>>)[name];

/** The states of the navigators from the outermost to the one that holds the focused screen. */
const focusedNavigators = () => {
  const states: NavigationState[] = [];
  let state = navigationRef.getRootState() as NavigationState | undefined;
  while (state?.index !== undefined) {
    states.push(state);
    state = state.routes[state.index]?.state as NavigationState | undefined;
  }
  return states;
};

const shownScreen = () => {
  const shown = focusedNavigators().at(-1);
  return shown?.routes[shown.index]?.key;
};

/**
 * Goes to a screen: back to it when it is already open, into the screen that holds it when it is a tab or a step. The
 * one that shows already reads anew what stands there.
 */
export const navigate = <Name extends RouteName>(name: Name, ...[params]: Arguments<Name>) => {
  if (!navigationRef.isReady()) return;
  const inFocus = focusedNavigators().at(-1)?.routeNames?.includes(name);
  const holder = inFocus ? undefined : holderOf(name);
  const action = holder
    ? CommonActions.navigate(holder, { screen: name, params }, { pop: true })
    : CommonActions.navigate(name, params, { pop: true });
  const before = shownScreen();
  navigationRef.dispatch(action);
  if (shownScreen() === before) visitAgain();
};

export const goBack = () => {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
};

/**
 * Closes the screen that asks for it, when there is nothing to show on it: not another one, if the customer has left it
 * meanwhile. `leave` is the way out where that isn't simply the way back. What a form sends goes on by `useSending`.
 */
export const useCloseScreen = () => {
  const navigation = useNavigation();
  return useCallback(
    (leave: () => void = navigation.goBack) => {
      if (navigation.isFocused()) leave();
    },
    [navigation],
  );
};

/** Back to the last open screen of that name, with its parameters as they were; else opens it. */
export const popTo = (name: RouteName) => {
  if (!navigationRef.isReady()) return;
  const placeIn = ({ routes }: NavigationState) => routes.findLastIndex((route) => route.name === name);
  // A tab bar lists its tabs as routes, too, but none of them lies on another.
  const stack = focusedNavigators().findLast((state) => state.type === 'stack' && placeIn(state) >= 0);
  if (!stack) {
    navigate(name, ...([] as unknown as Arguments<typeof name>));
    return;
  }
  const above = stack.index - placeIn(stack);
  if (above > 0) navigationRef.dispatch({ ...StackActions.pop(above), target: stack.key });
};

/** Whether there is a screen of that name to go back to, which shows what is meant. */
export const isOpen = <Name extends RouteName>(
  name: Name,
  isMeant: (params: ParamsOf<Name>) => boolean = () => true,
) => {
  const names: readonly (string | undefined)[] = [name, holderOf(name)];
  return (
    navigationRef.isReady() &&
    focusedNavigators().some(({ routes }) =>
      routes.some((route) => names.includes(route.name) && isMeant(route.params as ParamsOf<Name>)),
    )
  );
};

export const resetRoot = (state: PartialState<NavigationState> = { index: 0, routes: [] }) => {
  if (navigationRef.isReady()) navigationRef.resetRoot(state);
};

/** Back to the first screen, whatever is open above it. */
export const popToTop = () => {
  if (!navigationRef.isReady()) return;
  navigationRef.dispatch({ ...StackActions.popToTop(), target: navigationRef.getRootState()?.key });
};

/** Replaces the whole stack by one screen. */
export const resetTo = (name: RouteName) => {
  const holder = holderOf(name);
  resetRoot({ index: 0, routes: [holder ? { name: holder, params: { screen: name } } : { name }] });
};

const withoutSteps = (state: NavigationState, steps: readonly RouteName[]) =>
  state.routes.filter((route) => !(steps as readonly string[]).includes(route.name));

const showRoutes = (state: NavigationState, routes: { name: string; params?: object }[]) =>
  navigationRef.dispatch(
    CommonActions.reset({ ...state, routes, index: routes.length - 1 } as NavigationState),
  );

/** Opens another copy of a screen, also over one that is open. A second tap opens no second one of the same. */
export const push = <Name extends RouteName>(name: Name, ...[params]: Arguments<Name>) => {
  if (!navigationRef.isReady()) return;
  const top = (navigationRef.getRootState() as NavigationState).routes.at(-1);
  if (top?.name === name && JSON.stringify(top.params ?? {}) === JSON.stringify(params ?? {})) return;
  navigationRef.dispatch(StackActions.push(name, params));
};

/** Opens a screen in place of the one that shows. */
export const replaceScreen = <Name extends RouteName>(name: Name, ...[params]: Arguments<Name>) => {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.replace(name, params));
};

/** Back to a screen that is open below, with these parameters; else opens it in place of the one that shows. */
export const returnTo = <Name extends RouteName>(name: Name, ...[params]: Arguments<Name>) => {
  if (isOpen(name)) navigate(name, ...([params] as Arguments<Name>));
  else replaceScreen(name, ...([params] as Arguments<Name>));
};

/**
 * Opens a screen in place of the steps that led to it, and of itself where it is open already: going back does not return
 * to them.
 */
export const replaceSteps = <Name extends RouteName>(
  steps: readonly RouteName[],
  name: Name,
  ...[params]: Arguments<Name>
) => {
  if (!navigationRef.isReady()) return;
  const state = navigationRef.getRootState() as NavigationState;
  showRoutes(state, [...withoutSteps(state, [...steps, name]), { name, params }]);
};

/** Closes the steps of something that is given up: the screen under them shows. */
export const leaveSteps = (steps: readonly RouteName[]) => {
  if (!navigationRef.isReady()) return;
  const state = navigationRef.getRootState() as NavigationState;
  const routes = withoutSteps(state, steps);
  if (routes.length > 0) showRoutes(state, routes);
};

/** Closes the open screens of that name that show the same; what lies above them stays. */
export const closeShowing = <Name extends RouteName>(
  name: Name,
  isSame: (params: ParamsOf<Name>) => boolean,
) => {
  if (!navigationRef.isReady()) return;
  const state = navigationRef.getRootState() as NavigationState;
  const routes = state.routes.filter(
    (route) => route.name !== name || !isSame(route.params as ParamsOf<Name>),
  );
  if (routes.length > 0 && routes.length < state.routes.length) showRoutes(state, routes);
};

/** The ways out of a screen that is over, such as a result: what they lead to doesn't lead back to it. */
export const useWayOut = () => {
  const key = use(NavigationRouteContext)?.key;
  return useCallback(
    (leave?: () => unknown) => {
      const left = leave?.();
      const state = navigationRef.isReady() ? (navigationRef.getRootState() as NavigationState) : undefined;
      const place = state?.routes.findIndex((route) => route.key === key) ?? -1;
      if (state && place >= 0 && place < state.index) showRoutes(state, state.routes.toSpliced(place, 1));
      return left;
    },
    [key],
  );
};

/** The parameters that the screen was opened with. */
export const useRouteParams = <Name extends RouteName>(_name: Name) =>
  (useRoute().params ?? {}) as NonNullable<ParamsOf<Name>>;

import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
} from '@react-navigation/native';

import type { ParamsOf, RootParams, RootRoute, RouteName } from './routes';
import { type TabName, tabs } from './tabs';

export const navigationRef = createNavigationContainerRef<RootParams>();

type Arguments<Name extends string> =
  undefined extends ParamsOf<Name> ? [params?: ParamsOf<Name>] : [params: ParamsOf<Name>];

const rootState = () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined);

/** Whether a route lies in the stack, on top or not. */
export const isOpen = (name: RootRoute | 'BottomTabNavigation') =>
  rootState()?.routes.some((route) => route.name === name) ?? false;

/** True while a member is signed in and the tabs lie at the bottom of the stack. */
export const areTabsOpen = () => isOpen('BottomTabNavigation');

/** The tab that a name means, its own or that of its screen; none for a route of the root stack. */
const tabOf = (name: string) =>
  (Object.keys(tabs) as TabName[]).find((tab) => tab === name || tabs[tab] === name);

/**
 * Opens any route by its name: returns to it where it is already open, else puts it on top. A tab, or
 * the screen in it, comes to the front and what lay above the tabs closes.
 */
export function open<Name extends RouteName>(name: Name, ...[params]: Arguments<Name>) {
  if (!navigationRef.isReady()) return;
  const tab = tabOf(name);
  const isHome = tab !== undefined || name === 'BottomTabNavigation';
  // Nobody comes to the tabs before signing in.
  if (isHome && !areTabsOpen()) return;
  const way = tab ? { screen: tab, params: { screen: tabs[tab], params } } : params;
  const route = isHome ? 'BottomTabNavigation' : name;
  navigationRef.dispatch(CommonActions.navigate(route, way, { pop: true }));
}

/** Opens a route as `open` does; a screen that is open already is made anew, and so loads again. */
export function openAnew<Name extends RouteName>(name: Name, ...given: Arguments<Name>) {
  const before = rootState()?.routes;
  open(name, ...given);
  const top = rootState()?.routes.at(-1);
  const wasOpen = top?.name === name && before?.some(({ key }) => key === top.key);
  if (wasOpen) navigationRef.dispatch(StackActions.replace(name, given[0]));
}

/**
 * Opens a further copy of a route, such as the profile of a friend's friend. The second of two quick
 * presses opens no second one.
 */
export function push<Name extends RootRoute>(name: Name, ...given: Arguments<Name>) {
  const [params] = given;
  const state = rootState();
  if (!state) return;
  // Right after the start a route may still be on its way. Then no copy of it is open, and this waits for it.
  if (!state.routeNames.includes(name)) return open(name, ...given);
  const top = state.routes.at(-1);
  if (top?.name === name && JSON.stringify(top.params) === JSON.stringify(params)) return;
  // The stack's own push would bring forward a copy that is open with the same parameters.
  const routes = [...state.routes, { name, params }];
  const next = CommonActions.reset({ ...state, routes, index: state.routes.length });
  navigationRef.dispatch({ ...next, target: state.key });
}

/** Opens a route in the place of the one on top. */
export function replace<Name extends RootRoute | 'BottomTabNavigation'>(
  name: Name,
  ...[params]: Arguments<Name>
) {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.replace(name, params));
}

/**
 * Opens a route in the place of the screen that asks for it, above which another may lie by the time an
 * answer comes.
 */
export function replaceScreen<Name extends RootRoute>(
  { key }: { key: string },
  name: Name,
  ...[params]: Arguments<Name>
) {
  const state = rootState();
  if (!state?.routes.some((route) => route.key === key)) return;
  const action = StackActions.replace(name, params);
  navigationRef.dispatch({ ...action, source: key, target: state.key });
}

/** Leaves nothing but the given route. */
export function resetTo(name: 'BottomTabNavigation' | 'Login') {
  if (navigationRef.isReady()) navigationRef.resetRoot({ index: 0, routes: [{ name }] });
}

/** Closes the top screen; says whether there was one to close. */
export function goBack(): boolean {
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
}

/**
 * Closes the screen that asks for it, above which another may lie by the time an answer comes. Says
 * whether it was on top.
 */
export function closeScreen({ key }: { key: string }): boolean {
  const state = rootState();
  if (!state || state.routes.at(-1)?.key === key) return goBack();
  if (state.routes.some((route) => route.key === key)) {
    navigationRef.dispatch({ ...StackActions.pop(), source: key, target: state.key });
  }
  return false;
}

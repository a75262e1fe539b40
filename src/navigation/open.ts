import {
  CommonActions,
  createNavigationContainerRef,
  type Route,
  StackActions,
} from '@react-navigation/native';

import { subjectOf } from './options';
import type { ParamsOf, RootParams, RootRoute, RouteName } from './routes';
import { type TabName, tabs } from './tabs';

export const navigationRef = createNavigationContainerRef<RootParams>();

/**
 * The `ref` of the navigation. If, for example, the phone's language changes, Android draws the app in a new
 * activity before it removes the old one. This must not take away the new navigation.
 */
export function holdNavigation(container: typeof navigationRef.current) {
  navigationRef.current = container;
  return () => {
    if (navigationRef.current === container) navigationRef.current = null;
  };
}

type Arguments<Name extends string> =
  undefined extends ParamsOf<Name> ? [params?: ParamsOf<Name>] : [params: ParamsOf<Name>];

const rootState = () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined);

/** Whether a route is in the root stack, on top or below other screens. */
export const isOpen = (name: RootRoute | 'BottomTabNavigation') =>
  rootState()?.routes.some((route) => route.name === name) ?? false;

/** Whether the tabs are open, which is the case while a member is signed in. */
export const areTabsOpen = () => isOpen('BottomTabNavigation');

/** The tab with this name, or whose screen has this name; undefined for a route of the root stack. */
const tabOf = (name: string) =>
  (Object.keys(tabs) as TabName[]).find((tab) => tab === name || tabs[tab] === name);

const HOME = 'BottomTabNavigation';

/** A screen in the root stack, or one that is to be opened there. */
type Screen = Omit<Route<string>, 'key'>;

/** The `path` of the screens that `openAbove` has opened. */
const ABOVE = 'above';

/** What a route opens in the root stack: tabs and their screens are inside of the home. */
function inRoot(name: RouteName, params: object | undefined): Screen {
  const tab = tabOf(name);
  if (!tab) return { name, params };
  return { name: HOME, params: { screen: tab, params: { screen: tabs[tab], params } } };
}

/** Where the same is open already, such as the same post; -1 if it isn't. */
const placeOf = (next: Screen, routes: Screen[]) => {
  const subject = subjectOf(next.name as RootRoute);
  return routes.findLastIndex(
    (route) => route.name === next.name && subject?.(route) === subject?.(next),
  );
};

/** The place of the highest screen that `openAbove` has covered; -1 if there is none. */
const coveredIn = (routes: Screen[]) =>
  routes.findLastIndex(({ path }, place) => path !== ABOVE && routes[place + 1]?.path === ABOVE);

/** Sets the open screens from bottom to top. Those that were open already stay as they are. */
function setRoutes(routes: Screen[]) {
  const state = rootState()!;
  const next = CommonActions.reset({ ...state, routes, index: routes.length - 1 });
  navigationRef.dispatch({ ...next, target: state.key });
}

/**
 * Opens a route by its name, which can also be a tab or a tab's screen. If the route is open already, the
 * app returns to it and closes the screens above it, but never one that `openAbove` has covered.
 */
export function open<Name extends RouteName>(name: Name, ...[params]: Arguments<Name>) {
  const state = rootState();
  if (!state) return;
  const next = inRoot(name, params);
  // Without a login the tabs aren't in the stack, and must not open.
  if (next.name === HOME && !areTabsOpen()) return;
  const routes: Screen[] = state.routes;
  const covered = coveredIn(routes);
  const place = placeOf(next, routes);
  if (place < 0 || place >= covered) {
    navigationRef.dispatch(CommonActions.navigate(next.name, next.params, { pop: true }));
  } else if (routes.findLastIndex((route) => route.name === HOME) > covered) {
    setRoutes([...routes, next]);
  } else {
    const kept = routes.slice(0, covered + 1);
    // The home would hide what the member was doing.
    setRoutes(next.name === HOME ? kept : [...kept, { ...next, path: ABOVE }]);
  }
}

/** Like `open`, but replaces a screen that is open already by a new one, which loads its data again. */
export function openAnew<Name extends RouteName>(name: Name, ...given: Arguments<Name>) {
  const before = rootState()?.routes;
  open(name, ...given);
  const state = rootState();
  const top = state?.routes.at(-1);
  const wasOpen = top?.name === name && before?.some(({ key }) => key === top.key);
  // A conversation is always up to date, and may contain a message that is being recorded.
  if (!wasOpen || name === 'MessageScreen') return;
  setRoutes([...state!.routes.slice(0, -1), { name, params: given[0], path: top.path }]);
}

/**
 * Opens a route for a push message or a shared link. These come at any time, so the open screens stay, and
 * with them what the member was writing there. Only screens that were opened in the same way may close.
 */
export function openAbove<Name extends RouteName>(name: Name, ...given: Arguments<Name>) {
  const state = rootState();
  if (!state) return;
  const next = inRoot(name, given[0]);
  const own = state.routes.findLastIndex(({ path }) => path !== ABOVE);
  // Right after the start, the routes of most areas aren't loaded yet. `open` waits for them.
  const isLoaded = state.routeNames.includes(next.name);
  if (!isLoaded || placeOf(next, state.routes) >= own) openAnew(name, ...given);
  else setRoutes([...state.routes, { ...next, path: ABOVE }]);
}

/**
 * Opens a route on top, even if it is open already, such as the profile of a friend's friend. Does nothing
 * if the top screen is the same route with the same parameters, so that a double tap opens only one screen.
 */
export function push<Name extends RootRoute>(name: Name, ...given: Arguments<Name>) {
  const [params] = given;
  const state = rootState();
  if (!state) return;
  // Right after the start, the routes of most areas aren't loaded yet. `open` waits for them.
  if (!state.routeNames.includes(name)) return open(name, ...given);
  const top = state.routes.at(-1);
  if (top?.name === name && JSON.stringify(top.params) === JSON.stringify(params)) return;
  // The navigator's own `push` would return to an open screen with the same parameters.
  setRoutes([...state.routes, { name, params }]);
}

interface OpenRoute {
  key?: string;
  state?: { routes: readonly OpenRoute[] };
}

/** Whether a route is the given screen, or has it in one of its tabs. */
const holds = (route: OpenRoute, key: string): boolean =>
  route.key === key || (route.state?.routes.some((inner) => holds(inner, key)) ?? false);

/**
 * Opens a route from the given screen. For use after an `await`, when another screen may have opened above
 * it; that one stays on top, and Back leads to the new one. A screen that has been closed opens nothing.
 */
export function openFrom<Name extends RootRoute>(
  { key }: { key: string },
  name: Name,
  ...given: Arguments<Name>
) {
  const routes: (Screen & OpenRoute)[] = rootState()?.routes ?? [];
  const above = routes.findIndex((route) => holds(route, key)) + 1;
  if (above === 0) return;
  if (above === routes.length) return open(name, ...given);
  // As with `open`, a screen of this route that is open already isn't opened twice.
  const below = routes.slice(0, above);
  const covered = coveredIn(below);
  const known = below.findIndex((route, place) => place > covered && route.name === name);
  const kept = known < 0 ? below : below.slice(0, known);
  setRoutes([...kept, { name, params: given[0] }, ...routes.slice(above)]);
}

/** Replaces the top screen by another route. */
export function replace<Name extends RootRoute | 'BottomTabNavigation'>(
  name: Name,
  ...[params]: Arguments<Name>
) {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.replace(name, params));
}

/**
 * Replaces the given screen by another route. For use after an `await`, when another screen may have opened
 * above it; that one stays on top. A screen that has been closed isn't replaced.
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

/** Closes all screens and opens the given route. */
export function resetTo(name: 'BottomTabNavigation' | 'Login') {
  if (navigationRef.isReady()) navigationRef.resetRoot({ index: 0, routes: [{ name }] });
}

/** Closes the top screen. Returns false if there is no screen below it to return to. */
export function goBack(): boolean {
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
}

/**
 * Closes the given screen. For use after an `await`, when another screen may have opened above it; that one
 * stays open. Returns true if the given screen was on top.
 */
export function closeScreen({ key }: { key: string }): boolean {
  const state = rootState();
  if (!state || state.routes.at(-1)?.key === key) return goBack();
  if (state.routes.some((route) => route.key === key)) {
    navigationRef.dispatch({ ...StackActions.pop(), source: key, target: state.key });
  }
  return false;
}

/*
 * Splits the app's screens by area, so that an area's code can be downloaded apart from the rest.
 * A downloaded area is kept in a map that outlives the components, so a screen first drawn after
 * that appears without a loading page. Otherwise the loading page stands in for it and can start
 * the download again after a failure.
 */
import { type ComponentType, type ReactNode, useCallback, useEffect, useState } from 'react';

import { AreaLoading } from './AreaLoading';
import { groundOf } from './options';
import { type AreaName, type RootArea, type RouteName, routesOf } from './routes';

type Screen = (props: object) => ReactNode;
type ScreenByName = (name: RouteName) => ComponentType<object>;

const fetched = new Map<AreaName, ScreenByName>();

async function fetchArea(area: AreaName) {
  const { screensOf } = await import('./areas');
  const screens = await screensOf(area);
  fetched.set(area, screens);
  return screens;
}

/** Downloads the given areas ahead of time, and then all others, one after another. */
export async function prepareAreas(first: readonly AreaName[]) {
  // One failed download doesn't stop the others. A failed area stays out of `fetched`, so the loop
  // below tries it again if `routesOf` lists it.
  await Promise.allSettled(first.map(fetchArea));
  const others = (Object.keys(routesOf) as RootArea[]).filter((name) => !fetched.has(name));
  for (const name of others) await fetchArea(name).catch(() => undefined);
}

function useArea(area: AreaName) {
  const [screenByName, setScreenByName] = useState(() => fetched.get(area));
  const [failed, setFailed] = useState(false);

  const fetchScreens = useCallback(() => {
    setFailed(false);
    // The result is a function itself. It is wrapped in another one because React calls a function
    // that a state setter receives.
    fetchArea(area).then(
      (found) => setScreenByName(() => found),
      () => setFailed(true),
    );
  }, [area]);
  useEffect(() => {
    if (!fetched.has(area)) fetchScreens();
  }, [area, fetchScreens]);

  return { screenByName, failed, fetchScreens };
}

/** The screen with the given name. It downloads the code of its area when it is first drawn. */
export function screenOf(area: AreaName, name: RouteName): Screen {
  return function AreaScreen(props) {
    const { screenByName, failed, fetchScreens } = useArea(area);
    if (!screenByName) {
      const ground = groundOf(area, name);
      return <AreaLoading ground={ground} failed={failed} onRetry={fetchScreens} />;
    }
    const Screen = screenByName(name);
    return <Screen {...props} />;
  };
}

import { type ComponentType, type ReactNode, useCallback, useEffect, useState } from 'react';

import { ComingSoon } from './ComingSoon';
import { AreaLoading } from './AreaLoading';
import { type AreaName, type RootArea, type RouteName, routesOf } from './routes';

type Screen = (props: object) => ReactNode;
/** An area's screens by their route names; each declares the parameters that it takes. */
type Screens = Partial<Record<RouteName, ComponentType<never>>>;

/**
 * Where the screens of each area lie. They are fetched when the first of them opens. An area that
 * isn't listed has no screens yet.
 */
const areas: Partial<Record<AreaName, () => Promise<Screens>>> = {
  Accounts: () => import('@/screens/Accounts'),
  Feed: () => import('@/screens/Feed'),
  Notification: () => import('@/screens/Notification'),
  Explore: () => import('@/screens/Explore'),
  Shell: () => import('@/screens/Shell'),
  Kit: () => import('@/screens/Kit'),
};

const fetched = new Map<AreaName, Screens>();

async function fetchArea(area: AreaName) {
  const found = (await areas[area]?.()) ?? {};
  fetched.set(area, found);
  return found;
}

/** Fetches areas that are likely to be opened soon, so that they then open at once. */
export async function prepareAreas(names: AreaName[]) {
  await Promise.allSettled(names.map(fetchArea));
}

function useArea(area: AreaName) {
  const [screens, setScreens] = useState(fetched.get(area));
  const [failed, setFailed] = useState(false);

  const fetchScreens = useCallback(() => {
    setFailed(false);
    fetchArea(area).then(setScreens, () => setFailed(true));
  }, [area]);
  useEffect(() => {
    if (!fetched.has(area)) fetchScreens();
  }, [area, fetchScreens]);

  return { screens, failed, fetchScreens };
}

/** A screen by its route name, fetched with its area when it first opens. */
export function screenOf(area: AreaName, name: RouteName): Screen {
  if (!areas[area]) return ComingSoon;
  return function AreaScreen(props) {
    const { screens, failed, fetchScreens } = useArea(area);
    if (!screens) return <AreaLoading failed={failed} onRetry={fetchScreens} />;
    const Screen = (screens[name] ?? ComingSoon) as ComponentType<object>;
    return <Screen {...props} />;
  };
}

export const rootScreens = (Object.keys(routesOf) as RootArea[]).flatMap((area) =>
  routesOf[area].map((name) => ({ name, area, component: screenOf(area, name) })),
);

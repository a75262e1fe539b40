/*
 * Connects the names of areas and routes with the code that draws them. `screensOf` downloads an
 * area and gives back a lookup from route name to component. `furtherRoutes` is the list for the
 * root stack, built once when the module loads from `routesOf`, with the landing screens left out.
 * `KitPage` is added only if `settings.local` is set.
 */
import type { ComponentType } from 'react';

import { settings } from '@/core/connection/settings';

import { landings } from './landings';
import { optionsOf, subjectOf } from './options';
import { type AreaName, type RootArea, type RouteName, routesOf } from './routes';
import { screenOf } from './screens';

/** The screens of an area by their route names. */
type Screens<Name extends RouteName> = Record<Name, ComponentType<never>>;

/** Downloads the screens of each area. */
const areas: {
  /**
   * An area with routes in the root stack must export a component for each of them, or this
   * doesn't compile. For other areas the names are `never`, so nothing is required.
   */
  [Area in AreaName]: () => Promise<
    Screens<Area extends RootArea ? (typeof routesOf)[Area][number] : never>
  >;
} = {
  // Each import stands inside a function, so an area's code isn't requested before its entry is
  // called.
  Accounts: () => import('@/screens/Accounts'),
  Feed: () => import('@/screens/Feed'),
  Composer: () => import('@/screens/Composer'),
  Friends: () => import('@/screens/Friends'),
  Chat: () => import('@/screens/Chat'),
  Profiles: () => import('@/screens/Profiles'),
  Settings: () => import('@/screens/Settings'),
  Events: () => import('@/screens/Events'),
  OwnEvents: () => import('@/screens/OwnEvents'),
  Music: () => import('@/screens/Music'),
  Quiz: () => import('@/screens/Quiz'),
  Church: () => import('@/screens/Church'),
  Shop: () => import('@/screens/Shop'),
  Matrimony: () => import('@/screens/Matrimony'),
  News: () => import('@/screens/News'),
  Watch: () => import('@/screens/Watch'),
  OlderMusic: () => import('@/screens/Music/Older'),
  Ngo: () => import('@/screens/Ngo'),
  Talent: () => import('@/screens/Talent'),
  Notification: () => import('@/screens/Notification'),
  Explore: () => import('@/screens/Explore'),
  Shell: () => import('@/screens/Shell'),
  Kit: () => import('@/screens/Kit'),
};

/**
 * Rejects if the download fails. The name must belong to the area, since the cast hides that the
 * lookup gives undefined for others.
 */
export async function screensOf(area: AreaName) {
  const screens: Partial<Screens<RouteName>> = await areas[area]();
  return (name: RouteName) => screens[name] as ComponentType<object>;
}

/** All routes of the root stack except those in `landings`. */
export const furtherRoutes = [
  ...(Object.keys(routesOf) as RootArea[]).flatMap((area) =>
    routesOf[area]
      .filter((name) => !(name in landings))
      .map((name) => ({
        name: name as RouteName,
        component: screenOf(area, name),
        options: optionsOf(area, name),
        getId: subjectOf(name),
      })),
  ),
  ...(settings.local ? [{ name: 'KitPage' as const, component: screenOf('Kit', 'KitPage') }] : []),
];

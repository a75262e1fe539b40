import { accounts } from './accounts/index.ts';
import { chat } from './chat/index.ts';
import { church } from './church/index.ts';
import { core } from './core.ts';
import { eventBooking } from './events/index.ts';
import { feed } from './feed/index.ts';
import type { Area } from './frame.ts';
import { friends } from './friends/index.ts';
import { seedFriends } from './friends/seed.ts';
import { links } from './links.ts';
import { forgetRules, forgetSent } from './local.ts';
import { matrimony } from './matrimony/index.ts';
import { seedMembers } from './members.ts';
import { music } from './music/index.ts';
import { news } from './news/index.ts';
import { ngo } from './ngo/index.ts';
import { notificationCentre, seedNotifications } from './notifications.ts';
import { ownEvents } from './ownEvents/index.ts';
import { places } from './places/index.ts';
import { profiles } from './profiles/index.ts';
import { quiz } from './quiz/index.ts';
import { reading } from './quiz/reading.ts';
import { shop } from './shop/index.ts';
import { storyArea } from './stories/index.ts';
import { emptyAll } from './table.ts';
import { talent } from './talent/index.ts';
import { forgetTokens } from './tokens.ts';
import { watch } from './watch/index.ts';

/** All areas. Their sample data is created in this order, since some of it needs that of the areas before. */
const areas: Area[] = [
  core,
  ...accounts,
  ...feed,
  church,
  storyArea,
  ...profiles,
  friends,
  ...matrimony,
  eventBooking,
  ownEvents,
  quiz,
  reading,
  shop,
  news,
  ...chat,
  notificationCentre,
  links,
  places,
  music,
  watch,
  ngo,
  talent,
];

/** Joins the handlers of all areas. Throws if two areas have a handler for the same name. */
function merge<Handler>(tables: (Record<string, Handler> | undefined)[]): Map<string, Handler> {
  const handlers = new Map<string, Handler>();
  for (const [name, handler] of tables.flatMap((table = {}) => Object.entries(table))) {
    if (handlers.has(name)) throw new Error(`Two areas answer to ${name}`);
    handlers.set(name, handler);
  }
  return handlers;
}

export const paths = merge(areas.map((area) => area.paths));
export const gets = merge(areas.map((area) => area.gets));
export const events = merge(areas.map((area) => area.events));

/** The file to send for a path that belongs to an area. */
export function fileAt(path: string): string | undefined {
  for (const area of areas) {
    const file = area.fileAt?.(path);
    if (file) return file;
  }
  return undefined;
}

/** Deletes all data and creates the sample data again. */
export function reset() {
  forgetRules();
  forgetTokens();
  forgetSent();
  emptyAll();
  seedMembers();
  seedFriends();
  areas.forEach(({ seed }) => seed?.());
  seedNotifications(areas);
}

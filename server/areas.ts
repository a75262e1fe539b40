import { accounts } from './accounts/index.ts';
import type { Area } from './frame.ts';
import { core } from './core.ts';
import { feed } from './feed/index.ts';
import { links } from './links.ts';
import { forgetRules, forgetSent } from './local.ts';
import { seedMembers } from './members.ts';
import { notificationCentre } from './notifications.ts';
import { places } from './places/index.ts';
import { forgetTokens } from './tokens.ts';
import { forgetUploads } from './uploads.ts';

/** Every area of the server. A path or an event belongs to the first that answers it. */
export const areas: Area[] = [core, accounts, feed, notificationCentre, links, places];

/** Brings the sample data back and forgets everything else. */
export function reset() {
  forgetSent();
  forgetRules();
  forgetTokens();
  forgetUploads();
  seedMembers();
  areas.forEach(({ seed }) => seed?.());
}

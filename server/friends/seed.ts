import { members, sampleNamed } from '../members.ts';
import { setPrivacy } from '../profiles/privacy.ts';
import { DAY, HOUR, utcText } from '../times.ts';
import { askToBeFriends, befriend, block } from './relations.ts';

/** How many of the other members are Anna's friends. Daniel is one too. */
const KNOWN_TO_ANNA = 60;

/** Privacy settings of some members. All others have the default settings. */
const settings: Record<string, Parameters<typeof setPrivacy>[1]> = {
  greta: { profile_lock: 1 },
  yusuf: { friend_request: 4 },
  linnea: { friend_request: 1, friend_list: 2 },
  pablo: { my_posts: 2, profile: 1 },
  grace: { birthday_visible: 4, friend_list: 4 },
  peter: { active_status: 2, relationship_visible: 4 },
};

/** Creates the friendships, friend requests and blocks between the sample members. */
export function seedFriends() {
  const [anna, daniel, ruth, ...others] = members.rows.filter(({ dob }) => dob);
  const known = others.slice(0, KNOWN_TO_ANNA);
  const neighbours = others.slice(KNOWN_TO_ANNA);
  const since = (days: number) => utcText(Date.now() - days * DAY);

  befriend(anna.id, daniel.id, since(900));
  known.forEach((member, index) => {
    befriend(anna.id, member.id, since(30 + index * 11));
    if (index % 3 === 0) befriend(daniel.id, member.id, since(20 + index * 7));
    if (index % 7 === 0) befriend(ruth.id, member.id, since(5 + index));
    // Each member is a friend of the next one in the list, and of one farther away.
    [1, 9].forEach((step) => {
      const friend = known[index + step];
      if (friend) befriend(member.id, friend.id, since(100 + index));
    });
  });
  neighbours.forEach((member, index) => {
    known.slice(index, index + (index % 5)).forEach(({ id }) => befriend(id, member.id));
  });

  const ask = (from: string, to: string, hours: number) =>
    askToBeFriends(sampleNamed(from).id, sampleNamed(to).id, utcText(Date.now() - hours * HOUR));
  ask('rahel', 'anna', 62);
  ask('haruto', 'anna', 32);
  ask('noemi', 'anna', 2);
  ask('anna', 'george', 20);
  ask('ruth', 'daniel', 5);
  ask('grace', 'ruth', 3);

  block(sampleNamed('ivan').id, anna.id);
  block(anna.id, sampleNamed('dora').id);
  block(sampleNamed('ruth').id, sampleNamed('victor').id);
  Object.entries(settings).forEach(([name, own]) => setPrivacy(sampleNamed(name).id, own));
}

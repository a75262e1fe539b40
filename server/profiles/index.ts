import { limitPosts } from '../feed/posts.ts';
import { type Area, done, forMember, refused } from '../frame.ts';
import { hasBlocked } from '../friends/relations.ts';
import { isPresent, type Member, memberById } from '../members.ts';
import { about } from './aboutPaths.ts';
import { profileEdits } from './edit.ts';
import { privacyOf, setPrivacy } from './privacy.ts';
import { profileOf, withPosts } from './records.ts';

/** The members with these ids, without those who have blocked the viewer. */
const metBy = (viewer: Member, ids: string[]) =>
  ids
    .flatMap((id) => memberById(id) ?? [])
    .filter((member) => isPresent(member) && !hasBlocked(member.id, viewer.id));

/** The privacy settings. The app gets the codes as texts. */
const privacyRecord = ({ id }: Member) =>
  Object.fromEntries(Object.entries(privacyOf(id)).map(([name, value]) => [name, String(value)]));

const whole: Area = {
  paths: {
    /** The member's own profile, or that of `request_user_id`. */
    'api/getProfile': forMember(({ member, fields }) => {
      const id = fields.request_user_id;
      const [shown] = id ? metBy(member, [id]) : [member];
      if (!shown) return refused('This profile is not available.');
      const { record, page_no } = withPosts(shown, member, fields.page);
      return done(record, { page_no });
    }),

    'api/getmultipleProfile': forMember(({ member, fields, headers }) => {
      const ids = (fields.request_user_id ?? '').split(',');
      const linkTo = ({ id }: Member) =>
        `http://${headers.host}/activity-link?type=profile&id=${id}`;
      return done(
        metBy(member, ids).map((other) => ({
          ...profileOf(other, member),
          profile_link: linkTo(other),
        })),
      );
    }),

    'api/getUserPrivacy': forMember(({ member }) => done({ privacy: privacyRecord(member) })),

    /** Some screens read the settings from the answer, and others the member's own profile. */
    'api/privacySetting': forMember(({ member, fields }) => {
      if (!setPrivacy(member.id, fields)) return refused('There is no such setting.');
      if (fields.my_posts) limitPosts(member);
      return done({ ...withPosts(member, member).record, privacy: privacyRecord(member) });
    }),
  },
};

export const profiles: Area[] = [whole, profileEdits, about];

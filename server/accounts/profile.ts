/*
 * Answers a request for a profile. The handler picks the member to show, refuses if that one may
 * not be seen, and then joins the profile record with one page of posts.
 */
import { profileOf } from '../core.ts';
import { postsOf } from '../feed/posts.ts';
import { postPage } from '../feed/records.ts';
import { type Area, done, forMember, refused } from '../frame.ts';
import { areApart, areFriends, memberById } from '../members.ts';

export const profile: Area = {
  paths: {
    /** The member's own profile, or that of `request_user_id`, with one page of posts. */
    'api/getProfile': forMember(({ member, fields }) => {
      const shown = memberById(fields.request_user_id || member.id);
      // A `step` other than 0 belongs to a registration that isn't complete, so such a member
      // stays hidden.
      if (!shown?.active || shown.step || areApart(shown.id, member.id)) {
        return refused('This profile is not available.');
      }
      const posts = postsOf(shown.id, member);
      const { data: post, page_no } = postPage(posts, member, fields.page);
      const friend_status = areFriends(shown.id, member.id) ? 1 : 0;
      const record = {
        ...profileOf(shown, member),
        post,
        total_posts: posts.length,
        friend_status,
      };
      return done(record, { page_no });
    }),
  },
};

import { type Area, done, forMember, refused } from '../frame.ts';
import { type Post, posts } from './posts.ts';
import { postPage } from './records.ts';

/** What members can do with several of their own posts at once, by the app's code. */
const actions: Record<string, (post: Post) => void> = {
  '1': (post) => posts.remove(post),
  '2': (post) => void (post.hidden = true),
  '3': (post) => void (post.hidden = false),
};

export const managing: Area = {
  paths: {
    'api/getHidePost': forMember(({ member, fields }) => {
      const hidden = posts.newestFirst.filter((post) => post.hidden && post.author === member.id);
      const { data, page_no } = postPage(hidden, member, fields.page);
      return done(data, { page_no });
    }),

    'api/multiplePostDeleteHide': forMember(({ member, fields }) => {
      const action = Object.hasOwn(actions, fields.type) && actions[fields.type];
      // Posts that are missing were deleted by an earlier request, whose answer was lost.
      const chosen = (fields.post_id ?? '').split(',').flatMap((id) => posts.get(id) ?? []);
      if (!action) return refused('This is not possible.');
      if (chosen.some(({ author }) => author !== member.id)) {
        return refused('These are not all your own posts.');
      }
      chosen.forEach(action);
      return done();
    }),
  },
};

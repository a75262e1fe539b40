/*
 * Answers requests for the news sections, their stories and single stories. A handler looks up the
 * category or story by the id in the request, refuses if there is none, and otherwise builds
 * records that show whether the asking member has saved each story. The tables are empty until
 * `seed` has run.
 */
import { type Area, done, forMember, refused } from '../frame.ts';
import type { Member } from '../members.ts';
import { searchFor } from '../text.ts';
import { isSaved, savePaths, seedSaves } from './saves.ts';
import {
  categories,
  section,
  seedStories,
  type Story,
  storyDetail,
  storyNamed,
  storyRecord,
} from './stories.ts';

/**
 * Takes the member first, so that the result can be handed straight to map.
 */
const recordFor = (member: Member) => (story: Story) => storyRecord(story, isSaved(member, story));

/** The news, which members can read and save. */
export const news: Area = {
  seed: () => {
    seedStories();
    seedSaves();
  },

  paths: {
    /** All categories, or those whose names contain the text of `search`. */
    'api/newsCategory': forMember(({ fields }) => {
      const fits = searchFor(fields.search);
      return done(categories.rows.filter(({ category_name }) => fits(category_name)));
    }),

    'api/newsDashboard': forMember(({ member, fields }) => {
      const category = categories.get(fields.category_id);
      if (!category) return refused('There is no such section.');
      // `news` is renamed here because the area itself has that name.
      const { top, news: others } = section(category);
      const shown = recordFor(member);
      return done({ top_stories: top.map(shown), news: others.map(shown) });
    }),

    'api/newsTopStories': forMember(({ member, fields }) => {
      const category = categories.get(fields.category_id);
      if (!category) return refused('There is no such section.');
      return done(section(category).top.map(recordFor(member)));
    }),

    'api/newsDetails': forMember(({ member, fields }) => {
      // Unlike the lists, this answer carries the full text and every picture.
      const story = storyNamed(fields.news_id);
      if (!story) return refused('This story is no longer there.');
      return done(storyDetail(story, isSaved(member, story)));
    }),

    ...savePaths,
  },
};

import { id, list, number, type Of, record, reference, text } from './shape';

/** One picture or video of a story. `type` is its media type, `id` was made by the app that sent it. */
export const storyFile = record({ id: text, uri: text, type: text });
export interface StoryFile extends Of<typeof storyFile> {}

/** What a member has shared at once. */
const storyEntry = record({
  _id: reference,
  /** The files, as a JSON text. */
  file: text,
  /** In seconds. */
  timestamp: number,
});

const storyUser = record({ user_id: id, fullName: text, profilePic: text });

/** The stories of one member. */
export const storyGroup = record({ user: storyUser, story: record({ data: list(storyEntry) }) });
export interface StoryGroup extends Of<typeof storyGroup> {}

/** A new story, as others hear of it. */
export const postedStory = record({ user: storyUser, story: record({ data: storyEntry }) });
export interface PostedStory extends Of<typeof postedStory> {}

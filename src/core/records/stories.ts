import { id, list, number, type Of, record, reference, text } from './shape';

/** A picture or a video of a story. `type` is its media type. The sender's app has made the `id`. */
export const storyFile = record({ id: text, uri: text, type: text });
export interface StoryFile extends Of<typeof storyFile> {}

/** The pictures and videos that a member has shared together. */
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

/** A new story, as the chat server announces it. */
export const postedStory = record({ user: storyUser, story: record({ data: storyEntry }) });
export interface PostedStory extends Of<typeof postedStory> {}

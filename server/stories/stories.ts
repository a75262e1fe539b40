import { meets } from '../friends/relations.ts';
import { type Member, memberById } from '../members.ts';
import { allows, isOpenTo } from '../profiles/privacy.ts';
import { Table } from '../table.ts';
import { DAY } from '../times.ts';

export interface StoryFile {
  /** The id that the app has given to the file. */
  id: string;
  /** A path on the server. */
  uri: string;
  type: string;
}

export interface Story {
  id: number;
  author: number;
  files: StoryFile[];
  /** In milliseconds. */
  posted: number;
}

export const stories = new Table<Story>();

const isFresh = ({ posted }: Story) => Date.now() - posted < DAY;

/** Whether a member may watch the stories of another one: the same members may see the author's posts. */
export function mayWatch(author: Member, viewer: Member): boolean {
  if (author === viewer) return true;
  const between = { owner: author.id, viewer: viewer.id };
  return (
    meets(viewer.id, author.id) && isOpenTo(author.id, viewer.id) && allows('my_posts', between)
  );
}

const userRecord = ({ id, full_name, profile_image }: Member) => ({
  user_id: id,
  fullName: full_name,
  profilePic: profile_image,
});

const entryRecord = ({ id, author, files, posted }: Story) => ({
  _id: String(id),
  user_id: author,
  timestamp: Math.floor(posted / 1000),
  file: JSON.stringify(files),
});

/** The record of a new story in the event for its viewers. */
export const postedRecord = (story: Story) => ({
  user: userRecord(memberById(story.author)!),
  story: { data: entryRecord(story) },
});

/** The stories that a member may watch, by author. Each author's newest story comes first. */
export function storiesFor(viewer: Member) {
  const groups = new Map<Member, Story[]>();
  for (const story of stories.rows.filter(isFresh)) {
    const author = memberById(story.author)!;
    if (mayWatch(author, viewer)) groups.set(author, [story, ...(groups.get(author) ?? [])]);
  }
  return [...groups].map(([author, own]) => ({
    user: userRecord(author),
    story: { data: own.map(entryRecord) },
  }));
}

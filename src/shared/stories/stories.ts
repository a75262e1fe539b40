import { ManageData } from '@/core/connection/ManageData';
import { emitNow } from '@/core/connection/socket';
import { showCopy } from '@/core/data/copies';
import { parsed, onDevice } from '@/core/device/storage';
import { type Id, isSame, list } from '@/core/records/shape';
import {
  type PostedStory,
  postedStory,
  type StoryFile,
  storyFile,
  type StoryGroup,
  storyGroup,
} from '@/core/records/stories';
import { change, current } from '@/core/store/Store';

const groupList = list<StoryGroup>(storyGroup);
const fileList = list<StoryFile>(storyFile);

const copyOf = (member: Id) => onDevice(`STORIES_POSTS_${member}`, groupList);

const show = (groups: StoryGroup[]) => change('STORIES_STATE_CHANGE', groups);

function keep(groups: StoryGroup[]) {
  show(groups);
  void copyOf(ManageData.LoginUserID).write(groups);
}

/** Shows the stories that were stored last time, until the server sends the current ones. */
export const showStoredStories = (member: Id) =>
  showCopy(copyOf(member), () => current('STORIES_STATE_CHANGE') === null, show);

let isAnswerDue = false;

/** Asks the server for the stories. They arrive as a separate event: see `takeStories`. */
export function askForStories() {
  const { LoginUserID: user_id } = ManageData;
  isAnswerDue = user_id !== '' && emitNow('get_stories', { user_id });
}

export function takeStories(payload: unknown) {
  isAnswerDue = false;
  const groups = groupList.read(payload);
  if (groups) keep(groups);
}

/**
 * Adds a new story in front of the other ones of its author, without waiting for the next list from the
 * server.
 */
export function addStory({ user, story }: PostedStory) {
  const groups = current('STORIES_STATE_CHANGE') ?? [];
  const entry = story.data;
  const isTheirs = (group: StoryGroup) => isSame(group.user.user_id, user.user_id);
  const added = groups.map((group) => {
    if (!isTheirs(group)) return group;
    const others = group.story.data.filter(({ _id }) => !isSame(_id, entry._id));
    return { ...group, story: { data: [entry, ...others] } };
  });
  keep(groups.some(isTheirs) ? added : [...groups, { user, story: { data: [entry] } }]);
}

/** Called when somebody has shared a story. The member's own stories are added by `postStory` instead. */
export function takePosted(payload: unknown) {
  const posted = postedStory.read(payload);
  if (!posted || isSame(posted.user.user_id, ManageData.LoginUserID)) return;
  const isFirst = current('STORIES_STATE_CHANGE') === null;
  if (!isFirst) addStory(posted);
  // A list that is already on its way may be older than this story.
  if (isFirst || isAnswerDue) askForStories();
}

/** A file with the time and the id of the story that it belongs to. */
export interface ShownFile extends StoryFile {
  storyId: Id;
  timestamp: number;
  /** Unique among all files. */
  key: string;
}

export const isVideo = ({ type }: Pick<StoryFile, 'type'>) => type.startsWith('video/');

export interface Watchable {
  user: StoryGroup['user'];
  files: ShownFile[];
}

/** A shorter text is no path. */
export const pictureOf = ({ profilePic }: Watchable['user']) =>
  profilePic.length > 2 ? profilePic : undefined;

/** Members choose what they send, so only paths on the app's own server are accepted. */
const SERVER_PATH = /^\w[\w.-]*(\/|$)/;

const filesOf = ({ story }: StoryGroup): ShownFile[] =>
  story.data.flatMap(({ _id: storyId, timestamp, file }) =>
    (fileList.read(parsed(file)) ?? [])
      .filter(({ uri }) => SERVER_PATH.test(uri))
      .map((shown) => ({
        ...shown,
        storyId,
        timestamp,
        key: `${storyId} ${shown.id} ${shown.uri}`,
      })),
  );

/**
 * The members who have stories, with their files. The member's own come first, and nothing is listed twice.
 */
export function watchable(groups: StoryGroup[] | null, member: Id | undefined): Watchable[] {
  const found = new Map<string, Watchable>();
  for (const group of groups ?? []) {
    const name = String(group.user.user_id);
    const all = [...(found.get(name)?.files ?? []), ...filesOf(group)];
    const files = [...new Map(all.map((file) => [file.key, file])).values()];
    if (files.length > 0) found.set(name, { user: group.user, files });
  }
  const isOwn = ({ user }: Watchable) => isSame(user.user_id, member);
  const everybody = [...found.values()];
  return [...everybody.filter(isOwn), ...everybody.filter((other) => !isOwn(other))];
}

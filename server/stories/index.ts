import { entriesIn } from '../entries.ts';
import { type Area, done, forMember, refused } from '../frame.ts';
import { type Member, members } from '../members.ts';
import { untilReset } from '../table.ts';
import { seedStories } from './seed.ts';
import { mayWatch, postedRecord, stories, storiesFor, type StoryFile } from './stories.ts';

const GONE = 'This story is no longer there.';

/** The ids of the members who have uploaded files for stories, by path. */
const uploaders = untilReset(new Map<string, number>());

const isMedia = ({ type }: { type: string }) => /^(image|video)\//.test(type);

const viewersOf = (author: Member) => members.rows.filter((other) => mayWatch(author, other));

/** Reads the files of a new story. Returns none if another member has uploaded one of them. */
function filesIn(text: unknown, member: number): StoryFile[] {
  const files = entriesIn<StoryFile>(String(text));
  return files.every(({ uri }) => uploaders.get(uri) === member) ? files : [];
}

export const storyArea: Area = {
  seed: seedStories,

  paths: {
    'api/statusUpload': forMember(({ member, files }) => {
      if (files.length === 0 || !files.every(isMedia)) {
        return refused('A story is made of pictures and videos.');
      }
      files.forEach(({ path }) => uploaders.set(path, member.id));
      return done(files.map(({ path }) => path));
    }),
  },

  events: {
    get_stories: ({ member, answer }) => answer('get_stories_listner', storiesFor(member)),

    post_stoty: ({ member, data, answer, tell }) => {
      const files = filesIn(data.file, member.id);
      if (files.length === 0) {
        return void answer('errorMsg', { message: 'This story has nothing to show.' });
      }
      // The app repeats a story if it got no answer, so the story may be here already.
      const known = stories.rows.find(
        ({ author, files: [first] }) => author === member.id && first.id === files[0].id,
      );
      const story = known ?? stories.add({ author: member.id, files, posted: Date.now() });
      answer('successMsg', { message: 'Your story is shared.', Object_id: String(story.id) });
      if (known) return;
      for (const viewer of viewersOf(member)) {
        if (viewer !== member) tell(viewer.id, 'story_posted', postedRecord(story));
      }
      // The app ignores "story_posted" for the member's own stories. This shows them on the other devices.
      tell(member.id, 'get_stories_listner', storiesFor(member));
    },

    delete_story: ({ member, data, answer, tell }) => {
      const story = stories.get(data.storyId);
      const left = story?.files.filter(({ id }) => id !== data.fileId);
      if (story?.author !== member.id || left?.length === story.files.length) {
        return void answer('errorMsg', { message: GONE });
      }
      story.files = left!;
      if (story.files.length === 0) stories.remove(story);
      answer('successMsg', { message: 'Your story is deleted.' });
      const { storyId, fileId } = data;
      viewersOf(member).forEach(({ id }) => tell(id, 'story_deleted', { storyId, fileId }));
    },
  },
};

/*
 * Keeps track of which member saved which story, and answers the requests that save, list and
 * remove. All handlers and isSaved share the one table, so a change shows in the next news list
 * too. A member's saves are found by filtering the whole table by owner.
 */
import { done, forMember, refused } from '../frame.ts';
import { type Member, sampleNamed } from '../members.ts';
import { Table } from '../table.ts';
import { DAY, localText, now } from '../times.ts';
import { type Story, storyNamed } from './stories.ts';

interface Save {
  /**
   * Sent to the app as `saved_id`, apart from the story's own id.
   */
  id: number;
  owner: number;
  story: number;
  time: number;
}

const saves = new Table<Save>();

const savesOf = (member: Member) => saves.newestFirst.filter(({ owner }) => owner === member.id);
/**
 * There is at most one match, since a save is added only when none is found here.
 */
const saveOf = (member: Member, { id }: Story) => savesOf(member).find(({ story }) => story === id);

export const isSaved = (member: Member, story: Story) => saveOf(member, story) !== undefined;

const said = (message: string) => done('', { message });

/** Creates the saved stories of Anna. */
export function seedSaves() {
  const { id } = sampleNamed('anna');
  // The times work out as three, two and one day ago, so they rise in the order of adding. The ids
  // must belong to seeded stories: they start at 21, so 50 needs at least thirty stories.
  [50, 37, 24].forEach((story, index) =>
    saves.add({ owner: id, story, time: now() - (3 - index) * DAY }),
  );
}

export const savePaths = {
  /** Saves a story, or removes it if it is saved already. */
  'api/newsSaveComment': forMember(({ member, fields }) => {
    const story = storyNamed(fields.news_id);
    if (fields.type !== '1' || !story) return refused('This story is no longer there.');
    // Looked up before the change, because the message below depends on the earlier state.
    const save = saveOf(member, story);
    if (save) saves.remove(save);
    else saves.add({ owner: member.id, story: story.id, time: now() });
    return said(
      save ? 'Removed from your saved news.' : 'Saved. You’ll find it in your saved news.',
    );
  }),

  'api/getNewsSaveComment': forMember(({ member }) =>
    done(
      savesOf(member).map(({ id: saved_id, story, time }) => {
        // A save is made only after its story was found, and nothing removes stories.
        const { id, title, location, pictures } = storyNamed(story)!;
        return {
          id,
          saved_id,
          title,
          location,
          file_name: pictures[0],
          saved_date: localText(time),
        };
      }),
    ),
  ),

  /** `type` "1" removes all saved stories, and "2" only the one with `saved_id`. */
  'api/deleteSavedNews': forMember(({ member, fields: { type, saved_id } }) => {
    if (type === '1' && saved_id === undefined) {
      // The filter in savesOf made a separate array, so removing rows doesn't disturb this loop.
      savesOf(member).forEach(saves.remove);
      return said('Your saved news is cleared.');
    }
    const save = saves.get(saved_id);
    // Type "1" with a `saved_id` ends here as well and clears nothing.
    if (type !== '2' || !saved_id || (save && save.owner !== member.id)) {
      return refused('This is not among your saved news.');
    }
    // If it is missing, the request is repeated after a lost answer.
    if (save) saves.remove(save);
    return said('Removed from your saved news.');
  }),
};

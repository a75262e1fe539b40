import { type Id, isSame } from '@/core/records/shape';
import { Store } from '@/core/store/Store';

/**
 * Finds a story in the lists of the store. Its title and picture are shown until the story itself is loaded.
 */
export function storyInLists(newsId: Id) {
  const { newsDashboard, newsTopStories, newsSaved } = Store.getState().newsReducer;
  const story = [
    ...(newsDashboard?.news ?? []),
    ...(newsDashboard?.top_stories ?? []),
    ...(newsTopStories ?? []),
    ...(newsSaved ?? []).map((saved) => ({ ...saved, file_names: saved.file_name })),
  ].find(({ id }) => isSame(id, newsId));
  return (
    story && {
      title: story.title,
      location: story.location,
      file_names: [story.file_names],
    }
  );
}

import { ApiList } from '@/core/connection/ApiList';
import { ask } from '@/core/connection/request';
import { recordKind } from '@/core/data/recordKind';
import type { Switch } from '@/core/data/switches';
import { showToast } from '@/core/device/toast';
import { newsDetail, type NewsDetail, type NewsItem } from '@/core/records/news';
import type { Id } from '@/core/records/shape';
import { change } from '@/core/store/Store';

/** The fields that are needed for saving. Stories in lists and on their own page both have them. */
interface Savable {
  id: Id;
  /** "1" once it is saved. */
  saved: string;
}

export const isSaved = ({ saved }: Pick<Savable, 'saved'>) => saved === '1';

/** All places that show whether a story is saved: the front page and the page of the story. */
export const stories = recordKind<Savable>(
  ({ id }) => id,
  [
    {
      items: ({ newsReducer }) => newsReducer.newsDashboard?.news,
      put: (news, { newsReducer }) =>
        change('GET_NEWS_DASHBOARD', {
          ...newsReducer.newsDashboard!,
          news: news as NewsItem[],
        }),
    },
    {
      items: ({ newsReducer: { newsDetails } }) => newsDetails && [newsDetails],
      put: ([story]) => change('GET_NEWS_DETAILS', story as NewsDetail),
    },
  ],
);

/** The `kind` of a front page. */
export const storiesOfPage = stories.within('news');

/** Asks the server whether a story is saved; null if there is no answer. */
async function look(news_id: Id) {
  const answer = await ask({
    path: ApiList.GET_NEWS_DETAILS,
    fields: { news_id },
    reads: newsDetail,
    urlencoded: true,
    quiet: true,
    outlivesLogin: true,
  });
  return answer.kind === 'done' ? isSaved(answer.data) : null;
}

const save: Switch<Savable> = {
  name: 'save',
  valueIn: isSaved,
  turned: (on) => (story) => ({ ...story, saved: on ? '1' : '0' }),
  saidIn: (found) => (found as boolean | null) ?? undefined,
  look,
};

/**
 * Saves a story, or removes it from the saved ones. The same request does both, and its answer doesn't say
 * which it did. So the app looks up the state before it sends anything again.
 */
export const saveNews = (story: Savable) =>
  stories.turn(story, save, !isSaved(story), async () => {
    const answer = await ask({
      path: ApiList.SAVE_NEWS_COMMENTS,
      fields: { type: 1, news_id: story.id },
      urlencoded: true,
    });
    if (answer.kind !== 'done') return answer;
    showToast(answer.reply.message);
    return { ...answer, data: await look(story.id) };
  });

/** Shows that a story is no longer saved. */
export const unmark = ({ id }: { id: Id }) => stories.change(id, save.turned(false));

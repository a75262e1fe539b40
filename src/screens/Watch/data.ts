import { ApiList } from '@/core/connection/ApiList';
import { ask } from '@/core/connection/request';
import { type Id, list } from '@/core/records/shape';
import { type WatchContent, watchContent, watchUploads } from '@/core/records/watch';
import { open } from '@/navigation/open';

/** A video's picture, as `Picture` takes it. */
export const stillOf = ({ thumnail_path, thumnail }: WatchContent) =>
  thumnail && thumnail_path + thumnail;

export const streamOf = ({ file_path, filename }: WatchContent) =>
  ApiList.BASE_URL + file_path + filename;

/** The address of the file to download. The server spells the name of the file like this. */
export const originalOf = ({ file_path }: WatchContent) =>
  `${ApiList.BASE_URL}${file_path}orignal.mp4`;

export const isMovie = ({ content_type }: WatchContent) => content_type === '1';
export const isEpisode = ({ content_type }: WatchContent) => content_type === '2';
export const kindOf = (content: WatchContent) => (isMovie(content) ? 'Movie' : 'Episode');

/** The title of the episode, or of the movie. */
export const titleOf = (content: WatchContent) =>
  isEpisode(content) ? content.episode_title : content.main_title;

export const watchVideo = (link: WatchContent) => open('WatchVideo', { link });

/** Searches for films and episodes. Returns null if the search failed. */
export async function findVideos(search: string): Promise<WatchContent[] | null> {
  const answer = await ask({
    path: ApiList.SEARCH,
    fields: { search },
    reads: list<WatchContent>(watchContent),
    quiet: 'refusals',
  });
  return answer.kind === 'done' ? answer.data : null;
}

/** The ids of the member's uploaded videos. Resolves to null if no answer came. */
export async function uploadedIds(): Promise<Id[] | null> {
  const answer = await ask({ path: ApiList.GETUPLOADED, reads: watchUploads, quiet: true });
  // The server may refuse the request if there are none.
  if (answer.kind === 'refused') return [];
  if (answer.kind !== 'done') return null;
  const { pending, approved } = answer.data;
  return [...pending, ...approved].map(({ media_id }) => media_id);
}

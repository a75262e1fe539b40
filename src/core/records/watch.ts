import { anything, id, list, type Of, record, reference, text } from './shape';

/** A movie, or an episode of a series. */
export const watchContent = record({
  media_id: id,
  /** The id of the series that an episode belongs to. */
  content_id: reference,
  /** "1": movie, "2": episode. */
  content_type: text,
  /** The title of the movie or the series. */
  main_title: text,
  episode_title: text,
  episode_desc: text,
  /** If it has any value, the description of an episode is cut to one line. */
  Episodes: anything,
  /** Hours, minutes and seconds, such as "0:05:30". */
  length: text,
  /** The folder of the files on the server. The name of the file to stream follows. */
  file_path: text,
  filename: text,
  thumnail_path: text,
  thumnail: text,
});
export interface WatchContent extends Of<typeof watchContent> {}

const contents = list<WatchContent>(watchContent);

export const watchHome = record({ banner: contents, trending: contents, latest: contents });
export const watchEpisodes = record({ episode: contents });
export const watchUploads = record({ pending: contents, approved: contents });

export const watchDetails = record({
  description: text,
  /** The genre. */
  general: text,
  cast: text,
  creator: text,
  content_advisory: text,
});

/** A new series of a member, which has no episodes yet. */
export const newSeries = record({ content_id: id });
export interface NewSeries extends Of<typeof newSeries> {}

/** A video on the device. */
export interface LocalVideo {
  type: 'local';
  /** The address of the file. */
  myVideos: string;
}

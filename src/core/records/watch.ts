import { anything, id, list, type Of, record, reference, text } from './shape';

/** A movie, or an episode of a series. */
export const watchContent = record({
  media_id: id,
  /** Of an episode, the series. */
  content_id: reference,
  /** "1" for a movie, "2" for an episode. */
  content_type: text,
  /** Of the movie or the series. */
  main_title: text,
  episode_title: text,
  episode_desc: text,
  /** Anything in it leaves the description of an episode one line. */
  Episodes: anything,
  /** Hours, minutes and seconds, such as "0:05:30". */
  length: text,
  /** The folder of its files on the server, and the one to stream. */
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

/** A series that a member begins, as yet without episodes. */
export const newSeries = record({ content_id: id });
export interface NewSeries extends Of<typeof newSeries> {}

/** A video on the device. */
export interface LocalVideo {
  type: 'local';
  /** Where it lies. */
  myVideos: string;
}

/** Begins the key under which it is kept which video a downloaded file holds. It stays as long as the file. */
export const DOWNLOADED = 'downloaded ';

import { lengthText, splitPath } from '../clips.ts';
import { meets } from '../friends/relations.ts';
import { CLIP_SECONDS, clipOfFilm, filmStill } from '../media/index.ts';
import { type Member, sampleNamed } from '../members.ts';
import { Table } from '../table.ts';
import { MINUTE, now } from '../times.ts';
import { type MovieText, movieTexts, seriesTexts } from './texts.ts';

/** A movie, or a series with its episodes. */
export interface Content {
  id: number;
  type: '1' | '2';
  title: string;
  /** The member who has uploaded it, or 0 for the app's own films. */
  owner: number;
}

/** The video of a movie, or one episode of a series. */
export interface Film {
  id: number;
  content: Content;
  /** An episode's own title. */
  title: string;
  description: string;
  genre: string;
  cast: string;
  creator: string;
  advisory: string;
  /** The paths of its picture and its video, relative to the server's address. */
  still: string;
  source: string;
  seconds: number;
  /** When it is approved, so that everybody can see it. */
  approved: number;
}

/** How long it takes until an uploaded film is approved. */
export const LOOKED_AT_AFTER = 10 * MINUTE;

export const contents = new Table<Content>();
export const films = new Table<Film>();

/** The picture for videos without one. */
export const plainStill = filmStill('new');

function addSample(
  content: Content,
  { still, advisory = '', isPending, ...texts }: Omit<MovieText, 'from'>,
) {
  const approved = isPending ? now() + LOOKED_AT_AFTER : 0;
  films.add({
    ...texts,
    content,
    advisory,
    approved,
    seconds: CLIP_SECONDS,
    still: filmStill(still),
    source: clipOfFilm(still),
  });
}

export function seedFilms() {
  const ownerOf = (name?: string) => (name ? sampleNamed(name).id : 0);
  for (const { title, from, episodes } of seriesTexts) {
    const series = contents.add({ type: '2', title, owner: ownerOf(from) });
    episodes.forEach((episode) => addSample(series, episode));
  }
  for (const { from, ...movie } of movieTexts) {
    const content = contents.add({ type: '1', title: movie.title, owner: ownerOf(from) });
    addSample(content, movie);
  }
}

export const isApproved = ({ approved }: Film) => approved <= now();

/** Whether a member finds a film in the lists. It is missing if they have blocked its owner, for example. */
const isShownTo = (member: Member, film: Film) => {
  const { owner } = film.content;
  return isApproved(film) && (owner === 0 || meets(member.id, owner));
};
export const shownTo = (member: Member) => films.rows.filter((film) => isShownTo(member, film));

/** Whether a member may watch a film. Until it is approved, only the member who has uploaded it may. */
export const mayWatch = (film: Film, member: Member) =>
  isShownTo(member, film) || film.content.owner === member.id;

export const episodesOf = (content: Content) =>
  films.rows.filter((film) => film.content === content);

/** The first film of each movie and series. */
export const onePerContent = (list: Film[]) =>
  list.filter((film, at) => list.findIndex(({ content }) => content === film.content) === at);

/** The folder in a film's address. For an uploaded film it can't be guessed. */
function folderOf({ id, source }: Film) {
  const [, secret = ''] = /^uploads\/(\w{24})/.exec(source) ?? [];
  return `watch/${id}${secret && `-${secret}`}/`;
}

/** A film, in the form in which the app's lists contain it. */
export function filmRecord(film: Film) {
  const { id, content, title, description, still, seconds } = film;
  const [thumnail_path, thumnail] = splitPath(still);
  const isEpisode = content.type === '2';
  return {
    content_id: content.id,
    media_id: id,
    content_type: content.type,
    main_title: content.title,
    episode_title: isEpisode ? title : '',
    episode_desc: isEpisode ? description : '',
    length: lengthText(seconds),
    file_path: folderOf(film),
    filename: 'stream.mp4',
    thumnail_path,
    thumnail,
  };
}

/** The file for the address of a video, to stream or to download it. */
export function videoOf(path: string): string | undefined {
  const [, folder, id] = /^(watch\/(\d+)[-\w]*\/)(?:stream|orignal)\.mp4$/.exec(path) ?? [];
  const film = films.get(id);
  return film && folderOf(film) === folder ? film.source : undefined;
}

/*
 * Answers the app's requests for films: the home page, episodes, details, search and a member's
 * own uploads. Home and search draw on approved films that the member may find, reduced to one per
 * movie or series. Episodes and details also admit the member's own films that still await
 * approval.
 */
import { type Area, done, forMember, refused } from '../frame.ts';
import { searchFor } from '../text.ts';
import {
  contents,
  episodesOf,
  type Film,
  filmRecord,
  films,
  isApproved,
  mayWatch,
  onePerContent,
  seedFilms,
  shownTo,
  videoOf,
} from './films.ts';
import { uploadPaths } from './uploads.ts';

const ON_THE_HOME = 8;

/** The order of the trending films. It is mixed, because the local server doesn't count views. */
const mixed = ({ id }: Film) => (id * 5) % 7;

/** Films and series, including those that members upload. */
export const watch: Area = {
  seed: seedFilms,
  fileAt: videoOf,

  paths: {
    ...uploadPaths,

    'api/ottDashboard': forMember(({ member }) => {
      const shown = shownTo(member);
      // The first film of each title is kept, so the order passed in decides which episode stands
      // for a series: the earliest added in the banner, the last added under "latest". Repeats go
      // before the cut, so the count is one of titles.
      const show = (list: typeof shown, count = ON_THE_HOME) =>
        onePerContent(list).slice(0, count).map(filmRecord);
      return done({
        banner: show(shown, 4),
        trending: show(shown.toSorted((a, b) => mixed(a) - mixed(b))),
        latest: show(shown.toReversed()),
      });
    }),

    'api/getOttEpisode': forMember(({ member, fields }) => {
      const content = contents.get(fields.content_id);
      if (!content) return refused('This is no longer there.');
      // A movie has no episodes, so it gets an empty list instead of a refusal.
      const episodes = content.type === '2' ? episodesOf(content) : [];
      return done({ episode: episodes.filter((film) => mayWatch(film, member)).map(filmRecord) });
    }),

    'api/getOttVideoDetails': forMember(({ member, fields }) => {
      const film = films.get(fields.media_id);
      if (!film || !mayWatch(film, member)) return refused('This is no longer there.');
      const { description, genre, cast, creator, advisory } = film;
      return done({ description, general: genre, cast, creator, content_advisory: advisory });
    }),

    'api/getOttSearch': forMember(({ member, fields }) => {
      const fits = searchFor(fields.search);
      // A match on the series title finds all its episodes, of which the first remains. A match on
      // one episode's title alone shows that episode.
      const found = shownTo(member).filter(
        ({ title, content }) => fits(title) || fits(content.title),
      );
      return done(onePerContent(found).map(filmRecord));
    }),

    'api/getUploadedVideo': forMember(({ member }) => {
      // Not reduced to one per title, so each uploaded film appears, in exactly one of the two
      // lists.
      const own = films.newestFirst.filter(({ content }) => content.owner === member.id);
      return done({
        pending: own.filter((film) => !isApproved(film)).map(filmRecord),
        approved: own.filter(isApproved).map(filmRecord),
      });
    }),
  },
};

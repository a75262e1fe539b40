/*
 * Answers the app's requests about talents: lists, ratings and uploads. The lists start from
 * talents the member may see, newest first or by their "excellent" ratings, and turn them into
 * records that include the member's own rating. A video is uploaded in pieces before the form that
 * adds the talent, whereas a song comes with that form. Ratings and views change the stored row
 * directly, so the next list shows them.
 */
import { stillOf } from '../clips.ts';
import { type Area, done, forMember, type MemberCall, refused, type Reply } from '../frame.ts';
import { ownVideo, takePiece } from '../pieces.ts';
import { searchFor } from '../text.ts';
import { now } from '../times.ts';
import { writeOnce } from '../writeOnce.ts';
import {
  isScore,
  maySee,
  newestFor,
  performanceOf,
  plainPicture,
  scoreOf,
  seedTalents,
  starsFirst,
  type Talent,
  talentRecord,
  talents,
  talentTypes,
  totalsOf,
} from './talents.ts';

const ON_THE_HOME = 8;

/** The code for a view, which is sent like a score. */
const VIEW = '4';

/**
 * The finder only picks and orders the rows. The records are made here because each needs the
 * asking member, whose own rating it carries.
 */
const listOf = (find: (call: MemberCall) => Talent[]) =>
  forMember((call) => done(find(call).map((talent) => talentRecord(talent, call.member))));

/** Finds the song in the form, or the video that was uploaded before it. */
function performanceIn({ fields, files, member }: MemberCall) {
  if (fields.talent_type !== '1') return ownVideo(fields.media_id, member);
  const song = files.find(({ field, type }) => field === 'audio' && type.startsWith('audio/'));
  // The length of a song isn't measured here, and 0 stands for an unknown one.
  return song && { source: song.path, seconds: 0 };
}

function addTalent(call: MemberCall): Reply {
  const { member, fields } = call;
  const title = fields.title?.trim();
  const type = talentTypes.find((code) => code === fields.talent_type);
  const performance = performanceIn(call);
  if (!title || !type) return refused('Please enter a title and choose a talent.');
  if (!performance) return refused(`Please upload the ${type === '1' ? 'song' : 'video'} again.`);
  const { source, seconds } = performance;
  return writeOnce(call, member.id, talents, () =>
    talents.add({
      title,
      type,
      owner: member.id,
      source,
      seconds,
      picture: stillOf(source) ?? plainPicture,
      created: now(),
      viewers: new Set(),
      scores: new Map(),
    }),
  );
}

/** The songs and videos with which members show their talents. */
export const talent: Area = {
  seed: seedTalents,
  fileAt: performanceOf,

  paths: {
    'api/talentDashboard': forMember(({ member }) => {
      const show = (list: Talent[]) =>
        list.slice(0, ON_THE_HOME).map((one) => talentRecord(one, member));
      // The first star becomes the banner and is left out of the star list, so it isn't shown
      // twice there. Among equal counts the newer talent wins, since the sort keeps the
      // newest-first order. Without visible talents, the banner is undefined and both lists are
      // empty.
      const [banner, ...stars] = starsFirst(member);
      return done({
        banner: banner && talentRecord(banner, member),
        recent: show(newestFor(member)),
        star: show(stars),
      });
    }),

    'api/getStar': listOf(({ member }) => starsFirst(member).slice(0, 12)),

    'api/getTalentTypeData': listOf(({ member, fields }) =>
      newestFor(member).filter(({ type }) => type === fields.talent_type),
    ),

    'api/getSearchData': listOf(({ member, fields }) => {
      // An empty or absent search text is contained in every title, so it returns all visible
      // talents.
      const fits = searchFor(fields.search);
      return newestFor(member).filter(({ title }) => fits(title));
    }),

    /** Counts a view, or a rating. Type "1" gives the rating, and "0" takes it back. */
    'api/AddFeadback': forMember(({ member, fields }) => {
      // A member has at most one rating per talent, so a new one replaces the old. Taking back
      // needs the code that is stored: "0" with "2" changes nothing while the member's rating is
      // "1". Views are kept as a set of members, so repeated views count once.
      const { type, media_id, feadback_type } = fields;
      const about = talents.get(media_id);
      if (!about || !maySee(member, about)) return refused('This is no longer there.');
      if (feadback_type === VIEW) about.viewers.add(member.id);
      else if (!isScore(feadback_type)) return refused('There is no such score.');
      else if (type === '1') about.scores.set(member.id, feadback_type);
      else if (scoreOf(about, member) === feadback_type) about.scores.delete(member.id);
      // Read after the change, so the app gets the new totals, and "0" as its own rating once that
      // is taken back.
      return done({ your_count: { action: scoreOf(about, member) }, total_count: totalsOf(about) });
    }),

    'api/talentChunkUploadApi': forMember(takePiece),
    'api/AddTalent': forMember(addTalent),
  },
};

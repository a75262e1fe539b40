import { lengthText, splitPath } from '../clips.ts';
import { meets } from '../friends/relations.ts';
import { CLIP_SECONDS, clipOfTalent, songs, talentPicture } from '../media/index.ts';
import { isForTrial, type Member, memberById, members, sampleNamed } from '../members.ts';
import { Table } from '../table.ts';
import { clockText, HOUR, now } from '../times.ts';
import { talentTexts } from './texts.ts';

/** Singers, song writers, dancers, script writers and others. Singers send a song, the others a video. */
export const talentTypes = ['1', '2', '3', '4', '5'] as const;
export type TalentType = (typeof talentTypes)[number];

const scores = { '1': 'excellent', '2': 'good', '3': 'bad' } as const;
export type Score = keyof typeof scores;
export const isScore = (code: string): code is Score => code in scores;

export interface Talent {
  id: number;
  title: string;
  type: TalentType;
  owner: number;
  /** The paths of its picture and of its video or song, relative to the server's address. */
  picture: string;
  source: string;
  /** 0 if it isn't known. */
  seconds: number;
  created: number;
  /** The members who have seen it, with their ratings. */
  viewers: Set<number>;
  scores: Map<number, Score>;
}

export const talents = new Table<Talent>();

export const plainPicture = talentPicture('new');

/** Of the ratings that aren't "excellent", every ninth is "bad". */
function sampleScore(member: number, isFan: boolean): Score {
  if (isFan) return '1';
  return member % 9 === 0 ? '3' : '2';
}

export function seedTalents() {
  talentTexts.forEach(({ from, picture, age, fame, ...texts }, at) => {
    const song = songs[at % songs.length];
    const film = { file: clipOfTalent(picture), seconds: CLIP_SECONDS };
    const { file, seconds } = texts.type === '1' ? song : film;
    const owner = sampleNamed(from).id;
    const others = members.rows.filter((member) => !isForTrial(member) && member.id !== owner);
    const viewers = others.filter(({ id }) => (id * 7 + at * 3) % 10 <= fame);
    const scorers = viewers.filter(({ id }) => (id * 3 + at) % 10 < fame);
    talents.add({
      ...texts,
      owner,
      source: file,
      seconds,
      picture: talentPicture(picture),
      created: now() - age * HOUR,
      viewers: new Set(viewers.map(({ id }) => id)),
      scores: new Map(scorers.map(({ id }) => [id, sampleScore(id, (id + at) % 10 < fame)])),
    });
  });
}

/**
 * How often each rating was given. The numbers are texts, because the app treats the number 0 as missing.
 */
export function totalsOf({ scores: given }: Talent) {
  const all = [...given.values()];
  return Object.fromEntries(
    Object.entries(scores).map(([code, name]) => [
      name,
      String(all.filter((one) => one === code).length),
    ]),
  ) as Record<(typeof scores)[Score], string>;
}

/** The member's own rating, or "0" if there is none. */
export const scoreOf = (talent: Talent, member: Member) => talent.scores.get(member.id) ?? '0';

/** Whether a member can see a talent: not where they have blocked its owner, for example. */
export const maySee = (member: Member, { owner }: Talent) => meets(member.id, owner);
export const newestFor = (member: Member) =>
  talents.newestFirst.filter((talent) => maySee(member, talent));

const fame = (talent: Talent) => Number(totalsOf(talent).excellent);
export const starsFirst = (member: Member) => newestFor(member).sort((a, b) => fame(b) - fame(a));

/** Each talent has an address of its own, although the samples share a few files. */
const folderOf = ({ id }: Talent) => `talent/${id}/`;

/** A talent, in the form in which the app's lists contain it. It includes the member's own rating. */
export function talentRecord(talent: Talent, member: Member) {
  const [thumnail_path, thumnail] = splitPath(talent.picture);
  return {
    media_id: talent.id,
    title: talent.title,
    full_name: memberById(talent.owner)?.full_name ?? '',
    talent_type: talent.type,
    file_path: folderOf(talent),
    filename: talent.type === '1' ? 'song.mp3' : 'stage.mp4',
    thumnail_path,
    thumnail,
    length: lengthText(talent.seconds),
    view: String(talent.viewers.size),
    created_date: clockText(talent.created),
    ...totalsOf(talent),
    action: scoreOf(talent, member),
  };
}

/** Finds the file of the song or the video for a path. */
export function performanceOf(path: string): string | undefined {
  const [, id] = /^talent\/(\d+)\/(?:song\.mp3|stage\.mp4)$/.exec(path) ?? [];
  return talents.get(id)?.source;
}

import { lengthText, splitPath } from '../clips.ts';
import { songs, talentPicture, videos } from '../media/index.ts';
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
  /** Where its picture and its video or song lie, relative to the server's root. */
  picture: string;
  source: string;
  /** 0 where that isn't known. */
  seconds: number;
  created: number;
  /** The members who have seen it, and what they think of it. */
  viewers: Set<number>;
  scores: Map<number, Score>;
}

export const talents = new Table<Talent>();

export const plainPicture = talentPicture('new');

/** Of those who don't find it excellent, every ninth finds it bad. */
function sampleScore(member: number, isFan: boolean): Score {
  if (isFan) return '1';
  return member % 9 === 0 ? '3' : '2';
}

export function seedTalents() {
  talentTexts.forEach(({ from, picture, age, fame, ...texts }, at) => {
    const files = texts.type === '1' ? songs : videos;
    const { file, seconds } = files[at % files.length];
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

/** How often each score was given. As texts: the app takes the number 0 for no value. */
export function totalsOf({ scores: given }: Talent) {
  const all = [...given.values()];
  return Object.fromEntries(
    Object.entries(scores).map(([code, name]) => [
      name,
      String(all.filter((one) => one === code).length),
    ]),
  ) as Record<(typeof scores)[Score], string>;
}

/** "0" for whoever has given none, or has taken it back. */
export const scoreOf = (talent: Talent, member: Member) => talent.scores.get(member.id) ?? '0';

const fame = (talent: Talent) => Number(totalsOf(talent).excellent);
export const starsFirst = () => talents.newestFirst.sort((a, b) => fame(b) - fame(a));

/** Each has an address of its own, though a few files stand behind the samples. */
const folderOf = ({ id }: Talent) => `talent/${id}/`;

/** A talent as every list of the app has it, for the member who looks at it. */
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

/** Where the song or the video lies that a path means. */
export function performanceOf(path: string): string | undefined {
  const [, id] = /^talent\/(\d+)\/(?:song\.mp3|stage\.mp4)$/.exec(path) ?? [];
  return talents.get(id)?.source;
}

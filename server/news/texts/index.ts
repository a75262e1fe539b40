import type { NewsPictureName, SceneName } from '../../media/index.ts';
import { churches } from './churches.ts';
import { closeToHome } from './closeToHome.ts';
import { farAndWide } from './farAndWide.ts';
import { helpingHands } from './helpingHands.ts';
import { musicAndArts } from './musicAndArts.ts';
import { youngAndOld } from './youngAndOld.ts';

export interface NewsText {
  title: string;
  location: string;
  /** How many days ago it came out, and when on that day. */
  day: number;
  time: `${number}:${number}`;
  /** Stands among the top stories of its category. */
  top?: true;
  pictures: (NewsPictureName | SceneName)[];
  /** Paragraphs with an empty line between them. Their markup is HTML. */
  text: string;
}

/** The sections of the paper, each with its latest story first. */
export const newsTexts: Record<string, NewsText[]> = {
  'Close to Home': closeToHome,
  Churches: churches,
  'Helping Hands': helpingHands,
  'Music & Arts': musicAndArts,
  'Young & Old': youngAndOld,
  'Far and Wide': farAndWide,
};

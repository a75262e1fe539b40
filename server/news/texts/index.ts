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
  /** How many days ago the story appeared, and at what time. */
  day: number;
  time: `${number}:${number}`;
  /** Whether it is one of the top stories of its category. */
  top?: true;
  pictures: (NewsPictureName | SceneName)[];
  /** Paragraphs, separated by empty lines. They can contain HTML. */
  text: string;
}

/** The categories of the news, each with its newest story first. */
export const newsTexts: Record<string, NewsText[]> = {
  'Close to Home': closeToHome,
  Churches: churches,
  'Helping Hands': helpingHands,
  'Music & Arts': musicAndArts,
  'Young & Old': youngAndOld,
  'Far and Wide': farAndWide,
};

import type { NewsPictureName } from '../../server/media/index.ts';
import { indoors } from './news/indoors.mts';
import { outdoors } from './news/outdoors.mts';

/** What only the news show, each in its pieces from back to front. */
export const newsDrawings: Record<NewsPictureName, () => string[]> = { ...outdoors, ...indoors };

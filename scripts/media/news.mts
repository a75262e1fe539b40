import type { NewsPictureName } from '../../server/media/index.ts';
import { indoors } from './news/indoors.mts';
import { outdoors } from './news/outdoors.mts';

/** The pictures of the news. Each function returns the parts of a picture, from back to front. */
export const newsDrawings: Record<NewsPictureName, () => string[]> = { ...outdoors, ...indoors };

import type { GoodsName } from '../../server/media/index.ts';
import { books } from './goods/books.mts';
import { carried } from './goods/carried.mts';
import { caps, clothes } from './goods/clothes.mts';
import { prints } from './goods/prints.mts';
import { quiet } from './goods/quiet.mts';
import type { Views } from './goods/stage.mts';

/** The pictures of all products in the shop. */
export const drawnGoods: Record<GoodsName, Views> = {
  ...prints,
  ...quiet,
  ...books,
  ...clothes,
  ...caps,
  ...carried,
};

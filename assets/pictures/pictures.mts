import { banners } from './banners.mts';
import type { Drawing } from './drawing.mts';
import { icons } from './icons.mts';
import { marks } from './mark.mts';
import { pages } from './pages.mts';
import { spots } from './spots.mts';

/** Every picture that ships with the app, by its file's name without the ending. */
export const pictures: Record<string, Drawing> = {
  ...icons,
  ...marks,
  ...spots,
  ...banners,
  ...pages,
};

import type { SceneName } from '../../server/media/index.ts';
import { hills } from './scenes/hills.mts';
import { music } from './scenes/music.mts';
import { seasons } from './scenes/seasons.mts';
import { tables } from './scenes/tables.mts';
import { waters } from './scenes/waters.mts';
import { windows } from './scenes/windows.mts';

/**
 * Functions that draw each scene in a given width and height. They return its parts, from back to front.
 */
export const drawings: Record<SceneName, (w: number, h: number) => string[]> = {
  ...hills,
  ...waters,
  ...seasons,
  ...tables,
  ...music,
  ...windows,
};

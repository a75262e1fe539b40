import { across, at, chance, down, oval, path, rect, stroke, times } from '../shapes.mts';

/** The three pictures of a product. Lists show the first one. */
export type Views = [string, string, string];

/** The pictures are squares of this size. The product is in the middle, because lists cut off the edges. */
export const SIDE = 720;
export const MIDDLE = SIDE / 2;

/** The y position of the table, on which products stand. */
export const TABLE = 600;

/** The background: a wall in the morning sun, with a table in front of it. */
export const room = (wall: string, light: string, table = '#c98f5c', edge = '#9c6540') =>
  rect(0, 0, SIDE, SIDE, down(wall, light)) +
  path('M90 0 H300 L500 560 H250Z M340 0 H480 L700 560 H548Z', '#ffffff1f') +
  rect(0, 548, SIDE, SIDE - 548, down(table, edge)) +
  rect(0, 548, SIDE, 7, '#ffffff44');

/** A wall alone. */
export const wall = (colour: string, light: string) =>
  rect(0, 0, SIDE, SIDE, across(colour, light, colour)) +
  path('M0 120 L420 0 H620 L0 380Z M0 470 L720 90 V300 L0 690Z', '#ffffff1c');

/** Boards, seen from above. */
export function boards(light: string, dark: string): string {
  const next = chance(8);
  return (
    rect(0, 0, SIDE, SIDE, down(light, dark)) +
    times(6, (i) => rect(0, i * 122, SIDE, 3, '#00000022')) +
    times(26, () => {
      const y = next() * SIDE;
      return stroke(`M${next() * SIDE} ${y} h${60 + next() * 160}`, '#00000012', 3);
    }) +
    path('M120 0 H330 L560 720 H300Z', '#ffffff1a')
  );
}

/** A piece on the table, with its shadow. */
export const standing = (x: number, scale: number, half: number, ...parts: string[]) =>
  at(x, TABLE, scale, oval(10, 2, half * 1.12, 13, '#3a201a40'), ...parts);

/** Shows part of a picture that is drawn from (0, 0) on, and cuts off what is beyond it. */
export const cut = (x: number, y: number, w: number, h: number, ...parts: string[]) =>
  `<svg x="${x}" y="${y}" width="${w}" height="${h}">${parts.join('')}</svg>`;

/*
 * Draws a square of the town as SVG text. Grid positions pass through `bent` and then `onTile`,
 * which turns them into pixels of this tile. The loop collects land, roofs, churches and names as
 * strings, and the end puts them together in the order of painting. Since everything follows from
 * the block numbers, neighbouring tiles fit together without knowing of each other.
 */
import { bent, BLOCK_ZOOM, chance, type Land, landAt, middleOf, type Spot } from './ground.ts';
import { streetAlong, typeAt } from './town.ts';

const SIDE = 256;
/** The largest distance between a bent street and the straight grid, in blocks. */
const REACH = 3;
const RIVER_EVERY = 48;
const MAIN_ROAD_EVERY = 8;
/**
 * Follows an `M` with the middle of a block. It is measured in pixels, so a church is 11 wide and
 * 15 high at every zoom.
 */
const CROSS = 'm-1.5-8h3v4h4v3h-4v8h-3v-8h-4v-3h4z';
const colours: Record<Land, string> = { water: '#a8d0e6', park: '#c9e2b8', houses: '#ece5d8' };

/** Draws a tile of the map as SVG. With each step of `zoom`, a tile shows half the width. */
export function drawTile(zoom: number, x: number, y: number): string {
  // At zoom 16, a tile is 4 blocks wide and a block 64 pixels.
  const blocks = 2 ** (BLOCK_ZOOM - zoom);
  const scale = SIDE / blocks;
  // With a small zoom, several blocks are drawn as one.
  const step = Math.max(1, 2 ** (14 - zoom));
  // Starts outside the tile, because bending can move a street into it. Rounding to whole steps
  // makes neighbouring tiles choose the same blocks.
  const from = (tile: number) => Math.floor((tile * blocks - REACH) / step) * step;
  const lines = (tile: number, every = step) => {
    const first = Math.ceil(from(tile) / every) * every;
    const count = Math.ceil((blocks + 2 * REACH) / every) + 2;
    return Array.from({ length: count }, (_, index) => first + index * every);
  };

  const onTile = ([column, row]: Spot) =>
    [(column - x * blocks) * scale, (row - y * blocks) * scale].map((length) => length.toFixed(1));
  const place = (spot: Spot) => onTile(bent(spot)).join(' ');
  const path = (spots: Spot[]) => `M${spots.map(place).join('L')}`;
  const across = (row: number) => path(lines(x).map((column) => [column, row]));
  const down = (column: number) => path(lines(y).map((row) => [column, row]));
  // Only the corners are bent. Neighbouring blocks share them, so no gaps appear.
  const box = ([column, row]: Spot, width: number, height: number) =>
    `${path([
      [column, row],
      [column + width, row],
      [column + width, row + height],
      [column, row + height],
    ])}Z`;

  const grounds: Record<Land, string> = { water: '', park: '', houses: '' };
  let roofs = '';
  let churches = '';
  let names = '';
  for (const column of lines(x)) {
    for (const row of lines(y)) {
      const land = landAt(column, row);
      grounds[land] += box([column, row], step, step);
      if (land !== 'houses' || zoom < 15) continue;
      // The same middle gives a place its `point`, so the cross stands where the search finds the
      // church.
      if (typeAt(column, row) === 'church') churches += `M${onTile(middleOf(column, row))}${CROSS}`;
      else roofs += houses(column, row);
      // Names every sixth block of a row, shifted by three in the next: 0 and 6 in row 0, 3 and 9
      // in row 1.
      if (zoom > 15 && (column + row * 3) % 6 === 0) names += streetName(column, row);
    }
  }
  /** Draws the houses of a block around a yard. Some are left out. */
  function houses(column: number, row: number) {
    // Numbers a grid of three by three. 4 is the yard, and each of the others stays with a chance
    // of about 80%.
    const places = [0, 1, 2, 3, 5, 6, 7, 8].filter((at) => chance(column, row, at + 1) > 0.2);
    return places
      .map((at) => {
        // At most 0.22, below the distance of 0.25, so houses never touch.
        const size = 0.14 + 0.08 * chance(column, row, at + 9);
        return box(
          [column + 0.16 + (at % 3) * 0.25, row + 0.16 + Math.floor(at / 3) * 0.25],
          size,
          size,
        );
      })
      .join('');
  }

  function streetName(column: number, row: number) {
    const [[left, top], [right, bottom]] = [bent([column, row]), bent([column + 1, row])];
    const turn = (Math.atan2(bottom - top, right - left) * 180) / Math.PI;
    // Both ends are already bent, so this goes to `onTile` directly.
    const middle = onTile([(left + right) / 2, (top + bottom) / 2]);
    // `addressAt` makes the same call, so map and addresses agree.
    const name = streetAlong(row, 'Street');
    return `<text transform="translate(${middle}) rotate(${turn.toFixed(1)})" dy=".35em">${name}</text>`;
  }

  const river = lines(y, RIVER_EVERY).map(across).join('');
  const street = [...lines(y).map(across), ...lines(x).map(down)].join('');
  const main = [
    ...lines(y, Math.max(step * 4, MAIN_ROAD_EVERY)).map((row) => across(row + 4)),
    ...lines(x, Math.max(step * 4, MAIN_ROAD_EVERY)).map(down),
  ].join('');
  const line = (shape: string, colour: string, width: number) =>
    `<path d="${shape}" fill="none" stroke="${colour}" stroke-width="${width.toFixed(1)}"/>`;
  const area = (shape: string, colour: string) => shape && `<path d="${shape}" fill="${colour}"/>`;
  // Later shapes cover earlier ones. Water hides streets, and main roads follow the river so that
  // they cross it like bridges. They are drawn twice, first 1.5 pixels wider, which leaves a
  // darker edge.
  return [
    `<svg xmlns="http://www.w3.org/2000/svg" width="${SIDE}" height="${SIDE}" stroke-linejoin="round">`,
    `<rect width="100%" height="100%" fill="${colours.houses}"/>`,
    area(grounds.park, colours.park),
    line(street, '#fff', Math.max(1, scale * 0.12)),
    area(roofs, '#dccfbd'),
    area(grounds.water, colours.water),
    line(river, colours.water, Math.max(2, scale * 0.7)),
    line(main, '#e7c98b', Math.max(2, scale * 0.2) + 1.5),
    line(main, '#fdeebf', Math.max(2, scale * 0.2)),
    area(churches, '#9a141a'),
    `<g font-family="sans-serif" font-size="10" fill="#7d7468" text-anchor="middle">${names}</g>`,
    '</svg>',
  ].join('');
}

/*
 * Builds a page from an address and 15 map tiles, which the browser then loads from the `tiles/`
 * handler. The address comes from the block, the map from the exact point.
 */
import { type Point, spotOf } from './ground.ts';
import { addressAt, blockAt } from './town.ts';

const ZOOM = 16;
const SIDE = 256;

/** A web page with the address of a point and a map around it. */
export function placePage(point: Point): string {
  const { address } = addressAt(...blockAt(point));
  // The position in tiles, each 4 blocks wide. The fraction tells where in its tile the point
  // lies.
  const [x, y] = spotOf(point).map((line) => line / 2 ** (18 - ZOOM));
  const tiles = [-2, -1, 0, 1, 2].flatMap((right) =>
    [-1, 0, 1].map((below) => {
      const [column, row] = [Math.floor(x) + right, Math.floor(y) + below];
      const left = `calc(50% + ${Math.round((column - x) * SIDE)}px)`;
      // Puts the point at half the height: for y = 10.25, tile 10 starts at 192, and 64 more make
      // 256.
      const top = Math.round((row - y + 1) * SIDE);
      return `<img alt="" src="/tiles/${ZOOM}/${column}/${row}.png" style="left:${left};top:${top}px">`;
    }),
  );
  return `<!doctype html>
<html lang="en">
<meta name="viewport" content="width=device-width">
<title>${address}</title>
<style>
  body { margin: 0; font: 16px/1.5 sans-serif; color: #333 }
  h1 { margin: 16px; font-size: 20px }
  div { position: relative; height: ${2 * SIDE}px; overflow: hidden }
  img { position: absolute; width: ${SIDE}px }
  b { position: absolute; left: 50%; top: 50%; width: 16px; height: 16px; margin: -11px;
    border: 3px solid #fff; border-radius: 50%; background: #9a141a }
</style>
<h1>${address}</h1>
<div>${tiles.join('')}<b></b></div>
</html>`;
}

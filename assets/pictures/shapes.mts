/*
 * Turns numbers and colours into SVG markup. `circle`, `box`, `path` and `line` each write one
 * element, and the larger shapes join their results with `+`, where later text is painted over
 * earlier text. Those shapes are mostly drawn about 0, 0 or standing on it, and the caller moves,
 * scales and turns them with `at`; `hill` instead works in the coordinates of the whole picture.
 * The values go into the attributes unchecked, so a wrong number shows up only in the finished
 * picture.
 */
import { at, blend, mirrored } from './drawing.mts';

/**
 * The colours carry no opacity, which the shapes take as an argument of its own.
 */
export const red = '#C73C14';
export const wine = '#6A1113';
export const night = '#3E090C';
export const coral = '#EF7B4D';
export const peach = '#F9C9A3';
export const cream = '#FFF3E2';
export const sand = '#F3DCBD';
export const gold = '#F2B040';
export const amber = '#D98A1E';
export const leaf = '#6E9A5B';
export const pine = '#3F6B4C';
export const sky = '#5B8FB9';
export const white = '#FFFFFF';

/**
 * `fill` may be a colour, a result of `blend` or a reference such as `url(#...)`.
 */
export const circle = (x: number, y: number, radius: number, fill: string, opacity = 1) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}" opacity="${opacity}"/>`;

/**
 * x and y are the upper left corner, so a centred box starts at minus half its size. `radius`
 * comes before `opacity`: a square box that is half transparent still has to pass 0 first. A
 * radius of half the height, such as 6 for 12, makes the ends round.
 */
export const box = (
  x: number,
  y: number,
  width: number,
  height: number,
  fill: string,
  radius = 0,
  opacity = 1,
) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}" ` +
  `opacity="${opacity}"/>`;

export const path = (d: string, fill: string, opacity = 1) =>
  `<path d="${d}" fill="${fill}" opacity="${opacity}"/>`;

/**
 * Without `fill="none"` SVG would fill the inside of a curve with black. The round caps reach half
 * the width beyond both ends.
 */
export const line = (d: string, colour: string, width: number, opacity = 1) =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" ` +
  `stroke-linejoin="round" opacity="${opacity}"/>`;

/** A light with soft rings around it. */
export const sun = (radius: number, colour = gold) =>
  [3.1, 2.3, 1.6].map((ring) => circle(0, 0, radius * ring, colour, 0.13)).join('') +
  circle(0, 0, radius, colour);

/** Rolling ground across the whole width: its left edge, its crest and its right edge by height. */
export const hill = (
  width: number,
  bottom: number,
  [left, crest, right]: [number, number, number],
  fill: string,
  opacity = 1,
) =>
  path(
    `M0 ${left}C${width * 0.25} ${crest} ${width * 0.45} ${crest} ${width * 0.6} ${(crest + right) / 2}` +
      `S${width * 0.9} ${right} ${width} ${right}V${bottom}H0Z`,
    fill,
    opacity,
  );

export const cross = (height: number, fill: string) => {
  // The measures all follow from the height. For the church's 28 the bar is 5.6 thick and the arms
  // are 19.04 wide, starting 7.28 below the top.
  const bar = height * 0.2;
  return (
    box(-bar / 2, -height / 2, bar, height, fill, bar * 0.3) +
    box(-height * 0.34, -height * 0.24, height * 0.68, bar, fill, bar * 0.3)
  );
};

/**
 * One closed outline rather than several circles, so a transparent cloud shows no darker patches
 * where its puffs overlap.
 */
export const cloud = (fill = white, opacity = 1) =>
  path(
    'M-46 18a18 18 0 0 1 2-36a26 26 0 0 1 49-8a21 21 0 0 1 30 12a16 16 0 0 1 9 32Z',
    fill,
    opacity,
  );

/** A little church, 140 wide, standing on 0, 0. */
export const church = (wall = cream, roof = red, glass = gold, tower = blend(white, wall)) =>
  box(-66, -48, 132, 48, wall, 3) +
  path('M-74 -46L-52 -78H52L74 -46Z', roof) +
  box(-24, -104, 48, 104, tower, 3) +
  path('M-32 -100L0 -150L32 -100Z', roof) +
  at(0, -162, cross(28, glass)) +
  circle(0, -78, 9, glass) +
  path('M-12 0V-26a12 12 0 0 1 24 0V0Z', wine) +
  [-50, 40].map((x) => path(`M${x} -12v-14a5 5 0 0 1 10 0v14Z`, glass)).join('');

/** A twig of leaves that grows up from 0, 0, about 100 high. */
export const twig = (colour = leaf) =>
  line('M0 0C4 -30 2 -60 -2 -88', colour, 3) +
  [-18, -40, -62]
    .map((y, step) =>
      [-1, 1]
        .map((side) => at(side * 2, y - side * 6, petal(34 - step * 5, colour), 1, side * 48))
        .join(''),
    )
    .join('') +
  at(-2, -84, petal(26, colour));

/**
 * Grows from 0, 0 upwards, so `twig` can turn it about its stalk. `S` mirrors the handle at the
 * tip, which makes the right side match the left: a length of 24 has handles at 10 and 6 to either
 * side.
 */
const petal = (length: number, fill: string) =>
  path(
    `M0 0C${-length / 2.4} ${-length / 2} ${-length / 4} ${-length} 0 ${-length}S${length / 2.4} ${-length / 2} 0 0Z`,
    fill,
  );

/** A dove that flies to the right, about 130 wide. */
export const dove = (fill = white, shade = sand) =>
  path('M-6 -4C-2 -34 10 -58 36 -70C38 -46 32 -18 14 2Z', shade) +
  path(
    'M-66 22C-44 18 -32 8 -18 -2C-4 -14 14 -16 28 -12C36 -24 54 -24 58 -10L68 -5L57 0C54 22 30 34 4 32C-14 30 -28 32 -42 38C-48 36 -58 30 -66 22Z',
    fill,
  ) +
  path('M18 4C-2 -10 -16 -36 -14 -66C10 -58 30 -34 34 -6C32 4 26 8 18 4Z', fill) +
  line('M18 4C6 -4 -4 -18 -8 -34', shade, 2) +
  circle(49, -9, 2.4, wine);

/** An open book seen from the front, 160 wide, standing on 0, 0. */
export const book = (cover = red, page = white) => {
  // The left page with its rows of text, ending at the fold at x = 0 so that its mirror image
  // joins it there.
  const half =
    path('M0 -8C-22 -24 -54 -26 -80 -18V-92C-54 -100 -22 -98 0 -82Z', blend(page, sand, 90)) +
    [-72, -58, -44]
      .map((y) => line(`M-66 ${y - 6}C-48 ${y - 10} -30 ${y - 8} -14 ${y}`, amber, 3, 0.35))
      .join('');
  // The cover goes first and is 8 wider than the page on each side, so only a rim of it shows. The
  // line comes last and covers the seam between the halves.
  return (
    path(
      'M-86 -88Q-88 -90 -88 -86V-8C-60 -16 -24 -14 0 4C24 -14 60 -16 88 -8V-86Q88 -90 86 -88L0 -76Z',
      cover,
    ) +
    half +
    mirrored(half) +
    line('M0 -82V-8', amber, 2, 0.5)
  );
};

/**
 * Reaches 10 from its centre, which is why `sparkles` divides the size by 10: a size of 7 scales
 * it by 0.7 and it reaches 7. The places there must be parted by single spaces, since an empty one
 * has no y or size.
 */
const spark =
  'M0 -10C1.5 -3 3 -1.5 10 0C3 1.5 1.5 3 0 10C-1.5 3 -3 1.5 -10 0C-3 -1.5 -1.5 -3 0 -10Z';

/** Small lights, each given as `x,y,size`. */
export const sparkles = (places: string, fill = gold, opacity = 1) =>
  places
    .split(' ')
    .map((place) => place.split(',').map(Number) as [number, number, number])
    .map(([x, y, size]) => at(x, y, path(spark, fill, opacity), size / 10))
    .join('');

/**
 * Runs from 38 above 0 to 38 below it, so a scale of 0.34 makes it about 26 high.
 */
export const heart = (fill = red) =>
  path(
    'M0 38C-58 2 -46 -38 -20 -38C-8 -38 -2 -30 0 -24C2 -30 8 -38 20 -38C46 -38 58 2 0 38Z',
    fill,
  );

/** A speech bubble, its tail at the lower left. */
export const bubble = (width: number, height: number, fill: string) =>
  box(-width / 2, -height / 2, width, height, fill, Math.min(height / 2, 22)) +
  path(`M${-width / 2 + 14} ${height / 2 - 14}l-6 28l30 -14Z`, fill);

/** A round seal with a white tick. */
export const ticked = (radius: number, from = '#7CC36A', to = '#3E8E4B') =>
  circle(0, 0, radius, blend(from, to)) +
  line(
    `M${-radius * 0.42} ${radius * 0.04}L${-radius * 0.1} ${radius * 0.34}L${radius * 0.44} ${-radius * 0.32}`,
    white,
    radius * 0.2,
  );

/** Soft ground on which a small picture stands. */
export const pool = (width: number, fill = wine, opacity = 0.1) =>
  `<ellipse rx="${width / 2}" ry="${width / 14}" fill="${fill}" opacity="${opacity}"/>`;

/*
 * Draws six tall pictures and shows each one hanging on a wall, from near, and over a sideboard. A
 * picture function returns a list of SVG layers from back to front, in a frame that starts at (0,
 * 0). The views function places that same list three times, and cut() trims whatever runs past the
 * frame, so hills, panes and wheat may overshoot it.
 */
import { ground, mound, sky, star, stars, streaks, sun, water, wheat } from '../nature.mts';
import {
  at,
  chance,
  disc,
  down,
  glow,
  mirrored,
  oval,
  path,
  rect,
  stroke,
  times,
} from '../shapes.mts';
import { mug } from '../things.mts';
import { fish } from './emblems.mts';
import { boards, cut, MIDDLE, room, SIDE, standing, wall, type Views } from './stage.mts';

/**
 * Many paths have 240 and 600 written into them, so a change here alone does not resize the
 * drawings.
 */
const WIDE = 240;
const HIGH = 600;

/**
 * Each band of the tower is 44 high and 4 narrower on both sides at its top. Band 0 ends at y 436
 * from x 82 to 158, exactly where band 1 starts. The water comes last and covers the foot of the
 * rock.
 */
const lighthouse = () => [
  sky(WIDE, HIGH, '#22345c', '#5a6a9c', '#f0a184', '#ffd9a2'),
  stars(WIDE, 200, 40, 3),
  path('M118 238 L-20 150 V262Z M118 238 L260 196 V270Z', '#fff0b866'),
  ...['#fff3df', '#c8483f', '#fff3df', '#c8483f', '#fff3df'].map((colour, i) =>
    path(
      `M${78 + i * 4} ${480 - i * 44} H${162 - i * 4} L${158 - i * 4} ${436 - i * 44} H${82 + i * 4}Z`,
      colour,
    ),
  ),
  path('M120 480 H162 L142 260 H120Z', '#23204018'),
  rect(90, 250, 60, 9, '#3d3452', 3),
  rect(104, 222, 32, 28, '#ffe9a6'),
  path('M98 222 L120 194 L142 222Z', '#c8483f'),
  glow(120, 236, 90, '#ffe9a6'),
  path('M20 492 C50 462 190 462 226 492 V530 H20Z', '#3a3350'),
  water(WIDE, 488, 112, ['#42567f', '#1f3358'], '#ffe0b4'),
];

const fishes = () => [
  rect(0, 0, WIDE, HIGH, '#f3e6cb'),
  ...['#2c3e57', '#3f8a94', '#c0653f', '#3f8a94', '#2c3e57', '#e0a63c', '#3f8a94'].map(
    (colour, i) => {
      // The fish lie 12 left or right of the middle line at x 120, and 78 apart. Only the fifth
      // one is mirrored, so it swims against the others.
      const drawn = fish(colour, '#f3e6cb');
      return at(i % 2 ? 132 : 108, 66 + i * 78, 0.74, i === 4 ? mirrored(drawn) : drawn);
    },
  ),
];

function olive(): string[] {
  // Each leaf takes three numbers from this source in a fixed order: angle, distance, colour. An
  // added or moved call changes all leaves after it.
  const next = chance(21);
  return [
    sky(WIDE, HIGH, '#e9c48d', '#f7e3b8'),
    disc(160, 130, 54, '#e08a4c'),
    ground(WIDE, HIGH, mound(130, 470, 50, 140), '#8f9a5c'),
    ground(WIDE, HIGH, mound(40, 540, 50, 200), '#6d7f4f'),
    path(
      'M92 452 C112 400 84 372 100 320 L76 268 L92 262 L114 306 L128 250 L146 254 L134 324 C150 366 130 410 156 452 C134 444 112 444 92 452Z',
      '#5d4335',
    ),
    ...Array.from({ length: 46 }, () => {
      const angle = next() * 6.28;
      // The root spreads the leaves evenly over the crown. Without it they would crowd in the
      // middle: 0.25 becomes 0.5, so a quarter of them fall within half the radius, which is a
      // quarter of the area.
      const far = Math.sqrt(next());
      // Needs numbers from 0 to just below 1: 0.6 gives index 2, but 1 would give index 4, which
      // has no colour.
      const green = ['#5f7650', '#7f9463', '#4c6146', '#96a873'][Math.floor(next() * 4)];
      // Leaf middles stay between x 24 and 208. With a half width of 19, no leaf touches the sides
      // of the print.
      return oval(
        116 + Math.cos(angle) * far * 92,
        236 + Math.sin(angle) * far * 74,
        19,
        14,
        green,
      );
    }),
    path('M0 560 Q120 530 240 556 V600 H0Z', '#4c6146'),
  ];
}

function glass(): string[] {
  const next = chance(9);
  const colours = [
    '#d8433b',
    '#f0803c',
    '#f7b733',
    '#2f7fa3',
    '#56b0b0',
    '#24517f',
    '#8c5a9c',
    '#ffe08a',
  ];
  // Fills the whole frame first, and then shows as the dark lines between the panes.
  const lead = '#2a2231';
  return [
    rect(0, 0, WIDE, HIGH, lead),
    ...Array.from({ length: 60 }, (_, i) => {
      // Odd rows move 30 to the left, so their panes sit between those of the rows above and
      // below. For i = 7 this is column 2 in row 1, at x 90 and y 50. The fifth pane closes the
      // right edge of the odd rows; in even rows it starts at x 243 and is cut off.
      const x = (i % 5) * 60 - (Math.floor(i / 5) % 2) * 30;
      const y = Math.floor(i / 5) * 50;
      return path(
        `M${x + 30} ${y - 46} L${x + 57} ${y} L${x + 30} ${y + 46} L${x + 3} ${y}Z`,
        colours[Math.floor(next() * 8)],
      );
    }),
    disc(120, 200, 78, lead),
    disc(120, 200, 71, '#fff0b8'),
    path('M114 132 H126 V194 H188 V206 H126 V268 H114 V206 H52 V194 H114Z', '#c8483f'),
    glow(120, 200, 160, '#fff3c4', '66'),
  ];
}

/**
 * The road narrows from 130 at the lower edge to 8 at y 396. The little house is drawn last and
 * covers its far end.
 */
const road = () => [
  sky(WIDE, HIGH, '#141d3b', '#2c3e68', '#5d6a94'),
  stars(WIDE, 330, 50, 6),
  ...[
    [40, 70, 26],
    [96, 48, 20],
    [150, 86, 30],
    [204, 60, 18],
    [70, 150, 22],
    [186, 166, 24],
    [124, 216, 34],
  ].map(([x, y, size]) => at(x, y, 1, star(size))),
  ground(WIDE, HIGH, mound(180, 450, 60, 110), '#34466b'),
  ground(WIDE, HIGH, mound(30, 520, 60, 130), '#22304f'),
  path(
    'M150 396 C110 430 190 460 120 500 C70 530 60 560 40 600 H170 C166 560 190 530 200 500 C216 456 130 430 158 396Z',
    '#e7cf9c',
  ),
  at(
    156,
    392,
    0.5,
    path('M-30 0 V-44 L0 -72 L30 -44 V0Z', '#141d3b'),
    rect(-9, -34, 18, 18, '#ffd782'),
  ),
];

/**
 * The remainders make the wheat uneven without chance: the back row gets 190, 257, 194 and so on.
 * The feet lie at y 610 and 620, below the frame, so the cut hides them. The front row has smaller
 * values, which leaves the back row in sight.
 */
const field = () => [
  sky(WIDE, HIGH, '#f0b565', '#f9dc9c', '#fff0c8'),
  sun(150, 150, 52, '#fff6da', '#ffe08a'),
  streaks(WIDE, 210, 120, '#ffffff55'),
  rect(0, 460, WIDE, 140, '#b97a25'),
  times(13, (i) => at(-4 + i * 21, 610, 1.25, wheat(190 + ((i * 67) % 130)))),
  times(9, (i) => at(8 + i * 29, 620, 1.35, wheat(90 + ((i * 41) % 70), '#eebc58'))),
];

/**
 * The strip is 24 wider than a print and stands out by 12 on both sides.
 */
const strip = (x: number, y: number, scale: number) =>
  at(x, y, scale, rect(-132, -9, 264, 18, '#a8713f', 4), rect(-132, -9, 264, 6, '#ffffff33', 4));

/** A print between two strips of oak, on its cord. */
const hanging = (x: number, y: number, scale: number, print: string[]) =>
  at(
    x,
    y,
    scale,
    stroke('M-104 0 L0 -34 L104 0', '#6b4a35', 3),
    disc(0, -36, 5, '#6b4a35'),
    rect(-112, 12, WIDE, HIGH, '#2b1a2030'),
    cut(-WIDE / 2, 0, WIDE, HIGH, ...print),
    strip(0, 0, 1),
    strip(0, HIGH, 1),
  );

/**
 * The middle stalk ends at y -246 and the outer ones at -150. The pot comes last and hides the
 * point from which they all start.
 */
const plant = () =>
  times(9, (i) =>
    stroke(
      `M0 -70 Q${(i - 4) * 16} -150 ${(i - 4) * 34} ${-150 - (4 - Math.abs(i - 4)) * 24}`,
      i % 2 ? '#5f7650' : '#7f9463',
      11,
    ),
  ) + path('M-44 -78 H44 L32 0 H-32Z', down('#c0653f', '#9c4a2c'));

/** On the wall, from near, and over a sideboard. */
function views(print: string[], paint: string, light: string, near: number): Views {
  // In the near view the print is 588 wide and 1470 high, and near is the y of its upper edge. At
  // -330 the picture shows about y 135 to 429 of the print. Values between -750 and 0 keep the
  // print over the full height, apart from the tilt.
  return [
    wall(paint, light) + hanging(MIDDLE, 66, 0.98, print),
    boards('#d8b48a', '#b98a5c') +
      `<g transform="rotate(-5 ${MIDDLE} ${MIDDLE})">` +
      rect(76, -40, 592, 800, '#2b1a2038') +
      at(66, near, 2.45, cut(0, 0, WIDE, HIGH, ...print)) +
      '</g>',
    room(light, paint, '#8a5a3c', '#6b4330') +
      hanging(MIDDLE + 20, 62, 0.7, print) +
      standing(150, 1, 44, plant()) +
      standing(590, 1, 44, mug('#f3e6cb')) +
      rect(0, 640, SIDE, 5, '#00000026'),
  ];
}

/** Pictures of tall prints for the wall. */
export const prints = {
  'print-lighthouse': views(lighthouse(), '#dfe4dc', '#f2efe2', -330),
  'print-fishes': views(fishes(), '#c9d8d3', '#e4ebe4', -260),
  'print-olive': views(olive(), '#e6dccb', '#f5eddd', -380),
  'print-window': views(glass(), '#e3dfe6', '#f3f0f2', -170),
  'print-stars': views(road(), '#e9d9c4', '#f6ecdc', -330),
  'print-wheat': views(field(), '#cfd9cf', '#e9eee2', -560),
} satisfies Record<string, Views>;

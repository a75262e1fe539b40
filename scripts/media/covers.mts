/*
 * Draws the square sleeves of records. Small helpers repeat a shape in rings, circles, waves or
 * rays, and `drawings` combines them with ready motifs into a list of layers for each name.
 * `cover` only looks up such a list and puts it into a picture. The lists are made while the
 * module loads, so the helpers that they call must be defined above them. Variation between copies
 * comes from remainders of the index and not from chance, so a sleeve looks the same each time.
 */
import type { CoverName } from '../../server/media/index.ts';
import { bird, cloud, flower, leaf, sprig, star, stars, tree, wheat } from './nature.mts';
import {
  across,
  at,
  disc,
  down,
  faint,
  glow,
  mirrored,
  oval,
  path,
  picture,
  rect,
  stroke,
  times,
  turned,
} from './shapes.mts';
import { arch, boat, candle, church, flame, house, loaf, mug, openBook } from './things.mts';

/** The side of a record's sleeve, and its middle. */
const SIDE = 480;
/**
 * 240, the centre in both directions. Motifs placed with it stay in the middle if the side
 * changes, but many other coordinates are written out for a side of 480.
 */
const MID = SIDE / 2;

/**
 * Fills the whole square and so has to be the first layer, or it would hide what came before. One
 * colour gives a flat ground, several give a gradient.
 */
const ground = (...colours: string[]) =>
  rect(0, 0, SIDE, SIDE, colours.length > 1 ? down(...colours) : colours[0]);

/** Rings around a point, the widest first. */
const rings = (x: number, y: number, widest: number, colours: string[]) =>
  colours.map((colour, i) => disc(x, y, widest * (1 - i / colours.length), colour)).join('');

/** `count` copies in a circle around the middle, all upright towards its outside. */
const round = (count: number, radius: number, draw: (i: number) => string) =>
  at(
    MID,
    MID,
    1,
    times(count, (i) => turned((i * 360) / count, at(0, -radius, 1, draw(i)))),
  );

/** A line of waves like scales. */
const waves = (y: number, size: number, colours: string[], shift = 0) =>
  times(Math.ceil(SIDE / size) + 2, (i) =>
    at(
      (i - 0.5) * size + shift,
      y,
      size / 100,
      colours.map((colour, ring) => disc(0, 0, 50 - ring * 13, colour)).join(''),
    ),
  );

/**
 * Each ray is a thin triangle with its tip at the given point, turned by an equal share of the
 * circle: 20 rays stand 18 degrees apart. A ray is 560 long, while the farthest corner is about
 * 339 away from the middle and 376 from the point used in `lamp`. So the wide ends fall outside
 * the square and are cut off. A point much closer to a corner would need longer rays.
 */
const rays = (x: number, y: number, count: number, colour: string) =>
  at(
    x,
    y,
    1,
    times(count, (i) => turned((i * 360) / count, path('M0 0 L-22 -560 L22 -560Z', colour))),
  );

/**
 * The origin is the top of the body, with a short hook up to -14, so a lantern is placed by the
 * point from which it hangs. The glow comes first and shines out from behind the body. The pale
 * pane covers the middle and leaves the given colour as a frame, and the flame is drawn over the
 * pane.
 */
const lantern = (colour: string) =>
  glow(0, 40, 90, '#ffd27a') +
  stroke('M0 -14 V0', '#2b1f36', 4) +
  path('M-16 0 H16 L28 20 V62 L16 80 H-16 L-28 62 V20Z', colour) +
  path('M-14 14 H14 L18 26 V58 L12 68 H-12 L-18 58 V26Z', '#fff0bf') +
  at(0, 62, 0.6, flame());

/**
 * The tip is at -26 and the round end at 14, so the origin lies inside the drop and not at its
 * top.
 */
const drop = (colour: string) => path('M0 -26 C14 -4 16 8 0 14 C-16 8 -14 -4 0 -26Z', colour);

/**
 * Each list runs from back to front, and the type demands one for every cover name. Many layers
 * are grids counted by one index. The tiles of `kitchen` are 12 columns by 4 rows: tile 13 is in
 * column 1 and row 1, at (40, 370). Its colour depends on 13 + 1 = 14, which is even, so it is
 * cream. Without adding the row, the even number of columns would give stripes instead of a
 * chequered floor. Shapes may reach past the edge, as the last row of tiles does.
 */
const drawings: Record<CoverName, string[]> = {
  hill: [
    ground('#1f2c4d', '#4b3a67'),
    stars(SIDE, 260, 70, 4),
    rings(MID, 210, 170, ['#f3b26b', '#f7c787', '#fbdba6', '#fff0cf']),
    path('M-20 480 C60 300 180 270 250 270 C340 270 440 320 500 480Z', '#2f5a55'),
    path('M-20 480 C120 380 330 350 500 430 V480Z', '#1d3d41'),
    at(232, 282, 0.86, church('#fbeed6', '#b4472f')),
    ...[96, 372, 424].map((x, i) => at(x, 372 + i * 22, 0.8, tree('#3f7a5c'))),
  ],
  kitchen: [
    ground('#f2c14e'),
    disc(MID, 208, 168, '#f9e3b0'),
    times(48, (i) =>
      rect(
        (i % 12) * 40,
        330 + Math.floor(i / 12) * 40,
        40,
        40,
        (i + Math.floor(i / 12)) % 2 ? '#b8453b' : '#fff3dc',
      ),
    ),
    at(MID - 14, 354, 1.9, mug('#2f6f73', '#b8453b55')),
    at(404, 346, 0.56, loaf()),
    at(84, 346, 0.9, sprig(150, 5, '#4f7f5a'), path('M-26 -46 H26 L18 0 H-18Z', '#8c3b63')),
  ],
  barley: [
    ground('#8fc0bd', '#f4dca4'),
    disc(MID, 236, 84, '#e8663d'),
    path('M0 250 Q240 210 480 250 V480 H0Z', '#d99a34'),
    path(
      'M222 234 H250 C290 270 190 310 250 350 C300 390 320 430 330 480 H110 C120 420 170 390 180 350 C190 310 250 280 222 234Z',
      '#f9e9c6',
    ),
    times(9, (i) =>
      at(
        i * 22 - 6,
        500 - (i % 3) * 14,
        1.5 + (i % 2) * 0.3,
        wheat(150 - i * 8, '#b8742a', '#8a5220'),
      ),
    ),
    mirrored(
      at(
        -SIDE,
        0,
        1,
        times(7, (i) =>
          at(
            i * 20 - 6,
            500 - (i % 3) * 12,
            1.5 + (i % 2) * 0.3,
            wheat(150 - i * 9, '#b8742a', '#8a5220'),
          ),
        ),
      ),
    ),
  ],
  panes: [
    ground('#7b2f46'),
    rays(MID, MID, 14, '#9c4356'),
    disc(MID, MID, 96, '#f2b544'),
    disc(MID, MID, 74, '#f9d489'),
    round(7, 146, () => at(0, 0, 0.36, loaf())),
    at(MID, MID + 46, 1, stroke('M0 0 V-92 M-28 -62 H28', '#7b2f46', 12)),
  ],
  harbour: [
    ground('#f1e2c3'),
    disc(356, 126, 62, '#e0573a'),
    at(226, 300, 1.7, boat('#1f4e63', '#f2b544', '#fffaf0')),
    waves(330, 96, ['#1f4e63', '#2f7f8a', '#8fc7c4', '#f1e2c3']),
    waves(378, 96, ['#1f4e63', '#2f7f8a', '#8fc7c4', '#f1e2c3'], 48),
    waves(426, 96, ['#1f4e63', '#2f7f8a', '#8fc7c4', '#f1e2c3']),
    waves(474, 96, ['#1f4e63', '#2f7f8a', '#8fc7c4', '#f1e2c3'], 48),
  ],
  dawn: [
    ground('#d9622f'),
    ...['#e98a3f', '#f3b052', '#f9d489', '#fff0c9'].map((colour, i) =>
      path(arch(MID, SIDE, 196 - i * 34, 420 - i * 42), colour),
    ),
    disc(MID, 330, 62, '#d9622f'),
    path('M0 400 H480 V480 H0Z', '#2e7f86'),
    times(6, (i) => rect(110 + ((i * 53) % 150), 412 + i * 11, 110, 4, '#f9d48999', 2)),
    at(
      MID,
      440,
      1,
      ...[-70, -40, 0, 40, 70].map((lean) => turned(lean, leaf(74, lean ? '#f4a3a0' : '#fbd3cb'))),
    ),
  ],
  lamp: [
    ground('#123c3a'),
    rays(MID, 190, 20, '#1d5a50'),
    glow(MID, 190, 190, '#ffcf70'),
    at(MID, 262, 2, flame()),
    path(
      'M90 268 C150 284 330 284 392 250 C384 330 330 366 240 366 C150 366 104 330 90 268Z',
      across('#e8a33d', '#b4612a'),
    ),
    oval(MID, 272, 92, 13, '#7a3a24'),
    path('M206 360 H274 L300 410 H180Z', '#b4612a'),
    stroke('M96 276 C50 270 40 330 116 334', '#e8a33d', 14),
    times(9, (i) => disc(80 + i * 40, 440, 6, i % 2 ? '#e8a33d' : '#d0503a')),
  ],
  stairs: [
    ground('#3d3a55'),
    path('M480 0 H250 L70 480 H480Z', '#5b5478'),
    path('M480 0 H360 L230 480 H480Z', '#f4cf7a55'),
    times(8, (i) =>
      rect(i * 60, 420 - i * 52, SIDE - i * 60, 60 + i * 52, i % 2 ? '#e9a15a' : '#f2bd74'),
    ),
    times(8, (i) => rect(i * 60, 420 - i * 52, SIDE - i * 60, 9, '#fff0cf')),
    stroke('M20 330 L440 -34', '#2a2740', 12),
    times(7, (i) => stroke(`M${44 + i * 60} ${310 - i * 52} V${420 - i * 52}`, '#2a2740', 5)),
  ],
  porch: [
    ground('#16213f', '#2f3b66'),
    stars(SIDE, 200, 50, 8),
    glow(MID, 190, 260, '#ffcf70'),
    path('M30 180 L240 60 L450 180Z', '#8c3b2f'),
    rect(60, 180, 360, 230, '#39507a'),
    times(8, (i) => rect(60, 204 + i * 27, 360, 3, '#2b3d61')),
    path(arch(MID, 410, 54, 190), '#f9d489'),
    rect(206, 250, 68, 160, '#b4472f', 4),
    disc(262, 334, 5, '#f9d489'),
    ...[110, 322].map(
      (x) =>
        rect(x, 244, 52, 66, '#ffe4a0', 4) +
        stroke(`M${x + 26} 246 V308 M${x} 276 H${x + 52}`, '#39507a', 5),
    ),
    at(MID, 158, 0.7, lantern('#e8a33d')),
    rect(30, 410, 420, 18, '#e9dcc0'),
    rect(0, 428, SIDE, 52, '#22402f'),
  ],
  candles: [
    ground('#4a1f33'),
    times(15, (i) =>
      at(
        64 + (i % 5) * 88,
        176 + Math.floor(i / 5) * 136,
        0.62,
        candle(80 + ((i * 37) % 60), 44, '#f7dfb8', (i % 3) * 5 - 5),
      ),
    ),
  ],
  hymnbook: [
    ground('#6b8f7a'),
    rect(24, 24, 432, 432, '#f4e6c8'),
    rect(36, 36, 408, 408, '#6b8f7a'),
    at(MID, 262, 0.84, turned(-7, openBook('#7b2f46'))),
    ...[
      [88, 96, '#f4a3a0'],
      [392, 104, '#f2c14e'],
      [96, 396, '#f2c14e'],
      [388, 390, '#f4a3a0'],
    ].map(([x, y, colour]) => flower(Number(x), Number(y), 18, String(colour), '#7b2f46')),
  ],
  rain: [
    ground('#35566b', '#7fa0a3'),
    times(84, (i) => {
      // 84 drops make 12 columns and 7 rows, and remainders move each one off the grid so that the
      // rows don't show. Drop 13 is in column 1 and row 1: x is 44 + 3 * 7 = 65, and y is 52 + 5 *
      // 4 = 72. Because 5 and 12 have no common divisor, the 12 drops of a row all get different
      // heights, from 0 to 44 below its start. The lowest drops reach into the roof, which is a
      // later layer and covers them.
      const [x, y] = [(i % 12) * 44 + (i % 5) * 7, Math.floor(i / 12) * 52 + ((i * 5) % 12) * 4];
      // Each drop falls 28 down and 10 to the left. Every seventh one, starting with drop 0, is
      // golden, which makes 12 of the 84. The others are partly transparent, so the ground shows
      // through.
      return stroke(`M${x} ${y} l-10 28`, i % 7 ? '#d8e8e666' : '#f2c14e', 4);
    }),
    path('M-10 350 L240 220 L490 350 V480 H-10Z', '#b4573c'),
    times(13, (i) => stroke(`M240 220 L${-120 + i * 60} 480`, '#7d3527', 5)),
    disc(MID, 372, 46, '#f9e0a2'),
    stroke('M240 326 V418 M194 372 H286', '#7d3527', 7),
  ],
  fig: [
    ground('#f0b8a3'),
    disc(MID, 216, 176, '#e2725b'),
    at(MID, 440, 3.5, tree('#2f6b52', '#5a3328')),
    ...[
      [150, 250],
      [208, 190],
      [262, 262],
      [312, 206],
      [250, 130],
      [338, 268],
      [176, 306],
    ].map(([x, y]) =>
      at(
        x,
        y,
        1,
        path('M0 -20 C18 -2 20 20 0 24 C-20 20 -18 -2 0 -20Z', '#6b2f55') +
          disc(-5, 6, 4, '#f0b8a388'),
      ),
    ),
    rect(0, 436, SIDE, 44, '#7b3b3f'),
  ],
  weir: [
    ground('#f4e3c1'),
    ...['#9fc9c2', '#5fa3a6', '#2f7480', '#1d4c5e'].map((colour, i) =>
      rect(0, 190 + i * 74, SIDE, 80, colour),
    ),
    times(24, (i) => rect(10 + i * 20, 264 + (i % 4) * 8, 7, 126 - (i % 3) * 22, '#ffffff77', 4)),
    disc(128, 112, 46, '#e8663d'),
    at(300, 118, 3.4, bird('#1d4c5e')),
    at(390, 72, 2, bird('#1d4c5e')),
  ],
  shower: [
    ground('#2f8f8a'),
    disc(330, 160, 96, '#f7c548'),
    at(206, 236, 1.7, cloud('#fdf3de')),
    times(18, (i) =>
      at(
        70 + (i % 6) * 66 + (Math.floor(i / 6) % 2) * 30,
        300 + Math.floor(i / 6) * 62,
        1.05,
        drop(['#fdf3de', '#f7c548', '#e8663d'][i % 3]),
      ),
    ),
  ],
  olive: [
    ground('#234a7a'),
    disc(MID, MID, 190, '#2f62a0'),
    disc(MID, MID, 150, '#8fb8d8'),
    at(
      150,
      372,
      1,
      turned(
        38,
        sprig(300, 6, '#3d5f3a', '#2c4630'),
        ...[-60, -130, -200].map((y, i) => oval(i % 2 ? 24 : -24, y, 12, 17, '#1c2b3f')),
      ),
    ),
  ],
  sunday: [
    ground('#f7efe0'),
    times(5, (i) => rect(0, 150 + i * 42, SIDE, 4, '#3a3550')),
    ...[
      [86, 234, '#e0573a'],
      [170, 192, '#2f7f8a'],
      [250, 276, '#f2b544'],
      [330, 150, '#7b2f46'],
      [408, 234, '#2f7f8a'],
    ].map(([x, y, colour]) =>
      at(
        Number(x),
        Number(y),
        1,
        path(
          'M-30 0 C-26 -26 4 -34 18 -20 L32 -14 L20 -8 C16 14 -8 16 -18 6 L-44 12Z',
          String(colour),
        ),
        disc(14, -15, 2.6, '#f7efe0'),
        stroke('M-4 10 V20 M4 10 V20', '#3a3550', 2.5),
      ),
    ),
  ],
  quay: [
    ground('#f6c89a'),
    ...['#f2a671', '#ec8157', '#d95d4a'].map((colour, i) => rect(0, 90 + i * 60, SIDE, 60, colour)),
    disc(MID, 270, 104, '#fff0c9'),
    rect(0, 270, SIDE, 210, '#2b3d5f'),
    times(9, (i) =>
      rect(MID - 104 + i * 9 + (i % 2) * 14, 284 + i * 21, 208 - i * 18, 9, '#f9c98a', 5),
    ),
    ...[54, 118, 372, 430].map((x, i) => rect(x, 200 + (i % 2) * 26, 16, 280, '#1a2540', 4)),
    rect(0, 344, 150, 14, '#1a2540'),
    rect(350, 344, 130, 14, '#1a2540'),
  ],
  lanterns: [
    ground('#2b1f4a', '#7a3f63'),
    at(396, 84, 1, star(24)),
    ...[40, 124, 356, 440].map((x, i) =>
      at(x, 480, 2 - (i % 2) * 0.5, house(['#4a3868', '#5c4478'][i % 2], '#33264f', '#ffd98a', 90)),
    ),
    path('M150 480 L226 300 H254 L330 480Z', '#e0a87a'),
    stroke('M-10 70 Q240 250 490 70', '#1b1430', 4),
    ...[
      [60, 128],
      [150, 176],
      [240, 196],
      [330, 176],
      [420, 128],
    ].map(([x, y], i) => at(x, y, 1.05, lantern(['#e0573a', '#f2b544', '#2f8f8a'][i % 3]))),
    faint(0.5, glow(MID, 300, 120, '#ffe2a0')),
  ],
};

/**
 * The layers are passed on in the order of the list, which decides what covers what. They are
 * finished strings by now, so a call draws nothing anew.
 */
export const cover = (name: CoverName) => picture(SIDE, SIDE, ...drawings[name]);

/*
 * Nine pictures are built here as lists of SVG fragments, once, while the module loads. Helpers
 * such as bowl and coat draw a thing around its own origin, and at moves and scales it into place.
 * A later piece is painted over an earlier one, so the order decides what hides what. drawnHelp
 * collects the lists, and its Record type makes the type checker demand an entry for each
 * HelpName.
 */
import type { HelpName } from '../../server/media/index.ts';
import { lettering } from './letters.mts';
import { cloud, ground, leaf, meadow, rolling, sky, stars, sun, tree, water } from './nature.mts';
import {
  across,
  at,
  chance,
  disc,
  down,
  glow,
  oval,
  path,
  rect,
  stroke,
  times,
  turned,
} from './shapes.mts';
import { boat, bunting, figure, house } from './things.mts';

/**
 * The pictures use many plain numbers made for 960 by 640. Changing W or H alone would resize the
 * backgrounds but leave people and things in place.
 */
const W = 960;
const H = 640;

const skins = ['#8d5a3b', '#f1c79f', '#6b4230', '#d9a074', '#b97c50'];
const hairs = ['#2f2630', '#7a4a2a', '#c9c2bb', '#4a2f2a', '#d9a441'];
const cloths = ['#c8483f', '#e0a63c', '#3f7f86', '#6d7f4f', '#7b5a8c', '#d9774a'];
/**
 * Hair and skin share an index modulo 5 and so form five fixed pairs, while cloths repeat after 6:
 * one(0) and one(5) differ just in their cloth.
 */
const one = (i: number, cloth = cloths[i % 6]) => figure(cloth, hairs[i % 5], skins[i % 5]);

const can = (colour: string) =>
  rect(-16, -38, 32, 38, colour, 5) + stroke('M-8 -40 v-8 h16 v8', colour, 6);

/**
 * The can is painted after the water: it stands on y 524 and reaches up to about 482, so it hides
 * the end of the stream at 508 and seems to catch it.
 */
const well = [
  sky(W, H, '#f2a765', '#f9d493', '#fff0c9'),
  sun(740, 150, 54),
  ground(W, H, rolling(W, 360, 60, 5), '#d69a5c'),
  at(150, 392, 2.2, tree('#8a9a4c')),
  at(860, 384, 0.9, house('#f7e2bf', '#a8503a')),
  at(790, 390, 0.7, house('#f0cf9c', '#8c4238')),
  ground(W, H, rolling(W, 400, 26, 9), down('#c9824b', '#99562f')),
  oval(470, 560, 210, 34, '#7fb6bd66'),
  rect(350, 520, 210, 34, '#cdbfae', 8),
  rect(350, 520, 210, 10, '#ffffff55', 5),
  rect(432, 300, 34, 224, across('#3f8a94', '#27626b'), 8),
  stroke('M448 322 L330 262', '#27626b', 16),
  stroke('M460 360 H530 V386', '#27626b', 20),
  stroke('M530 398 V508', '#bfe6ea', 14),
  at(532, 524, 1.1, can('#f7c95a')),
  at(300, 556, 2.5, one(0, '#c8483f')),
  at(650, 566, 2.4, one(2, '#e0a63c')),
  at(720, 572, 1.6, one(4, '#7b5a8c')),
  at(768, 580, 1.2, can('#f7c95a')),
  at(196, 592, 1.3, can('#3f7f86')),
];

const bowl = (colour: string) =>
  stroke('M-12 -44 q-8 -14 0 -26 M10 -46 q-8 -14 0 -28', '#ffffff77', 5) +
  path('M-38 -26 H38 C36 -4 22 2 0 2 C-22 2 -36 -4 -38 -26Z', colour) +
  oval(0, -26, 38, 8, '#e08a3c');

/**
 * The counter comes after the people and the pot and hides what lies below y 408. The last of the
 * seven bowls repeats the first colour, as (6 + 2) % 6 is 2 again.
 */
const soupKitchen = [
  rect(0, 0, W, H, down('#f0b878', '#f8dcae')),
  times(3, (i) =>
    at(
      170 + i * 310,
      120,
      1,
      rect(-70, 0, 140, 190, '#fff4d8', 8),
      rect(-62, 8, 124, 174, down('#7db7bf', '#fbe9c2'), 5),
      rect(-3, 8, 6, 174, '#fff4d8'),
    ),
  ),
  bunting(W, 24, ['#c8483f', '#3f7f86', '#e0a63c', '#fff4d8']),
  ...[110, 300, 660, 850].map((x, i) =>
    at(x, 520, 2.9, one(i + 1), path('M-11 -62 H11 L13 -30 H-13Z', '#fff6e4')),
  ),
  at(
    480,
    420,
    1.5,
    rect(-70, -86, 140, 86, across('#c9ccd2', '#8e949e'), 8),
    rect(-78, -92, 156, 12, '#dfe2e6', 6),
    stroke('M-20 -104 q-14 -20 0 -38 M18 -106 q-14 -20 0 -40', '#ffffff99', 7),
  ),
  rect(0, 420, W, 220, down('#a8452f', '#7b2f25')),
  rect(0, 408, W, 26, '#fbf0dc'),
  times(7, (i) => at(76 + i * 135, 412, 1.15, bowl(cloths[(i + 2) % 6]))),
  at(W / 2, 474, 1, lettering(['COME AS YOU ARE'], 46, '#fbe2b4', 0.95)),
];

/**
 * The teacher's raised arm is a separate stroke in the skin colour that one(1) picks, so both must
 * change together. The pupils are seen from behind: their hair covers nearly the whole disc of the
 * head.
 */
const classroom = [
  rect(0, 0, W, H, down('#e9d3b8', '#f6e8d0')),
  rect(150, 60, 560, 270, '#9c6540', 8),
  rect(164, 74, 532, 242, '#2f5f52', 4),
  at(430, 112, 1, lettering(['MY NAME IS'], 46, '#f4f1e6', 0.7)),
  stroke('M260 240 H600 M260 282 H520', '#f4f1e688', 4),
  rect(770, 70, 130, 180, '#9fcdd2', 6),
  rect(832, 70, 6, 180, '#fff4d8'),
  at(210, 520, 3.2, one(1, '#c8483f')),
  stroke('M258 320 L330 262', '#f1c79f', 12),
  rect(0, 470, W, 170, down('#c98f5c', '#8a5638')),
  ...[360, 560, 760].map((x, i) =>
    at(
      x,
      596,
      1,
      path('M-60 -90 C-56 -170 56 -170 60 -90 V60 H-60Z', cloths[(i * 2 + 1) % 6]),
      disc(0, -196, 40, skins[(i + 2) % 5]),
      path('M-42 -190 a42 42 0 0 1 84 0 q4 30 -16 34 h-52 q-20 -4 -16 -34Z', hairs[(i + 2) % 5]),
      rect(-92, -20, 184, 22, '#7a4a32', 5),
    ),
  ),
];

const sapling = (i: number) => {
  const colour = i % 2 ? '#4f8757' : '#7fa04f';
  // The leaves are joined without a separator, as adding the array itself would put commas into
  // the SVG.
  return (
    stroke('M10 0 V-62', '#d9b07c', 4) +
    stroke('M0 0 V-46', colour, 4) +
    [-60, -10, 45].map((lean) => at(0, -40, 1, turned(lean, leaf(34, colour)))).join('')
  );
};

/**
 * Nearer rows are lower, larger and shifted to the right. Row 2 has the scale 0.8 + 2 * 0.34 =
 * 1.48, and its last plant, at 50 + 7 * 126 + 60 = 992, lies beyond the edge of the picture.
 * Adding the row to i makes neighbours differ in colour in both directions.
 */
const saplings = [
  sky(W, H, '#7db7bf', '#cfe0c4', '#fbeec9'),
  sun(160, 120, 46),
  at(640, 190, 1.2, cloud('#fffaf0')),
  ground(W, H, rolling(W, 300, 80, 2), '#9dbb7c'),
  ...[80, 130, 200, 830, 900].map((x, i) => at(x, 330, 1 + (i % 2) * 0.4, tree('#5c8a5a'))),
  ground(W, H, rolling(W, 350, 36, 7), down('#b98a5c', '#85553a')),
  ...[400, 470, 550].flatMap((y, row) =>
    Array.from({ length: 8 }, (_, i) =>
      at(
        50 + i * 126 + row * 30,
        y,
        0.8 + row * 0.34,
        oval(4, 2, 20, 5, '#5f3a2666'),
        sapling(i + row),
      ),
    ),
  ),
  at(
    330,
    560,
    2.7,
    one(3, '#e0a63c'),
    stroke('M24 0 V-74', '#6b4433', 4),
    path('M16 0 h16 v16 q-8 10 -16 0Z', '#8e949e'),
  ),
  at(
    690,
    540,
    2.4,
    one(0, '#3f7f86'),
    rect(16, -48, 24, 20, '#c8483f', 3),
    stroke('M40 -40 L56 -50', '#c8483f', 4),
  ),
  meadow(W, H, 60, '#3f6d45', ['#fff3da', '#f4705c'], 4),
];

/**
 * The people share the turned group of the boat and come before it, so they tilt with it and the
 * boat is painted over them. The front wave and its light crest repeat one curve and must change
 * together.
 */
const lifeboat = [
  sky(W, H, '#3f5a74', '#7f9fb0', '#e9c9a0'),
  at(160, 120, 1.9, cloud('#5b768c')),
  at(600, 90, 2.2, cloud('#6d889c')),
  path('M770 160 L0 60 V220Z', '#fff0b822'),
  at(
    790,
    330,
    1,
    path('M-130 20 Q-40 -60 130 10 V40 H-130Z', '#4a4a5a'),
    rect(-24, -180, 48, 170, '#fbf0dc'),
    rect(-24, -130, 48, 34, '#c8483f'),
    rect(-24, -62, 48, 34, '#c8483f'),
    rect(-18, -212, 36, 32, '#ffe29a'),
    path('M-26 -212 L0 -240 L26 -212Z', '#8f2a24'),
  ),
  glow(790, 134, 90, '#ffe29a', '99'),
  water(W, 330, 310, ['#3f7186', '#1f3f58'], '#a9cdd6'),
  at(
    430,
    500,
    2.5,
    turned(
      -5,
      ...[-44, -16, 44].map((x, i) => at(x, 2, 0.62, one(i + 1, '#f7c95a'))),
      rect(2, -62, 30, 40, '#fbf0dc', 4),
      rect(7, -56, 20, 13, '#7db7bf', 2),
      boat('#e2622f', '#fbf0dc'),
    ),
  ),
  path('M0 560 Q120 510 240 560 T480 560 T720 560 T960 560 V640 H0Z', '#2b5470'),
  stroke('M0 560 Q120 510 240 560 T480 560 T720 560 T960 560', '#cfe6ea', 7),
];

/**
 * The right half mirrors the left one by opposite x values, so a change needs both.
 */
const heart = (colour: string) =>
  path('M0 28 C-42 0 -32 -30 -12 -27 Q-3 -25 0 -14 Q3 -25 12 -27 C32 -30 42 0 0 28Z', colour);

/**
 * The van uses the picture's own coordinates. If its body moves, the stripe, windows, heart,
 * wheels and shadow must move by the same amount.
 */
const clinicVan = [
  sky(W, H, '#8fc3c4', '#dcebd2', '#fff0cf'),
  ground(W, H, rolling(W, 350, 70, 12), '#a9c47f'),
  at(120, 410, 3.4, tree('#4f8757')),
  at(870, 396, 1.1, house('#fbf0dc', '#b5523b')),
  ground(W, H, rolling(W, 410, 14, 3), down('#e3bf86', '#bf8f58')),
  oval(430, 532, 260, 20, '#5f3a2655'),
  path(
    'M210 520 V270 Q210 250 232 250 H530 Q560 250 580 280 L640 380 Q660 388 660 410 V520Z',
    '#fffaf0',
  ),
  path('M210 430 H660 V470 H210Z', '#3f8a94'),
  path('M540 278 Q556 278 568 300 L612 378 H520 V278Z', '#9fcdd2'),
  rect(240, 282, 90, 72, '#9fcdd2', 8),
  at(430, 340, 1.5, heart('#c8483f')),
  ...[300, 580].map((x) => disc(x, 520, 42, '#3b3342') + disc(x, 520, 19, '#c9ccd2')),
  at(730, 570, 2.6, one(1, '#fffaf0')),
  at(800, 574, 2.5, one(0, '#e0a63c')),
  at(880, 580, 1.7, one(2, '#c8483f')),
];

/**
 * A spoke crosses the whole wheel, so eight steps of 22.5 degrees, half a turn, are enough.
 */
const wheel = (colour = '#3b3342') =>
  `<circle r="66" fill="none" stroke="${colour}" stroke-width="9"/>` +
  times(8, (i) => turned(i * 22.5, stroke('M0 -62 V62', '#8e949e', 2))) +
  disc(0, 0, 8, colour);

/**
 * The origin lies midway between the hubs. The tyres reach 66 + 4.5 = 70.5 below it, so a bicycle
 * at y 466 with scale 1.25 touches the floor at about 554.
 */
const bicycle = (colour: string) =>
  at(-110, 0, 1, wheel()) +
  at(110, 0, 1, wheel()) +
  stroke('M-110 0 L-46 -104 L70 -104 L-10 0Z M-10 0 L-56 -126 M110 0 L62 -134', colour, 11) +
  stroke('M-78 -128 H-34 M62 -134 q34 -14 46 8', '#3b3342', 12);

/**
 * Both tests of i % 2 must agree, since they choose the handle and the head of the same tool.
 */
const bicycles = [
  rect(0, 0, W, H, down('#c9dcd4', '#eaf0e0')),
  rect(60, 60, 520, 190, '#b98a5c', 8),
  ...[110, 180, 250, 330, 420, 510].map((x, i) =>
    at(
      x,
      90,
      1,
      disc(0, 0, 5, '#5f3a26'),
      i % 2 ? rect(-7, 4, 14, 110, cloths[i % 6], 6) : stroke('M0 4 V106', '#8e949e', 12),
      i % 2
        ? rect(-24, 100, 48, 26, '#5d6068', 4)
        : `<circle cy="118" r="14" fill="none" stroke="#8e949e" stroke-width="9"/>`,
    ),
  ),
  at(790, 110, 1, lettering(['NOTHING', 'IS LOST'], 42, '#8f2a24', 0.95)),
  rect(0, 530, W, 110, down('#c98f5c', '#8a5638')),
  at(330, 466, 1.25, bicycle('#c8483f')),
  at(770, 486, 0.9, bicycle('#3f8a94')),
  at(560, 580, 3.5, one(3, '#e0a63c'), path('M-11 -62 H11 L13 -30 H-13Z', '#3f5a74')),
];

/**
 * The hook ends about 35 above the origin; at y 226 with scale 1.15 that is near 186, on the rail
 * around 190.
 */
const coat = (colour: string) =>
  stroke('M0 -14 V-26 q0 -12 12 -8', '#5d6068', 4) +
  path(
    'M-12 -14 H12 L46 4 L58 128 L38 132 L32 60 L38 190 H-38 L-32 60 L-38 132 L-58 128 L-46 4Z',
    colour,
  ) +
  path('M-12 -14 L0 22 L12 -14Z', '#00000033') +
  stroke('M0 22 V188', '#00000033', 3) +
  times(4, (i) => disc(8, 50 + i * 34, 4, '#fbf0dc'));

const coats = [
  rect(0, 0, W, H, down('#e8c9b0', '#f7e8d4')),
  at(W / 2, 112, 1, lettering(['TAKE ONE   LEAVE ONE'], 44, '#7b2f25', 0.9)),
  stroke('M60 190 H900', '#5d6068', 12),
  stroke('M70 190 V600 M890 190 V600', '#5d6068', 12),
  ...['#c8483f', '#3f7f86', '#e0a63c', '#4d5c3a', '#7b5a8c', '#d9774a', '#3f5a74'].map(
    (colour, i) => at(150 + i * 110, 226, 1.15, coat(colour)),
  ),
  rect(0, 560, W, 80, down('#b98a5c', '#85553a')),
  at(690, 604, 3, one(4, '#fbf0dc')),
  at(790, 610, 2, one(1, '#c8483f')),
];

/**
 * The beam of light comes after the ground, so it falls on it from the doorstep. The sign comes
 * after the white dots, so none of them hides a letter.
 */
const openDoor = (() => {
  // A dot takes x, y and size from this one sequence, in that order. Another call in between would
  // shift the dots after it.
  const next = chance(5);
  return [
    sky(W, H, '#1b2547', '#3a3f70', '#775a7c'),
    stars(W, 300, 70, 4),
    ...[70, 190, 780, 900].map((x, i) =>
      at(x, 520, 2.4, house(['#4a4468', '#3f3a5e'][i % 2], '#2c2847', '#f7c95a')),
    ),
    rect(290, 150, 390, 372, '#b5674a'),
    path('M262 160 L485 40 L708 160Z', '#6a2f33'),
    ...[340, 570].map(
      (x) => rect(x, 200, 62, 80, '#ffe29a', 5) + rect(x + 28, 200, 5, 80, '#7a4632'),
    ),
    glow(485, 440, 240, '#ffcf6b'),
    rect(432, 330, 106, 192, '#fff0b8', 6),
    path('M432 330 L392 350 V540 L432 522Z', '#7a4632'),
    at(484, 520, 1.5, one(2, '#c8483f')),
    rect(0, 520, W, 120, down('#4a4468', '#2c2847')),
    path('M432 522 H538 L640 640 H330Z', '#ffe29a88'),
    at(650, 600, 2.2, one(3, '#3f7f86')),
    at(712, 606, 2.1, one(0, '#6d7f4f')),
    times(90, () => disc(next() * W, next() * H, 2 + next() * 3, '#ffffffcc')),
    at(485, 292, 1, lettering(['WELCOME'], 22, '#fff0b8', 1)),
  ];
})();

/** The parts of the pictures of people who help others, from back to front. */
export const drawnHelp: Record<HelpName, string[]> = {
  well,
  'soup-kitchen': soupKitchen,
  classroom,
  saplings,
  lifeboat,
  'clinic-van': clinicVan,
  bicycles,
  coats,
  'open-door': openDoor,
};

/*
 * Holds the headwear, glasses and clothes of drawn people, as functions that return shapes.
 * Headwear and clothes take a colour for their main part, while details have fixed colours or a
 * translucent black or white that suits any colour. Headwear returns two layers, so that the
 * caller can put the head between them. In each drawing the later shapes cover the earlier ones.
 */
import { disc, faint, path, rect, stroke, times } from './shapes.mts';

/** Hats and scarves. Each has a part behind the head and a part over the hair. */
export const covers = {
  // The second path has an outer and an inner edge, which leaves the face open. The yellow stroke
  // runs along that inner edge, so the two must change together.
  shawl: (c: string) => [
    path(
      'M-66 4 C-74 -66 -38 -88 0 -88 C38 -88 74 -66 66 4 C66 50 86 84 106 120 L-106 120 C-86 84 -66 50 -66 4Z',
      c,
    ),
    path(
      'M-66 4 C-74 -66 -38 -88 0 -88 C38 -88 74 -66 66 4 C66 40 74 70 84 96 C62 80 52 40 50 0 C48 -44 26 -62 0 -62 C-26 -62 -48 -44 -50 0 C-52 40 -62 80 -84 96 C-74 70 -66 40 -66 4Z',
      c,
    ) +
      stroke(
        'M-62 80 C-54 50 -51 20 -50 0 C-48 -44 -26 -62 0 -62 C26 -62 48 -44 50 0 C51 20 54 50 62 80',
        '#f0c35a',
        4,
      ),
  ],
  // The faint white band over the brim makes it lighter than the crown, whatever the colour is.
  beanie: (c: string) => [
    '',
    path('M-52 -22 C-56 -66 -32 -88 0 -88 C32 -88 56 -66 52 -22Z', c) +
      rect(-55, -38, 110, 24, c, 10) +
      faint(0.22, rect(-55, -38, 110, 24, '#ffffff', 10)) +
      disc(0, -90, 13, '#fbf1df'),
  ],
  // The dark peak comes last, to lie over the lower edge of the crown.
  flatCap: (c: string) => [
    '',
    path('M-54 -24 C-62 -60 -32 -80 4 -78 C42 -76 62 -52 56 -26 C20 -40 -20 -38 -54 -24Z', c) +
      path('M-58 -18 C-40 -42 36 -44 62 -20 C30 -32 -26 -30 -58 -18Z', '#2d2a32'),
  ],
  beret: (c: string) => [
    '',
    path('M-50 -30 C-72 -62 -34 -92 12 -88 C62 -86 76 -52 50 -32 C20 -46 -20 -46 -50 -30Z', c) +
      stroke('M8 -88 L12 -97', c, 5) +
      faint(0.2, stroke('M-49 -31 C-20 -46 20 -46 49 -33', '#000000', 5)),
  ],
  sailor: (c: string) => [
    '',
    path('M-56 -40 C-66 -72 -36 -88 0 -88 C36 -88 66 -72 56 -40Z', c) +
      rect(-52, -46, 104, 18, '#fbf3e4', 6) +
      path('M-50 -28 C-30 -40 30 -40 50 -28 C30 -12 -30 -12 -50 -28Z', '#23222b') +
      disc(0, -58, 8, '#f2c14e'),
  ],
  // The brim comes last and covers the lower part of the ribbon. It reaches 86 to each side, the
  // crown only 46.
  strawHat: (c: string) => [
    '',
    path('M-44 -34 C-46 -76 -28 -88 0 -88 C28 -88 46 -76 44 -34Z', c) +
      path('M-45 -42 L45 -42 L46 -30 L-46 -30Z', '#a33f3a') +
      path('M-86 -26 C-60 -42 60 -42 86 -26 C60 -16 -60 -16 -86 -26Z', c),
  ],
  headWrap: (c: string) => [
    '',
    path('M-52 -14 C-66 -62 -52 -104 -8 -100 C40 -116 78 -70 52 -14 C34 -36 -34 -36 -52 -14Z', c) +
      stroke('M-50 -26 C-20 -60 20 -70 54 -66', '#f2c14e', 7) +
      stroke('M-56 -50 C-30 -78 10 -92 40 -94', '#f2c14e', 5) +
      stroke('M-20 -42 C10 -48 40 -46 53 -34', '#f7ead0', 4),
  ],
};

/**
 * Each lens is given by the x of its centre. The round one starts at `x - 15` and goes around in
 * two half circles, so around 20 it spans 5 to 35.
 */
export const glasses = {
  round: () => frame((x) => `M${x - 15} 5 a15 15 0 1 0 30 0 a15 15 0 1 0 -30 0`, '#5b3a29'),
  square: () => frame((x) => `M${x - 16} -7 h32 v17 q0 6 -6 6 h-20 q-6 0 -6 -6Z`, '#23222b'),
  golden: () => frame((x) => `M${x - 15} -6 q15 -6 30 0 q2 24 -15 24 q-17 0 -15 -24Z`, '#c08a2c'),
};

/**
 * Both lenses, the bridge and the arms are one stroke, so they share colour and width. The bridge
 * runs from -5 to 5, where the round lenses end.
 */
const frame = (lens: (x: number) => string, colour: string) =>
  stroke(`${lens(-20)} ${lens(20)} M-5 2 Q0 -2 5 2 M-36 1 L-46 -2 M36 1 L46 -2`, colour, 3.4);

/** Clothes. The neck is at (0, 0), and the edge of the picture cuts off the lower part. */
const torso = 'M-116 110 C-116 44 -88 26 -32 8 C-20 32 20 32 32 8 C88 26 116 44 116 110Z';
/**
 * The entries use `collar` and `flower`, which are defined further down. That works because they
 * run only when a garment is drawn, after the module has loaded.
 */
export const clothing = {
  tee: (c: string) => path(torso, c) + stroke('M-32 8 C-20 32 20 32 32 8', '#00000030', 5),
  // The colour is that of the stripes. They get wider with the shoulders: at y 36 one runs from
  // -80 to 80, at y 72 from -98 to 98.
  striped: (c: string) =>
    path(torso, '#fbf3e4') +
    [36, 54, 72]
      .map((y) => stroke(`M${-62 - y / 2} ${y} Q0 ${y + 12} ${62 + y / 2} ${y}`, c, 7))
      .join('') +
    stroke('M-32 8 C-20 30 20 30 32 8', c, 7),
  shirt: (c: string) =>
    path(torso, c) +
    collar('#ffffff55') +
    stroke('M0 40 L0 110', '#00000030', 2.5) +
    disc(0, 58, 3, '#fff8ea') +
    disc(0, 78, 3, '#fff8ea'),
  polo: (c: string) => path(torso, c) + collar('#fff6e6') + rect(-5, 36, 10, 26, '#00000025', 3),
  blazer: (c: string) =>
    path(torso, c) +
    path('M-30 8 L0 84 L30 8Z', '#fffaf0') +
    path('M-34 6 L-52 28 L-34 38 L-2 92 L-22 10Z M34 6 L52 28 L34 38 L2 92 L22 10Z', '#00000038'),
  // Adds only a tie, which has to fit into the shirt opening that `blazer` leaves.
  suit: (c: string) =>
    clothing.blazer(c) + path('M-7 30 L7 30 L4 42 L9 74 L0 86 L-9 74 L-4 42Z', '#b03a3a'),
  clerical: (c: string) =>
    path(torso, c) +
    path('M-34 8 C-30 -6 30 -6 34 8 C20 40 -20 40 -34 8Z', c) +
    rect(-11, 2, 22, 15, '#ffffff', 2),
  // The hood comes first, so that the torso hides its lower part.
  hoodie: (c: string) =>
    path('M-60 26 C-56 -20 56 -20 60 26 C30 44 -30 44 -60 26Z', c) +
    path(torso, c) +
    stroke('M-40 8 C-26 42 26 42 40 8', '#00000030', 8) +
    stroke('M-14 36 L-16 66 M14 36 L16 62', '#fff6e6', 4),
  rollneck: (c: string) =>
    path(torso, c) + rect(-33, -12, 66, 48, c, 12) + stroke('M-30 18 Q0 28 30 18', '#00000030', 3),
  // The colour is that of the drape. The golden border repeats the curve of its edge.
  sari: (c: string) =>
    path(torso, '#f4d9a0') +
    path('M-116 110 C-116 44 -88 26 -34 8 C-20 40 40 80 92 110Z', c) +
    stroke('M-34 8 C-20 40 40 80 92 110', '#f0b63c', 7),
  kurta: (c: string) =>
    path(torso, c) +
    path('M-24 4 L0 44 L24 4Z', '#00000020') +
    stroke('M-28 8 C-20 28 -6 34 0 44 C6 34 20 28 28 8 M0 44 L0 84', '#f4dca4', 5),
  // The flowers are placed by hand, to look scattered.
  blouse: (c: string) =>
    path(torso, c) +
    [
      [-70, 50],
      [-40, 74],
      [-20, 46],
      [14, 64],
      [40, 44],
      [66, 72],
      [-86, 84],
      [90, 52],
    ]
      .map(([x, y]) => flower(x, y))
      .join(''),
  // The two coloured halves leave a V of the cream torso open down to y 76.
  cardigan: (c: string) =>
    path(torso, '#fbf3e4') +
    path(
      'M-32 8 C-88 26 -116 44 -116 110 L-6 110 L-2 76Z M32 8 C88 26 116 44 116 110 L-2 110 L-2 76Z',
      c,
    ) +
    stroke('M-32 8 L-2 76 L32 8 M-2 76 L-2 110', '#00000030', 4) +
    disc(6, 86, 3.4, '#fff8ea'),
  scrubs: (c: string) =>
    path(torso, c) +
    path('M-26 6 L0 48 L26 6Z', '#fbf3e4') +
    stroke('M-30 8 L0 52 L30 8', '#00000028', 5) +
    rect(34, 58, 26, 5, '#00000030', 2),
  // The colour is that of the clothes under the apron, which is always cream.
  apron: (c: string) =>
    path(torso, c) +
    path('M-46 110 L-42 46 C-14 58 14 58 42 46 L46 110Z', '#fbf3e4') +
    stroke('M-42 48 L-30 8 M42 48 L30 8', '#fbf3e4', 8),
  dungarees: (c: string) =>
    path(torso, '#f7d9b0') +
    path('M-48 110 L-44 62 L44 62 L48 110Z', c) +
    stroke('M-42 70 L-58 22 M42 70 L58 22', c, 13) +
    disc(-42, 70, 5, '#f2c14e') +
    disc(42, 70, 5, '#f2c14e'),
};

const collar = (c: string) => path('M-32 6 L-42 26 L-14 42 L0 30 L14 42 L42 26 L32 6 L0 30Z', c);
/**
 * Five petals stand 1.257 radians apart, a fifth of a circle. Petal 1 is at about (1.7, 5.2) from
 * the centre. The middle is drawn last, over the petals.
 */
const flower = (x: number, y: number) =>
  times(5, (i) =>
    disc(x + Math.cos(i * 1.257) * 5.5, y + Math.sin(i * 1.257) * 5.5, 4, '#fff1dc'),
  ) + disc(x, y, 3, '#eaa93b');

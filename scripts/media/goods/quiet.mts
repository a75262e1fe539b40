/*
 * Draws candles, crosses, lamps, bells, beads and a card game for the home, and sets each product
 * into three pictures. Things that stand have their foot at y 0, so that standing() can put them
 * on the table with a shadow; things that lie are drawn around (0, 0) and placed on boards with
 * at(). Each function joins its layers from back to front. The small constants and all pictures
 * are worked out once, when the module loads.
 */
import { lettering } from '../letters.mts';
import { flower, sprig, stars } from '../nature.mts';
import {
  across,
  at,
  disc,
  down,
  glow,
  oval,
  path,
  rect,
  stroke,
  times,
  turned,
} from '../shapes.mts';
import { boat, candle, flame } from '../things.mts';
import { boards, MIDDLE, room, SIDE, standing, type Views } from './stage.mts';

/** A table in the evening, for what gives light. */
const evening = () =>
  rect(0, 0, SIDE, SIDE, down('#232746', '#5a3f55')) +
  stars(SIDE, 300, 40, 4) +
  rect(0, 548, SIDE, 172, down('#6b4330', '#3f2a2a'));

/**
 * Half is half the width at the rim, and the foot is 16 narrower on both sides, so half must be
 * more than 16. With 190 the rim runs from -190 to 190 and the foot from -174 to 174.
 */
const dish = (half: number, clay = '#c0653f') =>
  path(`M${-half} -16 H${half} L${half - 16} 0 H${-half + 16}Z`, clay) +
  oval(0, -16, half, 8, '#00000026');

/**
 * The candles stand at y -14, which is 2 below the rim, so they seem to stand in the dish and not
 * on its edge. The pictures pass 190 to standing() as well; change both together, or the shadow no
 * longer fits the dish.
 */
const threeCandles = () =>
  dish(190) +
  at(-92, -14, 1, candle(330, 70, '#fbe9c9', 3)) +
  at(6, -14, 1, candle(220, 78, '#f0cf95', -3)) +
  at(108, -14, 1, candle(120, 82, '#e6b974', 4));

/** Around (0, 0), 220 wide and 380 high. */
const handCross = (wood = '#b5773f', grain = '#8a5428') =>
  path(
    'M-30 -180 C-26 -206 30 -202 32 -176 C36 -140 34 -110 40 -84 C70 -92 104 -86 108 -56 C110 -26 70 -20 38 -26 C34 40 46 110 36 160 C30 196 -34 194 -36 158 C-42 100 -30 40 -36 -28 C-66 -18 -108 -26 -106 -58 C-102 -88 -66 -90 -38 -82 C-34 -112 -36 -148 -30 -180Z',
    wood,
  ) +
  stroke(
    'M-12 -176 C-6 -90 -16 40 -10 160 M8 -182 C14 -110 6 0 14 150 M-86 -60 C-40 -66 40 -52 90 -60',
    grain,
    4,
  ) +
  path('M-22 -176 C-20 -190 0 -192 4 -188 C-6 -120 -8 -60 -22 -40Z', '#ffffff2a');

/** A lamp of clay on (0, 0), 360 wide, its wick on the left. */
const lamp = (lit: boolean) =>
  (lit ? glow(-168, -130, 240, '#ffb84d', '99') : '') +
  stroke('M120 -96 C190 -130 200 -30 116 -40', '#a5502f', 22) +
  path(
    'M-176 -104 C-120 -110 -90 -128 0 -128 C90 -128 140 -96 140 -64 C140 -20 70 -8 0 -8 C-90 -8 -130 -60 -180 -82Z',
    down('#cf7648', '#9c4a2c'),
  ) +
  oval(10, -120, 66, 13, '#7c3a22') +
  oval(10, -121, 22, 5, '#3f1d14') +
  stroke('M-100 -64 C-40 -36 60 -36 122 -62', '#f0b48a88', 5) +
  rect(-62, -12, 124, 12, '#8f4326', 5) +
  stroke('M-178 -96 l-6 -16', '#f3e6cb', 8) +
  (lit ? at(-186, -112, 1.1, flame()) : '');

/** A table bell on (0, 0), 260 wide and 370 high. */
const bell = () =>
  path(
    'M-22 -366 C-26 -396 26 -396 22 -366 L14 -236 H-14Z',
    across('#6b3d26', '#94603c', '#5a3220'),
  ) +
  rect(-26, -246, 52, 16, '#b98a2c', 6) +
  path(
    'M-30 -232 C-70 -210 -70 -120 -98 -58 L-130 -20 H130 L98 -58 C70 -120 70 -210 30 -232Z',
    across('#a87a22', '#f2cf6b', '#d0a03a', '#8f6518'),
  ) +
  rect(-134, -26, 268, 18, across('#b98a2c', '#f7dc86', '#9c7020'), 8) +
  path('M-40 -206 C-62 -160 -60 -110 -76 -66 L-50 -66 C-40 -110 -40 -160 -24 -208Z', '#ffffff55') +
  disc(0, -2, 14, '#8f6518');

/** A ring of beads around (0, 0), 440 wide. */
const beads = (colour: string, dark: string) => {
  // Gives one of 19 places on an oval, starting at the top and going clockwise: place 0 is (0,
  // -170). The half axes 190 and 170 must match those of the cord below, or the beads leave it.
  const place = (i: number) => [
    Math.sin((i / 19) * 2 * Math.PI) * 190,
    -Math.cos((i / 19) * 2 * Math.PI) * 170,
  ];
  // The shadow keeps the same offset for every size, but the spot of light grows with the bead.
  // For a radius of 24 it has a radius of about 6.7 and sits about 7 to the left and 8 above the
  // middle.
  const bead = (x: number, y: number, r: number, fill: string) =>
    disc(x + 5, y + 9, r, '#2b1a2038') +
    disc(x, y, r, fill) +
    disc(x - r * 0.3, y - r * 0.35, r * 0.28, '#ffffff66');
  // The cord comes first, so that the beads cover it. Its arc ends 0.1 beside its start, because
  // SVG draws nothing for an arc whose two ends are the same point.
  return (
    stroke('M0 -170 a190 170 0 1 0 0.1 0 M0 170 C-10 210 12 230 0 262', '#6b4a35', 5) +
    times(18, (i) => {
      const [x, y] = place(i < 9 ? i : i + 1);
      // The beads with i 2, 8 and 14 are dark. The large bead is painted after all of these and
      // covers what it overlaps.
      return bead(x, y, 24, i % 6 === 2 ? dark : colour);
    }) +
    bead(0, 172, 38, dark) +
    stroke('M0 262 l-14 40 M0 262 V306 M0 262 l14 40', '#6b4a35', 4)
  );
};

/**
 * The face is 2 smaller than the card on each side, and this leaves a thin brown edge. The sign is
 * drawn around the same middle and is not cut off, so it has to fit into 156 by 212 by itself.
 */
const questionCard = (sign: string) =>
  rect(-72, -98, 156, 212, '#2b1a2030', 12) +
  rect(-80, -108, 160, 216, '#c9b08f', 13) +
  rect(-78, -106, 156, 212, '#fffaf0', 12) +
  sign;
/**
 * These two are plain strings, shared by the fan of cards and the single card. The callers move
 * them up or down to make room for each other.
 */
const smallBoat = at(0, 20, 0.55, boat('#2c5f86', '#2c5f86', '#8fb8cc'));
/**
 * The third line is 56 wide instead of 96, like the end of a paragraph.
 */
const lines = times(3, (i) => rect(-48, -50 + i * 30, i === 2 ? 56 : 96, 9, '#b79f86', 4));

/**
 * Shadow, lid and pale panel come first, then the title, the boat and the water. The water must
 * stay last, because it runs in front of the boat. Each t in its path mirrors the curve before it,
 * so the waves go up and down in turn.
 */
const box = () =>
  rect(-144, -186, 310, 392, '#2b1a2038', 14) +
  rect(-156, -198, 312, 396, '#2c5f86', 14) +
  rect(-138, -180, 276, 360, '#f3e6cb', 8) +
  at(0, -152, 1, lettering(['FORTY', 'QUESTIONS'], 29, '#2c5f86', 1)) +
  at(0, 96, 0.98, boat('#2c5f86', '#c0653f', '#e9b48c')) +
  stroke('M-110 126 q18 -14 36 0 t36 0 t36 0 t36 0 t36 0 t36 0', '#3f8a94', 6);

/**
 * The stems turn around (0, 0) from -28 to 28 degrees in steps of 14. They start at y -40, inside
 * the vase, which reaches up to -84 and is painted last to hide their ends.
 */
const posy = (colour: string) =>
  times(5, (i) =>
    at(
      0,
      0,
      1,
      turned(-28 + i * 14, stroke('M0 -40 V-170', '#5f7650', 5), flower(0, -178, 13, colour)),
    ),
  ) + path('M-34 -84 H34 L26 0 H-26Z', '#dfe9e6');

/** Pictures of lamps, bells and similar products for the home. */
export const quiet = {
  candle: [
    room('#d9cbb8', '#f3e7d3') +
      standing(MIDDLE, 1, 90, candle(330, 170, '#e9b04c')) +
      standing(610, 0.9, 30, posy('#f7f0e0')),
    evening() +
      standing(170, 1, 62, candle(190, 120, '#f3e6cb', 3)) +
      standing(350, 1, 66, candle(300, 126, '#e9b04c', -3)) +
      standing(540, 1, 62, candle(230, 120, '#a84a62', 2)),
    boards('#c99a6a', '#a87548') +
      at(
        MIDDLE,
        370,
        1,
        disc(14, 18, 190, '#2b1a2044'),
        disc(0, 0, 190, '#d99a36'),
        disc(0, 0, 168, '#f3c766'),
        glow(0, 0, 230, '#fff0b8', 'cc'),
        disc(0, 0, 10, '#4a332b'),
        at(0, 10, 1.5, flame()),
      ) +
      at(640, 690, 1, turned(-30, sprig(260, 7, '#6f8f5a', '#54704a'))),
  ],
  'candle-set': [
    room('#c9d3cf', '#eceee2') + standing(MIDDLE, 1.04, 190, threeCandles()),
    evening() + standing(MIDDLE, 1.1, 190, threeCandles()),
    room('#ead9c2', '#f8eedd') + standing(MIDDLE + 120, 1.75, 190, threeCandles()),
  ],
  'hand-cross': [
    boards('#e2cba6', '#c9a878') +
      at(
        MIDDLE,
        370,
        1.4,
        at(12, 16, 1, handCross('#2b1a2040', '#2b1a2000')),
        turned(8, handCross()),
      ),
    boards('#a8713f', '#7c4f30') +
      at(
        MIDDLE,
        370,
        1,
        turned(
          -7,
          rect(-238, -250, 500, 520, '#2b1a2044', 6),
          rect(-250, -262, 500, 520, '#e9eee2', 6),
          stroke('M-226 -238 H226 V234 H-226Z', '#3f8a94', 5),
          stroke('M0 -262 V258 M-250 0 H250', '#0000000c', 8),
        ),
        at(8, 12, 0.98, turned(20, handCross('#2b1a2040', '#2b1a2000'))),
        at(0, 0, 0.98, turned(20, handCross())),
        at(-130, 200, 1, turned(24, sprig(230, 6, '#6f8f5a', '#54704a'))),
      ),
    boards('#c99a6a', '#a87548') +
      at(200, 300, 0.95, turned(-22, handCross('#a8693a', '#7c4a24'))) +
      at(390, 400, 0.95, turned(6, handCross())) +
      at(560, 310, 0.95, turned(26, handCross('#c48a50', '#94602f'))),
  ],
  'oil-lamp': [
    room('#d3c4b4', '#f0e4d2') + standing(MIDDLE + 24, 1.2, 130, lamp(true)),
    evening() + standing(MIDDLE + 24, 1.2, 130, lamp(true)),
    room('#cfd9cf', '#ecefe2') + standing(MIDDLE + 230, 2.4, 130, lamp(false)),
  ],
  bell: [
    room('#cbd6da', '#ecf0ee') + standing(MIDDLE, 1.24, 130, bell()),
    boards('#c99a6a', '#a87548') +
      at(
        470,
        560,
        1.3,
        turned(-58, at(12, 10, 1, path('M-130 -20 L-40 -240 H40 L130 -20Z', '#2b1a2040')), bell()),
      ),
    room('#ead9c2', '#f8eedd') + standing(MIDDLE, 2.2, 130, bell()),
  ],
  beads: [
    boards('#eadcc2', '#d2b88f') + at(MIDDLE, 320, 1.12, beads('#3f8a94', '#24606a')),
    boards('#c99a6a', '#a87548') +
      at(250, 240, 0.76, turned(-30, beads('#c0653f', '#8f4326'))) +
      at(470, 420, 0.76, turned(18, beads('#6d7f4f', '#46552f'))),
    boards('#eadcc2', '#d2b88f') + at(MIDDLE, -30, 2.5, beads('#3f8a94', '#24606a')),
  ],
  'question-box': [
    boards('#d8b48a', '#b98a5c') + at(MIDDLE, 360, 1.28, turned(-4, box())),
    boards('#c99a6a', '#a87548') +
      times(5, (i) =>
        at(
          MIDDLE,
          620,
          1.35,
          turned(
            -44 + i * 22,
            at(0, -270, 1, questionCard(i === 2 ? smallBoat + at(0, -64, 1, lines) : lines)),
          ),
        ),
      ),
    boards('#e2cba6', '#c9a878') +
      at(250, 280, 0.9, turned(-12, box())) +
      at(500, 430, 1.3, turned(9, questionCard(at(0, -50, 1, smallBoat) + at(0, 44, 0.9, lines)))),
  ],
} satisfies Record<string, Views>;

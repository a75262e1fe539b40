/*
 * Builds SVG fragments for tables, a picnic and a cake. A scene returns an array painted from back
 * to front, with the surface before the things on it and a soft shadow in the same group as many
 * of the objects. Scenes with scattered details create their own number source, and its draws are
 * used in the order the array is built. The constants boards and plate become usable once the
 * module has loaded, while bloom is a function declaration and is available from the start.
 */
import { flower, leaf, sky, sprig, sun, wheat } from '../nature.mts';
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
} from '../shapes.mts';
import { arch, bunting, candle, cross, flame, grapes, loaf, openBook } from '../things.mts';

/** Pictures of tables with food and gifts. */
export const tables = {
  'open-bible': (w: number, h: number) => [
    boards(w, h, ['#b5774a', '#a96c42', '#bd8152']),
    at(
      w * 0.48,
      h * 0.54,
      1.16,
      turned(-6, rect(-194, -134, 404, 290, '#3a201a55', 14), openBook('#5b2f2b')),
    ),
    at(
      w * 0.13,
      h * 0.26,
      1,
      disc(6, 8, 84, '#3a201a44'),
      disc(0, 0, 84, '#f3e3c6'),
      disc(0, 0, 66, '#e2cba6'),
      stroke('M40 -40 L70 -70', '#3f7f86', 18),
      disc(0, 0, 54, '#3f7f86'),
      disc(0, 0, 44, '#7a4228'),
      oval(-12, -12, 16, 9, '#b5774a88'),
    ),
    at(w * 0.9, h * 0.94, 1, turned(-18, sprig(360, 8, '#6f8f5a', '#54704a'))),
    at(
      w * 0.88,
      h * 0.2,
      1,
      turned(
        24,
        stroke(
          'M-56 0 a30 30 0 1 0 60 0 a30 30 0 1 0 -60 0 M16 0 a30 30 0 1 0 60 0 a30 30 0 1 0 -60 0 M4 -4 q6 -8 12 0',
          '#2f2630',
          6,
        ),
        disc(-26, 0, 28, '#ffffff33'),
        disc(46, 0, 28, '#ffffff33'),
      ),
    ),
    path(
      `M${w * 0.26} 0 H${w * 0.46} L${w * 0.2} ${h} H0 V${h * 0.98}Z M${w * 0.54} 0 H${w * 0.74} L${w * 0.5} ${h} H${w * 0.28}Z`,
      '#fff0b82e',
    ),
  ],

  // Blurred lights go behind the table and the candles in front of it. A candle's row holds x, y,
  // height and width.
  candles: (w: number, h: number) => {
    // Used for the background lights alone, so the candles do not depend on it.
    const next = chance(14);
    // A light takes four draws: x, y, radius and colour, the last turned into an index from 0 to
    // 2. The final argument of candle() comes from a separate list by position, so a new candle
    // needs an entry there as well. The shadow's radius follows the width: 62 gives 55.8. The
    // sprigs are laid over the candle feet at the end.
    return [
      sky(w, h, '#2b1a2f', '#4f2a35', '#7d4034'),
      times(26, () =>
        disc(
          next() * w,
          next() * h * 0.7,
          14 + next() * 40,
          ['#ffb84d26', '#ff8a4d22', '#ffe0a026'][Math.floor(next() * 3)],
        ),
      ),
      rect(0, h * 0.8, w, h * 0.2, down('#8a4a35', '#4a2430')),
      ...[
        [0.14, 0.84, 190, 62],
        [0.86, 0.84, 250, 62],
        [0.32, 0.87, 330, 72],
        [0.7, 0.88, 170, 84],
        [0.51, 0.92, 240, 96],
      ].map(([x, y, high, wide], i) =>
        at(
          w * x,
          h * y,
          1,
          oval(0, 4, wide * 0.9, 14, '#2b1a2f88'),
          candle(high, wide, i % 2 ? '#f6d8ac' : '#fdecd0', [-4, 3, 5, -3, 2][i]),
        ),
      ),
      at(w * 0.3, h * 0.97, 1, turned(78, sprig(150, 5, '#6b7f4f'))),
      at(w * 0.76, h * 0.98, 1, turned(-74, sprig(130, 5, '#6b7f4f'))),
    ];
  },

  'bread-and-cup': (w: number, h: number) => [
    rect(0, 0, w, h, down('#d98a5b', '#f1c084')),
    path(arch(w * 0.5, h * 0.74, 300, 600), '#f9dda8'),
    sun(w * 0.5, h * 0.36, 90, '#fff6da', '#ffe9b0'),
    rect(0, h * 0.7, w, h * 0.3, down('#8d5638', '#5f3630')),
    path(`M${w * 0.08} ${h * 0.74} H${w * 0.92} L${w} ${h * 0.92} H0Z`, '#fbf0dc'),
    ...[0.05, 0.11].map((up) =>
      stroke(
        `M${w * (0.06 - up * 0.4)} ${h * (0.75 + up)} H${w * (0.94 + up * 0.4)}`,
        '#b8453b',
        7,
      ),
    ),
    at(
      w * 0.2,
      h * 0.79,
      1.2,
      turned(-16, wheat(420)),
      turned(0, wheat(460)),
      turned(14, wheat(400)),
    ),
    at(w * 0.36, h * 0.86, 1.25, oval(0, 2, 160, 14, '#5f363044'), loaf()),
    at(
      w * 0.7,
      h * 0.86,
      1.5,
      oval(0, 4, 70, 10, '#5f363044'),
      path(
        'M-62 -190 C-62 -100 -34 -86 -12 -80 V-22 C-14 -10 -48 -8 -50 4 H50 C48 -8 14 -10 12 -22 V-80 C34 -86 62 -100 62 -190Z',
        across('#e8b34a', '#ffe3a0', '#b97a2d'),
      ),
      oval(0, -190, 62, 13, '#7a2436'),
      oval(0, -52, 20, 9, '#c98a32'),
      at(0, -138, 1, cross(22, '#b97a2d')),
    ),
    at(
      w * 0.84,
      h * 0.795,
      0.92,
      oval(30, 112, 52, 8, '#5f363044'),
      grapes('#6b3f73'),
      stroke('M30 -14 V-34 L46 -42', '#6b7f44', 6),
    ),
  ],

  // Seen from above, so there is no horizon: the grass fills the picture, and the things on the
  // cloth are placed on their own and do not turn with it.
  picnic: (w: number, h: number) => {
    // Supplies the grass first, with four draws a blade, then the small flowers with three each.
    const next = chance(16);
    // The checks come from seven upright and seven level stripes in a half-transparent red, which
    // gets deeper where they cross. Steps of 96 and 94 are twice the stripe widths of 48 and 47,
    // so the gaps are as wide as the stripes. On the pie, nine berries sit 0.6 radians apart from
    // 0.3 to 5.1; a tenth, at 5.7, would hang in the gap of the missing slice, which lies between
    // about 5.5 and 6.0.
    return [
      rect(0, 0, w, h, '#84a95c'),
      times(230, () =>
        at(
          next() * w,
          next() * h,
          1,
          turned(next() * 50 - 25, leaf(22, next() < 0.5 ? '#74994f' : '#98ba6b')),
        ),
      ),
      times(34, () => flower(next() * w, next() * h, 8, next() < 0.6 ? '#fff6e4' : '#f6a58c')),
      at(
        w * 0.5,
        h * 0.5,
        1,
        turned(
          -12,
          rect(-330, -320, 676, 656, '#3f5f3555', 6),
          rect(-338, -328, 676, 656, '#fff4e2', 6),
          times(
            7,
            (i) =>
              rect(-338 + 96 * i, -328, 48, 656, '#d9574a88') +
              rect(-338, -328 + 94 * i, 676, 47, '#d9574a88'),
          ),
        ),
      ),
      at(
        w * 0.33,
        h * 0.34,
        1.1,
        turned(
          -20,
          rect(-120, -84, 250, 180, '#3a201a44', 26),
          rect(-126, -92, 250, 180, '#b8824a', 26),
          times(6, (i) => rect(-118, -82 + i * 28, 234, 13, i % 2 ? '#a06c3a' : '#cf9a5c', 6)),
          rect(-126, -10, 250, 18, '#8a5730', 8),
          path('M-100 -66 H0 V-20 H-100Z', '#fbeed6'),
        ),
      ),
      at(
        w * 0.66,
        h * 0.3,
        1,
        plate(92),
        ...[
          [-30, -16, '#d9433b'],
          [24, -26, '#e8833a'],
          [0, 26, '#d9433b'],
          [46, 20, '#a8c256'],
        ].map(
          ([x, y, c]) =>
            disc(Number(x), Number(y), 27, String(c)) +
            disc(Number(x) - 8, Number(y) - 8, 6, '#ffffff66') +
            stroke(`M${x} ${y} l6 -8`, '#5a3628', 4),
        ),
      ),
      at(
        w * 0.32,
        h * 0.68,
        1,
        plate(96),
        turned(
          32,
          oval(0, 0, 78, 40, '#c9853f'),
          oval(0, -3, 74, 34, '#e7ab5c'),
          ...[-38, 0, 38].map((x) => stroke(`M${x - 8} -18 L${x + 8} 16`, '#f9dfa8', 9)),
        ),
      ),
      at(
        w * 0.7,
        h * 0.62,
        1,
        plate(104),
        path('M0 0 L80 -20 A82 82 0 1 1 58 -58Z', '#b5603c'),
        path('M0 0 L70 -18 A72 72 0 1 1 50 -50Z', '#f0b65c'),
        times(9, (i) =>
          disc(Math.cos(0.3 + i * 0.6) * 48, Math.sin(0.3 + i * 0.6) * 48, 9, '#a83246'),
        ),
      ),
      ...[
        [0.52, 0.5, '#f6c453'],
        [0.5, 0.76, '#c4574a'],
        [0.84, 0.42, '#f6c453'],
      ].map(([x, y, c]) =>
        at(
          w * Number(x),
          h * Number(y),
          1,
          disc(5, 6, 38, '#3a201a33'),
          disc(0, 0, 38, '#ffffff'),
          disc(0, 0, 30, String(c)),
          stroke('M8 -8 L34 -46', '#3f7f86', 6),
        ),
      ),
    ];
  },

  // Stems and blooms are two lists that must agree: the angles are the same, and the stem length
  // 200 + (i % 3) * 34 gives 200, 234 and 268, the distances in the bloom list. Moving a bloom up
  // inside the turned group carries it along its tilted stem. Three smaller blooms, closer in,
  // fill the middle. The vase is painted after them all and covers the stems that pass behind it.
  flowers: (w: number, h: number) => [
    rect(0, 0, w, h, down('#e9b18c', '#f6d3a8')),
    path(`M${w * 0.58} 0 H${w} V${h * 0.5} L${w * 0.3} ${h * 0.8} V${h * 0.5}Z`, '#fff3cf55'),
    rect(0, h * 0.8, w, h * 0.2, down('#fbf0dc', '#e0c39a')),
    at(
      w * 0.5,
      h * 0.6,
      1.35,
      ...[-46, -30, -15, 0, 14, 30, 48].map((angle, i) =>
        turned(
          angle,
          stroke(`M0 40 V${-200 - (i % 3) * 34}`, '#55804f', 6),
          at(0, -90, 1, turned(i % 2 ? 46 : -46, leaf(86, i % 2 ? '#5f8f5c' : '#7aa55c'))),
        ),
      ),
      ...[
        [-46, 200, 0],
        [-30, 234, 1],
        [-15, 268, 2],
        [0, 200, 0],
        [14, 234, 1],
        [30, 268, 2],
        [48, 200, 0],
      ].map(([angle, up, kind], i) => turned(angle, at(0, -up, 1, bloom(kind, i)))),
      ...[
        [-36, 130],
        [-6, 140],
        [24, 130],
      ].map(([angle, up], i) => turned(angle, at(0, -up, 0.9, bloom((i + 1) % 3, i + 1)))),
    ),
    at(
      w * 0.5,
      h * 0.88,
      1.2,
      oval(0, 4, 104, 14, '#8a5a4044'),
      path(
        'M-50 -226 C-44 -180 -104 -150 -98 -80 C-94 -20 -60 0 -40 0 H40 C60 0 94 -20 98 -80 C104 -150 44 -180 50 -226Z',
        across('#3f7f86', '#6fb0ac', '#2f6470'),
      ),
      stroke('M-96 -96 Q0 -70 96 -96 M-92 -60 Q0 -34 92 -60', '#f6e3bd', 6),
    ),
    ...[
      [0.2, 0.93, 20],
      [0.8, 0.91, 80],
      [0.72, 0.96, -40],
    ].map(([x, y, a]) => at(w * x, h * y, 1, turned(a, leaf(38, '#f08c7a')))),
  ],

  'birthday-cake': (w: number, h: number) => {
    // Places and turns the confetti, three draws a piece; the cake itself uses none.
    const next = chance(23);
    // Five colours, matching the % 5 used for confetti, dots and candles. The second bunting
    // reverses a copy, because reverse() changes an array in place and would alter the colours
    // picked further down.
    const colours = ['#e2574c', '#f6c453', '#3f8f8c', '#f08c6a', '#8a6aa8'];
    // Draws an icing band with a scalloped lower edge, from -half to half. After the straight top
    // and right side, nine curves run back to the left, each 2 * half / 9 wide, so they end
    // exactly at -half: for 230 that is about 51 each. The count and the divisor 9 must change
    // together. A quadratic curve dips half as far as its control point, so the drops hang 11 and
    // 22 units in turn.
    const drip = (half: number, y: number, colour: string) =>
      path(
        `M${-half} ${y} H${half} V${y + 26} ${Array.from({ length: 9 }, (_, i) => `q${-half / 9} ${i % 2 ? 44 : 22} ${(-half * 2) / 9} 0`).join(' ')}Z`,
        colour,
      );
    // The cake's origin is the middle of its base, and heights are negative. The upper tier
    // reaches down to -188 and overlaps the lower one, whose top is at -190, so no gap shows. Five
    // candles stand from -104 to 104 around the centre, and (i + 2) % 5 gives them five different
    // colours. On the gifts, ribbon strips follow box and lid in turn, so the lid covers the box's
    // ribbon and then gets its own.
    return [
      rect(0, 0, w, h, down('#fbe0c0', '#f7c4a0')),
      times(70, (i) =>
        at(
          next() * w,
          next() * h * 0.72,
          1,
          turned(next() * 180, rect(0, 0, 16, 7, colours[i % 5], 2)),
        ),
      ),
      bunting(w, 60, colours),
      bunting(w, 6, [...colours].reverse()),
      rect(0, h * 0.83, w, h * 0.17, down('#3f8f8c', '#2f6f74')),
      oval(w * 0.5, h * 0.86, 310, 30, '#1f4f5466'),
      oval(w * 0.5, h * 0.85, 300, 28, '#fffaf0'),
      at(
        w * 0.5,
        h * 0.85,
        1,
        rect(-230, -190, 460, 190, across('#f6b8a4', '#fbd3c0', '#e89a88'), 16),
        drip(230, -192, '#fffaf0'),
        times(12, (i) => disc(-210 + i * 38, -8, 17, '#fffaf0')),
        rect(-156, -340, 312, 152, across('#f3d08a', '#fbe6b4', '#e0b060'), 14),
        drip(156, -342, '#c4574a'),
        times(9, (i) => disc(-140 + i * 35, -194, 14, '#fffaf0')),
        times(7, (i) => disc(-180 + i * 60, -86, 9, colours[i % 5])),
        times(5, (i) =>
          at(
            -104 + i * 52,
            -342,
            1,
            glow(0, -100, 70, '#ffcf70', '88'),
            rect(-7, -76, 14, 78, colours[(i + 2) % 5], 4),
            stroke('M-6 -56 L6 -64 M-6 -32 L6 -40 M-6 -8 L6 -16', '#ffffffaa', 4),
            at(0, -80, 0.62, flame()),
          ),
        ),
      ),
      ...[
        [0.12, 0.93, '#e2574c'],
        [0.86, 0.94, '#f6c453'],
      ].map(([x, y, c]) =>
        at(
          w * Number(x),
          h * Number(y),
          1,
          rect(-56, -100, 112, 100, String(c), 6),
          rect(-10, -100, 20, 100, '#fffaf0'),
          rect(-62, -116, 124, 26, String(c), 5),
          rect(-10, -116, 20, 26, '#fffaf0'),
          path('M0 -116 C-50 -160 -60 -116 0 -116 C60 -116 50 -160 0 -116Z', '#fffaf0'),
        ),
      ),
    ];
  },
};

/**
 * Lays planks 112 high across the full width. Rounding up covers the bottom: a height of 600 needs
 * 6 planks, and the last one runs past the edge. The list of tones repeats and must not be empty.
 * A dark strip at the top of a plank marks the joint. The grain is scattered by remainders instead
 * of random numbers, so the same size gives the same wood.
 */
const boards = (w: number, h: number, tones: string[]) =>
  times(
    Math.ceil(h / 112),
    (i) => rect(0, i * 112, w, 112, tones[i % tones.length]) + rect(0, i * 112, w, 4, '#00000022'),
  ) +
  times(24, (i) =>
    rect((i * 197) % w, ((i * 83) % h) + 8, 90 + ((i * 41) % 120), 3, '#00000012', 2),
  );

/**
 * Draws a plate around 0,0 with its shadow shifted by 6 and 8. The inner circle is 0.76 of the
 * radius, about 70 for a plate of 92. It has to come first in its group, or it would cover the
 * food.
 */
const plate = (r: number) =>
  disc(6, 8, r, '#3a201a33') + disc(0, 0, r, '#ffffff') + disc(0, 0, r * 0.76, '#f1e7d6');

/** A rose, a daisy or a tulip. */
function bloom(kind: number, i: number): string {
  // Repeats after four values of i. The daisy ignores it, since its petals are white.
  const colour = ['#e2574c', '#f08c6a', '#f6c453', '#c4507a'][i % 4];
  // Twelve petals 30 degrees apart close the circle. They begin 6 units from the centre, and the
  // yellow disc of radius 15 hides their inner ends.
  if (kind === 1)
    return (
      times(12, (petal) => turned(petal * 30, oval(0, -26, 9, 20, '#fffaf0'))) +
      disc(0, 0, 15, '#f2ae3c')
    );
  // The pale shape is the front petal. It reuses the corner points 0,-34 and 14,-8 and the base at
  // 0,36 of the cup, so a change to the cup's outline must be repeated there.
  if (kind === 2)
    return (
      path(
        'M-30 -26 L-14 -8 L0 -34 L14 -8 L30 -26 C36 20 18 36 0 36 C-18 36 -36 20 -30 -26Z',
        colour,
      ) + path('M0 -34 L14 -8 C10 14 6 26 0 36 C-6 26 -10 14 -14 -8Z', '#ffffff2e')
    );
  // Any kind other than 1 or 2 ends here, including 0. The five petals have the same colour as the
  // disc under them, so the light arcs are what sets them apart; the petals reach 39 units out,
  // just past the disc's 38, which gives a slightly wavy rim.
  return (
    disc(0, 0, 38, colour) +
    times(5, (petal) =>
      turned(
        petal * 72,
        oval(0, -22, 20, 17, colour) + stroke('M-14 -26 Q0 -40 14 -26', '#ffffff66', 3),
      ),
    ) +
    disc(0, 0, 15, '#00000022') +
    stroke('M-7 0 a7 7 0 1 1 8 7', '#ffffff88', 3)
  );
}

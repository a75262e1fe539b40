/*
 * Builds each scene as a list of SVG strings in painting order, back to front, so a later piece
 * hides whatever it overlaps. Most positions are fractions of the `w` and `h` passed in, while the
 * sizes of houses, boats and trees are plain units that don't grow with the picture. Scatter comes
 * from a piece's number through products and remainders, such as `(i * 173) % w`, so a given size
 * puts pieces in the same places again. Scenes that need a reflection or a repeated outline build
 * it once and use it twice.
 */
import {
  birds,
  cloud,
  ground,
  leaf,
  meadow,
  palm,
  peaks,
  pine,
  rolling,
  shimmer,
  sky,
  stars,
  streaks,
  sun,
  tree,
  water,
} from '../nature.mts';
import {
  across,
  at,
  disc,
  down,
  faint,
  oval,
  path,
  rect,
  stroke,
  times,
  turned,
} from '../shapes.mts';
import { boat, figure, house, lighthouse } from '../things.mts';

/** Pictures of seas, rivers and lakes. */
export const waters = {
  'fishing-boat': (w: number, h: number) => [
    sky(w, h * 0.55, '#f08a5d', '#f9b872', '#ffe6ae'),
    sun(w * 0.66, h * 0.44, 56, '#fff6d8'),
    streaks(w, h * 0.1, h * 0.26, '#fff0c866'),
    ground(w, h, rolling(w, h * 0.52, 34, 8), '#b56a63'),
    water(w, h * 0.54, h * 0.46, ['#f2a86b', '#b76a6d', '#5b4a72'], '#ffe3ad'),
    shimmer(w * 0.66, h * 0.54, h * 0.4, 190, '#fff0c4'),
    birds(w * 0.2, h * 0.2, 1, '#6d4058'),
    at(
      w * 0.36,
      h * 0.75,
      1.9,
      oval(0, 22, 84, 7, '#3a2f5255'),
      boat('#3f3557', '#e8b25a'),
      at(-34, -20, 0.95, figure('#c4574a', '#2c2440', '#8f5b45')),
      stroke('M-14 -66 L58 -128 Q90 -60 104 6', '#2c2440', 2),
      at(36, -22, 1, rect(-16, -16, 32, 18, '#a8683f', 3), oval(0, -17, 16, 5, '#d7c9a0')),
    ),
  ],

  // The lake is the same `range` drawn again upside down. The transform sends y to `2 * shore -
  // y`: with h = 1000 the shore is 600, so a peak at y = 250 reappears at 950. The plain rectangle
  // must come before the reflection to hide the land behind it, and the translucent gradient after
  // it, to tint it like water.
  mountains: (w: number, h: number) => {
    const range = peaks(w, h * 0.6, h * 0.6, h * 0.46, '#6f7fa6', '#fff4e6', 11);
    // This is both the waterline and the axis of the mirror. The call above writes `h * 0.6` out
    // by itself, so the range doesn't follow a change made here.
    const shore = h * 0.6;
    return [
      sky(w, shore, '#8cb8d0', '#f8dcc0', '#fdc9a0'),
      at(w * 0.2, h * 0.16, 0.9, cloud('#fff6ea')),
      at(w * 0.82, h * 0.1, 0.7, cloud('#fff6eacc')),
      range,
      ground(w, shore, rolling(w, h * 0.56, 24, 4), '#40695f'),
      rect(0, shore, w, h - shore, '#f2d3bd'),
      `<g transform="translate(0 ${shore * 2}) scale(1 -1)" opacity=".75">${range}</g>`,
      rect(0, shore, w, h - shore, down('#6f9fae55', '#2f5a7ae6')),
      times(14, (i) => rect((i * 173) % w, shore + 14 + i * 15, 60 + i * 9, 3, '#ffffff55', 2)),
      ...[0.03, 0.1, 0.17, 0.8, 0.88, 0.96].map((x, i) =>
        at(
          w * x,
          h * 0.94 + (i % 2) * 20,
          2 + ((i * 7) % 3) * 0.5,
          pine(i % 2 ? '#2a5049' : '#356056'),
        ),
      ),
      ground(w, h, (x) => h - 16 - 40 * Math.abs(x / w - 0.5) ** 1.5 * 2, '#25443f'),
    ];
  },

  // The mirror axis here is `quay + 20`, the lower edge of the quay wall, which is why the shift
  // is `quay * 2 + 40`. With h = 1000 the quay is at 620, and a house foot at 620 is reflected at
  // 660. The boats come after the reflection so that they cover it.
  harbour: (w: number, h: number) => {
    // The number of colours is also the number of houses. They stand 90 units apart from x = 48,
    // so the tenth is at 858 whatever the width.
    const walls = [
      '#e6795a',
      '#f4c367',
      '#7fb0ab',
      '#f3e1c0',
      '#c95f5f',
      '#f0a569',
      '#93a9c9',
      '#f7d798',
      '#d98a79',
      '#8fb58e',
    ];
    const quay = h * 0.62;
    // Joined into one string because it is put into a template for the reflection, where an array
    // would bring commas along. The last argument of `house` cycles through 90, 120 and 150.
    const row = walls
      .map((wall, i) =>
        at(
          48 + i * 90,
          quay,
          1.28,
          house(wall, i % 2 ? '#8c4238' : '#6d4a55', '#fff2cd', 90 + (i % 3) * 30),
        ),
      )
      .join('');
    return [
      sky(w, h, '#8fc1cb', '#fbe6c6'),
      at(w * 0.7, h * 0.13, 0.8, cloud('#fffaf0')),
      row,
      rect(0, quay, w, 20, '#a98a72'),
      water(w, quay + 20, h - quay, ['#5d9aa3', '#2f6478'], '#e9f3dc'),
      faint(0.22, `<g transform="translate(0 ${quay * 2 + 40}) scale(1 -1)">${row}</g>`),
      at(w * 0.22, h * 0.86, 1.1, boat('#b8453b', '#fff0d2', '#fff6e2')),
      at(w * 0.58, h * 0.8, 0.8, boat('#2e5870', '#f4c367')),
      at(w * 0.82, h * 0.92, 1.15, boat('#f0b44c', '#6d3a33', '#e98a66')),
      birds(w * 0.3, h * 0.1, 0.9, '#5a6a78'),
    ];
  },

  // The beam is a triangle whose wide end lies beyond the left edge. Its gradient spans the
  // triangle's own box, so it is clear at the far end and strongest at the lamp. The second, lower
  // `water` comes after the rock to cover its foot, which reaches down to `h * 0.9`. Each wave is
  // 80 units long and starts 80 after the one before, on one of three levels.
  lighthouse: (w: number, h: number) => [
    sky(w, h, '#23375f', '#57699a', '#f0a184', '#ffd9a2'),
    stars(w, h * 0.3, 60, 3),
    path(
      `M${w * 0.53} ${h * 0.265} L${-w * 0.1} ${h * 0.12} L${-w * 0.1} ${h * 0.36}Z`,
      across('#fff0b800', '#fff0b8bb'),
    ),
    water(w, h * 0.66, h * 0.34, ['#d98d84', '#42567f', '#1f3358'], '#ffe0b4'),
    path(
      `M${w * 0.14} ${h * 0.9} C${w * 0.24} ${h * 0.84} ${w * 0.24} ${h * 0.76} ${w * 0.36} ${h * 0.73} C${w * 0.42} ${h * 0.67} ${w * 0.8} ${h * 0.67} ${w * 0.88} ${h * 0.72} L${w * 1.1} ${h * 0.75} V${h * 0.9}Z`,
      down('#7d6a78', '#332f4f'),
    ),
    path(
      `M${w * 0.36} ${h * 0.73} L${w * 0.44} ${h * 0.8} L${w * 0.34} ${h * 0.9} H${w * 0.14} C${w * 0.24} ${h * 0.84} ${w * 0.24} ${h * 0.76} ${w * 0.36} ${h * 0.73}Z M${w * 0.7} ${h * 0.7} L${w * 0.76} ${h * 0.8} L${w * 0.66} ${h * 0.9} H${w * 0.9} L${w * 0.82} ${h * 0.78}Z`,
      '#ffffff14',
    ),
    water(w, h * 0.88, h * 0.12, ['#35507c', '#1f3358'], '#ffe0b4', 8),
    at(w * 0.6, h * 0.7, 1.5, lighthouse()),
    at(w * 0.86, h * 0.735, 0.9, house('#f3dfc4', '#8a3f3f', '#ffd782', 34)),
    times(9, (i) =>
      stroke(
        `M${i * 80 - 40} ${h * 0.885 + (i % 3) * 22} q20 -18 40 0 q20 -18 40 0`,
        '#ffffff88',
        4,
      ),
    ),
  ],

  // The camels are painted before the nearest dune, so it covers any part of them it reaches. The
  // pool is two ovals, the water slightly lower than its bank: with h = 1000 the bank shows 13
  // units at the back (836 to 849) but only 3 at the front (921 to 924).
  oasis: (w: number, h: number) => [
    sky(w, h, '#f2a35e', '#fbd08a', '#fff0cc'),
    sun(w * 0.26, h * 0.28, 50),
    ground(w, h, rolling(w, h * 0.52, 70, 3), '#e8a35f'),
    ground(w, h, rolling(w, h * 0.6, 80, 17), '#d98850'),
    times(5, (i) =>
      at(w * 0.1 + i * 84, h * 0.63 + Math.sin(i) * 5, 0.72, camel(i % 2 ? '#a35f3c' : '#8d4f36')),
    ),
    ground(w, h, rolling(w, h * 0.7, 40, 24), down('#f0b56c', '#c87a43')),
    oval(w * 0.7, h * 0.88, 230, 44, '#a8683e'),
    oval(w * 0.7, h * 0.885, 216, 36, down('#8fd0c5', '#3f8f98')),
    ...[
      [0.6, 0.84, 1.7],
      [0.67, 0.82, 2.5],
      [0.93, 0.9, 2.4],
      [0.84, 0.83, 1.6],
    ].map(([x, y, s]) => at(w * x, h * y, s, palm('#4c7f55'))),
    at(
      w * 0.2,
      h * 0.94,
      1.4,
      path('M-80 0 L0 -84 L80 0Z', '#b8453b'),
      path('M0 -84 L80 0 L34 0Z', '#8f3034'),
      path('M-22 0 L0 -84 L14 0Z', '#4a2a33'),
      stroke('M-80 0 L0 -84 L80 0', '#f6d79b', 3),
    ),
  ],

  'stone-bridge': (w: number, h: number) => {
    // Each pair is a centre, as a fraction of the width, and a radius in units. The openings and
    // their stone rims both read it, so they move together.
    const arches = [
      [0.25, 92],
      [0.5, 118],
      [0.75, 92],
    ];
    // The arches are cut out of the bridge by the even-odd rule in `path`, so the trees and water
    // painted earlier show through. The deck's curve has its control point at `h * 0.3` but passes
    // only halfway to it, cresting at `h * 0.41`, which is why the two figures are placed near
    // that height.
    return [
      sky(w, h, '#94c4c8', '#fdebc8'),
      at(w * 0.25, h * 0.16, 0.9, cloud('#fffaf0')),
      ground(w, h, rolling(w, h * 0.5, 70, 5), '#9cb98c'),
      times(14, (i) =>
        at(
          (i * 71) % w,
          h * 0.58,
          1.3 + (i % 3) * 0.3,
          tree(['#5c8a5a', '#7ba05c', '#d99a48'][i % 3]),
        ),
      ),
      water(w, h * 0.62, h * 0.38, ['#8cc0b8', '#3f7f88', '#2b5c70'], '#f6f3d8'),
      path(
        `M0 ${h * 0.78} V${h * 0.52} Q${w * 0.5} ${h * 0.3} ${w} ${h * 0.52} V${h * 0.78}Z ${arches.map(([x, r]) => `M${w * x - r} ${h * 0.79} V${h * 0.7} A${r} ${r} 0 0 1 ${w * x + r} ${h * 0.7} V${h * 0.79}Z`).join('')}`,
        down('#e3c193', '#b58a66'),
      ),
      stroke(`M0 ${h * 0.52} Q${w * 0.5} ${h * 0.3} ${w} ${h * 0.52}`, '#f6dcb2', 14),
      ...arches.map(([x, r]) =>
        stroke(`M${w * x - r} ${h * 0.7} A${r} ${r} 0 0 1 ${w * x + r} ${h * 0.7}`, '#a07858', 9),
      ),
      times(26, (i) =>
        rect((i * 103) % w, h * 0.49 + ((i * 47) % 150) * 0.3 + 22, 30, 10, '#a0785844', 3),
      ),
      at(w * 0.42, h * 0.41, 0.8, figure('#c4574a', '#3a2520', '#e5b397')),
      at(w * 0.47, h * 0.408, 0.72, figure('#3f6690', '#d8a458', '#f6d3bd')),
      at(w * 0.62, h * 0.94, 1, boat('#7a4632', '#f4c367')),
      meadow(w * 0.25, h, 120, '#3c6b52', ['#fff3da', '#f4705c']),
    ];
  },

  // The fall reaches down to `h * 0.8`, past the top of the water at `h * 0.78`, so the water
  // painted later overlaps its foot. The foam discs then run from 0.24 to about 0.76 of the width,
  // a little wider than the foot, to hide the join.
  waterfall: (w: number, h: number) => [
    sky(w, h, '#a9d2cf', '#fff0cf'),
    at(w * 0.5, h * 0.08, 0.8, cloud('#fffdf4')),
    path(
      `M0 ${h * 0.14} C${w * 0.2} ${h * 0.1} ${w * 0.34} ${h * 0.2} ${w * 0.37} ${h * 0.22} L${w * 0.63} ${h * 0.22} C${w * 0.7} ${h * 0.14} ${w * 0.9} ${h * 0.12} ${w} ${h * 0.08} V${h} H0Z`,
      down('#a98a72', '#5f5560'),
    ),
    path(
      `M0 ${h * 0.14} C${w * 0.2} ${h * 0.1} ${w * 0.34} ${h * 0.2} ${w * 0.34} ${h * 0.26} C${w * 0.2} ${h * 0.22} ${w * 0.1} ${h * 0.26} 0 ${h * 0.24}Z M${w} ${h * 0.08} C${w * 0.9} ${h * 0.12} ${w * 0.7} ${h * 0.14} ${w * 0.66} ${h * 0.25} C${w * 0.8} ${h * 0.2} ${w * 0.9} ${h * 0.22} ${w} ${h * 0.2}Z`,
      '#6f9c5c',
    ),
    ...[0.36, 0.48, 0.58].flatMap((y, i) => [
      path(
        `M0 ${h * y} L${w * 0.26} ${h * (y + 0.02)} L${w * 0.2} ${h * (y + 0.06)} L0 ${h * (y + 0.05)}Z`,
        '#4a425533',
      ),
      path(
        `M${w} ${h * (y - 0.04)} L${w * 0.76} ${h * y} L${w * 0.84} ${h * (y + 0.04 + i * 0.01)} L${w} ${h * (y + 0.03)}Z`,
        '#4a425533',
      ),
    ]),
    path(
      `M${w * 0.36} ${h * 0.22} C${w * 0.34} ${h * 0.4} ${w * 0.3} ${h * 0.6} ${w * 0.26} ${h * 0.8} H${w * 0.74} C${w * 0.7} ${h * 0.6} ${w * 0.66} ${h * 0.4} ${w * 0.64} ${h * 0.22}Z`,
      down('#e9f6ee', '#9fd0d2'),
    ),
    times(22, (i) => {
      // The middle of one of 22 equal slots, so no strand lies on the very edge of the fall.
      const u = (i + 0.5) / 22;
      // Since 7 and 10 share no factor, ten strands in a row get ten different starts, from 0 to
      // 0.6. A strand is 0.3 long, so it ends by 0.9, above the water.
      const from = ((i * 7) % 10) / 15;
      // Follows the widening fall. At t = 0 the strands spread over 0.37 to 0.63 of the width, at
      // t = 1 over 0.27 to 0.73. The middle, u = 0.5, drops straight, and the square makes the
      // outer ones bend away faster lower down.
      const x = (t: number) => w * (0.37 + 0.26 * u + (0.2 * u - 0.1) * t * t);
      return faint(
        0.75,
        stroke(
          `M${x(from)} ${h * (0.23 + from * 0.56)} L${x(from + 0.3)} ${h * (0.4 + from * 0.56)}`,
          i % 3 ? '#ffffff' : '#7fb8c2',
          5,
        ),
      );
    }),
    water(w, h * 0.78, h * 0.22, ['#8cc8c8', '#2f7480'], '#ffffff'),
    times(13, (i) =>
      disc(w * (0.24 + i * 0.043), h * 0.79 + Math.sin(i * 2) * 9, 26 + (i % 3) * 9, '#ffffffcc'),
    ),
    ...[
      [0.04, 0.86, 2.3],
      [0.16, 0.82, 1.5],
      [0.93, 0.84, 2.4],
      [0.82, 0.81, 1.4],
    ].map(([x, y, s]) => at(w * x, h * y, s, pine('#39684f'))),
    ...[
      [0.1, 0.95, 90],
      [0.9, 0.97, 110],
      [0.3, 1, 70],
    ].map(([x, y, r]) => oval(w * x, h * y, r, r * 0.5, '#5f5560')),
    ...[-70, -45, -20, 8, 35, 60].map((angle) =>
      at(w * 0.08, h * 0.98, 1, turned(angle, leaf(170, angle % 2 ? '#4f8a52' : '#6fa55c'))),
    ),
  ],

  'family-at-sunset': (w: number, h: number) => [
    sky(w, h, '#7a3f6b', '#d9605c', '#f79a57', '#ffd27d'),
    sun(w * 0.5, h * 0.52, 130, '#ffe9ae', '#ffd27d'),
    streaks(w, h * 0.12, h * 0.3, '#ffc58a55', 12),
    water(w, h * 0.62, h * 0.2, ['#f08f58', '#9c4a66'], '#ffe2a4'),
    shimmer(w * 0.5, h * 0.62, h * 0.16, 240, '#fff0c0'),
    ground(w, h, (x) => h * 0.8 + Math.sin(x / 130) * 6, down('#5b2f52', '#33203f')),
    ...[
      [0.36, 2.1],
      [0.47, 1.2],
      [0.55, 0.95],
      [0.65, 1.95],
    ].map(([x, s]) => at(w * x, h * 0.86, s, figure('#2b1a38', '#2b1a38', '#2b1a38', '#2b1a38'))),
    path(
      `M${w * 0.64} ${h * 0.56} q-16 70 -24 ${h * 0.22} h58 q-4 -80 -20 ${-h * 0.2}Z`,
      '#2b1a38',
    ),
    stroke(
      `M${w * 0.415} ${h * 0.725} L${w * 0.447} ${h * 0.775} M${w * 0.497} ${h * 0.782} L${w * 0.527} ${h * 0.8} M${w * 0.573} ${h * 0.8} L${w * 0.605} ${h * 0.735}`,
      '#2b1a38',
      10,
    ),
    birds(w * 0.78, h * 0.24, 1.1, '#4a2450'),
  ],
};

/**
 * Drawn with its feet at y = 0 and its head to the right, so `at` sets the feet on the given
 * point. The red saddle comes last to lie over the hump, and keeps its colour whatever `colour`
 * is. Standing below `waters` is fine, because it is read only when the scene is called, after the
 * module has loaded.
 */
const camel = (colour: string) =>
  stroke('M-26 0 L-22 -44 M-14 0 L-14 -44 M18 0 L16 -44 M30 0 L24 -44', colour, 6) +
  path(
    'M-36 -40 C-36 -66 -20 -62 -14 -78 C-6 -92 4 -92 10 -76 C16 -64 32 -66 34 -50 C36 -34 -34 -30 -36 -40Z',
    colour,
  ) +
  stroke('M30 -50 C50 -44 48 -80 54 -94 L68 -90', colour, 9) +
  path('M-16 -74 C-6 -92 4 -92 12 -74 L16 -50 L-20 -50Z', '#b8453b');

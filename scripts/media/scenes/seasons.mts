/*
 * Builds SVG fragments for landscapes and towns, layered from the sky to the nearest objects.
 * Hills are functions from x to y, and a scene that sets buildings on a hill keeps that function
 * so the ground and the buildings agree. The olive tree, the snow village and the forest scatter
 * details with a number source created on each call, whose draws are used in a fixed order. The
 * city and the campfire spread theirs with sums such as (i * 137) % w, which need no such source.
 */
import {
  ground,
  leaf,
  peaks,
  pine,
  rolling,
  sky,
  star,
  stars,
  streaks,
  water,
} from '../nature.mts';
import {
  across,
  at,
  chance,
  disc,
  down,
  faint,
  glow,
  oval,
  path,
  rect,
  stroke,
  times,
  turned,
} from '../shapes.mts';
import { church, cross, figure, flame, house, skyline } from '../things.mts';

/** Pictures of trees, towns and nights through the year. */
export const seasons = {
  'olive-tree': (w: number, h: number) => {
    // Leaves and olives share this source. The code counts on values from 0 up to but not
    // including 1.
    const next = chance(21);
    // Five shades, matching the factor 5 in the index that picks one for a leaf.
    const tones = ['#8a9a5b', '#a3b06c', '#76884f', '#bcc388', '#62764a'];
    // The large green discs go in before the leaves, so gaps between leaves show foliage and not
    // sky. Trunk and bark lines share one origin at the foot of the tree. The olives come last, so
    // no leaf covers them.
    return [
      sky(w, h, '#f6d79b', '#fbeccb', '#fff6e3'),
      disc(w * 0.5, h * 0.4, 340, '#f7c77a88'),
      ground(w, h, rolling(w, h * 0.7, 50, 6), '#c9a566'),
      times(9, (i) =>
        at(
          60 + i * 100,
          h * 0.735 + (i % 2) * 6,
          1,
          rect(-52, -30, 98, 34, i % 2 ? '#d8c4a0' : '#c7b08a', 12),
        ),
      ),
      ground(w, h, rolling(w, h * 0.78, 20, 3), down('#d9a553', '#a8703b')),
      oval(w * 0.5, h * 0.86, 270, 24, '#7a4c2f55'),
      at(
        w * 0.5,
        h * 0.87,
        1,
        path(
          'M-84 0 C-40 -50 -46 -120 -76 -190 C-96 -240 -130 -270 -170 -290 L-150 -316 C-96 -296 -60 -260 -40 -214 C-30 -262 -26 -310 -34 -360 L6 -366 C10 -310 10 -270 14 -222 C40 -270 80 -300 136 -320 L152 -290 C100 -266 66 -226 52 -176 C36 -120 40 -50 92 0 Q0 -24 -84 0Z',
          across('#9a7050', '#5e4033'),
        ),
        stroke(
          'M-40 -20 C-10 -80 -20 -140 -52 -200 M34 -20 C4 -80 14 -130 34 -180 M0 -30 C-8 -90 2 -150 -10 -230',
          '#4a322b66',
          5,
        ),
      ),
      ...[
        [0.3, 0.42, 105],
        [0.5, 0.34, 140],
        [0.7, 0.42, 105],
        [0.4, 0.28, 105],
        [0.61, 0.27, 105],
      ].map(([x, y, r]) => disc(w * x, h * y, r, '#71834c')),
      times(420, () => {
        // 6.28 is just under two pi, so the angles cover practically the full circle.
        const angle = next() * 6.28;
        // The square root spreads the leaves evenly over the area; without it they would crowd in
        // the middle. A draw of 0.25 becomes 0.5, so a quarter of the leaves fall within half the
        // radius, which is a quarter of the area.
        const away = Math.sqrt(next());
        // Different factors, 300 across and 190 down, stretch the circle into a wide crown. A leaf
        // uses five draws in all, so changing the number of leaves also moves the olives drawn
        // after them.
        return at(
          w * 0.5 + Math.cos(angle) * away * 300,
          h * 0.36 + Math.sin(angle) * away * 190,
          1,
          turned(next() * 360, leaf(34 + next() * 16, tones[Math.floor(next() * 5)])),
        );
      }),
      times(26, () =>
        at(
          w * 0.5 + (next() - 0.5) * 480,
          h * 0.36 + (next() - 0.5) * 250,
          1,
          oval(0, 0, 7, 10, '#43324a'),
          disc(-2, -3, 2, '#ffffff66'),
        ),
      ),
    ];
  },

  'starry-night': (w: number, h: number) => {
    // Kept in a constant because the same curve paints the hill and gives the ground height under
    // the houses and the church.
    const land = rolling(w, h * 0.76, 60, 12);
    // Buildings stand 10 to 12 units below the line of the hill, since y grows downwards; this
    // sinks their base into the slope and leaves no gap where the ground falls away. The nearer
    // hill and the pines follow, so they may overlap the village.
    return [
      sky(w, h, '#121a3d', '#28366b', '#6a5a8c', '#d98f78'),
      at(
        w * 0.5,
        h * 0.3,
        1,
        turned(-32, oval(0, 0, 620, 90, down('#ffffff00', '#c9b5ff30', '#ffffff00'))),
      ),
      stars(w, h * 0.68, 240, 7),
      at(w * 0.7, h * 0.2, 1, star(46)),
      ground(w, h, rolling(w, h * 0.7, 90, 5), '#4b4270'),
      ground(w, h, land, '#2f2c55'),
      ...[
        [0.14, 0.9],
        [0.28, 0.8],
        [0.62, 0.85],
        [0.76, 1],
        [0.9, 0.8],
      ].map(([x, s], i) =>
        at(
          w * x,
          land(w * x) + 12,
          s,
          house(i % 2 ? '#564a78' : '#4a4169', '#28244a', '#ffcf70', i % 3 ? 60 : 40),
        ),
      ),
      at(w * 0.46, land(w * 0.46) + 10, 0.9, church('#62558a', '#28244a', '#ffcf70')),
      ground(w, h, rolling(w, h * 0.87, 36, 15), '#1d1c3b'),
      ...[0.05, 0.13, 0.83, 0.93].map((x, i) =>
        at(w * x, h * 0.93, 1.5 + (i % 2) * 0.5, pine('#15162f')),
      ),
    ];
  },

  'city-at-dusk': (w: number, h: number) => [
    sky(w, h, '#3b3566', '#a4557a', '#f08c6a', '#ffd08a'),
    glow(w * 0.35, h * 0.5, 240, '#ffe2a0'),
    disc(w * 0.35, h * 0.5, 46, '#ffe9b8'),
    streaks(w, h * 0.18, h * 0.3, '#f9b18a55', 6),
    skyline(w, h * 0.82, h * 0.34, '#9a5274', '#9a5274', 5),
    skyline(w, h * 0.86, h * 0.34, '#56355f', '#ffcf82', 3),
    at(
      w * 0.72,
      h * 0.88,
      1,
      path('M-60 0 V-120 C-60 -190 60 -190 60 -120 V0Z', '#43305c'),
      cross(16, '#43305c'),
      at(0, -196, 1, cross(18, '#43305c')),
      times(5, (i) => rect(-44 + i * 20, -100, 8, 40, '#ffcf82', 4)),
    ),
    water(w, h * 0.86, h * 0.14, ['#7a4570', '#2c2650'], '#ffc89038'),
    times(24, (i) =>
      faint(0.5, rect((i * 137) % w, h * 0.87, 5, 18 + ((i * 31) % 40), '#ffd79a', 3)),
    ),
  ],

  'snow-village': (w: number, h: number) => {
    // Feeds only the falling snow, with four draws per flake: opacity, x, y and radius.
    const next = chance(8);
    // Shared by the snowfield, the church and the houses, which must all follow the same curve.
    const land = rolling(w, h * 0.66, 40, 9);
    // Wraps a house and the snow on its roof in one scaled group, so the white line stays on the
    // roof edges at any s. Its points, from -40,-60 over 0,-96 to 40,-60, have to follow the house
    // if that shape changes.
    const snowy = (wall: string, s: number) =>
      at(
        0,
        0,
        s,
        house(wall, '#fdf8f2', '#ffcb68'),
        stroke('M-40 -60 L0 -96 L40 -60', '#ffffff', 8),
      );
    // The list of x positions appears twice, once for x and once for the ground height there; both
    // copies must match and hold one entry per wall colour. Snow on the pines is drawn in the
    // pine's own group and grows with it. The flakes come last, so they fall in front of
    // everything.
    return [
      sky(w, h, '#5f79a6', '#a9b4d0', '#f8d8cb'),
      peaks(w, h, h * 0.66, h * 0.36, '#8e9dc4', '#ffffff', 6),
      ground(w, h, land, '#e7e9f5'),
      at(w * 0.52, land(w * 0.52) + 6, 1.05, church('#c97a5c', '#fdf8f2', '#ffcb68')),
      ...['#b9584a', '#e0a35c', '#7d8fae', '#c98a6b', '#a85a55'].map((wall, i) =>
        at(
          w * [0.12, 0.25, 0.7, 0.82, 0.93][i],
          land(w * [0.12, 0.25, 0.7, 0.82, 0.93][i]) + 14,
          1,
          snowy(wall, 0.95 + (i % 2) * 0.25),
        ),
      ),
      ground(w, h, rolling(w, h * 0.79, 50, 14), down('#ffffff', '#cfd6ea')),
      ...[0.06, 0.16, 0.62, 0.9].map((x, i) =>
        at(
          w * x,
          h * 0.9 + (i % 2) * 30,
          1.4 + (i % 3) * 0.4,
          pine('#4a6d78'),
          path(
            'M0 -102 L12 -80 L4 -84 L0 -78 L-6 -84 L-12 -80Z M18 -68 L26 -52 L10 -60Z M-18 -68 L-26 -52 L-8 -58Z',
            '#ffffff',
          ),
        ),
      ),
      at(
        w * 0.38,
        h * 0.9,
        1,
        disc(0, -22, 26, '#ffffff'),
        disc(0, -60, 19, '#ffffff'),
        disc(0, -90, 14, '#ffffff'),
        stroke('M-14 -76 Q0 -68 14 -76 L18 -54', '#c8483f', 7),
        path('M0 -91 l18 4 l-18 3Z', '#f08c3a'),
        disc(-5, -95, 2, '#2a2438'),
        disc(5, -95, 2, '#2a2438'),
        stroke('M-24 -62 L-46 -80 M24 -62 L46 -84', '#6b4433', 3),
      ),
      times(120, () =>
        faint(0.5 + next() * 0.5, disc(next() * w, next() * h, 1.5 + next() * 4, '#ffffff')),
      ),
    ];
  },

  'forest-path': (w: number, h: number) => {
    // Serves the hanging leaves first and the fallen ones after, so a change to the first group
    // moves the second too.
    const next = chance(31);
    // Picked by i % 5 rather than by a draw, so the five colours appear equally often.
    const leaves = ['#e8833a', '#f2b04a', '#d1553b', '#f6cc6a', '#b5452f'];
    // The ground line rises gently from the middle to both sides: at 500 units from the centre it
    // is 30 higher. The trunks start at the top edge and end at foot * h; thin ones with a smaller
    // foot look farther away. They are painted after the walker, and the first one, at x -0.02, is
    // partly outside the picture.
    return [
      sky(w, h, '#f7c46c', '#ffe7b0', '#fff5d9'),
      times(11, (i) => rect((i * 71 + 20) % w, 0, 16 + (i % 3) * 8, h * 0.7, '#d9a06299')),
      glow(w * 0.5, h * 0.5, 300, '#fffbe6'),
      ground(w, h, (x) => h * 0.62 + Math.abs(x - w * 0.5) * -0.06, down('#c97c3d', '#8a4a31')),
      path(
        `M${w * 0.46} ${h * 0.6} C${w * 0.6} ${h * 0.7} ${w * 0.26} ${h * 0.8} ${w * 0.2} ${h} L${w * 0.86} ${h} C${w * 0.72} ${h * 0.84} ${w * 0.66} ${h * 0.7} ${w * 0.54} ${h * 0.6}Z`,
        down('#ffe6b0', '#dba568'),
      ),
      at(
        w * 0.5,
        h * 0.72,
        0.95,
        figure('#3f6f73', '#3a2520', '#c98f5f'),
        stroke('M24 -40 L30 0', '#5a3c32', 3),
      ),
      ...[
        [-0.02, 70, 1],
        [0.15, 44, 0.84],
        [0.8, 48, 0.86],
        [0.97, 80, 1],
        [0.28, 24, 0.72],
        [0.7, 26, 0.73],
      ].map(([x, wide, foot]) =>
        path(
          `M${w * x - wide * 0.8} ${h * foot} C${w * x - wide * 0.4} ${h * foot * 0.8} ${w * x - wide * 0.4} 200 ${w * x - wide * 0.5} 0 H${w * x + wide * 0.5} C${w * x + wide * 0.4} 200 ${w * x + wide * 0.4} ${h * foot * 0.8} ${w * x + wide * 0.8} ${h * foot}Z`,
          across('#7b4a39', '#4a2c30'),
        ),
      ),
      times(330, (i) => {
        // Stored because both the rim and the leaf's position need the same x; a second draw would
        // break the arch.
        const x = next() * w;
        // Lowest height a leaf's origin can reach at this x: 120 in the middle and 120 + 0.5 * 420
        // = 330 at the sides, which leaves an arch open over the path.
        const rim = 120 + Math.abs(x / w - 0.5) * 420;
        // Drawing y between 0 and rim fills the canopy from the top edge down.
        return at(x, next() * rim, 1, turned(next() * 360, leaf(34 + next() * 30, leaves[i % 5])));
      }),
      times(60, (i) =>
        at(
          next() * w,
          h * 0.72 + next() * h * 0.28,
          1,
          turned(next() * 360, leaf(16 + next() * 12, leaves[i % 5])),
        ),
      ),
    ];
  },

  // The crescent moon is a bright disc partly covered by a smaller one, whose colour has to match
  // the sky behind it. The campers' rows mix numbers and strings, so Number() and String() settle
  // the type of each value. The fire is painted after them and stands in front. The sparks rise 17
  // units a step while their radius shrinks from 3 to 1.2; at 26 sparks it would reach zero.
  campfire: (w: number, h: number) => [
    sky(w, h, '#151b3b', '#2e3764', '#6b5480'),
    stars(w, h * 0.6, 130, 9),
    disc(w * 0.82, h * 0.16, 34, '#fff0cc'),
    disc(w * 0.835, h * 0.148, 30, '#1f2749'),
    ground(w, h, rolling(w, h * 0.6, 60, 6), '#2b2d54'),
    times(13, (i) => at(i * 76, h * 0.68, 1.5 + ((i * 5) % 4) * 0.3, pine('#1d2344'))),
    ground(w, h, rolling(w, h * 0.67, 14, 2), down('#4a3a4f', '#221f38')),
    glow(w * 0.5, h * 0.8, 330, '#ff9a45', 'aa'),
    at(
      w * 0.84,
      h * 0.82,
      1.7,
      path('M-84 0 L-6 -94 L84 0Z', '#d98a4e'),
      path('M-6 -94 L84 0 L20 0Z', '#a85c43'),
      path('M-40 0 L-6 -94 L4 0Z', '#ffd98a'),
    ),
    ...[
      [0.3, 0.86, '#b8453b', '#c98f5f'],
      [0.18, 0.9, '#3f7f86', '#7a4c31'],
      [0.68, 0.87, '#e0a13a', '#dfae82'],
      [0.41, 0.78, '#7a5c86', '#f0bfa2'],
      [0.6, 0.78, '#5d7b4c', '#573424'],
    ].map(([x, y, cloth, skin]) =>
      at(
        w * Number(x),
        h * Number(y),
        1.35,
        path(
          'M-30 -8 C-30 -50 -16 -62 0 -62 C16 -62 30 -50 30 -8 C30 6 -30 6 -30 -8Z',
          String(cloth),
        ),
        disc(0, -74, 14, String(skin)),
        path('M-15 -72 a15 15 0 0 1 30 0 q-15 -8 -30 0Z', '#2a1d2a'),
      ),
    ),
    at(
      w * 0.5,
      h * 0.9,
      1.7,
      turned(12, rect(-50, -10, 100, 14, '#5a3628', 6)),
      turned(-12, rect(-50, -10, 100, 14, '#734632', 6)),
      at(0, -4, 1.5, flame()),
      at(-22, -4, 0.9, flame()),
      at(22, -4, 1, flame()),
    ),
    times(16, (i) =>
      disc(w * 0.5 + Math.sin(i * 2.1) * 70, h * 0.74 - i * 17, 3 - i * 0.12, '#ffc06a'),
    ),
  ],
};

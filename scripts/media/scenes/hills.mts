/*
 * Draws landscapes for a width and height given by the caller and returns their SVG parts from
 * back to front. Most places are fractions of that size, while many object sizes are fixed, so a
 * picture's proportions shift with the format. `rolling` and `mound` give a function from x to the
 * height of the land; `ground` paints it, and the pictures call the same function to set houses,
 * trees and people on the slope. The sunrise is also exported with settings for its progress, and
 * the entry here uses one fixed moment of it.
 */
import {
  birds,
  cloud,
  cypress,
  ground,
  leaf,
  meadow,
  mound,
  rolling,
  sheep,
  sky,
  streaks,
  sun,
  tree,
  wheat,
} from '../nature.mts';
import {
  at,
  chance,
  down,
  faint,
  mirrored,
  oval,
  path,
  rect,
  stroke,
  times,
  turned,
} from '../shapes.mts';
import { church, figure, grapes, house } from '../things.mts';

/** Pictures of hills, fields and skies. */
export const hills = {
  'sunrise-hills': (w: number, h: number) => sunrise(w, h, 0.52),

  'church-on-hill': (w: number, h: number) => {
    // This line of the hill is used for painting it and for placing the church, the cypresses and
    // the top of the path. A change to its shape therefore carries them along.
    const hill = mound(w * 0.55, h * 0.72, h * 0.22, w * 0.42);
    const near = rolling(w, h * 0.8, 40, 4);
    // The offsets of 6 and 8 push feet slightly below the hill's line, as y grows downwards, so
    // nothing floats on a slope. The path starts between 0.54 and 0.57 of the width, on both sides
    // of the church at 0.56. The near ground follows it and can cover its lower end.
    return [
      sky(w, h, '#5fa3ad', '#a9d1c4', '#fbe9c2'),
      sun(w * 0.2, h * 0.2, 44),
      at(w * 0.8, h * 0.22, 1.3, cloud('#fff8e9')),
      at(w * 0.28, h * 0.36, 0.9, cloud('#fff8e9cc')),
      ground(w, h, rolling(w, h * 0.64, 70, 2), '#8db593'),
      ground(w, h, hill, down('#b9c46a', '#6f9a56')),
      at(w * 0.56, hill(w * 0.56) + 8, 1.25, church('#fff6e2', '#b5523b')),
      ...[0.28, 0.33, 0.78, 0.84].map((x, i) =>
        at(w * x, hill(w * x) + 6, 0.8 + (i % 2) * 0.25, cypress('#3c6b52')),
      ),
      path(
        `M${w * 0.54} ${hill(w * 0.54) + 8} C${w * 0.7} ${h * 0.66} ${w * 0.3} ${h * 0.74} ${w * 0.42} ${h * 0.86} L${w * 0.56} ${h * 0.86} C${w * 0.42} ${h * 0.75} ${w * 0.78} ${h * 0.66} ${w * 0.57} ${hill(w * 0.57) + 8}Z`,
        '#f3dba6',
      ),
      ground(w, h, near, down('#4f8552', '#2f5f49')),
      meadow(w, h, 130, '#2b5844', ['#f4705c', '#fff3da', '#f3b33f']),
    ];
  },

  'wheat-field': (w: number, h: number) => {
    // Each stalk draws from `next` four times, in the order x, y, angle and height. An added,
    // removed or reordered call would shift the values of the stalks after it.
    const next = chance(4);
    const field = rolling(w, h * 0.54, 30, 7);
    // The house and trees come before the field, which covers the 6 units by which they reach
    // below its line. The stalks start below the bottom edge, so their feet stay out of sight. The
    // remainder wraps them into the width: with w = 900 and i = 20, the base place is 1220 % 900 =
    // 320.
    return [
      sky(w, h, '#7db7bf', '#cfe0c4', '#ffeec0'),
      sun(w * 0.76, h * 0.2, 46),
      at(w * 0.24, h * 0.2, 1.1, cloud('#fffaf0')),
      at(w * 0.52, h * 0.3, 0.6, cloud('#fffaf0bb')),
      ground(w, h, rolling(w, h * 0.5, 50, 3), '#7ca287'),
      at(w * 0.2, field(w * 0.2) + 6, 1.1, house('#f6e6c8', '#a8463a')),
      at(w * 0.29, field(w * 0.29) + 6, 1.2, tree('#5c8a5a')),
      at(w * 0.11, field(w * 0.11) + 6, 1, tree('#6d9a60')),
      ground(w, h, field, down('#f2c964', '#d4952f')),
      times(70, (i) =>
        at(
          (i * 61 + next() * 30) % w,
          h + 60 - next() * 20,
          1,
          turned(-10 + next() * 20, wheat(190 + next() * 130, i % 3 ? '#e0a63c' : '#f0bd55')),
        ),
      ),
    ];
  },

  // The rings are 18 thick but only 17 apart, so neighbours overlap by 1 and no sky shows between
  // them. Their radii, from 380 down to 295, do not follow the picture's size. The lands are
  // painted later and turn the full circles into an arch. The rain is spread by remainders, so it
  // falls in the same places on each call.
  rainbow: (w: number, h: number) => {
    const land = rolling(w, h * 0.68, 50, 10);
    return [
      sky(w, h, '#7f9fb8', '#b9d3d0', '#fdeccb'),
      ...['#d95f52', '#ee9452', '#f7cf62', '#8fbf7a', '#5f9fc0', '#7f70ab'].map((colour, i) =>
        faint(
          0.8,
          `<circle cx="${w * 0.52}" cy="${h * 0.78}" r="${380 - i * 17}" fill="none" stroke="${colour}" stroke-width="18"/>`,
        ),
      ),
      at(w * 0.14, h * 0.24, 1.4, cloud('#f3f2ee')),
      at(w * 0.86, h * 0.3, 1.2, cloud('#f3f2ee')),
      times(22, (i) =>
        stroke(`M${30 + ((i * 43) % 230)} ${h * 0.27 + ((i * 37) % 130)} l-7 24`, '#ffffffaa', 3),
      ),
      ground(w, h, rolling(w, h * 0.62, 70, 2), '#8fb58a'),
      ground(w, h, land, '#6ea06b'),
      at(w * 0.6, land(w * 0.6) + 4, 0.8, house('#fff0d4', '#b5523b')),
      at(w * 0.68, land(w * 0.68) + 4, 0.65, house('#f6d7a0', '#8c4238')),
      ...[0.12, 0.2, 0.52, 0.76, 0.9].map((x, i) =>
        at(w * x, land(w * x) + 6, 0.9 + (i % 3) * 0.3, tree(i % 2 ? '#4f8757' : '#6b9c4f')),
      ),
      ground(w, h, rolling(w, h * 0.84, 40, 5), down('#5a9159', '#376b4d')),
      meadow(w, h, 90, '#2f6046', ['#fff3da', '#f4705c', '#f6cf5e', '#c78fc0'], 3),
    ];
  },

  // Each row holds x and y as fractions and then the scale, which is larger for the nearer
  // animals. The list runs roughly from back to front, so a new sheep belongs where its y fits.
  // The shadow stays outside the mirroring and falls the same way for both directions.
  sheep: (w: number, h: number) => {
    const land = rolling(w, h * 0.66, 60, 19);
    return [
      sky(w, h, '#f6c28b', '#fbe2b4', '#fff3d6'),
      sun(w * 0.82, h * 0.22, 44),
      ground(w, h, rolling(w, h * 0.46, 90, 13), '#c3c98d'),
      ground(w, h, rolling(w, h * 0.56, 60, 22), '#a2b873'),
      ground(w, h, land, down('#88a85c', '#56834f')),
      at(w * 0.14, land(w * 0.14) + 12, 3, tree('#5f8a4c')),
      at(
        w * 0.3,
        h * 0.83,
        2,
        figure('#b8623f', '#4a2f2a', '#b97c50'),
        stroke('M26 0 V-96 a10 10 0 0 1 18 4', '#6b4433', 4),
        path('M-22 -94 Q0 -108 22 -94 Q0 -90 -22 -94Z M-12 -97 Q0 -114 12 -97Z', '#e8c274'),
      ),
      ...[
        [0.46, 0.72, 0.9],
        [0.56, 0.69, 0.8],
        [0.87, 0.72, 0.9],
        [0.7, 0.77, 1.3],
        [0.5, 0.87, 1.6],
        [0.84, 0.9, 1.8],
        [0.66, 0.97, 1.7],
      ].map(([x, y, s], i) =>
        at(
          w * x,
          h * y,
          s,
          oval(2, 0, 30, 5, '#2f553f44'),
          i % 3 === 1 ? mirrored(sheep()) : sheep(i === 4 ? '#e2cdb2' : undefined),
        ),
      ),
      meadow(w, h, 40, '#3f6d45', ['#fff3da'], 4),
    ];
  },

  // The soil starts at 0.46 of the height and is drawn after the farm at 0.47, so it covers the
  // lowest strip of the buildings. The rows of vines then lie on the soil, and the near branch
  // comes last, over the whole view.
  vineyard: (w: number, h: number) => {
    const leafColours = ['#7fa04f', '#5f8a45', '#98b260'];
    return [
      sky(w, h, '#f2b27a', '#fad8a0', '#fff1d0'),
      ground(w, h, rolling(w, h * 0.36, 70, 8), '#b99a8c'),
      ground(w, h, rolling(w, h * 0.44, 60, 15), '#93a070'),
      at(
        w * 0.66,
        h * 0.47,
        1,
        house('#f8e6c6', '#b5523b'),
        at(56, 0, 0.8, house('#f1d3a4', '#a8463a')),
        at(-60, 0, 1, cypress('#47694a')),
        at(110, 0, 0.9, cypress('#47694a')),
      ),
      rect(0, h * 0.46, w, h, down('#d9a765', '#a86c40')),
      times(9, (i) => {
        // Rows stand 34 apart at the far end and 270 at the near end, and widen from 12 to 140,
        // which makes them seem to meet in the distance. With w = 900, row 0 runs from 314 to -630
        // and row 4 straight down at 450. The light strips use `i - 3.5` with the same two
        // spacings and so lie midway between rows; change both together.
        const far = w * 0.5 + (i - 4) * 34;
        const near = w * 0.5 + (i - 4) * 270;
        return path(
          `M${far - 6} ${h * 0.46} L${far + 6} ${h * 0.46} L${near + 70} ${h} L${near - 70} ${h}Z`,
          down('#7f9a5c', '#3f6b3f'),
        );
      }),
      times(8, (i) =>
        stroke(
          `M${w * 0.5 + (i - 3.5) * 34} ${h * 0.47} L${w * 0.5 + (i - 3.5) * 270} ${h}`,
          '#f4cf9333',
          8,
        ),
      ),
      at(
        w * 0.2,
        h * 0.5,
        1.5,
        stroke('M-220 -90 Q-40 -150 190 -110', '#6b4433', 12),
        stroke('M40 -120 Q26 -60 30 0', '#6b7f44', 6),
        grapes('#6b3f73'),
        ...[
          [-70, -92, -20, 80],
          [-16, -100, 160, 74],
          [60, -104, 20, 86],
          [110, -100, 190, 66],
        ].map(([x, y, a, s], i) => at(x, y, 1, turned(a, vineLeaf(s, leafColours[i % 3])))),
      ),
    ];
  },

  // The scales from 1.75 down to 0.45 give the depth. The stripe colours read the same from both
  // ends, so the balloons look alike on either side.
  balloons: (w: number, h: number) => [
    sky(w, h, '#6fa9b8', '#b8d6c8', '#ffe9bd'),
    at(w * 0.82, h * 0.5, 1.1, cloud('#fffaf0dd')),
    at(w * 0.16, h * 0.14, 0.9, cloud('#fffaf0dd')),
    at(w * 0.6, h * 0.08, 0.6, cloud('#fffaf0aa')),
    at(w * 0.36, h * 0.34, 1.75, balloon(['#d9553f', '#f7d27a', '#fff3dc', '#f7d27a', '#d9553f'])),
    at(w * 0.78, h * 0.24, 0.95, balloon(['#3f7f86', '#f2ead2', '#e8954e', '#f2ead2', '#3f7f86'])),
    at(w * 0.7, h * 0.57, 0.75, balloon(['#8a4a72', '#eaa0a0', '#fbe3c4', '#eaa0a0', '#8a4a72'])),
    at(w * 0.12, h * 0.56, 0.45, balloon(['#e8954e', '#fbe3c4', '#b8453b', '#fbe3c4', '#e8954e'])),
    ground(w, h, rolling(w, h * 0.78, 60, 4), '#9dbb8c'),
    ground(w, h, rolling(w, h * 0.84, 70, 16), '#6f9c6c'),
    times(12, (i) =>
      at(
        (i * 67) % w,
        h * 0.88 + ((i * 29) % 30),
        0.6 + (i % 3) * 0.15,
        tree(i % 2 ? '#47795a' : '#588a56'),
      ),
    ),
    ground(w, h, rolling(w, h * 0.94, 30, 6), '#3c6b52'),
  ],

  // The string starts near the raised hand, which lies 32 * 1.6, about 51, to the right of the
  // figure's origin and about 122 above it. Its start is written separately, so moving or scaling
  // the figure means adjusting the string as well. The other end lies under the kite, which is
  // drawn later and hides it. Two opposite quarters in yellow over the red diamond make the
  // pattern.
  kite: (w: number, h: number) => {
    const hill = mound(w * 0.26, h * 0.86, h * 0.14, w * 0.4);
    return [
      sky(w, h, '#5fa8b5', '#aed6cb', '#fff0c8'),
      at(w * 0.2, h * 0.2, 1.1, cloud('#fffaf0')),
      at(w * 0.74, h * 0.5, 1.3, cloud('#fffaf0cc')),
      ground(w, h, rolling(w, h * 0.8, 60, 3), '#a8c488'),
      ground(w, h, hill, down('#7fae63', '#4a8156')),
      stroke(
        `M${w * 0.31} ${hill(w * 0.27) - 110} Q${w * 0.52} ${h * 0.56} ${w * 0.66} ${h * 0.28}`,
        '#fffaf0',
        2.5,
      ),
      at(
        w * 0.68,
        h * 0.2,
        1.4,
        turned(
          24,
          path('M0 -92 L62 0 L0 104 L-62 0Z', '#e2574c'),
          path('M0 -92 L62 0 L0 0Z M0 104 L-62 0 L0 0Z', '#f6c453'),
          stroke('M0 -92 V104 M-62 0 H62', '#fff3dc', 3),
          stroke('M0 104 q34 40 0 80 q-34 40 0 80', '#fff3dc', 3),
          ...[140, 196, 250].map((y, i) =>
            at(
              i % 2 ? -14 : 14,
              y,
              1,
              path('M0 0 L-18 -11 V11Z M0 0 L18 -11 V11Z', ['#3f7f86', '#f08c3a', '#b8453b'][i]),
            ),
          ),
        ),
      ),
      at(
        w * 0.26,
        hill(w * 0.26) + 4,
        1.6,
        figure('#f2b33d', '#5a2f24', '#b97c50', '#3f6690'),
        stroke('M18 -64 L32 -76', '#f2b33d', 8),
      ),
      meadow(w, h, 70, '#3c7050', ['#fff3da', '#f4705c'], 12),
    ];
  },
};

/**
 * Morning over hills. `height` is the sun's place between the top and the foot of the picture,
 * `drift` how far birds and clouds have moved, `night` how much of the night is left.
 */
export function sunrise(w: number, h: number, height: number, drift = 0, night = 0): string[] {
  // The shorter side sets the size of the sun and the two trees, so they keep their proportion in
  // wide and tall pictures.
  const size = Math.min(w, h);
  // Five ridges from far to near, each darker and lower: they start at 0.6 of the height and go
  // down by 0.085 to 0.94. The last number differs for each, which gives them different outlines.
  const ridges = ['#eda57c', '#d07f66', '#a15d60', '#6d4459', '#42304b'].map((tone, i) => ({
    tone,
    land: rolling(w, h * (0.6 + i * 0.085), h * (0.1 + i * 0.012), 40 + i),
  }));
  // The night sky lies over the day sky with `night` as its opacity, but below the sun, which
  // keeps its brightness. A second veil from the farthest ridge's line downwards darkens the land
  // at 0.6 of that strength. Birds move by the full `drift` and rise by a fifth of it, while the
  // streaks move by 0.3: a drift of 100 gives 100, 20 and 30. The two trees come after the veil
  // and stay dark regardless.
  return [
    sky(w, h, '#f4a261', '#f9c784', '#ffe8b8', '#fff3d6'),
    faint(night, sky(w, h, '#2c2858', '#7d4a78', '#f08e6c', '#ffc98a')),
    sun(w * 0.62, h * height, size * 0.11, '#fffbe8'),
    at(drift * 0.3, 0, 1, streaks(w, h * 0.12, h * 0.28, '#fff4d688', 4)),
    birds(w * 0.24 + drift, h * 0.26 - drift * 0.2, w / 900 + 0.2, '#8f5a5f'),
    ...ridges.map(({ tone, land }) => ground(w, h, land, tone)),
    faint(night * 0.6, ground(w, h, ridges[0].land, '#3b2358')),
    ...[
      [0.16, 0.93, 300],
      [0.25, 0.96, 460],
    ].map(([x, y, small]) => at(w * x, h * y, size / small, tree('#33263f', '#33263f', '#33263f'))),
  ];
}

/** Five stripes of cloth over a basket; about 130 wide, its middle at (0, 0). */
const balloon = (stripes: string[]) =>
  stripes
    .map((colour, i) => {
      // The right edge of stripe `i`; the left one is 26 less and is also the right edge of the
      // next stripe, so no gap opens. The edges run 66, 40, 14, -12, -38 and -64, which means the
      // first colour is on the right. Start and step suit five stripes; a sixth would stick out on
      // the left.
      const rim = 66 - i * 26;
      return path(
        `M0 -76 C${rim * 1.4} -76 ${rim * 1.3} 10 ${rim * 0.32} 62 H${(rim - 26) * 0.32} C${(rim - 26) * 1.3} 10 ${(rim - 26) * 1.4} -76 0 -76Z`,
        colour,
      );
    })
    .join('') +
  stroke('M-18 62 L-12 92 M18 62 L12 92', '#6b4433', 2) +
  rect(-14, 90, 28, 20, '#8d5a3b', 4);

/**
 * Five simple leaves fanned out from one point make the lobes, and the outer ones are shorter: for
 * size 80 they measure about 55, 67, 80, 67 and 55. The pale vein is drawn last and ends at 0.8 of
 * the size, within the middle lobe.
 */
const vineLeaf = (size: number, colour: string) =>
  [-70, -35, 0, 35, 70]
    .map((angle) => turned(angle, leaf(size * (1 - Math.abs(angle) / 220), colour)))
    .join('') + stroke(`M0 6 V${-size * 0.8}`, '#ffffff44', 2);

/*
 * Builds the SVG fragments for outdoor news pictures on a canvas 900 wide and 540 high. Each entry
 * returns strings from back to front, starting with the sky and going on to ground or water, then
 * the main subject. A part hides what comes before it, so the order also decides which feet and
 * lower edges vanish behind a nearer layer. Local frames made by `at` can be nested, and their
 * scales multiply. Helpers for shadows, seated people and vegetables are shared between or within
 * pictures and keep no state.
 */
import {
  birds,
  cloud,
  flower,
  ground,
  leaf,
  meadow,
  mound,
  palm,
  rolling,
  shimmer,
  sky,
  sun,
  tree,
  water,
} from '../nature.mts';
import { at, disc, down, mirrored, oval, path, rect, stroke, times, turned } from '../shapes.mts';
import { church, figure, house } from '../things.mts';

/**
 * Sky, ground and water follow this size, but people, vehicles and buildings have fixed places, so
 * a new size would need new coordinates too.
 */
const W = 900;
const H = 540;

/**
 * The shadow's height follows its width: half a width of 290 gives half a height of about 41. It
 * takes the coordinates of the frame it is called in, so inside an `at` it moves and scales with
 * the object.
 */
const shade = (x: number, y: number, half: number) => oval(x, y, half, half / 7, '#1f2a3344');

/** Pictures of news that happen outside. */
export const outdoors = {
  // The shimmer uses the sun's x of 690, so the two must move together. In the ferry's frame the
  // cabin ends at -38, a little under the deck edge at -40, and the wheelhouse and funnel end at
  // -90, under the cabin roof at -92; the overlaps leave no gaps. The passengers are scaled twice,
  // for example 0.46 * 1.5 = 0.69.
  ferry: () => [
    sky(W, H, '#f2a277', '#fbd29b', '#fff0cf'),
    sun(690, 214, 46),
    at(200, 120, 1.1, cloud('#fff6e4bb')),
    at(470, 80, 0.7, cloud('#fff6e4aa')),
    ground(W, H, rolling(W, 262, 60, 8), '#9a9a8a'),
    ground(W, H, mound(120, 292, 70, 200), '#6f8a74'),
    at(86, 226, 0.7, church('#fff0d6', '#a8463a')),
    ...[150, 196, 238].map((x, i) =>
      at(x, 246 + i * 12, 0.6, house('#f6dfb8', i % 2 ? '#8c4238' : '#b5523b')),
    ),
    water(W, 290, 250, ['#d99a78', '#5f8a94', '#2f5f74'], '#ffe6b8', 5),
    shimmer(690, 292, 210, 130, '#fff0c4'),
    at(
      450,
      424,
      1.5,
      oval(0, 12, 214, 12, '#17384a55'),
      path('M-206 -40 H206 L176 14 H-176Z', '#f7efe0'),
      path('M-196 -12 H196 L178 14 H-178Z', '#b8453b'),
      rect(-150, -92, 250, 54, '#fffaf0', 6),
      times(7, (i) => rect(-140 + i * 34, -80, 24, 22, '#5f9aa8', 3)),
      rect(-60, -134, 96, 44, '#fffaf0', 6),
      rect(-52, -126, 80, 20, '#2f6470', 3),
      rect(56, -132, 30, 42, '#b8453b', 3),
      rect(56, -122, 30, 9, '#fffaf0'),
      stroke(
        'M-196 -42 V-66 H-152 M196 -42 V-66 H100 M124 -66 V-42 M150 -66 V-42 M174 -66 V-42',
        '#5d4a4a',
        3,
      ),
      at(140, -40, 0.46, figure('#3f7f86', '#3a2a2a', '#c98a5f')),
      at(166, -40, 0.42, figure('#e0a13a', '#6b4433', '#f0c8a4')),
    ),
    birds(590, 120, 1, '#7a4f4a'),
  ],

  // Heads are drawn after the windows and centred in them: the first window runs from -246 to
  // -168, and its head stands at -206. Their origin is the window's lower edge at -108, so they
  // seem to look over the sill. The wheels reach 38 - 16 = 22 below the bus's origin, which is y =
  // 470 on the road.
  bus: () => [
    sky(W, H, '#8cc3c9', '#cfe3cf', '#fff0cf'),
    sun(150, 110, 40),
    at(640, 110, 1.3, cloud('#fffaf0')),
    at(360, 76, 0.8, cloud('#fffaf0cc')),
    ground(W, H, rolling(W, 270, 70, 12), '#9dbb8a'),
    ground(W, H, rolling(W, 330, 50, 21), '#7fa468'),
    ...[60, 820, 874].map((x, i) =>
      at(x, 372, 1.6 + (i % 2) * 0.5, tree(i % 2 ? '#5c8a5a' : '#4f7f52')),
    ),
    rect(0, 396, W, 144, down('#8b8f92', '#6d7276')),
    rect(0, 388, W, 14, '#d9cfb8'),
    times(7, (i) => rect(20 + i * 136, 470, 76, 9, '#f6ecd2', 4)),
    shade(400, 456, 290),
    at(
      400,
      448,
      1,
      rect(-270, -206, 540, 184, '#e2574c', 30),
      rect(-270, -96, 540, 30, '#fff3da'),
      ...[-246, -156, -66, 24].map((x) => rect(x, -182, 78, 74, down('#cfe9ea', '#8fbcc4'), 10)),
      rect(122, -182, 54, 152, down('#cfe9ea', '#8fbcc4'), 8),
      stroke('M149 -180 V-32', '#a83a34', 5),
      rect(192, -182, 78, 92, down('#e2f2f0', '#9cc8cc'), 12),
      at(-206, -108, 0.62, disc(0, -34, 24, '#6b4433'), disc(0, -24, 18, '#f0c8a4')),
      at(-26, -108, 0.62, disc(0, -34, 25, '#e8e2da'), disc(0, -24, 18, '#c98a5f')),
      at(232, -92, 0.66, disc(0, -38, 24, '#2f3f5a'), disc(0, -26, 18, '#e0b088')),
      disc(256, -50, 11, '#fff0b0'),
      ...[-164, 168].map((x) => disc(x, -16, 38, '#3b3340') + disc(x, -16, 17, '#d6d2cc')),
    ),
    at(
      760,
      404,
      1,
      stroke('M0 0 V-190', '#5d5560', 8),
      disc(0, -206, 36, '#3f7f86'),
      disc(0, -206, 27, '#fffaf0'),
      rect(-14, -220, 28, 20, '#3f7f86', 5),
      disc(-8, -196, 5, '#3f7f86'),
      disc(8, -196, 5, '#3f7f86'),
    ),
    at(810, 418, 1.35, figure('#8a5a8c', '#e8e2da', '#f0c8a4', '#5d4a5c')),
  ],

  // The hands point up from (0, 0) and run a little past it, so that they turn about the hub,
  // which is drawn last to cover the joint. The two angles belong together: 345 is 11.5 steps of
  // 30, half way between two hour marks, and 180 puts the long hand at half past. Changing one
  // alone would give an impossible time.
  clock: () => [
    sky(W, H, '#8cc3c9', '#dcebd2', '#fff0cf'),
    at(150, 120, 1.2, cloud('#fffaf0')),
    at(760, 84, 0.9, cloud('#fffaf0cc')),
    ground(W, H, rolling(W, 430, 40, 9), '#9dbb8a'),
    ...[70, 190, 720, 836].map((x, i) =>
      at(x, 540, 1.9, house(i % 2 ? '#f6dfb8' : '#fff3da', i % 3 ? '#b5523b' : '#8c4238')),
    ),
    rect(290, 130, 320, 410, down('#e2b98a', '#c48f62')),
    times(5, (i) => rect(290, 420 + i * 26, 320, 3, '#a8724a66')),
    path('M262 134 L450 -40 L638 134Z', '#8c4238'),
    rect(272, 122, 356, 22, '#fff3da', 4),
    disc(450, 290, 138, '#6b4433'),
    disc(450, 290, 124, '#fffaf0'),
    times(12, (i) =>
      at(450, 290, 1, turned(i * 30, rect(-4, -114, 8, i % 3 ? 14 : 26, '#3b3340', 3))),
    ),
    at(450, 290, 1, turned(345, rect(-6, -68, 12, 78, '#3b3340', 6))),
    at(450, 290, 1, turned(180, rect(-4, -100, 8, 112, '#b8453b', 4))),
    disc(450, 290, 11, '#3b3340'),
    birds(700, 220, 1, '#3b3340'),
  ],

  // Each figure's seat lies 33 * 1.75, about 58, above y = 452, so at 394, just below the top of
  // the bench seat at 450 - 58 = 392. Changing the scale or the bench height breaks this contact.
  // The second figure is mirrored about its own x = 0 before it is placed, so the two face each
  // other. The fallen leaves are scattered by a remainder, which gives the same places on each
  // call.
  bench: () => [
    sky(W, H, '#f6c28b', '#fbe0b0', '#fff3d6'),
    sun(636, 168, 56),
    ground(W, H, rolling(W, 280, 70, 6), '#c9bd84'),
    ground(W, H, rolling(W, 322, 60, 15), '#a3ae6c'),
    ground(W, H, rolling(W, 372, 30, 3), down('#86a45c', '#4f7f52')),
    at(196, 420, 4.1, tree('#d98a3d', '#6b4433', '#ffe0a0')),
    ...[60, 118, 150, 250, 292, 340, 402].map((x, i) =>
      at(x, 420 + ((i * 37) % 70), 1, leaf(20, i % 2 ? '#e8a33d' : '#c9622f')),
    ),
    shade(520, 456, 250),
    at(
      520,
      450,
      1,
      ...[-190, 190].map((x) =>
        stroke(`M${x} 0 V-150 M${x} -66 h${x > 0 ? -36 : 36}`, '#4a3a38', 12),
      ),
      ...[-146, -116, -86].map((y) => rect(-222, y, 444, 20, '#b8743f', 6)),
      rect(-222, -58, 444, 22, '#d08a4c', 6),
      rect(-54, -138, 108, 30, '#f7dca0', 4),
      stroke('M-38 -127 H36 M-30 -118 H24', '#8a5730', 4),
    ),
    at(430, 452, 1.75, sitting('#3f7f86', '#e8e2da', '#f0c8a4')),
    at(610, 452, 1.75, mirrored(sitting('#c4574a', '#2a2024', '#a8683f'))),
    meadow(W, H, 56, '#3f6d45', ['#fff3da', '#f6cf5e'], 6),
  ],

  // The beds are drawn from the farthest to the nearest, so plants in front overlap the bed
  // behind. The gardener and the watering can follow and stand before the beds.
  allotment: () => [
    sky(W, H, '#7fbcc4', '#cbe3cf', '#fdf0cf'),
    at(210, 92, 1.1, cloud('#fffaf0')),
    at(610, 70, 0.8, cloud('#fffaf0cc')),
    ground(W, H, rolling(W, 216, 50, 17), '#9cbb8c'),
    ground(W, H, rolling(W, 262, 20, 2), down('#8fae62', '#6f9450')),
    at(
      744,
      330,
      1,
      shade(0, 4, 120),
      rect(-94, -124, 188, 124, '#5f8f94', 3),
      times(8, (i) => rect(-90 + i * 24, -124, 3, 124, '#3f6f7655')),
      path('M-112 -118 L0 -188 L112 -118Z', '#a8463a'),
      rect(-28, -84, 56, 84, '#f3d9a8', 3),
      stroke('M118 0 V-96 M108 -96 v-24 M118 -96 v-26 M128 -96 v-24 M108 -96 H128', '#6b4433', 5),
      stroke('M142 0 V-100', '#6b4433', 5),
      path('M130 -100 h24 v-26 q-12 -12 -24 0Z', '#8f969c'),
    ),
    ...[0, 1, 2, 3].map((row) => {
      // Beds come 62 apart, at 316, 378, 440 and 502. Their left edge moves out by 40 and their
      // lower right corner by 60 for each row, which makes nearer beds wider.
      const y = 316 + row * 62;
      // Plants grow from 0.8 to 1.58, and their spacing from 54 to 81, so that larger plants do
      // not crowd. In the last row they stand from -6 to 723, within the bed.
      const size = 0.8 + row * 0.26;
      return (
        path(
          `M${60 - row * 40} ${y + 26} L${90 - row * 40} ${y - 6} H${600 + row * 50} L${620 + row * 60} ${y + 26}Z`,
          '#7a4f3a',
        ) + times(10, (i) => at(96 - row * 34 + i * (54 + row * 9), y + 12, size, crop(row)))
      );
    }),
    at(
      668,
      486,
      1.9,
      figure('#e0a13a', '#4a2f2a', '#c98a5f', '#3f5a76'),
      path('M-24 -92 Q0 -104 24 -92 Q0 -88 -24 -92Z M-13 -94 Q0 -114 13 -94Z', '#f0d088'),
    ),
    at(
      748,
      506,
      1.3,
      path('M-30 -44 H22 L16 0 H-24Z', '#5f9aa8'),
      stroke('M20 -30 L52 -56 M-28 -40 q26 -40 48 0', '#5f9aa8', 6),
    ),
  ],

  // The trees have their feet at 258 and the pitch starts at 250, so the pitch, drawn later, hides
  // the feet. The net comes before the goal frame, whose thick posts cover the ends of the net's
  // lines. In the player rows the values are place, size, shirt, hair and skin; the types are
  // mixed, hence the conversions. Raised arms go under the figure so that the shirt covers the
  // shoulders.
  football: () => [
    sky(W, H, '#6fb0c4', '#bfe0d6', '#fbf0d0'),
    at(180, 92, 1.2, cloud('#fffaf0')),
    at(700, 64, 0.9, cloud('#fffaf0cc')),
    ...[30, 120, 214, 690, 780, 870].map((x, i) =>
      at(x, 258, 1.5 + (i % 3) * 0.3, tree(i % 2 ? '#5c8a5a' : '#4a7a56')),
    ),
    rect(0, 250, W, 290, '#7fae5a'),
    times(5, (i) => rect(0, 250 + i * 62, W, 31, '#8aba62')),
    stroke('M-10 292 H910 M180 292 L70 470 H830 L720 292', '#fffaf0', 6),
    at(
      450,
      292,
      1,
      times(12, (i) => stroke(`M${-176 + i * 32} -150 V-2`, '#ffffff88', 2)),
      times(5, (i) => stroke(`M-180 ${-130 + i * 30} H180`, '#ffffff88', 2)),
      stroke('M-184 0 V-156 H184 V0', '#ffffff', 10),
    ),
    ...[
      [250, 418, 1.7, '#e2574c', '#3a2a2a', '#c98a5f'],
      [352, 450, 1.9, '#f6c453', '#8a5730', '#f0c8a4'],
      [454, 432, 1.7, '#e2574c', '#2a2024', '#8a5238'],
      [552, 452, 1.9, '#f6c453', '#2a2024', '#a8683f'],
      [654, 420, 1.7, '#e2574c', '#d9a95c', '#f6d2b4'],
    ].map(([x, y, size, shirt, hair, skin]) =>
      at(
        Number(x),
        Number(y),
        Number(size),
        oval(0, 1, 22, 4, '#2f553f55'),
        stroke('M-13 -64 L-34 -76 M13 -64 L34 -76', String(skin), 6),
        figure(String(shirt), String(hair), String(skin), '#2f4a66'),
      ),
    ),
    at(
      420,
      494,
      1,
      oval(0, 22, 28, 6, '#2f553f55'),
      disc(0, 0, 24, '#ffffff'),
      disc(0, 0, 9, '#2f3440'),
      ...[0, 72, 144, 216, 288].map((angle) => {
        // `Math.sin` and `Math.cos` take radians, and the angles are written in degrees.
        const turn = (angle * Math.PI) / 180;
        // Sine for x and minus cosine for y put angle 0 at the top, since y grows downwards. At 72
        // degrees the patch lies at about (19, -6).
        return disc(Math.sin(turn) * 20, -Math.cos(turn) * 20, 5, '#2f3440');
      }),
    ),
  ],

  // The stream of water runs to -34, past the rim of the bucket at -40. The bucket is drawn next
  // and hides that end, and the light oval on the rim then shows the water's surface. The two
  // smaller figures stand slightly lower than the large one, so their size does not come from
  // distance.
  well: () => [
    sky(W, H, '#6fb4c0', '#f3d9a4', '#fbe3b4'),
    sun(160, 120, 52),
    ground(W, H, rolling(W, 274, 60, 4), '#dba96c'),
    ground(W, H, rolling(W, 330, 40, 9), '#cf9458'),
    ...[700, 770, 838].map((x, i) =>
      at(
        x,
        338,
        1.1,
        rect(-38, -52, 76, 52, '#b8743f', 4),
        path('M-54 -48 L0 -98 L54 -48Z', i % 2 ? '#e0b56a' : '#d0a050'),
        rect(-9, -32, 18, 32, '#5d3c2f'),
      ),
    ),
    at(76, 372, 2.3, palm('#5f8f4f')),
    ground(W, H, rolling(W, 396, 20, 12), down('#e0a766', '#b8743f')),
    oval(420, 472, 180, 24, '#8a5a3a66'),
    at(
      420,
      470,
      1.25,
      rect(-96, -26, 192, 26, '#c9c2b4', 6),
      rect(-22, -150, 44, 126, '#3f7f86', 8),
      oval(0, -150, 22, 8, '#6fb0ac'),
      stroke('M0 -158 V-186 L-104 -206', '#2f5f66', 12),
      stroke('M20 -104 H66 V-90', '#2f5f66', 14),
      stroke('M66 -80 V-34', '#c8ecf0', 12),
      path('M42 -40 H92 L84 0 H50Z', '#f6c453'),
      oval(67, -40, 25, 6, '#8fd0d6'),
    ),
    at(262, 474, 2, figure('#c4574a', '#1f1a1c', '#7a4a32', '#e0a13a')),
    at(588, 480, 1.5, figure('#5f8fc0', '#1f1a1c', '#8a5238', '#3b3342')),
    at(648, 486, 1.3, figure('#f6c453', '#1f1a1c', '#7a4a32', '#8a3f5c')),
    ...[524, 700, 742].map((x, i) =>
      at(
        x,
        496 + i * 6,
        1,
        path('M-18 -34 H18 L22 0 H-22Z', i % 2 ? '#e2574c' : '#5f9aa8'),
        stroke('M-14 -34 q14 -22 28 0', '#4a3a38', 4),
      ),
    ),
  ],
};

/** Somebody on a bench: the seat lies 33 above (0, 0), the feet on it. */
const sitting = (cloth: string, hair: string, skin: string) =>
  stroke('M0 -36 H24 V-4', '#3b3342', 9) +
  path('M-13 -76 C-12 -84 12 -84 13 -76 L14 -32 H-14Z', cloth) +
  stroke('M8 -70 L24 -50 L34 -60', cloth, 7) +
  disc(36, -62, 4, skin) +
  rect(-4, -90, 8, 10, skin) +
  disc(2, -98, 11.5, skin) +
  path('M-11 -96 a13 13 0 0 1 25 -5 q-12 -4 -17 4 q-2 8 -8 1Z', hair);

/** Cabbages, carrots, marigolds or beans. */
function crop(row: number): string {
  // The row number alone chooses the plant, and the foot of each lies near (0, 0), so that `at`
  // can set it on the soil.
  if (row === 0) return disc(0, -8, 14, '#a8c878') + disc(0, -8, 8, '#c9dc9a');
  if (row === 2) return stroke('M0 0 V-18', '#4f7f52', 4) + flower(0, -22, 7, '#f08c3a');
  // Rows 1 and 3 share these three leaves. For x = -30 the leaf bends through -10 and ends at
  // about -19, so the outer ones lean away from the middle one.
  const leaves = [-30, 0, 30].map((x) => stroke(`M0 0 Q${x / 3} -16 ${x / 1.6} -28`, '#4f7f52', 5));
  // The disc follows the leaves and lies over them: at soil level for row 1, among the leaves for
  // any other number that gets this far, so a fifth row would repeat this last plant.
  return leaves.join('') + (row === 1 ? disc(0, 1, 6, '#e8833a') : disc(8, -18, 4, '#d9433b'));
}

/*
 * Builds one 960 by 540 picture for a film name by layering SVG fragments. The small helpers at
 * the top turn sizes and colours into fragment strings, and the table of drawings combines them
 * with the imported scenery and objects into one list per film. That table is filled once, when
 * the module loads, so the helpers and the two size constants have to be defined above it. A
 * lookup then spreads the chosen list into picture. The lists run from back to front, since SVG
 * paints later shapes over earlier ones.
 */
import type { FilmName } from '../../server/media/index.ts';
import {
  birds,
  cloud,
  ground,
  meadow,
  mound,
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
  wheat,
} from './nature.mts';
import {
  across,
  at,
  chance,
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
import {
  arch,
  boat,
  candle,
  church,
  cross,
  figure,
  flame,
  house,
  lighthouse,
  loaf,
  mug,
  skyline,
} from './things.mts';

/**
 * Changing this stretches only what is computed from it, such as skies and floors. Most objects
 * stand at plain numbers such as 480, half of 960, and would stay where they are, so a new width
 * means placing the scenes again.
 */
const W = 960;
/**
 * Y grows downwards, so 540 is the bottom edge. Many bands spell out a top and a height that add
 * up to it, such as 380 + 160 in letters, 316 + 224 in harvest and 496 + 44 in bakery. A larger
 * value here would leave an empty strip below those.
 */
const H = 540;

/** A person against the light. */
const shadow = (colour = '#1a1626') => figure(colour, colour, colour, colour);

/**
 * Returns the drops as one string, ready to be an entry in a film's list. The films that use it
 * put it last, so the rain falls in front of the people as well as the scenery. The colours passed
 * in carry an alpha pair at the end: 33 is 20 percent and 66 is 40 percent, which lets the scene
 * show through the strokes.
 */
const fallingRain = (count: number, colour: string) => {
  // Created inside the function, so each shower starts its own sequence from 31 instead of
  // continuing one held at module level.
  const next = chance(31);
  return times(count, () => {
    // Each drop draws three numbers in a fixed order: x, y, then length. Swapping or adding a draw
    // changes every drop after it. The factor 1.1 lets x go past the right edge, up to 1056 when
    // next gives 1, because drops slant 9 to the left: one that starts at 965 ends at 956, inside
    // the picture.
    const [x, y] = [next() * W * 1.1, next() * H];
    return stroke(`M${x} ${y} l-9 ${26 + next() * 22}`, colour, 2);
  });
};

/**
 * The spokes are full diameters, so eight of them at steps of 22.5 degrees, from 0 to 157.5, look
 * like sixteen; a ninth at 180 would fall on the first. Each is turned around (0, 0) before at
 * moves it to the hub, since turning after the move would swing it around the wrong point. The
 * spokes end at 44, within the rim's band from 43 to 49, and the hub disc goes on last to cover
 * their crossing.
 */
const wheel = (x: number) =>
  `<circle cx="${x}" cy="0" r="46" fill="none" stroke="#20182a" stroke-width="6"/>` +
  times(8, (i) => at(x, 0, 1, turned(i * 22.5, stroke('M0 -44 V44', '#20182a88', 1.6)))) +
  disc(x, 0, 6, '#20182a');

/**
 * The paper is centred on (0, 0), so it can be turned about its middle. Line widths cycle through
 * 150, 136 and 122, and the last one is cut to 70 like the end of a paragraph: letter(4) gives
 * 150, 136, 122, 70. Six lines is the most that fits, because the sixth sits at y 53 and ends at
 * 58 while the paper ends at 64; a seventh would start at 72, below the sheet.
 */
const letter = (lines: number) =>
  rect(-96, -64, 192, 128, '#fff4dc', 4) +
  times(lines, (i) =>
    rect(-76, -42 + i * 19, i === lines - 1 ? 70 : 150 - (i % 3) * 14, 5, '#6b5a7a99', 2),
  );

/**
 * The middle of the base is (0, 0), so scaling leaves the tent standing on the same ground line.
 * At (210, 458) with size 1.3 the base runs from about 90 to 330 and the tip reaches y 333. The
 * lit opening shares the tip and is painted second, over the cloth; its foot runs from -34 to 22,
 * off centre, which makes the tent look turned.
 */
const tent = (cloth: string, lit: string) =>
  path('M-92 0 L0 -96 L92 0Z', cloth) + path('M-34 0 L0 -96 L22 0Z', lit);

/**
 * The point (x, y) is the upper left corner. The right end lies 46 higher and is 14 thick instead
 * of 18, so the table seems to run away from the viewer. With (130, 470, 760) the top edge goes
 * from (130, 470) to (890, 424). The rise doesn't depend on length, so a shorter table looks
 * steeper.
 */
const table = (x: number, y: number, length: number) =>
  path(`M${x} ${y} L${x + length} ${y - 46} L${x + length} ${y - 32} L${x} ${y + 18}Z`, '#fff0d8');

/**
 * The Record type makes the compiler demand a list for each film name and refuse unknown ones.
 * Within a list, order is depth: a glow comes before the flame or boat it surrounds, and the front
 * row of the choir follows the back row. Mapped arrays need the spread to stay flat, while times
 * already gives a single string. Distance comes from the index: in harvest person 0 stands at
 * (190, 462) with size 1.55, and person 6 at (814, 420) with size 1.13. Colours picked with a
 * remainder repeat when the people outnumber them.
 */
const drawings: Record<FilmName, string[]> = {
  ferry: [
    sky(W, 320, '#0f1a3c', '#3b3a6e', '#c9746a'),
    stars(W, 200, 70, 4),
    skyline(W, 312, 80, '#1c1f42', '#ffcf7d', 8),
    water(W, 310, 230, ['#b0686a', '#39386a', '#10183a'], '#ffcf9a', 3),
    ...[90, 230, 690, 830, 900].map((x, i) =>
      at(x, 330 + (i % 2) * 14, 0.5, glow(0, -40, 80, '#ffc66b'), boat('#1b1836', '#ffc66b')),
    ),
    at(
      470,
      410,
      1,
      glow(-10, -90, 260, '#ffd68c', '99'),
      path('M-230 -34 H240 L196 34 Q0 52 -190 34Z', '#14122b'),
      rect(-150, -104, 290, 72, '#f4e4c8', 6),
      rect(-90, -160, 170, 58, '#e2553f', 6),
      times(6, (i) => rect(-134 + i * 46, -88, 28, 30, '#ffd984', 4)),
      rect(20, -216, 34, 58, '#23203f', 3),
      stroke('M-230 -36 H240', '#e2553f', 8),
      at(-196, -36, 0.62, shadow()),
    ),
    shimmer(460, 444, 90, 260, '#ffd68c'),
  ],

  bakery: [
    rect(0, 0, W, H, down('#141a36', '#26294b')),
    ...[60, 800].map((x) => rect(x, 40, 120, 500, '#1b2040')),
    rect(200, 60, 560, 480, '#7b3b34'),
    rect(200, 60, 560, 46, '#57282a'),
    times(7, (i) =>
      path(`M${200 + i * 80} 106 h80 v36 a40 26 0 0 1 -80 0Z`, i % 2 ? '#f7e6c6' : '#d5503f'),
    ),
    glow(430, 330, 420, '#ffb95c', 'bb'),
    rect(240, 190, 330, 230, down('#ffe7a8', '#f6a94f'), 6),
    rect(232, 410, 346, 16, '#4b2328'),
    at(310, 412, 0.34, loaf()),
    at(418, 412, 0.4, loaf()),
    at(516, 412, 0.3, loaf()),
    times(3, (i) => rect(262, 232 + i * 46, 286, 6, '#a8593a')),
    times(9, (i) => oval(280 + (i % 9) * 30, 226 + (i % 3) * 46, 14, 9, '#c98040')),
    rect(618, 190, 108, 350, '#3d1d25', 4),
    rect(632, 206, 80, 130, '#ffcf7a', 4),
    rect(0, 496, W, 44, '#10142b'),
    path('M240 426 H578 L720 540 H130Z', '#ffb95c2e'),
    at(830, 508, 2, shadow('#0d1024')),
    at(788, 450, 0.16, loaf()),
  ],

  flood: [
    sky(W, 330, '#3d4a5e', '#7f8f9c', '#d6cdb8'),
    ...[150, 520, 830].map((x, i) => at(x, 90 + i * 22, 2, cloud('#5c6a7b'))),
    ground(W, 360, rolling(W, 290, 40, 8), '#6b7a7a'),
    at(590, 372, 1.55, church('#efe2cb', '#7a3f3c')),
    at(280, 368, 1.35, house('#d9c4a4', '#6a4a4a', '#3b4a5a')),
    at(800, 364, 1.1, house('#c9b08f', '#5c4450', '#3b4a5a')),
    at(130, 374, 1.5, tree('#4e6657')),
    water(W, 336, 204, ['#9a8f7c', '#5d6467', '#2c3742'], '#e9dcc0', 6),
    at(
      400,
      442,
      1.1,
      boat('#23303b', '#e2553f'),
      at(-26, -20, 0.72, shadow('#16202a')),
      at(24, -22, 0.62, shadow('#16202a')),
    ),
    fallingRain(70, '#ffffff33'),
  ],

  choir: [
    rect(0, 0, W, H, down('#2a1630', '#6b2d3e')),
    path(arch(480, 420, 120, 380), down('#fff0b8', '#f2924e')),
    stroke('M480 42 V420 M360 210 H600', '#6b2d3e', 9),
    glow(480, 230, 420, '#ffc777', 'aa'),
    times(9, (i) =>
      at(480, 70, 1, turned((i - 4) * 15, path('M0 0 L-22 620 L22 620Z', '#fff0b812'))),
    ),
    times(7, (i) =>
      at(
        120 + i * 120,
        452,
        1.9,
        figure(
          '#c2443f',
          ['#2a1d2a', '#8a4a2c', '#c9a15c'][i % 3],
          ['#8f5b45', '#f0bfa2', '#573424', '#dfae82'][i % 4],
          '#7a2430',
        ),
      ),
    ),
    times(8, (i) =>
      at(
        60 + i * 120,
        540,
        2.2,
        figure(
          '#9c2f3f',
          ['#c9a15c', '#221b1f', '#6a4128'][i % 3],
          ['#f0bfa2', '#7a4c31', '#dfae82'][i % 3],
          '#5a1d2c',
        ),
      ),
    ),
  ],

  letters: [
    rect(0, 0, W, H, across('#2c2140', '#51355a', '#2c2140')),
    rect(560, 40, 260, 250, down('#27406e', '#e59a7a'), 4),
    stroke('M690 40 V290 M560 165 H820', '#1d1630', 10),
    sun(760, 250, 18),
    rect(0, 380, W, 160, down('#8a5440', '#4a2c34')),
    at(210, 392, 1, candle(130)),
    at(400, 440, 1, turned(-9, letter(5))),
    at(580, 452, 1, turned(7, letter(4))),
    at(500, 476, 1.05, turned(-2, letter(6))),
    at(
      630,
      424,
      1,
      turned(28, rect(-70, -5, 150, 9, '#e2553f', 4), path('M-70 -5 L-92 0 L-70 4Z', '#f4e4c8')),
    ),
    at(820, 438, 1.1, mug('#d5503f')),
  ],

  bicycle: [
    sky(W, H, '#ee7d54', '#f9b668', '#ffe7b0'),
    sun(300, 250, 70, '#fff8de'),
    streaks(W, 60, 120, '#fff0c866', 5),
    ground(W, H, rolling(W, 350, 60, 4), '#b9624f'),
    ground(W, H, mound(700, 470, 130, 420), '#5d3145'),
    at(820, 362, 0.9, church('#3c2036', '#2b1730', '#ffd98a')),
    birds(560, 110, 1, '#6d3450'),
    at(
      470,
      384,
      1.15,
      turned(
        -13,
        wheel(-72),
        wheel(72),
        stroke(
          'M-72 0 L-28 -64 L44 -64 L0 0 L-72 0 M-28 -64 L0 0 M72 0 L40 -84 L58 -92',
          '#20182a',
          7,
        ),
        stroke('M-42 -72 H-14', '#20182a', 9),
        stroke('M-28 -76 L-4 -142 L44 -92 M-20 -78 L16 -44 L-2 4', '#20182a', 15),
        disc(8, -166, 18, '#20182a'),
        path('M-8 -172 C-34 -160 -46 -170 -58 -158 C-40 -186 -14 -190 6 -184Z', '#20182a'),
      ),
    ),
  ],

  'bus-stop': [
    sky(W, 400, '#5f87a8', '#f2b79a', '#ffe3b8'),
    skyline(W, 400, 230, '#7a6a8c', '#ffe7ad', 12),
    rect(0, 400, W, 140, down('#4b4560', '#2b2740')),
    rect(300, 170, 400, 18, '#23203f', 4),
    rect(318, 186, 364, 190, '#ffffff33'),
    stroke('M318 186 V426 M682 186 V426', '#23203f', 9),
    rect(370, 356, 230, 14, '#e2553f', 4),
    stroke('M760 426 V150', '#23203f', 8),
    disc(760, 140, 34, '#e2553f'),
    rect(744, 126, 32, 26, '#fff4dc', 5),
    at(480, 432, 2, figure('#f0b13f', '#6a4128', '#f0bfa2')),
    at(632, 432, 1.9, figure('#3f7f86', '#221b1f', '#7a4c31')),
    ...[
      [520, 210],
      [560, 160],
      [596, 196],
    ].map(([x, y], i) =>
      at(
        x,
        y,
        0.9 + i * 0.1,
        oval(0, 0, 11, 8, '#fff4dc'),
        stroke('M9 0 V-42 q16 6 18 20', '#fff4dc', 4),
      ),
    ),
  ],

  lighthouse: [
    sky(W, 400, '#070c20', '#1d2b52', '#4c4a74'),
    ...[80, 330, 860].map((x, i) => at(x, 90 + i * 30, 2.4, cloud('#16203f'))),
    stroke('M250 0 L226 74 L262 84 L214 190', '#fff3cf', 5),
    glow(236, 90, 190, '#cfd8ff', '66'),
    water(W, 370, 170, ['#39406e', '#131b3c', '#070c20'], '#9fb0e0', 9),
    path('M420 420 C500 330 560 350 650 336 C760 330 820 380 940 424 L960 540 H380Z', '#0c1024'),
    at(650, 344, 1.05, faint(0.55, lighthouse())),
    ...[570, 720].map((x) => at(x, 352, 1.1, shadow('#05070f'))),
    at(592, 300, 0.5, flame(), glow(0, -20, 130, '#ffb45a')),
    times(8, (i) => stroke(`M${i * 64 - 20} ${440 + (i % 3) * 24} q30 -30 60 0`, '#ffffff55', 4)),
    fallingRain(90, '#cfd8ff3a'),
  ],

  fog: [
    rect(0, 0, W, H, down('#8e9db0', '#c8ccd0', '#9aa6b2')),
    at(620, 430, 1.25, faint(0.35, lighthouse())),
    glow(620, 116, 260, '#fff0c0', 'cc'),
    path('M300 440 C420 380 800 380 960 430 V540 H240Z', '#6d7b8c'),
    ...[0, 1, 2, 3, 4].map((i) =>
      rect(-60 + i * 150, 210 + ((i * 97) % 230), 520, 54, '#ffffff3d', 27),
    ),
    at(360, 470, 1.9, shadow('#3b4758')),
    rect(0, 470, W, 70, down('#ffffff00', '#e4e8ea')),
  ],

  island: [
    sky(W, 330, '#1c2a55', '#a3566a', '#ffb26b'),
    stars(W, 130, 40, 6),
    path('M176 128 L960 190 V330Z', across('#fff0b8cc', '#fff0b800')),
    water(W, 326, 214, ['#e48b67', '#5a3c66', '#1a2148'], '#ffd6a0', 2),
    path('M-20 400 C60 330 110 346 176 340 C260 336 300 372 370 402 L330 440 H-20Z', '#1a1734'),
    at(176, 346, 0.86, lighthouse()),
    at(
      680,
      398,
      1.3,
      turned(-6, boat('#15122c', '#f2b45c', '#f6e3c6'), at(-44, -22, 0.6, shadow())),
    ),
    times(5, (i) => path(`M${430 + i * 46} ${430 + (i % 2) * 18} l18 -34 l22 34Z`, '#120f26')),
  ],

  'dry-field': [
    sky(W, 330, '#d9683f', '#f3a65a', '#ffdc9a'),
    sun(700, 130, 58, '#fff6d8'),
    ground(W, H, rolling(W, 290, 30, 5), '#b06a3d'),
    rect(0, 310, W, 230, down('#c98a4e', '#7d4a30')),
    times(11, (i) =>
      stroke(
        `M${i * 92 - 20} 320 l${(i - 5) * 16} 70 l${18 - (i % 3) * 20} 60 l${(i - 5) * 22} 100`,
        '#5d3424',
        4,
      ),
    ),
    times(6, (i) =>
      stroke(
        `M0 ${350 + i * 34} q${120 + i * 20} ${i % 2 ? 16 : -14} 320 4 t640 -6`,
        '#5d342499',
        3,
      ),
    ),
    at(
      196,
      360,
      1.8,
      stroke(
        'M0 0 C-6 -50 6 -70 0 -116 M0 -60 L-36 -100 M0 -76 L34 -118 M-18 -80 L-20 -110',
        '#3d2320',
        8,
      ),
    ),
    at(470, 430, 2.1, shadow('#2c1a20')),
    at(540, 430, 1.35, shadow('#2c1a20')),
    at(424, 430, 1, path('M-24 0 C-34 -40 -16 -52 0 -54 C16 -52 34 -40 24 0Z', '#e6c48c')),
  ],

  rain: [
    sky(W, 380, '#2f4858', '#5f8a8c', '#c3d1b0'),
    ...[120, 430, 760].map((x, i) => at(x, 100 + (i % 2) * 26, 2.4, cloud('#33505e'))),
    ground(W, H, rolling(W, 320, 34, 5), '#5c7a52'),
    rect(0, 360, W, 180, down('#6d5a3c', '#3c3428')),
    at(
      480,
      440,
      1,
      rect(-92, -74, 184, 84, '#b8a284', 8),
      oval(0, -74, 92, 20, '#3d3a3c'),
      stroke('M-84 -76 V-196 M84 -76 V-196 M-100 -190 H100', '#4a3226', 12),
      stroke('M0 -190 V-96', '#e6d3a8', 4),
      rect(-20, -106, 40, 34, '#7fb0bd', 4),
    ),
    ...[
      [300, '#e2553f'],
      [366, '#f0b13f'],
      [600, '#3f7f86'],
      [672, '#f4e4c8'],
    ].map(([x, cloth], i) =>
      at(
        Number(x),
        462,
        1.7,
        figure(String(cloth), '#221b1f', ['#573424', '#7a4c31'][i % 2]),
        stroke('M-13 -64 L-26 -108 M13 -64 L26 -108', String(cloth), 6.5),
      ),
    ),
    fallingRain(120, '#e6f4ff66'),
  ],

  harvest: [
    sky(W, 330, '#f2a35e', '#ffd08a', '#fff0c8'),
    sun(190, 170, 50),
    ground(W, H, rolling(W, 280, 40, 3), '#c98f45'),
    rect(0, 316, W, 224, down('#edc05c', '#b97a2c')),
    times(60, (i) => at(i * 17, 372 + (i % 3) * 6, 0.42, wheat(190 + ((i * 37) % 50)))),
    table(130, 470, 760),
    ...[0, 1, 2, 3, 4, 5, 6].map((i) =>
      at(
        190 + i * 104,
        462 - i * 7,
        1.55 - i * 0.07,
        figure(
          ['#e2553f', '#3f7f86', '#f4e4c8', '#7a5c86'][i % 4],
          '#221b1f',
          ['#573424', '#7a4c31', '#8f5b45'][i % 3],
        ),
      ),
    ),
    path('M110 462 L900 408 L930 452 L90 540Z', '#fff4e0'),
    ...[0, 1, 2, 3, 4].map((i) => at(220 + i * 150, 480 - i * 12, 0.2 - i * 0.012, loaf())),
    ...[0, 1, 2, 3].map((i) => at(300 + i * 150, 484 - i * 13, 0.32, mug('#d5503f', '#ffffff00'))),
  ],

  trail: [
    sky(W, H, '#6fb0c4', '#cfe3d2', '#fff0cf'),
    peaks(W, H, 330, 270, '#6f7fa6', '#fff8ec', 6),
    ground(W, H, rolling(W, 350, 60, 9), '#6f9a6c'),
    times(12, (i) => at(i * 88, 400 - (i % 3) * 14, 0.9 + (i % 2) * 0.3, pine('#2f5b4c'))),
    ground(W, H, mound(760, 500, 120, 460), down('#86a95c', '#4b7548')),
    path('M0 540 C240 470 460 470 700 392 L716 400 C520 490 330 500 190 540Z', '#f0dcae'),
    times(7, (i) =>
      at(
        250 + i * 66,
        502 - i * 15,
        1.2 - i * 0.07,
        figure(
          ['#e2553f', '#f0b13f', '#3f7f86', '#f4e4c8'][i % 4],
          '#2a1d2a',
          ['#f0bfa2', '#573424', '#dfae82'][i % 3],
        ),
        rect(-24, -72, 14, 30, '#3a2b4a', 5),
      ),
    ),
    meadow(W, H, 60, '#3c6440', ['#fff3da', '#f4705c'], 5),
  ],

  camp: [
    sky(W, 380, '#0b1330', '#27345f', '#5a4f7c'),
    stars(W, 260, 140, 12),
    peaks(W, 400, 350, 200, '#1d2748', '#5c6a92', 3),
    times(12, (i) => at(i * 90, 410, 1.4 + (i % 3) * 0.3, pine('#111a35'))),
    rect(0, 400, W, 140, down('#2c2a40', '#14142a')),
    glow(480, 430, 380, '#ff9a45', '99'),
    at(210, 458, 1.3, tent('#d5503f', '#ffd98a')),
    at(770, 452, 1.15, tent('#3f7f86', '#ffe2a0')),
    at(
      480,
      474,
      1.5,
      turned(12, rect(-44, -8, 88, 12, '#5a3628', 6)),
      turned(-12, rect(-44, -8, 88, 12, '#734632', 6)),
      flame(),
    ),
    ...[
      [350, 1.5],
      [410, 1.3],
      [560, 1.3],
      [620, 1.5],
    ].map(([x, size], i) =>
      at(x, 486, size, i % 2 ? mirrored(shadow('#0d0c1c')) : shadow('#0d0c1c')),
    ),
  ],

  new: [
    rect(0, 0, W, H, down('#2c2140', '#141026')),
    glow(480, 270, 430, '#e2553f', '55'),
    at(
      480,
      300,
      1,
      rect(-150, -60, 300, 180, '#f4e4c8', 14),
      turned(
        -7,
        rect(-152, -112, 304, 46, '#23203f', 8),
        times(5, (i) => path(`M${-140 + i * 60} -112 h30 l-16 46 h-30Z`, '#f4e4c8')),
      ),
      at(0, 32, 1, cross(42, '#e2553f')),
    ),
  ],
};

/**
 * Repeated calls reuse the strings made at load time, so nothing is drawn anew here except the
 * frame. The name must be a key of the table: for any other value the lookup gives undefined, and
 * spreading that into the call throws a TypeError.
 */
export const drawnFilm = (name: FilmName) => picture(W, H, ...drawings[name]);

/*
 * Draws buildings, food, people and other things as strings of markup, put together from the
 * simple shapes. Most are drawn around their own origin, often the point they stand on, with
 * negative heights because y grows downwards; the caller then places and sizes them. Within each
 * thing, later parts cover earlier ones. No state is kept between calls.
 */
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
  rect,
  stroke,
  times,
  turned,
} from './shapes.mts';

/** Houses stand on (0, 0); 70 wide, about 100 high. */
export const house = (wall: string, roof: string, window = '#fbe2a2', tall = 60) =>
  rect(-35, -tall, 70, tall, wall) +
  path(`M-42 ${-tall} L0 ${-tall - 38} L42 ${-tall}Z`, roof) +
  path(`M0 ${-tall - 38} L42 ${-tall} L0 ${-tall}Z`, '#00000018') +
  rect(-8, -28, 16, 28, '#6d4031', 2) +
  times(
    Math.floor(tall / 30),
    (i) =>
      rect(-27, -tall + 9 + i * 30, 13, 15, window, 2) +
      rect(14, -tall + 9 + i * 30, 13, 15, window, 2),
  );

/** Stands on (0, 0); about 150 wide and 210 high. */
export const church = (wall: string, roof: string, window = '#f8d98e') => {
  // A round-headed window: x is its middle, y its sill and s half its width. It is 3 * s high, two
  // parts straight side and one part arch, so s = 7 gives 14 by 21.
  const pane = (x: number, y: number, s: number) =>
    path(`M${x - s} ${y} v${-s * 2} a${s} ${s} 0 0 1 ${2 * s} 0 v${s * 2}Z`, window);
  // The tower comes after the nave because it covers the nave's left end, from x = -30 to -18.
  return (
    rect(-30, -76, 104, 76, wall) +
    path('M-34 -76 L-18 -122 L62 -122 L80 -76Z', roof) +
    rect(-62, -130, 44, 130, wall) +
    rect(-28, -130, 10, 130, '#00000014') +
    path('M-67 -130 L-40 -192 L-13 -130Z', roof) +
    path('M-40 -192 L-13 -130 L-34 -130Z', '#00000020') +
    stroke('M-40 -192 V-214 M-47 -206 H-33', roof, 4) +
    pane(-40, -92, 7) +
    pane(0, -26, 7) +
    pane(26, -26, 7) +
    pane(52, -26, 7) +
    path('M-51 0 v-26 a11 11 0 0 1 22 0 v26Z', '#7a4632')
  );
};

/**
 * The size is half the height. With size 10, the upright runs from -10 to 10, and the bar lies at
 * -3.5 and reaches 6 to each side.
 */
export const cross = (size: number, colour: string) =>
  stroke(
    `M0 ${-size} V${size} M${-size * 0.6} ${-size * 0.35} H${size * 0.6}`,
    colour,
    size * 0.24,
  );

/** A row of town buildings with lit windows, standing on the line y. */
export function skyline(
  w: number,
  y: number,
  height: number,
  colour: string,
  light: string,
  seed: number,
): string {
  // All buildings draw on this one source, and a building with more room for windows takes more
  // numbers. A change to one step therefore alters everything to the right of it.
  const next = chance(seed);
  let drawn = '';
  // Starts left of the picture, so that no gap shows at the edge. The last building may reach past
  // w.
  for (let x = -10; x < w;) {
    const wide = 34 + next() * 46;
    // The power makes low buildings more common: 0.5 becomes about 0.35, which gives 0.58 of the
    // full height. None is lower than 0.35 of it.
    const high = height * (0.35 + next() ** 1.5 * 0.65);
    // The 2 extra units reach below the line y, so no slit shows between the building and the
    // ground.
    drawn += rect(x, y - high, wide, high + 2, colour);
    if (next() < 0.3)
      drawn += path(
        `M${x} ${y - high} l${wide / 2} ${-wide * 0.5} l${wide / 2} ${wide * 0.5}Z`,
        colour,
      );
    // The limits keep windows off the edges. A building 40 wide gets columns at 8 and 22, since
    // the next, at 36, would pass the limit of 30.
    for (let row = y - high + 12; row < y - 14; row += 18)
      for (let column = x + 8; column < x + wide - 10; column += 14)
        if (next() < 0.42) drawn += rect(column, row, 6, 9, light, 1);
    x += wide + next() * 6;
  }
  return drawn;
}

/** A wooden boat on the water line (0, 0), 160 wide. */
export const boat = (hull: string, trim: string, sail?: string) =>
  (sail
    ? stroke('M0 -14 V-142', '#5d3c2f', 5) +
      path('M5 -138 C58 -110 66 -60 58 -28 L5 -28Z', sail) +
      path('M-5 -120 C-34 -90 -44 -56 -44 -28 L-5 -28Z', sail) +
      path('M-5 -120 C-34 -90 -44 -56 -44 -28 L-5 -28Z', '#00000018')
    : '') +
  path('M-82 -28 C-50 -18 50 -18 86 -32 C76 4 60 14 0 14 C-60 14 -74 4 -82 -28Z', hull) +
  stroke('M-82 -28 C-50 -18 50 -18 86 -32', trim, 6);

/** A standing person: feet at (0, 0), 100 high. */
export const figure = (cloth: string, hair: string, skin: string, legs = '#3b3342') =>
  stroke('M-5 -40 L-6 -3 M5 -40 L6 -3', legs, 8) +
  stroke('M-13 -66 L-17 -42 M13 -66 L17 -42', cloth, 6.5) +
  disc(-17.5, -38, 3.4, skin) +
  disc(17.5, -38, 3.4, skin) +
  path('M-15 -68 C-14 -75 14 -75 15 -68 L12 -36 H-12Z', cloth) +
  rect(-3.5, -80, 7, 9, skin) +
  disc(0, -88, 10.5, skin) +
  path('M-11.5 -87 a11.5 11.5 0 0 1 23 0 q-11.5 -7 -23 0Z', hair);

/** A candle that burns, standing on (0, 0). */
export const candle = (height: number, width = 44, wax = '#fbe9c9', flicker = 0) =>
  glow(0, -height - 30, 190, '#ffb84d', '77') +
  rect(-width / 2, -height, width, height, across(wax, wax, '#d99f63'), 6) +
  oval(0, -height + 2, width / 2, 8, '#fff6df') +
  path(`M${width / 2 - 12} ${-height + 4} v40 q0 8 6 8 q6 0 6 -8 v-40Z`, wax) +
  stroke(`M0 ${-height} v-12`, '#4a332b', 3.5) +
  at(0, -height - 8, 1, turned(flicker, flame()));

/**
 * The foot is at the origin, so when candle turns the flame by its flicker, the tip swings and the
 * foot stays on the wick.
 */
export const flame = () =>
  path('M0 2 C-20 -6 -16 -30 0 -62 C16 -30 20 -6 0 2Z', '#ff9d3b') +
  path('M0 0 C-11 -6 -10 -22 0 -42 C10 -22 11 -6 0 0Z', '#ffe29a');

/** An open book lying flat, 400 wide, seen from above. */
export const openBook = (cover: string) => {
  const page =
    path('M0 -130 C50 -152 130 -150 190 -136 L190 128 C130 114 50 112 0 134Z', '#fff8e6') +
    path('M0 -130 C20 -139 34 -142 50 -144 L50 116 C34 118 18 124 0 134Z', '#d9b98a55') +
    times(13, (i) => rect(34, -112 + i * 17, i % 5 === 4 ? 74 : 132, 5, '#b79f8688', 2));
  // The red initial and the ribbon are added after both pages, so they lie on top and aren't
  // mirrored. The ribbon ends at y = 170, beyond the cover's edge at 142.
  return (
    rect(-202, -148, 404, 290, cover, 12) +
    page +
    mirrored(page) +
    rect(-152, -114, 26, 26, '#b8453b', 3) +
    stroke('M6 -134 C14 -40 10 60 30 170', '#b8453b', 9)
  );
};

/** A cup seen from the side, standing on (0, 0), with its steam. */
export const mug = (colour: string, steam = '#ffffff66') =>
  stroke('M-14 -92 q-12 -20 0 -38 q12 -18 0 -36 M14 -94 q-12 -18 0 -34 q10 -16 0 -30', steam, 6) +
  stroke('M38 -56 q32 0 26 24 q-6 20 -32 18', colour, 10) +
  path('M-42 -74 L42 -74 L36 -10 Q34 0 22 0 L-22 0 Q-34 0 -36 -10Z', colour) +
  oval(0, -74, 42, 8, '#00000030') +
  faint(0.25, rect(-32, -62, 8, 44, '#ffffff', 4));

/**
 * Each cut is tilted around its own middle before it is moved into place, so all four lean alike
 * and stay 56 apart.
 */
export const loaf = () =>
  path('M-150 0 C-176 -50 -120 -104 0 -106 C120 -104 176 -50 150 0Z', down('#e7a54f', '#b96a2d')) +
  [-84, -28, 28, 84].map((x) => at(x, -66, 1, turned(24, oval(0, 0, 9, 34, '#f7d79a')))).join('');

/**
 * Grapes are 36 wide but about 30 apart, so each overlaps its neighbours. The highlight is drawn
 * with its own grape, so that a later grape can cover it too.
 */
export const grapes = (colour: string) =>
  [
    [0, 0],
    [30, 0],
    [60, 0],
    [15, 26],
    [45, 26],
    [-14, 24],
    [74, 24],
    [30, 50],
    [2, 48],
    [58, 50],
    [18, 74],
    [42, 74],
    [30, 98],
  ]
    .map(([x, y]) => disc(x, y, 18, colour) + disc(x - 5, y - 6, 5, '#ffffff55'))
    .join('');

export const bunting = (w: number, y: number, colours: string[]) =>
  stroke(`M0 ${y} Q${w / 2} ${y + 90} ${w} ${y}`, '#7a5a4a', 3) +
  times(11, (i) => {
    // The middle of each of 11 equal parts, so no flag hangs at the very ends of the cord.
    const t = (i + 0.5) / 11;
    // This is the point of the cord's curve at t. Its control point is halfway along and 90 lower,
    // so x is simply t * w and the sag is 2 * t * (1 - t) * 90, which is 45 in the middle. The
    // flags grow with the width and have their full size at 900.
    return at(
      t * w,
      y + 180 * t * (1 - t),
      w / 900,
      path('M-28 0 H28 L0 56Z', colours[i % colours.length]),
    );
  });

/** An arm that reaches up from (0, 0): 300 long, with an open hand. */
export const raisedArm = (colour: string, sleeve: string) =>
  stroke('M0 0 L0 -210', colour, 42) +
  stroke('M0 20 L0 -90', sleeve, 62) +
  oval(0, -232, 30, 36, colour) +
  stroke('M-20 -246 L-30 -302 M-7 -256 L-10 -324 M8 -256 L12 -322 M21 -246 L32 -296', colour, 15) +
  stroke('M-22 -220 L-50 -250', colour, 16);

/** The outline of a round-headed window or door. */
export const arch = (x: number, foot: number, half: number, high: number) =>
  `M${x - half} ${foot} V${foot - high + half} A${half} ${half} 0 0 1 ${x + half} ${foot - high + half} V${foot}Z`;

/** Stands on (0, 0); 76 wide and 290 high, with its lamp 252 above the ground. */
export const lighthouse = () =>
  ['#fff3df', '#c8483f', '#fff3df', '#c8483f', '#fff3df']
    .map((colour, i) =>
      path(
        `M${-38 + i * 3.4} ${-i * 46} H${38 - i * 3.4} L${34.6 - i * 3.4} ${-(i + 1) * 46} H${-34.6 + i * 3.4}Z`,
        colour,
      ),
    )
    .join('') +
  path('M0 0 H38 L21 -230 H0Z', '#23204018') +
  rect(-28, -238, 56, 9, '#3d3452', 3) +
  rect(-15, -266, 30, 28, '#ffe9a6') +
  path('M-20 -266 L0 -292 L20 -266Z', '#c8483f') +
  glow(0, -252, 60, '#ffe9a6') +
  path('M-10 0 v-26 a10 10 0 0 1 20 0 v26Z', '#5a3b3a');

/*
 * Landscape pieces are returned as SVG text, built from the basic shapes. Land functions such as
 * those from rolling and mound give a height for an x; ground turns one into a filled area, and a
 * caller can use the same function to stand things on it. Trees, sheep and leaves are drawn around
 * (0, 0) for the caller to move, scale or turn. Functions with a seed draw their numbers from one
 * sequence, so another call in the middle changes what follows.
 */
import {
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

export const sky = (w: number, h: number, ...colours: string[]) =>
  rect(0, 0, w, h, down(...colours));

export const sun = (x: number, y: number, r: number, colour = '#fff3cf', shine = '#ffe3a0') =>
  glow(x, y, r * 5, shine) + disc(x, y, r, colour);

export function stars(w: number, h: number, count: number, seed = 1): string {
  const next = chance(seed);
  // The cube makes big stars rare: 0.5 gives a radius of 0.8 + 0.125 * 2.4 = 1.1, and the largest
  // stay within 3.2. About a quarter are yellowish.
  return times(count, () =>
    disc(next() * w, next() * h, 0.8 + next() ** 3 * 2.4, next() < 0.25 ? '#ffe2ad' : '#fffaf0'),
  );
}

export const star = (size: number, colour = '#fff6da') =>
  glow(0, 0, size * 2, colour, '88') +
  path(
    `M0 ${-size} Q2 -2 ${size * 0.6} 0 Q2 2 0 ${size} Q-2 2 ${-size * 0.6} 0 Q-2 -2 0 ${-size}Z`,
    colour,
  );

/** About 200 wide, its flat base at y 0. */
export const cloud = (colour: string) =>
  path(
    'M-90 0 a26 26 0 0 1 4 -50 a34 34 0 0 1 52 -26 a46 46 0 0 1 82 12 a32 32 0 0 1 44 34 a16 16 0 0 1 -2 30Z',
    colour,
  );

/** Streaks of thin cloud near the horizon. */
export function streaks(w: number, y: number, height: number, colour: string, seed = 3): string {
  const next = chance(seed);
  return times(7, () =>
    rect(next() * w - 100, y + next() * height, 120 + next() * 240, 5 + next() * 9, colour, 7),
  );
}

/** The height of rolling land at a place, so that things can stand on it. */
export type Land = (x: number) => number;

/**
 * The waves are chosen once, so the returned function gives the same height for the same x.
 */
export function rolling(w: number, y: number, height: number, seed: number): Land {
  const next = chance(seed);
  // Three sine waves, faster and smaller in turn. For a height of 60 their sizes are 30, about
  // 11.5 and 7.1, so the land can differ from y by up to 48.7 up or down.
  const waves = [2.5, 5, 11].map((pace, i) => ({
    pace: pace + next() * 2,
    start: next() * 7,
    size: height / 2 / (i * 1.6 + 1),
  }));
  return (x) =>
    y +
    waves.reduce((sum, wave) => sum + wave.size * Math.sin((x / w) * wave.pace + wave.start), 0);
}

/** One round hill with its top in the middle of the given place. */
export const mound =
  (top: number, y: number, height: number, width: number): Land =>
  (x) =>
    y - height * Math.exp(-(((x - top) / width) ** 2));

export function ground(w: number, h: number, land: Land, fill: string): string {
  // A point every 12 units, with one more so that the edge reaches the right side: a width of 640
  // gives 55 points, up to 648.
  const edge = Array.from(
    { length: Math.ceil(w / 12) + 1 },
    (_, i) => `L${i * 12} ${land(i * 12).toFixed(1)}`,
  );
  return path(`M0 ${h} ${edge.join('')} L${w} ${h}Z`, fill);
}

export function peaks(
  w: number,
  h: number,
  y: number,
  height: number,
  colour: string,
  snow: string,
  seed: number,
): string {
  const next = chance(seed);
  const tops = Array.from({ length: 6 }, (_, i) => ({
    x: (i - 0.2 + next() * 0.5) * (w / 5),
    up: height * (0.55 + next() * 0.45),
  }));
  // Lower peaks come first, so that higher ones are painted over them.
  return tops
    .sort((a, b) => a.up - b.up)
    .map(({ x, up }) => {
      const half = up * 0.95;
      // The snow is drawn for a peak of 100 and scaled by this. Its outer corners lie 30 aside and
      // 32 below the top, on the slope, which drops 30 / 0.95 = 31.6 there. A change of 0.95 needs
      // another cap.
      const s = up / 100;
      return (
        path(
          `M${x - half} ${h} L${x - half} ${y} L${x} ${y - up} L${x + half} ${y} L${x + half} ${h}Z`,
          colour,
        ) +
        path(
          `M${x} ${y - up} L${x + half} ${y} L${x + half * 0.2} ${y} L${x - 8 * s} ${y - up * 0.45}Z`,
          '#1f1d3a22',
        ) +
        path(
          `M${x} ${y - up} L${x + 30 * s} ${y - 68 * s} L${x + 14 * s} ${y - 74 * s} L${x + 4 * s} ${y - 60 * s} L${x - 8 * s} ${y - 73 * s} L${x - 20 * s} ${y - 62 * s} L${x - 30 * s} ${y - 68 * s}Z`,
          snow,
        )
      );
    })
    .join('');
}

/** Water with lines of light that grow towards the front; `shift` moves them. */
export function water(
  w: number,
  y: number,
  h: number,
  colours: string[],
  light: string,
  seed = 5,
  shift = 0,
): string {
  const next = chance(seed);
  return (
    rect(0, y, w, h, down(...colours)) +
    times(46, (i) => {
      // The power pulls the numbers towards 0, the far edge, where more lines then gather: 0.5
      // becomes about 0.33.
      const near = next() ** 1.6;
      // Lines start from a bit outside both edges. i gives a line its own phase, and raising shift
      // by 2 * Math.PI brings the same picture back. | 0 cuts x to a whole number.
      const x = ((next() * 1.3 - 0.15) * w + Math.sin(shift + i) * (6 + near * 14)) | 0;
      return faint(
        0.25 + near * 0.4,
        rect(x, y + 6 + near * (h - 10), 24 + near * 110, 2 + near * 4, light, 3),
      );
    })
  );
}

/** The path that a low sun or the moon lays on the water. */
export const shimmer = (
  x: number,
  y: number,
  h: number,
  width: number,
  colour: string,
  shift = 0,
) =>
  times(16, (i) => {
    // Bars grow wider, thicker and fainter towards the viewer. The sines replace random numbers,
    // so it needs no seed.
    const near = i / 16;
    const wide = width * (0.35 + near) * (0.7 + 0.3 * Math.sin(i * 2.4 + shift));
    return faint(
      0.85 - near * 0.5,
      rect(
        x - wide / 2 + Math.sin(i * 1.7 + shift) * 8,
        y + 4 + near * h,
        wide,
        3 + near * 5,
        colour,
        4,
      ),
    );
  });

/** Trees stand on (0, 0) and are about 100 high. */
export const tree = (leaves: string, trunk = '#6b4433', light = '#fff4c8') =>
  path('M-5 0 L-3 -50 L3 -50 L5 0Z', trunk) +
  disc(-18, -52, 20, leaves) +
  disc(18, -54, 21, leaves) +
  disc(0, -74, 25, leaves) +
  disc(0, -52, 22, leaves) +
  faint(0.2, disc(-8, -80, 14, light) + disc(-22, -56, 10, light));

/**
 * The second path repeats the right side of the outline as a shade, so both must change together.
 */
export const pine = (leaves: string) =>
  rect(-4, -14, 8, 14, '#5a3c32') +
  path(
    'M0 -100 L18 -68 L9 -68 L26 -40 L14 -40 L34 -10 L-34 -10 L-14 -40 L-26 -40 L-9 -68 L-18 -68Z',
    leaves,
  ) +
  path('M0 -100 L18 -68 L9 -68 L26 -40 L14 -40 L34 -10 L6 -10Z', '#14233a26');

export const cypress = (leaves: string) =>
  rect(-3, -10, 6, 10, '#5a3c32') +
  path('M0 -110 C22 -70 20 -10 0 -8 C-20 -10 -22 -70 0 -110Z', leaves) +
  path('M0 -110 C22 -70 20 -10 0 -8 C10 -40 8 -80 0 -110Z', '#14233a26');

export const palm = (leaves: string, trunk = '#7a4f35') => {
  // Hides the leaf function of this module inside palm; a frond starts at (0, 0), so turned moves
  // its tip around the trunk's top.
  const leaf = path('M0 0 C20 -22 46 -18 60 8 C40 -6 20 -6 0 0Z', leaves);
  return (
    stroke('M0 0 C6 -34 2 -64 10 -92', trunk, 7) +
    at(
      10,
      -92,
      1,
      ...[-65, -25, 12, 45].map((angle) => turned(angle, leaf)),
      mirrored(...[-65, -25, 12, 45].map((angle) => turned(angle, leaf))),
    ) +
    disc(6, -88, 4, '#c9772f') +
    disc(14, -86, 4, '#c9772f')
  );
};

export const bird = (colour: string) => stroke('M-14 -4 Q-7 -12 0 0 Q7 -12 14 -4', colour, 2.6);

export const birds = (x: number, y: number, scale: number, colour: string) =>
  [
    [0, 0, 1],
    [34, -16, 0.8],
    [62, 6, 0.9],
    [-30, -22, 0.7],
    [24, 22, 0.6],
  ]
    .map(([dx, dy, size]) => at(x + dx * scale, y + dy * scale, size * scale, bird(colour)))
    .join('');

export const sheep = (wool = '#fbf3e4') =>
  stroke('M-14 0 L-14 -14 M-6 0 L-6 -14 M8 0 L8 -14 M15 0 L15 -14', '#3b2e33', 4) +
  [
    [-16, -22, 12],
    [-4, -30, 13],
    [10, -29, 13],
    [18, -20, 11],
    [2, -18, 15],
  ]
    .map(([x, y, r]) => disc(x, y, r, wool))
    .join('') +
  at(28, -30, 1, turned(35, oval(0, 0, 10, 7, '#3b2e33'))) +
  oval(20, -34, 6, 3, '#3b2e33');

/** Blades and small flowers along the lower edge of a picture. */
export function meadow(
  w: number,
  h: number,
  height: number,
  blade: string,
  flowers: string[],
  seed = 9,
): string {
  const next = chance(seed);
  return times(Math.round(w / 7), (i) => {
    const x = next() * w;
    const up = height * (0.4 + next() * 0.6);
    const lean = (next() - 0.5) * 26;
    const stem = stroke(`M${x} ${h + 4} Q${x} ${h - up / 2} ${x + lean} ${h - up}`, blade, 3);
    // Blades 0, 4, 8 and so on carry a flower, in the colours' order. Without colours there are
    // stems alone, and the remainder by zero is not reached.
    return i % 4 || !flowers.length
      ? stem
      : stem + flower(x + lean, h - up, 5 + next() * 5, flowers[(i / 4) % flowers.length]);
  });
}

export const flower = (x: number, y: number, r: number, colour: string, heart = '#f5c04e') =>
  times(6, (i) =>
    disc(x + Math.cos(i * 1.047) * r, y + Math.sin(i * 1.047) * r, r * 0.66, colour),
  ) + disc(x, y, r * 0.62, heart);

/**
 * It grows from (0, 0) up to its tip at -length, so turned swings it around its base.
 */
export const leaf = (length: number, colour: string) =>
  path(
    `M0 0 C${-length * 0.3} ${-length * 0.4} ${-length * 0.2} ${-length * 0.8} 0 ${-length} C${length * 0.2} ${-length * 0.8} ${length * 0.3} ${-length * 0.4} 0 0Z`,
    colour,
  );

/** A bent stem with pairs of leaves; it grows upwards from (0, 0). */
export const sprig = (length: number, pairs: number, colour: string, stem = colour) =>
  stroke(`M0 0 L0 ${-length}`, stem, 4) +
  times(pairs, (i) => {
    const y = -length * ((i + 0.6) / pairs);
    return at(0, y, 1, turned(52, leaf(length / 4, colour)), turned(-52, leaf(length / 4, colour)));
  }) +
  at(0, -length, 1, leaf(length / 4, colour));

/**
 * The seventh row of grains lies at -height + 4 + 6 * 13, that is 82 below the top, so a smaller
 * height puts grains under the foot of the stem.
 */
export const wheat = (height: number, colour = '#e0a63c', shade = '#b97a25') =>
  stroke(`M0 0 Q4 ${-height / 2} 0 ${-height}`, shade, 4) +
  times(7, (i) =>
    at(
      0,
      -height + 4 + i * 13,
      1,
      turned(34, leaf(24, colour)),
      turned(-34, leaf(24, i % 2 ? colour : '#eebc58')),
    ),
  ) +
  at(0, -height + 4, 1, leaf(28, colour)) +
  stroke(`M0 ${-height} l-16 -44 M0 ${-height} l0 -52 M0 ${-height} l16 -44`, colour, 1.6);

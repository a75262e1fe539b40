/*
 * Builds hair and beards as SVG strings, in the same coordinates as the head, so they need no
 * moving before they are joined with it. A hair style takes a colour and returns a pair: the first
 * string belongs under the head and the second over it, and a caller must keep that order. Many
 * front parts start with the shared outline, which goes from the left temple over the top to the
 * right temple, and then add their own hairline back to the left. A beard is a single string.
 */
import { at, disc, faint, mirrored, oval, path, stroke, times, turned } from './shapes.mts';

/**
 * The head is an oval around (0, 0), 92 wide and 116 high. The eyes are at y 4, and the chin is at y 58.
 */
const cap = 'M-49 4 C-56 -40 -36 -71 0 -71 C36 -71 56 -40 49 4';

/** Hair styles. Each has a part behind the head and a part in front of it. */
export const hairs = {
  // The outline stops at (49, 4), so the added part must start there and lead back to (-49, 4).
  // The same holds for the other styles that use it.
  short: (c: string) => [
    '',
    path(`${cap} C46 -8 44 -16 40 -24 C22 -34 -22 -34 -40 -24 C-44 -16 -46 -8 -49 4Z`, c),
  ],
  parted: (c: string) => [
    '',
    path(`${cap} L42 -18 C20 -20 -4 -28 -18 -46 C-22 -32 -32 -22 -42 -18Z`, c),
  ],
  quiff: (c: string) => [
    '',
    path(
      'M-49 4 C-54 -18 -50 -38 -42 -46 C-40 -74 0 -88 30 -78 C52 -72 60 -40 49 4 C46 -10 44 -20 38 -30 C14 -24 -16 -28 -32 -38 C-40 -28 -45 -14 -49 4Z',
      c,
    ),
  ],
  cropped: (c: string) => [
    '',
    path(
      'M-47 0 C-52 -40 -32 -65 0 -65 C32 -65 52 -40 47 0 C44 -20 38 -32 28 -36 C10 -41 -10 -41 -28 -36 C-38 -32 -44 -20 -47 0Z',
      c,
    ),
  ],
  // Only the left side is drawn, and its mirror image gives the right one.
  balding: (c: string) => {
    const side = path('M-45 14 C-56 -4 -52 -28 -40 -42 C-41 -24 -40 -8 -41 12Z', c);
    return ['', side + mirrored(side)];
  },
  none: () => ['', ''],
  // The zigzag makes an uneven hairline. The second path adds tufts up to y -84, above the
  // outline, which ends at -71.
  tousled: (c: string) => [
    '',
    path(
      `${cap} C46 -8 44 -14 40 -20 L28 -32 L22 -18 L8 -34 L-2 -18 L-14 -34 L-24 -16 L-34 -30 C-42 -20 -46 -8 -49 4Z`,
      c,
    ) + path('M-30 -60 L-36 -78 L-12 -70 L-6 -84 L10 -71 L26 -80 L30 -60Z', c),
  ],
  // The front row is a low arch: its curls lie at y -44 at both ends and at -58 in the middle.
  curls: (c: string) => [
    curlsAround(c, 13, 56, 19, 216),
    times(7, (i) => disc(-39 + i * 13, -44 - Math.sin((i / 6) * Math.PI) * 14, 14, c)),
  ],
  // The ring covers 300 degrees instead of 216 and so comes further down. The two ovals add weight
  // beside the chin.
  longCurls: (c: string) => [
    curlsAround(c, 17, 62, 23, 300) + oval(-56, 56, 24, 28, c) + oval(56, 56, 24, 28, c),
    times(7, (i) => disc(-39 + i * 13, -44 - Math.sin((i / 6) * Math.PI) * 14, 14, c)),
  ],
  afro: (c: string) => [
    disc(0, -24, 80, c),
    path(
      'M-47 -2 C-52 -44 -30 -64 0 -64 C30 -64 52 -44 47 -2 C44 -24 34 -38 0 -38 C-34 -38 -44 -24 -47 -2Z',
      c,
    ),
  ],
  bob: (c: string) => [
    path('M-60 52 C-70 -40 -48 -74 0 -74 C48 -74 70 -40 60 52 C40 60 -40 60 -60 52Z', c),
    path(`${cap} C44 -14 26 -34 -16 -50 C-24 -30 -42 -16 -49 4Z`, c),
  ],
  // The fringe hangs down to about y -10 and stays clear of the eyes.
  fringe: (c: string) => [
    path('M-62 76 C-70 -40 -50 -75 0 -75 C50 -75 70 -40 62 76 C40 84 -40 84 -62 76Z', c),
    path(`${cap} L42 -14 C20 -8 -20 -8 -42 -14Z`, c),
  ],
  // The back falls to y 124. The strands in front of the head go on to 134 and frame the face.
  straight: (c: string) => [
    path(
      'M-58 0 C-64 -50 -40 -74 0 -74 C40 -74 64 -50 58 0 C58 50 62 90 70 124 L-70 124 C-62 90 -58 50 -58 0Z',
      c,
    ),
    path(`${cap} C46 -14 26 -30 0 -58 C-26 -30 -46 -14 -49 4Z`, c) +
      falling('M-49 -8 C-58 40 -48 90 -60 134 L-78 134 C-72 90 -66 40 -60 -8Z', c),
  ],
  waves: (c: string) => [
    path(
      'M-50 -40 C-80 -10 -52 12 -68 36 C-86 62 -60 74 -74 112 L74 112 C60 74 86 62 68 36 C52 12 80 -10 50 -40 C30 -84 -30 -84 -50 -40Z',
      c,
    ),
    path(`${cap} C44 -20 16 -34 -22 -56 C-28 -30 -44 -18 -49 4Z`, c),
  ],
  // The bun reaches from y -107 to -57. It lies behind the head, so the front hair covers its
  // lower part.
  bun: (c: string) => [
    disc(0, -82, 25, c),
    path(`${cap} C46 -20 32 -42 0 -44 C-32 -42 -46 -20 -49 4Z`, c),
  ],
  // At this height the head is about 30 wide on each side, so only the part of the bun beyond that
  // can be seen.
  lowBun: (c: string) => [
    disc(46, 44, 26, c),
    path(`${cap} C44 -18 18 -40 -10 -52 C-22 -36 -42 -20 -49 4Z`, c),
  ],
  ponytail: (c: string) => [
    path('M14 -62 C60 -96 100 -60 84 0 C78 30 86 44 70 72 C58 50 66 0 36 -30Z', c) +
      disc(36, -62, 10, '#e2574c'),
    path(`${cap} C46 -20 30 -40 0 -46 C-30 -40 -46 -20 -49 4Z`, c),
  ],
  plaits: (c: string) => {
    // The pieces are 17 apart but 24 high, so each one overlaps the one above it. They get
    // narrower towards the end, from 13 to 10.
    const plait = times(6, (i) => oval(-60 - i, 34 + i * 17, 13 - i * 0.6, 12, c));
    return [
      '',
      path(`${cap} C46 -14 26 -30 0 -58 C-26 -30 -46 -14 -49 4Z`, c) + plait + mirrored(plait),
    ];
  },
  // The strands start 7 apart and end 11.5 apart, so they fan out. The middle one ends at y 92 and
  // the outer ones at 62, which rounds the lower edge.
  locks: (c: string) => [
    times(13, (i) =>
      stroke(
        `M${(i - 6) * 7} -52 Q${(i - 6) * 13} -10 ${(i - 6) * 11.5} ${92 - Math.abs(i - 6) * 5}`,
        c,
        14,
      ),
    ),
    path(`${cap} C46 -14 34 -36 0 -40 C-34 -36 -46 -14 -49 4Z`, c),
  ],
  topKnot: (c: string) => [
    disc(10, -84, 19, c) + path('M-54 30 C-64 -40 -44 -74 0 -74 C44 -74 64 -40 54 30Z', c),
    path(`${cap} C46 -4 42 -16 36 -30 C14 -40 -6 -34 -24 -12 C-34 -12 -44 -6 -49 4Z`, c),
  ],
  crown: (c: string) => [
    '',
    path(`${cap} C46 -18 30 -40 0 -46 C-30 -40 -46 -18 -49 4Z`, c) +
      times(11, (i) => {
        // Runs from -180 to 0 degrees, which is from the left side over the top to the right.
        // Piece 0 lies at (-50, -12), piece 5 at (0, -70) and piece 10 at (50, -12).
        const angle = ((i * 18 - 180) * Math.PI) / 180;
        return at(
          Math.cos(angle) * 50,
          -12 + Math.sin(angle) * 58,
          1,
          turned(i * 18 + 20, oval(0, 0, 8, 12, c) + stroke('M-5 -7 L5 7', '#00000022', 2)),
        );
      }),
  ],
  // The plait hangs in front, on one side only, and moves inwards from x 55 to 43. The tie comes
  // last and closes its end.
  sidePlait: (c: string) => [
    '',
    path(`${cap} C44 -18 18 -40 -10 -52 C-22 -36 -42 -20 -49 4Z`, c) +
      times(7, (i) => oval(55 - i * 2, 30 + i * 16, 15 - i * 0.8, 12, c)) +
      disc(42, 138, 7, '#e2574c'),
  ],
  curtains: (c: string) => [
    '',
    path(`${cap} C50 -8 44 -26 0 -54 C-44 -26 -50 -8 -49 4Z`, c) +
      falling('M-49 -14 C-56 0 -54 14 -47 22 C-44 8 -42 -4 -38 -16Z', c),
  ],
  slick: (c: string) => [
    '',
    path(
      'M-47 6 C-54 -44 -34 -76 6 -78 C42 -76 54 -44 47 6 C46 -18 44 -32 38 -42 C16 -50 -20 -50 -38 -42 C-44 -32 -46 -18 -47 6Z',
      c,
    ) + faint(0.2, stroke('M-26 -50 Q-12 -70 14 -72 M-6 -50 Q8 -66 30 -64', '#ffffff', 3)),
  ],
  manBun: (c: string) => [
    disc(0, -78, 17, c),
    path(
      'M-47 4 C-54 -40 -34 -68 0 -70 C34 -68 54 -40 47 4 C45 -18 42 -30 34 -40 C14 -48 -14 -48 -34 -40 C-42 -30 -45 -18 -47 4Z',
      c,
    ),
  ],
  pixie: (c: string) => [
    '',
    path(
      'M-50 14 C-60 -44 -36 -74 4 -74 C44 -74 58 -40 50 14 L42 -14 C30 -12 10 -18 -6 -36 C-14 -18 -30 -10 -40 -10Z',
      c,
    ),
  ],
};

/**
 * Draws a lock on the left and its mirror image on the right. It is a constant below the styles
 * that use it, which works because they call it only when they run, after the module has loaded.
 */
const falling = (side: string, c: string) => path(side, c) + mirrored(path(side, c));

function curlsAround(
  c: string,
  count: number,
  radius: number,
  size: number,
  spread: number,
): string {
  // The disc comes after the curls and hides their inner halves, so there are no gaps between them
  // and the head.
  return (
    times(count, (i) => {
      // Spreads the curls evenly on both sides of the top, which is at -90 degrees. With 13 curls
      // over 216 degrees they go from -198 to 18 in steps of 18. The count must be at least 2,
      // because count - 1 divides.
      const angle = ((-90 - spread / 2 + (spread * i) / (count - 1)) * Math.PI) / 180;
      return disc(Math.cos(angle) * radius * 0.92, -10 + Math.sin(angle) * radius, size, c);
    }) + disc(0, -14, 56, c)
  );
}

/** Beards lie under the mouth. */
export const beards = {
  full: (c: string) =>
    path(
      'M-47 4 C-48 48 -28 76 0 76 C28 76 48 48 47 4 C42 18 34 24 22 21 C10 16 -10 16 -22 21 C-34 24 -42 18 -47 4Z',
      c,
    ),
  // Has the same upper edge as the full beard, but reaches down to y 112 instead of 76.
  long: (c: string) =>
    path(
      'M-47 4 C-54 54 -30 110 0 112 C30 110 54 54 47 4 C42 18 34 24 22 21 C10 16 -10 16 -22 21 C-34 24 -42 18 -47 4Z',
      c,
    ),
  // Drawn faintly, so that the skin shows through like stubble.
  short: (c: string) =>
    faint(
      0.62,
      path(
        'M-46 6 C-46 44 -26 64 0 64 C26 64 46 44 46 6 C42 26 34 28 22 23 C10 19 -10 19 -22 23 C-34 28 -42 26 -46 6Z',
        c,
      ),
    ),
  /** Without a moustache. */
  jaw: (c: string) =>
    path('M-47 4 C-50 50 -28 84 0 84 C28 84 50 50 47 4 C44 34 28 53 0 53 C-28 53 -44 34 -47 4Z', c),
  moustache: (c: string) =>
    path('M0 21 C-10 15 -24 20 -30 33 C-18 35 -6 34 0 28 C6 34 18 35 30 33 C24 20 10 15 0 21Z', c),
  // The second shape runs the other way round from the first, so it stays open as a hole and
  // leaves the mouth free.
  goatee: (c: string) =>
    path(
      'M-20 30 C-22 58 -14 70 0 70 C14 70 22 58 20 30 C16 18 -16 18 -20 30Z M-13 32 C-10 27 10 27 13 32 C10 46 -10 46 -13 32Z',
      c,
    ),
};

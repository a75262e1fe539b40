/*
 * Draws a certificate of 960 by 680 from shapes and lettering. `certificate` takes the colour and
 * wording from `looks`, adds the helper's name and its entry in `helpers`, and stacks everything
 * from the paper up to the signature. Later shapes lie over earlier ones, so their order matters.
 */
import { type HelperName, helpers } from '../../server/media/index.ts';
import { lettering } from './letters.mts';
import { sprig } from './nature.mts';
import {
  across,
  at,
  disc,
  mirrored,
  path,
  picture,
  rect,
  stroke,
  times,
  turned,
} from './shapes.mts';

const WIDE = 960;
const HIGH = 680;
const INK = '#3b3342';

/**
 * Each colour must be a hex value of six digits, because `certificate` appends two more for the
 * opacity: `66` gives 40 percent.
 */
const looks = {
  register: {
    colour: '#8f2a24',
    title: ['CERTIFICATE', 'OF REGISTRATION'],
    text: ['IS A REGISTERED CHARITY', 'AND MAY COLLECT GIFTS'],
  },
  books: {
    colour: '#2f6a5c',
    title: ['EXAMINED', 'ACCOUNTS'],
    text: ['HAS SHOWN US ITS BOOKS', 'AND EVERY COIN IS IN THEM'],
  },
};

/** Jagged paper with ribbons. */
const seal = (colour: string) =>
  path('M-26 30 L-44 112 L-16 96 L2 118 L8 40Z', colour) +
  path('M26 30 L44 112 L16 96 L-2 118 L-8 40Z', colour) +
  times(18, (i) => turned(i * 20, disc(0, -50, 12, '#d99a2b'))) +
  disc(0, 0, 52, across('#f3c45c', '#d99a2b')) +
  disc(0, 0, 40, '#f7d88a') +
  path('M0 24 C-34 2 -26 -24 -10 -22 Q-2 -20 0 -12 Q2 -20 10 -22 C26 -24 34 2 0 24Z', colour);

/** Draws a certificate of an NGO, with words that can be read when the picture is enlarged. */
export function certificate(kind: keyof typeof looks, helper: HelperName): string {
  const { colour, title, text } = looks[kind];
  // Drawn once and used twice. The mirrored copy is moved to the right edge, so the sprig at x 70
  // appears again at 960 - 70 = 890.
  const corner = at(70, 70, 1, turned(135, sprig(64, 3, colour)));
  // The border is made of nested rectangles, each covering the middle of the one before. Insets of
  // 24 and 34 leave a coloured band of 10, and insets of 44 and 47 leave a pale line of 3.
  return picture(
    WIDE,
    HIGH,
    rect(0, 0, WIDE, HIGH, across('#fdf6e3', '#fffcf2', '#f8ecd0')),
    rect(24, 24, WIDE - 48, HIGH - 48, colour, 6),
    rect(34, 34, WIDE - 68, HIGH - 68, '#fffaf0', 3),
    rect(44, 44, WIDE - 88, HIGH - 88, `${colour}66`, 2),
    rect(47, 47, WIDE - 94, HIGH - 94, '#fffaf0', 2),
    corner,
    at(WIDE, 0, 1, mirrored(corner)),
    at(WIDE / 2, 92, 1, lettering(title, 38, colour, 0.85)),
    at(WIDE / 2, 252, 1, lettering([helper.toUpperCase()], 44, INK, 0.95)),
    stroke(`M${WIDE * 0.14} 322 H${WIDE * 0.86}`, '#d99a2b', 3),
    at(WIDE / 2, 356, 1, lettering(text, 21, INK, 0.75)),
    at(WIDE / 2, 500, 0.95, seal(colour)),
    at(220, 560, 1, lettering([`SINCE ${helpers[helper]}`], 18, INK, 0.75)),
    stroke('M140 540 H300 M660 540 H820', `${INK}88`, 2),
    stroke('M672 528 q14 -46 24 -10 t22 -4 q12 -24 18 2 t28 -6 q16 -14 42 -4', '#2d4f8f', 4),
    at(740, 560, 1, lettering(['THE TOWN CLERK'], 18, INK, 0.75)),
  );
}

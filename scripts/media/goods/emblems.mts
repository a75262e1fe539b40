/*
 * Builds emblems as SVG strings in colours that the caller picks, so that one shape fits light and
 * dark products. Later shapes cover earlier ones, and the caller sets size and place.
 */
import { leaf, sprig } from '../nature.mts';
import { at, disc, path, stroke, times, turned } from '../shapes.mts';

/** Symbols that are printed on products. The middle of each is at (0, 0), and it is about 200 wide. */

export const fish = (colour: string, eye = '#ffffff') =>
  path(
    'M-104 0 C-60 -58 34 -54 74 -8 L112 -42 C102 -14 102 14 112 42 L74 8 C34 54 -60 58 -104 0Z',
    colour,
  ) +
  stroke('M-52 -26 Q-36 0 -52 26', eye, 5) +
  disc(-72, -7, 6, eye);

/** A sun with eleven rays. */
export const sunrise = (colour: string) =>
  path('M-48 0 a48 48 0 0 1 96 0Z', colour) +
  times(11, (i) => turned(-90 + i * 18, stroke('M0 -62 V-92', colour, 8))) +
  stroke('M-96 14 H96 M-62 32 H62 M-30 50 H30', colour, 7);

export const dove = (colour: string, twig = '#7f9a5c') =>
  path(
    'M-118 44 L-52 14 C-78 -36 -66 -92 -20 -126 C-10 -82 14 -52 44 -34 C54 -58 90 -58 98 -32 L120 -24 L98 -14 C94 26 52 52 2 50 C-24 50 -44 44 -58 36 L-104 66Z',
    colour,
  ) +
  path('M-30 10 C-44 -30 -34 -72 -20 -92 C-4 -56 14 -36 34 -22 C24 10 -4 20 -30 10Z', '#00000014') +
  disc(78, -34, 4.5, '#3b3342') +
  at(116, -22, 1, turned(118, sprig(52, 3, twig)));

/**
 * The large arc runs round the left side, and the smaller one comes back inside it. The ends are
 * about 125.5 apart, so the inner radius of 64 is only just large enough to span them.
 */
export const moon = (colour: string) =>
  path('M14 -78 A80 80 0 1 0 78 30 A64 64 0 0 1 14 -78Z', colour);

export const bowl = (colour: string, steam = '#ffffff') =>
  stroke(
    'M-40 -34 q-14 -22 0 -42 q14 -20 0 -40 M0 -34 q-14 -22 0 -42 q14 -20 0 -40 M40 -34 q-14 -22 0 -42 q14 -20 0 -40',
    steam,
    7,
  ) +
  path('M-104 -12 H104 C100 46 60 78 34 82 V94 H-34 V82 C-60 78 -100 46 -104 -12Z', colour) +
  path('M-104 -12 H104 L102 4 H-102Z', '#ffffff44');

/**
 * The turns of 38 and 142 are equally far from 90, so each pair mirrors itself across the stem.
 * Every second pair sits 6 lower, and the stem is painted over the leaf ends.
 */
export const twig = (colour: string) =>
  times(5, (i) =>
    at(
      -72 + i * 34,
      -8 + (i % 2) * 6,
      1,
      turned(38, leaf(52, colour)),
      turned(142, leaf(52, colour)),
    ),
  ) +
  stroke('M-100 0 Q0 -10 96 0', colour, 6) +
  at(96, 0, 1, turned(90, leaf(44, colour)));

/*
 * Text becomes SVG lines here. The letters table holds a width and a path for a character, widthOf
 * adds up a line to find where it must start, and lettering walks along it letter by letter.
 * Positions inside a line are in the table's units; the outer at turns them into the asked height.
 * A character that the table lacks, such as a small letter, throws an error.
 */
import { at, stroke } from './shapes.mts';

/**
 * The shapes of capital letters and digits, six units high, with their widths. They make fonts unnecessary.
 */
const letters: Record<string, [width: number, line: string]> = {
  ' ': [1.6, ''],
  '’': [0, 'M0 0 L-0.3 1.3'],
  A: [4, 'M0 6 L2 0 L4 6 M0.8 4 H3.2'],
  B: [3.6, 'M0 0 V6 H2 a1.6 1.6 0 0 0 0 -3.2 H0 M0 0 H1.8 a1.4 1.4 0 0 1 0 2.8'],
  C: [4, 'M4 1 A2.4 3 0 1 0 4 5'],
  D: [4, 'M0 0 V6 H1.2 a2.8 3 0 0 0 0 -6Z'],
  E: [3.2, 'M3.2 0 H0 V6 H3.2 M0 3 H2.6'],
  F: [3.2, 'M3.2 0 H0 V6 M0 3 H2.6'],
  G: [4.2, 'M4 1 A2.4 3 0 1 0 4.2 4.6 V3.4 H2.6'],
  H: [4, 'M0 0 V6 M4 0 V6 M0 3 H4'],
  I: [0, 'M0 0 V6'],
  J: [2.8, 'M2.8 0 V4.4 a1.4 1.6 0 0 1 -2.8 0'],
  K: [3.8, 'M0 0 V6 M3.6 0 L0 3.6 M1.3 2.4 L3.8 6'],
  L: [3, 'M0 0 V6 H3'],
  M: [4.6, 'M0 6 V0 L2.3 3.8 L4.6 0 V6'],
  N: [4, 'M0 6 V0 L4 6 V0'],
  O: [4.6, 'M2.3 0 a2.3 3 0 1 0 0.01 0Z'],
  P: [3.6, 'M0 6 V0 H2 a1.6 1.65 0 0 1 0 3.3 H0'],
  Q: [4.6, 'M2.3 0 a2.3 3 0 1 0 0.01 0Z M2.9 4.3 L4.6 6.3'],
  R: [3.8, 'M0 6 V0 H2 a1.6 1.65 0 0 1 0 3.3 H0 M2 3.3 L3.8 6'],
  S: [3.6, 'M3.4 0.9 C2.8 -0.4 0.2 -0.3 0.2 1.5 C0.2 3.2 3.6 2.7 3.6 4.5 C3.6 6.4 0.6 6.4 0 5'],
  T: [4, 'M0 0 H4 M2 0 V6'],
  U: [4, 'M0 0 V4 a2 2 0 0 0 4 0 V0'],
  V: [4, 'M0 0 L2 6 L4 0'],
  W: [5.6, 'M0 0 L1.4 6 L2.8 1.4 L4.2 6 L5.6 0'],
  X: [4, 'M0 0 L4 6 M4 0 L0 6'],
  Y: [4, 'M0 0 L2 3 L4 0 M2 3 V6'],
  Z: [3.8, 'M0 0 H3.8 L0 6 H3.8'],
  0: [4, 'M2 0 a2 3 0 1 0 0.01 0Z'],
  1: [1.4, 'M0 1.4 L1.4 0 V6'],
  2: [3.7, 'M0.2 1.4 C0.4 -0.5 3.6 -0.4 3.6 1.7 C3.6 3.2 1 4.4 0 6 H3.7'],
  3: [
    3.7,
    'M0.2 0.9 C1 -0.4 3.4 -0.2 3.4 1.5 C3.4 2.9 1.5 2.9 1.5 2.9 C5 3 4.2 6 1.9 6 Q0.6 6 0 5',
  ],
  4: [4, 'M2.9 6 V0 L0 4.2 H4'],
  5: [3.7, 'M3.3 0 H0.6 L0.3 2.7 C1.4 2 3.7 2.2 3.7 4.1 C3.7 6.4 0.7 6.5 0 5.1'],
  6: [3.7, 'M3.2 0 C1 0.6 0 2.4 0 4.1 a1.85 1.9 0 1 0 3.7 0 a1.85 1.9 0 0 0 -3.6 -0.5'],
  7: [3.6, 'M0 0 H3.6 L1.2 6'],
  8: [3.8, 'M1.9 2.8 a1.5 1.4 0 1 1 0.01 0Z M1.9 2.8 a1.9 1.6 0 1 0 0.01 0Z'],
  9: [3.7, 'M0.5 6 C2.7 5.4 3.7 3.6 3.7 1.9 a1.85 1.9 0 1 0 -3.7 0 a1.85 1.9 0 0 0 3.6 0.5'],
};

/**
 * Space between two letters, in the same units of a sixth of the letter height.
 */
const GAP = 1.7;

/**
 * Starting at -GAP takes off the gap after the last letter: HI is -1.7 + 5.7 + 1.7 = 5.7 wide.
 */
const widthOf = (line: string) =>
  [...line].reduce((width, letter) => width + letters[letter][0] + GAP, -GAP);

/** Draws centred lines of capital letters below each other. The first one starts at (0, 0). */
export const lettering = (lines: string[], height: number, colour: string, weight = 0.9) =>
  lines
    .map((line, row) => {
      let x = -widthOf(line) / 2;
      const drawn = [...line].map((letter) => {
        const [width, shape] = letters[letter];
        // A space has an empty path, so it adds no stroke and just moves x on.
        const piece = shape && at(x, 0, 1, stroke(shape, colour, weight));
        x += width + GAP;
        return piece;
      });
      // With a height of 42 the letters are scaled by 7 and the second line starts at 67.2.
      return at(0, row * height * 1.6, height / 6, ...drawn);
    })
    .join('');

/*
 * Builds the SVG fragments for news pictures set inside a building, on a canvas 900 wide and 540
 * high. Each entry is a function without arguments that returns strings in painting order, so a
 * later part covers an earlier one and moving an entry changes what is hidden. `at` and `turned`
 * give their parts a local frame, so coordinates inside count from that frame's origin and a
 * negative y goes up. Nothing is drawn until an entry is called, and the entries share only the
 * canvas size and a loaf helper, no changing state.
 */
import { sprig } from '../nature.mts';
import {
  across,
  at,
  disc,
  down,
  glow,
  oval,
  path,
  rect,
  stroke,
  times,
  turned,
} from '../shapes.mts';
import { arch, cross, figure, loaf, mug } from '../things.mts';

/**
 * Walls, tables and floors take their extent from these two, while objects stand at fixed
 * coordinates. A change here would move the edges and leave the objects where they are.
 */
const W = 900;
const H = 540;

/** Pictures of news that happen inside a building. */
export const indoors = {
  // The baker stands at y = 500 in scale 3 and is drawn before the counter, whose top edge at 382
  // hides whatever is less than about 39 units above the feet. Goods on the counter come after it
  // and rest at 384. On the shelves `(i + row) % 3` is 0 for a round loaf: places 0 and 3 on the
  // upper shelf, place 2 on the lower one.
  bakery: () => [
    rect(0, 0, W, H, down('#f3cf9c', '#e8b47c')),
    times(9, (i) => rect(i * 104, 0, 3, H, '#b9793f22')),
    ...[150, 286].map(
      (y, row) =>
        rect(50, y, 500, 16, '#8a5436', 4) +
        rect(50, y + 16, 500, 8, '#5f363044') +
        times(4, (i) =>
          at(122 + i * 118, y, 0.36 + ((i + row) % 2) * 0.05, (i + row) % 3 ? loaf() : roundLoaf()),
        ),
    ),
    glow(690, 110, 210, '#fff0b8', '99'),
    stroke('M690 0 V72', '#5d3c2f', 5),
    path('M640 116 Q644 72 690 70 Q736 72 740 116Z', '#3f7f86'),
    oval(690, 116, 50, 9, '#fff3cf'),
    at(
      690,
      500,
      3,
      figure('#fffaf0', '#6b3a2a', '#f0c8a4'),
      path('M-14 -58 H14 V-34 H-14Z', '#c4574a'),
      path('M-14 -92 C-24 -112 -8 -122 0 -116 C10 -122 24 -110 14 -92Z', '#fffaf0'),
    ),
    rect(0, 392, W, 148, down('#9a6040', '#6d4031')),
    rect(0, 382, W, 18, '#c98a5a'),
    times(7, (i) => rect(22 + i * 128, 418, 104, 100, '#7f4c3466', 6)),
    at(150, 384, 0.62, loaf()),
    at(304, 384, 0.54, roundLoaf()),
    at(
      452,
      384,
      1,
      rect(-66, -76, 132, 76, '#2f4a46', 5),
      rect(-58, -68, 116, 60, '#3f5f58', 3),
      stroke('M-40 -50 H38 M-40 -36 H22', '#f6ecd2', 5),
      at(0, -20, 0.36, path('M0 16 C-40 -10 -22 -36 0 -18 C22 -36 40 -10 0 16Z', '#f08c7a')),
    ),
    at(810, 384, 0.5, loaf()),
  ],

  // The rows of people mix numbers and strings, so their values have the type `string | number`
  // and need `Number` and `String` before use. The tablecloth from y = 372 is drawn after the
  // people and covers their legs, then the pot and bowls go on top of it. The bowl colours are
  // picked by `i` without a remainder, so a fourth bowl would need a fourth colour.
  soup: () => [
    rect(0, 0, W, H, down('#dfe6cf', '#f3e3bf')),
    path('M90 40 H330 V240 H90Z', '#bfe0e0'),
    path('M90 180 Q180 140 330 190 V240 H90Z', '#8db58a'),
    stroke('M90 40 H330 V240 H90Z M210 40 V240 M90 140 H330', '#fffaf0', 12),
    rect(420, 80, 420, 14, '#8a5436', 4),
    ...[462, 530, 598, 666, 734, 802].map((x, i) =>
      at(x, 80, 0.6, mug(['#c4574a', '#3f7f86', '#e0a13a'][i % 3], '#ffffff00')),
    ),
    ...[
      [180, '#c4574a', '#2a2024', '#a8683f'],
      [420, '#3f7f86', '#e8e2da', '#f0c8a4'],
      [640, '#e0a13a', '#6b3a2a', '#f6d2b4'],
      [800, '#6f4f8a', '#1f1a1c', '#7a4a32'],
    ].map(([x, cloth, hair, skin]) =>
      at(Number(x), 482, 2.8, figure(String(cloth), String(hair), String(skin))),
    ),
    rect(0, 372, W, 168, down('#fbf0dc', '#e0c39a')),
    times(15, (i) => rect(i * 62, 372, 30, 168, '#d9574a33')),
    at(
      300,
      446,
      1.3,
      oval(0, 2, 118, 12, '#5f363044'),
      stroke('M-112 -74 h-22 v24 h22 M112 -74 h22 v24 h-22', '#6d7276', 9),
      path(
        'M-110 -110 H110 V-20 Q110 2 86 2 H-86 Q-110 2 -110 -20Z',
        across('#8f969c', '#cfd4d6', '#7a8086'),
      ),
      oval(0, -110, 110, 20, '#6d7276'),
      oval(0, -108, 98, 15, '#e8933a'),
      ...[-60, -20, 24, 62].map((x, i) =>
        disc(x, -108 + (i % 2) * 5, 7, i % 2 ? '#c4574a' : '#6f9450'),
      ),
      stroke(
        'M-40 -140 q-14 -24 0 -46 M0 -146 q-14 -24 0 -50 M42 -140 q-14 -24 0 -44',
        '#ffffffaa',
        8,
      ),
      stroke('M66 -116 L116 -210', '#8a5436', 9),
    ),
    ...[546, 668, 790].map((x, i) =>
      at(
        x,
        470 + (i % 2) * 20,
        1,
        oval(0, 3, 50, 8, '#5f363044'),
        path('M-52 -40 H52 Q46 0 18 2 H-18 Q-46 0 -52 -40Z', ['#3f7f86', '#fffaf0', '#c4574a'][i]),
        oval(0, -40, 52, 12, '#e8933a'),
        disc(-12, -40, 5, '#6f9450'),
        disc(16, -38, 5, '#c4574a'),
      ),
    ),
    at(96, 500, 0.5, loaf()),
  ],

  // Tools and devices are drawn around (0, 0), rotated there by `turned` and only then placed by
  // `at`, so an angle can change without moving the object. Offset dark copies come first and act
  // as shadows. On the clock, marks stand 30 degrees apart, and those with `i % 3` equal to 0 are
  // 20 long instead of 10, which stresses the quarters. The third number of the last three rows is
  // an angle.
  repair: () => [
    rect(0, 0, W, H, '#b8784a'),
    times(5, (i) => rect(0, i * 112, W, 108, i % 2 ? '#c08250' : '#b0703f')),
    at(
      216,
      230,
      1,
      turned(
        -6,
        rect(-134, -92, 276, 196, '#3a201a44', 22),
        rect(-140, -100, 276, 196, '#5f8f94', 22),
        disc(-66, -2, 58, '#2f4a50'),
        disc(-66, -2, 44, '#3f6068'),
        times(5, (i) => rect(-98, -32 + i * 14, 64, 4, '#2f4a50')),
        rect(10, -66, 104, 46, '#fbe9c2', 6),
        stroke('M24 -42 H100 M72 -58 V-28', '#b8453b', 4),
        disc(34, 36, 20, '#f7dca0'),
        disc(90, 36, 20, '#f7dca0'),
        stroke('M34 36 V20 M90 36 L102 26', '#6d4031', 5),
      ),
    ),
    at(
      640,
      196,
      1,
      turned(
        14,
        disc(8, 10, 114, '#3a201a44'),
        disc(0, 0, 114, '#e0a13a'),
        disc(0, 0, 94, '#fffaf0'),
        times(12, (i) => turned(i * 30, rect(-3, -86, 6, i % 3 ? 10 : 20, '#4a3a38', 2))),
        stroke('M0 0 L-34 -40 M0 0 L10 -68', '#4a3a38', 9),
        disc(0, 0, 10, '#b8453b'),
      ),
    ),
    at(
      420,
      420,
      1,
      turned(
        -28,
        rect(-170, -12, 150, 30, '#c4574a', 12),
        rect(-24, -5, 160, 14, '#cfd4d6', 3),
        path('M134 -8 L160 -4 V8 L134 12Z', '#aab0b4'),
      ),
    ),
    at(
      748,
      424,
      1,
      turned(
        32,
        stroke('M-110 0 H90', '#8f969c', 26),
        disc(-122, 0, 36, '#8f969c'),
        path('M-170 -14 H-122 V14 H-170Z', '#b0703f'),
        disc(104, 0, 28, '#8f969c'),
        disc(104, 0, 13, '#c08250'),
      ),
    ),
    at(
      150,
      452,
      1,
      disc(5, 7, 62, '#3a201a44'),
      disc(0, 0, 62, '#fffaf0'),
      ...[
        [-24, -18],
        [14, -28],
        [-4, 6],
        [30, 10],
        [-30, 22],
        [8, 34],
      ].map(([x, y], i) =>
        at(
          x,
          y,
          1,
          disc(0, 0, 10, i % 2 ? '#e0a13a' : '#8f969c'),
          turned(i * 40, rect(-7, -1.5, 14, 3, '#4a3a38')),
        ),
      ),
    ),
    ...[
      [372, 76, 20],
      [430, 312, 70],
      [560, 486, -30],
    ].map(([x, y, angle]) =>
      at(
        x,
        y,
        1,
        turned(angle, rect(-3, -26, 7, 50, '#d6d2cc', 2), rect(-9, -30, 19, 8, '#aab0b4', 2)),
      ),
    ),
  ],

  // The keyboard has 24 white keys, 12 apart and 11 wide. A black key starts 8 to the right of
  // white key `i` and so straddles the gap after it. Remainders 2 and 6 of `i % 7` get none, which
  // matches E and B when the first key is a C. The case at y = 340 is drawn after the pipes and
  // hides the tips of their feet.
  organ: () => [
    rect(0, 0, W, H, down('#4a3346', '#7d4f4a')),
    path(arch(450, 470, 400, 560), down('#c98a5f', '#8d5a48')),
    glow(450, 130, 340, '#ffe0a0', '88'),
    ...[-1, 1].flatMap((side) =>
      [0, 1, 2].map((group) =>
        times(5, (i) => {
          // `side` mirrors the pipes about the middle at 450. Offsets run from 34 to 34 + 224 + 84
          // = 342, so with 9 for half a pipe they span 99 to 801, just inside the case from 96 to
          // 804.
          const x = 450 + side * (34 + group * 112 + i * 21);
          // Outer groups start lower by 46. Groups 0 and 2 fall towards the outside and group 1
          // rises: group 0 goes from 306 down to 250, group 1 from 204 up to 260.
          const high = 250 - group * 46 + (group === 1 ? i : 4 - i) * 14;
          // The top lies at 330 minus the height while the foot is fixed, so pipes grow upwards
          // from one common line.
          return (
            path(
              `M${x - 9} ${330 - high} H${x + 9} V322 L${x + 4} 344 H${x - 4} L${x - 9} 322Z`,
              across('#b98a3a', '#ffe6a8', '#c9963f'),
            ) +
            oval(x, 330 - high, 9, 3.4, '#5d3c2f') +
            path(`M${x - 6} 306 H${x + 6} L${x} 288Z`, '#5d3c2f')
          );
        }),
      ),
    ),
    rect(96, 340, 708, 22, '#6d3f2f', 5),
    rect(116, 362, 668, 178, down('#8a5436', '#5f3630')),
    ...[140, 640].map((x) => rect(x, 386, 120, 130, '#6d3f2f', 8)),
    rect(300, 378, 300, 30, '#4a2c28', 5),
    times(24, (i) => rect(306 + i * 12, 382, 11, 22, '#fffaf0', 2)),
    times(24, (i) =>
      i % 7 === 2 || i % 7 === 6 ? '' : rect(314 + i * 12, 382, 6, 13, '#2a2024', 1),
    ),
    rect(388, 330, 124, 48, '#fff8e6', 3),
    stroke('M398 344 H502 M398 354 H502 M398 364 H502', '#8a6a5c', 2),
    at(450, 560, 2.4, figure('#3f5a76', '#6b4a3a', '#f0c8a4'), disc(0, -89, 12, '#6b4a3a')),
    at(450, 84, 1, cross(30, '#fff0c4')),
    ...[170, 730].map((x, i) => at(x, 540, 1, turned(i ? -8 : 8, sprig(120, 5, '#6b7f4f')))),
  ],
};

/**
 * The base lies on y = 0, so `at` can set the loaf on a shelf by the shelf's own y. This constant
 * is defined after the pictures that use it, which works because they read it only when called; a
 * call while the module loads would throw.
 */
const roundLoaf = () =>
  path('M-112 0 C-136 -90 -70 -128 0 -128 C70 -128 136 -90 112 0Z', down('#d98f42', '#a85f2a')) +
  stroke('M-64 -44 Q0 -96 64 -44 M-44 -92 Q0 -40 44 -92', '#f7dca8', 10);

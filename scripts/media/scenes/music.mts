/*
 * Builds SVG fragments for scenes of singers, instruments and a concert stage. A scene takes the
 * width and height of the picture and returns an array of fragments in painting order, so what
 * comes later covers what comes earlier. Positions are mostly fractions of w and h, while figures
 * are drawn in fixed units around their own origin and then placed and scaled with at(). The
 * helpers note and performer are constants declared below the scenes that call them, so a scene
 * may be called only once the module has finished loading.
 */
import { flower, sky, sprig, star } from '../nature.mts';
import {
  across,
  at,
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
} from '../shapes.mts';
import { arch, cross, raisedArm } from '../things.mts';

/** Pictures of singing people and of instruments. */
export const music = {
  // Two rows of singers stand in front of three windows. The spacing follows w and h, but the
  // figures keep their size, so a much narrower picture would push the singers into each other.
  choir: (w: number, h: number) => {
    // Indexed by i % 7 together with hairs, so both lists need seven entries; a shorter one would
    // put undefined into the markup as a colour.
    const skins = ['#f0bfa2', '#7a4c31', '#dfae82', '#c98f5f', '#573424', '#f6d3bd', '#a06a43'];
    // Entry n belongs to the same singer as skins[n]; reordering one list alone changes the pairs.
    const hairs = ['#6a4128', '#221b1f', '#9c4a26', '#221b1f', '#3a2520', '#d8a458', '#a8a29d'];
    // Draws one singer with the centre of the face at 0,0 and the robe reaching down to y 250. The
    // number i settles hair, skin and mouth width, so the same i gives the same singer.
    const singer = (i: number) => {
      // Even numbers get long hair, which needs an extra shape behind the head as well as another
      // fringe.
      const long = i % 2 === 0;
      // The order gives the depth: long hair first, so that neck and robe cover it, then the face,
      // then the fringe over the forehead. The hands come last because they lie on the edges of
      // the open folder.
      return (
        (long ? path('M-35 -8 C-40 -54 40 -54 35 -8 L38 40 H-38Z', hairs[i % 7]) : '') +
        rect(-11, 20, 22, 26, skins[i % 7]) +
        path('M-72 250 L-58 66 C-54 46 -30 40 0 40 C30 40 54 46 58 66 L72 250Z', '#9c2f3f') +
        path('M-24 41 L0 82 L24 41 L36 46 L8 112 V250 H-8 V112 L-36 46Z', '#f9e6c0') +
        oval(0, 0, 29, 34, skins[i % 7]) +
        path(
          long
            ? 'M-31 2 C-38 -46 38 -46 31 2 C24 -14 6 -18 -8 -26 C-14 -14 -26 -10 -31 2Z'
            : 'M-30 -4 C-36 -44 36 -44 30 -4 C26 -20 -26 -20 -30 -4Z',
          hairs[i % 7],
        ) +
        stroke('M-15 0 q5 -5 10 0 M5 0 q5 -5 10 0', '#2a1d1f', 2.6) +
        oval(0, 17, 6 + (i % 3), 8, '#6b2730') +
        path('M-44 108 L0 118 L44 108 L40 156 L0 166 L-40 156Z', '#2f3f5c') +
        stroke('M0 118 V166', '#ffffff44', 2) +
        disc(-40, 136, 10, skins[i % 7]) +
        disc(40, 136, 10, skins[i % 7])
      );
    };
    // The front row starts at 0.168, about half a step of 0.166 after the back row at 0.085, so
    // its heads fall between those behind. Passing i * 3 + 1 gives 1, 4, 7, 10 and 13, which
    // alternate short and long hair and pick five different skins. In the windows, fill and
    // outline are separate elements built from the same arch() arguments, and these must stay
    // equal.
    return [
      rect(0, 0, w, h, down('#f3cf98', '#e2a468')),
      ...[0.15, 0.5, 0.85].map(
        (x) =>
          path(arch(w * x, h * 0.72, 86, 380), down('#fff3cf', '#f7b976')) +
          `<path d="${arch(w * x, h * 0.72, 86, 380)}" fill="none" stroke="#b5784a" stroke-width="10"/>` +
          stroke(
            `M${w * x} ${h * 0.1} V${h * 0.7} M${w * x - 86} ${h * 0.34} H${w * x + 86}`,
            '#b5784a',
            6,
          ),
      ),
      times(6, (i) => at(w * (0.085 + i * 0.166), h * 0.42, 1, singer(i + 2))),
      times(5, (i) => at(w * (0.168 + i * 0.166), h * 0.62, 1.14, singer(i * 3 + 1))),
      ...[
        [0.08, 0.16],
        [0.34, 0.1],
        [0.66, 0.14],
        [0.93, 0.1],
      ].map(([x, y], i) => at(w * x, h * y, 1, turned(i * 8 - 10, note(i % 2 === 0)))),
    ];
  },

  'raised-hands': (w: number, h: number) => {
    // One shade per row of arms, picked by the last number of each entry below; the others are x,
    // y, scale and lean. Entries run from the far row 0 to the near row 2, so nearer arms cover
    // farther ones, and a y above 1 puts the origin below the lower edge. Row 1 is mirrored for
    // variety. The nine light beams turn by (i - 4) * 17, from -68 to 68 degrees, evenly about the
    // vertical.
    const tones = ['#7c3d5c', '#5a2c52', '#3a1f42'];
    return [
      sky(w, h, '#5b2a58', '#c9506a', '#f99a5b'),
      glow(w * 0.5, h * 0.24, 460, '#ffe9a8', 'ee'),
      times(
        9,
        (i) =>
          `<path d="M0 0 L-26 760 L26 760Z" fill="#fff3c42e" transform="translate(${w / 2} ${h * 0.1}) rotate(${(i - 4) * 17})"/>`,
      ),
      at(w * 0.5, h * 0.2, 1, cross(74, '#fff8e2')),
      ...[
        [0.08, 0.95, 0.8, -8, 0],
        [0.26, 0.92, 0.72, 6, 0],
        [0.4, 0.94, 0.7, -5, 0],
        [0.62, 0.93, 0.74, 7, 0],
        [0.78, 0.92, 0.72, -6, 0],
        [0.93, 0.95, 0.8, 9, 0],
        [0.17, 1.08, 1.05, -7, 1],
        [0.36, 1.1, 1, 8, 1],
        [0.69, 1.1, 1.04, -8, 1],
        [0.86, 1.06, 1.05, 6, 1],
        [0.04, 1.22, 1.3, 8, 2],
        [0.52, 1.3, 1.25, 3, 2],
        [0.99, 1.2, 1.3, -9, 2],
      ].map(([x, y, s, lean, row]) =>
        at(
          w * x,
          h * y,
          s,
          turned(
            lean,
            row % 2
              ? mirrored(raisedArm(tones[row], tones[row]))
              : raisedArm(tones[row], tones[row]),
          ),
        ),
      ),
      ...[0.12, 0.31, 0.5, 0.7, 0.9].map((x) =>
        at(w * x, h * 0.99, 1, disc(0, -30, 42, '#3a1f42'), oval(0, 48, 96, 50, '#3a1f42')),
      ),
    ];
  },

  // On the music sheet, a note head and its stem use the same step, (i * 7 + row * 5 + page * 3) %
  // 4, and must change together: with step 0 in row 0 the stem runs from -184 to -169, exactly the
  // height of the head's centre. The keyboard is 0.9 of w wide and split into 27 white keys of
  // 0.0333 each. Black keys sit on the borders between them, moved left by 9, half their width;
  // skipping borders 2 and 6 of every seven leaves groups of two and three.
  piano: (w: number, h: number) => [
    rect(0, 0, w, h, down('#4f7f7c', '#3a5f66')),
    times(10, (i) => rect(i * 100, 0, 3, h, '#ffffff10')),
    glow(w * 0.84, h * 0.2, 330, '#ffe3a0', 'aa'),
    rect(w * 0.06, h * 0.32, w * 0.88, h * 0.34, down('#8a4f35', '#6d3b2d'), 10),
    rect(w * 0.04, h * 0.3, w * 0.92, 22, '#a8653f', 6),
    at(
      w * 0.42,
      h * 0.62,
      1,
      rect(-160, -196, 320, 12, '#5a2f26', 4),
      turned(-1, rect(-146, -190, 144, 190, '#fff8e6', 3), rect(2, -190, 144, 190, '#f7ecd2', 3)),
      times(4, (row) =>
        times(
          2,
          (page) =>
            times(4, (line) =>
              rect(-132 + page * 148, -172 + row * 44 + line * 6, 116, 1.6, '#8a7466'),
            ) +
            times(
              5,
              (i) =>
                oval(
                  -120 + page * 148 + i * 23,
                  -160 + row * 44 + ((i * 7 + row * 5 + page * 3) % 4) * 6 - 9,
                  4.6,
                  3.6,
                  '#3a2a30',
                ) +
                rect(
                  -116.6 + page * 148 + i * 23,
                  -184 + row * 44 + ((i * 7 + row * 5 + page * 3) % 4) * 6,
                  1.8,
                  15,
                  '#3a2a30',
                ),
            ),
        ),
      ),
    ),
    at(
      w * 0.84,
      h * 0.305,
      1,
      rect(-34, -10, 68, 10, '#c9953f', 4),
      rect(-4, -90, 8, 84, '#c9953f'),
      path('M-30 -140 H30 L56 -76 H-56Z', '#ffe9b0'),
      oval(0, -76, 56, 6, '#fff8dc'),
    ),
    at(
      w * 0.14,
      h * 0.305,
      0.9,
      ...[-30, -10, 12, 32].map((a, i) =>
        turned(
          a,
          stroke('M0 -40 V-120', '#5f8f5c', 5),
          flower(0, -126, 15, ['#f4705c', '#fff3da', '#f6c453', '#f4a3a0'][i]),
        ),
      ),
      path('M-26 -70 H26 L34 0 H-34Z', '#f3e3c6'),
    ),
    rect(w * 0.02, h * 0.66, w * 0.96, h * 0.05, '#5a2f26', 6),
    rect(w * 0.05, h * 0.7, w * 0.9, h * 0.17, '#fffaf0'),
    times(27, (i) => rect(w * 0.05 + i * w * 0.0333, h * 0.7, 2.4, h * 0.17, '#b8a898')),
    times(26, (i) =>
      [2, 6].includes(i % 7)
        ? ''
        : rect(w * 0.05 + (i + 1) * w * 0.0333 - 9, h * 0.7, 18, h * 0.105, '#2a2030', 3),
    ),
    rect(w * 0.02, h * 0.87, w * 0.96, h * 0.05, '#8a4f35', 6),
    rect(w * 0.04, h * 0.92, w * 0.92, h * 0.1, '#5a2f26'),
  ],

  // Inside the turned group the body is painted over the lower end of the neck, so a second strip
  // from -110 to -22 brings the fingerboard back on top of it. The 11 frets run from -380 to -70
  // in steps of 31. The six strings lie from -12.5 to 12.5, evenly about the middle, and end at y
  // 122, on the bridge that spans 112 to 130. Frets and strings come last so that nothing hides
  // them.
  guitar: (w: number, h: number) => [
    rect(0, 0, w, h, down('#e3a25f', '#d3824f')),
    disc(w * 0.5, h * 0.4, 290, '#f3c27a'),
    rect(0, h * 0.84, w, h * 0.16, down('#7a4632', '#54302c')),
    oval(w * 0.5, h * 0.89, 220, 20, '#3a1f2044'),
    at(
      w * 0.12,
      h * 0.9,
      1.5,
      ...[-30, -12, 8, 26].map((a, i) =>
        at(0, -80, 1, turned(a, sprig(190 - i * 14, 6, i % 2 ? '#4f7f5a' : '#6b9c5c'))),
      ),
      path('M-46 -94 H46 L34 0 H-34Z', '#fbeed6'),
      stroke('M-42 -64 L42 -64 M-39 -44 L39 -44', '#3f7f86', 7),
    ),
    at(
      w * 0.55,
      h * 0.65,
      1.08,
      turned(
        9,
        rect(-17, -390, 34, 330, across('#6d3b2d', '#8a4f35', '#5a2f26')),
        path('M-24 -390 L-30 -476 Q0 -490 30 -476 L24 -390Z', '#5a2f26'),
        ...[-460, -436, -412].map((y) => disc(-34, y, 8, '#f3dfb4') + disc(34, y, 8, '#f3dfb4')),
        path(
          'M0 -110 C60 -116 112 -90 104 -30 C98 4 92 14 104 46 C150 96 150 214 0 216 C-150 214 -150 96 -104 46 C-92 14 -98 4 -104 -30 C-112 -90 -60 -116 0 -110Z',
          '#7a3f28',
        ),
        path(
          'M0 -100 C54 -106 102 -84 95 -30 C89 6 82 16 95 50 C138 98 138 204 0 206 C-138 204 -138 98 -95 50 C-82 16 -89 6 -95 -30 C-102 -84 -54 -106 0 -100Z',
          across('#f3b65c', '#e0954a'),
        ),
        disc(0, 12, 46, '#b5643a'),
        disc(0, 12, 38, '#3a1f20'),
        rect(-17, -110, 34, 88, '#6d3b2d'),
        rect(-50, 112, 100, 18, '#5a2f26', 5),
        times(11, (i) => rect(-17, -380 + i * 31, 34, 2.6, '#e8d3a8')),
        times(6, (i) => rect(-12.5 + i * 5, -470, 1.3, 592, '#fff6e0')),
      ),
    ),
    ...[
      [0.2, 0.2],
      [0.84, 0.26],
      [0.16, 0.44],
    ].map(([x, y], i) =>
      at(w * x, h * y, 1.2, turned(i * 12 - 12, faint(0.75, note(i % 2 === 0)))),
    ),
  ],
};

/**
 * Draws two joined notes when pair is true, otherwise a single one with a flag. Both shapes lie
 * around 0,0, so callers can turn them in place.
 */
const note = (pair: boolean) =>
  pair
    ? oval(-16, 16, 11, 8, '#7a3b45') +
      oval(20, 10, 11, 8, '#7a3b45') +
      stroke('M-7 14 V-34 L29 -40 V8', '#7a3b45', 5)
    : oval(0, 16, 11, 8, '#7a3b45') + stroke('M9 14 V-36 q18 8 16 26', '#7a3b45', 5);

/** The banner of an event: a stage below chains of lights. */
export const eventStage = (w: number, h: number) => [
  sky(w, h, '#27305c', '#7a4470', '#f08c6a'),
  at(w * 0.82, h * 0.14, 1, star(26)),
  at(w * 0.14, h * 0.3, 1, star(16)),
  glow(w * 0.5, h * 0.56, 420, '#ffe0a0', 'dd'),
  path(arch(w * 0.5, h * 0.78, 250, 420), '#ffe9b8'),
  `<path d="${arch(w * 0.5, h * 0.78, 250, 420)}" fill="none" stroke="#fff8e2" stroke-width="10"/>`,
  at(w * 0.5, h * 0.46, 1, cross(92, '#e8784a')),
  ...[0.05, 0.13].flatMap((y, row) => [
    stroke(`M0 ${h * y} Q${w / 2} ${h * (y + 0.22)} ${w} ${h * y}`, '#2a2040', 3),
    times(12, (i) => {
      // Takes the middle of each twelfth, from about 0.04 to 0.96, so no bulb is cut by the
      // picture's side.
      const t = (i + 0.5) / 12;
      // The cable's control point lies at half the width, which makes x on the curve grow evenly
      // with t.
      const x = t * w;
      // Height of the cable at t, plus 12 so that the bulb hangs below it. A quadratic curve whose
      // middle control point is 0.22 lower sags by 2 * 0.22 * t * (1 - t), hence 0.44; change both
      // numbers together. In the middle of the first row this gives 0.05 + 0.11, or 0.16 of h.
      const low = h * (y + 0.44 * t * (1 - t)) + 12;
      // Adding the row shifts the colours by one, so bulbs above each other differ.
      return glow(x, low, 30, '#ffe08a') + disc(x, low, 9, (i + row) % 2 ? '#fff3c4' : '#ffc45c');
    }),
  ]),
  path(`M0 ${h * 0.8} Q${w / 2} ${h * 0.74} ${w} ${h * 0.8} V${h} H0Z`, '#5a2f52'),
  ...[
    [0.32, 0.78, '#b8453b'],
    [0.5, 0.77, '#3f7f86'],
    [0.68, 0.78, '#e0a13a'],
  ].map(([x, y, cloth], i) =>
    at(
      w * Number(x),
      h * Number(y),
      1.35,
      performer(String(cloth), ['#7a4c31', '#f0bfa2', '#c98f5f'][i], i),
    ),
  ),
  times(11, (i) =>
    at(
      w * (i * 0.1),
      h * (0.95 + (i % 2) * 0.05),
      1.1 + (i % 3) * 0.12,
      disc(0, -60, 32, '#2b1a3c'),
      path('M-62 60 C-62 -36 62 -36 62 60Z', '#2b1a3c'),
      i % 3 === 1 ? stroke('M-46 -10 L-60 -110 M46 -10 L62 -116', '#2b1a3c', 17) : '',
    ),
  ),
];

/**
 * Draws a performer with the feet at y 0. Part 1 gets a microphone on a stand; the others get a
 * string instrument, its neck to the left for part 0 and to the right for any other number, so the
 * outer two mirror each other.
 */
const performer = (cloth: string, skin: string, part: number) =>
  path('M-20 0 L-16 -62 H16 L20 0Z', '#33264a') +
  path('M-24 -52 C-30 -116 30 -116 24 -52Z', cloth) +
  disc(0, -116, 17, skin) +
  path('M-18 -114 a18 18 0 0 1 36 0 q-18 -10 -36 0Z', '#221b1f') +
  (part === 1
    ? stroke('M30 0 V-100 L14 -106', '#221b1f', 3) + disc(11, -106, 5, '#221b1f')
    : turned(
        part ? 26 : -26,
        oval(0, -58, 20, 15, '#e8b25a') +
          stroke(`M0 -58 H${part ? 54 : -54}`, '#6d3b2d', 6) +
          disc(0, -58, 5, '#3a1f20'),
      ));

/*
 * Builds the smaller pictures and gathers them in `spots`. Most go through `spot`, which makes a
 * square canvas; others call `canvas` themselves for another shape, a density or an ending. The
 * helpers above the record supply the parts that recur, while `nothing` and `ofVisitors` make
 * whole families from a sign or a drawing. Two entries hand `canvas` an array of twelve frames in
 * place of one string and end in `gif`. It is all worked out while the module loads, so the
 * helpers have to be declared before `spots`.
 */
import { at, blend, canvas, glyph, type Drawing } from './drawing.mts';
import { mark } from './mark.mts';
import { people, portrait } from './people.mts';
import {
  amber,
  box,
  bubble,
  church,
  circle,
  cloud,
  coral,
  cream,
  gold,
  heart,
  leaf,
  line,
  night,
  path,
  peach,
  pool,
  red,
  sand,
  sky,
  sparkles,
  ticked,
  twig,
  white,
  wine,
} from './shapes.mts';

// Small pictures without a ground of their own: empty lists, results and rewards.

const spot = (size: number, content: string) => canvas(size, size, content);

/**
 * The pieces are drawn on a circle of radius 1 and scaled up, so their size grows with the ring.
 * Twelve colours at steps of 30 degrees close the circle; with another count the step has to
 * change too. The extra 8 keeps the first piece off the vertical, and `place % 3` pushes pieces
 * outwards in turn. For a radius of 40 a piece is 3.2 by 6 and its far edge lies 40, 43.6 or 47.2
 * from the centre, which still fits the 50 that `success_icon` has.
 */
const confetti = (radius: number) =>
  [gold, coral, sky, leaf, gold, peach, red, leaf, coral, gold, sky, peach]
    .map((colour, place) =>
      at(
        0,
        0,
        box(-0.04, -1 - (place % 3) * 0.09, 0.08, 0.15, colour, 0.04),
        radius,
        place * 30 + 8,
      ),
    )
    .join('');

/**
 * The same rectangle twice, because `box` can't draw an outline. A stroke lies half outside its
 * edge, so the sheet is 1 larger on each side than asked: 82 by 104 covers 84 by 106.
 */
const paper = (width: number, height: number) =>
  box(-width / 2, -height / 2, width, height, blend(white, cream), 10) +
  `<rect x="${-width / 2}" y="${-height / 2}" width="${width}" height="${height}" rx="10" fill="none" stroke="${sand}" stroke-width="2"/>`;

/**
 * `rows` holds the height of each line of text. Every second one stops short by 0.3 of the width,
 * as the end of a paragraph does: with a width of 54 the first runs from -27 to 27 and the second
 * from -27 to 10.8, plus 2.5 at both ends for the round caps.
 */
const lines = (width: number, ...rows: number[]) =>
  rows
    .map((y, row) => line(`M${-width / 2} ${y}H${width / 2 - (row % 2) * width * 0.3}`, sand, 5))
    .join('');

/**
 * The handles come first so that the bowl covers their ends. The parts overlap to leave no gaps:
 * the stem runs from 8 to 30, while the bowl ends at 10 and the foot begins at 28. `quizWin` moves
 * the whole with `at`, so it is drawn round 0, 0.
 */
const trophy =
  line('M-34 -44C-62 -44 -58 -8 -24 -6M34 -44C62 -44 58 -8 24 -6', amber, 7) +
  path('M-38 -56H38C38 -12 24 10 0 10S-38 -12 -38 -56Z', blend('#FFD36B', amber)) +
  box(-6, 8, 12, 22, amber) +
  box(-26, 28, 52, 11, wine, 4) +
  at(0, -26, glyph('star', 32, white));

/** Stands for a list without rows, with a sign of what would be in it. */
const nothing = (sign: string, stars: string) =>
  spot(
    150,
    at(75, 132, pool(104)) +
      circle(75, 72, 50, peach, 0.35) +
      at(75, 74, glyph(sign, 96, coral, 'duotone', '#FFD9B5')) +
      sparkles(stars),
  );

/**
 * A circle made of two half arcs, one out and one back, because SVG draws nothing for an arc that
 * ends where it began. The stroke lies on both sides of the radius: 7.25 with a width of 4.6
 * covers 4.95 to 9.55. In `orvo_logo` that puts the round letter between 9.2 and 28.3, the same
 * height as its neighbours with their caps.
 */
const ring = (radius: number, width: number, opacity = 1) =>
  line(
    `M${-radius} 0a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0`,
    white,
    width,
    opacity,
  );

/** What visitors can do here, on a dark ground. */
const ofVisitors = (drawings: Record<string, string>) =>
  Object.fromEntries(
    Object.entries(drawings).map(([name, drawing]) => [
      name,
      spot(
        110,
        circle(55, 55, 54, white, 0.07) +
          circle(55, 55, 42, white, 0.07) +
          drawing +
          sparkles('12,34,7 100,58,6 22,96,5'),
      ),
    ]),
  );

/**
 * A key is the file's name, with its folder if it has one, as in `store/noDataFound`. `pictures`
 * spreads this record before `banners` and `pages`, so a key used again there would replace the
 * one here without a word. The entry called `box` doesn't hide the function `box`, which is still
 * the import. `MatriMother` copies `people.ruth` before changing the shirt, so the other pictures
 * keep hers. In `no_event_data` the days stand in two rows of four: day 5, the gold one, is at 40
 * + 19 = 59 and 74 + 20 = 94.
 */
export const spots: Record<string, Drawing> = {
  update_app: canvas(
    210,
    250,
    at(105, 236, pool(170, night, 0.35)) +
      box(48, 22, 114, 208, night, 20) +
      box(54, 28, 102, 196, blend(white, cream), 15) +
      box(88, 32, 34, 6, night, 3) +
      at(105, 98, circle(0, 0, 31, blend(red, wine, -30)) + at(0, 1, mark(), 0.31)) +
      box(70, 154, 70, 9, sand, 4.5) +
      box(70, 154, 48, 9, red, 4.5) +
      box(80, 172, 50, 7, sand, 3.5) +
      at(162, 176, circle(0, 0, 26, blend(gold, amber)) + glyph('arrow-up', 28, white, 'bold')) +
      at(40, 72, cloud(white, 0.9), 0.42) +
      at(176, 104, cloud(white, 0.9), 0.5) +
      sparkles('26,128,8 184,44,10 32,200,6'),
  ),

  success_icon: spot(100, at(50, 50, confetti(40) + ticked(30))),

  success: spot(
    220,
    at(
      110,
      110,
      circle(0, 0, 88, gold, 0.12) +
        circle(0, 0, 70, gold, 0.16) +
        confetti(84) +
        ticked(54, '#F7C766', '#DB7A26'),
    ),
  ),

  submitDone: spot(
    150,
    at(75, 134, pool(110)) +
      at(72, 74, paper(82, 104) + box(-20, -60, 40, 15, coral, 6) + lines(54, -28, -12, 4, 20)) +
      at(110, 108, ticked(23)) +
      sparkles('22,40,9 130,38,7 18,96,5'),
  ),

  box: spot(
    130,
    at(65, 112, pool(104)) +
      at(65, 56, heart(coral), 0.42, -8) +
      at(44, 66, twig(leaf), 0.46, -22) +
      at(88, 66, twig(leaf), 0.42, 24) +
      path('M26 62L65 74L104 62V100L65 114L26 100Z', '#E2A56B') +
      path('M65 74L104 62V100L65 114Z', '#CB8548') +
      path('M26 62L65 74L54 88L14 74Z', '#F3C592') +
      path('M104 62L65 74L76 88L116 74Z', '#F0BC85') +
      sparkles('24,34,7 108,32,8 65,18,5'),
  ),

  zeroQuiz: spot(
    150,
    at(75, 132, pool(120)) +
      at(52, 78, paper(58, 78) + lines(34, -18, -4, 10), 1, -12) +
      at(
        92,
        74,
        box(-32, -42, 64, 84, blend(coral, red), 10) + glyph('question', 44, white, 'bold'),
        1,
        9,
      ) +
      at(112, 112, circle(0, 0, 17, white, 0.75) + glyph('magnifying-glass', 50, wine, 'bold')) +
      sparkles('24,28,7 132,26,9 16,112,5'),
  ),

  quiz: spot(
    100,
    box(0, 0, 100, 100, blend('#FCE3C4', '#F3AE84', -30), 16) +
      at(42, 52, box(-20, -26, 40, 52, white, 7) + lines(20, -10, 0, 10), 1, -10) +
      at(
        60,
        50,
        box(-21, -27, 42, 54, blend(coral, red), 7) + glyph('question', 30, white, 'bold'),
        1,
        8,
      ),
  ),

  quizWin: spot(130, at(65, 116, pool(80)) + at(65, 68, confetti(56) + trophy)),

  quizLose: spot(
    130,
    circle(88, 42, 30, gold, 0.2) +
      circle(88, 42, 20, gold) +
      at(62, 62, cloud('#C9D6E2'), 0.98) +
      [-26, -4, 18]
        .map((x, place) => line(`M${62 + x} ${92 + (place % 2) * 6}l-5 14`, sky, 5))
        .join('') +
      [-9, 9].map((x) => circle(62 + x, 60, 2.6, wine)).join('') +
      line('M55 70q7 5 14 0', wine, 2.6),
  ),

  pendingRequests: spot(
    110,
    at(55, 98, pool(84)) +
      at(
        50,
        56,
        box(-38, -28, 76, 54, blend(white, cream), 8) +
          path('M-38 -22L0 8L38 -22C38 -28 34 -28 30 -28H-30C-34 -28 -38 -28 -38 -22Z', coral),
      ) +
      at(50, 52, heart(), 0.34) +
      at(84, 80, circle(0, 0, 19, white) + glyph('clock', 38, gold)) +
      sparkles('18,16,6 92,18,8'),
  ),

  no_event_data: spot(
    150,
    at(75, 134, pool(114)) +
      at(
        75,
        78,
        paper(94, 88) +
          path('M-47 -16V-36a8 8 0 0 1 8 -8H39a8 8 0 0 1 8 8V-16Z', blend(coral, red)) +
          line('M-24 -54V-36M24 -54V-36', wine, 7),
      ) +
      [0, 1, 2, 3, 4, 5, 6, 7]
        .map((day) =>
          box(
            40 + (day % 4) * 19,
            74 + Math.floor(day / 4) * 20,
            12,
            12,
            day === 5 ? gold : sand,
            4,
          ),
        )
        .join('') +
      at(122, 132, twig(leaf), 0.6, 12) +
      sparkles('20,40,8 134,30,7 14,100,5'),
  ),

  invitation_success: spot(
    220,
    at(110, 196, pool(130, night, 0.35)) +
      circle(110, 100, 88, gold, 0.12) +
      at(110, 100, confetti(84)) +
      at(110, 88, paper(104, 112)) +
      at(110, 80, heart(coral), 0.8) +
      path('M40 96L110 146L180 96V176a12 12 0 0 1 -12 12H52a12 12 0 0 1 -12 -12Z', peach) +
      path('M50 187L98 140a18 18 0 0 1 24 0L170 187Z', blend(white, cream)) +
      at(166, 170, ticked(28)),
  ),

  reject_image: spot(
    130,
    at(65, 116, pool(96)) +
      at(62, 66, box(-42, -31, 84, 62, blend(white, sand), 8)) +
      path('M20 43L62 76L104 43C104 37 100 35 96 35H28C24 35 20 37 20 43Z', coral) +
      at(99, 94, circle(0, 0, 20, blend(red, wine)) + glyph('x', 24, white, 'bold')) +
      sparkles('20,22,6 110,24,7'),
  ),

  no_friends_data: nothing('users', '22,44,8 128,34,7 130,96,5'),

  no_chat: nothing('chats-circle', '22,48,8 130,38,7 126,100,5'),

  'store/noDataFound': nothing('basket', '20,44,8 128,32,6 132,96,7'),
  no_news: nothing('newspaper', '20,46,7 130,36,8 128,100,5'),
  no_churches: nothing('church', '22,44,8 128,36,6 130,98,6'),
  no_tickets: nothing('ticket', '20,48,8 128,34,7 126,102,5'),
  no_profile: nothing('user-focus', '22,46,7 130,38,8 24,104,5'),

  'store/cancelSuccess': spot(
    150,
    at(75, 134, pool(108)) +
      at(70, 76, glyph('package', 100, coral, 'duotone', '#FFD9B5')) +
      at(
        112,
        108,
        circle(0, 0, 23, white) + circle(0, 0, 19, wine) + glyph('x', 22, white, 'bold'),
      ) +
      sparkles('20,42,8 126,34,7 16,100,5'),
  ),

  notification_empty: spot(
    150,
    at(75, 132, pool(104)) +
      circle(75, 72, 50, peach, 0.35) +
      at(75, 72, glyph('bell-simple', 96, coral, 'duotone', '#FFD9B5'), 1, -8) +
      line('M108 34H122L108 50H122M128 20H137L128 30H137', wine, 3.5) +
      sparkles('22,48,8 26,104,5 126,92,6'),
  ),

  ...ofVisitors({
    prayer_request: at(55, 55, glyph('hands-praying', 76, cream, 'duotone', coral)),
    help_request:
      at(34, 66, portrait(26, people.ruth)) +
      at(78, 66, portrait(26, people.joel)) +
      at(56, 27, heart(coral), 0.36),
    my_testimony:
      at(42, 70, portrait(30, people.anna)) +
      at(77, 32, bubble(46, 32, white) + glyph('quotes', 24, red)),
    about_christianity: at(55, 98, church(), 0.52),
  }),

  music: spot(
    220,
    circle(110, 110, 104, white, 0.07) +
      circle(110, 110, 80, white, 0.08) +
      at(
        110,
        112,
        circle(0, 0, 56, night) +
          circle(0, 0, 45, white, 0.06) +
          circle(0, 0, 34, white, 0.06) +
          circle(0, 0, 23, blend(gold, amber)) +
          at(0, 1, heart(white), 0.3),
      ) +
      line('M46 118V104A64 64 0 0 1 174 104V118', cream, 9) +
      box(34, 104, 22, 42, coral, 10) +
      box(164, 104, 22, 42, coral, 10) +
      at(178, 44, glyph('music-notes', 34, gold), 1, 10) +
      at(42, 52, glyph('music-note', 28, peach), 1, -12) +
      sparkles('22,176,7 196,182,9 110,22,6'),
  ),

  playimg: spot(
    64,
    box(0, 0, 64, 64, blend(coral, wine, -30), 12) + at(32, 32, glyph('music-notes', 36, cream)),
  ),

  ...Object.fromEntries(
    (
      [
        ['MatriFather', people.amos],
        ['MatriMother', { ...people.ruth, shirt: '#9A4F86' }],
        ['MatriBrother', people.mark],
        ['MatriSister', people.anna],
      ] as const
    ).map(([name, person]) => [name, spot(36, at(18, 18, portrait(16, person, coral)))]),
  ),

  // The name of the music service, whose first letter is a record.
  orvo_logo: canvas(
    100,
    34,
    circle(17, 17, 15, blend(coral, red, -30)) +
      [12, 9].map((radius) => at(17, 17, ring(radius, 0.9, 0.45))).join('') +
      circle(17, 17, 5.4, cream) +
      circle(17, 17, 1.5, wine) +
      line('M40 26V11.5M40 18Q40 11.5 46.5 11.5', white, 4.6) +
      line('M55 11.5L62 26L69 11.5', white, 4.6) +
      at(84.5, 18.75, ring(7.25, 4.6)),
  ),

  no_songs: spot(
    150,
    at(75, 134, pool(104, white, 0.08)) +
      circle(75, 72, 50, coral, 0.16) +
      at(75, 72, glyph('music-notes', 84, coral, 'duotone', '#8A2B1C')) +
      sparkles('22,46,8 130,36,7 128,100,5'),
  ),

  // Bars that dance over the cover of the song that plays, on a ground that dims it.
  music_current_play: canvas(
    60,
    60,
    Array.from({ length: 12 }, (_, frame) =>
      [0, 5, 2, 8].reduce(
        (bars, start, bar) => {
          // Swings between 1 and 17, so a bar never vanishes. One full turn takes the twelve
          // frames, which lets the last lead into the first without a jump. `start` shifts the
          // bars against each other: the first, with 0, is 9 high in frame 0, 17 in frame 3 and 1
          // in frame 9.
          const rise = 9 + 8 * Math.sin(((frame + start) / 12) * 2 * Math.PI);
          // y grows downwards, so starting at 42 - `rise` keeps the foot of the bar at 42 while
          // its top moves. `bars` begins as the dark ground in each frame, and the bars are added
          // over it at 16, 24, 32 and 40.
          return bars + box(16 + bar * 8, 42 - rise, 5, rise, white, 2);
        },
        box(0, 0, 60, 60, '#1B1B1B'),
      ),
    ),
    { density: 2, ending: 'gif' },
  ),

  // A ring of lights, brightest where it has got to. GIF knows no half-transparent edges: a rim in
  // the tone of the dimmed screen behind it keeps the lights round.
  progressicon: canvas(
    100,
    100,
    Array.from({ length: 12 }, (_, frame) =>
      Array.from({ length: 12 }, (_, light) => {
        // How many frames ago the brightest point passed this light; 0 means it is here now.
        // Adding 12 keeps the remainder from going negative: frame 2 and light 5 give 9, where -3
        // would make the light both too large and gold.
        const age = (frame - light + 12) % 12;
        // Shrinks from 4.4 at age 0 to 1.43 at age 11, so it stays above zero for all twelve.
        const size = 4.4 - age * 0.27;
        // The rim is painted first and is 0.7 larger, so only its edge is left to see. The lights
        // of age 0 to 3 are gold. Even the largest rim, 5.1, leaves neighbours apart, as their
        // centres are about 12.4 from each other.
        const dot =
          circle(0, -24, size + 0.7, '#3B3434') + circle(0, -24, size, age < 4 ? gold : cream);
        // The dot is drawn 24 above 0, 0 and turned about that point, which spreads the lights
        // round a circle at 50, 50. From frame to frame the brightest place moves on by one light,
        // or 30 degrees.
        return at(50, 50, dot, 1, light * 30);
      }).join(''),
    ),
    { density: 2, ending: 'gif' },
  ),
};

/*
 * Builds pictures as SVG text and collects them by name in one record. Small helpers return shapes
 * drawn around 0, 0, several with their foot at y 0, and `at` moves, scales and turns them into
 * place. Joining the strings sets the order of painting: what comes later covers what comes
 * before. This runs while the module loads, so helpers must stand above the constants that call
 * them, and a glyph that can't be read makes the import fail.
 */
import { at, blend, canvas, glyph, type Drawing } from './drawing.mts';
import { bust, people, portrait, singer, type Person } from './people.mts';
import {
  amber,
  book,
  box,
  bubble,
  church,
  circle,
  cloud,
  coral,
  cream,
  cross,
  dove,
  gold,
  heart,
  hill,
  leaf,
  line,
  night,
  path,
  peach,
  pine,
  pool,
  red,
  sparkles,
  sun,
  twig,
  white,
  wine,
} from './shapes.mts';

// Wide pictures: banners, the backgrounds of cards, and what stands in for a missing picture.

const banner = (
  width: number,
  height: number,
  content: string,
  from = red,
  to = wine,
  density = 2.5,
) => canvas(width, height, box(0, 0, width, height, blend(from, to, -50)) + content, { density });

/**
 * Where the three discs overlap, their faint white adds up, to about 14 percent in the middle.
 * With a size of 250 on a cover of 390 by 300, the largest covers even the corners, which are 246
 * points from the centre.
 */
const rings = (x: number, y: number, size: number) =>
  [1, 0.7, 0.42].map((ring) => circle(x, y, size * ring, white, 0.05)).join('');

/**
 * The origin lies where the handle meets the head, and a turn swings both around it. In `speaker`,
 * -28 degrees and the move to 24, -64 bring the lower end of the handle to about 46, -23, close to
 * the hand.
 */
const microphone = (colour = night) =>
  line('M0 0V46', colour, 7) +
  circle(0, -8, 13, colour) +
  line('M-11 -12H11M-12 -5H12', white, 1.6, 0.35);

/** A person who sings or speaks into a microphone. */
const speaker = (person: Person) =>
  bust(person) +
  at(24, -64, microphone(), 1, -28) +
  line('M54 8L43 -28', person.skin, 18) +
  line('M43 -28L36 -33', person.skin, 15);

/**
 * The lid overlaps the body by 4 points, so no gap shows, and the ribbon comes after both to run
 * over them.
 */
const gift = (lid = red, body = coral) =>
  box(-26, -38, 52, 38, body, 4) +
  box(-31, -50, 62, 16, lid, 4) +
  box(-5, -50, 10, 50, gold) +
  line(
    'M0 -50C-22 -52 -22 -72 -8 -68C0 -66 0 -56 0 -50C0 -56 0 -66 8 -68C22 -72 22 -52 0 -50',
    gold,
    5,
  );

/**
 * Starts at x 0 instead of being centred, so books line up by adding widths: in `storeBanner` the
 * one at 206 is 34 wide and ends at 240, and the next begins at 244.
 */
const tome = (width: number, height: number, colour: string) =>
  box(0, -height, width, height, colour, 3) +
  box(0, -height + 8, width, 4, gold, 0, 0.8) +
  at(width / 2, -height / 2 + 4, cross(width * 0.7, gold));

/**
 * The flame ends 2 points above the wax: a height of 44 puts it between y -70 and y -46. The glow
 * is painted last, over the flame.
 */
const candle = (height: number, wax = cream) =>
  box(-9, -height, 18, height, wax, 3) +
  path(
    `M0 ${-height - 26}C12 ${-height - 12} 9 ${-height - 2} 0 ${-height - 2}S-12 ${-height - 12} 0 ${-height - 26}Z`,
    gold,
  ) +
  circle(0, -height - 12, 24, gold, 0.18);

/**
 * The grooves are plain markup, as they need an outline without a fill. The dot in the middle has
 * the colour of the disc, so it looks like a hole.
 */
const record = (radius: number, label: string) =>
  circle(0, 0, radius, night) +
  [0.85, 0.7, 0.55]
    .map(
      (ring) =>
        `<circle r="${radius * ring}" fill="none" stroke="${white}" stroke-opacity=".12" stroke-width="1.5"/>`,
    )
    .join('') +
  circle(0, 0, radius * 0.36, label) +
  circle(0, 0, radius * 0.07, night);

const keys =
  box(-120, -48, 240, 96, cream, 10) +
  [1, 2, 3, 4, 5, 6, 7].map((key) => box(-120 + key * 30, -48, 1.5, 96, night, 0, 0.4)).join('') +
  [1, 2, 4, 5, 6].map((key) => box(-129 + key * 30, -48, 18, 58, night, 3)).join('');

/**
 * Fifteen bars in steps of 16 run from -116 to 116, so the row is centred on 0; another number of
 * heights needs another start.
 */
const waves = [14, 30, 52, 78, 46, 92, 64, 110, 64, 92, 46, 78, 52, 30, 14]
  .map((height, place) =>
    box(-116 + place * 16, -height / 2, 8, height, place % 3 ? cream : gold, 4),
  )
  .join('');

/**
 * The order gives the names: the first row becomes `musicimage1` and the last `musicimage7`, so a
 * row put in between renames those after it. Motifs are placed on 390 by 300 points.
 */
const covers: [from: string, to: string, motif: string][] = [
  [
    '#D9572B',
    '#6A1113',
    at(195, 142, record(88, gold)) + at(282, 92, glyph('music-notes', 54, cream), 1, 10),
  ],
  ['#E59A3A', '#9A2F1A', at(195, 150, waves)],
  [
    '#3F7F86',
    '#1D3B54',
    at(176, 214, sun(36)) + at(214, 104, dove(), 1.05) + hill(390, 300, [232, 190, 246], '#16303F'),
  ],
  ['#8E4A7B', '#3A1A45', at(195, 150, keys, 1, -8) + at(92, 66, glyph('music-note', 40, gold))],
  [
    '#5F8A56',
    '#21473A',
    at(195, 150, glyph('guitar', 190, cream, 'duotone', amber)) +
      at(84, 92, glyph('music-notes', 42, gold)),
  ],
  [
    '#4F6FAE',
    '#26305F',
    at(195, 146, glyph('headphones', 176, cream)) + at(195, 158, heart(coral), 0.8),
  ],
  [
    '#C9484A',
    '#4E1230',
    at(195, 300, speaker(people.ruth), 1.5) + at(76, 104, glyph('music-notes', 48, gold), 1, -10),
  ],
];

/**
 * The shoulders are 124 wide and the head ends at y -122, so in `profileWithoutRadius` the figure
 * fills the width and leaves 2 points above it.
 */
const silhouette = (colour: string) =>
  circle(0, -92, 30, colour) + path('M-62 0C-62 -36 -36 -52 0 -52S62 -36 62 0Z', colour);

/**
 * Covers have 2 pixels to the point, which makes them 780 by 600. They are spread in last and
 * would replace an earlier entry of the same name. The dots of the arc in `ReferBanner` rely on
 * `line` returning a self-closing tag; otherwise `replace` finds nothing and the arc stays solid.
 */
export const banners: Record<string, Drawing> = {
  ReferBanner: canvas(
    260,
    156,
    at(130, 142, pool(220)) +
      line('M62 62C88 14 172 14 198 62', coral, 3, 0.6).replace('/>', ' stroke-dasharray="1 9"/>') +
      at(62, 92, portrait(42, people.ruth, coral)) +
      at(198, 92, portrait(42, people.joel, gold)) +
      at(130, 140, gift(), 0.95) +
      at(130, 26, bubble(46, 28, red) + glyph('heart', 17, white), 0.9) +
      sparkles('22,34,7 238,36,8 104,66,5 160,62,6'),
  ),

  storeBanner: banner(
    390,
    195,
    rings(282, 96, 150) +
      box(0, 158, 390, 37, '#E7C79C') +
      at(206, 158, tome(34, 88, '#8F2317')) +
      at(244, 158, tome(28, 74, pine)) +
      at(276, 158, tome(38, 98, '#2F5675')) +
      at(340, 158, candle(44, peach)) +
      at(
        150,
        158,
        box(-34, -62, 68, 62, red, 6) +
          line('M-16 -58C-16 -86 16 -86 16 -58', amber, 5) +
          at(0, -28, heart(cream), 0.42),
      ) +
      at(64, 158, twig(leaf), 0.8) +
      at(64, 158, box(-20, -26, 40, 26, coral, 5)) +
      sparkles('110,46,8 30,60,5 234,36,6 364,40,8'),
    cream,
    '#F8DDB4',
  ),

  quizDummy: banner(
    390,
    162,
    rings(195, 81, 170) +
      at(130, 88, box(-34, -46, 68, 92, cream, 10) + glyph('question', 46, red, 'bold'), 1, -14) +
      at(262, 88, box(-34, -46, 68, 92, peach, 10) + glyph('book-open', 42, wine), 1, 14) +
      at(
        196,
        80,
        box(-38, -52, 76, 104, white, 12) + glyph('lightbulb', 54, gold, 'duotone', '#FFE3A6'),
      ) +
      sparkles('56,44,8 334,40,9 66,122,5 322,128,6'),
  ),

  dummy_wallimage: banner(
    390,
    195,
    at(195, 118, sun(40)) +
      at(80, 62, cloud(white, 0.3), 0.7) +
      at(322, 50, cloud(white, 0.26), 0.8) +
      hill(390, 195, [140, 104, 150], '#B5411F') +
      at(196, 142, church(), 0.5) +
      hill(390, 195, [164, 140, 152], '#7E1B14') +
      at(112, 166, twig('#7C8F4A'), 0.36) +
      at(268, 164, twig('#7C8F4A'), 0.42),
    '#F2A65A',
    '#C73C14',
  ),

  talentImg: banner(
    360,
    200,
    rings(104, 100, 140) +
      at(98, 200, speaker(people.lydia), 1.12) +
      at(28, 60, glyph('music-notes', 38, gold), 1, -12) +
      sparkles('60,26,6 176,40,6 330,28,5 338,172,7'),
  ),

  mike_girl: banner(
    360,
    180,
    rings(268, 90, 140) +
      at(264, 180, speaker(people.anna), 1.06) +
      at(336, 54, glyph('quotes', 34, gold)) +
      sparkles('194,40,7 206,132,5 26,24,5'),
    coral,
    wine,
  ),

  donationimg: banner(
    360,
    180,
    rings(180, 84, 140) +
      at(180, 92, glyph('hand-heart', 138, cream, 'duotone', coral)) +
      at(70, 112, portrait(30, people.joel)) +
      at(290, 112, portrait(30, people.lydia)) +
      sparkles('116,40,8 248,36,7 40,48,5 322,46,6'),
  ),

  donationDummy: banner(
    360,
    180,
    at(180, 176, sun(46)) +
      [people.mark, people.ruth, people.amos, people.anna]
        .map((person, place) => at(66 + place * 76, 172, singer(person), 0.84))
        .join('') +
      hill(360, 180, [160, 168, 158], pine),
    '#F5C77A',
    coral,
  ),

  continueReading: canvas(
    240,
    160,
    box(0, 0, 240, 160, blend('#8F3A1E', night, -40)) +
      circle(196, 44, 78, gold, 0.1) +
      circle(196, 44, 48, gold, 0.12) +
      box(0, 124, 240, 36, '#2B0608', 0, 0.6) +
      at(204, 134, candle(48)) +
      at(96, 136, book('#B5371B'), 0.88),
    { ending: 'jpg', density: 2.5 },
  ),

  dummyStory1: canvas(
    150,
    190,
    box(0, 0, 150, 190, blend('#F9D7A8', coral, -20)) +
      at(75, 84, sun(34, white)) +
      at(20, 190, twig(pine), 1.1, -8) +
      at(132, 190, twig(pine), 0.95, 10) +
      at(75, 190, bust(people.ruth), 0.92),
  ),

  profile_placeholder: canvas(
    132,
    132,
    box(0, 0, 132, 132, blend('#FBDFC4', '#EFA27C', -20)) + at(66, 132, silhouette(cream), 0.86),
  ),

  profileWithoutRadius: canvas(124, 124, at(62, 124, silhouette('#D9A98C'))),

  ...Object.fromEntries(
    covers.map(([from, to, motif], place) => [
      `musicimage${place + 1}`,
      banner(390, 300, rings(195, 150, 250) + motif, from, to, 2),
    ]),
  ),
};

/*
 * Draws the shop's books and its notebook, three pictures for each. A Book holds a cover, a colour
 * and a small page picture; the same cover is reused for the standing and the lying copy, while
 * the page picture appears in the open one. The views function sets these on a room or table
 * background, and the notebook arranges its own set to show several colours at once.
 */
import { lettering } from '../letters.mts';
import { birds, ground, mound, sky, sprig, star, stars, water, wheat } from '../nature.mts';
import { across, at, disc, glow, oval, path, rect, stroke, times, turned } from '../shapes.mts';
import { boat, house, openBook } from '../things.mts';
import { bowl, moon, twig } from './emblems.mts';
import { boards, cut, MIDDLE, room, standing, type Views } from './stage.mts';

const WIDE = 340;
const HIGH = 460;
/**
 * The centre line for titles on a cover, and the distance to either side once a book is placed
 * around x 0, from -170 to 170.
 */
const HALF = WIDE / 2;

/**
 * The colour has to be a six-digit hex value, because the standing book appends 00 to it for the
 * transparent end of the spine's shading: #a8452f becomes #a8452f00. A colour name or short hex
 * form would not survive that.
 */
interface Book {
  /**
   * Measured from the cover's upper left corner, 340 by 460, and listed from back to front.
   */
  cover: string[];
  /** That of its back and its spine. */
  colour: string;
  /** On the right page, around (0, 0). */
  picture: string;
}

/**
 * The stripes start every 30 units and are 12 wide, so the last runs from 330 to 342, just over
 * the edge at 340.
 */
const soup: Book = {
  colour: '#a8452f',
  cover: [
    rect(0, 0, WIDE, HIGH, '#c0573a'),
    times(12, (i) => rect(i * 30, 0, 12, HIGH, '#ffffff12')),
    rect(34, 40, WIDE - 68, 150, '#fbf0dc', 8),
    at(HALF, 62, 1, lettering(['SOUP', 'FOR WHOEVER', 'COMES'], 24, '#8f3526', 1)),
    at(HALF, 340, 1.15, bowl('#fbf0dc', '#fbf0dcaa')),
  ],
  picture: bowl('#c0573a', '#c0573a55'),
};

/**
 * The sun ends at y 272, above the water that starts at 290. The page picture swaps the pale boat
 * for a dark one, as it lies on cream paper.
 */
const ferry: Book = {
  colour: '#1f3f58',
  cover: [
    sky(WIDE, HIGH, '#f3c79a', '#f7e3c4', '#bcd7d3'),
    disc(HALF, 220, 52, '#e8835a'),
    birds(90, 190, 1, '#1f3f58'),
    water(WIDE, 290, 170, ['#3f8a94', '#1f3f58'], '#f7e3c4'),
    at(HALF, 310, 1, boat('#fff3df', '#c8483f', '#fff3df')),
    at(HALF, 40, 1, lettering(['THE FERRY', 'CAPTAIN’S', 'PSALMS'], 24, '#1f3f58', 1)),
  ],
  picture: at(0, 30, 0.9, boat('#1f3f58', '#c8483f', '#e9b48c')),
};

/**
 * The remainder gives uneven stalks that are the same on every run: heights start 70, 107, 84,
 * 121. Their feet are at 470, ten below the cover's edge, so no stalk ends in view.
 */
const longField: Book = {
  colour: '#b97a25',
  cover: [
    sky(WIDE, HIGH, '#8fc3c4', '#e6efd2'),
    disc(262, 190, 34, '#f7d774'),
    ground(WIDE, HIGH, mound(110, 310, 40, 130), '#e0b45a'),
    ground(WIDE, HIGH, mound(290, 350, 40, 150), '#d09a3c'),
    at(84, 276, 0.55, house('#fbf0dc', '#a8452f')),
    times(15, (i) => at(4 + i * 24, HIGH + 10, 1, wheat(70 + ((i * 37) % 60)))),
    at(HALF, 36, 1, lettering(['RUTH AND THE', 'VERY LONG', 'FIELD'], 25, '#3c5a4a', 1)),
  ],
  picture: times(5, (i) => at(-56 + i * 28, 80, 0.9, wheat(120 + ((i * 37) % 50)))),
};

/**
 * The bench at the end must stay after the person: it starts at y 404 and hides the foot of the
 * body, which reaches 406, so the person sits behind it.
 */
const backRow: Book = {
  colour: '#3d4a3c',
  cover: [
    rect(0, 0, WIDE, HIGH, '#6d7f4f'),
    at(HALF, 44, 1, lettering(['HOW TO SIT', 'IN THE', 'BACK ROW'], 27, '#f7efd8', 1.05)),
    times(4, (i) =>
      at(
        HALF,
        236 + i * 52,
        1,
        rect(-128 + i * 4, 0, 256 - i * 8, 34, '#4d5c3a', 6),
        rect(-128 + i * 4, 0, 256 - i * 8, 8, '#ffffff22', 4),
      ),
    ),
    at(
      HALF + 78,
      392,
      1,
      path('M-26 14 C-26 -22 26 -22 26 14Z', '#e0a63c'),
      disc(0, -32, 18, '#f1c79f'),
      path('M-19 -34 a19 19 0 0 1 38 0 q-19 -12 -38 0Z', '#4a332b'),
    ),
    rect(30, 404, 280, 40, '#3d4a3c', 6),
  ],
  picture:
    disc(0, -30, 30, '#c8a37a') +
    rect(-80, 8, 160, 26, '#6d7f4f', 6) +
    rect(-80, 48, 160, 26, '#6d7f4f', 6),
};

/**
 * The glow precedes the moon so that it shines from behind. The moon on the page is a deeper
 * yellow, since the cover's pale one would fade on cream.
 */
const nightSongs: Book = {
  colour: '#1b2547',
  cover: [
    sky(WIDE, HIGH, '#1b2547', '#3b4a7c', '#6f78a8'),
    stars(WIDE, 340, 60, 11),
    glow(HALF, 275, 170, '#fff0b8', '77'),
    at(HALF - 8, 275, 0.9, moon('#ffe9a6')),
    at(250, 180, 1, star(20)),
    ground(WIDE, HIGH, mound(120, 420, 40, 130), '#141b36'),
    at(96, 392, 0.5, house('#2c3760', '#10162d')),
    at(HALF, 44, 1, lettering(['NIGHT SONGS', 'FOR SMALL', 'PEOPLE'], 21, '#ffe9a6', 1)),
  ],
  picture: glow(0, 0, 90, '#f7c95a') + at(0, 0, 0.7, moon('#e0a63c')),
};

/**
 * The added 16 centres twig and title in the space right of the 34 wide strip. In the page lines,
 * each t mirrors the previous curve, which turns one arc into a wave.
 */
const notebook = (colour: string, dark: string): Book => ({
  colour: dark,
  cover: [
    rect(0, 0, WIDE, HIGH, colour),
    rect(0, 0, 34, HIGH, dark),
    at(HALF + 16, 190, 0.95, twig('#fbf0dc')),
    at(HALF + 16, 260, 1, lettering(['THANK YOU'], 24, '#fbf0dc', 1)),
    rect(286, 0, 10, HIGH, dark),
  ],
  picture: times(3, (i) => stroke(`M-70 ${-40 + i * 44} q20 -14 40 0 t40 0 t40 0`, dark, 4)),
});

/** Stands with its foot on (0, 0), seen a little from the left. */
const upright = ({ cover, colour }: Book) =>
  path(`M${HALF} ${-HIGH} l20 12 V-10 L${HALF} 0Z`, '#f3e6cb') +
  path(`M${HALF + 4} ${-HIGH + 8} l14 8 M${HALF + 9} -4`, '#00000022') +
  cut(-HALF, -HIGH, WIDE, HIGH, ...cover) +
  rect(-HALF, -HIGH, 14, HIGH, across(`${colour}`, `${colour}00`)) +
  path(`M-${HALF} ${-HIGH} h120 l-90 ${HIGH} h-30Z`, '#ffffff18');

/**
 * Centred on (0, 0) so it turns about its middle. From the bottom up come shadow, back cover,
 * pages and front: on the right the front ends at 170, the pages at 174 and the back at 178, which
 * shows the book's thickness.
 */
const lying = ({ cover, colour }: Book) =>
  rect(-HALF + 12, -HIGH / 2 + 14, WIDE + 4, HIGH + 4, '#2b1a2048', 6) +
  rect(-HALF, -HIGH / 2, WIDE + 8, HIGH + 8, colour, 5) +
  rect(-HALF + 4, -HIGH / 2, WIDE, HIGH + 3, '#f3e6cb') +
  cut(-HALF, -HIGH / 2, WIDE, HIGH, ...cover);

/** A cup from above. */
const cup = (colour: string) =>
  disc(8, 10, 74, '#3a201a44') +
  disc(0, 0, 72, '#f3e6cb') +
  disc(0, 0, 56, '#d9c6a4') +
  stroke('M34 -34 L62 -62', colour, 16) +
  disc(0, 0, 46, colour) +
  disc(0, 0, 37, '#6b3d26') +
  oval(-10, -10, 13, 7, '#c08a5a88');

/**
 * The cream sheet goes over the open book and under the picture. It spans x 20 to 170, and at 0.82
 * a picture 160 wide takes up about 32 to 164, so it fits.
 */
const opened = (book: Book) =>
  boards('#d8b48a', '#b98a5c') +
  at(
    MIDDLE,
    390,
    1.38,
    turned(
      4,
      rect(-194, -136, 410, 296, '#2b1a2044', 14),
      openBook(book.colour),
      rect(20, -112, 150, 210, '#fff8e6'),
      at(98, 0, 0.82, book.picture),
    ),
  ) +
  at(120, 100, 1, cup(book.colour)) +
  at(680, 200, 1, turned(-34, sprig(190, 5, '#6f8f5a', '#54704a')));

/** On a table, in use, and open. */
const views = (book: Book, paint: string, light: string): Views => [
  room(paint, light) + standing(MIDDLE, 1.06, HALF, upright(book)),
  boards('#c99a6a', '#a87548') +
    at(330, 380, 1.05, turned(-11, lying(book))) +
    at(610, 150, 1, cup(book.colour)) +
    at(624, 640, 1, turned(-24, sprig(230, 6, '#6f8f5a', '#54704a'))),
  opened(book),
];

/**
 * Using satisfies checks every entry but keeps the exact keys, which the combined table of goods
 * needs to prove that no product is absent.
 */
export const books = {
  'book-soup': views(soup, '#cfdccf', '#ecefdf'),
  'book-ferry': views(ferry, '#e9d3b8', '#f7ead6'),
  'book-field': views(longField, '#b9d3d0', '#e3ece0'),
  'book-row': views(backRow, '#ead9c2', '#f6ecdc'),
  'book-night': views(nightSongs, '#c9c6dc', '#e9e4ec'),
  notebook: [
    room('#e2d2bc', '#f5ead8') +
      standing(MIDDLE, 1.06, HALF, upright(notebook('#c0653f', '#8f4326'))),
    boards('#c99a6a', '#a87548') +
      at(250, 300, 0.86, turned(-14, lying(notebook('#3f8a94', '#27626b')))) +
      at(400, 400, 0.86, turned(-2, lying(notebook('#6d7f4f', '#4a5a34')))) +
      at(530, 470, 0.86, turned(12, lying(notebook('#c0653f', '#8f4326')))),
    opened(notebook('#c0653f', '#8f4326')),
  ],
} satisfies Record<string, Views>;

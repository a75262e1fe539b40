/*
 * Draws the mug, tote bag, cards, pin and water bottle, three pictures for each. Functions make an
 * object from its colours, around an origin that suits how it is placed: the foot for things that
 * stand, the hook for the bag, the middle for things that lie flat. The exported table then puts
 * them on a room, wall or table background, with shadows and backgrounds first. The colour
 * constants are shared between products, so changing one recolours several pictures.
 */
import { lettering } from '../letters.mts';
import { sprig } from '../nature.mts';
import { across, at, disc, faint, oval, path, rect, stroke, times, turned } from '../shapes.mts';
import { boat, loaf } from '../things.mts';
import { cap } from './clothes.mts';
import { dove, fish, moon, sunrise, twig } from './emblems.mts';
import { boards, MIDDLE, room, standing, wall, type Views } from './stage.mts';

/**
 * Also serves as a middle stop in the bottle's shading, between fixed darker and lighter tones. A
 * new value needs those neighbours adjusted, or the bottle no longer looks round.
 */
const SEA = '#3f8a94';
const CLAY = '#c0653f';
/**
 * Too pale for the default cream ink, so the cup in this colour is given SEA for its fish and the
 * bag NIGHT for its words.
 */
const IVORY = '#f3e6cb';
/**
 * Used both as a surface, for a cup, a cap and a bottle, and as dark ink on pale things.
 */
const NIGHT = '#2c3e57';
const MOSS = '#6d7f4f';
const BERRY = '#9c3d54';

/** On (0, 0), 260 wide and 250 high, with its fish. */
const cup = (glaze: string, ink = '#fbf0dc') =>
  stroke('M112 -196 C196 -206 196 -70 104 -64', glaze, 26) +
  path('M-118 -250 H118 L106 -22 Q104 0 82 0 H-82 Q-104 0 -106 -22Z', glaze) +
  path('M-112 -70 H112 L106 -22 Q104 0 82 0 H-82 Q-104 0 -106 -22Z', '#c9a878') +
  stroke('M-112 -70 q28 14 56 0 t56 0 t56 0 t54 0', glaze, 12) +
  oval(0, -250, 118, 19, '#00000030') +
  oval(0, -247, 104, 14, '#5d3626') +
  at(0, -150, 0.72, fish(ink, glaze)) +
  path('M-98 -234 H-70 L-66 -84 H-92Z', '#ffffff30');

/**
 * Two strands that start at y -290, 40 above the cup's rim, and rise to -394, bending left and
 * then right. They use the cup's own coordinates, so they have to be passed along with it to get
 * the same place and size.
 */
const steam = stroke(
  'M-30 -290 q-18 -26 0 -52 q18 -26 0 -52 M26 -290 q-18 -26 0 -52 q18 -26 0 -52',
  '#ffffff77',
  9,
);

/** Hangs from (0, 0), 340 wide and 560 high. */
const tote = (cloth: string, ink: string) =>
  stroke('M-84 176 C-84 -60 84 -60 84 176', cloth, 22) +
  stroke('M-84 176 C-84 -60 84 -60 84 176', '#00000022', 22) +
  at(10, 12, 1, path('M-160 160 H160 L176 548 H-176Z', '#2b1a2030')) +
  path('M-160 160 H160 L176 548 C60 560 -60 560 -176 548Z', cloth) +
  stroke('M-158 184 H158', '#00000022', 4) +
  stroke('M-84 176 V214 M84 176 V214', '#00000030', 22) +
  at(0, 262, 1, lettering(['ROOM', 'FOR ONE', 'MORE'], 38, ink, 1.1)) +
  at(0, 486, 0.62, twig(ink));

/**
 * The shadow is the card's own shape moved by 8 and 10. The coloured field leaves a white border
 * of 14 on all sides, so a sign has to stay within 86 of the middle sideways and 120 up or down;
 * nothing here trims it.
 */
const card = (ground: string, sign: string) =>
  rect(-92, -124, 200, 268, '#2b1a2034', 5) +
  rect(-100, -134, 200, 268, '#fffdf6', 5) +
  rect(-86, -120, 172, 240, ground, 3) +
  sign;
/**
 * Picked by position in the product pictures, and the first one is shown again with an envelope,
 * so reordering changes both scenes.
 */
const cards = [
  card('#cfe3e0', at(0, 20, 0.85, boat(NIGHT, CLAY, '#fffdf6'))),
  card('#f7e3b8', at(0, 14, 0.8, sunrise('#e0803f'))),
  card('#2c3e57', at(-8, 0, 0.8, moon('#ffe9a6'))),
  card('#e9d3cf', at(0, 90, 1, sprig(170, 5, MOSS))),
];
/**
 * The flap is a see-through white and its fold a see-through black, so both work on any paper
 * colour. The fold's point is at y 24, a little below the middle.
 */
const envelope = (colour: string) =>
  rect(-134, -88, 284, 196, '#2b1a2030', 5) +
  rect(-142, -98, 284, 196, colour, 5) +
  path('M-142 -98 L0 24 L142 -98Z', '#ffffff33') +
  stroke('M-142 -98 L0 24 L142 -98', '#00000022', 3);

/**
 * The dove is drawn three times: as a faint shadow, with a gold line, and plain. Shapes without a
 * stroke of their own inherit the group's, 13 wide and centred on the outline. The plain copy then
 * covers the inner half, leaving a rim of about 6.5 outside; without it the gold would eat into
 * the bird.
 */
const pin = () =>
  at(8, 12, 1, faint(0.25, dove('#2b1a20', '#2b1a20'))) +
  `<g stroke="#c99a2e" stroke-width="13" stroke-linejoin="round">${dove('#fffaf0', MOSS)}</g>` +
  dove('#fffaf0', MOSS);

/** On (0, 0), 150 wide and 460 high. */
const bottle = (paint: string, tall = 0) =>
  rect(-34, -452 - tall, 68, 56, across('#a8713f', '#d9a871', '#8f5c32'), 8) +
  rect(-42, -402 - tall, 84, 34, across('#8d9696', '#eef2f0', '#8d9696'), 5) +
  path(
    `M-42 ${-370 - tall} C-74 ${-346 - tall} -78 ${-320 - tall} -78 ${-290 - tall} V-20 Q-78 0 -58 0 H58 Q78 0 78 -20 V${-290 - tall} C78 ${-320 - tall} 74 ${-346 - tall} 42 ${-370 - tall}Z`,
    paint,
  ) +
  rect(-78, -34, 156, 34, '#00000022', 14) +
  path(`M-58 ${-300 - tall} H-36 V-44 H-58Z`, '#ffffff3d') +
  at(
    8,
    -180,
    1,
    stroke(
      'M-36 0 q12 -12 24 0 t24 0 t24 0 M-36 24 q12 -12 24 0 t24 0 t24 0 M-36 48 q12 -12 24 0 t24 0 t24 0',
      '#fbf0dc',
      6,
    ),
  );

/** Pictures of products that people carry with them. */
export const carried = {
  mug: [
    room('#e6d6c2', '#f8eedd') + standing(MIDDLE - 24, 1.42, 120, cup(SEA), steam),
    room('#c9d8d3', '#eaf0e6') +
      standing(216, 0.8, 120, cup(NIGHT)) +
      standing(490, 0.8, 120, cup(IVORY, SEA)) +
      at(340, 684, 0.96, oval(10, 2, 130, 13, '#3a201a40'), cup(CLAY)),
    room('#ead9c2', '#f8eedd', '#a8713f', '#7c4f30') + at(250, 690, 2.3, cup(SEA)),
  ],
  tote: [
    wall('#cfdccf', '#eef1e4') +
      at(MIDDLE, 84, 1.06, disc(0, 0, 10, '#6b4a35'), tote(IVORY, NIGHT)),
    wall('#ead9c2', '#f8efe0') +
      at(210, 130, 0.88, tote(MOSS, '#fbf0dc')) +
      at(510, 130, 0.88, tote(BERRY, '#fbf0dc')),
    room('#d9cbb8', '#f3e7d3') +
      at(MIDDLE - 90, 150, 1, turned(-6, at(0, 0, 0.8, loaf()))) +
      times(3, (i) =>
        at(MIDDLE + 40 + i * 34, 240, 1, turned(6 + i * 10, sprig(190, 6, '#6f8f5a'))),
      ) +
      at(MIDDLE, 30, 1.06, tote(IVORY, NIGHT)),
  ],
  cards: [
    boards('#c99a6a', '#a87548') +
      at(230, 230, 1, turned(-6, cards[0])) +
      at(480, 220, 1, turned(4, cards[1])) +
      at(240, 510, 1, turned(5, cards[2])) +
      at(490, 500, 1, turned(-4, cards[3])),
    boards('#e2cba6', '#c9a878') +
      at(300, 470, 1.5, turned(-8, envelope('#8fb8cc'))) +
      at(400, 300, 1.5, turned(7, cards[0])),
    boards('#d8b48a', '#b98a5c') +
      times(4, (i) =>
        at(
          200 + i * 90,
          480 - i * 70,
          1.1,
          turned(-10 + i * 4, envelope(['#2c5f86', '#3f8a94', '#8fb8cc', '#cfe3e0'][i])),
        ),
      ),
  ],
  pin: [
    wall('#27435a', '#3d6079') + at(MIDDLE - 20, 400, 1.5, pin()),
    wall('#ead9c2', '#f8efe0') +
      at(MIDDLE, 560, 1.8, cap(NIGHT)) +
      at(MIDDLE - 120, 496, 0.52, pin()),
    boards('#e2cba6', '#c9a878') +
      rect(196, 150, 340, 430, '#2b1a2034', 12) +
      rect(188, 138, 340, 430, '#fffdf6', 12) +
      at(MIDDLE, 330, 1, pin()) +
      at(MIDDLE, 470, 1, lettering(['LITTLE DOVE'], 24, NIGHT, 1)),
  ],
  bottle: [
    room('#d9e3e0', '#f3f5ea') +
      standing(MIDDLE, 1.18, 78, bottle(across('#2f727b', SEA, '#54a3ad', '#2f727b'))),
    room('#ead9c2', '#f8eedd') +
      standing(190, 0.98, 78, bottle(across('#b98228', '#e0a63c', '#f2c76b', '#b98228'))) +
      standing(MIDDLE, 0.98, 78, bottle(across('#2f727b', SEA, '#54a3ad', '#2f727b'), 80)) +
      standing(530, 0.98, 78, bottle(across('#1c2a3e', NIGHT, '#4a6284', '#1c2a3e'), 80)),
    boards('#9fb98c', '#7f9a6c') +
      at(
        590,
        600,
        1.25,
        turned(
          -52,
          at(14, 8, 1, rect(-78, -380, 156, 380, '#2b1a2038', 20)),
          bottle(across('#2f727b', SEA, '#54a3ad', '#2f727b')),
        ),
      ) +
      at(130, 700, 1, turned(14, sprig(240, 6, '#4f6f3c'))),
  ],
} satisfies Record<string, Views>;

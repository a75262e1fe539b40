/*
 * Draws shirts, hoodies, folded shirts and caps as strings of SVG shapes, and sets them into three
 * square pictures for each product. The shirt, hoodie and folded shapes take a cloth colour and a
 * finished print, and join their layers from back to front: shadow first, print last. The pictures
 * then place these strings on a background of wall or boards. The two exported records are built
 * once, when the module loads, so the constants they use must stand before them.
 */
import { at, disc, faint, path, rect, stroke, turned } from '../shapes.mts';
import { loaf } from '../things.mts';
import { dove, fish, sunrise } from './emblems.mts';
import { boards, MIDDLE, wall, type Views } from './stage.mts';

/**
 * Used for the shadow and for the cloth, so both keep the same outline. The neck edge dips to y
 * -198 here, while the dark shape that is drawn over it dips to about -175, and this makes the
 * neck opening.
 */
const BODY =
  'M-84 -222 C-50 -190 50 -190 84 -222 L150 -196 L250 -60 L176 -8 L140 -56 C136 60 140 160 144 236 C60 250 -60 250 -144 236 C-140 160 -136 60 -140 -56 L-176 -8 L-250 -60 L-150 -196Z';

/** Around (0, 0), 500 wide and 480 high; the print lies on the chest. */
const shirt = (cloth: string, print: string) =>
  at(8, 12, 1, path(BODY, '#2b1a2030')) +
  path(BODY, cloth) +
  path('M-84 -222 C-50 -190 50 -190 84 -222 C60 -160 -60 -160 -84 -222Z', '#00000030') +
  stroke('M-84 -222 C-56 -166 56 -166 84 -222', '#00000026', 9) +
  stroke(
    'M-140 -56 C-146 -96 -142 -130 -132 -160 M140 -56 C146 -96 142 -130 132 -160',
    '#00000022',
    5,
  ) +
  stroke(
    'M-236 -66 L-170 -20 M236 -66 L170 -20 M-142 222 C-60 236 60 236 142 222',
    '#00000022',
    4,
  ) +
  path(
    'M-100 40 C-60 120 -80 190 -110 236 L-60 242 C-40 170 -60 90 -100 40Z M70 100 C96 150 96 200 84 240 L110 238 C116 190 104 140 70 100Z',
    '#00000010',
  ) +
  print;

/**
 * Two closed shapes in one path. The trunk is painted later and covers their inner edges.
 */
const SLEEVES =
  'M-150 -180 L-232 30 L-238 214 L-178 220 L-168 50 L-136 -40Z M150 -180 L232 30 L238 214 L178 220 L168 50 L136 -40Z';

/**
 * The sleeves get a dark layer over the cloth, which sets them off from the trunk. Each cuff is 68
 * wide and the sleeve ends are 60 wide, so a cuff stands out by 4 on both sides. The trunk must
 * come after the hood, because it covers the hood's lower edge.
 */
const hoodie = (cloth: string, print: string) =>
  at(8, 12, 1, path(SLEEVES, '#2b1a2030')) +
  path(SLEEVES, cloth) +
  path(SLEEVES, '#0000001c') +
  rect(-242, 206, 68, 24, cloth, 8) +
  rect(174, 206, 68, 24, cloth, 8) +
  path('M-92 -214 C-120 -300 120 -300 92 -214 C60 -150 -60 -150 -92 -214Z', cloth) +
  path('M-66 -212 C-76 -272 76 -272 66 -212 C40 -166 -40 -166 -66 -212Z', '#00000040') +
  path(
    'M-92 -214 C-60 -150 60 -150 92 -214 L150 -184 C156 -60 146 100 148 232 C60 246 -60 246 -148 232 C-146 100 -156 -60 -150 -184Z',
    cloth,
  ) +
  rect(-148, 216, 296, 26, '#0000001c', 8) +
  path('M-84 204 L-60 108 H60 L84 204Z', '#00000018') +
  stroke('M-84 204 L-60 108 H60 L84 204', '#00000022', 4) +
  stroke('M-26 -168 V-84 M26 -168 V-96', '#fbf0dc', 6) +
  print;

/** Folded, 320 wide, with the print on top. */
const folded = (cloth: string, print: string) =>
  rect(-150, -176, 320, 380, '#2b1a2030', 22) +
  rect(-160, -190, 320, 380, cloth, 20) +
  stroke('M-160 120 H160 M-150 176 H150', '#0000001c', 5) +
  path('M-74 -190 C-50 -130 50 -130 74 -190Z', '#00000030') +
  stroke('M-78 -190 C-52 -122 52 -122 78 -190', '#00000022', 8) +
  print;

/**
 * The bar passes the corners of the collar near (84, -223) and ends at (120, -206), close to the
 * shoulder line. Pass it before the shirt, so that the cloth hides its ends.
 */
const hanger = () =>
  stroke('M0 -262 C0 -296 34 -290 30 -314 C26 -334 -6 -332 -6 -312', '#6b4a35', 7) +
  stroke('M-120 -206 L0 -262 L120 -206', '#a8713f', 12);

/**
 * The ink colours the fish only. The second fish is turned by 180 degrees and swims the other way,
 * and the last loaf lies over the two behind it.
 */
const basket = (ink: string, bread = 0.42) =>
  at(0, -70, 0.72, fish(ink, '#00000044')) +
  at(0, -14, 0.72, turned(180, fish(ink, '#00000044'))) +
  at(-46, 66, bread, loaf()) +
  at(46, 66, bread, loaf()) +
  at(0, 92, bread, loaf());

const SEA = '#3f8a94';
const CLAY = '#c0653f';
const IVORY = '#f3e6cb';
const NIGHT = '#2c3e57';
const MOSS = '#6d7f4f';

/**
 * Sits on one side of the chest. The close view puts the shirt at (170, 560) with scale 2.6, which
 * brings this emblem to about (342, 342), near the middle of the picture.
 */
const sunPocket = at(66, -84, 0.42, sunrise('#f5c04e'));
const choirDove = at(-4, -8, 0.62, dove('#fbf0dc', '#b9cf95'));

export const clothes = {
  'shirt-fish': [
    wall('#e9d9c4', '#f8efe0') + at(MIDDLE, 390, 0.96, hanger(), shirt(SEA, basket('#fbf0dc'))),
    boards('#e6d3b8', '#cfb28c') + at(MIDDLE, 400, 2.1, shirt(SEA, basket('#fbf0dc'))),
    boards('#d8b48a', '#b98a5c') +
      at(220, 270, 0.74, turned(-10, shirt(CLAY, basket('#fbf0dc')))) +
      at(490, 460, 0.74, turned(8, shirt(IVORY, basket(SEA)))),
  ],
  'shirt-sun': [
    wall('#cfdccf', '#eef1e4') + at(MIDDLE, 390, 0.96, hanger(), shirt(NIGHT, sunPocket)),
    boards('#d8b48a', '#b98a5c') +
      at(270, 330, 1, turned(-12, folded(MOSS, at(70, -60, 0.5, sunrise('#f5c04e'))))) +
      at(420, 430, 1, turned(6, folded(NIGHT, at(70, -60, 0.5, sunrise('#f5c04e'))))),
    boards('#e6d3b8', '#cfb28c') + at(170, 560, 2.6, shirt(NIGHT, sunPocket)),
  ],
  hoodie: [
    wall('#ecd9cf', '#f8ece4') + at(MIDDLE, 396, 0.98, hoodie('#9c3d54', choirDove)),
    boards('#d8b48a', '#b98a5c') + at(MIDDLE, 410, 2.1, hoodie('#9c3d54', choirDove)),
    wall('#cdd8de', '#e9eef0') +
      at(MIDDLE + 110, 370, 0.84, faint(0.9, hoodie('#7f2f44', ''))) +
      at(MIDDLE - 70, 420, 0.96, hoodie('#9c3d54', choirDove)),
  ],
} satisfies Record<string, Views>;

/** A cap, its brim on (0, 0), 300 wide. */
export const cap = (wool: string) =>
  path('M-138 -40 C-140 -190 -70 -236 0 -236 C70 -236 140 -190 138 -40Z', wool) +
  stroke(
    'M-96 -60 C-96 -150 -60 -210 -20 -230 M-48 -60 C-48 -150 -30 -210 -8 -232 M0 -60 V-234 M48 -60 C48 -150 30 -210 8 -232 M96 -60 C96 -150 60 -210 20 -230',
    '#00000022',
    6,
  ) +
  rect(-150, -66, 300, 66, wool, 20) +
  stroke(
    Array.from({ length: 17 }, (_, i) => `M${-136 + i * 17} -56 V-10`).join(' '),
    '#00000026',
    6,
  ) +
  disc(0, -246, 30, wool) +
  disc(-8, -254, 14, '#ffffff22') +
  rect(84, -44, 34, 24, '#f3e6cb', 3);

/**
 * The y value is the lower edge of the cap, not its middle: at y 500 and scale 1.5 the cap reaches
 * from 500 up to 86.
 */
export const caps = {
  cap: [
    wall('#e6dccb', '#f7efe0') + at(MIDDLE, 500, 1.5, cap(NIGHT)),
    boards('#d8b48a', '#b98a5c') +
      at(220, 330, 0.94, turned(-12, cap(CLAY))) +
      at(500, 420, 0.94, turned(10, cap('#e0a63c'))) +
      at(290, 650, 0.94, turned(-4, cap(NIGHT))),
    wall('#cdd8de', '#e9eef0') + at(250, 640, 2.7, cap(NIGHT)),
  ],
} satisfies Record<string, Views>;

/*
 * Draws the pictures that fill a phone's screen, as SVG markup held in strings. `page` puts a
 * blended ground of 390 by 844 under the given content and passes both to `canvas`; the entries of
 * `pages` build that content by joining shapes with `+`. SVG paints in the order of the text, so
 * far things come first and near ones last. `MatriBlurDashboard` goes round `page`: it calls
 * `canvas` itself, with its own ground, and blurs the whole group.
 */
import { at, blend, canvas, glyph, type Drawing } from './drawing.mts';
import { mark } from './mark.mts';
import { people, portrait, singer } from './people.mts';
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
  dove,
  gold,
  hill,
  line,
  night,
  path,
  peach,
  red,
  sand,
  sparkles,
  sun,
  twig,
  white,
  wine,
} from './shapes.mts';

// Pictures that fill a phone's screen. White text lies over them, so they stay dark and calm where it stands.

const width = 390;
/**
 * Also the `bottom` given to `hill`, so the land reaches the lower edge. Other positions are plain
 * numbers within 390 by 844 and don't follow if this changes.
 */
const height = 844;

/**
 * The ground has to stand before `content`, or it would be painted over it. A picture that passes
 * only `from`, as the `on_boarding` ones do, still ends in wine.
 */
const page = (content: string, from = red, to = wine) =>
  canvas(width, height, box(0, 0, width, height, blend(from, to, -18)) + content, { density: 2 });

/**
 * The discs overlap, so their faint white adds up towards the middle: 0.035 in the outer ring, 1 -
 * 0.965³ or about 0.1 in the core. A size of 330 gives radii of 330, 237.6 and 151.8.
 */
const glow = (x: number, y: number, size: number) =>
  [1, 0.72, 0.46].map((ring) => circle(x, y, size * ring, white, 0.035)).join('');

/** A light without an edge. */
const shine = (x: number, y: number, size: number, colour: string, opacity: number) =>
  `<radialGradient id="shine${x}" gradientUnits="userSpaceOnUse" cx="${x}" cy="${y}" r="${size}">` +
  `<stop stop-color="${colour}" stop-opacity="${opacity}"/>` +
  `<stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient>` +
  box(0, 0, width, height, `url(#shine${x})`);

const ember = '#AC2E15';
/** Small text that is slightly transparent can be read on it. */
const dusk = '#8A2411';

/**
 * Several strokes go into one path, so the opacity applies to them together and the point where
 * they meet isn't brighter. In `on_boarding1` they end at the centres of the portraits, which are
 * painted later and cover the ends; a portrait that moves needs its stroke changed too.
 */
const link = (d: string) => line(d, peach, 2, 0.45);

/**
 * Drawn round 0, 0 for `at` to place. The heart at 140, 462 sits on the stroke from 195, 520 to
 * 88, 408.
 */
const tag = (name: string, colour: string) => circle(0, 0, 21, white) + glyph(name, 24, colour);

/**
 * Ids must not clash within a picture: `shine` builds its id from x alone, so two shines at the
 * same x would share one gradient. In `MatriBlurDashboard` the white ground overhangs the canvas
 * by at least 20, which keeps the blur from thinning out at the edges. Its cards fill two columns
 * row by row: place 3 lands at 103 + 184 = 287, 310 + 220 = 530.
 */
export const pages: Record<string, Drawing> = {
  // Forms lie over it. It has no shapes where their labels are, and no stars, which mark a required field.
  login_background: page(
    shine(190, 740, 330, ember, 0.65) +
      hill(width, height, [790, 716, 728], '#5E1013') +
      at(322, 738, church('#4A0B0F', night, '#B5601E', '#540D11'), 0.36) +
      hill(width, height, [736, 770, 806], '#4C0B0F') +
      hill(width, height, [812, 800, 826], night),
    dusk,
    '#5A0E12',
  ),

  splash_group_main: page(
    glow(195, 360, 380) +
      at(195, 372, mark(), 1.15) +
      hill(width, height, [720, 650, 740], night, 0.35) +
      at(292, 702, church(), 0.62) +
      hill(width, height, [740, 800, 690], night, 0.6) +
      sparkles('70,200,7 322,160,9 300,470,5 84,520,6', gold, 0.9),
  ),

  bg_update: page(
    [-50, -30, -10, 10, 30, 50]
      .map((turn) => at(195, 330, path('M0 0L-34 -900H34Z', white, 0.035), 1, turn))
      .join('') +
      glow(195, 330, 300) +
      at(60, 742, cloud(white, 0.1), 1.5) +
      at(330, 780, cloud(white, 0.12), 1.9) +
      at(200, 820, cloud(white, 0.1), 2.2) +
      sparkles('48,150,7 340,120,9 350,420,5 36,430,5', gold, 0.8),
  ),

  on_boarding1: page(
    glow(195, 520, 330) +
      link('M195 520L88 408M195 520L306 420M195 520L74 604M195 520L318 610M195 520L196 690') +
      at(195, 520, portrait(62, people.anna)) +
      at(88, 408, portrait(36, people.joel)) +
      at(306, 420, portrait(40, people.ruth)) +
      at(74, 604, portrait(40, people.amos)) +
      at(318, 610, portrait(36, people.lydia)) +
      at(196, 690, portrait(34, people.mark)) +
      at(204, 404, bubble(76, 42, white) + glyph('hands-praying', 28, red)) +
      at(140, 462, tag('heart', red), 0.8) +
      at(262, 574, tag('chat-circle-dots', amber), 0.8) +
      sparkles('40,500,7 352,516,8 262,352,6 124,680,6'),
    dusk,
  ),

  on_boarding2: page(
    glow(195, 500, 330) +
      at(195, 660, book(coral), 1.55) +
      path(
        'M120 540C110 470 160 440 150 370H240C230 440 280 470 270 540C240 520 210 524 195 540C180 524 150 520 120 540Z',
        blend('#FFE9B8aa', '#FFE9B800', 180),
      ) +
      at(
        195,
        440,
        box(-66, -42, 132, 84, white, 14) +
          box(-58, -34, 116, 68, blend(coral, wine), 9) +
          glyph('play-circle', 46, white),
      ) +
      at(92, 486, glyph('music-notes', 62, gold), 1, -12) +
      at(306, 470, glyph('music-note', 54, peach), 1, 10) +
      at(84, 384, glyph('headphones', 64, cream), 1, -10) +
      at(
        312,
        372,
        circle(0, 0, 30, night) +
          circle(0, 0, 21, white, 0.08) +
          circle(0, 0, 11, gold) +
          circle(0, 0, 3, night),
      ) +
      sparkles('52,560,7 344,560,8 192,354,8 256,350,5 130,350,5'),
    dusk,
  ),

  on_boarding3: page(
    at(195, 500, sun(74)) +
      at(70, 452, cloud(white, 0.2), 0.9) +
      at(330, 372, cloud(white, 0.16), 0.8) +
      hill(width, height, [640, 560, 650], '#A12C14') +
      at(205, 612, church(), 1.25) +
      at(94, 626, twig('#7C8F4A'), 0.6) +
      at(312, 640, twig('#7C8F4A'), 0.7) +
      at(96, 384, dove(), 0.62) +
      hill(width, height, [690, 650, 700], '#7E1B14') +
      [people.joel, people.anna, people.amos, people.lydia]
        .map((person, place) => at(66 + place * 86, 742 + (place % 2) * 8, singer(person), 0.72))
        .join('') +
      hill(width, height, [742, 752, 736], night),
    dusk,
  ),

  MatriBlurDashboard: canvas(
    width,
    height - 20,
    `<filter id="soft" x="-5%" y="-5%" width="110%" height="110%"><feGaussianBlur stdDeviation="9"/></filter>` +
      `<g filter="url(#soft)">${box(-20, -20, 430, 884, white)}` +
      box(16, 18, 358, 170, blend(coral, wine, -40), 16) +
      at(300, 188, glyph('heart', 120, peach)) +
      [people.anna, people.joel, people.ruth, people.mark, people.lydia, people.amos]
        .map((person, place) =>
          at(
            103 + (place % 2) * 184,
            310 + Math.floor(place / 2) * 220,
            box(-84, -100, 168, 206, sand, 14) +
              at(0, -10, portrait(62, person)) +
              box(-50, 66, 100, 12, red, 6) +
              box(-34, 86, 68, 8, amber, 4, 0.6),
          ),
        )
        .join('') +
      '</g>',
    { density: 1 },
  ),
};

/*
 * Draws national flags as SVG on a field 60 wide and 40 high. Helpers for stripes, crosses and a
 * star return strings, which the table joins with + from the background upwards, so emblems come
 * after their stripes. The exported function looks up the finished string and adds a thin rim on
 * top.
 */
import type { FlagCode } from '../../server/media/index.ts';
import { disc, oval, path, picture, rect, stroke, times } from './shapes.mts';

/**
 * Each stripe is half a unit taller than its share, so no hairline shows between neighbours; the
 * next stripe covers the surplus. Three colours start at 0, 13.33 and 26.67, each 13.83 high, and
 * the last runs just past the lower edge.
 */
const rows = (...colours: string[]) =>
  colours
    .map((colour, i) => rect(0, (i * 40) / colours.length, 60, 40 / colours.length + 0.5, colour))
    .join('');

/**
 * The same overlap sideways: three colours start at 0, 20 and 40, each 20.5 wide.
 */
const columns = (...colours: string[]) =>
  colours
    .map((colour, i) => rect((i * 60) / colours.length, 0, 60 / colours.length + 0.5, 40, colour))
    .join('');

/**
 * The upright spans x 16 to 26, left of the middle, and the bar y 15 to 25. An inner cross is half
 * as wide and leaves 2.5 of the outer colour on either side; without one nothing is added.
 */
const nordic = (ground: string, cross: string, inner?: string) =>
  rect(0, 0, 60, 40, ground) +
  rect(16, 0, 10, 40, cross) +
  rect(0, 15, 60, 10, cross) +
  (inner ? rect(18.5, 0, 5, 40, inner) + rect(0, 17.5, 60, 5, inner) : '');

/**
 * Centred on (x, y), with r as the distance to the tips.
 */
function star(x: number, y: number, r: number, colour: string): string {
  const corners = Array.from({ length: 5 }, (_, i) => {
    // Steps of 144 degrees visit every second tip, so one closed line draws the star. Starting at
    // minus 90 degrees points it upwards: for (30, 20) and r 7 the first tip is (30, 13).
    const angle = (i * 4 * Math.PI) / 5 - Math.PI / 2;
    return `${x + Math.cos(angle) * r} ${y + Math.sin(angle) * r}`;
  });
  // The lines cross each other, but SVG's default nonzero rule still fills the middle.
  return `<path d="M${corners.join('L')}Z" fill="${colour}"/>`;
}

/**
 * Twelve lines through the centre, 15 degrees apart, give 24 spokes. The ring reaches from y 14.3
 * to 25.7, inside the middle stripe of three.
 */
const wheel =
  `<circle cx="30" cy="20" r="5.2" fill="none" stroke="#000080" stroke-width="1"/>` +
  disc(30, 20, 1.1, '#000080') +
  times(
    12,
    (i) =>
      `<path d="M30 15 V25" stroke="#000080" stroke-width=".4" transform="rotate(${i * 15} 30 20)"/>`,
  );

/** Simple drawings of national flags. */
const flags: Record<FlagCode, string> = {
  AE: rows('#00843d', '#ffffff', '#000000') + rect(0, 0, 15, 40, '#c8102e'),
  AT: rows('#c8102e', '#ffffff', '#c8102e'),
  BE: columns('#000000', '#fdda25', '#ef3340'),
  BG: rows('#ffffff', '#00966e', '#d62612'),
  CH:
    rect(0, 0, 60, 40, '#da291c') + rect(26, 8, 8, 24, '#ffffff') + rect(18, 16, 24, 8, '#ffffff'),
  DE: rows('#000000', '#dd0000', '#ffce00'),
  DK: nordic('#c8102e', '#ffffff'),
  EE: rows('#0072ce', '#000000', '#ffffff'),
  FI: nordic('#ffffff', '#002f6c'),
  FR: columns('#002654', '#ffffff', '#ce1126'),
  GB:
    rect(0, 0, 60, 40, '#012169') +
    stroke('M0 0 L60 40 M60 0 L0 40', '#ffffff', 8) +
    stroke('M0 0 L60 40 M60 0 L0 40', '#c8102e', 3) +
    rect(23, 0, 14, 40, '#ffffff') +
    rect(0, 13, 60, 14, '#ffffff') +
    rect(26, 0, 8, 40, '#c8102e') +
    rect(0, 16, 60, 8, '#c8102e'),
  GH: rows('#ce1126', '#fcd116', '#006b3f') + star(30, 20, 7, '#000000'),
  HU: rows('#ce2939', '#ffffff', '#477050'),
  ID: rows('#ce1126', '#ffffff'),
  IE: columns('#169b62', '#ffffff', '#ff883e'),
  IN: rows('#ff9933', '#ffffff', '#138808') + wheel,
  IT: columns('#009246', '#ffffff', '#ce2b37'),
  JP: rect(0, 0, 60, 40, '#ffffff') + disc(30, 20, 12, '#bc002d'),
  KE:
    rows('#000000', '#bb0000', '#006600') +
    rect(0, 12, 60, 2.4, '#ffffff') +
    rect(0, 25.6, 60, 2.4, '#ffffff') +
    stroke('M22 32 L38 8 M38 32 L22 8', '#ffffff', 1.6) +
    oval(30, 20, 6, 12, '#bb0000') +
    path(
      'M30 8 C25 12 25 28 30 32 C28 26 28 14 30 8Z M30 8 C35 12 35 28 30 32 C32 26 32 14 30 8Z',
      '#000000',
    ) +
    oval(30, 20, 1.6, 4, '#ffffff'),
  LT: rows('#fdb913', '#006a44', '#c1272d'),
  LV: rect(0, 0, 60, 40, '#9e3039') + rect(0, 16, 60, 8, '#ffffff'),
  NG: columns('#008751', '#ffffff', '#008751'),
  NL: rows('#ae1c28', '#ffffff', '#21468b'),
  NO: nordic('#ba0c2f', '#ffffff', '#00205b'),
  PL: rows('#ffffff', '#dc143c'),
  RO: columns('#002b7f', '#fcd116', '#ce1126'),
  SE: nordic('#006aa7', '#fecc02'),
  UA: rows('#0057b7', '#ffd700'),
  US:
    rows(...Array.from({ length: 13 }, (_, i) => (i % 2 ? '#ffffff' : '#b31942'))) +
    rect(0, 0, 26, 21.6, '#0a3161') +
    times(20, (i) => disc(3.4 + (i % 5) * 4.8, 3.2 + Math.floor(i / 5) * 5, 1, '#ffffff')),
};

/** The faint rim keeps white stripes apart from a white page. */
export const flag = (code: FlagCode) =>
  picture(
    60,
    40,
    flags[code],
    '<path d="M.5 .5 H59.5 V39.5 H.5Z" fill="none" stroke="#00000024"/>',
  );

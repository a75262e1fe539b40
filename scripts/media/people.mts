/*
 * Draws a portrait 300 by 300 from a table entry that names its features and colours. The entry's
 * keys pick shapes from the tables here and in the imported modules, and `portrait` stacks the
 * results from the ground up to the earrings. Hair and head covers come in two layers, one behind
 * the neck and clothes and one over the face. The face is drawn around (0, 0) and placed by one
 * shared transform, which keeps the layers aligned.
 */
import { clothing, covers, glasses } from './clothes.mts';
import { men, women } from './faces.mts';
import { beards, hairs } from './hair.mts';
import { at, disc, faint, mirrored, oval, path, picture, rect, stroke, times } from './shapes.mts';

/**
 * These types come from the keys of the tables, so adding a shape to a table makes its name valid
 * in a `Face` at once, and removing one makes entries that use it fail to compile.
 */
type Hair = keyof typeof hairs;
type Cover = keyof typeof covers;
type Beard = keyof typeof beards;
type Clothes = keyof typeof clothing;
type Ground = keyof typeof grounds;

export interface Face {
  skin: keyof typeof skins;
  hair: Hair;
  /**
   * Beards use this colour too, and so do the brows unless `older` is set.
   */
  hairColour: string;
  clothes: Clothes;
  cloth: string;
  ground: Ground;
  colour: string;
  cover?: Cover;
  coverColour?: string;
  /** Across the hair. */
  band?: string;
  beard?: Beard;
  glasses?: keyof typeof glasses;
  earrings?: string;
  head?: keyof typeof heads;
  nose?: keyof typeof noses;
  eyes?: 'narrow';
  freckles?: true;
  older?: true;
  laughs?: true;
}

/**
 * The order is fixed, because `portrait` takes the three tones by position: skin, shade for neck,
 * ears and nose, then lips and cheeks.
 */
const skins = {
  fair: ['#f6d3bd', '#e5b397', '#ee9c86'],
  rosy: ['#f0bfa2', '#d99a7c', '#e5846c'],
  olive: ['#dfae82', '#c38d60', '#d37f5d'],
  honey: ['#c98f5f', '#a97145', '#c06a48'],
  brown: ['#a06a43', '#7f5030', '#a8523a'],
  umber: ['#7a4c31', '#5b3521', '#8a3f2e'],
  deep: ['#573424', '#3d2318', '#74342a'],
};

const greyBrow = '#a8a29d';

const heads = { usual: 'scale(1 1)', slim: 'scale(0.92 1.03)', broad: 'scale(1.08 0.98)' };

const noses = {
  soft: 'M1 4 Q7 17 -2 18',
  straight: 'M-2 2 L5 18 L-4 19',
  round: 'M-7 14 Q0 23 7 14',
};

/** Plain shapes behind the person, in a lighter tone of the ground. */
const grounds = {
  plain: '',
  sun: disc(150, 140, 118, '#ffffff38'),
  arch: path('M46 300 L46 138 A104 104 0 0 1 254 138 L254 300Z', '#ffffff38'),
  hills:
    path('M0 210 C60 150 120 190 170 170 C220 150 260 120 300 150 L300 300 L0 300Z', '#ffffff38') +
    disc(236, 66, 30, '#ffffff38'),
  rays: times(
    12,
    (i) =>
      `<path d="M150 150 L132 -120 L168 -120Z" fill="#ffffff2b" transform="rotate(${i * 30} 150 150)"/>`,
  ),
  dots: times(49, (i) => disc((i % 7) * 50, Math.floor(i / 7) * 50, 7, '#ffffff3c')),
  leaves: times(
    8,
    (i) =>
      `<path d="M0 0 C-16 -26 -14 -52 0 -74 C14 -52 16 -26 0 0Z" fill="#ffffff36" transform="translate(${i % 2 ? 268 : 32} ${300 - Math.floor(i / 2) * 66}) rotate(${i % 2 ? -28 : 28})"/>`,
  ),
};

/** Draws the portrait of a person who is in the tables of `faces.mts`. */
export function portrait(name: string): string {
  // A name in both tables counts as a woman, as it does for `features`. A name in neither gives no
  // person, and the next line throws.
  const person = women[name] ?? men[name];
  const [skin, shade, lip] = skins[person.skin];
  const [hairBehind, hairOver] = hairs[person.hair](person.hairColour);
  // Without a colour of its own, a cover takes that of the clothes.
  const [coverBehind, coverOver] = person.cover
    ? covers[person.cover](person.coverColour ?? person.cloth)
    : ['', ''];
  // Called twice, for the parts behind the clothes and those in front. A slim or broad head scales
  // hair, neck and glasses with it.
  const head = (...parts: string[]) =>
    at(150, 144, 1.28, `<g transform="${heads[person.head ?? 'usual']}">${parts.join('')}</g>`);
  return picture(
    300,
    300,
    rect(0, 0, 300, 300, person.colour),
    grounds[person.ground],
    head(hairBehind, coverBehind, path('M-27 20 L27 20 L30 96 L-30 96Z', shade)),
    at(150, 220, 1.28, clothing[person.clothes](person.cloth)),
    head(
      oval(-46, 8, 8, 12, shade) + oval(46, 8, 8, 12, shade),
      path(
        'M-46 -6 C-46 -40 -28 -58 0 -58 C28 -58 46 -40 46 -6 C46 32 26 58 0 58 C-26 58 -46 32 -46 -6Z',
        skin,
      ),
      features(person, name in women, shade, lip),
      person.beard ? beards[person.beard](person.hairColour) : '',
      mouth(person, lip),
      hairOver,
      person.band ? stroke('M-51 -20 C-40 -68 40 -68 51 -20', person.band, 10) : '',
      person.glasses ? glasses[person.glasses]() : '',
      coverOver,
      person.earrings ? disc(-47, 25, 5, person.earrings) + disc(47, 25, 5, person.earrings) : '',
    ),
  );
}

function features(person: Face, isWoman: boolean, shade: string, lip: string): string {
  const brow = person.older ? greyBrow : person.hairColour;
  const isNarrow = person.eyes === 'narrow';
  // One eye with brow and cheek, at positive x; the mirrored copy makes the other.
  const side =
    oval(20, 4, 4.2, isNarrow ? 3.6 : 5.2, '#2a1d1f') +
    disc(21.5, 2, 1.5, '#ffffff') +
    (isNarrow ? stroke('M12 3 Q20 -4 30 1', '#2a1d1f', 2.4) : '') +
    (isWoman ? stroke('M23 0 L29 -4 M24 3 L30 1', '#2a1d1f', 2) : '') +
    stroke('M11 -11 Q20 -17 30 -10', brow, isWoman ? 3.4 : 5) +
    faint(0.35, oval(29, 19, 9, 6, lip)) +
    (person.freckles
      ? disc(17, 15, 1.4, shade) + disc(24, 18, 1.4, shade) + disc(30, 14, 1.4, shade)
      : '') +
    (person.older ? stroke('M34 8 L39 11 M34 3 L40 2 M24 24 Q30 30 29 37', shade, 2) : '');
  // The nose stays outside the mirroring, since its line is drawn once across the middle.
  return side + mirrored(side) + stroke(noses[person.nose ?? 'soft'], shade, 3.2);
}

const mouth = ({ laughs }: Face, lip: string) =>
  laughs
    ? path('M-17 29 Q0 33 17 29 Q13 47 0 47 Q-13 47 -17 29Z', '#7c2b2f') +
      path('M-15 30 Q0 34 15 30 L13 35 Q0 38 -13 35Z', '#ffffff')
    : stroke('M-14 32 Q0 43 14 32', lip, 4);

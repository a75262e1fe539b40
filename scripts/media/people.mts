import { clothing, covers, glasses } from './clothes.mts';
import { beards, hairs } from './hair.mts';
import { at, disc, faint, mirrored, oval, path, picture, rect, stroke, times } from './shapes.mts';

type Hair = keyof typeof hairs;
type Cover = keyof typeof covers;
type Beard = keyof typeof beards;
type Clothes = keyof typeof clothing;
type Ground = keyof typeof grounds;

interface Person {
  skin: keyof typeof skins;
  hair: Hair;
  hairColour: string;
  clothes: Clothes;
  cloth: string;
  ground: Ground;
  colour: string;
  cover?: Cover;
  coverColour?: string;
  beard?: Beard;
  glasses?: keyof typeof glasses;
  earrings?: string;
  older?: true;
  smile?: 'open' | 'calm';
}

const skins = {
  fair: ['#f6d3bd', '#e5b397', '#ee9c86'],
  rosy: ['#f0bfa2', '#d99a7c', '#e5846c'],
  olive: ['#dfae82', '#c38d60', '#d37f5d'],
  honey: ['#c98f5f', '#a97145', '#c06a48'],
  brown: ['#a06a43', '#7f5030', '#a8523a'],
  umber: ['#7a4c31', '#5b3521', '#8a3f2e'],
  deep: ['#573424', '#3d2318', '#74342a'],
};

const black = '#221b1f';
const dark = '#3a2520';
const brown = '#6a4128';
const auburn = '#9c4a26';
const blond = '#d8a458';
const grey = '#a8a29d';
const white = '#ebe5da';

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

/** Women and men take turns, a woman first. */
// prettier-ignore
const people: Person[] = [
  { skin: 'honey', hair: 'straight', hairColour: black, clothes: 'sari', cloth: '#b8325a', ground: 'arch', colour: '#efb04f', earrings: '#f2c14e' },
  { skin: 'fair', hair: 'parted', hairColour: brown, clothes: 'shirt', cloth: '#4f7f9b', ground: 'sun', colour: '#e88f62', beard: 'short' },
  { skin: 'deep', hair: 'afro', hairColour: black, clothes: 'blouse', cloth: '#c2533c', ground: 'plain', colour: '#f1c765', earrings: '#f7ead0', smile: 'open' },
  { skin: 'olive', hair: 'short', hairColour: black, clothes: 'clerical', cloth: '#26252e', ground: 'arch', colour: '#8fb0a3', glasses: 'square' },
  { skin: 'rosy', hair: 'bob', hairColour: auburn, clothes: 'striped', cloth: '#2f5d7c', ground: 'hills', colour: '#7fb2b5', glasses: 'round' },
  { skin: 'brown', hair: 'short', hairColour: black, clothes: 'kurta', cloth: '#e9e0cc', ground: 'rays', colour: '#d0664a', beard: 'moustache' },
  { skin: 'fair', hair: 'bun', hairColour: white, clothes: 'rollneck', cloth: '#7a5c86', ground: 'leaves', colour: '#b7c48f', older: true, glasses: 'golden' },
  { skin: 'umber', hair: 'cropped', hairColour: black, clothes: 'suit', cloth: '#31405f', ground: 'sun', colour: '#e5a348', smile: 'open' },
  { skin: 'olive', hair: 'none', hairColour: dark, clothes: 'rollneck', cloth: '#35736d', ground: 'dots', colour: '#ee9f83', cover: 'scarf', coverColour: '#e9d8bd' },
  { skin: 'rosy', hair: 'balding', hairColour: grey, clothes: 'polo', cloth: '#5d7b4c', ground: 'hills', colour: '#a8c6cf', older: true, beard: 'full', smile: 'open' },
  { skin: 'honey', hair: 'fringe', hairColour: black, clothes: 'dungarees', cloth: '#3f6690', ground: 'sun', colour: '#f3b6a0', smile: 'open' },
  { skin: 'honey', hair: 'short', hairColour: dark, clothes: 'shirt', cloth: '#e8ddc8', ground: 'arch', colour: '#6a8fa8', cover: 'turban', coverColour: '#d9822b', beard: 'long' },
  { skin: 'fair', hair: 'waves', hairColour: blond, clothes: 'tee', cloth: '#c4574a', ground: 'leaves', colour: '#86ab98' },
  { skin: 'deep', hair: 'locks', hairColour: black, clothes: 'hoodie', cloth: '#e0a13a', ground: 'plain', colour: '#4f8583', beard: 'goatee' },
  { skin: 'umber', hair: 'cropped', hairColour: black, clothes: 'blouse', cloth: '#2f7a6b', ground: 'rays', colour: '#e9925a', cover: 'headWrap', coverColour: '#8c2f5b', earrings: '#f2c14e', smile: 'open' },
  { skin: 'fair', hair: 'quiff', hairColour: auburn, clothes: 'tee', cloth: '#2f5a55', ground: 'dots', colour: '#f0c47a', beard: 'full' },
  { skin: 'brown', hair: 'parted', hairColour: black, clothes: 'sari', cloth: '#2e7f86', ground: 'sun', colour: '#c25a6c', cover: 'shawl', coverColour: '#2e7f86', older: true },
  { skin: 'olive', hair: 'tousled', hairColour: dark, clothes: 'striped', cloth: '#b8453b', ground: 'plain', colour: '#8db6c9', smile: 'open' },
  { skin: 'rosy', hair: 'bob', hairColour: dark, clothes: 'tee', cloth: '#fbf7ee', ground: 'arch', colour: '#93a4c4', cover: 'veil', coverColour: '#3a4560' },
  { skin: 'umber', hair: 'none', hairColour: grey, clothes: 'blazer', cloth: '#6d4a3a', ground: 'hills', colour: '#d9b166', beard: 'short', glasses: 'round' },
  { skin: 'olive', hair: 'longCurls', hairColour: dark, clothes: 'shirt', cloth: '#d98a3d', ground: 'plain', colour: '#a7bf9a', smile: 'open' },
  { skin: 'fair', hair: 'cropped', hairColour: blond, clothes: 'hoodie', cloth: '#577fa6', ground: 'leaves', colour: '#efa57e' },
  { skin: 'deep', hair: 'plaits', hairColour: black, clothes: 'dungarees', cloth: '#9c3f4f', ground: 'sun', colour: '#7fb7ad', smile: 'open' },
  { skin: 'honey', hair: 'quiff', hairColour: black, clothes: 'blazer', cloth: '#3d5a48', ground: 'rays', colour: '#e7b754', glasses: 'square' },
  { skin: 'fair', hair: 'pixie', hairColour: grey, clothes: 'blouse', cloth: '#5a7fa0', ground: 'dots', colour: '#e1a0a0', older: true, earrings: '#fdf6e6' },
  { skin: 'rosy', hair: 'short', hairColour: brown, clothes: 'shirt', cloth: '#a63f36', ground: 'hills', colour: '#e7c08a', cover: 'strawHat', coverColour: '#f1d48c', beard: 'short' },
  { skin: 'honey', hair: 'lowBun', hairColour: black, clothes: 'kurta', cloth: '#c8662e', ground: 'arch', colour: '#7da5a0', glasses: 'golden' },
  { skin: 'olive', hair: 'short', hairColour: white, clothes: 'rollneck', cloth: '#3e4a66', ground: 'plain', colour: '#cf9a7c', older: true, beard: 'moustache', cover: 'flatCap', coverColour: '#6b6f7a' },
  { skin: 'fair', hair: 'plaits', hairColour: auburn, clothes: 'rollneck', cloth: '#d9a93f', ground: 'hills', colour: '#93b8a2', smile: 'open' },
  { skin: 'brown', hair: 'curls', hairColour: black, clothes: 'polo', cloth: '#6f4f8a', ground: 'sun', colour: '#f0a45f', smile: 'open' },
  { skin: 'umber', hair: 'locks', hairColour: dark, clothes: 'tee', cloth: '#ecd9b5', ground: 'leaves', colour: '#c86b52', glasses: 'round' },
  { skin: 'fair', hair: 'balding', hairColour: brown, clothes: 'clerical', cloth: '#4d5668', ground: 'sun', colour: '#b9c7a5', smile: 'open' },
  { skin: 'olive', hair: 'ponytail', hairColour: brown, clothes: 'hoodie', cloth: '#3f8a7c', ground: 'rays', colour: '#f0b8a3' },
  { skin: 'deep', hair: 'cropped', hairColour: grey, clothes: 'kurta', cloth: '#7b2f46', ground: 'arch', colour: '#e3b866', older: true, beard: 'full' },
  { skin: 'brown', hair: 'waves', hairColour: dark, clothes: 'blazer', cloth: '#34637d', ground: 'dots', colour: '#eac07a', earrings: '#f7ead0' },
  { skin: 'rosy', hair: 'short', hairColour: blond, clothes: 'rollneck', cloth: '#a8503f', ground: 'plain', colour: '#7f9fb4', cover: 'beanie', coverColour: '#2f4e6b', beard: 'full' },
  { skin: 'rosy', hair: 'fringe', hairColour: blond, clothes: 'shirt', cloth: '#7d9a5a', ground: 'arch', colour: '#d98672', glasses: 'square' },
  { skin: 'honey', hair: 'parted', hairColour: black, clothes: 'tee', cloth: '#f0e3c8', ground: 'leaves', colour: '#4d7c8a', smile: 'open' },
  { skin: 'deep', hair: 'cropped', hairColour: black, clothes: 'striped', cloth: '#d0702f', ground: 'hills', colour: '#c9b2d2', earrings: '#e25d4a', smile: 'open' },
  { skin: 'brown', hair: 'afro', hairColour: dark, clothes: 'blazer', cloth: '#b5822f', ground: 'rays', colour: '#6f9f93', glasses: 'golden', beard: 'goatee' },
  { skin: 'rosy', hair: 'longCurls', hairColour: auburn, clothes: 'dungarees', cloth: '#2f5d7c', ground: 'sun', colour: '#f2c14e', smile: 'open' },
  { skin: 'fair', hair: 'tousled', hairColour: blond, clothes: 'shirt', cloth: '#8c3b2f', ground: 'hills', colour: '#8fc0bd', beard: 'short' },
  { skin: 'honey', hair: 'lowBun', hairColour: black, clothes: 'sari', cloth: '#d9622f', ground: 'arch', colour: '#2e7f86', earrings: '#f2c14e', smile: 'open' },
  { skin: 'deep', hair: 'cropped', hairColour: black, clothes: 'hoodie', cloth: '#f0e3c8', ground: 'rays', colour: '#5c4478', beard: 'goatee', smile: 'open' },
  { skin: 'olive', hair: 'waves', hairColour: dark, clothes: 'blouse', cloth: '#7b2f46', ground: 'sun', colour: '#f3b052', earrings: '#e0573a' },
  { skin: 'umber', hair: 'balding', hairColour: white, clothes: 'suit', cloth: '#35566b', ground: 'plain', colour: '#c9a27a', older: true, beard: 'full' },
  { skin: 'deep', hair: 'curls', hairColour: black, clothes: 'blouse', cloth: '#e8a33d', ground: 'leaves', colour: '#1d5a50', cover: 'headWrap', coverColour: '#d0503a', smile: 'open' },
  { skin: 'fair', hair: 'parted', hairColour: dark, clothes: 'rollneck', cloth: '#3d3a55', ground: 'dots', colour: '#e9a15a', glasses: 'round' },
  { skin: 'olive', hair: 'pixie', hairColour: black, clothes: 'striped', cloth: '#2f6690', ground: 'arch', colour: '#f0b8a3', earrings: '#f7ead0' },
  { skin: 'rosy', hair: 'none', hairColour: grey, clothes: 'polo', cloth: '#1f4e63', ground: 'hills', colour: '#f1c98a', cover: 'beanie', coverColour: '#b4472f', beard: 'full', smile: 'open' },
  { skin: 'brown', hair: 'plaits', hairColour: dark, clothes: 'tee', cloth: '#2f7f8a', ground: 'dots', colour: '#e58a78', smile: 'open' },
  { skin: 'honey', hair: 'curls', hairColour: black, clothes: 'tee', cloth: '#b8453b', ground: 'sun', colour: '#9fc9c2', smile: 'open' },
];

export function portrait(number: number): string {
  const person = people[number];
  const [skin, shade, lip] = skins[person.skin];
  const [hairBehind, hairOver] = hairs[person.hair](person.hairColour);
  const [coverBehind, coverOver] = person.cover
    ? covers[person.cover](person.coverColour ?? white)
    : ['', ''];
  return picture(
    300,
    300,
    rect(0, 0, 300, 300, person.colour),
    grounds[person.ground],
    at(150, 144, 1.28, hairBehind, coverBehind, path('M-27 20 L27 20 L30 96 L-30 96Z', shade)),
    at(150, 220, 1.28, clothing[person.clothes](person.cloth)),
    at(
      150,
      144,
      1.28,
      oval(-46, 8, 8, 12, shade) + oval(46, 8, 8, 12, shade),
      path(
        'M-46 -6 C-46 -40 -28 -58 0 -58 C28 -58 46 -40 46 -6 C46 32 26 58 0 58 C-26 58 -46 32 -46 -6Z',
        skin,
      ),
      face(person, shade, lip),
      person.beard ? beards[person.beard](person.hairColour) : '',
      mouth(person.smile ?? 'calm', lip),
      hairOver,
      person.glasses ? glasses[person.glasses]() : '',
      coverOver,
      person.earrings ? disc(-47, 25, 5, person.earrings) + disc(47, 25, 5, person.earrings) : '',
    ),
  );
}

function face(person: Person, shade: string, lip: string): string {
  const brow = person.older ? grey : person.hairColour === white ? grey : person.hairColour;
  const side =
    oval(20, 4, 4.2, 5.2, '#2a1d1f') +
    disc(21.5, 2, 1.5, '#ffffff') +
    stroke('M11 -11 Q20 -17 30 -10', brow, 4) +
    faint(0.35, oval(29, 19, 9, 6, lip)) +
    (person.older ? stroke('M34 8 L39 11 M34 3 L40 2 M24 24 Q30 30 29 37', shade, 2) : '');
  return side + mirrored(side) + stroke('M1 4 Q7 17 -2 18', shade, 3.2);
}

const mouth = (smile: 'open' | 'calm', lip: string) =>
  smile === 'open'
    ? path('M-17 29 Q0 33 17 29 Q13 47 0 47 Q-13 47 -17 29Z', '#7c2b2f') +
      path('M-15 30 Q0 34 15 30 L13 35 Q0 38 -13 35Z', '#ffffff')
    : stroke('M-14 32 Q0 43 14 32', lip, 4);

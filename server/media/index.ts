/**
 * The pictures, sounds and videos of the sample data. Paths are relative to the server's address, where this
 * folder is available as `media/`. `scripts/draw-media.mts` draws the files in `drawn/` after each install.
 */

import { fileName } from '../text.ts';

export interface Scene {
  name: SceneName;
  image: string;
  thumbnail: string;
  width: number;
  height: number;
}

export type SceneName = keyof typeof sceneSizes;

const sceneSizes = {
  'sunrise-hills': [900, 600],
  'church-on-hill': [720, 900],
  'open-bible': [900, 600],
  candles: [900, 900],
  'fishing-boat': [900, 600],
  'stained-glass': [675, 900],
  'bread-and-cup': [900, 900],
  choir: [900, 600],
  'olive-tree': [900, 900],
  'starry-night': [675, 900],
  'raised-hands': [900, 675],
  'rain-on-window': [720, 900],
  picnic: [900, 900],
  mountains: [900, 600],
  'wheat-field': [900, 675],
  harbour: [900, 600],
  'city-at-dusk': [900, 506],
  dove: [900, 900],
  lighthouse: [600, 900],
  'snow-village': [900, 675],
  oasis: [900, 600],
  'forest-path': [675, 900],
  rainbow: [900, 600],
  sheep: [900, 600],
  balloons: [720, 900],
  vineyard: [900, 675],
  campfire: [900, 675],
  'stone-bridge': [900, 600],
  waterfall: [600, 900],
  'family-at-sunset': [900, 600],
  kite: [720, 900],
  flowers: [720, 900],
  piano: [900, 675],
  guitar: [675, 900],
  'bell-tower': [720, 900],
  'birthday-cake': [900, 900],
} satisfies Record<string, [width: number, height: number]>;

export const sceneImage = (name: SceneName) => `media/drawn/scenes/${name}.jpg`;

export const scenes: Scene[] = Object.entries(sceneSizes).map(([name, [width, height]]) => ({
  name: name as SceneName,
  image: sceneImage(name as SceneName),
  thumbnail: `media/drawn/scenes/thumb/${name}.jpg`,
  width,
  height,
}));

/** The path of a person's portrait. */
export const portraitOf = (name: string) => `media/drawn/people/${fileName(name)}.jpg`;

export const coverNames = [
  'hill',
  'kitchen',
  'barley',
  'panes',
  'harbour',
  'dawn',
  'lamp',
  'stairs',
  'porch',
  'candles',
  'hymnbook',
  'rain',
  'fig',
  'weir',
  'shower',
  'olive',
  'sunday',
  'quay',
  'lanterns',
] as const;

export type CoverName = (typeof coverNames)[number];

export const coverFile = (name: CoverName) => `media/drawn/covers/${name}.jpg`;

const newsPictureNames = [
  'ferry',
  'bus',
  'clock',
  'bench',
  'allotment',
  'football',
  'well',
  'bakery',
  'soup',
  'repair',
  'organ',
] as const;

export type NewsPictureName = (typeof newsPictureNames)[number];

/** Pictures that only the news use. They also use some of the scenes. */
export const newsPictures = newsPictureNames.map((name) => ({
  name,
  image: `media/drawn/news/${name}.jpg`,
}));

/** The pictures of films. "new" is for films without a picture. */
export const filmNames = [
  'ferry',
  'bakery',
  'flood',
  'choir',
  'letters',
  'bicycle',
  'bus-stop',
  'lighthouse',
  'fog',
  'island',
  'dry-field',
  'rain',
  'harvest',
  'trail',
  'camp',
  'new',
] as const;

export type FilmName = (typeof filmNames)[number];

export const filmStill = (name: FilmName) => `media/drawn/films/${name}.jpg`;

/** The pictures of talents. "new" is an empty stage, for talents without a picture. */
export const talentNames = [
  'anchor',
  'kettle',
  'night-bus',
  'weir',
  'breakfast',
  'postcards',
  'barn',
  'rain',
  'barefoot',
  'lanterns',
  'innkeeper',
  'two-chairs',
  'loaves',
  'shadows',
  'plates',
  'new',
] as const;

export type TalentName = (typeof talentNames)[number];

export const talentPicture = (name: TalentName) => `media/drawn/talents/${name}.jpg`;

/** The length of the following videos. */
export const CLIP_SECONDS = 8;
export const clipOfFilm = (name: FilmName) => `media/video/films/${name}.mp4`;
export const clipOfTalent = (name: TalentName) => `media/video/talents/${name}.mp4`;

export const eventBanner = 'media/drawn/banners/event.jpg';

const goodsNames = [
  'print-lighthouse',
  'print-fishes',
  'print-olive',
  'print-window',
  'print-stars',
  'print-wheat',
  'candle',
  'candle-set',
  'hand-cross',
  'oil-lamp',
  'bell',
  'beads',
  'question-box',
  'book-soup',
  'book-ferry',
  'book-field',
  'book-row',
  'book-night',
  'notebook',
  'shirt-fish',
  'shirt-sun',
  'hoodie',
  'mug',
  'tote',
  'cards',
  'pin',
  'bottle',
  'cap',
] as const;

export type GoodsName = (typeof goodsNames)[number];

/** The three pictures of each product. The files are in `drawn/shop/`, and available as `shop/`. */
export const goods = goodsNames.map((name) => ({
  name,
  files: [1, 2, 3].map((view) => `${name}-${view}.jpg`),
}));

const helpNames = [
  'well',
  'soup-kitchen',
  'classroom',
  'saplings',
  'lifeboat',
  'clinic-van',
  'bicycles',
  'coats',
  'open-door',
] as const;

export type HelpName = (typeof helpNames)[number];

/** Pictures of people who help others, for the NGOs. */
export const helpPictures = helpNames.map((name) => ({
  name,
  image: `media/drawn/help/${name}.jpg`,
}));

/** The NGOs, with the year in which each was registered. */
export const helpers = {
  'Deep Water': 2009,
  'The Long Table': 2014,
  'Second Chapter': 2016,
  'Ten Thousand Saplings': 2011,
  'Harbour Watch': 1987,
  'The Ward on Wheels': 2018,
  'Good as Mended': 2026,
  'Borrowed Coats': 2019,
  'Door After Dark': 2005,
  'Kite Saturdays': 2021,
  'The Field School': 2002,
  'Fourth Floor Flowers': 2020,
};

export type HelperName = keyof typeof helpers;

/** The certificates of an NGO: about its registration and about its finances. */
export const certificatesOf = (helper: HelperName) =>
  (['register', 'books'] as const).map((kind) => ({
    kind,
    image: `media/drawn/certificates/${helper.toLowerCase().replaceAll(' ', '-')}-${kind}.jpg`,
  }));

const flagCodes = [
  'AE',
  'AT',
  'BE',
  'BG',
  'CH',
  'DE',
  'DK',
  'EE',
  'FI',
  'FR',
  'GB',
  'GH',
  'HU',
  'ID',
  'IE',
  'IN',
  'IT',
  'JP',
  'KE',
  'LT',
  'LV',
  'NG',
  'NL',
  'NO',
  'PL',
  'RO',
  'SE',
  'UA',
  'US',
] as const;

export type FlagCode = (typeof flagCodes)[number];

/** The flags. The files are in `drawn/flags/`, and available as `assets/flags/`. */
export const flags = flagCodes.map((code) => ({
  country_code: code,
  file: `${code.toLowerCase()}.png`,
}));

/** Icons with one colour, which the app replaces. */
export const hobbyIcons = [
  'airplane-tilt',
  'basketball',
  'bicycle',
  'binoculars',
  'book-open',
  'bread',
  'camera',
  'cooking-pot',
  'dice-five',
  'film-slate',
  'fish-simple',
  'game-controller',
  'hand-heart',
  'jar',
  'microphone-stage',
  'mountains',
  'music-notes',
  'needle',
  'palette',
  'pen-nib',
  'pencil',
  'person-simple-swim',
  'piano-keys',
  'planet',
  'plant',
  'sneaker-move',
  'soccer-ball',
  'tennis-ball',
  'yarn',
] as const;

export type HobbyIcon = (typeof hobbyIcons)[number];

export const hobbyPicture = (icon: HobbyIcon) => `media/drawn/hobbies/${icon}.png`;

export const songs = [
  { file: 'media/audio/first-light.mp3', title: 'First Light', seconds: 25 },
  { file: 'media/audio/still-waters.mp3', title: 'Still Waters', seconds: 26 },
  { file: 'media/audio/bells-of-the-valley.mp3', title: 'Bells of the Valley', seconds: 24 },
  { file: 'media/audio/one-table.mp3', title: 'One Table', seconds: 24 },
  { file: 'media/audio/lanterns-home.mp3', title: 'Lanterns Home', seconds: 26 },
];

export const spokenCommitment = 'media/audio/commitment.mp3';

/** A spoken message of nine seconds. */
export const voiceNote = 'media/audio/good-morning.mp3';

/** A document that is sent in a chat, in the form in which the message contains it. */
export const packingList = {
  uri: 'media/documents/summer-camp-packing-list.pdf',
  name: 'summer-camp-packing-list.pdf',
  type: 'application/pdf',
  size: 2_051,
};

/** The preview picture of a video has the same name, without `_q_low`. */
export const videos = [
  { file: 'media/video/morning_q_low.mp4', poster: 'media/video/morning.png', seconds: 7 },
  { file: 'media/video/evening-sea_q_low.mp4', poster: 'media/video/evening-sea.png', seconds: 6 },
];

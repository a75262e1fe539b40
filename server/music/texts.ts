/*
 * Sample texts for the music library: languages, artists, albums, songs and playlists, held as
 * plain constants that point to each other by key. Albums and songs name their artists by the keys
 * of artistTexts, and a song names its album by a key of albumTexts. The compiler checks these
 * links, so a misspelled key doesn't build. Playlists are looser: they name their songs by title
 * in plain strings, which no type compares with songTexts. Whoever renames a song therefore has to
 * change its title in the playlists too.
 */
import type { CoverName } from '../media/index.ts';

/** The languages of songs, with the two colours of their buttons. */
export const languages = [
  { name: 'English', iso_639_1: 'en', head_bg: '#B4472F', body_bg: '#7A2E22' },
  { name: 'Hindi', iso_639_1: 'hi', head_bg: '#C77A1E', body_bg: '#8A4F14' },
  { name: 'Spanish', iso_639_1: 'es', head_bg: '#8C3B63', body_bg: '#5E2745' },
  { name: 'Swahili', iso_639_1: 'sw', head_bg: '#2F7A5B', body_bg: '#1F543F' },
  { name: 'French', iso_639_1: 'fr', head_bg: '#2F6690', body_bg: '#214764' },
  { name: 'German', iso_639_1: 'de', head_bg: '#5C5470', body_bg: '#3D384C' },
] as const;

/**
 * The union of the six names, from 'English' to 'German', read from the list itself, so a new
 * entry there extends the type. This depends on `as const`: without it each name would widen to
 * string, and song would accept any word as a language.
 */
export type Language = (typeof languages)[number]['name'];

/** The names of the artists. */
export const artistTexts = {
  abigail: 'Abigail Thornbury',
  josiah: 'Josiah Wrenfield',
  choir: 'Larkmere Hill Choir',
  anju: 'Anju Tharavil',
  emeka: 'Emeka Adunola',
  marisol: 'Marisol Quintera',
  amos: 'Amos Tullery',
  neema: 'Neema Wakesho',
  jakob: 'Jakob Tannhof',
  solene: 'Solène Marchaut',
  harbour: 'The Saltmere Nets',
  tabitha: 'Tabitha Fenwright',
  // This choir has no songs yet.
  young: 'Young Voices of Wrenford',
} satisfies Record<string, string>;

/**
 * Works because artistTexts is checked with `satisfies`, which keeps its exact keys. If it were
 * annotated as Record<string, string> instead, this type would be plain string and a wrong key in
 * an album or song would go unnoticed.
 */
export type ArtistKey = keyof typeof artistTexts;

/** The artist without a picture. */
export const pictureless: ArtistKey = 'choir';

/** The albums by the names of their covers, the oldest first. One has neither songs nor a cover yet. */
export const albumTexts = {
  hill: ['Evensong on the Hill', ['choir']],
  kitchen: ['Kitchen Psalms', ['abigail']],
  advent: ['Songs for a Long Advent', ['choir', 'young']],
  barley: ['The Barley Road', ['josiah']],
  panes: ['Siete Panes', ['marisol']],
  harbour: ['Salt, Rope and Amen', ['harbour']],
  dawn: ['Bhor Ka Pehla Geet', ['anju']],
  lamp: ['Taa ya Bandarini', ['neema']],
  stairs: ['Licht im Treppenhaus', ['jakob']],
  porch: ['Leave the Porch Light On', ['emeka', 'tabitha']],
} satisfies Record<string, [name: string, artists: ArtistKey[]]>;

/**
 * Being in this type doesn't mean that an album has songs: 'advent' is a valid key, but no entry
 * of songTexts uses it. Code that goes from an album to its songs has to cope with an empty
 * result.
 */
export type AlbumKey = keyof typeof albumTexts;

/**
 * The type would allow both an album and a cover, but each song below has at most one of them.
 * Some have neither, such as 'Mercy at the Mill', so both fields can be absent at once.
 */
interface SongText {
  /**
   * Playlists find a song by this exact text, including the curly apostrophe in 'Every Sparrow’s
   * Name'. Titles have to stay unique among the songs, though a song may share its title with an
   * album, as 'Siete Panes' does.
   */
  name: string;
  /**
   * The full name from `languages`, such as 'Hindi', and not the code 'hi'.
   */
  language: Language;
  /**
   * Empty if no artist is named. The artists can go beyond those of the album: 'A Table by the
   * River' has 'choir' and 'abigail', while its album 'hill' lists only 'choir'.
   */
  artists: ArtistKey[];
  /** The album that contains the song. Its cover is used for the song too. */
  album?: AlbumKey;
  /** The song's own cover, if it belongs to no album. */
  cover?: CoverName;
}

/**
 * Keeps the rows of the table short. 'Coats for the Morning' passes only a title and a language
 * and becomes a record with an empty artists array and no album or cover key at all. A song with a
 * cover but no artist has to pass [] to reach the last parameter. This constant must stand above
 * songTexts, which calls it while the module loads.
 */
const song = (
  name: string,
  language: Language,
  artists: ArtistKey[] = [],
  sleeve: Pick<SongText, 'album' | 'cover'> = {},
): SongText => ({ name, language, artists, ...sleeve });

/** The songs, the oldest first. */
export const songTexts = [
  song('Bells Beyond the Barley', 'English', ['josiah'], { album: 'barley' }),
  song('Evening, Come Softly', 'English', ['choir'], { album: 'hill' }),
  song('La Maison aux Cent Bougies', 'French', ['solene'], { cover: 'candles' }),
  song('Hallelujah in the Kitchen', 'English', ['abigail'], { album: 'kitchen' }),
  song('Stones Across the Stream', 'English', ['josiah'], { album: 'barley' }),
  song('Grandmother’s Hymnbook', 'English', [], { cover: 'hymnbook' }),
  song('Pan Para el Camino', 'Spanish', ['marisol'], { album: 'panes' }),
  song('A Table by the River', 'English', ['choir', 'abigail'], { album: 'hill' }),
  song('The Ferryman’s Amen', 'English', ['harbour'], { album: 'harbour' }),
  song('Nadiya Kinare Prarthana', 'Hindi', ['anju'], { album: 'dawn' }),
  song('Abide Till Supper', 'English', ['abigail'], { album: 'kitchen' }),
  song('Mkate wa Asubuhi', 'Swahili', ['neema'], { album: 'lamp' }),
  song('Brot und Morgenrot', 'German', ['jakob'], { album: 'stairs' }),
  song('Shepherd of the Night Shift', 'English', ['emeka'], { album: 'porch' }),
  song('Donde Cantan los Olivos', 'Spanish', ['marisol'], { album: 'panes' }),
  song('Every Sparrow’s Name', 'English', ['choir'], { album: 'hill' }),
  song('Rain on the Tin Roof Chapel', 'English', ['amos'], { cover: 'rain' }),
  song('Chhoti Si Naav', 'Hindi', ['anju'], { album: 'dawn' }),
  song('When the Harbour Sings', 'English', ['harbour'], { album: 'harbour' }),
  song('Wheat and Wildflowers', 'English', ['josiah', 'tabitha'], { album: 'barley' }),
  song('Sous le Figuier', 'French', ['solene'], { cover: 'fig' }),
  song('Njia ya Mlimani', 'Swahili', ['neema', 'emeka'], { album: 'lamp' }),
  song('Seven Loaves and a Song', 'English', ['abigail'], { album: 'kitchen' }),
  song('La Barca de Mi Abuelo', 'Spanish', ['marisol'], { album: 'panes' }),
  song('Ein Stuhl bleibt frei', 'German', ['jakob'], { album: 'stairs' }),
  song('Above the Weir', 'English', ['tabitha'], { cover: 'weir' }),
  song('Roti Aur Roshni', 'Hindi', ['anju'], { album: 'dawn' }),
  song('Mercy at the Mill', 'English', ['amos']),
  song('Oil for One More Night', 'English', ['emeka', 'tabitha'], { album: 'porch' }),
  song('Tuimbe Kabla ya Jua', 'Swahili', ['neema'], { album: 'lamp' }),
  song('Carry Me Over Tarn Bridge', 'English', ['harbour'], { album: 'harbour' }),
  song('Mañana Huele a Lluvia', 'Spanish', ['marisol', 'anju'], { cover: 'shower' }),
  song('Coats for the Morning', 'English'),
  song('Licht im Treppenhaus', 'German', ['jakob'], { album: 'stairs' }),
  song('Olive Branch Blues', 'English', ['amos'], { cover: 'olive' }),
  song('Mere Aangan Ka Deepak', 'Hindi', ['anju'], { album: 'dawn' }),
  song('The Door Was Never Locked', 'English', ['tabitha'], { album: 'porch' }),
  song('Le Pain du Dimanche', 'French', ['solene', 'jakob']),
  song('Still Small Sunday', 'English', ['abigail'], { cover: 'sunday' }),
  song('Taa ya Bandarini', 'Swahili', ['neema'], { album: 'lamp' }),
  song('First Light on the Quay', 'English', ['harbour', 'choir'], { cover: 'quay' }),
  song('Siete Panes', 'Spanish', ['marisol'], { album: 'panes' }),
  song('Lanterns Up the Lane, and Somebody at Every Window', 'English', ['josiah'], {
    cover: 'lanterns',
  }),
  song('Leave the Porch Light On', 'English', ['emeka', 'tabitha'], { album: 'porch' }),
];

/** The playlists of sample members, the oldest first. */
export const playlistTexts: Record<string, Record<string, string[]>> = {
  anna: {
    'Choir practice': ['Evening, Come Softly', 'A Table by the River', 'Every Sparrow’s Name'],
    'Baking on Saturday': [
      'Hallelujah in the Kitchen',
      'Brot und Morgenrot',
      'Seven Loaves and a Song',
      'Mkate wa Asubuhi',
      'Roti Aur Roshni',
      'Pan Para el Camino',
      'Le Pain du Dimanche',
      'Siete Panes',
      'Abide Till Supper',
      'Wheat and Wildflowers',
      'Mercy at the Mill',
      'Still Small Sunday',
    ],
    'Long drives': ['Carry Me Over Tarn Bridge', 'Njia ya Mlimani', 'Olive Branch Blues'],
    'For Ruth': [],
  },
  daniel: {
    'Youth group': ['Tuimbe Kabla ya Jua', 'The Door Was Never Locked', 'Above the Weir'],
  },
};

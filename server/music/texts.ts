/** A language as its chip shows it, with the colours of the chip's two halves. */
export const languages = [
  { name: 'English', iso_639_1: 'en', head_bg: '#B4472F', body_bg: '#7A2E22' },
  { name: 'Hindi', iso_639_1: 'hi', head_bg: '#C77A1E', body_bg: '#8A4F14' },
  { name: 'Spanish', iso_639_1: 'es', head_bg: '#8C3B63', body_bg: '#5E2745' },
  { name: 'Swahili', iso_639_1: 'sw', head_bg: '#2F7A5B', body_bg: '#1F543F' },
  { name: 'French', iso_639_1: 'fr', head_bg: '#2F6690', body_bg: '#214764' },
  { name: 'German', iso_639_1: 'de', head_bg: '#5C5470', body_bg: '#3D384C' },
] as const;

export type Language = (typeof languages)[number]['name'];

/** Who sings, and the number of the portrait; 0 for those who have sent none. */
export const artistTexts = {
  abigail: ['Abigail Thornbury', 1],
  josiah: ['Josiah Wrenfield', 2],
  choir: ['Larkmere Hill Choir', 0],
  anju: ['Anju Tharavil', 3],
  emeka: ['Emeka Adunola', 4],
  marisol: ['Marisol Quintera', 5],
  amos: ['Amos Tullery', 6],
  neema: ['Neema Wakesho', 7],
  jakob: ['Jakob Tannhof', 8],
  solene: ['Solène Marchaut', 9],
  harbour: ['The Saltmere Nets', 10],
  tabitha: ['Tabitha Fenwright', 11],
  // Their first song is still to come.
  young: ['Young Voices of Wrenford', 12],
} satisfies Record<string, [name: string, portrait: number]>;

export type ArtistKey = keyof typeof artistTexts;

/** The albums, the oldest first. One has a name so far, and neither songs nor a cover. */
export const albumTexts = {
  hill: ['Evensong on the Hill', ['choir']],
  kitchen: ['Kitchen Psalms', ['abigail']],
  barley: ['The Barley Road', ['josiah']],
  panes: ['Siete Panes', ['marisol']],
  harbour: ['Salt, Rope and Amen', ['harbour']],
  dawn: ['Bhor Ka Pehla Geet', ['anju']],
  lamp: ['Taa ya Bandarini', ['neema']],
  stairs: ['Licht im Treppenhaus', ['jakob']],
  porch: ['Leave the Porch Light On', ['emeka', 'tabitha']],
  advent: ['Songs for a Long Advent', ['choir', 'young']],
} satisfies Record<string, [name: string, artists: ArtistKey[]]>;

export type AlbumKey = keyof typeof albumTexts;

interface SongText {
  name: string;
  language: Language;
  artists: ArtistKey[];
  album?: AlbumKey;
}

const song = (
  name: string,
  language: Language,
  artists: ArtistKey[] = [],
  album?: AlbumKey,
): SongText => ({ name, language, artists, album });

/** The songs, the oldest first. */
export const songTexts = [
  song('Bells Beyond the Barley', 'English', ['josiah'], 'barley'),
  song('Evening, Come Softly', 'English', ['choir'], 'hill'),
  song('La Maison aux Cent Bougies', 'French', ['solene']),
  song('Hallelujah in the Kitchen', 'English', ['abigail'], 'kitchen'),
  song('Stones Across the Stream', 'English', ['josiah'], 'barley'),
  song('Grandmother’s Hymnbook', 'English'),
  song('Pan Para el Camino', 'Spanish', ['marisol'], 'panes'),
  song('A Table by the River', 'English', ['choir', 'abigail'], 'hill'),
  song('The Ferryman’s Amen', 'English', ['harbour'], 'harbour'),
  song('Nadiya Kinare Prarthana', 'Hindi', ['anju'], 'dawn'),
  song('Abide Till Supper', 'English', ['abigail'], 'kitchen'),
  song('Mkate wa Asubuhi', 'Swahili', ['neema'], 'lamp'),
  song('Brot und Morgenrot', 'German', ['jakob'], 'stairs'),
  song('Shepherd of the Night Shift', 'English', ['emeka'], 'porch'),
  song('Donde Cantan los Olivos', 'Spanish', ['marisol'], 'panes'),
  song('Every Sparrow’s Name', 'English', ['choir'], 'hill'),
  song('Rain on the Tin Roof Chapel', 'English', ['amos']),
  song('Chhoti Si Naav', 'Hindi', ['anju'], 'dawn'),
  song('When the Harbour Sings', 'English', ['harbour'], 'harbour'),
  song('Wheat and Wildflowers', 'English', ['josiah', 'tabitha'], 'barley'),
  song('Sous le Figuier', 'French', ['solene']),
  song('Njia ya Mlimani', 'Swahili', ['neema', 'emeka'], 'lamp'),
  song('Seven Loaves and a Song', 'English', ['abigail'], 'kitchen'),
  song('La Barca de Mi Abuelo', 'Spanish', ['marisol'], 'panes'),
  song('Ein Stuhl bleibt frei', 'German', ['jakob'], 'stairs'),
  song('Above the Weir', 'English', ['tabitha']),
  song('Roti Aur Roshni', 'Hindi', ['anju'], 'dawn'),
  song('Mercy at the Mill', 'English', ['amos']),
  song('Oil for One More Night', 'English', ['emeka', 'tabitha'], 'porch'),
  song('Tuimbe Kabla ya Jua', 'Swahili', ['neema'], 'lamp'),
  song('Carry Me Over Tarn Bridge', 'English', ['harbour'], 'harbour'),
  song('Mañana Huele a Lluvia', 'Spanish', ['marisol', 'anju']),
  song('Coats for the Morning', 'English'),
  song('Licht im Treppenhaus', 'German', ['jakob'], 'stairs'),
  song('Olive Branch Blues', 'English', ['amos']),
  song('Mere Aangan Ka Deepak', 'Hindi', ['anju'], 'dawn'),
  song('The Door Was Never Locked', 'English', ['tabitha'], 'porch'),
  song('Le Pain du Dimanche', 'French', ['solene', 'jakob']),
  song('Still Small Sunday', 'English', ['abigail']),
  song('Taa ya Bandarini', 'Swahili', ['neema'], 'lamp'),
  song('First Light on the Quay', 'English', ['harbour', 'choir']),
  song('Siete Panes', 'Spanish', ['marisol'], 'panes'),
  song('Lanterns Up the Lane, and Somebody at Every Window', 'English', ['josiah']),
  song('Leave the Porch Light On', 'English', ['emeka', 'tabitha'], 'porch'),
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

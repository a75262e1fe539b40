/*
 * Turns compact literals into lists of rows when the module loads, so that a row can be looked up
 * by its number. Titles come from comma-separated texts, heights from a range of inches, incomes
 * from neighbouring limits, and hobbies from a grouped map whose ids run on across the groups.
 * withId serves all these lists: it compares ids as texts, so 3 and "3" find the same row, and an
 * id such as 0, which no row has, gives undefined.
 */
import { type HobbyIcon, hobbyPicture } from '../media/index.ts';

/**
 * The options in the forms of the matrimony area. The id of an option is its position in the list, from 1.
 */

const titled = (titles: string) =>
  titles.split(',').map((title, index) => ({ id: index + 1, title }));

/**
 * Profiles refer to these rows by id, so a title inserted in the middle would give every later id
 * another meaning. A title can't contain a comma, since the text is split there.
 */
export const religions = titled(
  'Adventist,Anglican,Armenian Apostolic,Assyrian Church of the East,Baptist,Brethren,Catholic,Chaldean Catholic,Church of North India,Church of South India,Congregational,Coptic Orthodox,Eritrean Orthodox,Ethiopian Orthodox,Evangelical,Greek Catholic,Lutheran,Mar Thoma,Maronite,Mennonite,Methodist,Moravian,Non-denominational,Orthodox,Pentecostal,Presbyterian,Quaker,Reformed,Salvation Army,Syriac,Syrian Orthodox,Syro-Malabar Catholic,Syro-Malankara Catholic,Waldensian',
);

/** The cultural backgrounds of families. */
export const communities = titled(
  'Akan,Amhara,Anglo-Indian,Arab,Armenian,Assyrian,Assamese,Austrian,Basque,Bengali,Brazilian,British,Bulgarian,Chinese,Coptic,Danish,Dutch,Filipino,Finnish,French,Garo,German,Goan,Greek,Gujarati,Hungarian,Igbo,Indonesian,Irish,Italian,Japanese,Kannadiga,Khasi,Kikuyu,Konkani,Korean,Latin American,Lebanese,Luo,Malayali,Mangalorean,Marathi,Mizo,Naga,Norwegian,Odia,Polish,Portuguese,Punjabi,Romanian,Russian,Scottish,Sinhalese,Spanish,Swedish,Swiss,Tamil,Telugu,Tigrinya,Ukrainian,Vietnamese,Welsh,Yoruba,Zulu',
);

export const qualifications = titled(
  'Secondary school,Higher secondary school,Vocational training,Diploma,Bachelor of Arts,Bachelor of Commerce,Bachelor of Education,Bachelor of Engineering,Bachelor of Laws,Bachelor of Medicine,Bachelor of Nursing,Bachelor of Pharmacy,Bachelor of Science,Bachelor of Theology,Chartered Accountant,Master of Arts,Master of Business Administration,Master of Commerce,Master of Divinity,Master of Education,Master of Engineering,Master of Laws,Master of Science,Doctor of Medicine,Doctorate',
);

/**
 * In inches, as is TALLEST. Another value here would shift the ids of all heights, because id 1
 * stands for this one.
 */
const SHORTEST = 48;
const TALLEST = 84;

/**
 * Both ends are included, hence the + 1: 84 - 48 + 1 gives 37 rows, from 4 ft 0 (122 cm) to 7 ft 0
 * (213 cm).
 */
export const heights = Array.from({ length: TALLEST - SHORTEST + 1 }, (_, index) => {
  // For example, index 21 gives 69 inches: id 22, 5 ft 9, 175 cm.
  const inches = SHORTEST + index;
  return {
    id: index + 1,
    feet: Math.floor(inches / 12),
    inch: inches % 12,
    cm: Math.round(inches * 2.54),
  };
});

/**
 * Each neighbouring pair makes one row, so 13 steps give 12 incomes. Because slice(1) drops the
 * first step, the same index finds the lower limit in the full list: id 9 runs from 30 to 50.
 */
const incomeSteps = ['', 1, 3, 5, 7, 10, 15, 20, 30, 50, 75, 100, ''];

/** Yearly incomes in lakhs. The first one has no lower limit, and the last one no upper limit. */
export const incomes = incomeSteps.slice(1).map((income_to, index) => ({
  id: index + 1,
  income_from: incomeSteps[index],
  income_to,
}));

/** The hobbies with their icons, in the groups that the app shows. */
const hobbyGroups = {
  Creative: {
    Baking: 'bread',
    Drawing: 'pencil',
    Painting: 'palette',
    Photography: 'camera',
    Pottery: 'jar',
    Sewing: 'needle',
    Knitting: 'yarn',
    Writing: 'pen-nib',
  },
  Fun: {
    'Board games': 'dice-five',
    Cooking: 'cooking-pot',
    Films: 'film-slate',
    Karaoke: 'microphone-stage',
    Reading: 'book-open',
    Travelling: 'airplane-tilt',
    'Video games': 'game-controller',
  },
  Fitness: {
    Basketball: 'basketball',
    Cycling: 'bicycle',
    Football: 'soccer-ball',
    Hiking: 'mountains',
    Running: 'sneaker-move',
    Swimming: 'person-simple-swim',
    Tennis: 'tennis-ball',
  },
  Other: {
    Astronomy: 'planet',
    'Bird watching': 'binoculars',
    Choir: 'music-notes',
    Fishing: 'fish-simple',
    Gardening: 'plant',
    'Helping out': 'hand-heart',
    Piano: 'piano-keys',
  },
} satisfies Record<string, Record<string, HobbyIcon>>;

/**
 * Counts on across the groups, so that an id is unique among all hobbies: Creative has 1 to 8, and
 * Fun starts at 9.
 */
let lastHobby = 0;

export const hobbies = Object.fromEntries(
  Object.entries(hobbyGroups).map(([group, icons]) => [
    group,
    Object.entries(icons).map(([title, icon]) => ({
      id: ++lastHobby,
      title,
      icon: hobbyPicture(icon),
    })),
  ]),
);

/**
 * Holds the same row objects as the groups, in order of id, for lookups that don't know the group.
 */
export const allHobbies = Object.values(hobbies).flat();

/** Finds an option by its id, which is a text in forms. */
export const withId = <Row extends { id: number }>(rows: Row[], id: unknown) =>
  rows.find((row) => String(row.id) === String(id));

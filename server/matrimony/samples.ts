import { MAN, WOMAN } from '../people.ts';

/** Members who only use the matrimony area. They aren't in `people.ts`. */
type Newcomer = [
  name: string,
  gender: number,
  birthday: string,
  city: string,
  work: string,
  office: string,
  college: string,
  /** 1 single, 5 divorced, 6 widowed. */
  relationship: number,
  faith: string,
  bio: string,
];

// prettier-ignore
export const newcomers: Newcomer[] = [
  ['Aaron Mathew', MAN, '1994-03-09', 'Kochi', 'Software engineer', 'Backwater Systems', 'Kochi College of Engineering', 1, 'Syro-Malabar Catholic', 'I write code by day and play badminton badly by night. Sunday lunch at my grandmother’s is sacred, and you would be welcome.'],
  ['Rebecca Thomas', WOMAN, '1996-07-22', 'Kottayam', 'Children’s doctor', 'Riverside Children’s Hospital', 'Kottayam Medical College', 1, 'Syrian Orthodox', 'My smallest patients have taught me patience, and three knock-knock jokes. I’m looking for somebody who laughs easily and prays honestly.'],
  ['Joseph Pinto', MAN, '1990-11-30', 'Mangaluru', 'Hotel manager', 'The Coconut Grove', 'Mangaluru School of Hospitality', 1, 'Catholic', 'I have welcomed thousands of guests and would like to welcome one person home.'],
  ['Angela Fernandes', WOMAN, '1993-05-17', 'Margao', 'Pastry cook', 'Sugar and Salt', 'Margao Culinary School', 1, 'Catholic', 'Bebinca has seven layers at the least. So have I. Come with an appetite and a little time.'],
  ['Benjamin Clarke', MAN, '1989-02-14', 'Larkmere', 'Geography teacher', 'Larkmere High School', 'University of Tarnwick', 1, 'Anglican', 'Born on Valentine’s Day, and still looking. Maps, hills, evensong, and soup afterwards.'],
  ['Catherine Lyngdoh', WOMAN, '1991-09-03', 'Shillong', 'Radio journalist', 'Pine Hill Radio', 'Shillong College', 1, 'Presbyterian', 'I ask questions for a living and listen to the answers. The church choir has me every Saturday evening.'],
  ['Dawit Bekele', MAN, '1992-01-07', 'Addis Ababa', 'Architect', 'Bekele & Sons', 'Addis Ababa School of Architecture', 1, 'Ethiopian Orthodox', 'I draw houses with big kitchens, because that is where a family happens.'],
  ['Chloe Martin', WOMAN, '1988-12-11', 'Montreal', 'Translator', 'Two Rivers Translations', 'Montreal College of Languages', 5, 'Catholic', 'Two languages, one cat, and a canoe. I have learned that kindness matters more than being right.'],
  ['Gabriel Santos', MAN, '1987-08-25', 'Manila', 'Nurse', 'Bayside Hospital', 'Manila School of Nursing', 1, 'Catholic', 'The night shift has made me good at coffee and at hope.'],
  ['Hana Kidane', WOMAN, '1995-04-19', 'Mekelle', 'Pharmacist', 'Kidane Pharmacy', 'Mekelle College of Pharmacy', 1, 'Ethiopian Orthodox', 'My coffee takes an hour, as it should. Bring somebody you love to talk with, or be that somebody.'],
  ['Timothy Paul', MAN, '1985-06-06', 'Vijayawada', 'Physics lecturer', 'Krishna Science College', 'Vijayawada Institute of Science', 1, 'Church of South India', 'I can explain why the sky is blue, and I still thank God for it.'],
  ['Beatriz Carvalho', WOMAN, '1984-10-28', 'Porto', 'Marine biologist', 'Atlantic Research Station', 'Porto College of Science', 1, 'Baptist', 'Half of my wardrobe smells of the sea. I hope for somebody who doesn’t mind, and who sings in the car.'],
  ['Lukas Huber', MAN, '1982-03-27', 'Innsbruck', 'Mountain guide', 'Huber Mountain School', 'Innsbruck Sports College', 5, 'Catholic', 'Up early, home for supper. My daughter is nine and beats me at every board game.'],
  ['Emmanuel Kariuki', MAN, '1979-05-02', 'Nairobi', 'Civil engineer', 'Highland Bridges', 'Nairobi Technical College', 6, 'Presbyterian', 'I build bridges. Since my wife died I have learned to cook for three, and I would love to set a fourth plate.'],
  ['Robert Hughes', MAN, '1968-10-13', 'Merrowfield', 'Bank clerk', 'Merrowfield Savings Bank', 'Fennbridge College', 6, 'Methodist', 'Welsh by birth, bass by voice. The garden is far too big for one.'],
];

/** The fields of a matrimony profile that aren't in the member's other data. */
type Answers = [
  community: string,
  motherTongue: string,
  /** In feet and inches. */
  height: string,
  /** 1 vegetarian, 2 vegetarian with eggs, 3 with meat. */
  diet: number,
  hobbies: string,
  qualification: string,
  /** The id of an income in `options.ts`, or 0 for those who don't work. */
  income: number,
  /** The employer: 1 a company, 2 the state, 3 the army, 4 an own business. */
  workWith: number,
  /** The number of children. It is negative if they live elsewhere. */
  children: number,
  /**
   * Father, mother, number of brothers and sisters, financial status and native place, or "" if not filled
   * in.
   */
  family: string,
];

/** The fields by the members' first names. Members who aren't here have no matrimony profile. */
// prettier-ignore
export const answers: Record<string, Answers> = {
  Daniel: ['Akan', 'Twi', '5 11', 3, 'Cooking,Football,Fishing', 'Vocational training', 9, 4, 1, 'Kwame,Abena,2,1,Middle,Kumasi'],
  Ruth: ['Swiss', 'German', '5 4', 2, 'Knitting,Reading,Gardening', 'Bachelor of Nursing', 0, 0, -2, ''],
  Samuel: ['Swedish', 'Swedish', '6 1', 3, 'Cycling,Films,Choir', 'Vocational training', 8, 2, 0, 'Lars,Karin,0,2,Middle,Larkmere'],
  Peter: ['Spanish', 'Spanish', '5 9', 3, 'Cooking,Football', 'Vocational training', 9, 4, -1, ''],
  Esther: ['Polish', 'Polish', '5 5', 1, 'Writing,Reading,Choir', 'Master of Arts', 9, 2, 0, 'Marek,Zofia,1,0,Middle,Gdańsk'],
  Naomi: ['Lebanese', 'Arabic', '5 3', 1, 'Baking,Gardening,Helping out', 'Secondary school', 8, 4, -3, 'Elias,Salma,3,2,Middle,Beirut'],
  Ingrid: ['Norwegian', 'Norwegian', '5 9', 3, 'Drawing,Hiking,Piano', 'Master of Engineering', 11, 4, 0, 'Olav,Astrid,1,1,High,Bergen'],
  Sofia: ['Italian', 'Italian', '5 4', 3, 'Cooking,Travelling,Choir', 'Master of Arts', 9, 2, -1, ''],
  Noah: ['British', 'English', '5 10', 1, 'Reading,Board games,Running', 'Bachelor of Arts', 0, 0, 0, 'Simon,Helen,1,1,Middle,Fennbridge'],
  Marta: ['Portuguese', 'Portuguese', '5 2', 3, 'Sewing,Films,Swimming', 'Vocational training', 8, 4, 0, 'João,Teresa,0,3,Aspiring,Porto'],
  Joy: ['Yoruba', 'Yoruba', '5 7', 3, 'Writing,Karaoke,Running', 'Bachelor of Arts', 9, 1, 0, 'Tunde,Folake,2,2,High,Ibadan'],
  Victor: ['Polish', 'Polish', '5 11', 3, 'Photography,Travelling,Hiking', 'Diploma', 9, 4, -2, 'Jan,Ewa,1,0,Middle,Oakhollow'],
  Paula: ['Portuguese', 'Portuguese', '5 6', 1, 'Photography,Hiking,Bird watching', 'Bachelor of Science', 10, 4, 0, 'Rui,Ana,1,1,Middle,Larkmere'],
  Teresa: ['British', 'English', '5 5', 2, 'Painting,Board games,Tennis', 'Bachelor of Science', 10, 1, 0, 'Edward,Claire,2,0,High,Merrowfield'],
  Judith: ['Danish', 'Danish', '5 8', 3, 'Reading,Gardening,Tennis', 'Master of Laws', 11, 2, 0, 'Hans,Kirsten,1,1,High,Aarhus'],
  Agnes: ['British', 'English', '5 6', 2, 'Cooking,Travelling,Board games', 'Bachelor of Commerce', 10, 1, 0, 'Arthur,Dorothy,2,0,Middle,Merrowfield'],
  Nina: ['Russian', 'Russian', '5 7', 3, 'Painting,Films,Piano', 'Master of Arts', 9, 1, -1, 'Sergei,Olga,0,1,Middle,Kazan'],
  Levi: ['French', 'French', '5 8', 3, 'Pottery,Fishing', 'Vocational training', 8, 4, -4, ''],
  Hugo: ['French', 'French', '6 0', 3, 'Baking,Video games,Basketball', 'Master of Science', 9, 2, 0, 'Alain,Brigitte,1,0,Middle,Elmsworth'],
  Maya: ['French', 'French', '5 6', 1, 'Painting,Travelling,Swimming', 'Diploma', 8, 4, 0, 'Yves,Nadine,0,0,Aspiring,Tarnwick'],
  Jacob: ['Malayali', 'Malayalam', '5 8', 1, 'Board games,Tennis,Piano', 'Master of Science', 10, 2, 0, 'Abraham,Susan,0,1,High,Kottayam'],
  Ebba: ['Swedish', 'Swedish', '5 6', 3, 'Pottery,Swimming', 'Vocational training', 8, 4, -2, ''],
  Noemi: ['Portuguese', 'Portuguese', '5 4', 1, 'Drawing,Reading,Cycling', 'Diploma', 7, 4, 0, 'Miguel,Inês,1,1,Middle,Coimbra'],
  Ivan: ['Bulgarian', 'Bulgarian', '5 9', 3, 'Board games,Fishing', 'Bachelor of Science', 8, 4, -1, ''],
  Dora: ['Hungarian', 'Hungarian', '5 5', 2, 'Baking,Cooking,Hiking', 'Diploma', 8, 1, 0, 'Gábor,Ilona,2,0,Middle,Pécs'],

  Aaron: ['Malayali', 'Malayalam', '5 9', 3, 'Photography,Video games,Tennis', 'Bachelor of Engineering', 6, 1, 0, 'Mathew,Leela,0,1,Middle,Thrissur'],
  Rebecca: ['Malayali', 'Malayalam', '5 4', 2, 'Drawing,Reading,Helping out', 'Doctor of Medicine', 7, 1, 0, 'Thomas,Annamma,1,0,High,Kottayam'],
  Joseph: ['Mangalorean', 'Konkani', '5 8', 3, 'Cooking,Karaoke,Football', 'Bachelor of Commerce', 5, 1, 0, 'Denis,Flavia,2,1,Middle,Udupi'],
  Angela: ['Goan', 'Konkani', '5 3', 3, 'Baking,Travelling,Swimming', 'Diploma', 4, 4, 0, 'Francis,Lourdes,1,2,Middle,Margao'],
  Benjamin: ['British', 'English', '5 11', 2, 'Writing,Hiking,Choir', 'Bachelor of Education', 9, 2, 0, 'George,Margaret,1,0,Middle,Larkmere'],
  Catherine: ['Khasi', 'English', '5 2', 3, 'Writing,Karaoke,Choir', 'Master of Arts', 4, 1, 0, 'Peter,Mary,2,3,Middle,Shillong'],
  Dawit: ['Amhara', 'Amharic', '5 10', 1, 'Drawing,Films,Running', 'Bachelor of Engineering', 5, 4, 0, 'Bekele,Almaz,3,1,High,Gondar'],
  Chloe: ['French', 'French', '5 6', 1, 'Knitting,Reading,Cycling', 'Master of Arts', 9, 4, 0, ''],
  Gabriel: ['Filipino', 'Tagalog', '5 6', 3, 'Karaoke,Basketball,Helping out', 'Bachelor of Nursing', 4, 2, 0, 'Ramon,Luz,2,2,Aspiring,Cebu City'],
  Hana: ['Tigrinya', 'Tigrinya', '5 5', 1, 'Baking,Reading,Gardening', 'Bachelor of Pharmacy', 3, 4, 0, 'Kidane,Letay,1,3,Middle,Axum'],
  Timothy: ['Telugu', 'Telugu', '5 7', 1, 'Reading,Cycling,Astronomy', 'Doctorate', 6, 2, 0, 'Paul,Sarala,1,1,Middle,Guntur'],
  Beatriz: ['Portuguese', 'Portuguese', '5 7', 3, 'Photography,Swimming,Fishing', 'Doctorate', 9, 2, 0, 'Carlos,Helena,0,1,Middle,Porto'],
  Lukas: ['Austrian', 'German', '6 0', 3, 'Board games,Hiking,Astronomy', 'Vocational training', 9, 4, 1, 'Josef,Maria,2,0,Middle,Innsbruck'],
  Emmanuel: ['Kikuyu', 'English', '5 10', 3, 'Cooking,Running,Choir', 'Master of Engineering', 7, 1, 2, 'James,Grace,3,2,High,Nakuru'],
  Robert: ['Welsh', 'Welsh', '5 8', 3, 'Cooking,Choir,Gardening', 'Bachelor of Commerce', 9, 1, -2, 'Owen,Megan,0,1,Middle,Cardiff'],
};

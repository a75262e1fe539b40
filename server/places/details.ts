/*
 * Invents the phone number, website, hours, reviews and photos of a place. `detailsOf` builds the
 * answer and has `reviewsOf` write the reviews. Both draw on `chance` with the block and a purpose
 * number, so nothing is stored and a place shows the same details on each request. `detailsOf`
 * uses the purposes 81 to 96 and `reviewsOf` those from 100 on. Keep them apart, or choices that
 * should be independent move together.
 */
import { portraitOf, type SceneName } from '../media/index.ts';
import { people } from '../people.ts';
import { fileName } from '../text.ts';
import { chance, pick } from './ground.ts';
import type { Place } from './town.ts';

/** Details that only the page of a place shows. */

// prettier-ignore
const SCENES: Record<'church' | 'other', SceneName[]> = {
  church: [
    'church-on-hill', 'stained-glass', 'candles', 'bell-tower', 'choir', 'open-bible', 'bread-and-cup',
    'raised-hands', 'piano', 'dove',
  ],
  other: ['city-at-dusk', 'flowers', 'harbour', 'picnic', 'stone-bridge', 'rain-on-window', 'vineyard'],
};
/**
 * First the times for Sunday, then those for the other six days. `detailsOf` unpacks this list and
 * `OPENING` in that order.
 */
const SERVICES = [
  ['8:00 AM, 10:30 AM', '9:00 AM, 11:00 AM, 6:00 PM', '10:00 AM', '7:30 AM, 9:30 AM, 5:30 PM'],
  ['7:00 AM', '6:30 PM', '7:00 AM, 6:30 PM', '12:15 PM', 'Closed'],
];
const OPENING = [
  ['Closed', '10:00 AM – 4:00 PM'],
  ['9:00 AM – 6:00 PM', '8:00 AM – 5:00 PM', '10:00 AM – 8:00 PM'],
];
const DAYS = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'];
/**
 * From new to old, since the position of a review chooses its age. A sixth and a seventh review
 * both get the last entry.
 */
const AGES = [
  '2 days ago',
  'a week ago',
  '3 weeks ago',
  'a month ago',
  '5 months ago',
  'a year ago',
];
/**
 * The 24 sentences have no common divisor with any of the `STEPS`. With 25, a step of 5 would only
 * ever reach five of them.
 */
const CHURCH_WORDS = [
  'We were greeted at the door and felt at home at once.',
  'The sermons are short, clear and stay with me through the week.',
  'Our children run ahead so as not to miss Sunday school.',
  'The choir is a reason of its own to come.',
  'A quiet place to pray, and it is open all day.',
  'Come early at Easter, because every seat is taken by half past nine.',
  'There is a ramp at the side door and the floor is level.',
  'After the service there is tea, and nobody is left standing alone.',
  'The windows are at their best in the morning sun.',
  'Bring a cardigan: the heating believes in miracles.',
  'I came as a tourist and have been on the coffee rota ever since.',
  'The organ is older than the town hall and in a better mood.',
  'They remembered my name on the second Sunday.',
  'We were married here, and the roof only leaked a little.',
  'Parking is hard, so take the bus that stops at the gate.',
  'A good place for questions, also for those that have no answer.',
  'The songs are new, the benches are not.',
  'When my father died, somebody brought supper for a fortnight.',
  'The bell wakes the whole street, and the street is proud of it.',
  'There is a corner with toys, so that parents hear the sermon too.',
  'The evening service by candlelight is the one to choose.',
  'Large print hymn books lie on the left as you come in.',
  'The youth group painted the cellar, which you have to see to believe.',
  'You may sit in the last row for a year, and nobody minds.',
];
const OTHER_WORDS = [
  'Friendly people who take their time.',
  'Small from the outside, with a lovely yard behind.',
  'We come here every Saturday after the market.',
  'It can get loud around noon, and it is worth it.',
  'Clean, bright and easy to reach by bus.',
  'They found my umbrella and rang me the same evening.',
  'The door sticks. Push, and then push again.',
  'My grandchildren ask for it by name.',
  'Ask for the seat by the window.',
  'Better than it was, and it was good.',
  'Closed for lunch when I came, open and charming when I came back.',
];

/** Distances between chosen rows. They let every row of a list be chosen once before one is repeated. */
const STEPS = [1, 5, 7, 13];

function reviewsOf({ column, row, type }: Place, root: string) {
  const share = (purpose: number) => chance(column, row, 100 + purpose);
  const words = type === 'church' ? CHURCH_WORDS : OTHER_WORDS;
  const step = pick(STEPS, share(1));
  let next = Math.floor(share(2) * words.length);
  // `next` runs on from one review to the following one. Seven reviews need at most 21 sentences,
  // so a church never repeats one. From 20, a step of 7 leads to 3, 10 and 17.
  const sentence = () => words[(next += step) % words.length];
  const firstAuthor = Math.floor(share(3) * people.length);
  // `chance` stays below 1, so there are 0 to 7 reviews.
  return Array.from({ length: Math.floor(share(0) * 8) }, (_, index) => {
    // Sets ten purposes aside for each review: the one with index 2 uses 131 to 133.
    const about = (purpose: number) => share(10 + index * 10 + purpose);
    const { name } = people[(firstAuthor + index * 13) % people.length];
    return {
      author_name: name,
      profile_photo_url: about(1) < 0.2 ? '' : root + portraitOf(name),
      relative_time_description: AGES[Math.min(index, AGES.length - 1)],
      rating: pick([3, 4, 4, 5, 5, 5], about(2)),
      text: Array.from({ length: Math.floor(about(3) * 4) }, sentence).join(' '),
    };
  });
}

export function detailsOf(place: Place, root: string) {
  const share = (purpose: number) => chance(place.column, place.row, 80 + purpose);
  const [weekend, weekday] = place.type === 'church' ? SERVICES : OPENING;
  const domain = fileName(place.name);
  const scenes = SCENES[place.type === 'church' ? 'church' : 'other'];
  // The list is doubled below so that the photos can run past its end: 4 photos from position 5 of
  // 7 are 5, 6, 0 and 1. At most 7 are taken, the length of the shorter list, so none appears
  // twice.
  const firstScene = Math.floor(share(9) * scenes.length);
  // A condition that fails spreads `false`, which adds nothing, so the field is absent and not
  // empty. The parts of the phone number keep their length: two shares of 0.5 give 54 and 549.
  return {
    ...(share(1) > 0.2 && {
      formatted_phone_number: `555 01${Math.floor(10 + share(2) * 89)} ${Math.floor(100 + share(3) * 899)}`,
    }),
    ...(share(4) > 0.3 && { website: `https://${domain}.example/` }),
    ...(share(5) > 0.1 && {
      opening_hours: {
        weekday_text: DAYS.map(
          (day, index) =>
            `${day}: ${pick(day === 'Sunday' ? weekend : weekday, share(10 + index))}`,
        ),
      },
    }),
    reviews: reviewsOf(place, root),
    photos: [...scenes, ...scenes]
      .slice(firstScene, firstScene + 3 + Math.floor(share(6) * 5))
      .map((name) => ({ photo_reference: name })),
  };
}

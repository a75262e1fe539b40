import { DAY } from '../server/times.ts';

/** Sample records that journeys pass to screens when they open them by name. */

export const CHURCH = {
  place_id: '0_0',
  name: 'Grace Chapel',
  geometry: { location: { lat: 50.1, lng: 8.7 } },
};

const day = (fromToday: number) => new Date(Date.now() + fromToday * DAY).toISOString();

/** The next quiz, with the Bible chapter that Anna reads for it. */
export const PLAN = {
  data: {
    id: 49,
    chapter_id: 601,
    chapter_name: '1 Samuel 17',
    start_reading: day(-4),
    quiz_date: day(2),
  },
};

/** A quiz with a result. It ends late, so that its answers aren't submitted by themselves. */
export const QUIZ = {
  id: 47,
  name: 'The Long Way Home From Far Away',
  duration: 6,
  end_date: '2100-01-01',
};

export const ANSWER = {
  question_id: 1,
  option_id: 2,
  option_text: 'He would rather lose everything than go home without them',
  question_text: 'What does the shepherd say when the others want to leave?',
};

export const SUMS = {
  total_mrp: '1497',
  total_saleprice: '1248',
  delivery_charges: '40',
  total_payable: '1288',
};

/** An episode, as the lists of films and series contain it. */
export const EPISODE = {
  media_id: 2,
  content_id: 1,
  content_type: '2',
  length: '0:00:06',
  main_title: 'Keepers of the Light',
  episode_title: 'Forty Days of Fog',
  file_path: 'watch/2/',
  filename: 'stream.mp4',
};

/** The video of a dance, as the lists of talents contain it. */
export const DANCE = {
  media_id: 13,
  title: 'Feet Like Rain',
  full_name: 'Kofi Boateng',
  talent_type: '3',
  file_path: 'talent/13/',
  filename: 'stage.mp4',
  excellent: '20',
  good: '7',
  bad: '1',
};

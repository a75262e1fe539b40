import type { SceneName } from '../media/index.ts';

/** A member's answer to an invitation: 0 none yet, 1 accepted, 2 declined. */
export type Answer = 0 | 1 | 2;

interface EventText {
  host: string;
  /** May contain only letters, digits, full stops and spaces. */
  event_name: string;
  scene: SceneName | null;
  /** The day of the event, counted from today. */
  day: number;
  /** When it begins, in the server's time zone. */
  time: string;
  /** How many other friends of the host are invited, in addition to those in `named`. */
  others: number;
  named?: Record<string, Answer>;
  description: string;
}

/** Events that sample members have created for their friends. */
export const eventTexts: EventText[] = [
  {
    host: 'anna',
    event_name: 'Choir Supper in the Garden',
    scene: 'picnic',
    day: 0,
    time: '19:00',
    others: 26,
    named: { daniel: 1 },
    description:
      'Whoever sang at Easter eats for free, which is everybody. Bring a chair and something green.',
  },
  {
    host: 'anna',
    event_name: 'Baking for the School Fair',
    scene: 'wheat-field',
    day: 1,
    time: '15:30',
    others: 8,
    named: { daniel: 0 },
    description:
      'We need two hundred rolls by Saturday. I have flour, an oven and no idea how to braid.',
  },
  {
    host: 'anna',
    event_name: 'Walk to the Old Chapel',
    scene: 'church-on-hill',
    day: 9,
    time: '08:15',
    others: 5,
    named: { daniel: 2 },
    description: 'Seven kilometres, one hill, breakfast at the top. We go slowly and sing badly.',
  },
  {
    host: 'anna',
    event_name: 'Board Games and Soup',
    scene: null,
    day: 23,
    time: '18:00',
    others: 0,
    description: 'Bring the one that your family always quarrels about. Invitations follow.',
  },
  {
    host: 'anna',
    event_name: 'Hymns for a Dark Evening',
    scene: 'candles',
    day: -12,
    time: '20:00',
    others: 11,
    named: { daniel: 1 },
    description: 'Forty candles, one harmonium, and a power cut that nobody had planned.',
  },

  // Anna is invited, and hasn't answered yet.
  {
    host: 'daniel',
    event_name: 'Raising the Barn Roof',
    scene: 'sunrise-hills',
    day: 2,
    time: '07:30',
    others: 14,
    named: { anna: 0 },
    description:
      'Twelve beams, forty hands and a very large pot of coffee. No skill needed, only gloves.',
  },
  {
    host: 'grace',
    event_name: 'Blessing of the Babies',
    scene: 'dove',
    day: 5,
    time: '11:00',
    others: 9,
    named: { anna: 0 },
    description:
      'Nine children have come since spring. We give thanks for each by name, and then there is cake.',
  },
  {
    host: 'samuel',
    event_name: 'Night Bus to the Lighthouse',
    scene: 'lighthouse',
    day: 12,
    time: '21:45',
    others: 6,
    named: { anna: 0, ruth: 0 },
    description: 'I drive, you sleep, and at five we see the sun come out of the sea.',
  },

  // Anna has accepted the invitation.
  {
    host: 'miriam',
    event_name: 'Bread and Psalms',
    scene: 'bread-and-cup',
    day: 0,
    time: '18:30',
    others: 7,
    named: { anna: 1, daniel: 1 },
    description: 'One psalm for every loaf in the oven. It takes as long as the bread takes.',
  },
  {
    host: 'joel',
    event_name: 'Four Hands One Piano',
    scene: 'piano',
    day: 1,
    time: '17:00',
    others: 10,
    named: { anna: 1 },
    description: 'It is in tune for once. Come before somebody plays it.',
  },
  {
    host: 'naomi',
    event_name: 'Flowers for the Ward',
    scene: 'flowers',
    day: 6,
    time: '09:00',
    others: 4,
    named: { anna: 1, ruth: 1 },
    description: 'We tie eighty small bunches and carry them to the hospital ourselves.',
  },

  // Two events that are over, and one that Anna has declined.
  {
    host: 'esther',
    event_name: 'Reading Aloud by the Fire',
    scene: 'campfire',
    day: -3,
    time: '19:30',
    others: 8,
    named: { anna: 1 },
    description: 'One book, eight voices and marshmallows.',
  },
  {
    host: 'peter',
    event_name: 'Lamps for the Harbour Path',
    scene: 'harbour',
    day: -20,
    time: '16:00',
    others: 6,
    named: { anna: 1 },
    description: 'Nobody falls into the water this winter.',
  },
  {
    host: 'luke',
    event_name: 'Morning Stretch on the Meadow',
    scene: 'rainbow',
    day: 4,
    time: '06:45',
    others: 5,
    named: { anna: 2 },
    description: 'Half an hour for backs that sit too much. All ages, any trousers.',
  },
];

/** The answers of the other guests, one after the other. */
export const answers: Answer[] = [1, 1, 0, 2, 1, 0, 1];
export const reasons = [
  'I am on call that night, and babies do not wait.',
  'We are away with the children until Monday.',
  '',
  'My knee says no. Next time I will bring the cake.',
  'It is the evening of our house group.',
];

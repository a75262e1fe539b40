/*
 * Holds the texts from which seedTalents builds the sample talents. The order matters beyond the
 * ids: an entry's position in the whole list also picks the song for type "1" and helps to decide
 * which members have seen and rated it. Inserting an entry in the middle therefore changes the
 * songs and ratings of those after it.
 */
import type { TalentName } from '../media/index.ts';
import type { TalentType } from './talents.ts';

/**
 * Title and type are copied to the stored row, as any further field added here would be; the
 * others are converted first. Fame is a threshold for remainders from 0 to 9, not a count. At
 * position 0 with fame 4, a member whose id ends in 3 gets 1 and 9, so they have seen the talent
 * but not rated it.
 */
interface TalentText {
  title: string;
  /** The first name of the member who has uploaded it. */
  from: string;
  type: TalentType;
  /**
   * Selects the picture and, except for type "1", the video as well.
   */
  picture: TalentName;
  /** How many hours ago it was uploaded. */
  age: number;
  /** How popular it is, from 0 to 10. */
  fame: number;
}

/** The sample talents, the oldest first. */
export const talentTexts: TalentText[] = [
  {
    title: 'Two Chairs, One Supper',
    from: 'irene',
    type: '4',
    picture: 'two-chairs',
    age: 940,
    fame: 4,
  },
  {
    title: 'An Anchor in the Rain',
    from: 'eunice',
    type: '1',
    picture: 'anchor',
    age: 800,
    fame: 9,
  },
  {
    title: 'Five Loaves in the Air',
    from: 'caleb',
    type: '5',
    picture: 'loaves',
    age: 610,
    fame: 8,
  },
  {
    title: 'Waltz on the Barn Floor',
    from: 'thomas',
    type: '3',
    picture: 'barn',
    age: 530,
    fame: 7,
  },
  {
    title: 'The Postcard Psalms',
    from: 'elias',
    type: '2',
    picture: 'postcards',
    age: 420,
    fame: 5,
  },
  {
    title: 'Lullaby for the Night Bus',
    from: 'samuel',
    type: '1',
    picture: 'night-bus',
    age: 350,
    fame: 8,
  },
  { title: 'Hands That Fly', from: 'joy', type: '5', picture: 'shadows', age: 270, fame: 6 },
  {
    title: 'The Innkeeper’s Other Guest',
    from: 'selma',
    type: '4',
    picture: 'innkeeper',
    age: 220,
    fame: 6,
  },
  { title: 'Three Lanterns', from: 'amara', type: '3', picture: 'lanterns', age: 170, fame: 7 },
  {
    title: 'A Verse Before Breakfast',
    from: 'sofia',
    type: '2',
    picture: 'breakfast',
    age: 130,
    fame: 4,
  },
  { title: 'Kettle Blues', from: 'joel', type: '1', picture: 'kettle', age: 75, fame: 5 },
  {
    title: 'Don’t Drop Grandma’s Plates',
    from: 'priya',
    type: '5',
    picture: 'plates',
    age: 49,
    fame: 5,
  },
  { title: 'Feet Like Rain', from: 'kofi', type: '3', picture: 'rain', age: 26, fame: 6 },
  { title: 'Louder Than the Weir', from: 'lydia', type: '1', picture: 'weir', age: 9, fame: 3 },
  { title: 'Psalm 150, Barefoot', from: 'ruth', type: '3', picture: 'barefoot', age: 2, fame: 8 },
];

/*
 * Holds literal texts about films and series, together with the types that shape them; nothing
 * here is computed. The details of one film are declared once and reused, both for a film that
 * stands alone and for an episode. A series has only a title, its episodes and perhaps the member
 * it comes from, so genre, cast, creator and advisory are given for each episode, even where they
 * are equal. Code that reads both lists must look for these details in different places.
 */
import type { FilmName } from '../media/index.ts';

/** The details of a film. */
interface FilmText {
  /**
   * A `FilmName`, not a path or an address, so a new entry needs a name that this type admits.
   */
  still: FilmName;
  description: string;
  /**
   * Free text for the compiler: a misspelled genre is simply another genre and causes no type
   * error.
   */
  genre: string;
  /**
   * One string for people and groups alike. It can't be split at the commas into persons, since an
   * entry may end with "the harbour crew" or consist of a whole choir.
   */
  cast: string;
  /**
   * A name to read, which is also set if `from` is given. It doesn't link the film to a member.
   */
  creator: string;
  /**
   * Left out if there is nothing to warn about, so readers must expect undefined here and not an
   * empty string.
   */
  advisory?: string;
}

/**
 * Adds the title itself, because `FilmText` has none.
 */
export interface MovieText extends FilmText {
  title: string;
  /** The member who has uploaded the film. Without it, the film belongs to the app. */
  from?: string;
  /**
   * Left out on films that aren't pending, so readers get undefined there and not false.
   */
  isPending?: boolean;
}

export interface SeriesText {
  title: string;
  /**
   * Given once for the whole series. The type of an episode has no `from`, so an episode can't
   * name a different member.
   */
  from?: string;
  /**
   * No episode has a number, so its place in the array is the only record of the order: moving an
   * entry changes which one comes first. A title identifies an episode only within its series, as
   * "Episode 1" occurs in more than one of them.
   */
  episodes: (FilmText & { title: string })[];
}

/**
 * The texts are written with curly apostrophes, which don't end a string in single quotes. A
 * straight one would need a backslash.
 */
export const movieTexts: MovieText[] = [
  {
    title: 'The Last Ferry Home',
    still: 'ferry',
    description:
      'For thirty-one years Tomas took others across the bay and let nobody carry anything for him. On the night when his engine stops, the whole harbour comes out with lamps.',
    genre: 'Documentary',
    cast: 'Tomas Lind, Agnes Lind, the harbour crew',
    creator: 'Miriam Falk',
  },
  {
    title: 'Bread for the Night Shift',
    still: 'bakery',
    description:
      'A baker who can’t sleep begins to leave a loaf on the steps of the hospital. Soon the nurses leave something for him: a list of names to pray for.',
    genre: 'True story',
    cast: 'Joseph Amadi, Sister Clare',
    creator: 'Noah Amadi',
  },
  {
    title: 'What the Flood Left',
    still: 'flood',
    description:
      'The water stood two metres high in the church of Niederau. Three families tell what they carried upstairs first, and what they found again in the mud.',
    genre: 'Documentary',
    cast: 'The families Brandt, Okoye and Weiss',
    creator: 'Lena Brandt',
    advisory: 'Shows a flood. Some children may find it hard to watch.',
  },
  {
    title: 'The Choir That Couldn’t Sing',
    still: 'choir',
    description:
      'Nobody in the village could hold a tune, so they hummed. Ten years on, people come from three valleys away to hear them.',
    genre: 'Comedy',
    cast: 'The humming choir of Oberlin',
    creator: 'Elias Roth',
  },
  {
    title: 'Letters from Room 7',
    still: 'letters',
    description:
      'Ruth wrote one letter a day while she waited for a new heart. She never posted them. Her daughter did.',
    genre: 'Testimony',
    cast: 'Ruth Adeyemi, Hannah Adeyemi',
    creator: 'Hannah Adeyemi',
    advisory: 'Speaks of illness and of grief.',
  },
  {
    title: 'My Grandfather’s Bicycle',
    still: 'bicycle',
    description:
      'It has carried four generations to church, and once a goat. Anna rides it up the hill and tells why she came back.',
    genre: 'Testimony',
    cast: 'Anna Berg',
    creator: 'Anna Berg',
    from: 'anna',
  },
  {
    title: 'A Song at the Bus Stop',
    still: 'bus-stop',
    description: 'What happened on the morning when I sang out loud by mistake.',
    genre: 'Testimony',
    cast: 'Anna Berg',
    creator: 'Anna Berg',
    from: 'anna',
    isPending: true,
  },
];

/**
 * A series can come with or without `from`: the last one here names a member, the two before it
 * don't.
 */
export const seriesTexts: SeriesText[] = [
  {
    title: 'Keepers of the Light',
    episodes: [
      {
        title: 'The Lamp Goes Out',
        still: 'lighthouse',
        description:
          'A storm cuts off the power along the whole coast, and two keepers who don’t speak to each other have one matchbox.',
        genre: 'Drama',
        cast: 'Samuel Hart, Ines Moreau',
        creator: 'The Harbour Film Club',
      },
      {
        title: 'Forty Days of Fog',
        still: 'fog',
        description: 'Nothing to see, nobody to call, and a Bible with half of its pages missing.',
        genre: 'Drama',
        cast: 'Samuel Hart, Ines Moreau',
        creator: 'The Harbour Film Club',
      },
      {
        title: 'A Light for Strangers',
        still: 'island',
        description: 'A boat that nobody expects comes straight towards the rocks.',
        genre: 'Drama',
        cast: 'Samuel Hart, Ines Moreau, Yusuf Demir',
        creator: 'The Harbour Film Club',
        advisory: 'A boat is in danger.',
      },
    ],
  },
  {
    title: 'Second Harvest',
    episodes: [
      {
        title: 'Episode 1',
        still: 'dry-field',
        description:
          'Three years without rain. The Mbeki family has one sack of seed left, and a choice.',
        genre: 'Documentary',
        cast: 'The Mbeki family',
        creator: 'Grace Mbeki',
      },
      {
        title: 'Episode 2',
        still: 'rain',
        description: 'The neighbours dig a well together. On the ninth day the rope comes up wet.',
        genre: 'Documentary',
        cast: 'The Mbeki family and their neighbours',
        creator: 'Grace Mbeki',
      },
      {
        title: 'Episode 3',
        still: 'harvest',
        description: 'A table as long as the field, and a place for everyone who passes.',
        genre: 'Documentary',
        cast: 'The Mbeki family and their neighbours',
        creator: 'Grace Mbeki',
      },
    ],
  },
  {
    title: 'The Long Way on Foot',
    from: 'daniel',
    episodes: [
      {
        title: 'Episode 1',
        still: 'trail',
        description: 'Nine of us, one map, no phones. The youth group sets out over the pass.',
        genre: 'Adventure',
        cast: 'The youth group',
        creator: 'Daniel Osei',
      },
      {
        title: 'Episode 2',
        still: 'camp',
        description: 'The tents are wet, the soup is burnt, and nobody wants to go home.',
        genre: 'Adventure',
        cast: 'The youth group',
        creator: 'Daniel Osei',
      },
    ],
  },
];

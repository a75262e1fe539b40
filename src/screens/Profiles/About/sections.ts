import { ImageAssets, type PictureSource } from '@/components/picture/ImageAssets';
import type {
  EducationEntry,
  PlaceEntry,
  UserProfile,
  UserProfileData,
  WorkEntry,
} from '@/core/records/people';
import type { Id } from '@/core/records/shape';
import {
  getGender,
  getLookingStatus,
  getRelationStatus,
  GetVisibiltyStatus,
} from '@/core/text/AppUtils';
import { fromLocal, written } from '@/core/text/time';
import type { Form } from '@/shared/forms/fields';

import type { SheetName } from './sheets';

/** The sheet to open, and what it changes. */
export interface Editing {
  sheet: SheetName;
  /** The values of an entry. For other sheets, `formsOf` takes them from the profile. */
  form?: Form;
  /** The id of the entry that is changed. */
  id?: Id;
}

/** Who may see a part of the member's own profile. */
export interface Audience {
  /** The server's name for this setting. */
  field: string;
  /** The id of the entry to which the setting belongs. */
  id?: Id;
  title: string;
  code: number;
  /** The code as a text. */
  text: string;
}

export interface AboutRow {
  id?: Id;
  icon: PictureSource;
  title: string;
  text: string;
  audience?: Audience;
  edits?: Editing | 'languages';
}

export interface AboutSection {
  title: string;
  rows: AboutRow[];
  /** The sheet that changes all rows together. */
  edits?: Editing;
  /** For a section with a list of entries, such as the jobs. */
  entries?: {
    adds: { icon: PictureSource; text: string; sheet: SheetName }[];
    /** Shown if the list is empty. */
    none: { icon: PictureSource; text: string };
  };
}

const dateIn = (form: string, date: string) => written(fromLocal(date), form);
const year = (date: string) => dateIn('YYYY', date);
/** A date in the format of the sheets. A year without a day becomes the first of January. */
const day = (date: string) => dateIn('YYYY-MM-DD', date);

/** The audience of a part, or undefined if the server has no setting for it. */
function audienceOf(
  field: string,
  title: string,
  code: number | '' | undefined,
  { id, unset = 'Add privacy' }: { id?: Id; unset?: string } = {},
): Audience | undefined {
  const text = code === 0 ? unset : GetVisibiltyStatus(code ?? '');
  return text ? { field, id, title, code: Number(code), text } : undefined;
}

const workRow = ({ id, work_visible, ...entry }: WorkEntry): AboutRow => {
  const { degree_designation, collage_office, start_date, end_date, now, city, country } = entry;
  const end = now === 1 ? 'Present' : year(end_date);
  return {
    id,
    icon: ImageAssets.work,
    title: `${degree_designation} at ${collage_office} \n${year(start_date)} - ${end}`,
    text: `${city}, ${country}`,
    audience: audienceOf('work_visible', 'Work Visibility', work_visible, { id }),
    edits: {
      sheet: 'work',
      id,
      form: {
        office: collage_office,
        desination: degree_designation,
        present: String(now),
        start_date: day(start_date),
        end_date: day(end_date),
        city,
        country,
      },
    },
  };
};

const educationRow = ({ id, education_visible, ...entry }: EducationEntry): AboutRow => {
  const { degree_designation, collage_office, graduated, start_date, city, country } = entry;
  const isCollege = entry.school_college === 2;
  const isOver = graduated === 1;
  return {
    id,
    icon: isCollege ? ImageAssets.graduationCap : ImageAssets.school,
    title: `Studied ${degree_designation} at ${collage_office}\n${city}`,
    text: isOver ? `${year(start_date)} - ${year(entry.year)}` : `Since ${year(entry.year)}`,
    audience: audienceOf('education_visible', 'Education Visibility', education_visible, { id }),
    edits: {
      sheet: isCollege ? 'college' : 'school',
      id,
      form: {
        degree: degree_designation,
        college: collage_office,
        graduated: String(graduated),
        start_date: day(isCollege && isOver ? start_date : entry.year),
        end_date: day(entry.year),
        city,
        country,
      },
    },
  };
};

const placeRow = ({ id, lived_visible, city, state, country }: PlaceEntry): AboutRow => ({
  id,
  icon: ImageAssets.home,
  title: `${city} (${state}), ${country}`,
  text: 'Current Town/City',
  audience: audienceOf('lived_visible', 'Places Visibility', lived_visible, { id }),
  edits: { sheet: 'place', id, form: { city, state, country } },
});

/** The values of a profile, in the format of the sheets. */
export const formsOf = (profile: UserProfile): Partial<Record<SheetName, Form>> => ({
  about: { faith: profile.faith, bio: profile.bio },
  basic: { gender: String(profile.gender || ''), dob: day(profile.dob) },
  relationship: {
    relationship: String(profile.relationship || ''),
    looking_for: String(profile.looking_for || ''),
  },
});

/** 0 is a flag that is off, 4 and 5 are the audiences "Only me" and "None". */
const isShown = (flag: number | '' | undefined) =>
  flag === undefined || ![0, 4, 5].includes(Number(flag));

/** All sections of a profile, for its member or for others. */
export function aboutSections(record: UserProfileData, isOwn: boolean): AboutSection[] {
  const { profile, profile_emits, birthday_visible, relationship_visible } = record;
  const { work, education, lives, language } = profile_emits;
  const { faith, bio, address, gender, dob, relationship, looking_for } = profile;
  const languageFlag = language[0]?.language_visible;
  const unset = 'Add Privacy';

  const birthday: AboutRow = {
    icon: ImageAssets.clock,
    title: 'Date of Birth',
    text: dateIn('DD-MM-YYYY', dob) || '-',
    audience: audienceOf('birthday_visible', 'Date of Birth Visibility', birthday_visible),
  };
  const languages: AboutRow = {
    icon: ImageAssets.language,
    title: 'Languages',
    text: language.map((entry) => entry.language).join(','),
    audience: audienceOf('language_visible', 'Language Visibility', languageFlag, { unset }),
    edits: 'languages',
  };
  const status: AboutRow = {
    icon: ImageAssets.heart,
    title: 'Relationship Status',
    text: isOwn || relationship ? getRelationStatus(relationship) : '-',
    audience: audienceOf('relationship_visible', 'Relationship Visibility', relationship_visible, {
      unset,
    }),
  };

  return [
    {
      title: 'About',
      edits: { sheet: 'about' },
      rows: [
        { icon: ImageAssets.faith, title: 'Faith', text: faith || '-' },
        { icon: ImageAssets.userIcon, title: 'Bio', text: bio || '-' },
      ],
    },
    {
      title: 'Work',
      rows: work.filter((entry) => isOwn || entry.work_visible === 1).map(workRow),
      entries: {
        adds: [{ icon: ImageAssets.work, text: 'Add work Experience', sheet: 'work' }],
        none: { icon: ImageAssets.work, text: 'No work to show' },
      },
    },
    {
      title: 'Education',
      rows: education.filter((entry) => isOwn || entry.education_visible === 1).map(educationRow),
      entries: {
        adds: [
          { icon: ImageAssets.graduationCap, text: 'Add College/University', sheet: 'college' },
          { icon: ImageAssets.school, text: 'Add School', sheet: 'school' },
        ],
        none: { icon: ImageAssets.graduationCap, text: 'No education to show' },
      },
    },
    {
      title: 'Places Lived',
      rows: lives.filter((entry) => isOwn || entry.lived_visible === 1).map(placeRow),
      entries: {
        adds: [{ icon: ImageAssets.home, text: 'Add Town/City', sheet: 'place' }],
        none: { icon: ImageAssets.home, text: 'No places to show' },
      },
    },
    {
      title: 'Basic Info',
      edits: { sheet: 'basic' },
      rows: [
        ...(isOwn
          ? []
          : [
              { icon: ImageAssets.location, title: 'From', text: address || '-' },
              {
                icon: ImageAssets.clock,
                title: 'Joined on',
                text: dateIn('DD MMM, YYYY', profile.joined_date) || '-',
              },
            ]),
        { icon: ImageAssets.gender, title: 'Gender', text: getGender(gender) },
        ...(isOwn || isShown(birthday_visible) ? [birthday] : []),
        ...(isOwn || (language.length > 0 && isShown(languageFlag)) ? [languages] : []),
      ],
    },
    {
      title: 'Relationship',
      edits: { sheet: 'relationship' },
      rows: [
        ...(isOwn || isShown(relationship_visible) ? [status] : []),
        {
          icon: ImageAssets.search,
          title: 'Looking For',
          text: isOwn || looking_for ? getLookingStatus(looking_for) : '-',
        },
      ],
    },
  ];
}

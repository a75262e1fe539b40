/*
 * Describes the preferences page as data: titled sections of rows, each with a function for its
 * text and one that opens its editor. The page calls both with the saved preferences already
 * joined with the waiting edits. listRow builds the rows whose values are lists of options, while
 * age, height and income are ranges and define their own functions.
 */
import { ImageAssets, type PictureSource } from '@/components/picture/ImageAssets';
import type { PartnerPreference, PreferenceEdits } from '@/core/records/matrimony';
import { open } from '@/navigation/open';

import { listText } from './choices';
import { type ListName, listPreferences } from './lists';
import { ageRange, heightRange, incomeRange } from './ranges';

interface Row {
  title: string;
  picture: PictureSource;
  /** While this change waits to be sent, the row says that it isn't saved yet. */
  edit: keyof PreferenceEdits;
  /**
   * The page shows undefined as an empty value.
   */
  text: (preference: PartnerPreference) => string | undefined;
  openEditor: (preference: PartnerPreference) => void;
}

type ListRoute =
  | 'MatrimonyMaritalStatusPreference'
  | 'MatrimonyReligionPreference'
  | 'MatrimonyCommunityPreference'
  | 'MatrimonyMotherTonguePreference'
  | 'MatrimonyCountryPreference'
  | 'MatrimonyQualificationPreference'
  | 'MatrimonyWorkingWithPreference'
  | 'MatrimonyDietPreference';

function listRow(title: string, edit: ListName, route: ListRoute, picture: PictureSource): Row {
  // The name of an edit can differ from the field that is read: 'qualifications' is sent, but its
  // entries are in all.qualification.
  const preference = listPreferences[edit];
  return {
    title,
    picture,
    edit,
    text: (all) => listText(preference, all[preference.list]),
    openEditor: (all) => open(route, { alreadySelect: all[preference.list] }),
  };
}

/** The rows of the page with all preferences. */
export const sections: { title: string; rows: Row[] }[] = [
  {
    title: 'Basic details',
    rows: [
      {
        title: 'Age Range',
        picture: ImageAssets.calender,
        edit: 'age_from',
        // `basic` is a list of which the first entry counts. If it is empty, the default {} gives
        // an empty text instead of an error. The row watches only age_from, and basicWith likewise
        // applies both ages when age_from is set.
        text: ({ basic: [basic = {}] }) => ageRange(basic),
        openEditor: ({ basic }) => open('MatrimonyAgePreference', { alreadySelect: basic }),
      },
      {
        title: 'Height',
        picture: ImageAssets.MatriHeight,
        edit: 'height_from_id',
        text: ({ basic: [basic = {}] }) => heightRange(basic),
        openEditor: ({ basic }) => open('MatrimonyHeightPreference', { alreadySelect: basic }),
      },
      listRow(
        'Marital Status',
        'marital_status',
        'MatrimonyMaritalStatusPreference',
        ImageAssets.MatriMaritalStatus,
      ),
    ],
  },
  {
    title: 'Community',
    rows: [
      listRow('Religion', 'religion', 'MatrimonyReligionPreference', ImageAssets.MatriReligion),
      listRow('Community', 'community', 'MatrimonyCommunityPreference', ImageAssets.MatriCommunity),
      listRow(
        'Mother Tongue',
        'mother_tounge',
        'MatrimonyMotherTonguePreference',
        ImageAssets.language,
      ),
    ],
  },
  {
    title: 'Location',
    rows: [
      listRow(
        'Country Living In',
        'country',
        'MatrimonyCountryPreference',
        ImageAssets.MatriCountry,
      ),
    ],
  },
  {
    title: 'Education & Career',
    rows: [
      listRow(
        'Qualification',
        'qualifications',
        'MatrimonyQualificationPreference',
        ImageAssets.MatriQualification,
      ),
      listRow(
        'Working with',
        'working_with',
        'MatrimonyWorkingWithPreference',
        ImageAssets.MatriWorkingWith,
      ),
      {
        title: 'Annual Income',
        picture: ImageAssets.MatriIncome,
        edit: 'income',
        // Without a saved income this is undefined, and incomeRange isn't called.
        text: ({ annual_income: [income] }) => income && incomeRange(income),
        // Passes the id of the income and not its range. incomeIn keeps the id found in a waiting
        // edit, so an edit made for income 7 still opens the editor with dataId 7 before it has
        // been sent.
        openEditor: ({ annual_income: [income] }) =>
          open('MatrimonyIncomePreference', { dataId: income?.id }),
      },
    ],
  },
  {
    title: 'Other Details',
    rows: [listRow('Diet', 'diet', 'MatrimonyDietPreference', ImageAssets.MatriDiet)],
  },
];

/*
 * Asks about education and work; everything from the type of employer to the income is asked only
 * of the employed. Changing the occupation doesn't empty the hidden answers: they stay in the
 * form, so they reappear if the member switches back, and `profileForm` blanks them when sending.
 * The chosen income is also stored as two separate ends, since those are what the server receives.
 */
import { isSame } from '@/core/records/shape';
import { type Field, type Form, needed } from '@/shared/forms/fields';
import { optionList } from '@/shared/forms/optionList';

import { getMatrimonyIncomeOptions, getMatrimonyQualificationOption } from '../data';
import { employers } from '../MatrimonyLabels';
import { incomeRow, titledRow } from '../optionRows';
import { EMPLOYED, OTHER_EMPLOYER } from './answers';
import { ProfileStep } from './ProfileStep';

/**
 * Also false while the occupation is still unanswered, so the work questions start out hidden.
 */
const isEmployed = ({ work_status }: Form) => work_status === EMPLOYED;

/** A text of at least two letters. */
const written = (name: string, label: string, missing: string, more?: Partial<Field>): Field => ({
  name,
  label,
  typing: { autoCapitalize: 'sentences' },
  // Trimmed before counting, so " A " is refused and "IT" passes.
  fault: (form) => (form[name].trim().length < 2 ? missing : undefined),
  ...more,
});

/** The lower and the upper end of the chosen income. */
function incomeWith(id: string): Form {
  // `known()` is read synchronously, so this works from the list that is already there. If there
  // is no list or no matching row, both ends become empty strings. An end of 0 is kept as '0',
  // because `??` replaces only null and undefined. An option from 1 to 3 gives '1' and '3'.
  const income = getMatrimonyIncomeOptions.known()?.find((option) => isSame(option.id, id));
  return {
    annual_income_from: String(income?.income_from ?? ''),
    annual_income_to: String(income?.income_to ?? ''),
  };
}

const questions: Field[] = [
  needed('h_qualification', 'Highest Qualification', 'Please select Highest Qualification.', {
    kind: 'pick',
    placeholder: 'Select Qualification',
    list: optionList(getMatrimonyQualificationOption, titledRow, () => []),
  }),
  written('h_college1', 'College/School attended', 'Please enter College/School Name.', {
    placeholder: 'Enter College/School',
  }),
  needed('work_status', 'Occupation', 'Please enter Occupation.', {
    kind: 'choice',
    choices: { 1: 'Employed', 2: 'Unemployed' },
  }),
  needed('work_with', 'Working with', 'Please select the type of Working Oragnization.', {
    kind: 'choice',
    choices: employers,
    when: isEmployed,
  }),
  written(
    'other_work_with_desc',
    'Please specify...',
    'Please specify the type of Working Organization.',
    {
      kind: 'lines',
      longest: 4000,
      // Needs both conditions, because `work_with` keeps its value after a switch to unemployed.
      // `profileForm` uses the same pair to decide whether to send this text.
      when: (form) => isEmployed(form) && form.work_with === OTHER_EMPLOYER,
    },
  ),
  written('occupation', 'Work Profile', 'Please enter Work Profile.', {
    placeholder: 'Enter Work Profile',
    when: isEmployed,
  }),
  written(
    'current_compony',
    'Organization Name',
    'Please enter the name of Current Organization.',
    { placeholder: 'Enter Company name', when: isEmployed },
  ),
  needed('annual_income', 'Annual Income', 'Please select Annual Income.', {
    kind: 'pick',
    placeholder: 'Choose Income',
    list: optionList(getMatrimonyIncomeOptions, incomeRow, () => []),
    searchable: false,
    changes: incomeWith,
    when: isEmployed,
  }),
];

export const Step6_StudyWorkExp = () => (
  <ProfileStep name="Step6_StudyWorkExp" heading="You are almost done!" questions={questions} />
);

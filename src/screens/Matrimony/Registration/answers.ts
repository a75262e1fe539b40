import type { FormFields } from '@/core/connection/request';
import type { HobbyOption, HobbyOptions } from '@/core/records/matrimony';
import type { FilePart } from '@/platform/files/files';
import type { Dialling } from '@/shared/account/personRules';
import type { Form } from '@/shared/forms/fields';
import { formInSteps } from '@/shared/forms/formInSteps';

/** The fields that create a profile, in the order that the server expects. */
const sentNames = [
  'profile_for',
  'gender',
  'image[]',
  'first_name',
  'last_name',
  'dob',
  'phone',
  'email',
  'religion_id',
  'community_id',
  'country_id',
  'language_id',
  'state_id',
  'city_id',
  'marital_status',
  'diet',
  'height_id',
  'children_status',
  'no_of_children',
  'h_qualification',
  'h_college1',
  'work_status',
  'work_with',
  'other_work_with_desc',
  'occupation',
  'current_compony',
  'annual_income_from',
  'annual_income_to',
  'my_self_desc',
] as const;

type SentName = (typeof sentNames)[number];
type MatrimonyRegistrationForm = Record<Exclude<SentName, 'image[]'>, string> & {
  'image[]': FilePart[];
};

/** The details about the family, which are sent after the profile has been created. */
const familyNames = [
  'mother_name',
  'father_name',
  'total_sisters',
  'total_brothers',
  'financial_status',
  'birth_place',
] as const;

interface Answers {
  /** Everything that was typed, and the codes and ids of everything that was chosen. */
  form: Form;
  photos: FilePart[];
  /** The country of the phone number. */
  dialling?: Dialling;
  /** The profile as it was sent before. It may exist, even if no answer came. */
  unanswered?: FormFields;
  /** In the order in which they were chosen. */
  hobbies: Record<keyof HobbyOptions, HobbyOption[]>;
}

const blank: Answers = {
  form: Object.fromEntries(
    [...sentNames, 'annual_income', ...familyNames].map((name) => [name, '']),
  ),
  photos: [],
  hobbies: { Creative: [], Fun: [], Fitness: [], Other: [] },
};

/** The steps of the registration, and the answers so far. */
export const registration = formInSteps(
  [
    'Step1_GetStarted',
    'Step2_UploadProfile',
    'Step3_UserDetails1',
    'Step4_UserDetails2',
    'Step5_UserDetails3',
    'Step6_StudyWorkExp',
    'Step7_UserDescription',
    'Step7_FamilyDetails',
    'Step8_FamilyDetails2',
    'Step9_Hobbies',
  ],
  blank,
);

export const EMPLOYED = '1';
export const OTHER_EMPLOYER = '5';

const unemployed = {
  work_with: '0',
  occupation: '',
  current_compony: '',
  annual_income_from: '',
  annual_income_to: '',
};

/**
 * The form that creates a profile. Answers that no longer apply are left empty, such as the employer of
 * somebody who is unemployed.
 */
export function profileForm({ form, photos }: Pick<Answers, 'form' | 'photos'>) {
  const isEmployed = form.work_status === EMPLOYED;
  const isOther = isEmployed && form.work_with === OTHER_EMPLOYER;
  const sent = {
    ...form,
    ...(!isEmployed && unemployed),
    ...(!isOther && { other_work_with_desc: '' }),
    'image[]': photos,
  } as MatrimonyRegistrationForm;
  return Object.fromEntries(sentNames.map((name) => [name, sent[name]]));
}

export const familyForm = ({ form }: Pick<Answers, 'form'>) => ({
  ...Object.fromEntries(familyNames.map((name) => [name, form[name]])),
  is_available_family_details: '1',
});

/** The ids of the chosen hobbies, one group after the other. */
export const hobbiesForm = ({ hobbies }: Pick<Answers, 'hobbies'>) => ({
  interest: JSON.stringify(
    Object.values(hobbies)
      .flat()
      .map(({ id }) => ({ interest_id: id })),
  ),
  is_available_hobby_details: '1',
});

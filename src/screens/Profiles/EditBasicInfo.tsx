/*
 * Shows a form for the member's basic details and hands it to `ProfileForm`, which gets the
 * fields, a function that fills them from the profile, and the path for saving.
 */
import { ApiList } from '@/core/connection/ApiList';
import { latestBirthday } from '@/core/text/formRules';
import { genders } from '@/core/text/profileCodes';
import { codeIn, type Field } from '@/shared/forms/fields';

import { ProfileForm } from './components/ProfileForm';

const fields: Field[] = [
  { name: 'gender', label: 'Gender', kind: 'choice', choices: genders },
  { name: 'faith', label: 'Your Faith', kind: 'lines', longest: 120 },
  { name: 'bio', label: 'Your Bio', kind: 'lines', longest: 120 },
  { name: 'address', label: 'Your Current location', longest: 60 },
  { name: 'dob', label: 'Your Birthday', kind: 'day', latest: latestBirthday },
];

/**
 * `gender` goes through `codeIn` with the same table that supplies the choices, so both use the
 * same codes.
 */
export const EditBasicInfo = () => (
  <ProfileForm
    title="Edit Basic Info"
    fields={fields}
    formOf={({ full_name, address, faith, bio, dob, gender }) => ({
      full_name,
      address,
      faith,
      bio,
      dob,
      gender: codeIn(genders, gender),
    })}
    path={ApiList.UPDATE_BASIC_PROFILE}
  />
);

/*
 * Shows a form for the relationship status and for what the member is looking for. Both fields are
 * required choices, and `ProfileForm` gets them together with the path for saving.
 */
import { ApiList } from '@/core/connection/ApiList';
import { ConstantData } from '@/core/text/ConstantData';
import { interests } from '@/core/text/profileCodes';
import { codeIn, type Field, needed } from '@/shared/forms/fields';

import { relationships } from './choices';
import { ProfileForm } from './components/ProfileForm';

const fields: Field[] = [
  needed('relationship', 'I Am', ConstantData.MESSAGE_ERROR_PLEASE_SELECT_RELATIONSHIP_STATUS, {
    heading: 'Relationship',
    kind: 'choice',
    choices: relationships,
  }),
  needed('looking_for', 'Looking For', ConstantData.MESSAGE_ERROR_PLEASE_SELECT_LOOKING_FOR, {
    kind: 'choice',
    choices: interests,
  }),
];

/**
 * Each value is looked up in the table that its field offers as choices, so the two have to be
 * changed together.
 */
export const EditRelationShip = () => (
  <ProfileForm
    title="Edit Relationship"
    fields={fields}
    formOf={({ looking_for, relationship }) => ({
      looking_for: codeIn(interests, looking_for),
      relationship: codeIn(relationships, relationship),
    })}
    path={ApiList.UPDATE_RELATION_PROFILE}
  />
);

/*
 * Shows a form with a single text about the member's work, which `ProfileForm` fills from the
 * profile and saves.
 */
import { ApiList } from '@/core/connection/ApiList';
import { ConstantData } from '@/core/text/ConstantData';
import type { Field } from '@/shared/forms/fields';

import { ProfileForm } from './components/ProfileForm';

const fields: Field[] = [
  {
    heading: 'Work',
    name: 'work',
    label: 'What kind of work you do?',
    placeholder: 'Enter your work',
    kind: 'lines',
    longest: 30,
    // Spaces alone don't count as an answer: '   ' is trimmed to an empty text and gets the
    // message.
    fault: ({ work }) => (work.trim() ? undefined : ConstantData.MESSAGE_ERROR_PLEASE_ENTER_WORK),
  },
];

export const EditWork = () => (
  <ProfileForm
    title="Edit Work"
    fields={fields}
    formOf={({ work }) => ({ work })}
    path={ApiList.UPDATE_WORK_PROFILE}
  />
);

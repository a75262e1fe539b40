/*
 * Asks for the place, marital status, children, diet and height, where some answers decide what is
 * asked next. Two chains run through the questions: country, state, city and marital status,
 * children, number of children. In both, `changes` empties the answers further down and `when`
 * hides questions that don't apply yet.
 */
import { type Field, type Form, needed } from '@/shared/forms/fields';
import { optionList } from '@/shared/forms/optionList';

import { getMatrimonyCity, getMatrimonyHeight, getMatrimonyState } from '../data';
import {
  diets,
  DoYouHaveChildrenOptions,
  maritalStatuses,
  NoOfChildrenOptions,
} from '../MatrimonyLabels';
import { heightRow, namedRow } from '../optionRows';
import { ProfileStep } from './ProfileStep';

const NEVER_MARRIED = '1';
/** The id of the only row in a country without states. */
const NO_STATE = '0';

/**
 * Each title is its own key, so the form stores the text itself and not a number. The check for
 * "Yes" further down relies on this.
 */
const titles = (options: { title: string }[]) =>
  Object.fromEntries(options.map(({ title }) => [title, title]));

/**
 * The empty string is excluded separately, as an unanswered marital status also differs from '1'.
 */
const mayHaveChildren = ({ marital_status }: Form) =>
  marital_status !== '' && marital_status !== NEVER_MARRIED;

const questions: Field[] = [
  needed('state_id', 'State', 'Please select State.', {
    kind: 'pick',
    placeholder: 'Select State',
    list: optionList(getMatrimonyState, namedRow, ({ country_id }) => [country_id]),
    changes: () => ({ city_id: '' }),
  }),
  needed('city_id', 'City', 'Please select City.', {
    kind: 'pick',
    placeholder: 'Select City',
    list: optionList(getMatrimonyCity, namedRow, ({ country_id, state_id }) =>
      state_id === NO_STATE ? [country_id, 'country'] : [state_id, 'state'],
    ),
    // Without a state there is nothing to look cities up by. The id '0' counts as chosen: country
    // '9' with state '0' asks for ['9', 'country'], while state '12' asks for ['12', 'state'].
    when: ({ state_id }) => state_id !== '',
  }),
  needed('marital_status', 'Marital Status', 'Please select Marital Status.', {
    kind: 'choice',
    choices: maritalStatuses,
    // Both answers are emptied here because `profileForm` sends them as they stand. Otherwise
    // somebody who switches to never married would still send a number of children.
    changes: () => ({ children_status: '', no_of_children: '' }),
  }),
  needed('children_status', 'Do you have any children?', 'Please select if you have children.', {
    kind: 'choice',
    choices: titles(DoYouHaveChildrenOptions),
    when: mayHaveChildren,
    changes: () => ({ no_of_children: '' }),
  }),
  needed('no_of_children', 'No. of Children', 'Please select the number of children.', {
    kind: 'choice',
    choices: titles(NoOfChildrenOptions),
    // Tests the start of the text, so any option that begins with "Yes" asks for the number.
    when: ({ children_status }) => children_status.startsWith('Yes'),
  }),
  needed('diet', 'Diet', 'Please select Diet.', {
    kind: 'pick',
    placeholder: 'Diet Preferences',
    options: Object.entries(diets).map(([id, name]) => ({ id, name })),
  }),
  needed('height_id', 'Height', 'Please select Height.', {
    kind: 'pick',
    placeholder: 'Select height',
    list: optionList(getMatrimonyHeight, heightRow, () => []),
    searchable: false,
  }),
];

export const Step5_UserDetails3 = () => (
  <ProfileStep name="Step5_UserDetails3" questions={questions} />
);

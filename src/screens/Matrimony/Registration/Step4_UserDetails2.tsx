/*
 * Asks for religion, community, country and mother tongue, each picked from a loaded list. None of
 * these lists depends on another answer, hence the empty argument lists. The form keeps only the
 * ids of the chosen rows.
 */
import { type Field, needed } from '@/shared/forms/fields';
import { optionList } from '@/shared/forms/optionList';

import {
  getMatrimonyCommunity,
  getMatrimonyCountry,
  getMatrimonyLanguage,
  getMatrimonyReligions,
} from '../data';
import { namedRow, titledRow } from '../optionRows';
import { ProfileStep } from './ProfileStep';

const questions: Field[] = [
  needed('religion_id', 'Religion', 'Please select Religion.', {
    kind: 'pick',
    placeholder: 'Select Religion',
    list: optionList(getMatrimonyReligions, titledRow, () => []),
  }),
  needed('community_id', 'Community', 'Please select Community.', {
    kind: 'pick',
    placeholder: 'Select Community',
    list: optionList(getMatrimonyCommunity, titledRow, () => []),
  }),
  needed('country_id', 'Living In', 'Please select Country.', {
    kind: 'pick',
    placeholder: 'Select Country',
    list: optionList(getMatrimonyCountry, namedRow, () => []),
    // The next step lists states by `country_id` and cities by state or country, so answers for
    // the previous country must not survive the change.
    changes: () => ({ state_id: '', city_id: '' }),
  }),
  needed('language_id', 'Mother Tongue', 'Please select Mother Tongue.', {
    kind: 'pick',
    placeholder: 'Select Language',
    list: optionList(getMatrimonyLanguage, namedRow, () => []),
  }),
];

export const Step4_UserDetails2 = () => (
  <ProfileStep name="Step4_UserDetails2" questions={questions} />
);

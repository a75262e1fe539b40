/*
 * Asks for the name, date of birth, phone number and email address. The name, birthday and email
 * questions are constants, while the phone question is rebuilt on each render because its limits
 * follow the chosen country. That country is kept in the registration answers beside the form, so
 * it survives moving between steps.
 */
import { emailFault } from '@/core/text/formRules';
import { DiallingCode } from '@/shared/account/DiallingCode';
import { keptNumber, phoneFault } from '@/shared/account/personRules';
import { useCountries } from '@/shared/account/useCountries';
import type { Field } from '@/shared/forms/fields';

import { registration } from './answers';
import { birthdayFault, latestBirthday } from './birthday';
import { ProfileStep } from './ProfileStep';

const SHORTEST_NAME = 3;

/**
 * `more` is spread last, so a caller can override any default here.
 */
const nameField = (name: string, label: string, missing: string, more?: Partial<Field>): Field => ({
  name,
  label,
  longest: 50,
  typing: { autoCapitalize: 'words' },
  // Spaces at the ends don't count: " Al " is trimmed to 2 letters and refused, while "Ali"
  // passes.
  fault: (form) => (form[name].trim().length < SHORTEST_NAME ? missing : undefined),
  ...more,
});

const person: Field[] = [
  nameField('first_name', 'First name', 'Please enter valid First Name.', { heading: 'Name' }),
  nameField('last_name', 'Last name', 'Please enter valid Last Name.', { beside: true }),
  {
    heading: 'Date of Birth',
    name: 'dob',
    label: 'Date of Birth',
    kind: 'day',
    latest: latestBirthday,
    fault: birthdayFault,
  },
];

const email: Field = {
  name: 'email',
  label: 'Email ID',
  placeholder: 'Email address',
  typing: { keyboardType: 'email-address', autoComplete: 'email', autoCapitalize: 'none' },
  fault: (form) => emailFault(form.email, Infinity),
};

export function Step3_UserDetails1() {
  const [{ form, dialling }, fill] = registration.useAnswers();
  const countries = useCountries({
    kept: [dialling, (chosen) => fill({ dialling: chosen })],
  });
  const { code, digits } = countries.dialling;
  // Choosing another country empties the number, since it was filtered and limited for the
  // previous dialling code.
  const phone: Field = {
    name: 'phone',
    label: 'Phone Number',
    placeholder: 'Phone number',
    // The number can also be entered if the list of countries is missing.
    before: countries.rows.length > 0 && (
      <DiallingCode countries={countries} onChange={() => fill({ form: { ...form, phone: '' } })} />
    ),
    filter: (text) => keptNumber(text, code),
    longest: digits,
    typing: { keyboardType: 'phone-pad', autoComplete: 'tel-national' },
    // Reads the form of the current render instead of the argument, together with the country of
    // that same render.
    fault: () => phoneFault(form.phone, countries.dialling),
  };
  return <ProfileStep name="Step3_UserDetails1" questions={[...person, phone, email]} />;
}

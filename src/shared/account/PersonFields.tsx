/*
 * Renders a person's fields without keeping their values: an entry goes up through `fill` and
 * comes back in `person`. The return key leads from the name to the email address, then to the
 * number, and from there to `onEnd`. The chosen country sets both the filter and the greatest
 * length of the number.
 */
import { View } from 'react-native';

import { FilteredField, keep } from '@/components/form/FilteredField';
import { fieldPlace } from '@/components/form/formLook';
import { leadsTo } from '@/components/form/leadsTo';
import type { useFaults } from '@/components/form/useFaults';
import { ImageAssets } from '@/components/picture/ImageAssets';

import { DiallingCode } from './DiallingCode';
import { EmailField } from './EmailField';
import { keptNumber, LONGEST_NAME, type Person } from './personRules';
import type { useCountries } from './useCountries';

interface PersonFieldsProps {
  person: Person;
  /**
   * Gets only the field that changed, such as `{ email }`, so the parent has to merge it into the
   * person it holds.
   */
  fill: (entries: Partial<Person>) => void;
  faults: Pick<ReturnType<typeof useFaults<keyof Person>>, 'of' | 'goTo'>;
  countries: ReturnType<typeof useCountries>;
  /** Called by the return key of the last field. */
  onEnd: () => void;
}

/**
 * The fields for name, email address and mobile number, on a dark background. The number is only shown once
 * the countries are loaded. Until then its place is empty.
 */
export function PersonFields({ person, fill, faults, countries, onEnd }: PersonFieldsProps) {
  // If `loading` is false and there are no rows, neither the empty place nor the number field is
  // drawn.
  const { loading, rows, dialling } = countries;
  // Choosing another country clears the number, because the old one may not fit: ten digits are
  // too many where `dialling.digits` is 9.
  return (
    <>
      <FilteredField
        {...faults.of('full_name')}
        placeholder="Full Name"
        icon={ImageAssets.userIcon}
        value={person.full_name}
        onChangeText={(full_name) => fill({ full_name })}
        filter={keep.letters}
        maxLength={LONGEST_NAME}
        autoComplete="name"
        autoCapitalize="words"
        {...leadsTo(() => faults.goTo('email'))}
      />
      <EmailField
        {...faults.of('email')}
        value={person.email}
        onChangeText={(email) => fill({ email })}
        {...leadsTo(() => faults.goTo('phone'))}
      />
      {loading && <View style={fieldPlace} />}
      {rows.length > 0 && (
        <FilteredField
          {...faults.of('phone')}
          placeholder="Mobile Number"
          before={<DiallingCode countries={countries} onChange={() => fill({ phone: '' })} />}
          value={person.phone}
          onChangeText={(phone) => fill({ phone })}
          filter={(text) => keptNumber(text, dialling.code)}
          maxLength={dialling.digits}
          keyboardType="phone-pad"
          autoComplete="tel-national"
          {...leadsTo(onEnd)}
        />
      )}
    </>
  );
}

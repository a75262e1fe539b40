import { StyleSheet, View } from 'react-native';

import { DropDownSelectText } from '@/components/form/DropDownSelectText';
import { moderateScale } from '@/components/theme/ScreenSizing';

import type { useCountries } from './useCountries';

interface DiallingCodeProps {
  countries: ReturnType<typeof useCountries>;
  /** Called when another country is chosen, for which the number isn't valid. */
  onChange: () => void;
  /** For a light background. */
  light?: boolean;
}

/** The dialling code before a mobile number. It opens the list of countries. */
export const DiallingCode = ({ countries, onChange, light }: DiallingCodeProps) => (
  <View style={styles.code}>
    <DropDownSelectText
      edit={light}
      data={countries.rows}
      selectedValue={countries.dialling.code}
      onChange={(code, digits) => {
        countries.choose({ code, digits: Number(digits) });
        onChange();
      }}
    />
  </View>
);

const styles = StyleSheet.create({
  // Lines up with the icons of the other fields.
  code: { marginHorizontal: moderateScale(-14) },
});

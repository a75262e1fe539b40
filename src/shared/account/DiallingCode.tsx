import { StyleSheet, View } from 'react-native';

import { DropDownSelectText } from '@/components/form/DropDownSelectText';
import { moderateScale } from '@/components/theme/ScreenSizing';

import type { useCountries } from './useCountries';

interface DiallingCodeProps {
  countries: ReturnType<typeof useCountries>;
  /** A number of one country is none of another. */
  onChange: () => void;
  /** For a light ground. */
  light?: boolean;
}

/** Stands before a mobile number, and offers the other countries. */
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
  // It begins where other fields have their icons.
  code: { marginHorizontal: moderateScale(-14) },
});

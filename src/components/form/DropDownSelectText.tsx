/*
 * Shows the selected dialling code as a button and opens a sheet of countries to change it. The
 * component's own state is whether the sheet is open; the selection belongs to the parent. A
 * chosen row goes out through `onChange`, and the new code appears once the parent passes it back
 * as `selectedValue`.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { ApiList } from '@/core/connection/ApiList';
import type { CountryRow } from '@/core/records/countries';
import { actuatedNormalize } from '@/core/text/AppUtils';

import { OptionSheet } from '../overlay/OptionSheet';
import { Icon } from '../picture/Icon';
import { ImageAssets } from '../picture/ImageAssets';
import { PressArea } from '../press/PressArea';
import { Colors } from '../theme/Colors';

interface DropDownSelectTextProps {
  data?: CountryRow[];
  /** The selected dialling code, without the plus sign. */
  selectedValue?: string;
  /**
   * Both values come from the same row, so the parent can update the code and the digits together.
   */
  onChange?: (code: CountryRow['std_code'], digits: CountryRow['mobile_digit']) => void;
  /** Uses black text, for a light background. */
  edit?: boolean;
}

/** The dialling code before a phone number. A press opens the list of countries. */
export function DropDownSelectText({
  data = [],
  selectedValue = '',
  onChange = () => undefined,
  edit = false,
}: DropDownSelectTextProps) {
  // Choosing a country doesn't reset this here. The sheet closes when `OptionSheet` calls
  // `onClose`.
  const [open, setOpen] = useState(false);
  const color = edit ? Colors.BLACK : Colors.White_Opacity_78;
  // A row's id joins the country code and the dialling code, because countries can share a
  // dialling code, as with +1.
  return (
    <PressArea
      label={`Country code +${selectedValue}`}
      onPress={() => setOpen(true)}
      style={styles.closed}
    >
      <Text style={[styles.code, { color }]}>+ {selectedValue}</Text>
      <Icon source={ImageAssets.dropdownWhite} size={8} color={color} />
      <OptionSheet
        open={open}
        title="Choose a Country"
        options={data}
        rowOf={({ country_code, country_name, country_image, std_code }) => ({
          id: `${country_code} ${std_code}`,
          name: country_name ?? '',
          note: `+${std_code}`,
          picture: ApiList.FLAG_BASE_URL + country_image,
        })}
        onPress={({ std_code, mobile_digit }) => onChange(std_code, mobile_digit)}
        onClose={() => setOpen(false)}
      />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  closed: {
    minWidth: 80,
    minHeight: 44,
    paddingHorizontal: 12,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
  },
  code: { fontFamily: 'RobotoLight', fontSize: actuatedNormalize(14), textAlign: 'center' },
});

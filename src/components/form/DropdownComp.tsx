import { type ComponentProps, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { type Id, isSame } from '@/core/records/shape';

import { OptionSheet } from '../overlay/OptionSheet';
import { Icon } from '../picture/Icon';
import { Pictures } from '../picture/ImageAssets';
import { PressArea } from '../press/PressArea';
import { CommonStyle } from '../theme/CommonStyle';
import { moderateScale } from '../theme/ScreenSizing';
import { fieldBox, formLook } from './formLook';

interface DropdownCompProps<Option> extends Pick<
  ComponentProps<typeof OptionSheet<Option>>,
  'rowOf' | 'searchable'
> {
  /** Stands above the field. */
  label: string;
  /** Shown while nothing is chosen, and above the options. */
  title: string;
  options: readonly Option[];
  /** The id of the chosen option; any other leaves none chosen. */
  value: Id;
  onChange: (option: Option) => void;
  /** For a light ground instead of the dark background picture. */
  light?: boolean;
}

/** A field that offers many options in a sheet, of which one can be chosen. */
export function DropdownComp<Option>(props: DropdownCompProps<Option>) {
  const { label, title, options, rowOf, value, onChange, searchable, light = false } = props;
  const [open, setOpen] = useState(false);
  const look = formLook(light);
  const chosen = options.find((option) => isSame(rowOf(option).id, value));
  const name = chosen && rowOf(chosen).name;

  return (
    <View style={styles.field}>
      <Text style={[CommonStyle.fontRegular14, { color: look.text }]}>{label}</Text>
      <PressArea
        label={`${label}: ${name ?? 'none chosen'}`}
        onPress={() => setOpen(true)}
        style={[fieldBox, { backgroundColor: look.ground, borderColor: look.edge }]}
      >
        <Text
          style={[CommonStyle.fontRegular15, styles.name, { color: name ? look.text : look.hint }]}
        >
          {name ?? title}
        </Text>
        <Icon source={Pictures.dropdown} size={12} color={look.icon} />
      </PressArea>
      <OptionSheet
        open={open}
        title={title}
        options={options}
        rowOf={rowOf}
        chosen={[value]}
        onPress={onChange}
        onClose={() => setOpen(false)}
        searchable={searchable}
        height={0.6}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: moderateScale(8) },
  name: { flex: 1 },
});

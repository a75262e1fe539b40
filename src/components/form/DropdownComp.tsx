import { useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';

import { type Id, isSame } from '@/core/records/shape';

import { type OptionRow, OptionSheet } from '../overlay/OptionSheet';
import { Glyph } from '../picture/Glyph';
import { Icon } from '../picture/Icon';
import { ImageAssets } from '../picture/ImageAssets';
import { PressArea } from '../press/PressArea';
import { CommonStyle } from '../theme/CommonStyle';
import { moderateScale } from '../theme/ScreenSizing';
import { fieldBox, formLook } from './formLook';

/** An option as the sheet shows it. */
export interface DropdownRow extends OptionRow {
  /** Shown in the field instead of the name. */
  short?: string;
}

interface DropdownCompProps<Option> {
  /** Shown above the field, unless it is the same text as the title. */
  label: string;
  /** The placeholder of the field, and the title of the sheet. */
  title: string;
  /** null until the options have loaded. */
  options: readonly Option[] | null;
  rowOf: (option: Option) => DropdownRow;
  /** The id of the selected option. With any other value, none is selected. */
  value: Id;
  onChange: (option: Option) => void;
  /** The options could not be loaded. */
  failed?: boolean;
  /** Loads the options again after a failure. */
  onRetry?: () => unknown;
  searchable?: boolean;
  /** For a light background instead of the dark picture. */
  light?: boolean;
}

/** A field that opens a sheet with many options, of which one can be selected. */
export function DropdownComp<Option>(props: DropdownCompProps<Option>) {
  const { label, title, options, rowOf, value, onChange, searchable, light = false } = props;
  const { failed = false, onRetry } = props;
  const [open, setOpen] = useState(false);
  const look = formLook(light);
  const isWaiting = options === null && !failed;
  const isEmpty = !isWaiting && !options?.length;
  const chosen = options?.map(rowOf).find(({ id }) => isSame(id, value));

  let text = chosen?.short || chosen?.name;
  if (isWaiting) text = 'Loading …';
  if (isEmpty) text = failed ? 'Not loaded. Try again' : 'Nothing to choose from. Try again';

  // While it is waiting, the button isn't disabled, as it would lose the focus of a keyboard.
  const press = () => {
    if (isEmpty) onRetry?.();
    else if (!isWaiting) setOpen(true);
  };

  return (
    <View style={styles.field}>
      {label !== title && (
        <Text
          style={[
            light ? CommonStyle.fontRegular14 : CommonStyle.fontMedium15,
            { color: look.text },
          ]}
        >
          {label}
        </Text>
      )}
      <PressArea
        label={`${label}: ${text ?? 'none chosen'}`}
        onPress={press}
        style={[fieldBox, { backgroundColor: look.ground, borderColor: look.edge }]}
      >
        <Text
          style={[
            CommonStyle.fontRegular15,
            styles.name,
            { color: chosen ? look.text : look.hint },
          ]}
        >
          {text ?? title}
        </Text>
        {isWaiting && <ActivityIndicator size="small" color={look.icon} />}
        {isEmpty && <Glyph name="refresh" size={14} color={look.icon} />}
        {!isWaiting && !isEmpty && (
          <Icon source={ImageAssets.dropdownWhite} size={12} color={look.icon} />
        )}
      </PressArea>
      <OptionSheet
        open={open}
        // A star marks the field as required. The sheet needs none.
        title={title.replace(/ \*$/, '')}
        options={options ?? []}
        rowOf={rowOf}
        chosen={value}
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

import { type ReactNode, type Ref, useState } from 'react';
import {
  StyleSheet,
  Text,
  TextInput,
  type TextInputInstance,
  type TextInputProps,
  View,
} from 'react-native';

import { textSize } from '@/platform/screen/window';

import { Icon } from '../picture/Icon';
import { Pictures, type PictureSource } from '../picture/ImageAssets';
import { PressArea } from '../press/PressArea';
import { CommonStyle } from '../theme/CommonStyle';
import { cursorIn } from '../theme/cursor';
import { moderateScale } from '../theme/ScreenSizing';
import { Fault, faultColor, useSaidFault } from './Fault';
import { fieldBox, formLook } from './formLook';
import { taken } from './taken';
import { typed } from './typed';

/** Filters for `FilteredField`. Each returns the part of a text that the field accepts. */
export const keep = {
  all: (text: string) => text,
  withoutSpaces: (text: string) => text.replace(/\s/g, ''),
  digits: (text: string) => text.replace(/\D/g, ''),
  letters: (text: string) => text.replace(/[^a-z.\s]/gi, ''),
};

interface FilteredFieldProps extends Pick<
  TextInputProps,
  | 'value'
  | 'maxLength'
  | 'keyboardType'
  | 'returnKeyType'
  | 'onSubmitEditing'
  | 'submitBehavior'
  | 'autoComplete'
  | 'autoFocus'
  | 'autoCapitalize'
  | 'editable'
  | 'multiline'
  | 'onFocus'
  | 'onBlur'
> {
  placeholder: string;
  /** Shown above the field. Without it the placeholder tells what to type; large texts move that above too. */
  label?: string;
  /** Called with the filtered text. */
  onChangeText: (text: string) => void;
  filter?: (text: string) => string;
  icon?: PictureSource;
  /** Makes the field several lines high, for a long text. */
  tall?: boolean;
  /** Hides the text like a password, with a button that shows it. */
  secret?: boolean;
  ref?: Ref<TextInputInstance>;
  fault?: string;
  /** Shown before the text, such as a dialling code. */
  before?: ReactNode;
  /** Shown at the end, such as a button. */
  after?: ReactNode;
  /** For a light background instead of the dark picture. */
  light?: boolean;
}

/** A text field that accepts only certain characters, such as digits. */
export function FilteredField({
  placeholder,
  label,
  onChangeText,
  filter = keep.withoutSpaces,
  icon,
  tall = false,
  secret = false,
  before,
  after,
  fault,
  light = false,
  maxLength,
  ...field
}: FilteredFieldProps) {
  const look = formLook(light);
  const [masked, setMasked] = useState(secret);
  const [focused, setFocused] = useState(false);
  const { id, said } = useSaidFault(fault);
  const caption = label ?? (hasRoom ? undefined : placeholder);
  return (
    <View style={styles.field}>
      {caption !== undefined && (
        <Text style={[CommonStyle.fontMedium15, { color: look.text }]}>{caption}</Text>
      )}
      <View
        style={[
          fieldBox,
          field.multiline && styles.high,
          tall && styles.tall,
          { backgroundColor: look.ground, borderColor: focused ? look.focusedEdge : look.edge },
          fault && { borderColor: faultColor(!light) },
        ]}
      >
        {icon !== undefined && hasRoom && <Icon source={icon} size={18} color={look.icon} />}
        {before}
        <TextInput
          autoCapitalize="none"
          autoCorrect={false}
          {...field}
          {...said}
          aria-label={label ?? placeholder}
          placeholder={caption === placeholder ? undefined : placeholder}
          placeholderTextColor={look.hint}
          {...cursorIn(look.icon)}
          secureTextEntry={masked}
          onChangeText={(text) => {
            const filtered = filter(typed(text, field.keyboardType));
            onChangeText(taken(filtered, field.value, maxLength));
          }}
          onFocus={(event) => {
            setFocused(true);
            field.onFocus?.(event);
          }}
          onBlur={(event) => {
            setFocused(false);
            field.onBlur?.(event);
          }}
          style={[
            CommonStyle.fontRegular15,
            { color: look.text },
            styles.text,
            field.multiline && styles.lines,
          ]}
        />
        {secret && (
          <PressArea
            label={masked ? 'Show password' : 'Hide password'}
            onPress={() => setMasked(!masked)}
            style={styles.toggle}
          >
            <Icon source={masked ? Pictures.closedEye : Pictures.eye} size={18} color={look.icon} />
          </PressArea>
        )}
        {after}
        {field.multiline && !light && (
          <View style={styles.corner}>
            <Icon source={Pictures.slash} size={12} color={look.hint} />
          </View>
        )}
      </View>
      <Fault dark={!light} id={id} text={fault} />
    </View>
  );
}

/** Whether the icon and a whole placeholder fit into the field. Large texts need more width. */
const hasRoom = textSize < 1.5;

const styles = StyleSheet.create({
  field: { gap: moderateScale(6) },
  high: {
    minHeight: moderateScale(100),
    alignItems: 'flex-start',
    paddingVertical: moderateScale(15),
  },
  tall: { minHeight: moderateScale(230) },
  lines: { textAlignVertical: 'top' },
  text: {
    flex: 1,
    minWidth: 0,
    alignSelf: 'stretch',
    paddingVertical: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  corner: { position: 'absolute', right: 4, bottom: 4, pointerEvents: 'none' },
  toggle: { padding: moderateScale(12), marginRight: moderateScale(-12) },
});

/*
 * Draws a controlled text field with an optional label, icon and error message. Each change goes
 * through `typed`, which depends on the keyboard type, then through `taken`, which compares it
 * with the present `value`, before the parent hears of it.
 */
import type { Ref } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  type TextInputInstance,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { Icon } from '../picture/Icon';
import type { PictureSource } from '../picture/ImageAssets';
import { Colors } from '../theme/Colors';
import { CommonStyle } from '../theme/CommonStyle';
import { moderateScale, moderateScaleVertical } from '../theme/ScreenSizing';
import { Fault, faultColor, useSaidFault } from './Fault';
import { taken } from './taken';
import { typed } from './typed';

interface TextInputCompProps extends Pick<
  TextInputProps,
  | 'placeholder'
  | 'placeholderTextColor'
  | 'value'
  | 'maxLength'
  | 'keyboardType'
  | 'returnKeyType'
  | 'onSubmitEditing'
  | 'submitBehavior'
  | 'autoCorrect'
  | 'autoComplete'
  | 'autoCapitalize'
  | 'autoFocus'
  | 'editable'
> {
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  onChangeTxt?: (text: string) => void;
  multiLine?: boolean;
  /**
   * Stays among the remaining props, so it reaches the TextInput itself and not the outer view.
   */
  ref?: Ref<TextInputInstance>;
  /**
   * An undefined or empty text leaves the normal border.
   */
  fault?: string;
  /** An icon inside the field, on the left. */
  leftImg?: PictureSource;
  textInputStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A text field for a light background, with its label above. */
export function TextInputComp({
  label = '',
  labelStyle,
  onChangeTxt,
  maxLength,
  multiLine = false,
  returnKeyType = 'next',
  autoCorrect = false,
  placeholderTextColor = Colors.PhotoBorderColor,
  fault,
  leftImg,
  textInputStyle,
  containerStyle,
  ...field
}: TextInputCompProps) {
  const { id, said } = useSaidFault(fault);
  // `maxLength` isn't passed to the TextInput, which would cut a pasted text before `taken` sees
  // it. With a limit of 10 and 10 letters present, an 11th is dropped, but 15 pasted into an empty
  // field arrive whole, so the parent has to check the length. This needs `value`: without it, the
  // old text counts as empty. The order of the styles matters too, since later ones win.
  return (
    <View style={[styles.container, containerStyle]}>
      {label !== '' && <Text style={[styles.label, labelStyle]}>{label}</Text>}
      <View>
        <TextInput
          {...field}
          {...said}
          aria-label={label || field.placeholder}
          placeholderTextColor={placeholderTextColor}
          multiline={multiLine}
          returnKeyType={returnKeyType}
          autoCorrect={autoCorrect}
          onChangeText={(text) =>
            onChangeTxt?.(taken(typed(text, field.keyboardType), field.value, maxLength))
          }
          style={[
            styles.field,
            multiLine && styles.lines,
            leftImg !== undefined && styles.besideIcon,
            fault && styles.faulty,
            textInputStyle,
          ]}
        />
        {leftImg !== undefined && (
          <View style={styles.icon}>
            <Icon source={leftImg} size={13} color={Colors.GREY4A4A} />
          </View>
        )}
      </View>
      <Fault id={id} text={fault} />
    </View>
  );
}

/**
 * The icon's `top` centres it within the field's `minHeight` of 44, so both numbers must change
 * together; in a taller field it stays at the first line. Without `pointerEvents: 'none'`, a press
 * on the icon wouldn't focus the field.
 */
const styles = StyleSheet.create({
  container: { gap: moderateScale(5), marginVertical: moderateScaleVertical(5) },
  label: CommonStyle.fontRegular12,
  field: {
    ...CommonStyle.fontRegular14,
    minHeight: 44,
    paddingHorizontal: moderateScale(12),
    paddingVertical: 0,
    borderWidth: 1,
    borderColor: Colors.GREY9898,
    borderRadius: moderateScale(8),
    outlineColor: Colors.RED,
  },
  lines: { paddingVertical: moderateScale(10), textAlignVertical: 'top' },
  besideIcon: { paddingLeft: moderateScale(35) },
  faulty: { borderColor: faultColor(false) },
  icon: {
    position: 'absolute',
    top: (44 - moderateScale(13)) / 2,
    left: moderateScale(13),
    pointerEvents: 'none',
  },
});

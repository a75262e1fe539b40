import type { Ref } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  type TextInputInstance,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';

import { Colors } from '../theme/Colors';
import { CommonStyle } from '../theme/CommonStyle';
import { textScale } from '../theme/ScreenSizing';
import { taken } from './taken';

interface GrowingFieldProps extends Omit<TextInputProps, 'style' | 'multiline'> {
  ref?: Ref<TextInputInstance>;
  value: string;
  /** Set the minimum and maximum height here. Beyond the maximum, the text scrolls. */
  style?: StyleProp<ViewStyle>;
}

/** A text field without a frame. Its height grows with the text. */
export const GrowingField = ({
  value,
  maxLength,
  onChangeText,
  style,
  ...field
}: GrowingFieldProps) => (
  <View style={style}>
    {/* An invisible copy of the text gives the field its height, as fields don't grow by themselves in a browser. */}
    <Text aria-hidden importantForAccessibility="no" style={[styles.letters, styles.measure]}>
      {value}{' '}
    </Text>
    <TextInput
      multiline
      placeholderTextColor={Colors.HintText}
      value={value}
      onChangeText={(text) => onChangeText?.(taken(text, value, maxLength))}
      {...field}
      style={[styles.letters, styles.input]}
    />
  </View>
);

const styles = StyleSheet.create({
  letters: {
    ...CommonStyle.fontRegular14,
    lineHeight: textScale(20),
    paddingHorizontal: 0,
    paddingVertical: 10,
  },
  measure: { opacity: 0 },
  input: {
    ...StyleSheet.absoluteFill,
    textAlignVertical: 'top',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});

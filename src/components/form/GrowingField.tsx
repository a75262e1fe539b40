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
  /** Holds the least and the greatest height; beyond it, the text scrolls. */
  style?: StyleProp<ViewStyle>;
}

/** A field without a frame that grows with its text. */
export const GrowingField = ({
  value,
  maxLength,
  onChangeText,
  style,
  ...field
}: GrowingFieldProps) => (
  <View style={style}>
    {/* Gives the field its height: a browser's field doesn't grow by itself. */}
    <Text aria-hidden importantForAccessibility="no" style={[styles.letters, styles.measure]}>
      {value}{' '}
    </Text>
    <TextInput
      multiline
      placeholderTextColor={Colors.GREY8080}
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

import type { Ref } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  type TextInputInstance,
  View,
  type ViewStyle,
} from 'react-native';

import { Colors } from './Colors';
import { CommonStyle } from './CommonStyle';
import { moderateScale, width } from './ScreenSizing';

interface OtpComponentProps {
  value?: string;
  /** Called with the whole code at every change. */
  onChangeText?: (code: string) => void;
  onSubmitEditing?: () => void;
  length?: number;
  containerStyle?: StyleProp<ViewStyle>;
  ref?: Ref<TextInputInstance>;
}

/**
 * A code in separate cells, which all look alike whichever takes the next digit. One unseen field over
 * them takes typing, pasting and codes from messages.
 */
export function OtpComponent({
  value = '',
  onChangeText,
  onSubmitEditing,
  length = 6,
  containerStyle,
  ref,
}: OtpComponentProps) {
  return (
    <View style={[styles.row, containerStyle]}>
      {Array.from({ length }, (_, place) => (
        <View key={place} aria-hidden style={styles.cell}>
          <Text style={CommonStyle.fontRegular16White}>{value[place] ?? ''}</Text>
        </View>
      ))}
      <TextInput
        ref={ref}
        aria-label={`${length} digit code`}
        value={value}
        onChangeText={(text) => onChangeText?.(text.replace(/\D/g, '').slice(0, length))}
        onSubmitEditing={onSubmitEditing}
        inputMode="numeric"
        autoComplete="one-time-code"
        caretHidden
        style={styles.field}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 15,
    marginTop: moderateScale(15),
  },
  cell: {
    flex: 1,
    maxWidth: width / 8.2,
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: moderateScale(8),
    backgroundColor: Colors.White_Opacity_8,
  },
  field: {
    ...StyleSheet.absoluteFill,
    // A field that is quite transparent takes no touches on some phones.
    opacity: 0.011,
    fontSize: 16,
    // The digits lie on one another, so that a tap on any cell leads behind the last of them.
    letterSpacing: -9,
  },
});

import { type Ref, useRef, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  type TextInputInstance,
  View,
  type ViewStyle,
} from 'react-native';

import { plainNumber } from '@/core/text/plainNumber';

import { Colors } from '../theme/Colors';
import { CommonStyle } from '../theme/CommonStyle';
import { moderateScale, width } from '../theme/ScreenSizing';
import { Fault, faultColor, useSaidFault } from './Fault';
import { formLook } from './formLook';

interface OtpComponentProps {
  value?: string;
  /** Called with the whole code after each change. */
  onChangeText?: (code: string) => void;
  onSubmitEditing?: () => void;
  length?: number;
  containerStyle?: StyleProp<ViewStyle>;
  ref?: Ref<TextInputInstance>;
  fault?: string;
  autoFocus?: boolean;
  /** For a light background instead of the dark picture. */
  light?: boolean;
}

/**
 * A field for a code, with a cell for each digit. An invisible text field covers the cells, so that the
 * code can also be pasted or filled in from a message.
 */
export function OtpComponent({
  value = '',
  onChangeText,
  onSubmitEditing,
  length = 6,
  containerStyle,
  ref,
  fault,
  autoFocus,
  light = false,
}: OtpComponentProps) {
  const look = formLook(light);
  const [typing, setTyping] = useState(false);
  const { id, said } = useSaidFault(fault);
  const next = Math.min(value.length, length - 1);
  /** The field has got the focus with a complete code, which the next digit replaces. */
  const startsAnew = useRef(false);
  const change = (text: string) => {
    const digits = plainNumber(text).replace(/\D/g, '');
    const isAdded = digits.length > length && digits.startsWith(value);
    const code = startsAnew.current && isAdded ? digits.slice(value.length) : digits;
    startsAnew.current = false;
    onChangeText?.(code.slice(0, length));
  };
  return (
    <View style={[styles.code, containerStyle]}>
      <View style={styles.row}>
        {Array.from({ length }, (_, place) => (
          <View
            key={place}
            aria-hidden
            style={[
              styles.cell,
              light ? { borderColor: look.edge } : styles.filled,
              fault && { borderColor: faultColor(!light) },
              typing && place === next && { borderColor: look.text },
            ]}
          >
            <Text style={[CommonStyle.fontRegular16, { color: look.text }]}>
              {value[place] ?? ''}
            </Text>
          </View>
        ))}
        <TextInput
          ref={ref}
          aria-label={`${length} digit code`}
          value={value}
          onChangeText={change}
          onSubmitEditing={onSubmitEditing}
          inputMode="numeric"
          autoComplete="one-time-code"
          caretHidden
          autoFocus={autoFocus}
          {...said}
          onFocus={() => {
            startsAnew.current = value.length === length;
            setTyping(true);
          }}
          onBlur={() => setTyping(false)}
          style={styles.field}
        />
      </View>
      <Fault dark={!light} id={id} text={fault} />
    </View>
  );
}

const styles = StyleSheet.create({
  code: { gap: moderateScale(10), marginTop: moderateScale(15) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 15,
  },
  cell: {
    flex: 1,
    maxWidth: width / 8.2,
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: moderateScale(8),
    borderWidth: 1,
  },
  filled: { borderColor: 'transparent', backgroundColor: Colors.White_Opacity_8 },
  field: {
    ...StyleSheet.absoluteFill,
    // Not 0, because a fully transparent field ignores touches on some phones.
    opacity: 0.011,
    fontSize: 16,
    // The invisible digits overlap, so that a tap on any cell puts the cursor behind the last digit.
    letterSpacing: -9,
  },
});

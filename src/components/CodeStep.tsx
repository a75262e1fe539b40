/*
 * Joins the code's input cells, the caller's send button and a line that either counts down or
 * offers a new code. It holds no state: the code and the countdown come from the caller, and
 * typing, submitting and asking for a new code go back through callbacks. Each new value of the
 * countdown decides afresh which form the last line takes.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Colors } from './Colors';
import { CommonStyle } from './CommonStyle';
import { OtpComponent } from './OtpComponent';
import { PressArea } from './PressArea';
import { moderateScale } from './ScreenSizing';
import type { Countdown } from './useCountdown';

/**
 * These three pass through untouched to OtpComponent, in the rest props called field.
 */
interface CodeStepProps extends Pick<
  ComponentProps<typeof OtpComponent>,
  'fault' | 'ref' | 'autoFocus'
> {
  code: string;
  onChangeCode: (code: string) => void;
  countdown: Countdown;
  /**
   * Can be called only once the countdown has run out. Starting the next one is left to the
   * caller, as nothing here does it.
   */
  onResend: () => void;
  /** The keyboard's return key. */
  onSubmit?: () => void;
  /** The button that sends the code; it stands between the cells and the line about a new one. */
  children?: ReactNode;
}

/**
 * 5 becomes "05"; a count of three digits stays whole, so 6000 seconds read "100:00".
 */
const twoDigits = (count: number) => String(count).padStart(2, '0');

/** An e-mailed code and the way to a new one, on a dark ground. */
export function CodeStep({
  code,
  onChangeCode,
  countdown,
  onResend,
  onSubmit,
  children,
  ...field
}: CodeStepProps) {
  // Seconds until a new code may be asked for: 75 is shown as "01:15", and 0 or less brings the
  // button.
  const { left } = countdown;
  return (
    <View>
      <OtpComponent
        {...field}
        value={code}
        onChangeText={onChangeCode}
        onSubmitEditing={onSubmit}
      />
      <View style={styles.action}>{children}</View>
      <View style={styles.resend}>
        <Text style={CommonStyle.fontRegular13White}>Didn't receive code?</Text>
        {left > 0 ? (
          <Text style={[CommonStyle.fontRegular13White, styles.countdown]}>
            Resend in {twoDigits(Math.floor(left / 60))}:{twoDigits(left % 60)}
          </Text>
        ) : (
          <PressArea onPress={onResend}>
            <Text style={[CommonStyle.fontMedium14White, styles.link]}>Resend OTP</Text>
          </PressArea>
        )}
      </View>
    </View>
  );
}

/**
 * Digits of equal width keep the centred countdown from shifting sideways as it ticks.
 */
const styles = StyleSheet.create({
  action: { marginTop: moderateScale(14) },
  resend: { alignItems: 'center', gap: moderateScale(8), marginTop: moderateScale(20) },
  countdown: { color: Colors.White_Opacity_78, fontVariant: ['tabular-nums'] },
  link: { textDecorationLine: 'underline' },
});

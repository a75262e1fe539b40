import { StyleSheet, Text, View } from 'react-native';

import { PressArea } from '../press/PressArea';
import { clockText } from '../text/playingTime';
import type { Countdown } from '../text/useCountdown';
import { CommonStyle } from '../theme/CommonStyle';
import { moderateScale } from '../theme/ScreenSizing';
import { formLook } from './formLook';

interface ResendCodeProps {
  countdown: Countdown;
  onResend: () => void;
  /** For a light background instead of the dark picture. */
  light?: boolean;
}

/** A link that sends a new code. Until the countdown has ended, it shows the remaining time instead. */
export function ResendCode({ countdown, onResend, light = false }: ResendCodeProps) {
  const { left } = countdown;
  const { text, hint } = formLook(light);
  return (
    <View style={styles.resend}>
      <Text style={[CommonStyle.fontRegular13, { color: text }]}>Didn't receive code?</Text>
      {left > 0 ? (
        <Text style={[CommonStyle.fontRegular13, styles.countdown, { color: hint }]}>
          Resend in {clockText(left)}
        </Text>
      ) : (
        <PressArea onPress={onResend}>
          <Text style={[CommonStyle.fontMedium14, styles.link, { color: text }]}>Resend OTP</Text>
        </PressArea>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  resend: { alignItems: 'center', gap: moderateScale(8), marginTop: moderateScale(20) },
  countdown: { fontVariant: ['tabular-nums'] },
  link: { textDecorationLine: 'underline' },
});

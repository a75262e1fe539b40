/*
 * Shows a sign, an alert text and up to two buttons, each only if its handler is given. `Boundary`
 * renders it in place of content that threw an error. Presses go through `WhiteButton`, which
 * hides the keyboard before it calls the handler.
 */
import { StyleSheet, View } from 'react-native';

import { WhiteButton } from '../press/WhiteButton';
import { LiveText } from '../text/LiveText';
import { CommonStyle } from '../theme/CommonStyle';
import { GradientWrapper } from '../theme/GradientWrapper';
import { edges } from '../theme/safeArea';
import { moderateScale } from '../theme/ScreenSizing';
import { RingedSign } from './RingedSign';

interface MessagePageProps {
  text: string;
  /**
   * From `Boundary`, this clears `failed` and renders the content again. If that throws once more,
   * this page returns.
   */
  onRetry?: () => void;
  onBack?: () => void;
}

/** Replaces a page that can't be shown by a message, with buttons to try again or go back. */
export const MessagePage = ({ text, onRetry, onBack }: MessagePageProps) => (
  <GradientWrapper>
    <View style={styles.page}>
      <RingedSign name="exclamation" dark />
      <LiveText role="alert" style={[CommonStyle.fontRegular15White, styles.text]}>
        {text}
      </LiveText>
      {onRetry && <WhiteButton title="Try again" onPress={onRetry} />}
      {onBack && <WhiteButton title="Back" outlined onPress={onBack} />}
    </View>
  </GradientWrapper>
);

/**
 * Gaps and margins add up: before scaling, the text is 12 + 8 = 20 below the sign.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'center',
    gap: moderateScale(12),
    paddingBottom: edges.bottom,
    paddingHorizontal: moderateScale(24),
  },
  text: { marginTop: moderateScale(8), textAlign: 'center' },
});

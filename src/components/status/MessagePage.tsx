import { StyleSheet, Text, View } from 'react-native';

import { PressArea } from '../press/PressArea';
import { Colors } from '../theme/Colors';
import { CommonStyle } from '../theme/CommonStyle';
import { moderateScale } from '../theme/ScreenSizing';

interface MessagePageProps {
  text: string;
  onRetry?: () => void;
  onBack?: () => void;
}

/** Replaces a page that can't be shown by a message, with buttons to try again or go back. */
export const MessagePage = ({ text, onRetry, onBack }: MessagePageProps) => (
  <View style={styles.page}>
    <Text role="alert" style={[CommonStyle.fontRegular14White, styles.text]}>
      {text}
    </Text>
    {onRetry && <Way name="Try again" onPress={onRetry} />}
    {onBack && <Way name="Back" onPress={onBack} />}
  </View>
);

const Way = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <PressArea onPress={onPress} style={styles.button}>
    <Text style={CommonStyle.fontMedium14White}>{name}</Text>
  </PressArea>
);

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(12),
    padding: moderateScale(24),
    backgroundColor: Colors.GRADIENT_COLOR2,
  },
  text: { textAlign: 'center' },
  button: {
    minWidth: moderateScale(120),
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: moderateScale(24),
    borderRadius: 22,
    backgroundColor: Colors.White_Opacity_10,
  },
});

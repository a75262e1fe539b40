/*
 * Shows a short message beside a button, and leaves the action itself to the caller.
 */
import { StyleSheet, Text, View } from 'react-native';

import { SmallButton } from '@/components/press/SmallButton';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

interface NoticeProps {
  text: string;
  action: string;
  /**
   * The result is dropped, so an asynchronous action has to handle its own failure.
   */
  onPress: () => unknown;
}

/** A message about something that still has to be done, with a button that does it. */
export const Notice = ({ text, action, onPress }: NoticeProps) => (
  <View style={styles.notice}>
    <Text style={[CommonStyle.fontRegular13Grey, styles.text]}>{text}</Text>
    <SmallButton title={action} label={action} onPress={() => void onPress()} />
  </View>
);

/**
 * The text asks for a width of 150 and then grows; if the button doesn't fit beside that, it wraps
 * below.
 */
const styles = StyleSheet.create({
  notice: {
    ...inRow(12),
    flexWrap: 'wrap',
    padding: moderateScale(12),
    borderRadius: moderateScale(10),
    backgroundColor: Colors.Light_Gray,
  },
  text: { flexGrow: 1, flexShrink: 1, flexBasis: 150 },
});

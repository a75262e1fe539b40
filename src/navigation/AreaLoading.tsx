import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';

import { Colors } from '@/components/Colors';
import { CommonStyle } from '@/components/CommonStyle';
import { PressArea } from '@/components/PressArea';
import { moderateScale } from '@/components/ScreenSizing';

/** Shown for the moment in which an area's screens are fetched. */
export function AreaLoading({ failed, onRetry }: { failed: boolean; onRetry: () => void }) {
  return (
    <View style={styles.page}>
      {failed ? (
        <PressArea onPress={onRetry} style={styles.retry}>
          <Text style={CommonStyle.fontRegular14White}>Please check your internet connection</Text>
          <Text style={CommonStyle.fontMedium14White}>Try again</Text>
        </PressArea>
      ) : (
        <ActivityIndicator color={Colors.Common_White} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.GRADIENT_COLOR2,
  },
  retry: { alignItems: 'center', gap: moderateScale(10), padding: moderateScale(20) },
});

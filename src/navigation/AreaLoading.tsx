import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Colors } from '@/components/Colors';
import { MessagePage } from '@/components/MessagePage';

import { goBack } from './open';

/** Shown for the moment in which an area's screens are fetched. */
export function AreaLoading({ failed, onRetry }: { failed: boolean; onRetry: () => void }) {
  if (failed) {
    const text = 'Please check your internet connection';
    return <MessagePage text={text} onRetry={onRetry} onBack={goBack} />;
  }
  return (
    <View style={styles.page}>
      <ActivityIndicator color={Colors.Common_White} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: Colors.GRADIENT_COLOR2 },
});

import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Page } from '@/components/page/Page';
import { Failure } from '@/components/status/Failure';
import { Colors } from '@/components/theme/Colors';
import { CHECK_CONNECTION } from '@/core/connection/sending';

/** After how many ms a failed download starts again by itself. */
const TRIES_AGAIN = 5000;

/** Shown while the code of an area is downloaded. */
export function AreaLoading({ failed, onRetry }: { failed: boolean; onRetry: () => void }) {
  useEffect(() => {
    if (!failed) return undefined;
    const timer = setTimeout(onRetry, TRIES_AGAIN);
    return () => clearTimeout(timer);
  }, [failed, onRetry]);

  if (failed) {
    return (
      <Page title="No connection">
        <Failure text={CHECK_CONNECTION} onRetry={onRetry} />
      </Page>
    );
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

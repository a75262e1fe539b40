import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { drawToastsWith } from '@/core/device/toast';

import { Colors } from '../theme/Colors';
import { CommonStyle } from '../theme/CommonStyle';
import { edges } from '../theme/safeArea';
import { moderateScale } from '../theme/ScreenSizing';

const SHOWN_FOR = 2500;

/** The latest toast, above everything else, on platforms that have none of their own. */
export function ToastLayer() {
  const [toast, setToast] = useState<{ text: string }>();

  useEffect(() => {
    drawToastsWith((text) => setToast(text ? { text } : undefined));
    return () => drawToastsWith(() => undefined);
  }, []);
  useEffect(() => {
    // The next one may have come by then.
    const end = () => setToast((now) => (now === toast ? undefined : now));
    const timer = setTimeout(end, SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [toast]);

  return (
    <View aria-live="polite" style={styles.layer}>
      {toast && (
        <View style={styles.toast}>
          <Text role="status" style={[CommonStyle.fontRegular13White, styles.text]}>
            {toast.text}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Over the title of a page, clear of its main button. Presses go through to what else its header has there.
  layer: {
    position: 'absolute',
    top: edges.top + moderateScale(8),
    right: moderateScale(52),
    left: moderateScale(44),
    pointerEvents: 'none',
  },
  // Covers the title altogether: half a word beside it would look like a fault.
  toast: {
    minHeight: moderateScale(42),
    justifyContent: 'center',
    borderRadius: moderateScale(21),
    paddingHorizontal: moderateScale(18),
    paddingVertical: moderateScale(8),
    backgroundColor: Colors.BLACK,
  },
  text: { textAlign: 'center' },
});

/*
 * Registers itself with `drawToastsWith` on mount and keeps at most one toast in its state. Each
 * new text replaces the one before and starts its own timer, and an empty text removes the toast
 * at once. The position comes from `useToastPlace`, so it follows the page in front.
 */
import { useEffect, useState } from 'react';
import { AccessibilityInfo, StyleSheet, Text, View } from 'react-native';

import { drawToastsWith } from '@/core/device/toast';

import { Colors } from '../theme/Colors';
import { CommonStyle } from '../theme/CommonStyle';
import { moderateScale } from '../theme/ScreenSizing';
import { useToastPlace } from './toastPlace';

/**
 * In milliseconds.
 */
const SHOWN_FOR = 2500;

/** Draws the latest toast above everything else, on platforms without their own toasts. */
export function ToastLayer() {
  // An object instead of a plain string: the same text sent twice gives a new object, so the
  // effect below runs again and the time starts over.
  const [toast, setToast] = useState<{ text: string }>();
  const place = useToastPlace();

  useEffect(() => {
    drawToastsWith((text) => {
      setToast(text ? { text } : undefined);
      // Only browsers read out a new text by themselves.
      if (text) AccessibilityInfo.announceForAccessibility(text);
    });
    // After unmounting, later texts go to an empty function instead of this component's state.
    return () => drawToastsWith(() => undefined);
  }, []);
  useEffect(() => {
    // A newer toast must stay.
    const end = () => setToast((now) => (now === toast ? undefined : now));
    // With a toast at 0 ms and another at 1000 ms, the cleanup cancels the first timer, and the
    // second toast ends at 3500 ms.
    const timer = setTimeout(end, SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [toast]);

  // The outer view stays mounted without a toast, so the live region already exists when a text
  // appears in it.
  return (
    <View aria-live="polite" style={[styles.layer, place]}>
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
  layer: { position: 'absolute', pointerEvents: 'none' },
  toast: {
    flexGrow: 1,
    minHeight: moderateScale(42),
    justifyContent: 'center',
    borderRadius: moderateScale(14),
    paddingHorizontal: moderateScale(18),
    paddingVertical: moderateScale(8),
    backgroundColor: Colors.BLACK,
  },
  text: { textAlign: 'center' },
});

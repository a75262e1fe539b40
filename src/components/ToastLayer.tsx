/*
 * Registers a function with the toast module and draws the texts it receives as a stack near the
 * lower edge. A text gets an id, joins the list in state and is removed by its own timer. The
 * layer lets touches through to what lies below.
 */
import { useEffect, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, Text, View } from 'react-native';
import { drawToastsWith } from '@/core/toast';

import { Colors } from './Colors';
import { CommonStyle } from './CommonStyle';
import { moderateScale } from './ScreenSizing';

const SHOWN_FOR = 2500;

/** The toasts of platforms that have none of their own, above everything else. */
export function ToastLayer() {
  const [toasts, setToasts] = useState<{ id: number; text: string }[]>([]);

  useEffect(() => {
    let count = 0;
    // Registered once, so it must work from `now`: `toasts` would stay the empty list of the first
    // render here.
    drawToastsWith((text) => {
      const id = ++count;
      // A text that still stands is not said twice.
      setToasts((now) => [...now.filter((shown) => shown.text !== text), { id, text }]);
      // Removal goes by id, not by text. The same text at 0 and 2000 ms gets ids 1 and 2: the
      // timer at 2500 finds no 1, and the repeat stays until 4500.
      setTimeout(() => setToasts((now) => now.filter((shown) => shown.id !== id)), SHOWN_FOR);
    });
    // Texts that come after unmounting go to a function that does nothing.
    return () => drawToastsWith(() => undefined);
  }, []);

  return (
    <KeyboardAvoidingView behavior="padding" pointerEvents="none" style={styles.window}>
      <View style={styles.layer} aria-live="polite">
        {toasts.map(({ id, text }) => (
          <View key={id} style={styles.toast}>
            <Text role="status" style={[CommonStyle.fontRegular13White, styles.text]}>
              {text}
            </Text>
          </View>
        ))}
      </View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end' },
  layer: {
    marginHorizontal: moderateScale(24),
    marginBottom: moderateScale(96),
    alignItems: 'center',
    gap: moderateScale(8),
  },
  toast: {
    backgroundColor: Colors.TAB_ACTIVE_70,
    borderRadius: moderateScale(20),
    paddingHorizontal: moderateScale(18),
    paddingVertical: moderateScale(10),
  },
  text: { textAlign: 'center' },
});

import { type ComponentProps, type ReactNode, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';

import { useFirstField } from '@/components/keyboard/useFirstField';
import { useKeyboardShown } from '@/components/keyboard/useKeyboardShown';
import { Page } from '@/components/page/Page';
import { Colors } from '@/components/theme/Colors';
import { moderateScale } from '@/components/theme/ScreenSizing';

/** The margin on both sides of texts and rows. */
export const SIDE = '7.5%';

interface SettingsPageProps extends Pick<ComponentProps<typeof Page>, 'title' | 'busy'> {
  /** Shown below the scrolling content, for example a button. Hidden while the keyboard is open. */
  footer?: ReactNode;
  children?: ReactNode;
}

/** A page of settings. Its rows have the full width of the screen. */
export function SettingsPage({ footer, children, ...page }: SettingsPageProps) {
  const content = useRef<ScrollViewInstance>(null);
  const typing = useKeyboardShown();
  useFirstField(content);
  return (
    <Page {...page}>
      <ScrollView
        ref={content}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        {children}
      </ScrollView>
      {footer && !typing && <View style={styles.footer}>{footer}</View>}
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingVertical: moderateScale(16) },
  footer: {
    paddingHorizontal: SIDE,
    paddingVertical: moderateScale(12),
    borderTopWidth: 1,
    borderTopColor: Colors.PartitionLineGreyColor,
  },
});

import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Page } from '@/components/page/Page';
import { ButtonComp } from '@/components/press/ButtonComp';
import { Colors } from '@/components/theme/Colors';
import { moderateScale } from '@/components/theme/ScreenSizing';

interface PreferenceEditorProps {
  title: string;
  onApply: () => void;
  /** The page doesn't scroll its content, so this has to be a list or a scroll view. */
  children: ReactNode;
}

/** The page on which one preference is edited. */
export const PreferenceEditor = ({ title, onApply, children }: PreferenceEditorProps) => (
  <Page title={title}>
    <View style={styles.content}>{children}</View>
    <View style={styles.footer}>
      <ButtonComp title="Apply" onPress={onApply} />
    </View>
  </Page>
);

const styles = StyleSheet.create({
  content: { flex: 1 },
  footer: {
    paddingHorizontal: moderateScale(20),
    paddingVertical: moderateScale(8),
    borderTopWidth: 1,
    borderTopColor: Colors.PartitionLineGreyColor,
  },
});

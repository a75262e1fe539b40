import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Page } from '@/components/Page';
import { moderateScale } from '@/components/ScreenSizing';

/** Free at both sides of texts and rows. */
export const SIDE = '7.5%';

interface SettingsPageProps extends Pick<ComponentProps<typeof Page>, 'title' | 'busy'> {
  /** Stays below what scrolls, such as a button. */
  footer?: ReactNode;
  children?: ReactNode;
}

/** A page of settings. Its rows reach from edge to edge. */
export const SettingsPage = ({ footer, children, ...page }: SettingsPageProps) => (
  <Page {...page}>
    <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
    {footer}
  </Page>
);

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingVertical: moderateScale(16) },
});

import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { FormPage } from '@/components/keyboard/FormPage';
import { Page } from '@/components/page/Page';
import { ButtonComp } from '@/components/press/ButtonComp';
import { edges } from '@/components/theme/safeArea';
import { moderateScale } from '@/components/theme/ScreenSizing';

interface ProfileFormProps {
  title: string;
  onSave: () => void;
  children: ReactNode;
}

/** A page with fields of the own profile, and the button that saves them at its foot. */
export const ProfileForm = ({ title, onSave, children }: ProfileFormProps) => (
  <Page title={title}>
    <FormPage contentContainerStyle={styles.page}>
      {children}
      <ButtonComp title="Save" onPress={onSave} btnContainerStyle={styles.save} />
    </FormPage>
  </Page>
);

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    gap: moderateScale(16),
    padding: moderateScale(20),
    paddingBottom: moderateScale(15) + edges.bottom,
  },
  save: { minHeight: 50, marginTop: 'auto' },
});

import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { ButtonComp } from '@/components/ButtonComp';
import { FormPage } from '@/components/FormPage';
import { edges } from '@/components/safeArea';
import { moderateScale } from '@/components/ScreenSizing';

interface ProfileFormProps {
  onSave: () => void;
  children: ReactNode;
}

/** Fields of the own profile, with the button that saves them at the foot of the page. */
export const ProfileForm = ({ onSave, children }: ProfileFormProps) => (
  <FormPage contentContainerStyle={styles.page}>
    {children}
    <ButtonComp title="Save" onPress={onSave} btnContainerStyle={styles.save} />
  </FormPage>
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

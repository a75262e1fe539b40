import type { ReactNode } from 'react';
import {
  KeyboardAvoidingView,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { platformName } from '@/platform/device';

interface FormPageProps {
  /** The form stands in the middle of what the keyboard leaves free. */
  centred?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A page that scrolls, and shows the field that is being filled in above the keyboard. */
export function FormPage({ centred = false, contentContainerStyle, children }: FormPageProps) {
  // An iPhone scrolls to the field as the keyboard comes, but not on a page that shrinks after that.
  const scrollsToField = platformName === 'ios' && !centred;
  return (
    <KeyboardAvoidingView behavior="padding" enabled={!scrollsToField} style={styles.page}>
      <ScrollView
        automaticallyAdjustKeyboardInsets={scrollsToField}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={contentContainerStyle}
      >
        {children}
      </ScrollView>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });

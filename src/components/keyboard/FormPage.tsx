import { createContext, type ReactNode, type RefObject, useRef } from 'react';
import {
  KeyboardAvoidingView,
  ScrollView,
  type ScrollViewInstance,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';

import { platformName } from '@/platform/device';

import { useFirstField } from './useFirstField';

interface FormPageProps extends Pick<ScrollViewProps, 'refreshControl'> {
  /** Centres the form in the space above the keyboard. */
  centred?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The scroll view around a form. Fields use it to scroll to an error. */
export const FormPageContext = createContext<RefObject<ScrollViewInstance | null> | null>(null);

/** A scroll view for forms. It keeps the focused field visible above the keyboard. */
export function FormPage({
  centred = false,
  refreshControl,
  contentContainerStyle,
  children,
}: FormPageProps) {
  const page = useRef<ScrollViewInstance>(null);
  useFirstField(page);
  // An iPhone scrolls to the focused field by itself, but not if the page becomes smaller for the keyboard.
  const scrollsToField = platformName === 'ios' && !centred;
  return (
    <KeyboardAvoidingView behavior="padding" enabled={!scrollsToField} style={styles.page}>
      <ScrollView
        ref={page}
        refreshControl={refreshControl}
        automaticallyAdjustKeyboardInsets={scrollsToField}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={contentContainerStyle}
      >
        <FormPageContext value={page}>{children}</FormPageContext>
      </ScrollView>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });

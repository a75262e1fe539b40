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
  /** The form stands in the middle of what the keyboard leaves free. */
  centred?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The scrolling view around a form, so that it can scroll to one of its fields. */
export const FormPageContext = createContext<RefObject<ScrollViewInstance | null> | null>(null);

/** A page that scrolls, and shows the field that is being filled in above the keyboard. */
export function FormPage({
  centred = false,
  refreshControl,
  contentContainerStyle,
  children,
}: FormPageProps) {
  const page = useRef<ScrollViewInstance>(null);
  useFirstField(page);
  // An iPhone scrolls to the field as the keyboard comes, but not on a page that shrinks after that.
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

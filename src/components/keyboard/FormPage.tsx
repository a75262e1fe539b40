import { createContext, type ReactNode, type RefObject, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, type ScrollViewProps } from 'react-native';

import { showTyping } from './showTyping';
import { useFirstField } from './useFirstField';

type FormPageProps = Pick<ScrollViewProps, 'refreshControl' | 'contentContainerStyle'> & {
  children?: ReactNode;
};

/** The scroll view around a form. Fields use it to scroll to an error. */
export const FormPageContext = createContext<RefObject<ScrollViewInstance | null> | null>(null);

/**
 * A scroll view for forms. When the page around it becomes smaller for the keyboard, it scrolls to the focused
 * field.
 */
export function FormPage({ refreshControl, contentContainerStyle, children }: FormPageProps) {
  const page = useRef<ScrollViewInstance>(null);
  useFirstField(page);
  return (
    <ScrollView
      ref={page}
      refreshControl={refreshControl}
      onLayout={() => showTyping(page.current)}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={contentContainerStyle}
    >
      <FormPageContext value={page}>{children}</FormPageContext>
    </ScrollView>
  );
}

import { type ReactNode, useRef } from 'react';
import {
  ScrollView,
  type ScrollViewInstance,
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  View,
  type ViewStyle,
} from 'react-native';

import { Colors } from './Colors';
import { CommonStyle } from './CommonStyle';
import { FormPageContext } from './FormPage';
import { Overlay, useSheetHandle } from './Overlay';
import { PressArea } from './PressArea';
import { edges } from './safeArea';
import { height as windowHeight, moderateScale } from './ScreenSizing';
import { showField } from './showField';

interface BottomSheetProps {
  children: ReactNode;
  /** Called by a swipe down, the back key, a tap beside the sheet and a press on its grab bar. */
  onClose: () => void;
  title?: string;
  /** What screen readers call a sheet without a title. */
  label?: string;
  /**
   * The part of the window that the sheet fills, such as 0.95. Without it the sheet is as high as its
   * content; one that holds a list needs it, and is then pulled down by its head alone.
   */
  height?: number;
  /** Holds a form, which scrolls where it has no room. This one too is pulled down by its head alone. */
  form?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A white sheet from the lower edge, open while it is mounted. It gives way to the keyboard. */
export function BottomSheet(props: BottomSheetProps) {
  const { children, onClose, title, label, height, form = false, style } = props;
  return (
    <Overlay
      place="sheet"
      pulledByHandle={form || height !== undefined}
      onClose={onClose}
      label={title ?? label}
    >
      <View
        style={[
          styles.sheet,
          height !== undefined && { height: windowHeight * height, paddingBottom: 0 },
          style,
        ]}
      >
        <Head title={title} onClose={onClose} />
        {form ? <SheetForm>{children}</SheetForm> : children}
      </View>
    </Overlay>
  );
}

function SheetForm({ children }: Pick<BottomSheetProps, 'children'>) {
  const page = useRef<ScrollViewInstance>(null);
  /** The keyboard has taken room. Browsers, which don't tell the field, show it themselves. */
  const showTyping = () => {
    const field = TextInput.State.currentlyFocusedInput?.();
    if (field) showField(field, page.current);
  };
  return (
    <ScrollView
      ref={page}
      keyboardShouldPersistTaps="handled"
      onLayout={showTyping}
      contentContainerStyle={styles.form}
    >
      <FormPageContext value={page}>{children}</FormPageContext>
    </ScrollView>
  );
}

function Head({ title, onClose }: Pick<BottomSheetProps, 'title' | 'onClose'>) {
  return (
    <View {...useSheetHandle()}>
      <PressArea quiet label="Close" onPress={onClose} style={styles.grab}>
        <View style={styles.bar} />
      </PressArea>
      {title !== undefined && (
        <Text role="heading" style={[CommonStyle.fontMedium16Grey, styles.title]}>
          {title}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    flexShrink: 1,
    paddingBottom: moderateScale(12) + edges.bottom,
    borderTopLeftRadius: moderateScale(24),
    borderTopRightRadius: moderateScale(24),
    backgroundColor: Colors.Common_White,
    overflow: 'hidden',
  },
  grab: { alignItems: 'center', paddingTop: moderateScale(10), paddingBottom: moderateScale(12) },
  bar: {
    width: '40%',
    maxWidth: 150,
    height: 4,
    borderRadius: 2,
    backgroundColor: Colors.GREYCCCC,
  },
  form: {
    gap: moderateScale(16),
    paddingHorizontal: moderateScale(20),
    paddingBottom: moderateScale(8),
  },
  title: {
    paddingHorizontal: moderateScale(20),
    paddingBottom: moderateScale(12),
    textAlign: 'center',
  },
});

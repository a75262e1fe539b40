import { type ReactNode, useRef, useState } from 'react';
import {
  ScrollView,
  type ScrollViewInstance,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';

import { FormPageContext } from '../keyboard/FormPage';
import { showTyping } from '../keyboard/showTyping';
import { PressArea } from '../press/PressArea';
import { Colors } from '../theme/Colors';
import { CommonStyle } from '../theme/CommonStyle';
import { edges } from '../theme/safeArea';
import { height as windowHeight, moderateScale } from '../theme/ScreenSizing';
import { useSheetHandle } from './Layer';
import { Overlay } from './Overlay';

interface BottomSheetProps {
  children: ReactNode;
  /**
   * Called by a swipe down, the back key, a tap beside the sheet, or a press on the small bar at its top.
   */
  onClose: () => void;
  title?: string;
  /** The name of a sheet without a title, for screen readers. */
  label?: string;
  /**
   * The height as a part of the window, such as 0.95. By default the sheet is as high as its content. A
   * sheet with a list needs a height; it can then only be pulled down by its top, because the list scrolls.
   */
  height?: number;
  /** For a sheet with a form. It can only be pulled down by its top too. */
  form?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A white sheet at the lower edge. It is open while it is mounted, and moves up for the keyboard. */
export function BottomSheet(props: BottomSheetProps) {
  const { children, onClose, title, label, height, form = false, style } = props;
  const [tight, setTight] = useState(false);
  return (
    <Overlay
      place="sheet"
      pulledByHandle={form || tight || height !== undefined}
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
        {height === undefined ? (
          <Content form={form} tight={tight} onTight={setTight}>
            {children}
          </Content>
        ) : (
          children
        )}
      </View>
    </Overlay>
  );
}

interface ContentProps {
  form: boolean;
  /** The content is higher than the window. Only then can it be scrolled. */
  tight: boolean;
  onTight: (tight: boolean) => void;
  children: ReactNode;
}

function Content({ form, tight, onTight, children }: ContentProps) {
  const page = useRef<ScrollViewInstance>(null);
  const room = useRef(0);
  const size = useRef(0);
  const compare = () => onTight(size.current > room.current + 1);
  return (
    <ScrollView
      ref={page}
      scrollEnabled={form || tight}
      keyboardShouldPersistTaps="handled"
      onLayout={({ nativeEvent }) => {
        room.current = nativeEvent.layout.height;
        compare();
        showTyping(page.current);
      }}
      onContentSizeChange={(_width, height) => {
        size.current = height;
        compare();
      }}
      style={styles.content}
      contentContainerStyle={form && styles.form}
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
    // With the keyboard open, a high sheet fills the rest of the window.
    marginTop: edges.top,
    paddingBottom: moderateScale(12) + edges.bottom,
    borderTopLeftRadius: moderateScale(24),
    borderTopRightRadius: moderateScale(24),
    backgroundColor: Colors.Common_White,
    overflow: 'hidden',
  },
  content: { flexGrow: 0 },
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

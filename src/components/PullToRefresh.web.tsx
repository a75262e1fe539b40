/*
 * Puts a refresh button above a scrolling view, which is passed in as the children and so scrolls
 * beneath the button. A press calls `onRefresh`; the parent answers through `refreshing`, which
 * disables the button and turns its glyph into a spinner.
 */
import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';

import { Colors } from './Colors';
import { CommonStyle } from './CommonStyle';
import { Glyph } from './Glyph';
import { PressArea } from './PressArea';
import type { PullToRefreshProps } from './PullToRefresh';

interface Given {
  /** The scrolling view hands over its own style and itself. */
  style?: StyleProp<ViewStyle>;
  /**
   * Has to be drawn in every state, as it is the list itself.
   */
  children?: ReactNode;
}

/** A browser's pages can't be pulled: a button above the list does it. */
export function PullToRefresh({
  refreshing,
  onRefresh,
  enabled = true,
  style,
  children,
}: PullToRefreshProps & Given) {
  // `enabled` takes away just the button, not the content. Spinner and glyph are both 12 large, so
  // the text beside them keeps its place when they change.
  return (
    <View style={style}>
      {enabled && (
        <PressArea disabled={refreshing} hitSlop={8} onPress={onRefresh} style={styles.button}>
          {refreshing ? (
            <ActivityIndicator size={12} color={Colors.Common_Red} />
          ) : (
            <Glyph name="refresh" size={12} color={Colors.GREY4A4A} />
          )}
          <Text style={[CommonStyle.fontRegular11, styles.text]}>Refresh</Text>
        </PressArea>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  button: {
    height: 24,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: Colors.Chat_Textinput_Bg,
  },
  text: { color: Colors.GREY4A4A },
});

import { cloneElement, type PropsWithChildren, type ReactElement, useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';

import { Glyph } from '../picture/Glyph';
import { PressArea } from '../press/PressArea';
import { Colors } from '../theme/Colors';
import { CommonStyle } from '../theme/CommonStyle';
import type { PullToRefreshProps } from './PullToRefresh';
import { FAR, type TouchEvents, usePull } from './usePull.web';

interface Given {
  /** The scroll view itself. React Native passes it to its `refreshControl`. */
  children?: ReactElement<PropsWithChildren<TouchEvents>>;
}

const isTouchScreen = matchMedia('(hover: none)').matches;

/**
 * On a touch screen, the list is pulled down as on a phone. For a mouse, there is a button above the first
 * row. On a touch screen, it appears only while it has the focus of a keyboard.
 */
export function PullToRefresh({
  refreshing,
  onRefresh,
  enabled = true,
  children: list,
}: PullToRefreshProps & Given) {
  const [isFocused, setFocused] = useState(false);
  const { pulled, touches } = usePull(list?.props, () => enabled && !refreshing && onRefresh());
  if (!list) return null;

  const isHidden = isTouchScreen && !isFocused;
  const button = (
    <PressArea
      // While it refreshes, the button isn't disabled, as it would lose the focus of a keyboard.
      onPress={() => !refreshing && onRefresh()}
      onFocus={() => setFocused(true)}
      onBlur={() => setFocused(false)}
      style={[styles.button, isTouchScreen && styles.over, isHidden && styles.hidden]}
    >
      {refreshing ? (
        <ActivityIndicator size={12} color={Colors.Common_Red} />
      ) : (
        <Glyph name="refresh" size={12} color={Colors.GREY4A4A} />
      )}
      <Text style={[CommonStyle.fontRegular11, styles.text]}>Refresh</Text>
    </PressArea>
  );
  const distance = refreshing ? FAR : pulled;
  const added = (
    <>
      {enabled && button}
      {/* Reserves the place of the button, so that the rows don't move when it appears. */}
      {!enabled && !isTouchScreen && <View style={styles.place} />}
      {enabled && isHidden && distance > 0 && (
        <View style={[styles.sign, { top: distance - 50, opacity: distance / FAR }]}>
          <ActivityIndicator size={20} color={Colors.Common_Red} />
        </View>
      )}
    </>
  );
  return cloneElement(list, isTouchScreen ? touches : {}, added, list.props.children);
}

const styles = StyleSheet.create({
  button: {
    minHeight: 24,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginVertical: 10,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: Colors.Chat_Textinput_Bg,
  },
  place: { height: 44 },
  over: { position: 'absolute', zIndex: 1 },
  hidden: { opacity: 0, pointerEvents: 'none' },
  sign: {
    position: 'absolute',
    zIndex: 1,
    alignSelf: 'center',
    padding: 8,
    borderRadius: 18,
    backgroundColor: Colors.Common_White,
    boxShadow: `0 1px 5px ${Colors.Common_BLACK_25}`,
    pointerEvents: 'none',
  },
  text: { color: Colors.GREY4A4A },
});

import { cloneElement, type PropsWithChildren, type ReactElement } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';

import { Glyph } from '../picture/Glyph';
import { PressArea } from '../press/PressArea';
import { Colors } from '../theme/Colors';
import { CommonStyle } from '../theme/CommonStyle';
import type { PullToRefreshProps } from './PullToRefresh';

interface Given {
  /** The scroll view itself. React Native passes it to its `refreshControl`. */
  children?: ReactElement<PropsWithChildren>;
}

/** A refresh button above the first row, for browsers, where a list can't be pulled down. */
export function PullToRefresh({
  refreshing,
  onRefresh,
  enabled = true,
  beginsWithPicture = false,
  children: list,
}: PullToRefreshProps & Given) {
  if (!list) return null;
  const button = (
    <PressArea
      disabled={refreshing}
      onPress={onRefresh}
      style={[styles.button, beginsWithPicture && styles.over]}
    >
      {refreshing ? (
        <ActivityIndicator size={12} color={Colors.Common_Red} />
      ) : (
        <Glyph name="refresh" size={12} color={Colors.GREY4A4A} />
      )}
      <Text style={[CommonStyle.fontRegular11, styles.text]}>Refresh</Text>
    </PressArea>
  );
  // Reserves the place of the button, so that the rows don't move when it appears.
  const place = beginsWithPicture ? null : <View style={styles.place} />;
  return cloneElement(list, {}, enabled ? button : place, list.props.children);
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
  text: { color: Colors.GREY4A4A },
});

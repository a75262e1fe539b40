/*
 * Shows a bottom sheet with a map of the device's position and, below it, a row that sends this
 * position. usePosition supplies one piece of state for the map, the accuracy text and the press
 * handler, so the member sends the point that they see. It begins with the default location and is
 * replaced once the device has been located. A failed search leaves the earlier position in place,
 * and the row can still be pressed then.
 */
import { StyleSheet, Text, View } from 'react-native';

import { PlaceMap } from '@/components/media/PlaceMap';
import { BottomSheet } from '@/components/overlay/BottomSheet';
import { Icon } from '@/components/picture/Icon';
import { Pictures } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Loaded } from '@/components/status/Loaded';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { Position } from '@/platform/system/location';

import { usePosition } from '../usePosition';

interface MoreAttachmentLocationShareProps {
  /** Shown until the present location is known. */
  defaultLocation: Position | null;
  /**
   * Called only with a position, because the row stays disabled while there is none.
   */
  shareLocation: (position: Position) => void;
  onClosePress: () => void;
}

/** Shows the member their location before they send it. */
export function MoreAttachmentLocationShare(props: MoreAttachmentLocationShareProps) {
  const { defaultLocation, shareLocation, onClosePress } = props;
  const { position, failed, locate } = usePosition(defaultLocation);
  // Decimals are cut off, not rounded, so 14.8 is shown as 14. Without a position, or if the
  // position has no accuracy, the text says 10.
  const accuracy = Math.trunc(position?.coords.accuracy ?? 10);
  return (
    <BottomSheet title="Send Location" onClose={onClosePress}>
      <View style={styles.map}>
        <Loaded
          inline
          value={position}
          failed={failed}
          failedText="Your location could not be found."
          onRetry={locate}
        >
          {({ coords }) => <PlaceMap point={coords} />}
        </Loaded>
      </View>
      <PressArea
        disabled={!position}
        onPress={() => position && shareLocation(position)}
        style={[styles.send, !position && styles.resting]}
      >
        <Icon source={Pictures.circle_icon_location} size={40} />
        <View style={styles.texts}>
          <Text style={CommonStyle.fontMedium15Grey}>Send your current location</Text>
          <Text style={CommonStyle.fontRegular12}>Accurate to {accuracy} meters</Text>
        </View>
      </PressArea>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  map: { minHeight: 300 },
  send: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(14),
    padding: moderateScale(18),
  },
  resting: { opacity: 0.4 },
  texts: { flex: 1, gap: 2 },
});

/*
 * Offers three ways to attach something and hands each choice to a callback of the parent. Contact
 * calls its callback directly, Location passes on the position found so far, and Document opens
 * the file picker first. The sheet doesn't close itself after a choice, it only reports onClose.
 */
import { StyleSheet, Text, View } from 'react-native';

import { BottomSheet } from '@/components/overlay/BottomSheet';
import { Icon } from '@/components/picture/Icon';
import { Pictures } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { pickAnyFiles } from '@/core/device/pickFiles';
import type { PickedFile } from '@/platform/picking/pickMedia';
import type { Position } from '@/platform/system/location';

import { usePosition } from '../usePosition';

interface MoreAttachmentOptionProps {
  onContactPress: () => void;
  /** Gets the device's position, if it is known already. */
  onLocationPress: (position: Position | null) => void;
  /**
   * Called with at least one file, since an empty result of the picker is dropped.
   */
  onDocumentPress: (documents: PickedFile[]) => void;
  onClosePress: () => void;
}

/** A sheet that asks what to send: a contact, a location or a document. */
export function MoreAttachmentOption(props: MoreAttachmentOptionProps) {
  const { onContactPress, onLocationPress, onDocumentPress, onClosePress } = props;
  // The search starts when the sheet opens, so a position may be there by the time the member
  // chooses Location. If it isn't, or if the search failed, the callback gets null.
  const { position } = usePosition();

  const pickDocument = async () => {
    const { files } = await pickAnyFiles({ several: true });
    if (files.length > 0) onDocumentPress(files);
  };
  // Built anew on each render, so that the Location entry passes the latest position and not the
  // one from when the sheet opened.
  const ways = [
    [Pictures.circle_icon_contact, 'Contact', onContactPress],
    [Pictures.circle_icon_location, 'Location', () => onLocationPress(position)],
    [Pictures.circle_icon_document, 'Document', pickDocument],
  ] as const;
  return (
    <BottomSheet label="Attach" onClose={onClosePress}>
      <View style={styles.ways}>
        {ways.map(([picture, title, begin]) => (
          <PressArea key={title} onPress={() => void begin()} style={styles.way}>
            <Icon source={picture} size={44} />
            <Text style={CommonStyle.fontRegular13}>{title}</Text>
          </PressArea>
        ))}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  ways: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    paddingVertical: moderateScale(12),
  },
  way: { minWidth: moderateScale(88), alignItems: 'center', gap: moderateScale(8) },
});

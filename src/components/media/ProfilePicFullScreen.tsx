import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { keepPicture } from '@/core/device/pictures';

import { BottomSheet } from '../overlay/BottomSheet';
import { Overlay } from '../overlay/Overlay';
import { Icon } from '../picture/Icon';
import { Pictures } from '../picture/ImageAssets';
import { Picture, pictureAddress } from '../picture/Picture';
import { PressArea } from '../press/PressArea';
import { Colors } from '../theme/Colors';
import { CommonStyle } from '../theme/CommonStyle';
import { edges } from '../theme/safeArea';
import { height, moderateScale, width } from '../theme/ScreenSizing';
import { ZoomView } from './ZoomView';

interface ProfilePicFullScreenProps {
  /** A path on the server, or with `islocal` a full address. */
  imageurl: string;
  islocal?: boolean;
  /** Called with false when the person closes the picture. */
  visiblestatus: (visible: false) => void;
  /**
   * Replaces the close button by a bar at the top, which has to contain a close button of its own. The
   * picture then fills the whole screen, and a tap on it hides or shows the bar.
   */
  bar?: ReactNode;
}

/** Shows a picture in full screen, where it can be zoomed. It is open while it is mounted. */
export function ProfilePicFullScreen({
  imageurl,
  islocal = false,
  visiblestatus,
  bar,
}: ProfilePicFullScreenProps) {
  const [menu, setMenu] = useState(false);
  const [hasBar, setHasBar] = useState(true);
  const address = islocal ? imageurl : pictureAddress(imageurl);
  const close = () => visiblestatus(false);

  return (
    <Overlay place="full" backdrop={Colors.Common_BLACK} label="Picture" onClose={close}>
      <View style={styles.page} pointerEvents="box-none">
        <ZoomView
          onTap={() => setHasBar(!hasBar)}
          onSwipeDown={close}
          onLongPress={() => setMenu(true)}
        >
          <Picture
            source={address}
            fit="contain"
            priority="high"
            style={bar ? styles.whole : styles.picture}
          />
        </ZoomView>
        {bar ? (
          hasBar && <View style={styles.bar}>{bar}</View>
        ) : (
          <PressArea label="Close" onPress={close} style={styles.close}>
            <Icon source={Pictures.close_without_border} size={28} color={Colors.Common_White} />
          </PressArea>
        )}
      </View>
      {menu && <PictureMenu address={address} onClose={() => setMenu(false)} />}
    </Overlay>
  );
}

function PictureMenu({ address, onClose }: { address: string; onClose: () => void }) {
  const save = () => {
    onClose();
    void keepPicture(address);
  };
  return (
    <BottomSheet label="Picture" onClose={onClose}>
      <PressArea onPress={save} style={styles.entry}>
        <Text style={CommonStyle.fontMedium15Grey}>Save Image</Text>
      </PressArea>
      <PressArea onPress={onClose} style={styles.entry}>
        <Text style={CommonStyle.fontRegular15}>Cancel</Text>
      </PressArea>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center' },
  picture: { width, height: height / 2 },
  whole: { width, height },
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    paddingTop: edges.top,
    backgroundColor: Colors.Common_BLACK_70,
  },
  close: {
    position: 'absolute',
    top: edges.top + moderateScale(12),
    right: moderateScale(12),
    padding: moderateScale(6),
  },
  entry: { alignItems: 'center', padding: moderateScale(14) },
});

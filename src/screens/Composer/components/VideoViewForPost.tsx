/*
 * Lays a video with player controls over everything else, on a black backdrop. The close button
 * and the overlay's own way of closing call the same callback. No state is kept here: the parent
 * shows the view by rendering it with an address, and must stop rendering it when the callback
 * comes.
 */
import { StyleSheet, View } from 'react-native';

import { VideoPlayer } from '@/components/media/VideoPlayer';
import { Overlay } from '@/components/overlay/Overlay';
import { Icon } from '@/components/picture/Icon';
import { Pictures } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { edges } from '@/components/theme/safeArea';
import { moderateScale } from '@/components/theme/ScreenSizing';

/** Shows a video in the whole window. It starts when the member presses Play. */
export const VideoViewForPost = ({
  address,
  onClose,
}: {
  address: string;
  onClose: () => void;
}) => (
  <Overlay place="full" backdrop={Colors.Common_BLACK} label="Video" onClose={onClose}>
    <View style={styles.page}>
      <PressArea label="Close" onPress={onClose} style={styles.close}>
        <Icon source={Pictures.close} size={32} />
      </PressArea>
      <VideoPlayer controls uri={address} fit="cover" style={styles.video} />
    </View>
  </Overlay>
);

/**
 * The padding keeps the close button and the player's controls clear of the screen's unsafe edges,
 * such as a notch.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: edges.top, paddingBottom: edges.bottom },
  close: {
    alignSelf: 'flex-end',
    margin: moderateScale(12),
    borderRadius: moderateScale(16),
    backgroundColor: Colors.Common_White,
  },
  video: { flex: 1 },
});

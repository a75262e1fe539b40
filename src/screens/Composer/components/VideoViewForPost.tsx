import { StyleSheet, View } from 'react-native';

import { Colors } from '@/components/Colors';
import { Icon } from '@/components/Icon';
import { Pictures } from '@/components/ImageAssets';
import { Overlay } from '@/components/Overlay';
import { PressArea } from '@/components/PressArea';
import { edges } from '@/components/safeArea';
import { moderateScale } from '@/components/ScreenSizing';
import { VideoPlayer } from '@/platform/VideoPlayer';

/** One video over the whole window. Its own controls start it. */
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

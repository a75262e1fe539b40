import { useNavigation } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useFullScreen } from '@/platform/screen/fullScreen';

import { outOfReach } from '../overlay/outOfReach';
import { Colors } from '../theme/Colors';
import { CommonStyle } from '../theme/CommonStyle';
import { GradientWrapper } from '../theme/GradientWrapper';
import { edges } from '../theme/safeArea';
import { SteeredVideo } from './SteeredVideo';

interface PlayerPageProps {
  /** The full address of the video, on a server or on the device. */
  uri: string;
  title: string;
  /** Makes the page below the video white instead of black. */
  light?: boolean;
  /** The content below the video. */
  children?: ReactNode;
}

/** A page with a video at the top. The video can fill the whole screen. */
export function PlayerPage({ uri, title, light = false, children }: PlayerPageProps) {
  const { frame, isFull, turn } = useFullScreen();
  const navigation = useNavigation();
  const Ground = light ? GradientWrapper : DarkGround;
  return (
    <Ground>
      {isFull && <StatusBar hidden />}
      <View ref={frame} style={[styles.video, isFull ? styles.full : styles.inPage]}>
        <SteeredVideo
          key={uri}
          uri={uri}
          title={title}
          onBack={isFull ? undefined : navigation.goBack}
          isFull={isFull}
          onTurn={turn}
        />
      </View>
      <View style={[CommonStyle.displayFlex, light && styles.light]} {...outOfReach(isFull)}>
        {children}
      </View>
    </Ground>
  );
}

const DarkGround = ({ children }: { children: ReactNode }) => (
  <View style={styles.page}>{children}</View>
);

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: edges.top, backgroundColor: Colors.BLACK },
  light: { backgroundColor: Colors.Common_White },
  video: { backgroundColor: Colors.Common_BLACK },
  inPage: { width: '100%', aspectRatio: 16 / 9 },
  full: {
    // Without a width or a height, as phones subtract the page's padding from those in percent.
    ...StyleSheet.absoluteFill,
    zIndex: 1,
    // When the phone is turned, the notch is on the left or on the right.
    paddingHorizontal: edges.top,
    paddingBottom: edges.bottom,
  },
});

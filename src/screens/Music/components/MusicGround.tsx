import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/picture/Picture';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { TopRoom } from '@/components/theme/topRoom';

interface MusicGroundProps {
  /** The path of a cover. The coloured light gets its colours. */
  image?: string;
  children: ReactNode;
}

/** The background of all music pages: black, with coloured light at the top. */
export function MusicGround({ image, children }: MusicGroundProps) {
  const paddingTop = useContext(TopRoom);
  return (
    <LinearGradient
      colors={[Colors.GRADIENT_COLOR2, Colors.BLACK]}
      locations={[0, 0.3]}
      style={[CommonStyle.displayFlex, { paddingTop }]}
    >
      {!!image && (
        <View style={styles.glow}>
          <Picture source={image} blur={50} style={styles.colours} />
          <LinearGradient colors={['transparent', Colors.BLACK]} style={StyleSheet.absoluteFill} />
        </View>
      )}
      {children}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  glow: { position: 'absolute', top: 0, right: 0, left: 0, height: '50%', overflow: 'hidden' },
  // Larger than the view around it, so that the blurred edges aren't visible.
  colours: { position: 'absolute', top: -60, right: -60, bottom: -60, left: -60, opacity: 0.4 },
});

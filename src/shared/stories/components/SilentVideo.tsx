import { StyleSheet } from 'react-native';

import { VideoPlayer } from '@/components/media/VideoPlayer';
import { useAppOpen } from '@/core/hooks/useAppInFront';
import { usePlayer } from '@/core/music/usePlayer';

interface SilentVideoProps {
  /** The full address. */
  uri: string;
  /** True while something covers the feed. */
  covered: boolean;
}

/**
 * A video without sound. It plays again and again while the feed is visible. While music plays, there is no
 * video, because an iPhone would remove the music from its lock screen.
 */
export default function SilentVideo({ uri, covered }: SilentVideoProps) {
  const hasMusic = usePlayer().sound !== 'paused';
  const isOpen = useAppOpen();
  if (hasMusic || !isOpen) return null;
  return (
    <VideoPlayer
      muted
      loop
      decorative
      uri={uri}
      fit="cover"
      playing={!covered}
      style={styles.video}
    />
  );
}

const styles = StyleSheet.create({
  video: { position: 'absolute', width: '100%', height: '100%' },
});

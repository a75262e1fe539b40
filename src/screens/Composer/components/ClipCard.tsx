/*
 * Draws one sound attachment as a card, with artwork behind a remove button and a play button. The
 * artwork is looked up from the file's picture, or from its key when there is none. The clip hook
 * holds the playing state, and both label and icon follow it, so a screen reader and the picture
 * agree.
 */
import { StyleSheet, View } from 'react-native';

import { useClip } from '@/components/media/useClip';
import { Icon } from '@/components/picture/Icon';
import { Pictures } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { artworkOf } from '@/shared/posts/media';

import type { Attachment } from '../attachments';
import { RemoveButton } from './RemoveButton';

/** The sound of a post that is being written. It stops when it is removed or the member leaves. */
export function ClipCard({ file, onRemove }: { file: Attachment; onRemove: () => void }) {
  const { playing, playOrPause } = useClip(file.address);
  return (
    <View style={styles.card}>
      <Picture source={artworkOf(file.picture ?? file.key)} style={StyleSheet.absoluteFill} />
      <RemoveButton label="Remove sound" disabled={file.leaving} onPress={onRemove} />
      <PressArea
        label={playing ? 'Pause sound' : 'Play sound'}
        onPress={playOrPause}
        style={styles.play}
      >
        <Icon source={playing ? Pictures.pause : Pictures.play} size={32} />
      </PressArea>
    </View>
  );
}

/**
 * The artwork is positioned absolutely and adds no height, so the card needs a height of its own.
 * The hidden overflow cuts the artwork at the rounded corners.
 */
const styles = StyleSheet.create({
  card: { height: moderateScale(300), borderRadius: moderateScale(10), overflow: 'hidden' },
  play: { position: 'absolute', right: moderateScale(10), bottom: moderateScale(10) },
});

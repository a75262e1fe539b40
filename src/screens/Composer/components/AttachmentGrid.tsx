import { View } from 'react-native';

import { PressArea } from '@/components/press/PressArea';
import { height } from '@/components/theme/ScreenSizing';
import { MediaGrid, TILES } from '@/shared/posts/components/MediaGrid';

import type { Attachment } from '../attachments';
import { ImageViewForPost } from './ImageViewForPost';
import { RemoveButton } from './RemoveButton';

interface AttachmentGridProps {
  files: Attachment[];
  /** What a press on the files does, for screen readers. */
  label: string;
  onPress: () => void;
  onRemove: (file: Attachment) => void;
}

/** The pictures and videos of a post that is being written. A single file has a button that removes it. */
export function AttachmentGrid({ files, label, onPress, onRemove }: AttachmentGridProps) {
  const more = files.length - TILES;
  const tiles = files
    .slice(0, TILES)
    .map((file, index) => (
      <ImageViewForPost key={file.key} file={file} more={index === TILES - 1 ? more : 0} />
    ));
  const [first] = files;
  return (
    <View>
      <PressArea quiet label={label} onPress={onPress}>
        <MediaGrid tiles={tiles} height={height * 0.66} />
      </PressArea>
      {files.length === 1 && (
        <RemoveButton
          label={`Remove ${first.kind}`}
          disabled={first.leaving}
          onPress={() => onRemove(first)}
        />
      )}
    </View>
  );
}

/*
 * Asks for a collection's name in a bottom sheet and hands it on without outer spaces, so that "
 * Hymns " reaches `onDone` as "Hymns".
 */
import { BottomSheet } from '@/components/overlay/BottomSheet';
import { CollectionNameField } from '@/shared/posts/components/CollectionNameField';

interface CollectionNameSheetProps {
  title: string;
  current?: string;
  onDone: (name: string) => void;
  onClose: () => void;
}

const LONGEST = 30;

export function CollectionNameSheet({ title, current, onDone, onClose }: CollectionNameSheetProps) {
  return (
    <BottomSheet title={title} onClose={onClose}>
      <CollectionNameField
        longest={LONGEST}
        current={current}
        onDone={(name) => onDone(name.trim())}
      />
    </BottomSheet>
  );
}

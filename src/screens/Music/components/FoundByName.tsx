import { FlatList, type FlatListProps } from 'react-native';

import { Pictures } from '@/components/picture/ImageAssets';
import { EmptyState } from '@/components/status/EmptyState';
import type { Id } from '@/core/records/shape';
import { contains } from '@/core/text/AppUtils';

interface FoundByNameProps<Item> extends Pick<FlatListProps<Item>, 'renderItem'> {
  items: Item[];
  /** The text of the search. */
  text: string;
  /** Shown if no name contains the text. */
  nothing?: string;
  /** Empty space below the last row. */
  spaceBelow: number;
}

/** The playlists or albums whose names contain a text. */
export const FoundByName = <Item extends { id: Id; name: string }>({
  items,
  text,
  nothing,
  spaceBelow,
  renderItem,
}: FoundByNameProps<Item>) => (
  <FlatList
    data={items.filter(({ name }) => contains(name, text))}
    keyExtractor={({ id }) => String(id)}
    keyboardShouldPersistTaps="handled"
    renderItem={renderItem}
    ListEmptyComponent={
      nothing && text.trim() ? (
        <EmptyState dark text={nothing} picture={Pictures.no_songs} />
      ) : undefined
    }
    contentContainerStyle={{ flexGrow: 1, paddingBottom: spaceBelow }}
  />
);

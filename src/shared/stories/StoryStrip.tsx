/*
 * Draws a horizontal row of story cards and opens the viewer when one is pressed. `useStories`
 * supplies the groups to both the row and the viewer, so an open viewer follows changes of the
 * list. The viewer's code is imported on demand, and `useFetchedLayer` holds it, together with the
 * member to begin with, until it is closed.
 */
import { useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { useMouseScroll } from '@/components/list/useMouseScroll';
import { ProgressBar } from '@/components/overlay/ProgressBar';
import { useFetchedLayer } from '@/core/hooks/useFetchedLayer';
import { type Id, isSame } from '@/core/records/shape';

import { AddStoryCard } from './components/AddStoryCard';
import { StoryCard } from './components/StoryCard';
import type { Watchable } from './stories';
import type { StoriesViewer } from './StoriesViewer';
import { useAddStory } from './useAddStory';
import { useStories } from './useStories';

/**
 * The component itself is kept here, because the import of `StoriesViewer` above brings only its
 * type.
 */
interface OpenedStories {
  Viewer: typeof StoriesViewer;
  /** The member whose story is shown first. */
  first: Id;
}

/** The stories above the feed. The first card shows the member's own story, and a button to add one. */
export function StoryStrip({ picture }: { picture: string | undefined }) {
  const { member, groups } = useStories();
  const { busy, addStory } = useAddStory();
  const { layer: opened, open, close } = useFetchedLayer<OpenedStories>();
  const list = useRef<FlatList<Watchable>>(null);
  useMouseScroll(list);
  // Undefined while the member has no story. `useStories` puts this group in front, and `slice(1)`
  // below relies on that: in another order, a different member's card would vanish from the row.
  const own = groups.find(({ user }) => isSame(user.user_id, member));

  const watch = (first: Id) => {
    const fetching = import('./StoriesViewer');
    void open(fetching.then(({ StoriesViewer: Viewer }) => ({ Viewer, first })));
  };

  return (
    <>
      <FlatList
        ref={list}
        horizontal
        data={own ? groups.slice(1) : groups}
        keyExtractor={({ user }) => String(user.user_id)}
        renderItem={({ item }) => <StoryCard group={item} onPress={watch} />}
        ListHeaderComponent={
          <AddStoryCard
            picture={picture}
            own={own}
            covered={opened !== null}
            onWatch={watch}
            onAdd={() => void addStory()}
          />
        }
        ListHeaderComponentStyle={styles.first}
        ItemSeparatorComponent={Gap}
        initialNumToRender={3}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.content}
      />
      {busy && <ProgressBar />}
      {opened && (
        <opened.Viewer groups={groups} first={opened.first} member={member} onClose={close} />
      )}
    </>
  );
}

/**
 * Stands outside `StoryStrip` to remain the same component between renders. A new one each time
 * would remount every gap.
 */
const Gap = () => <View style={styles.gap} />;

/**
 * Separators stand only between items, so `first` adds the same gap of 5 after the header.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: 10 },
  first: { marginRight: 5 },
  gap: { width: 5 },
});

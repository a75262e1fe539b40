import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { useMouseScroll } from '@/components/list/useMouseScroll';
import { ProgressBar } from '@/components/overlay/ProgressBar';
import { showToast } from '@/core/device/toast';
import { type Id, isSame } from '@/core/records/shape';

import { AddStoryCard } from './components/AddStoryCard';
import { StoryCard } from './components/StoryCard';
import type { Watchable } from './stories';
import type { StoriesViewer } from './StoriesViewer';
import { useAddStory } from './useAddStory';
import { useStories } from './useStories';

/** The stories above the feed, beginning with the member's own and the way to a new one. */
export function StoryStrip({ picture }: { picture: string | undefined }) {
  const { member, groups } = useStories();
  const { busy, addStory } = useAddStory();
  const { opened, watch, close } = useViewer();
  const list = useRef<FlatList<Watchable>>(null);
  useMouseScroll(list);
  const own = groups.find(({ user }) => isSame(user.user_id, member));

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

/** The viewer is fetched when it first opens, and closes with the screen. */
function useViewer() {
  const [opened, setOpened] = useState<{ Viewer: typeof StoriesViewer; first: Id } | null>(null);
  const wanted = useRef<Id>(undefined);
  const close = useCallback(() => {
    wanted.current = undefined;
    setOpened(null);
  }, []);
  useFocusEffect(useCallback(() => close, [close]));

  const watch = async (first: Id) => {
    wanted.current = first;
    const fetched = await import('./StoriesViewer').catch(() => null);
    if (wanted.current !== first) return;
    if (fetched) setOpened({ Viewer: fetched.StoriesViewer, first });
    else showToast('This could not be opened. Please try again.');
  };
  return { opened, watch, close };
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  content: { paddingHorizontal: 10 },
  first: { marginRight: 5 },
  gap: { width: 5 },
});

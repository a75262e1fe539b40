import { useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { useSheetHandle } from '@/components/overlay/Layer';
import { Overlay } from '@/components/overlay/Overlay';
import { Header } from '@/components/page/Header';
import { edges } from '@/components/theme/safeArea';
import { height, moderateScale } from '@/components/theme/ScreenSizing';
import { player } from '@/core/music/player';
import { usePlayer } from '@/core/music/usePlayer';
import type { MusicTrack } from '@/core/records/music';
import { textSize } from '@/platform/screen/window';

import { MusicGround } from '../components/MusicGround';
import { SongRow } from '../components/SongRow';
import { useTapLock } from '../components/useTapLock';
import { MiniBar } from './MiniBar';

interface QueueListProps {
  title?: string;
  onClose: () => void;
}

/** All songs of the queue, in the order in which they play. It opens at the current one. */
export const QueueList = ({ title = 'Upcoming Songs', onClose }: QueueListProps) => (
  <Overlay place="sheet" pulledByHandle label={title} onClose={onClose}>
    <View style={styles.page}>
      <MusicGround>
        <Head title={title} onClose={onClose} />
        <Songs />
        <View style={styles.foot}>
          <MiniBar onOpen={onClose} />
        </View>
      </MusicGround>
    </View>
  </Overlay>
);

const Head = ({ title, onClose }: QueueListProps) => (
  <View {...useSheetHandle()}>
    <Header title={title} onBack={onClose} />
  </View>
);

/**
 * The height of a row, which has room for a name of two lines. Large texts have more lines, and then the rows
 * differ in height.
 */
const ROW = textSize > 1 ? undefined : moderateScale(74);

function Songs() {
  const { songs, index } = usePlayer();
  const once = useTapLock(3000);
  const list = useRef<FlatList<MusicTrack>>(null);
  const [first] = useState(Math.max(index - 2, 0));
  const hasScrolled = useRef(false);
  /** Opens the list at the current song. */
  const scrollToFirst = () => {
    if (hasScrolled.current) return;
    hasScrolled.current = true;
    list.current?.scrollToIndex({ index: first, animated: false });
  };
  return (
    <FlatList
      data={songs}
      ref={list}
      // With rows of one height, those above the current song needn't be rendered to find its place.
      {...(ROW && {
        initialScrollIndex: first,
        getItemLayout: (_songs, at) => ({ length: ROW, offset: ROW * at, index: at }),
      })}
      initialNumToRender={ROW ? 12 : first + 14}
      onContentSizeChange={scrollToFirst}
      // Fails if the rows above haven't been rendered yet. Then their average height has to do.
      onScrollToIndexFailed={({ index: row, averageItemLength }) =>
        list.current?.scrollToOffset({ offset: row * averageItemLength, animated: false })
      }
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item, index: at }) => (
        <View style={[styles.row, at === index && styles.current]}>
          <SongRow
            song={item}
            isCurrent={at === index}
            onPress={() => once(() => at !== index && player.goTo(at))}
            options={{
              without: ['queue'],
              remove: { title: 'Remove from Queue', onPress: () => player.remove(item) },
            }}
          />
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  page: { height },
  row: { minHeight: ROW, justifyContent: 'center' },
  current: { backgroundColor: '#363636' },
  foot: { paddingTop: moderateScale(8), paddingBottom: edges.bottom + moderateScale(12) },
});

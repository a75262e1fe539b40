/*
 * Lays out what is below the player as a single list, whose header holds the details, the score
 * bar and the heading, so they scroll away with the rows. The state lives in `useStage`, and taps
 * go back to it through `pick` and `score`.
 */
import { useRef } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import { SectionTitle } from '@/components/page/SectionTitle';
import { edges } from '@/components/theme/safeArea';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { isSame } from '@/core/records/shape';
import type { Talent } from '@/core/records/talent';

import type { useStage } from '../useStage';
import { ScoreBar } from './ScoreBar';
import { VideoCard } from './VideoCard';
import { VideoDetailsContainer } from './VideoDetailsContainer';

export interface PlayerProps {
  route: { params: { link: Talent } };
  /** The list of other talents also contains the current one. */
  listsAll?: boolean;
}

type AudienceProps = ReturnType<typeof useStage> & Pick<PlayerProps, 'listsAll'>;

/** The part of the page below the player: the talent's details, its scores, and other talents of its type. */
export function Audience({ talent, others, score, pick, listsAll = false }: AudienceProps) {
  // The request asks for the talent's own type, so the answer can contain the current talent. With
  // ids 7, 8 and 9 and 8 playing, the rows are 7 and 9, or all three with `listsAll`.
  const rows = others.filter(({ media_id }) => listsAll || !isSame(media_id, talent.media_id));
  const list = useRef<FlatList<Talent>>(null);
  // The talent changes without navigation, so the list would stay scrolled down and hide the new
  // details.
  const choose = (row: Talent) => {
    pick(row);
    list.current?.scrollToOffset({ offset: 0 });
  };
  return (
    <FlatList
      ref={list}
      data={rows}
      keyExtractor={({ media_id }) => String(media_id)}
      renderItem={({ item }) => <VideoCard talent={item} onPress={() => choose(item)} />}
      ListHeaderComponent={
        <>
          <VideoDetailsContainer talent={talent} />
          <ScoreBar own={talent.action} onScore={score} />
          {rows.length > 0 && <SectionTitle title="More Like This" />}
        </>
      }
      contentContainerStyle={styles.page}
    />
  );
}

const styles = StyleSheet.create({ page: { paddingBottom: edges.bottom + moderateScale(24) } });

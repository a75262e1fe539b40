import { useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet } from 'react-native';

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
  /** Lists the current talent among the others, too. */
  listsAll?: boolean;
}

type AudienceProps = ReturnType<typeof useStage> & Pick<PlayerProps, 'listsAll'>;

/** Stands below the player: the talent's details, its scores, and other talents of its type. */
export function Audience({ talent, others, score, pick, listsAll = false }: AudienceProps) {
  const rows = others.filter(({ media_id }) => listsAll || !isSame(media_id, talent.media_id));
  const page = useRef<ScrollViewInstance>(null);
  const choose = (row: Talent) => {
    pick(row);
    page.current?.scrollTo({ y: 0 });
  };
  return (
    <ScrollView ref={page} contentContainerStyle={styles.page}>
      <VideoDetailsContainer talent={talent} />
      <ScoreBar own={talent.action} onScore={score} />
      {rows.length > 0 && <SectionTitle title="More Like This" />}
      {rows.map((row) => (
        <VideoCard key={row.media_id} talent={row} onPress={() => choose(row)} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { paddingBottom: edges.bottom + moderateScale(24) } });

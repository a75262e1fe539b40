import { PlayerPage } from '@/components/media/PlayerPage';

import { Audience, type PlayerProps } from './components/Audience';
import { performanceOf } from './data';
import { useStage } from './useStage';

/** Plays the video of a talent. Other videos are listed below the player. */
export function TalentPlayListNew({ route, listsAll }: PlayerProps) {
  const stage = useStage(route.params.link);
  return (
    <PlayerPage light uri={performanceOf(stage.talent)} title={stage.talent.title}>
      <Audience {...stage} listsAll={listsAll} />
    </PlayerPage>
  );
}

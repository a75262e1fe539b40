import type { PlayerProps } from './components/Audience';
import { TalentAudioScreenNew } from './TalentAudioScreenNew';

/** An older route of the same page, which lists the current song among the others. */
export const TalentAudioScreen = (props: PlayerProps) => (
  <TalentAudioScreenNew {...props} listsAll />
);

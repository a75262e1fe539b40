import type { PlayerProps } from './components/Audience';
import { TalentAudioScreenNew } from './TalentAudioScreenNew';

/** An older route to the same page. Here the list below the player also contains the current song. */
export const TalentAudioScreen = (props: PlayerProps) => (
  <TalentAudioScreenNew {...props} listsAll />
);

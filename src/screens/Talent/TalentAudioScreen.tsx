import type { PlayerProps } from './components/Audience';
import { TalentAudioScreenNew } from './TalentAudioScreenNew';

/** An older page with a song, which lists what plays as well. */
export const TalentAudioScreen = (props: PlayerProps) => (
  <TalentAudioScreenNew {...props} listsAll />
);

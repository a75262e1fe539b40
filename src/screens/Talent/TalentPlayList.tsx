import type { PlayerProps } from './components/Audience';
import { TalentPlayListNew } from './TalentPlayListNew';

/** An older route to the same page. Here the list below the player also contains the current video. */
export const TalentPlayList = (props: PlayerProps) => <TalentPlayListNew {...props} listsAll />;

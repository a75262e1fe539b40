import type { PlayerProps } from './components/Audience';
import { TalentPlayListNew } from './TalentPlayListNew';

/** An older route of the same page, which lists the current video among the others. */
export const TalentPlayList = (props: PlayerProps) => <TalentPlayListNew {...props} listsAll />;

import type { PlayerProps } from './components/Audience';
import { TalentPlayListNew } from './TalentPlayListNew';

/** An older page with a video, which lists what plays as well. */
export const TalentPlayList = (props: PlayerProps) => <TalentPlayListNew {...props} listsAll />;

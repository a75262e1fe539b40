import { getPrivacy } from '../data/privacy';
import { useStore } from '../store/Store';
import { useRenewal } from './useRenewal';

const readPrivacy = () => getPrivacy({ quiet: false });

/** The member's own privacy record, read anew each time the screen gains focus. For `Loaded`. */
export function usePrivacy() {
  const privacy = useStore((state) => state.dashboardReducer.profilePrivacyDetails?.privacy);
  const { failed, refresh } = useRenewal(readPrivacy);
  return { privacy, failed, reload: refresh };
}

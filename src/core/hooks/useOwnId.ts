import { useStore } from '../store/Store';

/** The member's own id; undefined until their profile has loaded. */
export const useOwnId = () =>
  useStore((state) => state.dashboardReducer.profileData?.data.profile.id);

import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { getPrivacy } from '../data/privacy';
import { useStore } from '../store/Store';

/** The member's own privacy record, read anew each time the screen gains focus. For `Loaded`. */
export function usePrivacy() {
  const privacy = useStore((state) => state.dashboardReducer.profilePrivacyDetails?.privacy);
  const [failed, setFailed] = useState(false);
  const reload = useCallback(async () => {
    setFailed(false);
    setFailed(!(await getPrivacy({ quiet: false })));
  }, []);
  useFocusEffect(useCallback(() => void reload(), [reload]));
  return { privacy, failed, reload };
}

import { useCallback, useEffect, useState } from 'react';

import { useOwnId } from '@/core/hooks/useOwnId';
import { useStore } from '@/core/store/Store';

import { getMatriProfileDetails } from './data';

/**
 * The member's own matrimony profile, as properties for `Loaded`. It is loaded if it isn't in the store yet.
 */
export function useOwnProfile() {
  const ownId = useOwnId();
  const value = useStore((state) => state.MatrimonyReducer.matrimonyProfileDetails);
  const [failed, setFailed] = useState(false);

  const reload = useCallback(async () => {
    if (ownId === undefined) return;
    setFailed(false);
    setFailed((await getMatriProfileDetails.join(ownId)) === null);
  }, [ownId]);
  const isMissing = value === null;
  useEffect(() => {
    if (isMissing) void reload();
  }, [isMissing, reload]);

  return { value, failed, onRetry: reload };
}

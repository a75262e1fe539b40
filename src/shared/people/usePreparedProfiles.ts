import { useEffect, useRef } from 'react';

import { prepareProfiles } from '@/core/data/members';
import type { FriendSummary } from '@/core/records/people';

/**
 * Loads the profiles of listed people in advance, so that they open faster. Each profile is loaded only once.
 */
export function usePreparedProfiles(people: Pick<FriendSummary, 'user_id'>[] | null | undefined) {
  const asked = useRef(new Set<string>());
  useEffect(() => {
    const fresh = people?.filter(({ user_id }) => !asked.current.has(String(user_id))) ?? [];
    if (fresh.length === 0) return;
    fresh.forEach(({ user_id }) => asked.current.add(String(user_id)));
    void prepareProfiles(fresh);
  }, [people]);
}

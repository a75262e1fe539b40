import { type ReactNode, useCallback, useEffect, useState } from 'react';

import { Page } from '@/components/page/Page';
import { Loaded } from '@/components/status/Loaded';
import { getProfileData } from '@/core/data/ownProfile';
import type { UserProfileData } from '@/core/records/people';
import { useStore } from '@/core/store/Store';

interface OwnProfileProps {
  /** The title of the page while the profile is loading. */
  title: string;
  children: (own: UserProfileData) => ReactNode;
}

/** Gives a screen the member's own profile, and loads it first if it is missing. */
export function OwnProfile({ title, children }: OwnProfileProps) {
  const own = useStore((state) => state.globalReducer.myProfileData);
  const isMissing = !own;
  const [failed, setFailed] = useState(false);
  const load = useCallback(async () => {
    setFailed(false);
    setFailed(!(await getProfileData()));
  }, []);
  useEffect(() => {
    if (isMissing) void load();
  }, [isMissing, load]);

  if (own) return children(own);
  return (
    <Page title={title}>
      <Loaded value={own} failed={failed} onRetry={load}>
        {() => null}
      </Loaded>
    </Page>
  );
}

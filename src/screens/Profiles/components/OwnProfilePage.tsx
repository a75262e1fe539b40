import { type ReactNode, useCallback, useEffect, useState } from 'react';

import { Loaded } from '@/components/Loaded';
import { Page } from '@/components/Page';
import { getProfileData } from '@/core/data/people';
import type { UserProfile } from '@/core/records/people';
import { current, useStore } from '@/core/store/Store';

interface OwnProfilePageProps {
  title: string;
  children: (profile: UserProfile) => ReactNode;
}

/** A page about the own profile as the app knows it. It is asked for only while the app doesn't. */
export function OwnProfilePage({ title, children }: OwnProfilePageProps) {
  const profile = useStore((state) => state.globalReducer.myProfileData?.profile);
  const [failed, setFailed] = useState(false);
  const load = useCallback(async () => {
    setFailed(false);
    setFailed(!(await getProfileData()));
  }, []);
  useEffect(() => {
    if (!current('MY_PROFILE_DATA_STATE_CHANGE')) void load();
  }, [load]);

  return (
    <Page title={title}>
      <Loaded value={profile} failed={failed} onRetry={load}>
        {children}
      </Loaded>
    </Page>
  );
}

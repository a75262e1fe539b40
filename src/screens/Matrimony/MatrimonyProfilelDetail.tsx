import { ScrollView } from 'react-native';

import { PullToRefresh } from '@/components/list/PullToRefresh';
import { Page } from '@/components/page/Page';
import { Loaded } from '@/components/status/Loaded';
import { ApiList } from '@/core/connection/ApiList';
import { useLoad } from '@/core/hooks/useLoad';
import { matrimonyProfile, type MatrimonyProfile } from '@/core/records/matrimony';
import type { Id } from '@/core/records/shape';
import type { ScreenProps } from '@/navigation/routes';

import { ConnectionBar } from './components/ConnectionBar';
import { ProfileSections } from './components/ProfileSections';
import { matches } from './matches';
import { useSteps } from './useSteps';

const oneMatch = matches.alone<MatrimonyProfile>();

/** Loads a profile each time it is shown, as the other member may have answered or ended the connection. */
function useProfile(user_id: Id) {
  const question = {
    path: ApiList.GET_MATRI_USER_DETAILS,
    fields: { user_id },
    reads: matrimonyProfile,
    urlencoded: true,
  };
  const { data, refused, ...reading } = useLoad(question, { kind: oneMatch, onFocus: true });
  // The server refuses if the other member has blocked this one. Then the loaded profile has to disappear as
  // well.
  return { profile: refused ? undefined : data, ...reading };
}

/** Another member's profile, with the buttons to connect with them. */
export function MatrimonyProfilelDetail({ route }: ScreenProps<'MatrimonyProfilelDetail'>) {
  const { profile: known, refreshing, failed, reload } = useProfile(route.params.id);
  const { busy, take } = useSteps(reload);

  return (
    <Page title="Profile Detail's" busy={busy}>
      <Loaded value={known} failed={failed} onRetry={reload}>
        {(profile) => (
          <>
            <ScrollView
              refreshControl={
                <PullToRefresh refreshing={refreshing} onRefresh={() => void reload()} />
              }
            >
              <ProfileSections
                profile={{ ...profile, h_qualification: profile.h_qualification || '-' }}
                isCovered={profile.connected !== '1'}
              />
            </ScrollView>
            <ConnectionBar profile={profile} onStep={(step) => take(step, profile)} />
          </>
        )}
      </Loaded>
    </Page>
  );
}

import { ScrollView } from 'react-native';

import { PullToRefresh } from '@/components/list/PullToRefresh';
import { Page } from '@/components/page/Page';
import { Loaded } from '@/components/status/Loaded';
import { ApiList } from '@/core/connection/ApiList';
import { useLoad } from '@/core/hooks/useLoad';
import { matrimonyProfile, type MatrimonyProfile } from '@/core/records/matrimony';
import type { Id, Shape } from '@/core/records/shape';
import type { ScreenProps } from '@/navigation/routes';

import { ConnectionBar } from './components/ConnectionBar';
import { ProfileSections } from './components/ProfileSections';
import { matches } from './matches';
import { useSteps } from './useSteps';

/** A list of one: so it hears of changes as the lists of matches do. */
const alone: Shape<MatrimonyProfile[]> = {
  read: (given) => {
    const profile = matrimonyProfile.read(given);
    return profile && [profile];
  },
};

/** Read each time it is shown: the other side may have answered meanwhile, or ended the connection. */
function useProfile(user_id: Id) {
  const question = {
    path: ApiList.GET_MATRI_USER_DETAILS,
    fields: { user_id },
    reads: alone,
    plain: true,
    quiet: false,
  };
  const { data, refused, ...reading } = useLoad(question, { kind: matches, onFocus: true });
  // Whoever has blocked the member takes back what they had shown.
  return { profile: refused ? undefined : data?.[0], ...reading };
}

/** Another member's profile, and the steps towards a connection with them. */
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
                <PullToRefresh
                  beginsWithPicture
                  refreshing={refreshing}
                  onRefresh={() => void reload()}
                />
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

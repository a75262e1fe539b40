import { ScrollView } from 'react-native';

import { Page } from '@/components/page/Page';
import { ImageAssets, Pictures } from '@/components/picture/ImageAssets';
import { EmptyState } from '@/components/status/EmptyState';
import { Loaded } from '@/components/status/Loaded';
import type { MatrimonyProfile } from '@/core/records/matrimony';
import { open } from '@/navigation/open';

import { IconTitleDescription } from './components/IconTitleDescription';
import { ProfileSection, ProfileSections } from './components/ProfileSections';
import { useOwnProfile } from './useOwnProfile';

/** The own profile as connected members see it, and the way to what the member looks for. */
export const MatrimonyMyProfile = () => (
  <Page title="Profile Detail's">
    <Loaded {...useOwnProfile()}>
      {(own) =>
        own.user_id === undefined ? (
          <EmptyState
            picture={Pictures.no_profile}
            text="You have no matrimony profile yet."
            action={{ text: 'Create Profile', onPress: () => open('Step1_GetStarted') }}
          />
        ) : (
          <ScrollView showsVerticalScrollIndicator={false}>
            <ProfileSections profile={own as MatrimonyProfile} />
            <ProfileSection title="Settings">
              <IconTitleDescription
                title="Partner Preference"
                des="Refine partner criteria for better matches."
                image={ImageAssets.MatriPreference}
                rightArrow
                onPress={() => open('MatrimonyUserPreference')}
              />
            </ProfileSection>
          </ScrollView>
        )
      }
    </Loaded>
  </Page>
);

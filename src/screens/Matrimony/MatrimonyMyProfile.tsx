import { ScrollView } from 'react-native';

import { Page } from '@/components/page/Page';
import { Section } from '@/components/page/Section';
import { ImageAssets, Pictures } from '@/components/picture/ImageAssets';
import { EmptyState } from '@/components/status/EmptyState';
import { Loaded } from '@/components/status/Loaded';
import { open } from '@/navigation/open';

import { IconTitleDescription } from './components/IconTitleDescription';
import { ProfileSections } from './components/ProfileSections';
import { isProfile } from './data';
import { useOwnProfile } from './useOwnProfile';

/** The member's own profile as their connections see it, with a link to the partner preferences. */
export const MatrimonyMyProfile = () => (
  <Page title="Profile Detail's">
    <Loaded {...useOwnProfile()}>
      {(own) =>
        isProfile(own) ? (
          <ScrollView showsVerticalScrollIndicator={false}>
            <ProfileSections profile={own} />
            <Section title="Settings">
              <IconTitleDescription
                title="Partner Preference"
                des="Refine partner criteria for better matches."
                image={ImageAssets.MatriPreference}
                rightArrow
                onPress={() => open('MatrimonyUserPreference')}
              />
            </Section>
          </ScrollView>
        ) : (
          <EmptyState
            picture={Pictures.no_profile}
            text="You have no matrimony profile yet."
            action={{ text: 'Create Profile', onPress: () => open('Step1_GetStarted') }}
          />
        )
      }
    </Loaded>
  </Page>
);

import { Page } from '@/components/page/Page';
import type { ScreenProps } from '@/navigation/routes';

import { AboutSections } from './components/AboutSections';
import { aboutSections } from './sections';

/** What another member's profile tells, as far as the viewer may know it. */
export function FriendsProfileAbout({ route }: ScreenProps<'FriendsProfileAbout'>) {
  const record = route.params?.userInitialInfo;
  return (
    <Page title="About Profile">
      {record && <AboutSections sections={aboutSections(record, false)} />}
    </Page>
  );
}

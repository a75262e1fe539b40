import { Page } from '@/components/page/Page';
import type { ScreenProps } from '@/navigation/routes';

import { AboutSections } from './components/AboutSections';
import { aboutSections } from './sections';

/** All details of another member's profile that the viewer may see. */
export function FriendsProfileAbout({ route }: ScreenProps<'FriendsProfileAbout'>) {
  const record = route.params?.userInitialInfo;
  return (
    <Page title="About Profile">
      {record && <AboutSections sections={aboutSections(record, false)} />}
    </Page>
  );
}

import { useRoute } from '@react-navigation/native';

import { Page } from '@/components/page/Page';
import { EmptyState } from '@/components/status/EmptyState';
import { ConstantData } from '@/core/text/ConstantData';

import type { RouteName } from './routes';

/** What people press to come here, in the words that they press. */
const doors: Partial<Record<RouteName, string>> = {
  TalentMain: 'Explore Talent',
};

/** Stands in for a screen that the app doesn't have yet, so that every way leads somewhere. */
export function ComingSoon() {
  const name = useRoute().name as RouteName;
  return (
    <Page title={doors[name] ?? 'Coming soon'}>
      <EmptyState text={ConstantData.MESSAGE_FUNCTIONALITY_COMMING_SOON} />
    </Page>
  );
}

import { Page } from '@/components/page/Page';
import { EmptyState } from '@/components/status/EmptyState';
import { ConstantData } from '@/core/text/ConstantData';

/** Stands in for a screen that the app doesn't have yet, so that every way leads somewhere. */
export const ComingSoon = () => (
  <Page title="Coming soon">
    <EmptyState text={ConstantData.MESSAGE_FUNCTIONALITY_COMMING_SOON} />
  </Page>
);

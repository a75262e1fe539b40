import { Pictures } from '@/components/picture/ImageAssets';
import { EmptyState } from '@/components/status/EmptyState';

/** The empty state of the shop's lists. An empty text counts as none. */
export const NoRecordFoundComponent = ({ contentText }: { contentText?: string }) => (
  <EmptyState picture={Pictures.noDataFound} text={contentText || 'Sorry ! No Items Found.'} />
);

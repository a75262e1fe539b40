import { Pictures } from '@/components/picture/ImageAssets';
import { EmptyState } from '@/components/status/EmptyState';

/** The empty state of the shop's lists. */
export const NoRecordFoundComponent = ({ contentText = 'Sorry ! No Items Found.' }) => (
  <EmptyState picture={Pictures.noDataFound} text={contentText} />
);

import { Pictures } from '@/components/picture/ImageAssets';
import { EmptyState } from '@/components/status/EmptyState';

/** Stands where the shop has nothing to show. */
export const NoRecordFoundComponent = ({ contentText }: { contentText?: string }) => (
  <EmptyState picture={Pictures.noDataFound} text={contentText || 'Sorry ! No Items Found.'} />
);

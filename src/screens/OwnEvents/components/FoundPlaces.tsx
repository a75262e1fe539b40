import { EmptyState } from '@/components/EmptyState';

/** Stands above what was found before: without a place there is no event. */
export const NoPlaces = ({ onRetry }: { onRetry: () => void }) => (
  <EmptyState
    text="The places could not be loaded."
    action={{ text: 'Try again', onPress: onRetry }}
  />
);

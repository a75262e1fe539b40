import { RefreshControl } from 'react-native';

import { Colors } from './Colors';

export interface PullToRefreshProps {
  refreshing: boolean;
  onRefresh: () => void;
  /** False while there is nothing to refresh yet. */
  enabled?: boolean;
}

/** The `refreshControl` of a list or a scrolling page. */
export function PullToRefresh(props: PullToRefreshProps) {
  return <RefreshControl colors={[Colors.Common_Red]} tintColor={Colors.Common_Red} {...props} />;
}

import { RefreshControl } from 'react-native';

import { Colors } from '../theme/Colors';

export interface PullToRefreshProps {
  refreshing: boolean;
  onRefresh: () => void;
  /** False while the first data is still loading. */
  enabled?: boolean;
}

/** Use this as the `refreshControl` of a list or a scroll view. */
export function PullToRefresh(props: PullToRefreshProps) {
  return <RefreshControl colors={[Colors.Common_Red]} tintColor={Colors.Common_Red} {...props} />;
}

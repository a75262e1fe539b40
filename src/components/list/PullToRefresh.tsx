import { RefreshControl } from 'react-native';

import { Colors } from '../theme/Colors';

export interface PullToRefreshProps {
  refreshing: boolean;
  onRefresh: () => void;
  /** False while there is nothing to refresh yet. */
  enabled?: boolean;
  /** What is refreshed begins with a picture, over which a browser's button lies. */
  beginsWithPicture?: boolean;
}

/** The `refreshControl` of a list or a scrolling page. */
export function PullToRefresh({ beginsWithPicture: _isPulled, ...props }: PullToRefreshProps) {
  return <RefreshControl colors={[Colors.Common_Red]} tintColor={Colors.Common_Red} {...props} />;
}

import type { RefreshControlProps } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { PullToRefresh } from '@/common/device/PullToRefresh';

const { purple, white } = AppTheme.colors;

/** Android draws the spinner on a white disc, iOS directly on the screen's background. */
export const ActivityFeedRefreshControl = (props: RefreshControlProps) => (
  <PullToRefresh {...props} colors={[purple]} tintColor={white} />
);

import { RefreshControl, type RefreshControlProps } from 'react-native';

/** The `refreshControl` of a scroll view. Wrappers must pass on all props: the scroll view adds `style` and `children`. */
export const PullToRefresh = (props: RefreshControlProps) => <RefreshControl {...props} />;

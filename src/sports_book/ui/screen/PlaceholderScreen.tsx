import { useNavigationState, useRoute } from '@react-navigation/native';

import { ListEmpty } from '@/ui/status/ListEmpty';

import { RegularHeader } from './RegularHeader';
import { Screen } from './Screen';

/** Stands in for every screen that is still to be built. */
export function PlaceholderScreen() {
  const { key, name } = useRoute();
  const hasWayBack = useNavigationState(({ type, routes }) => type === 'stack' && routes[0]?.key !== key);
  return (
    <>
      {hasWayBack && <RegularHeader title="" />}
      <Screen testID={name}>
        <ListEmpty type="notBuilt" />
      </Screen>
    </>
  );
}

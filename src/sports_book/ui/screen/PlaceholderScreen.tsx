import { useNavigationState, useRoute } from '@react-navigation/native';

import { ListEmpty } from '@/ui/status/ListEmpty';

import { RegularHeader } from './RegularHeader';
import { Screen } from './Screen';

/** A placeholder for screens that are not built yet. */
export function PlaceholderScreen() {
  const { key, name } = useRoute();
  const canGoBack = useNavigationState(({ type, routes }) => type === 'stack' && routes[0]?.key !== key);
  return (
    <>
      {canGoBack && <RegularHeader title="" />}
      <Screen testID={name}>
        <ListEmpty type="notBuilt" />
      </Screen>
    </>
  );
}

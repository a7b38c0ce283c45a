import type { ScreenProps } from '@/common/navigation/routes';
import { useSocialUser } from '@/screens/social/shared/profile/useSocialUser';
import { RegularHeader } from '@/ui/screen/RegularHeader';
import { Screen } from '@/ui/screen/Screen';

import { FollowingList } from './FollowingList';

export function FollowingListScreen({ route }: ScreenProps<'FollowingListScreen'>) {
  const user = useSocialUser(route.params.userFKey);
  return (
    <>
      <RegularHeader title="Following" />
      <Screen withTopShadow>{user && <FollowingList following={user.following} />}</Screen>
    </>
  );
}

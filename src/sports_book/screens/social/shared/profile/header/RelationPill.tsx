import { useRef } from 'react';
import Animated from 'react-native-reanimated';

import type { SocialUser } from '@/model/social/users';
import { UserRelationStatus } from '@/screens/social/shared/players/UserRelationStatus';
import { SocialFeedAPI } from '@/server/social/SocialFeedAPI';
import { useOneAtATime } from '@/ui/hooks/useOneAtATime';
import { ConfirmationModal } from '@/ui/modals/ConfirmationModal';
import type { ModalHandle } from '@/ui/modals/PortalModal';

import { fadeDistances, useFadeStyle } from './collapse';
import { HeaderControl } from './HeaderControl';

/** Shows that the user follows this player, and offers to unfollow. */
export function RelationPill({ profile }: { readonly profile: SocialUser }) {
  const confirmation = useRef<ModalHandle>(null);
  const fade = useFadeStyle(fadeDistances.content);
  const unfollow = useOneAtATime(() => {
    confirmation.current?.hide();
    return SocialFeedAPI.safeBlockingUnFollowUser(profile.user_fkey);
  });

  return (
    <HeaderControl>
      <Animated.View style={fade}>
        <UserRelationStatus
          size="large"
          relationStatus={profile.relation}
          onPress={() => confirmation.current?.show()}
        />
      </Animated.View>
      <ConfirmationModal
        ref={confirmation}
        title="Unfollow"
        description={`Do you want to unfollow ${profile.username}?`}
        buttonsType="confirm"
        onSubmit={unfollow}
        onCancel={() => confirmation.current?.hide()}
      />
    </HeaderControl>
  );
}

/*
 * Shows the avatar creator's web page and listens to what it posts. Each message goes, with its
 * origin, through exportedAvatarOf; a recognised export is sent to the server, and a successful
 * reply leads on to ChangeAvatarScreen. Other messages are dropped silently.
 */
import { useNavigation } from '@react-navigation/native';

import { AppTheme } from '@/common/AppTheme';
import { WebPage } from '@/common/device/WebPage';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { SocialFeedAPI } from '@/server/social/SocialFeedAPI';
import { useOneAtATime } from '@/ui/hooks/useOneAtATime';
import { RegularHeader } from '@/ui/screen/RegularHeader';
import { Screen } from '@/ui/screen/Screen';

import { creatorUrl, exportedAvatarOf, SUBSCRIBE_MESSAGE } from './avatarCreator';

/** The vendor's avatar creator. A finished avatar is stored, and then customized on the selection screen. */
export function ChangeRPMAvatarScreen() {
  const navigation = useNavigation();

  const store = useOneAtATime(async (url: string, userId: string) => {
    const { response } = await SocialFeedAPI.safeBlockingUpdateProfileAvatar(url, userId);
    // The request can outlast the user's stay here, so focus is checked after the await. Without
    // that check a late reply would pull someone who has already left over to ChangeAvatarScreen.
    if (response && navigation.isFocused()) RootNavigation.navigate('ChangeAvatarScreen', { isAvatarUpdated: true });
  });

  const receive = (text: string, origin: string) => {
    const avatar = exportedAvatarOf(text, origin);
    if (avatar) store(avatar.url, avatar.userId);
  };

  return (
    <>
      <RegularHeader title="Avatar" />
      <Screen testID="ChangeRPMAvatarScreen" withTopShadow>
        <WebPage
          url={creatorUrl()}
          backgroundColor={AppTheme.colors.purple}
          postAfterLoad={SUBSCRIBE_MESSAGE}
          onMessage={receive}
        />
      </Screen>
    </>
  );
}

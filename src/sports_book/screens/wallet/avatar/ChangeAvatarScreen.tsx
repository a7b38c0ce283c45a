import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';

import { RootNavigation } from '@/common/navigation/RootNavigation';
import type { ScreenProps } from '@/common/navigation/routes';
import { SocialFeedAPI } from '@/server/social/SocialFeedAPI';
import { SocialSelectors } from '@/store/selectors/SocialSelectors';
import { Button } from '@/ui/controls/Button';
import { useOneAtATime } from '@/ui/hooks/useOneAtATime';
import type { ModalHandle } from '@/ui/modals/PortalModal';
import { HeaderContainer } from '@/ui/screen/HeaderContainer';
import { HeaderTitle } from '@/ui/screen/HeaderTitle';
import { Screen } from '@/ui/screen/Screen';
import { ListEmpty } from '@/ui/status/ListEmpty';
import { LoadingLayout } from '@/ui/status/LoadingLayout';

import { AvatarsSelection, type AvatarsSelectionHandle } from './AvatarsSelection';
import { Carpet } from './Carpet';
import { CustomizeAvatarModal } from './CustomizeAvatarModal';
import { useRPMAvailability } from './useRPMAvailability';

/** The server moves a stored avatar to the front of the list, so every update also returns the carousel there. */
export function ChangeAvatarScreen({ route }: ScreenProps<'ChangeAvatarScreen'>) {
  const navigation = useNavigation();
  const profile = useSelector(SocialSelectors.socialMyProfile);
  const { isLoading, isRPMAvailable } = useRPMAvailability();
  const { bottom } = useSafeAreaInsets();
  const [index, setIndex] = useState(0);
  const sheet = useRef<ModalHandle>(null);
  const carousel = useRef<AvatarsSelectionHandle>(null);
  const avatar = profile?.rpm_avatars[index];
  const isAvatarUpdated = route.params?.isAvatarUpdated;

  useEffect(() => {
    if (!isAvatarUpdated) return;
    sheet.current?.show();
    navigation.setParams({ isAvatarUpdated: undefined });
    carousel.current?.resetScroll();
  }, [isAvatarUpdated, navigation]);

  const select = useOneAtATime(async () => {
    if (!avatar) return;
    carousel.current?.resetScroll();
    await SocialFeedAPI.safeBlockingUpdateProfileAvatar(avatar.avatar_url);
  });

  const customize = useOneAtATime(async (background: string | undefined, expression: string, pose: string) => {
    if (!avatar) return;
    sheet.current?.hide();
    carousel.current?.resetScroll();
    await SocialFeedAPI.safeBlockingUpdateProfileAvatarCustomization(avatar.avatar_url, background, expression, pose);
  });

  return (
    <>
      <RegularChangeAvatarHeader onPress={() => RootNavigation.navigate('ChangeRPMAvatarScreen')} />
      <Screen testID="ChangeAvatarScreen">
        {isLoading ? (
          <LoadingLayout />
        ) : profile && isRPMAvailable ? (
          <>
            <Carpet />
            <AvatarsSelection ref={carousel} avatars={profile.rpm_avatars} index={index} onIndexChange={setIndex} />
            <Button
              type="secondary"
              label="Customize"
              containerStyle={styles.customize}
              onPress={() => sheet.current?.show()}
            />
            <Button
              label="Select Avatar"
              containerStyle={[styles.select, { marginBottom: bottom || 15 }]}
              onPress={select}
            />
          </>
        ) : (
          <ListEmpty type="rpmAvatar" />
        )}
      </Screen>
      {avatar && (
        <CustomizeAvatarModal ref={sheet} avatar={avatar} bgGradient={profile.rpm_bg_gradient} onSubmit={customize} />
      )}
    </>
  );
}

const RegularChangeAvatarHeader = ({ onPress }: { readonly onPress: () => void }) => (
  <HeaderContainer backButtonType="chevron-left" contentPosition="between">
    <HeaderTitle title="Avatar" />
    <Button size="small" type="secondary" label="Create New Avatar" onPress={onPress} />
  </HeaderContainer>
);

const styles = StyleSheet.create({ customize: { margin: 15 }, select: { marginHorizontal: 15 } });

import { useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import type { FeedPick } from '@/model/social/feed';
import { readSharedPick, sharedPickAddress } from '@/model/social/sharedPicks';
import { SocialUtils } from '@/model/social/SocialUtils';
import { storeReactionsOf } from '@/screens/social/shared/feed/useCustomerActivityPaging';
import { Card } from '@/screens/social/shared/pick_card/Card';
import type { CardPick } from '@/screens/social/shared/pick_card/CardPick';
import { avatarPropsOf } from '@/screens/social/shared/players/avatarPropsOf';
import { ProfileAvatar } from '@/screens/social/shared/players/ProfileAvatar';
import { VerifiedBadge } from '@/screens/social/shared/players/VerifiedBadge';
import { ReactionsContextProvider } from '@/screens/social/shared/reactions/ReactionsContextProvider';
import { SocialFeedAPI } from '@/server/social/SocialFeedAPI';
import { SocialSelectors } from '@/store/selectors/SocialSelectors';
import { ModalBase } from '@/ui/modals/ModalBase';
import { RegularLoadingContainer } from '@/ui/status/RegularLoadingContainer';
import { Text } from '@/ui/text/Text';

import type { SheetProps } from './SheetProps';

type Owner = Pick<FeedPick, 'user_fkey' | 'username' | 'rpm_avatar_half_body' | 'rpm_bgcolor'> &
  Partial<Pick<FeedPick, 'user_type' | 'rpm_bg_gradient'>>;

export interface FocusedPick {
  /** The JSON that the message carries, unchecked. */
  readonly pick: object;
  /** The message's sender. */
  readonly partialUserInfo: Owner;
}

interface OwnedPick {
  readonly pick: CardPick;
  readonly owner: Owner;
}

/** The pick as the social server has it now, or else as the message carries it. */
async function loadPick({ pick: carried, partialUserInfo }: FocusedPick): Promise<OwnedPick | null> {
  const address = sharedPickAddress(carried);
  if (!address) return null;
  const { response } = await SocialFeedAPI.safeBlockingGetPickData(address.pickKey, address.createdAt);
  if (response) {
    storeReactionsOf([response.pick]);
    return { pick: response.pick, owner: response.pick };
  }
  const pick = readSharedPick(carried, partialUserInfo.user_fkey);
  return pick && { pick, owner: partialUserInfo };
}

interface Props extends SheetProps {
  readonly focusedPick: FocusedPick | null;
}

/** Shows a shared pick and its owner. The pick can be copied from here. */
export const ChatPickModal = ({ ref, focusedPick, onHide, onClose }: Props) => (
  <ModalBase ref={ref} containerStyle={styles.sheet} onClose={onClose}>
    {focusedPick && <SharedPick focusedPick={focusedPick} onHide={onHide} />}
  </ModalBase>
);

function SharedPick({ focusedPick, onHide }: { readonly focusedPick: FocusedPick; readonly onHide: () => void }) {
  const [shown, setShown] = useState<OwnedPick | null>(null);

  async function onRequest() {
    const loaded = await loadPick(focusedPick);
    setShown(loaded);
    return loaded && { error: null };
  }

  return (
    <RegularLoadingContainer onRequest={onRequest}>
      {shown && (
        <ReactionsContextProvider>
          <OwnerRow owner={shown.owner} onLeave={onHide} />
          <Card pick={shown.pick} isHeaderSimplified onCopyPress={onHide} onCopyCounterPress={onHide} />
        </ReactionsContextProvider>
      )}
    </RegularLoadingContainer>
  );
}

function OwnerRow({ owner, onLeave }: { readonly owner: Owner; readonly onLeave: () => void }) {
  const { user_fkey: userFKey, user_type } = owner;
  const ownKey = useSelector(SocialSelectors.socialMyProfile)?.user_fkey;
  const openProfile = () =>
    requestAnimationFrame(() => {
      onLeave();
      RootNavigation.navigate('ActivityFeedProfileScreen', { userFKey });
    });

  return (
    <TouchableOpacity
      accessibilityRole="link"
      disabled={!userFKey || userFKey === ownKey}
      style={styles.owner}
      onPress={openProfile}
    >
      <ProfileAvatar size={50} {...avatarPropsOf(owner)} playerLevelBadgeURL={undefined} />
      <Text size={20} weight="bold" numberOfLines={1} style={styles.name}>
        {owner.username || 'Unknown username'}
      </Text>
      {!!user_type && SocialUtils.isInfluencer(user_type) && <VerifiedBadge />}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  sheet: { minHeight: 380, backgroundColor: AppTheme.colors.purple },
  owner: { flexDirection: 'row', alignItems: 'center', gap: 10, marginHorizontal: 15, marginBottom: 15 },
  name: { flexShrink: 1 },
});

import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSelector } from 'react-redux';

import { RootNavigation } from '@/common/navigation/RootNavigation';
import { readChatMessage } from '@/model/social/chatMessages';
import { SocialUtils } from '@/model/social/SocialUtils';
import type { FocusedPick } from '@/screens/event/chat/sheets/ChatPickModal';
import { ProfileAvatar } from '@/screens/social/shared/players/ProfileAvatar';
import { VerifiedBadge } from '@/screens/social/shared/players/VerifiedBadge';
import { PubNubManager } from '@/server/social/PubNubManager';
import type { AppState } from '@/store/rootReducer';
import { SocialSelectors } from '@/store/selectors/SocialSelectors';
import { Text } from '@/ui/text/Text';

import { Bubble } from './Bubble';
import { type ChatRow, sentAt } from './chatRows';
import { ItemSeparator } from './ItemSeparator';

const AVATAR_SIZE = 40;
const AVATAR_GAP = 10;

interface Props extends ChatRow {
  readonly onMessageAction: (timetoken: string) => void;
  readonly onPickPreviewPress: (pick: FocusedPick) => void;
}

/** Returns the URL, or an empty text if the social server does not use its host. */
function usePictureOfKnownHost(url: string) {
  return useSelector((state: AppState) => SocialSelectors.isPictureHostKnown(state, url)) ? url : '';
}

/** One row. Another user's name stands above the oldest bubble of a run, and their avatar beside the newest. */
export const Message = memo(function Message(props: Props) {
  const { envelope, isFirst, isLast, opensDay, onMessageAction, onPickPreviewPress } = props;
  const { text, userFkey, senderName, userType, rpmBgColor, ...sender } = readChatMessage(envelope);
  const profileUrl = usePictureOfKnownHost(sender.profileUrl);
  const playerLevelIcon = usePictureOfKnownHost(sender.playerLevelIcon);
  const gradients = useSelector(SocialSelectors.rpmBackgroundGradients);
  const rpmBgGradient = SocialUtils.getGradientConfigWithName(gradients, sender.rpmBgGradientName);
  const isOwn = PubNubManager.isOwnItem(userFkey);
  const isInfluencer = !!userType && SocialUtils.isInfluencer(userType);
  const hasAvatar = !isOwn && isFirst && !!rpmBgColor && !!userFkey;

  const openProfile = () => RootNavigation.navigate('ActivityFeedProfileScreen', { userFKey: userFkey });
  const openPick = (pick: object) =>
    onPickPreviewPress({
      pick,
      partialUserInfo: {
        rpm_avatar_half_body: profileUrl,
        user_type: userType,
        rpm_bgcolor: rpmBgColor ?? '',
        rpm_bg_gradient: rpmBgGradient,
        username: senderName,
        user_fkey: userFkey,
      },
    });

  return (
    <View testID={`Message.${envelope.timetoken}`}>
      {opensDay && <ItemSeparator time={sentAt(envelope)} />}
      <View style={[styles.row, isOwn && styles.ownRow, isLast && styles.startOfRun]}>
        {isLast && !isOwn && (
          <TouchableOpacity accessibilityRole="link" disabled={!userFkey} style={styles.nameLine} onPress={openProfile}>
            {isInfluencer && <VerifiedBadge size={15} customColor="gold" />}
            <Text
              size={12}
              weight="bold"
              color={isInfluencer ? 'gold' : 'secondaryParagraph'}
              numberOfLines={1}
              style={styles.name}
            >
              {senderName}
            </Text>
          </TouchableOpacity>
        )}
        <View style={styles.avatar}>
          {hasAvatar && (
            <ProfileAvatar
              size={AVATAR_SIZE}
              userFkey={userFkey}
              rpmAvatarUri={profileUrl}
              bgColor={rpmBgColor}
              bgGradient={rpmBgGradient}
              playerLevelBadgeURL={playerLevelIcon}
              onPress={openProfile}
            />
          )}
        </View>
        <Bubble
          envelope={envelope}
          text={text}
          isOwn={isOwn}
          pointsAtAvatar={hasAvatar}
          onMessageAction={onMessageAction}
          onPickPress={openPick}
        />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', paddingTop: 4, paddingHorizontal: 10 },
  ownRow: { justifyContent: 'flex-end' },
  startOfRun: { paddingTop: 30 },
  nameLine: {
    position: 'absolute',
    top: 8,
    left: 10 + AVATAR_SIZE + AVATAR_GAP,
    maxWidth: '75%',
    height: 22,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    overflow: 'hidden',
  },
  name: { flexShrink: 1 },
  avatar: { width: AVATAR_SIZE, marginRight: AVATAR_GAP },
});

import { memo } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { SocialUtils } from '@/model/social/SocialUtils';
import { offerScale } from '@/screens/sports/cards/cardSizes';
import { AvatarUtils } from '@/ui/images/AvatarUtils';
import { SkeletonLoadingImage } from '@/ui/images/SkeletonLoadingImage';
import { Text } from '@/ui/text/Text';

const skeletonHalfBody: number = require('@/assets/pictures/skeletonHalfBody.webp');

interface Props {
  readonly variant: 'influencer' | 'player';
  readonly avatar: string;
  readonly username: string;
  readonly userFKey: string;
  readonly testID: string;
}

/** The person behind an offer. A press opens their profile, if they have one. */
export const CardBoostedAvatar = memo(function CardBoostedAvatar({ username, userFKey, testID, ...props }: Props) {
  const hasProfile = SocialUtils.isValidUserFKey(userFKey);
  return (
    <Pressable
      testID={testID}
      role={hasProfile ? 'link' : undefined}
      disabled={!hasProfile}
      onPress={() => RootNavigation.navigate('ActivityFeedProfileScreen', { userFKey })}
      style={({ pressed }) => [styles.column, pressed && styles.pressed]}
    >
      <SkeletonLoadingImage
        testID={`${testID}.image`}
        source={AvatarUtils.getHalfBodyUserAvatarSource(props.avatar)}
        skeletonSource={skeletonHalfBody}
        style={styles[props.variant]}
      />
      {!!username && (
        <Text size={11} numberOfLines={1} style={styles.username}>
          @{username}
        </Text>
      )}
    </Pressable>
  );
});

const picture = (side: number, left: number) =>
  ({ position: 'absolute', bottom: 0, left, width: side, height: side }) as const;

const styles = StyleSheet.create({
  column: { width: 100, alignItems: 'flex-start', justifyContent: 'flex-end' },
  pressed: { opacity: 0.6 },
  influencer: picture(160 * offerScale, -20),
  player: picture(120, -10),
  // The name has its own background, because the shirt behind it can be any colour.
  username: {
    marginLeft: 10,
    marginBottom: 8,
    paddingHorizontal: 5,
    paddingVertical: 2,
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: AppTheme.colors.purpleOpacity(0.8),
  },
});

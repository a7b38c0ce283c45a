import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { SocialUtils } from '@/model/social/SocialUtils';
import type { SocialUser } from '@/model/social/users';
import { VerifiedBadge } from '@/screens/social/shared/players/VerifiedBadge';
import { Text } from '@/ui/text/Text';

import { COLLAPSIBLE_USERNAME_CONTAINER_HEIGHT } from './collapse';

interface Props {
  readonly profile: SocialUser;
  /** How the row follows the collapse. */
  readonly style: ComponentProps<typeof Animated.View>['style'];
  readonly maxNameWidth?: number;
  /** Rendered after the name. */
  readonly children?: ReactNode;
}

export const UsernameRow = ({ profile, style, maxNameWidth, children }: Props) => (
  <Animated.View pointerEvents="box-none" style={[styles.row, style]}>
    <View pointerEvents="none" style={[styles.name, { maxWidth: maxNameWidth }]}>
      {SocialUtils.isInfluencer(profile.user_type) && <VerifiedBadge />}
      <Text accessibilityRole="header" size={18} weight="bold" numberOfLines={1} style={styles.shrinking}>
        {profile.username}
      </Text>
    </View>
    {children}
  </Animated.View>
);

const styles = StyleSheet.create({
  row: {
    height: COLLAPSIBLE_USERNAME_CONTAINER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 15,
    // Above the footer's gradient.
    zIndex: 1,
  },
  name: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 5 },
  shrinking: { flexShrink: 1 },
});

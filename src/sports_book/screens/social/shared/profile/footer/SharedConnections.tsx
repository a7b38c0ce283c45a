import { StyleSheet, View } from 'react-native';

import type { UserProfileReply } from '@/model/social/AdapterQSMGetUserProfileResponse';
import { AvatarImage } from '@/screens/social/shared/players/AvatarImage';
import { avatarPropsOf } from '@/screens/social/shared/players/avatarPropsOf';
import { MarkdownUtils } from '@/ui/text/MarkdownUtils';
import { Text } from '@/ui/text/Text';

import { getSharedConnectionsText } from './getSharedConnectionsText';

const AVATAR_SIZE = 24;

/** Those of the player's followers whom the user follows. */
export function SharedConnections({ shared_connections }: Pick<UserProfileReply, 'shared_connections'>) {
  const { count_total, top_users } = shared_connections;
  const names = top_users.map(({ username }) => username);

  return (
    <View pointerEvents="none" style={styles.row}>
      <View style={styles.avatars}>
        {top_users.map((user) => (
          <AvatarImage key={user.user_fkey} size={AVATAR_SIZE} {...avatarPropsOf(user)} style={styles.avatar} />
        ))}
      </View>
      <Text size={12} color="secondaryParagraph" style={styles.text}>
        {MarkdownUtils.getSplitText(getSharedConnectionsText(count_total, names)).map((part, index) => {
          const name = MarkdownUtils.getParsedText(part);
          if (!name) return part;
          return (
            <Text key={index} size="inherit">
              {name.value}
            </Text>
          );
        })}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, marginHorizontal: 15, marginBottom: 15 },
  avatars: { flexDirection: 'row', paddingRight: AVATAR_SIZE / 2 },
  avatar: { marginRight: -AVATAR_SIZE / 2 },
  text: { flex: 1 },
});

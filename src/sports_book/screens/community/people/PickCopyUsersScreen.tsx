import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import type { ScreenProps } from '@/common/navigation/routes';
import { SocialFeedAPI } from '@/server/social/SocialFeedAPI';
import { SocialSelectors } from '@/store/selectors/SocialSelectors';
import { RegularHeader } from '@/ui/screen/RegularHeader';
import { Screen } from '@/ui/screen/Screen';
import { RegularLoadingContainer } from '@/ui/status/RegularLoadingContainer';
import { Text } from '@/ui/text/Text';

import { UserRowType } from './list/rowActions';
import { NO_USERS } from './list/shownUsers';
import { UsersList } from './list/UsersList';

/** The players who copied a pick. The server decides which of them are listed, and counts the others. */
export function PickCopyUsersScreen({ route }: ScreenProps<'PickCopyUsersScreen'>) {
  const { user_fkey } = useSelector(SocialSelectors.combinedAuthenticatedUserProfile);
  const [copiers, setCopiers] = useState({ users: NO_USERS, hidden_copy_count: 0 });

  async function loadCopiers() {
    const result = await SocialFeedAPI.safeBackgroundGetPickCopyUsers(user_fkey, route.params.pickFKey);
    if (!result.error) setCopiers(result.response);
    return result;
  }

  return (
    <>
      <RegularHeader title="Copy Pick Tracker" />
      <Screen withTopShadow>
        <RegularLoadingContainer onRequest={loadCopiers}>
          <UsersList
            type={UserRowType.FOLLOW}
            data={copiers.users}
            ListFooterComponent={<CopyUsersListFooter count={copiers.hidden_copy_count} />}
          />
        </RegularLoadingContainer>
      </Screen>
    </>
  );
}

const CopyUsersListFooter = ({ count }: { readonly count: number }) =>
  count > 0 && (
    <Text size={12} style={styles.footer}>
      Additional <Text size="inherit" weight="bold">{`${count} users`}</Text>
      {' have copied this ticket,\nbut are not listed above'}
    </Text>
  );

const styles = StyleSheet.create({ footer: { marginVertical: 20, lineHeight: 18, textAlign: 'center' } });

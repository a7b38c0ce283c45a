/*
 * Shows the first few picks of followed players in a section and the full list in a sheet. Both
 * draw the same card from the same `proposals`; a button opens the sheet through a ref, and the
 * cards inside it can close it again. A user who is not signed in gets no section at all.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import type { FriendProposal } from '@/model/social/eventStats';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { Button } from '@/ui/controls/Button';
import { CardContainer } from '@/ui/layout/CardContainer';
import { ModalBase } from '@/ui/modals/ModalBase';
import type { ModalHandle } from '@/ui/modals/PortalModal';
import { Text } from '@/ui/text/Text';

import { FriendsAndFollowsProposal } from './FriendsAndFollowsProposal';
import { StatsSection } from './StatsSection';

/**
 * Also the threshold for the button: 3 proposals give none, and 5 give one that announces 2 more.
 */
const SHOWN_COUNT = 3;

/** What the players whom the user follows have picked. A sheet lists all of it. */
export function FriendsAndFollows({ proposals }: { readonly proposals: readonly FriendProposal[] }) {
  const sheet = useRef<ModalHandle>(null);
  const isAuthenticated = useSelector(AppSelectors.isAuthenticated);
  // This return must stay below the hooks, because signing in or out while mounted would otherwise
  // change the number of hooks called.
  if (!isAuthenticated) return null;
  // Given to the cards in the sheet only, so that it does not stay open over the profile screen.
  // The inline cards have nothing to close.
  const hideSheet = () => sheet.current?.hide();

  // The sheet repeats the proposals already shown inline, so its list is complete. `scrollProps`
  // is spread first, which lets the props written after it win if a name occurs twice.
  return (
    <StatsSection title="Friends and follows">
      {proposals.length === 0 && <EmptyFriendsAndFollows />}
      {proposals.slice(0, SHOWN_COUNT).map((proposal, index) => (
        <FriendsAndFollowsProposal key={index} proposal={proposal} />
      ))}
      {proposals.length > SHOWN_COUNT && (
        <Button
          size="small"
          type="secondary"
          color="gold"
          label={`${proposals.length - SHOWN_COUNT}  More`}
          containerStyle={styles.more}
          onPress={() => sheet.current?.show()}
        />
      )}
      <ModalBase ref={sheet} testID="FriendsAndFollowsProposalsModal" fullHeight containerStyle={styles.sheet}>
        {(scrollProps) => (
          <Animated.FlatList
            {...scrollProps}
            data={proposals}
            initialNumToRender={7}
            renderItem={({ item }) => <FriendsAndFollowsProposal proposal={item} onPress={hideSheet} />}
            ListHeaderComponent={SheetTitle}
          />
        )}
      </ModalBase>
    </StatsSection>
  );
}

/**
 * Defined at module level so that the list gets the same component type on each render and does
 * not remount its header.
 */
const SheetTitle = () => (
  <Text role="heading" size={22} weight="bold" style={[styles.centered, styles.sheetTitle]}>
    Friends and Follows
  </Text>
);

/**
 * Reached only by a signed-in user, as the parent returns earlier otherwise.
 */
const EmptyFriendsAndFollows = () => (
  <CardContainer height={135} contentContainerStyle={styles.empty}>
    <Text weight="bold" style={styles.centered}>
      {'Follow others to see what\nthey’re playing'}
    </Text>
    <Button size="small" label="Find Friends" onPress={() => RootNavigation.navigate('SearchUsersScreen')} />
  </CardContainer>
);

const styles = StyleSheet.create({
  more: { width: 100, alignSelf: 'center', marginBottom: 15 },
  sheet: { backgroundColor: AppTheme.colors.purple },
  sheetTitle: { marginBottom: 15 },
  centered: { textAlign: 'center' },
  empty: { justifyContent: 'center', gap: 15, paddingHorizontal: 15 },
});

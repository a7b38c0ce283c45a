import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import type { FlatList } from 'react-native';

import { useNewestReply } from '@/common/async/useNewestReply';
import type { ShortUser } from '@/model/social/users';
import type { Refreshable } from '@/screens/community/people/FollowingList';
import { UserRowType } from '@/screens/community/people/list/rowActions';
import { type Users, NO_USERS, withStoredProfiles } from '@/screens/community/people/list/shownUsers';
import { UsersList } from '@/screens/community/people/list/UsersList';
import { SocialFeedAPI } from '@/server/social/SocialFeedAPI';
import { SearchBar } from '@/ui/controls/SearchBar';
import { Spacing } from '@/ui/layout/Spacing';
import { RegularLoadingContainer } from '@/ui/status/RegularLoadingContainer';

import { InviteFriendsBanner } from './InviteFriendsBanner';
import { useUserSearch } from './useUserSearch';

/** The search by username, and the server's suggestions while the field is empty. */
export function DiscoverUsersTab({ ref }: { readonly ref?: Ref<Refreshable> }) {
  const { text, results, ...search } = useUserSearch();
  const [suggestions, setSuggestions] = useState(NO_USERS);
  const load = useNewestReply(({ users }: { readonly users: Users }) => setSuggestions(users));
  const resultsList = useRef<FlatList<ShortUser>>(null);

  const loadSuggestions = () => load(SocialFeedAPI.safeBackgroundGetSuggestedFollowers());

  function handleChangeText(typed: string) {
    search.handleChangeText(typed);
    if (!typed) setSuggestions(withStoredProfiles);
  }

  useImperativeHandle(ref, () => ({ refresh: text ? search.refresh : loadSuggestions }));
  useEffect(() => resultsList.current?.scrollToOffset({ offset: 0, animated: false }), [results.text]);

  return (
    <>
      <Spacing top={15} />
      <SearchBar
        placeholder="Search"
        value={text}
        onChangeText={handleChangeText}
        maxLength={32}
        autoCapitalize="none"
        autoComplete="username"
        returnKeyType="search"
      />
      <RegularLoadingContainer isRequestBackground={!!text || suggestions.length > 0} onRequest={loadSuggestions}>
        {text ? (
          <UsersList
            key="results"
            ref={resultsList}
            testID="SearchResultsList"
            type={UserRowType.FOLLOW}
            data={results.users}
            onLoadMore={search.handleLoadMore}
            isMoreUsersLoading={search.isMoreUsersLoading}
          />
        ) : (
          <UsersList
            key="suggestions"
            testID="SuggestedFollowersList"
            type={UserRowType.FOLLOW}
            data={suggestions}
            ListHeader={<InviteFriendsBanner />}
          />
        )}
      </RegularLoadingContainer>
    </>
  );
}

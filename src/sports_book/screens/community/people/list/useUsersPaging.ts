import { useRef, useState } from 'react';

import type { ShortUser } from '@/model/social/users';
import { FOLLOW_PAGE_SIZE } from '@/server/social/SocialFeedAPI';
import { type ErrorParams, failureOf } from '@/ui/status/errorParams';

import { NO_USERS, type Users, withStoredProfiles } from './shownUsers';
import { appendUsers, type PageRequest, UserPages } from './UserPages';

/**
 * Pages through the followers or followings, one request at a time. A failed refresh sets no `error`.
 *
 * @param initialUsers page 1 as it came with the profile; read only once
 * @param hasLeft whether a listed player is no longer in the server's list
 */
export function useUsersPaging(
  request: PageRequest,
  initialUsers?: Users | null,
  hasLeft?: (user: ShortUser) => boolean,
) {
  const [users, setUsers] = useState(() => withStoredProfiles(initialUsers ?? NO_USERS));
  const [pages] = useState(() => new UserPages(request, users.length ? 1 : 0));
  const [isMoreLoading, setIsMoreLoading] = useState(false);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [error, setError] = useState<ErrorParams | null>(null);
  const leftBeforeLastPage = useRef(0);

  async function handleLoadMoreUsers() {
    if (!pages.canLoadMore) return;
    // Each player who leaves moves another one up into the pages already loaded, so those are requested again.
    const left = hasLeft ? users.filter(hasLeft).length : 0;
    const pagesBack = Math.ceil(Math.max(0, left - leftBeforeLastPage.current) / FOLLOW_PAGE_SIZE);
    leftBeforeLastPage.current = left;

    setIsMoreLoading(true);
    const result = await pages.load(Math.max(1, pages.lastPage + 1 - pagesBack));
    setIsMoreLoading(false);
    setError(failureOf(result, 'handleLoadMoreUsers'));
    if (!result.error) setUsers((listed) => appendUsers(listed, result.response.users));
  }

  async function handleRefresh({ isSilent = false } = {}) {
    if (pages.isLoading) return;
    setIsRefreshing(!isSilent);
    const result = await pages.load(1);
    setIsRefreshing(false);
    if (result.error) return;
    leftBeforeLastPage.current = 0;
    setUsers(result.response.users);
    setError(null);
  }

  return { users, isMoreLoading, isRefreshing, error, handleLoadMoreUsers, handleRefresh };
}

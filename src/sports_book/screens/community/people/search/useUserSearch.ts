import { useRef, useState } from 'react';

import { AsyncLock } from '@/common/async/AsyncLock';
import { NO_USERS } from '@/screens/community/people/list/shownUsers';
import { appendUsers, UserPages } from '@/screens/community/people/list/UserPages';
import { SocialFeedAPI } from '@/server/social/SocialFeedAPI';
import { FormValidators } from '@/ui/form/FormValidators';
import { useDebounced } from '@/ui/hooks/useDebounced';

const TYPING_PAUSE_MILLIS = 300;

const lock = new AsyncLock();

/** The search by username. A reply counts only while its text is in the field; a failure leaves the results. */
export function useUserSearch() {
  const [text, setText] = useState('');
  const [results, setResults] = useState({ text, users: NO_USERS });
  const [isMoreUsersLoading, setIsMoreUsersLoading] = useState(false);
  /** The pages of the text in the field. Null while the field is empty. */
  const search = useRef<UserPages>(null);
  const afterPause = useDebounced(
    (task: () => unknown) => void lock.acquire('usersSearchResponse', task),
    TYPING_PAUSE_MILLIS,
  );

  async function loadFirstPage(pages: UserPages, searched: string) {
    if (pages.isLoading) return;
    const { error, response } = await pages.load(1);
    if (error) pages.resume();
    else if (pages === search.current) setResults({ text: searched, users: response.users });
  }

  function handleChangeText(typed: string) {
    if (!FormValidators.usernameSearchPattern.test(typed)) return;
    const pages = typed ? new UserPages((page) => SocialFeedAPI.safeBackgroundSearchUsers(typed, page)) : null;
    search.current = pages;
    setText(typed);
    setIsMoreUsersLoading(false);
    if (pages) {
      afterPause(() => pages === search.current && loadFirstPage(pages, typed));
    } else {
      afterPause.cancel();
      setResults({ text: typed, users: NO_USERS });
    }
  }

  async function handleLoadMore() {
    const pages = search.current;
    // Until page 1 has arrived, the results shown are those of an earlier text.
    if (!pages?.lastPage || !pages.canLoadMore) return;
    setIsMoreUsersLoading(true);
    const { error, response } = await pages.load(pages.lastPage + 1);
    if (pages !== search.current) return;
    setIsMoreUsersLoading(false);
    if (!error) setResults((shown) => ({ ...shown, users: appendUsers(shown.users, response.users) }));
  }

  function refresh() {
    if (search.current) void loadFirstPage(search.current, text);
  }

  return { text, results, isMoreUsersLoading, handleChangeText, handleLoadMore, refresh };
}

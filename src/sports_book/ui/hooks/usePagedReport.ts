import { uniqBy } from 'es-toolkit/array';
import { useRef, useState } from 'react';

import { useNewestRequest } from '@/common/async/useNewestRequest';
import type { ApiResult } from '@/model/protocol/ApiResult';
import { ScrollingLoadAction } from '@/server/api/PrivateCoreApi';

/** On a next page, this merge code means that the page must be ignored. */
const IGNORE_PAGE = 3050;

/** One of the core server's reports that are paged by a cursor, newest first. */
export interface PagedReport<Reply, Item> {
  /** @param cursor the key of the last item received; empty for the first page */
  readonly request: (cursor: string, action: ScrollingLoadAction) => Promise<ApiResult<Reply>>;
  /** The items of a page. May load more data for them first, but must not reject. */
  readonly itemsOf: (reply: Reply) => readonly Item[] | Promise<readonly Item[]>;
  readonly keyOf: (item: Item) => string;
}

/**
 * Pass `loadFirstPage` to a `RegularLoadingContainer` and `loadNextPage` to the list's `onEndReached`. One page loads at
 * a time, and a next page that fails changes nothing. `loadFirstPage` starts over and drops the replies still to come.
 */
export function usePagedReport<Reply extends { readonly merge_code: number }, Item>(report: PagedReport<Reply, Item>) {
  const { request, itemsOf, keyOf } = report;
  const [items, setItems] = useState<readonly Item[]>([]);
  const newest = useNewestRequest();
  /** Where the next page starts. Null while a page is loading, and after the last one. */
  const nextCursor = useRef<string | null>(null);

  function continueAfter(page: readonly Item[]) {
    const last = page.at(-1);
    nextCursor.current = last ? keyOf(last) : null;
  }

  async function loadFirstPage() {
    const isWanted = newest.begin();
    nextCursor.current = null;
    const result = await request('', ScrollingLoadAction.FIRST_PAGE);
    const page = !result.error && isWanted() && (await itemsOf(result.response));
    if (page && isWanted()) {
      setItems(page);
      continueAfter(page);
    }
    return result;
  }

  async function loadNextPage() {
    const cursor = nextCursor.current;
    if (cursor === null) return;
    const isWanted = newest.begin();
    nextCursor.current = null;
    const { error, response } = await request(cursor, ScrollingLoadAction.NEXT_PAGE);
    const page = !error && response.merge_code !== IGNORE_PAGE && isWanted() && (await itemsOf(response));
    if (!isWanted()) return;
    if (page) {
      setItems((shown) => uniqBy([...shown, ...page], keyOf));
      continueAfter(page);
    } else {
      nextCursor.current = cursor;
    }
  }

  return { items, loadFirstPage, loadNextPage };
}

import { uniqBy } from 'es-toolkit/array';

import type { ApiResult } from '@/model/protocol/ApiResult';

import type { Users } from './shownUsers';

/** @param page counts from 1 */
export type PageRequest = (page: number) => Promise<ApiResult<{ readonly users: Users }>>;

/** Players move between pages as the server's list changes, so those already listed are skipped. */
export const appendUsers = (listed: Users, page: Users) => uniqBy([...listed, ...page], (user) => user.user_fkey);

/** The position in a server list that comes in numbered pages. An empty page or a failure ends it. */
export class UserPages {
  isLoading = false;
  private hasMore = true;

  /** @param lastPage the last page received; 0 if there is none yet */
  constructor(
    private readonly request: PageRequest,
    public lastPage = 0,
  ) {}

  get canLoadMore() {
    return this.hasMore && !this.isLoading;
  }

  /** Allows a next page again after the list has ended. */
  resume() {
    this.hasMore = true;
  }

  async load(page: number) {
    this.isLoading = true;
    const result = await this.request(page);
    this.isLoading = false;
    this.hasMore = !result.error && result.response.users.length > 0;
    if (!result.error) this.lastPage = page;
    return result;
  }
}

import { AppStore } from '@/store/AppStore';

/** -1 while nobody is signed in. */
export const signedInUserId = (): number => AppStore.staticGetState().sportsBook.profile.user_id;

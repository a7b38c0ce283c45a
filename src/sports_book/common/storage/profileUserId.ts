import { AppStore } from '@/store/AppStore';

/** The user whose profile is stored, even if the sign-in is not complete yet. -1 if there is none. */
export const profileUserId = (): number => AppStore.staticGetState().sportsBook.profile.user_id;

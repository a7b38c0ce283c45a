import { RootNavigation } from '@/common/navigation/RootNavigation';

/** Closes the shop's screens, if any are open. */
export const openWallet = () => RootNavigation.navigate('PROFILE', { shouldOpenWallet: true });

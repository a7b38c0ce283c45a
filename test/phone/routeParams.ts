import { IdentityVerificationMode, PhoneVerificationMode } from '@/common/codes/verificationModes';
import type { RouteName, RouteParams } from '@/common/navigation/routes';
import { LocationCheckStatus } from '@/server/location/LocationCheckStatus';

import type { LocalServer } from '../../local_server/LocalServer';

const mode = PhoneVerificationMode.CONST_1_REQUIRED_AFTER_SIGN_UP;

const vendorPage = ({ origin }: LocalServer) => ({
  verificationUrl: `${origin}/u/identity_check`,
  verificationMode: IdentityVerificationMode.CONST_2_VIP,
});

/** The parameters with which the walks open a route. A route that takes none needs no row. */
export const routeParams: { readonly [Name in RouteName]?: (server: LocalServer) => RouteParams<Name> } = {
  ActivityFeedProfileScreen: ({ community }) => ({ userFKey: community.players[0]!.key }),
  MoreMarketsScreen: ({ day }) => {
    // An upcoming college game has the most tabs.
    const { key, listing } = day.games.find(
      (game) => game.phase === 'prematch' && game.seat.league.shortName === 'NCAAB',
    )!;
    return { eventConflictFkey: key, eventChannelId: listing.channel };
  },
  SignUpConfirmationScreen: () => ({
    signUpFilledData: { username: 'casey', email: 'casey@example.com', password: 'Example-123' },
  }),
  SportsMenuScreen: () => ({ preMatchLeagues: [] }),
  VerifyIdentityHomeScreen: () => ({ type: 'placePick' }),
  VerifyIdentityPendingScreen: () => ({ verificationMode: IdentityVerificationMode.CONST_2_VIP }),
  VerifyIdScreen: vendorPage,
  VerifyLocationScreen: () => ({
    locationState: { status: LocationCheckStatus.CONST_1_PERMISSION_DENIED, debugInfo: '' },
  }),
  VerifyPersonalDetailsScreen: vendorPage,
  VerifyPhoneNumberConfirmScreen: () => ({ phoneNumber: '+12125550123', mode }),
  VerifyPhoneNumberScreen: () => ({ mode }),
};

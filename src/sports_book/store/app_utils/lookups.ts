import { AppUtilsCore } from '@/common/AppUtilsCore';
import { Constants } from '@/common/config/Constants';
import type { RouteName } from '@/common/navigation/routes';
import type { Data__SB_QuarnCash_Place_Straight_Pick_Selection_Limit_Def as CashLimit } from '@/model/account/AdapterSBUserProfile';

/** The screens above the home tabs on which the minimised ticket stays visible. */
const TICKET_ROUTES: readonly string[] = [
  'MoreMarketsScreen',
  'ActivityFeedProfileScreen',
  'SearchEventScreen',
] satisfies RouteName[];

export const isTicketShown = (routes: readonly { readonly name: string }[] | null | undefined) =>
  routes?.some(({ name }) => TICKET_ROUTES.includes(name)) ?? false;

export const extractQuarnCashLimit = (limits: readonly CashLimit[] | null | undefined, code: number | undefined) =>
  limits?.find(({ limit_code }) => limit_code === code) ?? null;

export const getConvertedToSelectedUSAStates = () => AppUtilsCore.convertStringArrayToSelectArray(Constants.usaStates);

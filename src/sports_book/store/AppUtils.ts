import { Dimensions } from 'react-native';

import { AppUtilsCore } from '@/common/AppUtilsCore';
import { Constants } from '@/common/config/Constants';
import * as links from '@/common/navigation/links';
import { PersistentStorage } from '@/common/storage/PersistentStorage';

import * as arenas from './app_utils/arenas';
import * as badges from './app_utils/badges';
import * as bundles from './app_utils/bundles';
import * as contactSubjects from './app_utils/contactSubjects';
import * as events from './app_utils/events';
import { handleLeaderboardNav } from './app_utils/handleLeaderboardNav';
import * as lookups from './app_utils/lookups';
import * as pods from './app_utils/pods';
import * as transactions from './app_utils/transactions';

/** The app's general helpers under one name. Each subject lives in a file of its own and is listed here. */
export class AppUtils extends AppUtilsCore {
  /** A developer can shorten it, to see the app as on a smaller phone. */
  static get deviceHeight() {
    const { height } = Dimensions.get('window');
    if (!PersistentStorage.getDevDeviceHeightEnabled()) return height;
    return Math.round((height * (PersistentStorage.getDevDeviceHeight() || 100)) / 100);
  }

  static readonly openRemoteUrl = links.openRemoteUrl;
  static readonly openUrlPreview = links.openUrlPreview;
  static readonly openSweepstakesRules = () => links.openUrlPreview(Constants.remoteUrls.sweepstakes);
  static readonly openTermsOfUse = () => links.openUrlPreview(Constants.remoteUrls.termsOfUse);
  static readonly openPrivacyPolicy = () => links.openUrlPreview(Constants.remoteUrls.privacyPolicy);
  static readonly handleUpdateApp = links.openStorePage;
  static readonly handleLeaderboardNav = handleLeaderboardNav;

  static readonly mapArenasToTabFilter = arenas.mapArenasToTabFilter;

  static readonly toWonBadges = badges.toWonBadges;
  static readonly toLockedBadges = badges.toLockedBadges;

  static readonly isQuarnCashBundle = bundles.isQuarnCashBundle;
  static readonly isBundleBonusSelectAvailable = bundles.isBundleBonusSelectAvailable;
  static readonly isBundlePriceDoubled = bundles.isBundlePriceDoubled;
  static readonly isPlayableTotalBalanceRestricted = bundles.isPlayableTotalBalanceRestricted;
  static readonly isRestrictionVisibleOnPlayableBalance = bundles.isRestrictionVisibleOnPlayableBalance;

  static readonly getSubjectLineByIndex = contactSubjects.getSubjectLineByIndex;
  static readonly getSubjectsValues = contactSubjects.getSubjectsValues;

  static readonly sortEvents = events.sortEvents;
  static readonly sortMarketTabs = events.sortMarketTabs;
  static readonly sortProposalEntriesByConflictFkey = events.sortProposalEntriesByConflictFkey;
  static readonly getEventFKeyPrefix = events.getEventFKeyPrefix;
  static readonly getEventByConflictKey = events.getEventByConflictKey;
  static readonly getEventByConflictKeyPrefix = events.getEventByConflictKeyPrefix;

  static readonly extractQuarnCashLimit = lookups.extractQuarnCashLimit;
  static readonly isTicketShown = lookups.isTicketShown;
  static readonly getConvertedToSelectedUSAStates = lookups.getConvertedToSelectedUSAStates;

  static readonly _getPodState = pods.getPodState;
  static readonly getPodItemConfig = pods.getPodItemConfig;
  static readonly getPodProgressInPercents = pods.getPodProgressInPercents;
  static readonly getPodMultiplier = pods.getPodMultiplier;
  static readonly getPodId = pods.getPodId;

  static readonly mapTransactionsDataToVisualList = transactions.mapTransactionsDataToVisualList;
  static readonly isCancelButtonVisibleFactory = transactions.isCancelButtonVisibleFactory;
}

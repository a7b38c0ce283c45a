import { SocialPrivacyLevel, SocialUserRelationStatus } from '@/common/codes/SocialEnumerations';
import { UserRelationStatus } from '@/screens/social/shared/players/UserRelationStatus';
import { SocialFeedAPI } from '@/server/social/SocialFeedAPI';

import { settingSender } from './settingSender';
import { SocialSetting } from './SocialSetting';

/** The server's third level, "restricted", is not offered. */
const options = [
  {
    title: 'Limited',
    value: SocialPrivacyLevel.CONST__6601__LIMITED,
    desc: 'Your Quarn Coin picks will be shared with other users, but your Quarn Cash picks will not be shared with anyone.',
  },
  {
    title: 'Friends-Only',
    value: SocialPrivacyLevel.CONST__6602__FRIENDS_ONLY,
    desc: 'Quarn Coin picks will be shared with all users, but your Quarn Cash picks will only be shared with Friends, meaning users with whom you follow each other.',
    ExtraComponent: <UserRelationStatus relationStatus={SocialUserRelationStatus.CONST__4233__FRIEND} size="small" />,
  },
];

const send = settingSender(SocialFeedAPI.safeBackgroundUpdateProfilePrivacyLevel);

export const PrivacySettingsScreen = () => (
  <SocialSetting
    title="Privacy Settings"
    heading="Picks"
    explanation="For privacy reasons the risk and payout amounts of Quarn Cash picks are always hidden."
    field="privacy_level"
    options={options}
    send={send}
  />
);

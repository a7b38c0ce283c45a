import { SocialFeedAPI } from '@/server/social/SocialFeedAPI';

import { settingSender } from './settingSender';
import { SocialSetting } from './SocialSetting';

const options = [
  {
    title: 'Show',
    value: true,
    desc: 'Emoji reactions from other users will appear on your tickets displayed on the My Picks page.',
  },
  {
    title: 'Hide',
    value: false,
    desc: 'Emoji reactions from other users will not be shown on your tickets in the My Picks page.',
  },
];

const send = settingSender(SocialFeedAPI.safeBackgroundUpdateProfileReactions);

export const ReactionsSettingsScreen = () => (
  <SocialSetting
    title="Reactions Settings"
    heading="Ticket Reactions"
    explanation="Ticket reactions are always shown by default. You can change this setting anytime."
    field="show_personal_pick_reactions"
    options={options}
    send={send}
  />
);

import { Constants } from '@/common/config/Constants';
import { useSportsChannels } from '@/screens/sports/shared/useSportsChannels';

import { PromotionBanner } from './PromotionBanner';
import { SurveyBox } from './SurveyBox';

/** The server's promotions. They follow the channel chosen on the Sports tab, in whichever list they stand. */
export function ListHeader() {
  const { selectedChannelId } = useSportsChannels();
  if (selectedChannelId !== Constants.homeChannelId && selectedChannelId !== Constants.pokerChannelId) return null;
  return (
    <>
      <PromotionBanner />
      <SurveyBox />
    </>
  );
}

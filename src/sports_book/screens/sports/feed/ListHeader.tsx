import { Constants } from '@/common/config/Constants';
import { useSportsChannels } from '@/screens/sports/shared/useSportsChannels';

import { PromotionBanner } from './PromotionBanner';
import { SurveyBox } from './SurveyBox';

/** The server's promotions. In every list, they depend on the channel selected on the Sports tab. */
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

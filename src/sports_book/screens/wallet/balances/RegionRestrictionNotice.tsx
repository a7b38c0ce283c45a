import { CommonLocationManager } from '@/common/CommonLocationManager';
import { MultiColorSeparator } from '@/ui/layout/MultiColorSeparator';
import { Spacing } from '@/ui/layout/Spacing';
import { WarningSubtitle } from '@/ui/status/WarningSubtitle';

/** The footer of the "Redeemable" row, in states where redeemable cash cannot be staked. */
export const RegionRestrictionNotice = () => (
  <>
    <Spacing vertical={10}>
      <MultiColorSeparator />
    </Spacing>
    <Spacing horizontal={10}>
      <WarningSubtitle
        color="white"
        subtitle={`If you’re located in ${CommonLocationManager.lastSetRegionCode} state you cannot play with your Quarn Cash once it becomes redeemable.`}
      />
    </Spacing>
  </>
);

import { TimeUtils } from '@/common/time/TimeUtils';
import type { CardPick } from '@/screens/social/shared/pick_card/CardPick';
import { UIPickUtils } from '@/ui/picks/UIPickUtils';
import { Text } from '@/ui/text/Text';

/** The result depends on the clock. Passing the whole pick makes the compiler recompute it for a reloaded pick. */
const ageOf = (pick: CardPick) => TimeUtils.durationFromStampSecondsUtc(pick.created_timestamp_utc);

export const PickAge = ({ pick }: { readonly pick: CardPick }) => (
  <Text size={12} color={UIPickUtils.getPickLabelColor(pick.state)}>
    ↵ {ageOf(pick)} ago
  </Text>
);

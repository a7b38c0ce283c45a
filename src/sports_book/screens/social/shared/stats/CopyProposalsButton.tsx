import { TouchableOpacity } from 'react-native';

import type { PickType } from '@/common/codes/AppEnumerations';
import { Constants } from '@/common/config/Constants';
import { PickCardUtils } from '@/screens/social/shared/copy/PickCardUtils';
import { Icon } from '@/ui/icons/Icon';

import { statsCardStyles } from './statsCardStyles';

interface Props {
  readonly proposals: Parameters<typeof PickCardUtils.copyProposals>[0];
  /** The type of a parlay. */
  readonly pickType?: PickType;
  /** What is copied, for screen readers. */
  readonly name: string;
  /** Called when the copy starts. */
  readonly onPress?: () => void;
}

export const CopyProposalsButton = ({ proposals, pickType, name, onPress }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    aria-label={`Copy ${name}`}
    hitSlop={Constants.hitSlops.medium}
    style={statsCardStyles.copyColumn}
    onPress={() => {
      void PickCardUtils.copyProposals(proposals, pickType);
      onPress?.();
    }}
  >
    <Icon iconName="copy" size={16} />
  </TouchableOpacity>
);

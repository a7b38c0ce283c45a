import type { ThemeColor } from '@/common/AppTheme';
import { ChannelUtils } from '@/store/rules/ChannelUtils';

import { Icon } from './Icon';
import { IconGlow } from './IconGlow';

interface Props {
  readonly skinId: number | null | undefined;
  /** The colour of the glow if there is one, otherwise of the glyph. */
  readonly color?: ThemeColor;
  readonly size?: number;
  readonly isGlowVisible?: boolean;
  readonly glowRadius?: number;
}

export function ChannelIcon({ skinId, color = 'white', size = 13, isGlowVisible = false, glowRadius = 5 }: Props) {
  const iconName = ChannelUtils.extractChannelIconName(skinId);
  return isGlowVisible ? (
    <IconGlow iconName={iconName} size={size} glowColor={color} glowRadius={glowRadius} isGlowVisible />
  ) : (
    <Icon iconName={iconName} size={size} color={color} />
  );
}

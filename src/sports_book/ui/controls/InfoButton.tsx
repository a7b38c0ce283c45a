import { useRef } from 'react';
import { Pressable, type View } from 'react-native';

import { Constants } from '@/common/config/Constants';
import { type TooltipInfo, TooltipInfoModalService } from '@/common/overlays/TooltipInfoModalService';
import { Icon } from '@/ui/icons/Icon';

interface Props extends TooltipInfo {
  /** What is explained, for screen readers. */
  readonly subject: string;
  readonly size?: number;
}

/** A small "i" that shows `text` in a bubble. */
export function InfoButton({ subject, size = 14, ...info }: Props) {
  const anchor = useRef<View>(null);
  return (
    <Pressable
      ref={anchor}
      role="button"
      aria-label={`About ${subject}`}
      hitSlop={Constants.hitSlops.small}
      onPress={() => TooltipInfoModalService.onShow(anchor, info)}
    >
      <Icon iconName="info" size={size} color="tertiary" />
    </Pressable>
  );
}

import { memo } from 'react';

import { Icon } from '@/ui/icons/Icon';

export const CardCellLockMarker = memo(function CardCellLockMarker({ size = 15 }: { readonly size?: number }) {
  return <Icon iconName="lock" size={size} opacity={0.3} />;
});

import { AppTheme } from '@/common/AppTheme';
import { ModalTopGradient } from '@/ui/modals/ModalTopGradient';

const tints = { coins: AppTheme.colors.goldOpacity, cash: AppTheme.colors.tertiaryOpacity };

/** Tints the top of a sheet in the colour of a currency. */
export function SheetGlow({ currency }: { readonly currency: keyof typeof tints }) {
  const tint = tints[currency];
  return (
    <ModalTopGradient
      gradientHeight={170}
      gradientColors={[tint(0.28), tint(0)]}
      borderGradientColors={[tint(0), tint(1)]}
    />
  );
}

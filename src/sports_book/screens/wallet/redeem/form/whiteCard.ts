import { AppTheme } from '@/common/AppTheme';

export const whiteCard = {
  borderRadius: 10,
  backgroundColor: AppTheme.colors.white,
  boxShadow: `0 3px 6px ${AppTheme.colors.blackOpacity(0.16)}`,
} as const;

import { type AppTextProps, Text } from '@/ui/Text';

/** Rows have fixed heights, so a text that is too long shrinks. */
export const CardLine = (props: AppTextProps) => (
  <Text color="purple" numberOfLines={1} adjustsFontSizeToFit {...props} />
);

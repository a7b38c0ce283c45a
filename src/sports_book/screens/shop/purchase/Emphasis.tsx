import { type AppTextProps, Text } from '@/ui/text/Text';

/** A coloured part of a sentence; bold unless told otherwise. */
export const Emphasis = (props: AppTextProps) => <Text size="inherit" weight="bold" {...props} />;

import { BaseUIAmountsFormatters } from '@/common/AmountFormatters';
import { ImageIcons } from '@/ui/icons/ImageIcons';
import { InlinePicture } from '@/ui/text/InlinePicture';
import { Text } from '@/ui/text/Text';

interface Props {
  readonly amount: number;
  readonly weight?: 'bold';
}

/** The price of a card in XP. */
export function ChargeLine({ amount, weight }: Props) {
  const points = BaseUIAmountsFormatters.withThousandsSeparators(amount);
  return (
    <Text size={16} weight={weight} color="secondaryParagraph" aria-label={`You will be charged ${points} XP`}>
      You will be charged
      <Text size="inherit" weight="inherit">{` ${points} `}</Text>
      <InlinePicture Picture={ImageIcons.xpIcon} size={20} drop={3} />
    </Text>
  );
}

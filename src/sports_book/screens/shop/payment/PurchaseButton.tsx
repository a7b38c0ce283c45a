import { CashAmountFormatters } from '@/common/AmountFormatters';
import { AppUtils } from '@/store/AppUtils';
import { Button } from '@/ui/controls/Button';
import { useLastPresent } from '@/ui/hooks/useLastPresent';
import { useOneAtATime } from '@/ui/hooks/useOneAtATime';
import { Text } from '@/ui/text/Text';

import { purchaseBundle, type PurchaseChoice } from './purchaseBundle';

interface Props extends PurchaseChoice {
  readonly shouldShowContinue: boolean;
  readonly onContinuePress: () => void;
  readonly getNewestChoice?: () => PurchaseChoice;
  /** Hides the sheet and forgets the bundle. */
  readonly onClose: () => void;
  readonly testID?: string;
}

/** The footer of the purchase sheet. On the last step it closes the sheet and starts the payment. */
export function PurchaseButton({ shouldShowContinue, onContinuePress, onClose, testID, ...props }: Props) {
  const { getNewestChoice, ...choice } = props;
  // The label must not change while the sheet slides away without its bundle.
  const shownBundle = useLastPresent(choice.bundle);

  const isPaidWithXP = choice.selectedPurchaseOption?.type === 'XP';

  const handlePurchaseCoinBundle = useOneAtATime(async () => {
    onClose();
    await purchaseBundle({ ...choice, ...getNewestChoice?.() });
  });

  // The key makes the next step another button: a press that began on "Continue", such as a held Enter, must not buy.
  if (shouldShowContinue) return <Button key="continue" testID={testID} label="Continue" onPress={onContinuePress} />;
  if (!shownBundle || !AppUtils.isQuarnCashBundle(shownBundle) || isPaidWithXP)
    return <Button testID={testID} label="Purchase Now" onPress={handlePurchaseCoinBundle} />;
  return (
    <Button testID={testID} label="Continue to Purchase" onPress={handlePurchaseCoinBundle}>
      <Text size={12}>{CashAmountFormatters.toDollarAmount(shownBundle.price_in_cents)}</Text>
    </Button>
  );
}

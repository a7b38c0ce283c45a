/*
 * Announces a cash credit by passing one amount both to the title and to the balance change above
 * the button. "Collect" only calls `onModalClose`; the credit itself is already part of the
 * balance.
 */
import { CashAmountFormatters } from '@/common/AmountFormatters';
import { NoticeFrame } from '@/screens/gift_cards/notices/NoticeFrame';
import { NotificationTitle } from '@/ui/notification/NotificationTitle';

import { PromoBackground } from './PromoBackground';
import { PromoImage } from './PromoImage';
import { QuarnCashDiff } from './QuarnCashDiff';

interface Props {
  /** In cents. */
  readonly amount: number;
  readonly onModalClose: () => void;
}

/**
 * The background comes first so that the bundle and the title are drawn over it.
 */
export const QuarnCashCreditModal = ({ amount, onModalClose }: Props) => (
  <NoticeFrame buttonTitle="Collect" onPress={onModalClose} aboveButton={<QuarnCashDiff quarnCashAmount={amount} />}>
    {(progress) => (
      <>
        <PromoBackground />
        <PromoImage />
        <NotificationTitle
          sharedValue={progress}
          color="tertiary"
          title={`YOU RECEIVED\n${CashAmountFormatters.toQuarnCash(amount)} QUARN CASH`}
        />
      </>
    )}
  </NoticeFrame>
);

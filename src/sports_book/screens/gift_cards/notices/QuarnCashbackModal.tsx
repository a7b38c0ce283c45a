/*
 * Shows the XP points of one transaction as the pink part of the subtitle, with the picture
 * slightly below the middle.
 */
import { BaseUIAmountsFormatters } from '@/common/AmountFormatters';
import type { Data__QCM_Transaction } from '@/model/wallet/AdapterQCMTransaction';

import { NoticeFrame, type NoticeProps } from './NoticeFrame';
import { XPReward } from './XPReward';

interface Props extends NoticeProps {
  /**
   * Only `obtained_v3_xpoints` is read; the picture's offset of 0.05 is 5% of the screen's height.
   */
  readonly transaction: Data__QCM_Transaction;
}

/** Announces an XP bonus. */
export const QuarnCashbackModal = ({ transaction, closeModal }: Props) => (
  <NoticeFrame buttonTitle="OK" onPress={closeModal}>
    {(progress) => (
      <XPReward
        sharedValue={progress}
        title="You have earned"
        subtitle="Bonus"
        highlight={` ${BaseUIAmountsFormatters.withThousandsSeparators(transaction.obtained_v3_xpoints)} `}
        pictureOffset={0.05}
      />
    )}
  </NoticeFrame>
);

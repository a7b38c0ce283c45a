/*
 * Announces finished challenges inside the shared notice frame, with the XP total if there is one.
 */
import { BaseUIAmountsFormatters } from '@/common/AmountFormatters';

import { NoticeFrame, type NoticeProps } from './NoticeFrame';
import { XPReward } from './XPReward';

interface Props extends NoticeProps {
  /** The XP of all the day's challenges together. */
  readonly cashPerChallenge: number;
}

export function CompleteChallengesModal({ cashPerChallenge, closeModal }: Props) {
  // A total of 1234 gives the highlight '1,234' followed by a space. Zero has no amount to show,
  // so it gets the plain congratulation.
  const texts =
    cashPerChallenge > 0
      ? {
          title: 'You completed all challenges\nand earned a total of',
          highlight: `${BaseUIAmountsFormatters.withThousandsSeparators(cashPerChallenge)} `,
        }
      : { title: 'Congratulations !', highlight: 'All challenges completed !' };
  return (
    <NoticeFrame buttonTitle="Done" onPress={closeModal}>
      {(progress) => <XPReward sharedValue={progress} pictureOffset={0.06} {...texts} />}
    </NoticeFrame>
  );
}

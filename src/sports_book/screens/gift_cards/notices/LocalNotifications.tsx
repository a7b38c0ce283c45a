/*
 * Connects the notice queue to the screen. The queue publishes the notice to show, the component
 * renders the modal for its type, and closing that modal, by its button or the back action, goes
 * back to the queue. The queue is started from outside through the service's ref and stopped on
 * unmount.
 */
import { useEffect, useImperativeHandle, useState } from 'react';

import { LocalNotificationsService } from '@/common/overlays/LocalNotificationsService';
import { useObservable } from '@/ui/hooks/useObservable';
import { NotificationLayer } from '@/ui/notification/NotificationLayer';

import { QuarnCashCreditModal } from './cash_credit/QuarnCashCreditModal';
import { CompleteChallengesModal } from './CompleteChallengesModal';
import { GiftCardPurchaseErrorModal } from './GiftCardPurchaseErrorModal';
import { GiftCardPurchaseSuccessModal } from './GiftCardPurchaseSuccessModal';
import { NoticeQueue } from './NoticeQueue';
import { type Notice, NoticeType } from './notices';
import { QuarnCashbackModal } from './QuarnCashbackModal';
import { WithdrawErrorModal } from './WithdrawErrorModal';

const { ref } = LocalNotificationsService;

/** Shows the queue's open notice. The queue is idle until the splash screen has gone. */
export function LocalNotifications() {
  // The initialiser runs once per mount, so the queue keeps its identity across renders and the
  // effects below don't restart it.
  const [queue] = useState(() => new NoticeQueue());
  const notice = useObservable(queue.shown);
  // Publishes the queue's start under the name that callers of the service use. The queue's
  // methods are passed around detached here, so they must work without being called on the queue.
  useImperativeHandle(ref, () => ({ onAppInitialized: queue.start }), [queue]);
  // Returns stop as the cleanup, so it runs on unmount and not when the effect starts.
  useEffect(() => queue.stop, [queue]);

  const close = queue.closeCurrentNotification;
  return (
    <NotificationLayer onBack={close}>{notice && <NoticeModal notice={notice} close={close} />}</NotificationLayer>
  );
}

/**
 * The notice's type also narrows the type of its record. Three types share the credit modal, which
 * takes only the amount. A new NoticeType needs its own case here, or no modal is drawn for it.
 */
function NoticeModal({ notice, close }: { readonly notice: Notice; readonly close: () => void }) {
  switch (notice.type) {
    case NoticeType.ClearedCredit:
    case NoticeType.PendingCredit:
    case NoticeType.MailInEntry:
      return <QuarnCashCreditModal amount={notice.record.obtained_quarn_cash} onModalClose={close} />;
    case NoticeType.OrderSuccess:
      return <GiftCardPurchaseSuccessModal successTransaction={notice.record} closeModal={close} />;
    case NoticeType.OrderError:
      return <GiftCardPurchaseErrorModal unfinishedOrder={notice.record} closeModal={close} />;
    case NoticeType.FailedPayout:
      return <WithdrawErrorModal closeModal={close} />;
    case NoticeType.XPBonus:
      return <QuarnCashbackModal transaction={notice.record} closeModal={close} />;
    case NoticeType.ChallengesCompleted:
      return <CompleteChallengesModal cashPerChallenge={notice.record.total_amount_v3_xpoints} closeModal={close} />;
  }
}

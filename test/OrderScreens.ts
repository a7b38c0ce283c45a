import { RootNavigation } from '@/common/navigation/RootNavigation';
import type { RouteParams } from '@/common/navigation/routes';
import type { Notice } from '@/screens/gift_cards/notices/notices';
import { OffersPurchaseVisualUtils } from '@/screens/gift_cards/order/OffersPurchaseVisualUtils';

import type { RecordAudit } from './RecordAudit';
import type { LocalServer } from '../local_server/LocalServer';

export interface OpenedScreen {
  readonly name: 'receipt' | 'failedOrder' | 'pending' | 'refused' | 'noAnswer';
  readonly at: number;
}

/** Closing the upper screen closes the lower one too. A receipt may only replace a view that awaits its outcome. */
const hidesResult = (upper: OpenedScreen['name'], lower: OpenedScreen['name']) =>
  upper === 'receipt' ? lower === 'failedOrder' || lower === 'refused' : lower === 'receipt';

/** Stands in for the result screens and the notices: it counts them and reports them to the audit. */
export class OrderScreens {
  readonly tally = {
    receipt: 0,
    failedOrder: 0,
    pending: 0,
    refused: 0,
    noAnswer: 0,
    outcomeAfterNoAnswer: 0,
    outcomeBeforePayment: 0,
    outcomeAsNotice: 0,
    rewardNotice: 0,
    failedPayoutNotice: 0,
  };

  /** What has opened over the amount screen, bottom first; null while there is no amount screen. */
  opened: OpenedScreen[] | null = null;
  private leaving: 'shop' | 'app' | null = null;

  constructor(
    private readonly server: LocalServer,
    private readonly audit: RecordAudit,
  ) {
    jest.spyOn(RootNavigation, 'navigate').mockImplementation((route, ...[params]) => this.noteScreen(route, params));
  }

  /** A screen that `unmount` opens covers nothing, and is never seen if the whole app ends. */
  leave(what: 'shop' | 'app', unmount?: () => void) {
    this.leaving = what;
    unmount?.();
    this.leaving = null;
    this.opened = null;
  }

  noteNotice(notice: Notice) {
    const type: number = notice.type;
    this.audit.noteShown(type, notice.record.id, 'notice');
    if (type === 51231) this.noteFailedOrder(notice.record.id);
    if (type === 51231 || type === 51232) this.tally.outcomeAsNotice++;
    else this.tally[type === 51221 ? 'failedPayoutNotice' : 'rewardNotice']++;
  }

  private noteScreen(route: string, params: unknown) {
    const { opened, audit } = this;
    if (this.leaving === 'app') return;
    if (!opened) return void audit.faults.push(`${route} opened after the shop was left`);
    const name =
      route === 'TransactionReceiptScreen'
        ? this.noteReceipt(params as RouteParams<typeof route>)
        : this.noteStatus(params as RouteParams<'OffersPurchaseStateScreen'>);
    const covered = this.leaving ? undefined : opened.at(-1);
    if (covered?.at === Date.now() && hidesResult(name, covered.name))
      audit.faults.push(`"${covered.name}" was covered at once by "${name}"`);
    if (covered?.name === 'noAnswer') this.tally.outcomeAfterNoAnswer++;
    opened.push({ name, at: Date.now() });
    this.tally[name]++;
  }

  private noteReceipt({ transaction }: RouteParams<'TransactionReceiptScreen'>) {
    this.audit.noteShown(51232, transaction.id, 'screen');
    return 'receipt' as const;
  }

  private noteStatus({ state, orderId = 0, stateCategory = -1, error }: RouteParams<'OffersPurchaseStateScreen'>) {
    if (state === 'pending') return 'pending';
    if (orderId > 0) {
      this.noteFailedOrder(orderId);
      this.audit.noteShown(51231, orderId, 'screen');
      return 'failedOrder';
    }
    if (OffersPurchaseVisualUtils.getErrorTitle(stateCategory, error) === 'No Answer') return 'noAnswer';
    return 'refused';
  }

  private noteFailedOrder(orderId: number) {
    const order = this.server.giftCards.booked.findLast(({ id }) => id === orderId);
    if (order?.state !== 'failed') this.audit.faults.push(`Order ${orderId} is ${order?.state}, but was called failed`);
  }
}

import { MemoryStorage } from '@/common/storage/MemoryStorage';
import type { Data__SB_Pick } from '@/model/picks/AdapterSBPick';
import type { DataReq__SB_PlacePickRequest } from '@/model/protocol/requestData';
import { NO_ANSWER, reportNoAnswer } from '@/server/api/noAnswer';
import { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import { SportsBookBIF } from '@/server/api/SportsBookBIF';
import { isUnanswered } from '@/server/api/unanswered';
import { AppUIShowModalDialogAction } from '@/store/actions/appUI';
import { CoreAddUnansweredSubmitAction, CoreSetTicketProcessingStateAction } from '@/store/actions/cart';
import { AppStore } from '@/store/AppStore';
import { PlacePickUtils } from '@/store/rules/PlacePickUtils';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';

import { type PickStatus, quoteIn, resubmitDelayIn } from './PickStatus';
import { PickSubmit } from './PickSubmit';

/** How a submit ended. The dialog, if one is due, is already shown. */
export type PickOutcome =
  | { readonly kind: 'placed'; readonly picks: readonly Data__SB_Pick[] }
  /** The user has to accept new odds for the SGP+ ticket. */
  | { readonly kind: 'requoted'; readonly coeff: number }
  /** The server refused the pick, or the request was never sent. */
  | { readonly kind: 'failed' }
  /** The pick may be booked. */
  | { readonly kind: 'unanswered' }
  /** The app gave up: another operation is running, the ticket has changed, time ran out or the user logged out. */
  | { readonly kind: 'abandoned' };

interface Reply {
  readonly status: PickStatus | null | undefined;
  /** Null for a failure. */
  readonly picks: readonly Data__SB_Pick[] | null;
  readonly isUnanswered: boolean;
}

type Send = (body: DataReq__SB_PlacePickRequest) => Promise<Reply>;

const byOperation: Send = async (body) => {
  const result = await SportsBookBIF.blocking_place_pick(body, 'place_pick');
  const status = result.resultObject;
  return { status, picks: status?.picks ?? null, isUnanswered: isUnanswered(result) };
};

const byMessage: Send = async ({ picks, unique_shopping_cart_id, verify_mode }) => {
  const result = await PrivateCoreApi.safeBlockingPlacePick(picks, unique_shopping_cart_id, verify_mode);
  const status = result.response?.place_picks_operation_status;
  return { status, picks: result.error ? null : result.response.picks, isUnanswered: isUnanswered(result) };
};

function outcomeOf({ status, picks, isUnanswered }: Reply): PickOutcome {
  const coeff = quoteIn(status);
  if (isUnanswered) return { kind: 'unanswered' };
  if (coeff !== null) return { kind: 'requoted', coeff };
  if (!picks) return { kind: 'failed' };
  return picks.length > 0 ? { kind: 'placed', picks } : { kind: 'unanswered' };
}

const setProcessing = CoreSetTicketProcessingStateAction.dispatchSetTicketProcessingState;

/** Submits the current ticket over the protocol that the server has chosen. Nothing else sets the processing flag. */
export async function placePick(): Promise<PickOutcome> {
  if (MemoryStorage.is_blocking_operation_in_progress || !PlacePickUtils.isCurrentPickValid()) {
    return { kind: 'abandoned' };
  }
  const state = AppStore.staticGetState();
  const { shopping_cart: cart, shopping_cart_ui: ui } = state.sportsBook;
  const sent = SportsBookSelectors.getNextSubmit(state);
  const body = {
    ...PlacePickUtils.prepareRequest(cart, cart.pickType, ui.ui_currency_mode, ui.sgpStatusData.totalCoeff),
    unique_shopping_cart_id: sent.cartId,
  };
  const send = CoreSelectors.Miscellaneous.isPlacePickV1Used(state) ? byOperation : byMessage;

  const submit = new PickSubmit();
  try {
    setProcessing(true);
    // The phone may just have had no network or no live feed. Upcoming games are polled only every 30 s, and a repeated
    // pick on a live one may be booked at once, because it has already waited.
    const isRepeat = sent.cartId !== cart.unique_shopping_cart_id;
    const mayBeOld = isRepeat || Object.values(cart.items).some(({ event }) => !event.isLive);
    const reply = await submit.run(
      async () => {
        if (mayBeOld) MemoryStorage.oldOdds = {};
        return (await submit.checkOdds()) ? send(body) : null;
      },
      (answer) => resubmitDelayIn(answer?.status),
    );
    if (!submit.session.isCurrent) return { kind: 'abandoned' };

    const outcome: PickOutcome = reply ? outcomeOf(reply) : { kind: 'abandoned' };
    if (outcome.kind === 'unanswered') {
      CoreAddUnansweredSubmitAction.dispatchAddUnansweredSubmit(sent);
      reportNoAnswer(NO_ANSWER.pick);
    } else if (!reply && submit.isOverdue) {
      AppUIShowModalDialogAction.dispatchShowErrorDialog(
        'Pick Not Accepted',
        'Your pick was not accepted in time. Please try again.',
      );
    }
    return outcome;
  } finally {
    submit.hold.release();
    // This also applies the worse odds that were held back meanwhile, which may be the reason for a refusal.
    if (submit.session.isCurrent) setProcessing(false);
  }
}

import { AppConfig } from '@/common/config/AppConfig';
import { DataBIFResponse } from '@/model/protocol/DataBIFResponse';
import type { DataReq__SB_PlacePickRequest } from '@/model/protocol/requestData';
import { AbstractBIF, ErrorDialogMode } from '@/server/api/AbstractBIF';
import { ApiSportsBook } from '@/server/api/ApiSportsBook';
import { extract, storeReplyOrThrow } from '@/server/api/operationReplies';
import { SportsBookRequestFactory } from '@/server/api/SportsBookRequestFactory';

import { PickSubmit, RESUBMIT } from './PickSubmit';

/** The same operation books a pick or, with a different body, quotes the odds of an SGP+ ticket. */
export type PlacePickLabel = 'place_pick' | 'get_sgp_coeff';

const PICK_CHANGED_CODE = -345;

/** Places a pick over the older operations protocol. The caller has already set the ticket's processing state. */
export async function placePickByOperation(data: DataReq__SB_PlacePickRequest, label: PlacePickLabel) {
  const isStake = label === 'place_pick';
  const submit = new PickSubmit();

  async function attempt(delay: number) {
    if (!(await submit.waitForResubmit(delay))) return DataBIFResponse.create_for_error_code(PICK_CHANGED_CODE);
    const request = SportsBookRequestFactory.create_for_OPERATION__21__PLACE_PICK(data);
    if (isStake) submit.markSent();
    const reply = await ApiSportsBook.sendPrivateRequest(request, `operationName_${label}`);
    if (isStake) {
      const status = reply.place_picks_operation_status?.status;
      submit.markAnswered();
      // Must run before the reply is stored: a processing ticket would defer the reply's odds.
      if (status !== RESUBMIT) submit.setProcessing(false);
    }
    storeReplyOrThrow(reply, submit.session);
    return extract('place_picks_operation_status')(reply);
  }

  const run = (delay: number) =>
    AbstractBIF.commonYBlockingOperation(
      AppConfig.modalProgressBarModalTransparent,
      ErrorDialogMode.BY_POLICY,
      label,
      () => attempt(delay),
    );

  try {
    let result = await run(0);
    while (result.resultObject?.status === RESUBMIT) {
      if (submit.isOver) return DataBIFResponse.create_for_error_code(PICK_CHANGED_CODE);
      result = await run(result.resultObject.required_resubmit_delay_millis);
    }
    return result;
  } finally {
    submit.hold.release();
    if (isStake) submit.setProcessing(false);
  }
}

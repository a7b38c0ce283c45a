import { AppConfig } from '@/common/config/AppConfig';
import { DataBIFResponse } from '@/model/protocol/DataBIFResponse';
import type { DataReq__SB_PlacePickRequest } from '@/model/protocol/requestData';
import { AbstractBIF, ErrorDialogMode } from '@/server/api/AbstractBIF';
import { ApiSportsBook } from '@/server/api/ApiSportsBook';
import { extract, keepReply } from '@/server/api/operationReplies';
import { SportsBookRequestFactory } from '@/server/api/SportsBookRequestFactory';

import { PickSubmit, RESUBMIT } from './PickSubmit';

/** The same operation books a pick and, by another body, quotes the odds of an SGP+ ticket. */
export type PlacePickLabel = 'place_pick' | 'get_sgp_coeff';

const PICK_CHANGED_CODE = -345;

/** The road of a pick over the older operations. The ticket has set its processing state before it calls. */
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
      // Before the reply is stored: a processing ticket would hold back its odds.
      if (status !== RESUBMIT) submit.setProcessing(false);
    }
    keepReply(reply, submit.session);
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

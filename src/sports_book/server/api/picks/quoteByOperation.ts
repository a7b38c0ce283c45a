import { DataBIFResponse } from '@/model/protocol/DataBIFResponse';
import type { DataReq__SB_PlacePickRequest } from '@/model/protocol/requestData';
import { SportsBookBIF } from '@/server/api/SportsBookBIF';

import { resubmitDelayIn } from './PickStatus';
import { PickSubmit } from './PickSubmit';

const PICK_CHANGED_CODE = -345;

/** Requests the odds of an SGP+ ticket over the older protocol, where a quote may be told to wait, like a pick. */
export async function quoteByOperation(body: DataReq__SB_PlacePickRequest) {
  const submit = new PickSubmit();
  try {
    const result = await submit.run(
      () => SportsBookBIF.blocking_place_pick(body, 'get_sgp_coeff'),
      ({ resultObject }) => resubmitDelayIn(resultObject),
    );
    return result ?? DataBIFResponse.create_for_error_code(PICK_CHANGED_CODE);
  } finally {
    submit.hold.release();
  }
}

import { AppConfig } from '@/common/config/AppConfig';
import { MemoryStorage } from '@/common/storage/MemoryStorage';
import type { ErrorRecord } from '@/model/protocol/ApiResult';
import { CoreApiCore, type CoreRequest } from '@/server/api/CoreApiCore';
import { RESEND_ERROR_CODE } from '@/server/api/protocol/ApiBase';
import { PlacePickUtils } from '@/store/rules/PlacePickUtils';

import { PickSubmit, RESUBMIT } from './PickSubmit';

/** After a transport error or a resend request, it is still unknown whether the pick was booked. */
const isRefusal = (error: ErrorRecord) => error.errorSource === null && error.errorCode !== RESEND_ERROR_CODE;

/** Places a pick over the message protocol, resubmitting while the server asks for it. */
export async function placePickByMessage(request: CoreRequest<'QCM__Place_Pick__Request'>) {
  if (MemoryStorage.is_blocking_operation_in_progress) return undefined;
  const submit = new PickSubmit();
  const maySend = async (delay: number) =>
    delay === 0
      ? !submit.isOver && PlacePickUtils.isCurrentPickValid()
      : submit.withProgress(AppConfig.modalProgressBarTransparentMode, () => submit.waitForResubmit(delay));

  try {
    submit.setProcessing(true);
    let delay = 0;
    while (await maySend(delay)) {
      submit.markSent();
      const result = await CoreApiCore.safeExecuteBlockingTransparentRequest(request);
      const outcome = result.response?.place_picks_operation_status;
      if (!result.error || isRefusal(result.error)) submit.markAnswered();
      if (outcome?.status !== RESUBMIT) return result;
      delay = outcome.required_resubmit_delay_millis;
    }
    return undefined;
  } finally {
    submit.hold.release();
    submit.setProcessing(false);
  }
}

import { MemoryStorage } from '@/common/storage/MemoryStorage';
import { AppUIShowModalDialogAction } from '@/store/actions/appUI';

import { CoreApiCore } from './CoreApiCore';
import { SessionGuard } from './SessionGuard';
import { isUnanswered } from './unanswered';

export const NO_ANSWER = {
  title: 'No Answer',
  pick: 'Your pick may have been placed. Please check My Picks before you change or repeat it.',
  request: 'Your request may have gone through. Please check your Wallet before you try again.',
  password: 'Your password may have been changed. If the old one is no longer accepted, use the new one.',
} as const;

/** Refreshes the balances, which the request may have changed, and shows the dialog unless `message` is null. */
export function reportNoAnswer(message: string | null) {
  void CoreApiCore.safeExecuteBackgroundRequest({
    __object_class_name: 'QCM__Refresh_User_Profile__Request',
    localMeta: { isPrivate: true },
  });
  if (message === null) return;
  MemoryStorage.takeBlockingHold().keepUntilDialogHidden();
  AppUIShowModalDialogAction.dispatchShowErrorDialog(NO_ANSWER.title, message);
}

/**
 * Wraps a request that moves money. Without an answer it is reported as such, never as failed, and is not repeated.
 * Send it in a mode that shows no error dialog for a missing answer.
 */
export async function reportIfUnanswered<Result extends Parameters<typeof isUnanswered>[0]>(
  request: Promise<Result>,
  message: string | null = NO_ANSWER.request,
) {
  const session = new SessionGuard();
  const result = await request;
  if (session.isCurrent && isUnanswered(result)) reportNoAnswer(message);
  return result;
}

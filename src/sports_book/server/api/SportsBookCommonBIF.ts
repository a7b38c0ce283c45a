/*
 * Sends the password reset, the password change and the feedback e-mail as blocking operations.
 * Each method describes its request as plain data, and `blocking` runs it through `AbstractBIF`
 * with a label and a dialog mode. Just the reset uses the wrapper without authorization. The
 * password change has one more layer, which handles a request whose outcome is unknown.
 */
import { AppConfig } from '@/common/config/AppConfig';
import {
  ChangePasswordResponse,
  ForgotPasswordResponse,
  SendEmailFeedbackResponse,
} from '@/model/account/CommonServerResponse';
import { DefaultBIFResponse } from '@/model/protocol/DefaultBIFResponse';

import { AbstractBIF, ErrorDialogMode } from './AbstractBIF';
import { ApiCore } from './ApiCore';
import { EnvUtils } from './EnvUtils';
import { NO_ANSWER, reportIfUnanswered } from './noAnswer';

export interface EmailFeedback {
  readonly email: string;
  readonly subject: string;
  /**
   * Writable, unlike the other fields, because the report is appended in place.
   */
  body: string;
}

const REPORT_SEPARATOR = '\n\n\n==============\n\n';

/**
 * Takes a function, so the request starts when the operation calls it and not before. The decoded
 * reply is replaced by a plain OK response, while a rejection skips `then` and is left to the
 * operation.
 */
const blocking = (label: string, send: () => Promise<unknown>, dialogMode = ErrorDialogMode.BY_POLICY) =>
  AbstractBIF.commonXBlockingOperation(AppConfig.modalProgressBarDefaultMode, dialogMode, label, () =>
    send().then(() => DefaultBIFResponse.create_for_ok()),
  );

/** The account requests outside sign-in. They never throw: check the result's `is_error`. */
export class SportsBookCommonBIF extends AbstractBIF {
  static blockingResetForgottenPassword(email: string) {
    const request = { method: 'POST', url: '/api/v1/users/forgot-password/', data: { email } } as const;
    return blocking('resetForgottenPassword', () =>
      ApiCore.api_request_wrapper_no_auth('forgotPassword', request, ForgotPasswordResponse.decode),
    );
  }

  static blockingChangePassword(old_password: string, new_password: string, re_password: string) {
    const data = { old_password, new_password, re_password };
    const request = { method: 'PUT', url: '/api/v1/users/new-password/', data } as const;
    const send = () => ApiCore.apiRequestWrapper('changePassword', request, ChangePasswordResponse.decode);
    // This mode leaves a missing answer to `reportIfUnanswered`, which shows its own text; the
    // default mode could add a second dialog.
    const change = blocking('changePassword', send, ErrorDialogMode.NOT_IF_UNANSWERED);
    return reportIfUnanswered(change, NO_ANSWER.password);
  }

  static blockingSendEmailFeedback(data: EmailFeedback) {
    const request = { method: 'POST', url: '/api/v1/users/email-feedback/', data } as const;
    return blocking('sendEmailFeedback', () =>
      ApiCore.apiRequestWrapper('sendEmailFeedback', request, SendEmailFeedbackResponse.decode),
    );
  }

  /** Appends the account and device report to the caller's `body`, so pass a new object each time. */
  static blockingSendPersonalizedEmailFeedback(data: EmailFeedback) {
    data.body += REPORT_SEPARATOR + EnvUtils.extractEnvData(false);
    return this.blockingSendEmailFeedback(data);
  }
}

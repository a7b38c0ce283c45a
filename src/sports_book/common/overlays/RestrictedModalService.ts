import { createRef } from 'react';

/** What the dialog runs when the user may go on. */
export type VerifyAction = () => Promise<unknown>;

export interface RestrictedModalHandle {
  show(stateName: string, onVerify: VerifyAction, shouldSkipVerifyOnDismiss: boolean): void;
}

/** Opens the dialog that tells of a restricted region. Does nothing while that dialog is not mounted. */
export class RestrictedModalService {
  static readonly restrictedModalRef = createRef<RestrictedModalHandle>();

  static show(stateName: string, onVerify: VerifyAction, shouldSkipVerifyOnDismiss: boolean) {
    RestrictedModalService.restrictedModalRef.current?.show(stateName, onVerify, shouldSkipVerifyOnDismiss);
  }
}

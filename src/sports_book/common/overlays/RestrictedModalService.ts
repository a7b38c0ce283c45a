import { createRef } from 'react';

/** The action that the dialog runs once the user is allowed to continue. */
export type VerifyAction = () => Promise<unknown>;

export interface RestrictedModalHandle {
  show(stateName: string, onVerify: VerifyAction, shouldSkipVerifyOnDismiss: boolean): void;
}

/** Opens the restricted-region dialog. Does nothing while that dialog is not mounted. */
export class RestrictedModalService {
  static readonly restrictedModalRef = createRef<RestrictedModalHandle>();

  static show(stateName: string, onVerify: VerifyAction, shouldSkipVerifyOnDismiss: boolean) {
    RestrictedModalService.restrictedModalRef.current?.show(stateName, onVerify, shouldSkipVerifyOnDismiss);
  }
}

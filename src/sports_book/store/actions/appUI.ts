import { type ActionType, send } from '@/store/action';

interface ModalDialog {
  readonly title: string;
  readonly message: string;
  readonly autoExitOnOk: boolean;
  readonly onOkCallback?: () => void;
}

/** There is one dialog and no queue: a later one replaces an earlier one. */
export class AppUIShowModalDialogAction {
  static readonly type: ActionType<ModalDialog> = '@type/SHOW_MODAL_DIALOG';

  static readonly dispatchShowErrorDialog = (title: string, message: string) =>
    send(this.type, { title, message, autoExitOnOk: false });

  static readonly dispatchShowInfoDialog = (title: string, message: string, onOkCallback?: () => void) =>
    send(this.type, { title, message, autoExitOnOk: false, onOkCallback });
}

export class AppUIHideModalDialogAction {
  static readonly type: ActionType<undefined> = '@type/HIDE_MODAL_DIALOG';

  static readonly dispatchHideModalDialog = () => send(this.type, undefined);
}

export class AppUIShowModalProgressIndicator {
  static readonly type: ActionType<number> = '@type/SHOW_LOADING_MODAL_PROGRESS_INDICATOR';

  /** @param mode one of the progress modes of `AppConfig` */
  static readonly dispatchShowModalProgressIndicator = (mode: number) => send(this.type, mode);
}

export class AppUIHideModalProgressIndicator {
  static readonly type: ActionType<undefined> = '@type/HIDE_LOADING_MODAL_PROGRESS_INDICATOR';

  static readonly dispatchHideModalProgressIndicator = () => send(this.type, undefined);
}

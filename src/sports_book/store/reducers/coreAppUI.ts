import { on, reducer } from '@/store/action';
import {
  AppUIHideModalDialogAction,
  AppUIHideModalProgressIndicator,
  AppUIShowModalDialogAction,
  AppUIShowModalProgressIndicator,
} from '@/store/actions/appUI';

interface CoreAppUIState {
  readonly isModalProgressIndicatorVisible: boolean;
  readonly modalProgressIndicatorMode: number;
  readonly isModalDialogVisible: boolean;
  readonly modalDialogMessage: string;
  readonly modalDialogTitle: string;
  readonly modalDialogAutoExitOnOk: boolean;
  readonly onOkCallback: (() => void) | undefined;
}

const noDialog = {
  isModalDialogVisible: false,
  modalDialogMessage: '',
  modalDialogTitle: '',
  modalDialogAutoExitOnOk: false,
  onOkCallback: () => {},
};

export const coreAppUIReducer = reducer<CoreAppUIState>(
  { isModalProgressIndicatorVisible: false, modalProgressIndicatorMode: 0, ...noDialog },
  [
    on(AppUIShowModalProgressIndicator.type, (state, mode) => ({
      ...state,
      isModalProgressIndicatorVisible: true,
      modalProgressIndicatorMode: mode,
    })),
    on(AppUIHideModalProgressIndicator.type, (state) => ({ ...state, isModalProgressIndicatorVisible: false })),
    on(AppUIShowModalDialogAction.type, (state, { message, title, autoExitOnOk, onOkCallback }) =>
      // No other dialog may replace the one that ends the session, or the user could go on without a session.
      state.modalDialogAutoExitOnOk
        ? state
        : {
            ...state,
            isModalDialogVisible: true,
            modalDialogMessage: message,
            modalDialogTitle: title,
            modalDialogAutoExitOnOk: autoExitOnOk,
            onOkCallback,
          },
    ),
    on(AppUIHideModalDialogAction.type, (state) => ({ ...state, ...noDialog })),
  ],
);

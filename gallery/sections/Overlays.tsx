/*
 * Offers one button per overlay. Those in the table go through a service or a store action and are
 * drawn by components that SectionPage mounts outside the section. The confirmation modal is
 * different: it is mounted here and opened and closed through its ref.
 */
import { useRef } from 'react';

import { AppConfig } from '@/common/config/AppConfig';
import { QuarnException } from '@/common/errors/QuarnException';
import { SnackBarService } from '@/common/overlays/SnackBarService';
import {
  AppUIHideModalProgressIndicator,
  AppUIShowModalDialogAction,
  AppUIShowModalProgressIndicator,
} from '@/store/actions/appUI';
import { Button } from '@/ui/controls/Button';
import { ConfirmationModal } from '@/ui/modals/ConfirmationModal';
import type { ModalHandle } from '@/ui/modals/PortalModal';

import { Specimen } from '../Specimen';

/**
 * Shows the progress indicator and takes it away by timer, as no real work is there to end it. The
 * mode is counted as milliseconds in the sum, so a mode of 500 would hide it after 2500 ms, two
 * seconds past the wait.
 */
function block(mode: number) {
  AppUIShowModalProgressIndicator.dispatchShowModalProgressIndicator(mode);
  setTimeout(AppUIHideModalProgressIndicator.dispatchHideModalProgressIndicator, mode + 2000);
}

/**
 * Each key is both the button's label and its React key, and buttons appear in the order written.
 * The values are functions, so nothing is dispatched until a press.
 */
const overlays = {
  'Snack bar': () => SnackBarService.show({ message: 'Copied Pick ID' }),
  'Error dialog': () =>
    AppUIShowModalDialogAction.dispatchShowErrorDialog(
      'Communication error',
      'Please check your network settings and try again.',
    ),
  'Session error': () =>
    AppUIShowModalDialogAction.dispatchShowErrorDialogForException(
      new QuarnException(1901, 'Please sign in again.'),
      'gallery',
    ),
  'Progress at once': () => block(AppConfig.modalProgressBarEnforceIndicatorMode),
  'Progress after a wait': () => block(AppConfig.modalProgressBarDefaultMode),
};

export function Overlays() {
  const question = useRef<ModalHandle>(null);
  // Serves both submit and cancel, so either answer just hides the modal.
  const close = () => question.current?.hide();

  return (
    <Specimen title="Overlays">
      {Object.entries(overlays).map(([label, open]) => (
        <Button key={label} type="secondary" label={label} onPress={open} />
      ))}
      <Button type="secondary" label="ConfirmationModal" onPress={() => question.current?.show()} />
      <ConfirmationModal
        ref={question}
        buttonsType="deleteConfirmation"
        title="Delete your account?"
        description="This cannot be undone."
        onSubmit={close}
        onCancel={close}
      />
    </Specimen>
  );
}

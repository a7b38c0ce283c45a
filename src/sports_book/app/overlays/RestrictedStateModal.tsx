import { useImperativeHandle, useRef, useState } from 'react';

import { AppUIModesManager } from '@/common/AppUIModesManager';
import { AppUtilsCore } from '@/common/AppUtilsCore';
import { AppConfig } from '@/common/config/AppConfig';
import { RestrictedModalService, type VerifyAction } from '@/common/overlays/RestrictedModalService';
import { LegacyLocationManager } from '@/server/location/LegacyLocationManager';
import { SportsBookSignInBIF } from '@/server/session/SportsBookSignInBIF';
import {
  AppUIHideModalProgressIndicator,
  AppUIShowModalDialogAction,
  AppUIShowModalProgressIndicator,
} from '@/store/actions/appUI';
import { ConfirmationModal } from '@/ui/modals/ConfirmationModal';
import type { ModalHandle } from '@/ui/modals/PortalModal';

const { restrictedModalRef } = RestrictedModalService;
const ERROR_DELAY_MILLIS = 200;

interface Question {
  readonly onVerify: VerifyAction;
  readonly shouldSkipVerifyOnDismiss: boolean;
}

async function checkPosition() {
  AppUIShowModalProgressIndicator.dispatchShowModalProgressIndicator(AppConfig.modalProgressBarDefaultMode);
  await LegacyLocationManager.verifyLocationByPhysicalLocation().finally(
    AppUIHideModalProgressIndicator.dispatchHideModalProgressIndicator,
  );
}

async function getLocation({ onVerify, shouldSkipVerifyOnDismiss }: Question) {
  try {
    await checkPosition();
  } catch (failure) {
    await AppUtilsCore.sleep(ERROR_DELAY_MILLIS);
    const source = 'RestrictedStateModal.dispatchShowErrorDialogForException';
    return AppUIShowModalDialogAction.dispatchShowErrorDialogForException(failure, source);
  }
  if (AppUIModesManager.isDisabledMode) {
    AppUIShowModalDialogAction.dispatchShowRestrictionInfoDialog(SportsBookSignInBIF.logout);
  } else if (AppUIModesManager.isDefaultMode || !shouldSkipVerifyOnDismiss) {
    await onVerify();
  }
}

async function acceptRestriction({ onVerify, shouldSkipVerifyOnDismiss }: Question) {
  if (AppUIModesManager.isDisabledMode) SportsBookSignInBIF.logout();
  else if (!shouldSkipVerifyOnDismiss) await onVerify();
}

/** Tells the user that their IP address is in a restricted region, and offers to verify their location by GPS. */
export function RestrictedStateModal() {
  const modal = useRef<ModalHandle>(null);
  const openQuestion = useRef<Question>(undefined);
  const [description, setDescription] = useState('');

  useImperativeHandle(restrictedModalRef, () => ({
    show(stateName, onVerify, shouldSkipVerifyOnDismiss) {
      openQuestion.current = { onVerify, shouldSkipVerifyOnDismiss };
      setDescription(
        `It appears you are located in the state of ${stateName}.\n${AppUIModesManager.restrictionReason ?? ''}\n` +
          'If your access has been restricted in error, please enable Location Services on the next screen, so that the app can capture your accurate location.',
      );
      modal.current?.show();
    },
  }));

  // A screen reader presses buttons without a touch, so also while the dialog fades. Only the first answer counts.
  const answer = (handle: (question: Question) => Promise<void>) => {
    const question = openQuestion.current;
    if (!question) return;
    openQuestion.current = undefined;
    modal.current?.hide();
    void handle(question);
  };

  return (
    <ConfirmationModal
      ref={modal}
      testID="RestrictedStateModal"
      title="Access Restricted - Enable Location Services"
      description={description}
      buttonsType="geolocation"
      disableDismiss
      onSubmit={() => answer(getLocation)}
      onCancel={() => answer(acceptRestriction)}
    />
  );
}

import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { exitApp } from '@/common/device/exitApp';
import { AppUIHideModalDialogAction } from '@/store/actions/appUI';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { Button } from '@/ui/controls/Button';
import { useLastPresent } from '@/ui/hooks/useLastPresent';
import { DialogCard } from '@/ui/modals/DialogCard';
import { type ModalHandle, PortalModal } from '@/ui/modals/PortalModal';
import { Text } from '@/ui/text/Text';

/** "OK" may close the current screen. If the back button had closed it already, "OK" would close the next one too. */
const ignoreBack = () => {};

/** The app's single dialog for errors and notices. The store controls it, and only its button closes it. */
export function ErrorModal() {
  const state = useSelector(AppSelectors.coreAppUI);
  const { isModalDialogVisible, modalDialogAutoExitOnOk, onOkCallback } = state;
  const modal = useRef<ModalHandle>(null);

  // Hiding clears the texts in the store immediately, so keep a copy to show during the fade-out.
  const shownState = useLastPresent(isModalDialogVisible ? state : null) ?? state;

  // "OK" can bring the next message at once, without the dialog being hidden in between.
  const message = isModalDialogVisible ? state.modalDialogMessage : null;
  useEffect(() => {
    if (message === null) modal.current?.hide();
    else modal.current?.show();
  }, [message]);

  const confirm = () => {
    AppUIHideModalDialogAction.dispatchHideModalDialog();
    if (modalDialogAutoExitOnOk) exitApp();
    else onOkCallback?.();
  };

  return (
    <PortalModal ref={modal} disableDismiss mustBeRead onBack={ignoreBack}>
      <DialogCard testID="ErrorModal" style={styles.card}>
        <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.texts}>
          {!!shownState.modalDialogTitle && (
            <Text accessibilityRole="header" size={18} weight="bold" style={styles.title}>
              {shownState.modalDialogTitle}
            </Text>
          )}
          <Text accessibilityRole="alert" style={styles.message}>
            {shownState.modalDialogMessage}
          </Text>
        </ScrollView>
        <Button testID="ErrorModal.Button" label="OK" onPress={confirm} />
      </DialogCard>
    </PortalModal>
  );
}

const styles = StyleSheet.create({
  // Keeps the button on screen however long the message is.
  card: { maxHeight: '85%', padding: 15 },
  texts: { gap: 8, paddingTop: 3 },
  title: { textTransform: 'uppercase' },
  message: { lineHeight: 20 },
});

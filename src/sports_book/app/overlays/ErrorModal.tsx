import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { exitApp } from '@/common/device/exitApp';
import { AppUIHideModalDialogAction } from '@/store/actions/appUI';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { Button } from '@/ui/controls/Button';
import { DialogCard } from '@/ui/modals/DialogCard';
import { type ModalHandle, PortalModal } from '@/ui/modals/PortalModal';
import { Text } from '@/ui/text/Text';

/** The app's one dialog for errors and notices. It follows the store, and only its button closes it. */
export function ErrorModal() {
  const state = useSelector(AppSelectors.coreAppUI);
  const { isModalDialogVisible, modalDialogAutoExitOnOk, onOkCallback } = state;
  const modal = useRef<ModalHandle>(null);

  // Hiding empties the store's texts at once; the dialog keeps them while it fades.
  const [worded, setWorded] = useState(state);
  if (isModalDialogVisible && worded !== state) setWorded(state);

  useEffect(() => {
    if (isModalDialogVisible) modal.current?.show();
    else modal.current?.hide();
  }, [isModalDialogVisible]);

  const confirm = () => {
    AppUIHideModalDialogAction.dispatchHideModalDialog();
    if (modalDialogAutoExitOnOk) exitApp();
    else onOkCallback?.();
  };

  return (
    <PortalModal ref={modal} disableDismiss>
      <DialogCard testID="ErrorModal" style={styles.card}>
        <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.texts}>
          {!!worded.modalDialogTitle && (
            <Text accessibilityRole="header" size={18} weight="bold" style={styles.title}>
              {worded.modalDialogTitle}
            </Text>
          )}
          <Text accessibilityRole="alert" style={styles.message}>
            {worded.modalDialogMessage}
          </Text>
        </ScrollView>
        <Button testID="ErrorModal.Button" label="OK" onPress={confirm} />
      </DialogCard>
    </PortalModal>
  );
}

const styles = StyleSheet.create({
  // A message of any length leaves the button on the screen.
  card: { maxHeight: '85%', padding: 15 },
  texts: { gap: 8, paddingTop: 3 },
  title: { textTransform: 'uppercase' },
  message: { lineHeight: 20 },
});

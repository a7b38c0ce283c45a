/*
 * Puts a fixed message into the shared frame and offers two ways out: "OK" only closes the notice,
 * while "Contact Us" above it also opens the support screen.
 */
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { Button } from '@/ui/controls/Button';
import { Text } from '@/ui/text/Text';

import { NoticeFrame, type NoticeProps } from './NoticeFrame';

/** Announces a bank payout that has failed. */
export function WithdrawErrorModal({ closeModal }: NoticeProps) {
  // Closes before navigating, so the notice is not left open over the contact screen.
  const contactUs = () => {
    closeModal();
    RootNavigation.navigate('ContactUsScreen');
  };

  // The content ignores the frame's progress and so does not animate with it. Its top margin adds
  // the status bar's height to the column's own padding of 30.
  return (
    <NoticeFrame
      buttonTitle="OK"
      onPress={closeModal}
      aboveButton={<Button label="Contact Us" type="secondary" preset="stretch" onPress={contactUs} />}
    >
      {() => (
        <View style={[styles.column, { marginTop: AppTheme.STATUS_BAR_HEIGHT }]}>
          <Text aria-hidden style={styles.emoji}>
            😔
          </Text>
          <Text role="heading" size={24} weight="bold" style={styles.centred}>
            Prize redemption Unsuccessful
          </Text>
          <Text size={16} opacity={0.5} style={styles.centred}>
            Please, contact Quarn Support for more information.
          </Text>
        </View>
      )}
    </NoticeFrame>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 20, paddingTop: 30, paddingHorizontal: 15 },
  emoji: { fontSize: 100 },
  centred: { textAlign: 'center' },
});

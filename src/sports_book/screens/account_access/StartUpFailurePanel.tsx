import { StyleSheet, View } from 'react-native';

import { QuarnException } from '@/common/errors/QuarnException';
import { SportsBookSignInBIF } from '@/server/session/SportsBookSignInBIF';
import { AppUtils } from '@/store/AppUtils';
import { Button } from '@/ui/controls/Button';
import { DialogCard } from '@/ui/modals/DialogCard';
import { Text } from '@/ui/text/Text';

export interface StartUpFailure {
  readonly title: string;
  readonly message: string;
  readonly code: number;
}

interface Props {
  readonly failure: StartUpFailure;
  readonly onRetry: () => void;
}

export const StartUpFailurePanel = ({ failure: { title, message, code }, onRetry }: Props) => (
  <DialogCard testID="StartUpFailurePanel" style={styles.card}>
    <View style={styles.texts}>
      {!!title && (
        <Text accessibilityRole="header" size={16} weight="bold" style={styles.title}>
          {title}
        </Text>
      )}
      <Text accessibilityRole="alert" style={styles.message}>
        {message}
      </Text>
    </View>
    {QuarnException.isRequiresUpdateError(new QuarnException(code, message)) ? (
      <Button label="Update" onPress={() => AppUtils.handleUpdateApp()} />
    ) : (
      <View style={styles.buttons}>
        <Button preset="flex" label="Retry" onPress={onRetry} />
        <Button
          preset="flex"
          type="secondary"
          label="Exit"
          onPress={SportsBookSignInBIF.logoutSaveSessionCredentials}
        />
      </View>
    )}
  </DialogCard>
);

const styles = StyleSheet.create({
  card: { padding: 15 },
  texts: { gap: 10 },
  title: { textAlign: 'center', textTransform: 'uppercase' },
  message: { lineHeight: 20 },
  buttons: { flexDirection: 'row', gap: 15 },
});

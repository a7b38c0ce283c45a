import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { type CurrencyMode, UIConstants } from '@/common/codes/AppEnumerations';
import { Button } from '@/ui/controls/Button';

const { colors } = AppTheme;

const looks = {
  [UIConstants.CONST__331__CASH]: { label: 'COPY TO QUARN COINS', face: colors.tertiary, lip: colors.darkTertiary },
  [UIConstants.CONST__333__QUARN_COINS]: { label: 'COPY TO QUARN CASH', face: colors.gold, lip: colors.goldGradient },
};

interface Props {
  /** The currency of the submitted picks. The button has its colour, and the label names the other currency. */
  readonly currency: CurrencyMode;
  readonly onPress: () => void;
}

export const PickConfirmationSubmitButton = memo(function PickConfirmationSubmitButton({ currency, onPress }: Props) {
  const { label, face, lip } = looks[currency];
  return (
    <Button
      testID="pickConfirmation.copy"
      label={label}
      color="custom"
      onPress={onPress}
      containerStyle={[styles.button, { backgroundColor: face, boxShadow: `0 2px 0 ${lip}` }]}
      labelStyle={styles.label}
    />
  );
});

const styles = StyleSheet.create({
  button: { margin: 15, marginBottom: AppTheme.isIphoneX ? 30 : 20 },
  label: { fontSize: 18, color: colors.purple },
});

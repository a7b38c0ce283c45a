import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { Text } from '@/ui/text/Text';

import { type BankSelection, isRegisterToken } from './bankSelection';
import { SelectableRow } from './SelectableRow';

export interface RegisterMethodButtonProps {
  readonly imageSource: number;
  readonly label: string;
  readonly selectedBankAccount: BankSelection;
  readonly onPress: () => void;
}

export const RegisterMethodButton = ({
  imageSource,
  label,
  selectedBankAccount,
  onPress,
}: RegisterMethodButtonProps) => (
  <SelectableRow label={label} height={75} isSelected={isRegisterToken(selectedBankAccount)} onPress={onPress}>
    <View style={styles.box}>
      <Image source={imageSource} contentFit="contain" style={styles.picture} />
    </View>
    <Text size={16} weight="bold" color="purple" style={styles.label}>
      {label}
    </Text>
  </SelectableRow>
);

const styles = StyleSheet.create({
  box: {
    width: '20%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    borderRightWidth: StyleSheet.hairlineWidth,
    borderColor: AppTheme.colors.lightGrey,
  },
  picture: { width: '40%', height: '40%' },
  label: { flex: 1, paddingHorizontal: 15 },
});

import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { Checkmark } from '@/ui/icons/Checkmark';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/text/Text';

interface Props {
  readonly label: string;
  readonly value: string;
  /** The text of the link, until the attribute is verified. */
  readonly subtitle: string;
  readonly successLabel: string;
  readonly isVerified: boolean;
  readonly onPress: () => void;
}

export const VerifyAttributeRow = ({ label, value, subtitle, successLabel, isVerified, onPress }: Props) => (
  <View style={styles.column}>
    <Text size={12} color="secondaryParagraph">
      {label}
    </Text>
    {!!value && (
      <Text size={16} weight="bold" numberOfLines={1} ellipsizeMode="middle">
        {value}
      </Text>
    )}
    {isVerified ? (
      <View style={styles.line}>
        <Checkmark />
        <Text color="tertiary" style={styles.lineText}>
          {successLabel}
        </Text>
      </View>
    ) : (
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={subtitle}
        hitSlop={12}
        style={styles.line}
        onPress={() => onPress()}
      >
        <View style={[styles.badge, value ? styles.pointingRight : styles.plus]}>
          <Icon iconName={value ? 'chevron-down' : 'cross'} size={10} />
        </View>
        <Text color="neutralBlue" style={styles.lineText}>
          {subtitle}
        </Text>
      </TouchableOpacity>
    )}
  </View>
);

const styles = StyleSheet.create({
  column: { gap: 5 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 3 },
  lineText: { flex: 1 },
  badge: {
    width: 22,
    height: 22,
    borderRadius: 11,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: AppTheme.colors.neutralBlue,
  },
  pointingRight: { transform: [{ rotate: '-90deg' }] },
  plus: { transform: [{ rotate: '45deg' }] },
});

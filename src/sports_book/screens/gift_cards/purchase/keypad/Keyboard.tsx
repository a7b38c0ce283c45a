import { Pressable, StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import type { KeypadKey } from '@/screens/gift_cards/purchase/cardAmounts';
import { GlowSpot } from '@/ui/layout/GlowSpot';
import { Text } from '@/ui/text/Text';

/** Null is a blank cell: amounts are typed in cents, so there is no decimal point. */
const ROWS = [
  [1, 2, 3],
  [4, 5, 6],
  [7, 8, 9],
  [null, 0, 'delete'],
] as const;

const DISC_SIZE = 75;

export const Keyboard = ({ onChange }: { readonly onChange: (key: KeypadKey) => void }) => (
  <View style={styles.keypad}>
    {ROWS.map((keys, row) => (
      <View key={row} style={styles.row}>
        {keys.map((key) =>
          key === null ? (
            <View key="blank" style={styles.cell} />
          ) : (
            <KeyboardItem key={key} value={key} onPress={() => onChange(key)} />
          ),
        )}
      </View>
    ))}
  </View>
);

const KeyboardItem = ({ value, onPress }: { readonly value: KeypadKey; readonly onPress: () => void }) => (
  <Pressable
    role="button"
    aria-label={value === 'delete' ? 'Delete' : String(value)}
    style={styles.cell}
    onPress={onPress}
  >
    {({ pressed }) => (
      <>
        {pressed && <GlowSpot width={DISC_SIZE} height={DISC_SIZE} color={AppTheme.colors.white} opacity={0.2} />}
        <Text size={24} selectable={false}>
          {value === 'delete' ? '<' : value}
        </Text>
      </>
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  keypad: { flex: 1 },
  row: { flex: 1, flexDirection: 'row' },
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});

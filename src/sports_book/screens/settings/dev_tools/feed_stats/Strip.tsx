/*
 * Polls a reader function and lays its rows of label and value cells over the top of the screen.
 * The caller chooses the figures, the emphasis and what a press does, so both feed views share
 * this layout. The switch in the footer is shown as on, and pressing it asks the owner to remove
 * the strip.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppTheme } from '@/common/AppTheme';
import { SwitchToggle } from '@/screens/settings/dev_tools/SwitchToggle';
import { usePolledValue } from '@/ui/hooks/usePolledValue';
import { Text } from '@/ui/text/Text';

import type { CellRows } from './statsCells';

/** The statistics objects notify nobody, so the strip polls them. */
const READ_PERIOD_MILLIS = 150;

const STRONG = { size: 10, weight: 'bold' } as const;
const FAINT = { size: 9, color: 'secondaryParagraph' } as const;

interface Props {
  readonly read: () => CellRows;
  readonly isLabelStrong: (label: string) => boolean;
  readonly areValuesStrong?: boolean;
  /**
   * Without it the strip is as tall as its content.
   */
  readonly height?: number;
  /** A press anywhere but on the switch. */
  readonly onPress?: () => void;
  readonly onSwitchOff: () => void;
  readonly testID: string;
}

/** Live figures across the top of the screen. */
export function Strip({ read, isLabelStrong, areValuesStrong, height, onPress, onSwitchOff, testID }: Props) {
  // Pass a reader that is cheap and free of side effects, since it runs several times a second.
  const rows = usePolledValue(read, READ_PERIOD_MILLIS);
  const { top } = useSafeAreaInsets();
  // `accessible={false}` keeps the strip from merging into a single element for screen readers,
  // which would hide the switch inside it. Rows and cells are keyed by position because labels may
  // repeat, as the blank cells do.
  return (
    <Pressable testID={testID} accessible={false} style={[styles.strip, { height, paddingTop: top }]} onPress={onPress}>
      {rows.map((cells, row) => (
        <View key={row} style={styles.row}>
          {cells.map(([label, value], column) => (
            <View key={column} style={styles.cell}>
              <Text {...(isLabelStrong(label) ? STRONG : FAINT)} style={styles.centered}>
                {label}
              </Text>
              <Text {...(areValuesStrong ? STRONG : FAINT)} style={styles.centered}>
                {value}
              </Text>
            </View>
          ))}
        </View>
      ))}
      <View style={styles.footer}>
        <SwitchToggle testID={`${testID}.toggle`} label="Statistics" isActive onPress={onSwitchOff} />
      </View>
    </Pressable>
  );
}

/**
 * Equal `flex` gives the cells of a row the same width. The growing footer takes up spare height,
 * which holds the switch at the bottom right of a strip with a fixed height.
 */
const styles = StyleSheet.create({
  strip: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: AppTheme.colors.purple },
  row: { flexDirection: 'row', gap: 4, paddingTop: 8, paddingHorizontal: 5 },
  cell: { flex: 1, gap: 2 },
  centered: { textAlign: 'center' },
  footer: { flexGrow: 1, alignItems: 'flex-end', justifyContent: 'flex-end', padding: 10 },
});

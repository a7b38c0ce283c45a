import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Pressable, type PressableStateCallbackType, StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { useCurrencyColors } from '@/ui/currency/useCurrencyColors';

import { CardCellLockMarker } from './CardCellLockMarker';
import { useProposalMarketState } from './useProposalMarketState';

const { colors, buttonGradients } = AppTheme;

interface Props {
  readonly width: number;
  readonly height: number;
  /** The gap between the labels. */
  readonly gap?: number;
  readonly isEmpty?: boolean;
  readonly isProposalOTB?: boolean;
  readonly isOptionSelected?: boolean;
  readonly cellRenderProposalFkey?: string;
  readonly conflictFkey?: string;
  readonly onPress: () => void;
  readonly accessibilityLabel: string;
  readonly testID?: string;
  readonly children?: ReactNode;
}

/** The frame of an odds cell, with its fill, its glow and its lock. */
export function CardCellWrapper({ width, height, gap, isEmpty = false, isProposalOTB = false, ...props }: Props) {
  const isOpen = !isEmpty && !isProposalOTB;
  const isFilled = isOpen && !!props.isOptionSelected;
  const size = { width, height: height - 2 };

  return (
    <Pressable
      testID={props.testID}
      role="button"
      aria-selected={isFilled}
      aria-hidden={isEmpty}
      aria-label={props.accessibilityLabel}
      disabled={!isOpen}
      onPress={props.onPress}
      style={({ pressed }: PressableStateCallbackType) => [
        styles.face,
        size,
        { gap },
        isEmpty && styles.empty,
        pressed && styles.pressed,
      ]}
    >
      {isFilled && <Fill />}
      <Glow
        proposalFkey={props.cellRenderProposalFkey ?? ''}
        conflictFkey={props.conflictFkey ?? ''}
        isAllowed={isOpen && !isFilled}
      />
      {!isEmpty && (isProposalOTB ? <CardCellLockMarker /> : props.children)}
    </Pressable>
  );
}

/** A shadow without blur, a little lower than the cell, shows as its bottom edge. */
const edge = (color: string) => `0 1.5px 0 ${color}`;

function Fill() {
  const { accent, light } = useCurrencyColors();
  const { colors: stops, start, end } = buttonGradients[accent];
  return (
    <LinearGradient
      colors={stops}
      start={{ x: 0, y: start }}
      end={{ x: 0, y: end }}
      style={[styles.layer, { boxShadow: edge(colors[light]) }]}
    />
  );
}

interface GlowProps {
  readonly proposalFkey: string;
  readonly conflictFkey: string;
  readonly isAllowed: boolean;
}

/** A separate component, so that the end of a glow does not re-render the rest of the cell. */
function Glow({ proposalFkey, conflictFkey, isAllowed }: GlowProps) {
  const { isMarketUp, isMarketDown } = useProposalMarketState(proposalFkey, conflictFkey);
  if (!isAllowed || !(isMarketUp || isMarketDown)) return null;
  return (
    <View testID={isMarketUp ? 'oddsUp' : 'oddsDown'} style={[styles.layer, isMarketUp ? styles.up : styles.down]} />
  );
}

const styles = StyleSheet.create({
  face: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: colors.spaceCadet,
    boxShadow: edge(colors.whiteOpacity(0.15)),
  },
  empty: { backgroundColor: colors.yankeesBlue },
  pressed: { opacity: 0.6 },
  layer: { position: 'absolute', inset: 0, borderRadius: 8, pointerEvents: 'none' },
  up: { boxShadow: `0 0 6px ${colors.tertiary}` },
  down: { boxShadow: `0 0 6px ${colors.primary}` },
});

/*
 * Shows the currency cards as an overlapping stack that rotates on a tap, with a label that
 * explains the front card. One counter, turns, drives everything: it gives each card its position,
 * and from that its offset and layer, and it selects the front entry for the label and the sheet.
 * The entries keep their order; only the counter changes. A shared value, nudge, animates the
 * label on each turn.
 */
import { type ReactNode, useRef, useState } from 'react';
import { Pressable, StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import { Constants } from '@/common/config/Constants';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { Icon } from '@/ui/icons/Icon';
import type { ModalHandle } from '@/ui/modals/PortalModal';
import { Text } from '@/ui/text/Text';

import { CurrencyDescriptionModal } from './CurrencyDescriptionModal';
import { DEBIT_CARD_HEIGHT, DEBIT_CARD_PADDING, DEBIT_CARD_RADIUS } from './DebitCard';
import { type CardEntry, getCardsStack } from './getCardsStack';

const { colors } = AppTheme;
const { ServerAppUIModes, Withdrawal } = CoreSelectors;

const TOP_MARGIN = 30;
const spring = { mass: 1, stiffness: 230, damping: 14.5 };

const CANNOT_WITHDRAW = 'Hello, I am unable to withdraw my Quarn Cash sweepstakes prize.';

/** The three currency cards. A tap on any of them moves the front card to the back. */
export function DebitCardsStack() {
  const isFullMode = useSelector(ServerAppUIModes.isFullEnabled);
  const isLightMode = useSelector(ServerAppUIModes.isLightEnabled);
  const minPrize = useSelector(Withdrawal.minWithdrawalAmount);
  // Counts taps and is never reset; the remainder by the number of entries turns it into a
  // rotation.
  const [turns, setTurns] = useState(0);
  const nudge = useSharedValue(0);
  const sheet = useRef<ModalHandle>(null);

  const entries = getCardsStack(isFullMode, minPrize);
  // Must pick the card whose position below is the highest. With three entries and no turns that
  // is index 2; after one turn, index 1 has position (1 + 1) % 3 = 2, and at(-2) finds the same
  // one. An empty list gives undefined, which hides the label and the sheet.
  const front = entries.at(-1 - (turns % entries.length));

  function turn() {
    // The updater form counts both of two quick taps, even when they come before the next render.
    setTurns((count) => count + 1);
    // The label jumps aside within 50 ms and springs back, which draws the eye to its new text.
    nudge.set(withSequence(withTiming(1, { duration: 50 }), withSpring(0, spring)));
  }

  function explain() {
    // The light UI mode has no redemption screen; support pays prizes out.
    if (front?.isQuarnCash && isLightMode) RootNavigation.navigate('ContactUsScreen', { body: CANNOT_WITHDRAW });
    else sheet.current?.show();
  }

  return (
    <View style={styles.stack}>
      {entries.map(({ title, Card }, index) => (
        <StackedCard key={title} title={title} position={(index + turns) % entries.length} onPress={turn}>
          <Card />
        </StackedCard>
      ))}
      {front && (
        <>
          <InfoLabel entry={front} nudge={nudge} onPress={explain} />
          <CurrencyDescriptionModal ref={sheet} entry={front} onHide={() => sheet.current?.hide()} />
        </>
      )}
    </View>
  );
}

interface StackedCardProps {
  readonly title: string;
  /** 0 is at the back. */
  readonly position: number;
  readonly onPress: () => void;
  readonly children: ReactNode;
}

function StackedCard({ title, position, onPress, children }: StackedCardProps) {
  // Three cards sit at 0, 40 and 80, so each one in front leaves the header of the card behind it
  // visible.
  const offset = position * DEBIT_CARD_PADDING;
  // A new position changes the offset, and the spring then moves the card there from where it is.
  // The layer in zIndex follows the same position but switches at once.
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: withSpring(offset, spring) }] }));
  return (
    <Animated.View style={[styles.card, { zIndex: position }, slide]}>
      <Pressable
        testID={`DebitCard.${title}`}
        role="button"
        accessibilityHint="Brings the next card to the front"
        onPress={onPress}
      >
        {children}
      </Pressable>
    </Animated.View>
  );
}

interface InfoLabelProps {
  readonly entry: CardEntry;
  readonly nudge: SharedValue<number>;
  readonly onPress: () => void;
}

function InfoLabel({ entry, nudge, onPress }: InfoLabelProps) {
  const label = `What ${entry.isQuarnCash ? 'is' : 'are'} ${entry.title} ?`;
  // At 1 the label is 20 to the right with opacity 0.2; at 0 it is at rest. The spring overshoots
  // below 0, so the opacity is clamped to stay within its range, while the shift is left free and
  // gives a small bounce to the left.
  const nudged = useAnimatedStyle(() => ({
    opacity: interpolate(nudge.get(), [0, 1], [1, 0.2], 'clamp'),
    transform: [{ translateX: 20 * nudge.get() }],
  }));
  return (
    <Animated.View style={[styles.info, nudged]}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={label}
        hitSlop={Constants.hitSlops.medium}
        style={styles.infoRow}
        onPress={onPress}
      >
        <View style={styles.infoLabel}>
          <Text size={12}>{label}</Text>
        </View>
        <View style={styles.infoDisc}>
          <Icon iconName="info" size={20} color="purple" />
        </View>
      </TouchableOpacity>
    </Animated.View>
  );
}

/**
 * The stack's height is written for three cards: the top margin, two visible headers and one whole
 * card. The label's zIndex of 3 lies above the card positions 0 to 2, so a fourth card would need
 * both changed. The negative margin slides the label's end under the disc, and the wide right
 * padding keeps its text clear of it.
 */
const styles = StyleSheet.create({
  stack: { height: TOP_MARGIN + 2 * DEBIT_CARD_PADDING + DEBIT_CARD_HEIGHT, alignItems: 'center' },
  card: {
    position: 'absolute',
    top: TOP_MARGIN,
    borderRadius: DEBIT_CARD_RADIUS,
    boxShadow: `0 -5px 10px ${colors.blackOpacity(0.7)}`,
  },
  info: { position: 'absolute', right: 25, bottom: 10, zIndex: 3 },
  infoRow: { flexDirection: 'row', alignItems: 'center' },
  infoLabel: {
    height: 24,
    justifyContent: 'center',
    marginRight: -24,
    paddingLeft: 12,
    paddingRight: 32,
    borderRadius: 12,
    backgroundColor: colors.blackOpacity(0.1),
  },
  infoDisc: {
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    backgroundColor: colors.white,
  },
});

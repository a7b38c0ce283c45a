/*
 * Offers the copy button and, once a pick has been copied, a counter that opens the list of users
 * who copied it. Availability is worked out in the store selector from the pick and the current
 * events, so the controls can appear or vanish while the card is on screen. Both presses first run
 * the caller's callback and then their own action.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSelector } from 'react-redux';

import { BaseUIAmountsFormatters } from '@/common/AmountFormatters';
import { AppTheme } from '@/common/AppTheme';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { SocialUtils } from '@/model/social/SocialUtils';
import { PickCardUtils } from '@/screens/social/shared/copy/PickCardUtils';
import { type CardPick, pickKeyOf } from '@/screens/social/shared/pick_card/CardPick';
import type { AppState } from '@/store/rootReducer';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { useOneAtATime } from '@/ui/hooks/useOneAtATime';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/text/Text';

import { CopyButton } from './CopyButton';

/** These run before the control's own action, so that a sheet around the card can close first. */
export interface CopyCallbacks {
  readonly onCopyPress?: () => void;
  readonly onCopyCounterPress?: () => void;
}

interface Props extends CopyCallbacks {
  readonly pick: CardPick;
}

/** The copy button and the number of copies. Both are hidden while the pick cannot be copied. */
export function CardCopy({ pick, onCopyPress, onCopyCounterPress }: Props) {
  // The events change with every score, so select the answer and not the list.
  const isAvailable = useSelector((state: AppState) =>
    PickCardUtils.isCopyPickAvailable(pick, CoreSelectors.Events.rawEvents(state)),
  );
  // The callback finishes before the copy starts. The handler's result is returned so that
  // useOneAtATime receives it; without the return the hook would get undefined.
  const copy = useOneAtATime(() => {
    onCopyPress?.();
    return PickCardUtils.handleCopyPressImpl(pick);
  });
  // This exit has to stay below the hooks, since React needs them to run in the same order on each
  // render.
  if (!isAvailable) return null;

  // A count that is zero or missing becomes an empty string, which hides the counter but keeps the
  // copy button.
  const copies = pick.copy_count ? BaseUIAmountsFormatters.formatCopiesCount(pick.copy_count) : '';
  // The callback must come before the push, so that a surrounding sheet starts closing before the
  // new screen opens. The key is the id for the user's own pick and pick_fkey for the others, and
  // toValidPickFkey turns it into the form the screen is given.
  const openCopiers = () => {
    onCopyCounterPress?.();
    RootNavigation.push('PickCopyUsersScreen', { pickFKey: SocialUtils.toValidPickFkey(pickKeyOf(pick)) });
  };

  return (
    <View style={styles.row}>
      <CopyButton onPress={copy} />
      {!!copies && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={`Copied by ${copies}`}
          style={styles.counter}
          onPress={openCopiers}
        >
          <View style={styles.count}>
            <Icon iconName="user-solid" size={12} color="purple" />
            <Text size={10} weight="bold" color="purple">
              {copies}
            </Text>
          </View>
          <Icon iconName="chevron-right" size={12} color="purple" />
        </TouchableOpacity>
      )}
    </View>
  );
}

/**
 * The minimum height equals the counter's 36 points, so the row is equally tall with and without a
 * counter. The button alone would take just the 17 points of its icon, as its margin cancels its
 * padding.
 */
const styles = StyleSheet.create({
  row: { minHeight: 36, flexDirection: 'row', alignItems: 'center', gap: 15, paddingLeft: 5 },
  counter: {
    width: 52,
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    borderRadius: 8,
    backgroundColor: AppTheme.colors.purpleOpacity(0.08),
  },
  count: { alignItems: 'center' },
});

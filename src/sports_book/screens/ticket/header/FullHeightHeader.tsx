import { Pressable, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import { PickType } from '@/common/codes/AppEnumerations';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { Text } from '@/ui/text/Text';

import { HeaderWrapper } from './HeaderWrapper';

const { colors } = AppTheme;

const LABELS: Partial<Record<PickType, string>> = {
  [PickType.CONST_81_STRAIGHT]: 'Straight',
  [PickType.CONST_82_PARLAY]: 'Parlay',
  [PickType.CONST_84_SAME_GAME_PARLAY_PLUS]: 'SGP+',
};

interface Choice {
  readonly onPickTypeChange: (pickType: PickType) => void;
}

function FullHeightHeaderTab({ pickType, onPickTypeChange }: Choice & { readonly pickType: PickType }) {
  const isActive = useSelector(SportsBookSelectors.getCartPickType) === pickType;
  return (
    <Pressable
      role="tab"
      aria-selected={isActive}
      onPress={() => onPickTypeChange(pickType)}
      style={[styles.tab, isActive && styles.activeTab]}
    >
      <Text size={16} color="purple" weight={isActive ? 'bold' : 'regular'}>
        {LABELS[pickType]}
      </Text>
    </Pressable>
  );
}

export function FullHeightHeader({ onPress, onPickTypeChange }: Choice & { readonly onPress: () => void }) {
  const isSignedIn = useSelector(AppSelectors.isAuthenticated);
  return (
    <HeaderWrapper onPress={onPress}>
      <View role="tablist" style={styles.tabs}>
        <FullHeightHeaderTab pickType={PickType.CONST_81_STRAIGHT} onPickTypeChange={onPickTypeChange} />
        <FullHeightHeaderTab pickType={PickType.CONST_82_PARLAY} onPickTypeChange={onPickTypeChange} />
        {isSignedIn && (
          <FullHeightHeaderTab pickType={PickType.CONST_84_SAME_GAME_PARLAY_PLUS} onPickTypeChange={onPickTypeChange} />
        )}
      </View>
    </HeaderWrapper>
  );
}

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', alignSelf: 'stretch' },
  tab: {
    width: 90,
    borderRightWidth: 1,
    borderColor: colors.whiteOpacity(0.6),
    backgroundColor: colors.whiteOpacity(0.6),
    alignItems: 'center',
    justifyContent: 'center',
  },
  activeTab: { backgroundColor: colors.white },
});

import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { BaseUIAmountsFormatters, CashAmountFormatters, CoinsAmountFormatters } from '@/common/AmountFormatters';
import type { AppState } from '@/store/rootReducer';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { SocialSelectors } from '@/store/selectors/SocialSelectors';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { ImageIcons } from '@/ui/icons/ImageIcons';
import type { TabExtra } from '@/ui/tabs/TopTabs';
import { InlinePicture } from '@/ui/text/InlinePicture';
import { Text } from '@/ui/text/Text';

type Props = ComponentProps<TabExtra>;

const pictureSize = { size: 10, drop: 1.5 };

const levelName = (state: AppState) => SocialSelectors.socialMyProfile(state)?.player_levels.current.name ?? '';

const TabLabel = ({ isSelected, children }: Props & { readonly children: ReactNode }) => (
  <Text
    size={10}
    color={isSelected ? 'white' : 'secondaryParagraph'}
    numberOfLines={1}
    adjustsFontSizeToFit
    style={styles.label}
  >
    {children}
  </Text>
);

function ProfileLabel({ isSelected }: Props) {
  const name = useSelector(levelName);
  return <TabLabel isSelected={isSelected}>{name}</TabLabel>;
}

function WalletLabel({ isSelected }: Props) {
  const coins = useSelector(SportsBookSelectors.getGoldCoinsBalance);
  const cash = useSelector(CoreSelectors.Balances.totalQuarnCashBalance);
  return (
    <TabLabel isSelected={isSelected}>
      <InlinePicture Picture={ImageIcons.tokenCoinIcon} {...pictureSize} />
      {` ${CoinsAmountFormatters.toGoldCoins(coins)} `}
      <InlinePicture Picture={ImageIcons.quarn_cash_vertical_Icon} {...pictureSize} />
      {` ${CashAmountFormatters.toQuarnCash(cash)}`}
    </TabLabel>
  );
}

function RewardsLabel({ isSelected }: Props) {
  const xp = useSelector(SportsBookSelectors.getXPBalance);
  return (
    <TabLabel isSelected={isSelected}>
      <InlinePicture Picture={ImageIcons.xpIcon} {...pictureSize} />
      {` ${BaseUIAmountsFormatters.withThousandsSeparators(xp)}`}
    </TabLabel>
  );
}

/** The lines under the names of the Account tab's pages, in their order. */
export const tabLabels: readonly TabExtra[] = [ProfileLabel, WalletLabel, RewardsLabel];

const styles = StyleSheet.create({
  label: { alignSelf: 'stretch', marginTop: 5, lineHeight: 15, textAlign: 'center' },
});

/*
 * A sheet that describes one currency of the wallet: a heading, the currency's card and a list of
 * icon and text rows, all taken from the entry it is given. The entry also selects the heading,
 * either a plain title with a close button or the cash total with what belongs to it. Showing and
 * hiding are left to the owner, through the ref and onHide.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { Spacing } from '@/ui/layout/Spacing';
import { ModalBase } from '@/ui/modals/ModalBase';
import type { ModalHandle } from '@/ui/modals/PortalModal';
import { HeaderButton } from '@/ui/screen/HeaderButton';
import { Text } from '@/ui/text/Text';

import type { CardEntry } from './getCardsStack';
import { QuarnCashBigTitleAmount } from './QuarnCashBigTitleAmount';
import { QuarnCashBox } from './QuarnCashBox';

const { colors } = AppTheme;

interface Props {
  readonly ref: Ref<ModalHandle>;
  /**
   * Its descriptions serve as React keys, so their texts must differ within one entry. An entry's
   * Card is a component and is rendered here without props.
   */
  readonly entry: CardEntry;
  /**
   * The sheet does not close itself; the owner must hide it when this is called.
   */
  readonly onHide: () => void;
}

/** Explains a currency. For cash it also shows the two parts of the balance. */
export const CurrencyDescriptionModal = ({ ref, entry, onHide }: Props) => (
  <ModalBase ref={ref} containerStyle={styles.sheet}>
    {entry.isQuarnCash ? <CashOverview onHide={onHide} /> : <Header title={entry.title} onHide={onHide} />}
    <View testID="CurrencyDetails" style={styles.details}>
      <View style={styles.card}>
        <entry.Card />
      </View>
      <Text accessibilityRole="header" size={16} weight="bold">
        Currency Details
      </Text>
      {entry.descriptions.map(({ Icon, desc }) => (
        <View key={desc} style={styles.row}>
          <View aria-hidden style={styles.icon}>
            {typeof Icon === 'string' ? <Text size={15}>{Icon}</Text> : <Icon width={20} height={25} />}
          </View>
          <Text style={styles.description}>{desc}</Text>
        </View>
      ))}
    </View>
  </ModalBase>
);

const Header = ({ title, onHide }: { readonly title: string; readonly onHide: () => void }) => (
  <View style={styles.header}>
    <Text accessibilityRole="header" size={24} weight="bold">
      {title}
    </Text>
    <HeaderButton iconName="cross" variant="semi-transparent" iconSize={12} containerSize={30} onPress={onHide} />
  </View>
);

/**
 * Being a component of its own, it subscribes to the balance just while a cash entry is shown; the
 * other currencies do not render again when the cash total changes.
 */
function CashOverview({ onHide }: Pick<Props, 'onHide'>) {
  const total = useSelector(CoreSelectors.Balances.totalQuarnCashBalance);
  // In this mode a thin line takes the place of the box, so the total stands alone above the card.
  const isLightIOSMode = useSelector(CoreSelectors.ServerAppUIModes.isLightIOSEnabled);
  return (
    <Spacing bottom={10}>
      <QuarnCashBigTitleAmount amount={total} />
      {isLightIOSMode ? <View style={styles.line} /> : <QuarnCashBox onHide={onHide} />}
    </Spacing>
  );
}

/**
 * The minimum icon width lines up the descriptions whether a row has a text symbol or a 20-wide
 * drawing, and flex on the description makes long text wrap inside the row.
 */
const styles = StyleSheet.create({
  sheet: { backgroundColor: colors.purple },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
    paddingBottom: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.lineColor,
  },
  line: { height: 1, backgroundColor: colors.whiteOpacity(0.2) },
  details: { paddingHorizontal: 17 },
  card: { alignItems: 'center', marginVertical: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 15 },
  icon: { minWidth: 20, alignItems: 'center' },
  description: { flex: 1, lineHeight: 18 },
});

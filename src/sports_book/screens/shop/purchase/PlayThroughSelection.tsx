import { Image } from 'expo-image';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { Constants } from '@/common/config/Constants';
import { cashText, coinsText } from '@/screens/shop/bundles/bundleTexts';
import { PlayThroughExplainedModal } from '@/screens/shop/shared/play_through/PlayThroughExplainedModal';
import { AppUtils } from '@/store/AppUtils';
import { Icon } from '@/ui/icons/Icon';
import type { ModalHandle } from '@/ui/modals/PortalModal';
import { Text } from '@/ui/text/Text';

import { Emphasis } from './Emphasis';
import { OPTION_PICTURE, OptionRow } from './OptionRow';
import type { PurchasePageProps } from './usePurchaseChoice';

/** The choice among a cash bundle's bonuses: the more cash, the more often it must be played through. */
export function PlayThroughSelection({ bundle, choice }: PurchasePageProps) {
  const explainer = useRef<ModalHandle>(null);
  const bonuses = bundle.level_2_data ?? [];
  const selectedCode = choice.selectedBundleBonus?.bundle_code;

  return (
    <>
      <Text accessibilityRole="header" size={24} weight="bold" style={styles.title}>
        Quarn Cash Flex Promos
      </Text>
      <Text size={16} style={styles.description}>
        Choose the amount of promotional{' '}
        <Emphasis weight="regular" color="tertiary">
          Quarn Cash
        </Emphasis>
        {" you'd like to receive with your purchase of "}
        <Emphasis weight="regular" color="gold">
          {coinsText(bundle.amount_social_coins)}
        </Emphasis>
        .
      </Text>
      <View role="radiogroup" style={styles.bonuses}>
        {bonuses.map((bonus, index) => (
          <OptionRow
            key={bonus.bundle_code}
            picture={<Image source={Constants.bundleBonusSkinMap[bonus.level_2_skin]} style={OPTION_PICTURE} />}
            title={cashText(bonus.amount_quarn_cash)}
            subtitle={`${AppUtils.getPodMultiplier(bonus.multiplier_in_percents)}x Play-Through`}
            isSelected={bonus.bundle_code === selectedCode}
            onPress={() => choice.onBundleBonusIndexChange(index)}
          />
        ))}
      </View>
      {selectedCode !== bonuses[0]?.bundle_code && (
        <View style={styles.warning}>
          <Icon iconName="exclamation-triangle" size={16} color="gold" style={styles.warningIcon} />
          <Text style={styles.warningText}>
            Larger Quarn Cash bonuses require higher play-through before redeeming.{' '}
            <Text role="link" color="tertiary" onPress={() => explainer.current?.show()}>
              Learn more
            </Text>{' '}
            about play-through before proceeding.
          </Text>
        </View>
      )}
      <PlayThroughExplainedModal ref={explainer} onHide={() => explainer.current?.hide()} />
    </>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 3, textAlign: 'center' },
  description: { marginTop: 15, marginBottom: 25, lineHeight: 23 },
  bonuses: { gap: 12 },
  warning: { flexDirection: 'row', gap: 10, marginTop: 25 },
  warningIcon: { marginTop: 2 },
  warningText: { flex: 1, lineHeight: 20 },
});

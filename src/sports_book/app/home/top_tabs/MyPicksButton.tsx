import { useId } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Stop } from 'react-native-svg';
import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import { Constants } from '@/common/config/Constants';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { MixPanelGeneral } from '@/server/analytics/MixPanelGeneral';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { useCurrencyColors } from '@/ui/currency/useCurrencyColors';
import { gradientConfigOf } from '@/ui/text/gradientConfig';
import { GradientParagraph } from '@/ui/text/GradientParagraph';

const RING = 26;
const grey = { colors: [AppTheme.colors.secondaryParagraph, AppTheme.colors.secondaryParagraph], positions: [0, 1] };

function openMyPicks() {
  RootNavigation.navigate('MyPicksScreen');
  MixPanelGeneral.trackMyPicksPress();
}

/** Shows the number of open picks in the selected currency, and uses that currency's colours while there are any. */
export function MyPicksButton() {
  const id = useId(); // on the web, SVG ids are global to the page
  const count = useSelector(SportsBookSelectors.getPendingPicksCount);
  const ofCurrency = useCurrencyColors().textGradient;
  const gradient = count > 0 ? ofCurrency : { ...ofCurrency, ...grey };
  const letters = gradientConfigOf(gradient, 1, 7, 14);

  return (
    <Pressable
      testID="MyPicksButton"
      accessibilityRole="button"
      aria-label={`My Picks, ${count}`}
      hitSlop={Constants.hitSlops.small}
      style={styles.button}
      onPress={openMyPicks}
    >
      <View style={styles.ring}>
        <Svg width={RING} height={RING} style={StyleSheet.absoluteFill}>
          <Defs>
            <LinearGradient id={id} x1={0} y1={0} x2={0} y2={1}>
              {gradient.colors.map((color, index) => (
                <Stop key={index} offset={gradient.positions[index]} stopColor={color} />
              ))}
            </LinearGradient>
          </Defs>
          <Circle cx={RING / 2} cy={RING / 2} r={12} fill="none" stroke={`url(#${id})`} />
        </Svg>
        <GradientParagraph text={String(count)} size={14} width={RING} gradientConfig={letters} />
      </View>
      <GradientParagraph text="My Picks" size={14} textAlign="left" gradientConfig={letters} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { width: 100, flexDirection: 'row', alignItems: 'center', gap: 5 },
  ring: { width: RING, height: RING, justifyContent: 'center' },
});

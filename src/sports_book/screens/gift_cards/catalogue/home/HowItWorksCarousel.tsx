/*
 * Shows the configured steps as cards in a horizontal pager with dots beneath. The scroll handler
 * writes the offset into a shared value that the carousel owns and DotPager reads, so swiping
 * moves the dots without rendering the cards again. The steps come from constants, so nothing here
 * waits for the catalogue.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

import { AppTheme } from '@/common/AppTheme';
import { Constants } from '@/common/config/Constants';
import { AppUtils } from '@/store/AppUtils';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/text/Text';

import { DotPager } from './DotPager';

const { colors } = AppTheme;
const steps = Constants.offersDescriptions;
/**
 * Applied on both sides of a card and subtracted twice from its width, so a card with its margins
 * takes exactly one screen width: on a 400-wide screen the card is 380. DotPager divides the
 * offset by the screen width, so changing only one of the two uses would make the dots drift from
 * the cards.
 */
const CARD_MARGIN = 10;

export function HowItWorksCarousel() {
  const scrollX = useSharedValue(0);
  const handleScroll = useAnimatedScrollHandler((event) => scrollX.set(event.contentOffset.x));
  return (
    <>
      <Animated.ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={10}
        onScroll={handleScroll}
      >
        {steps.map((step) => (
          <HowItWorksCarouselItem key={step.title} {...step} />
        ))}
      </Animated.ScrollView>
      <DotPager scrollX={scrollX} length={steps.length} />
    </>
  );
}

const HowItWorksCarouselItem = ({ title, description, iconName }: (typeof steps)[number]) => (
  <View style={[styles.card, { width: AppUtils.deviceWidth - 2 * CARD_MARGIN }]}>
    <View style={styles.circle}>
      <Icon iconName={iconName} size={32} color="purple" />
    </View>
    <View style={styles.texts}>
      <Text size={AppTheme.isNarrow ? 16 : 18} weight="bold" color="purple">
        {title}
      </Text>
      <Text size={AppTheme.isNarrow ? 14 : 16} color="secondaryParagraph">
        {description}
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    height: 130,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    marginHorizontal: CARD_MARGIN,
    paddingHorizontal: 15,
    borderRadius: 8,
    backgroundColor: colors.white,
    boxShadow: `0 2px 4px ${colors.blackOpacity(0.25)}`,
  },
  circle: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    backgroundColor: colors.purpleOpacity(0.08),
  },
  texts: { flex: 1, gap: 5 },
});

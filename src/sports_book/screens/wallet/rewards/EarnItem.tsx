import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { Text } from '@/ui/text/Text';

import { EarnItemFront, type EarnItemFrontProps } from './EarnItemFront';
import { RewardCard } from './RewardCard';
import { useRotateXAnimation } from './useRotateXAnimation';

const PERSPECTIVE = 1000;

interface Props extends Omit<EarnItemFrontProps, 'type' | 'onPress'> {
  readonly oppositeTitle: string;
  readonly oppositeDesc: string;
}

/** A face that is turned away takes no touches and is hidden from screen readers. */
const facing = (isShown: boolean) => ({ 'aria-hidden': !isShown, pointerEvents: isShown ? 'auto' : 'none' }) as const;

/** A card that flips at a press to explain its rule. The front sets the height of both faces. */
export function EarnItem({ oppositeTitle, oppositeDesc, ...front }: Props) {
  const { frontStyle, backStyle, isFlipped, flip } = useRotateXAnimation(PERSPECTIVE);
  return (
    // Kept as a native view: on iOS a turning face would otherwise cut through the neighbouring cards.
    <View collapsable={false}>
      <Animated.View {...facing(!isFlipped)} style={[styles.face, frontStyle]}>
        <EarnItemFront {...front} type="flip" onPress={flip} />
      </Animated.View>
      <Animated.View {...facing(isFlipped)} style={[StyleSheet.absoluteFill, styles.face, backStyle]}>
        <RewardCard iconName="return" style={styles.back} onPress={flip}>
          <View style={styles.texts}>
            <Text size={15} weight="bold">
              {oppositeTitle}
            </Text>
            <Text size={12}>{oppositeDesc}</Text>
          </View>
        </RewardCard>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  face: { backfaceVisibility: 'hidden' },
  back: { flex: 1 },
  texts: { gap: 4, paddingHorizontal: 12 },
});

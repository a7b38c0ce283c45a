/*
 * Draws a box that animates between a short notice and the full rules. One shared value,
 * `progress`, runs from 0 (notice) to 1 (rules) and drives the height, both opacities and the
 * chevron, while the React state `isExpanded` drives accessibility and touch handling. The two
 * layers report their natural heights through `onLayout`, and the body's height is interpolated
 * between them.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { AppTheme } from '@/common/AppTheme';
import { AppUtils } from '@/store/AppUtils';
import { Button } from '@/ui/controls/Button';
import { Icon } from '@/ui/icons/Icon';
import { LinkifiedText } from '@/ui/text/LinkifiedText';
import { Text } from '@/ui/text/Text';

import { SWEEPSTAKES_NOTICE, SWEEPSTAKES_RULES } from './sweepstakesTexts';

const TITLE = 'Quarn Cash Sweepstakes Rules';

interface Props {
  /** Called with false when the box starts to collapse, and with true when it has finished expanding. */
  readonly onChange: (isExpanded: boolean) => void;
}

/** The sweepstakes notice, which expands into the rules. */
export function TermsAndConditions({ onChange }: Props) {
  const [isExpanded, setExpanded] = useState(false);
  const progress = useSharedValue(0);
  // Both heights are 0 until the first layout, and each is set again when its layer's layout
  // changes, for example when the text wraps differently.
  const noticeHeight = useSharedValue(0);
  const rulesHeight = useSharedValue(0);

  // Turns from 180deg at progress 0 to 0deg at progress 1, so halfway it stands at 90deg.
  const chevron = useAnimatedStyle(() => ({ transform: [{ rotate: `${180 * (1 - progress.get())}deg` }] }));
  const notice = useAnimatedStyle(() => ({ opacity: 1 - progress.get() }));
  const rules = useAnimatedStyle(() => ({ opacity: progress.get() }));
  // The layers are positioned absolutely and give the body no height of their own, so it must be
  // set here. With a notice of 60 and rules of 400, a progress of 0.25 gives 60 + 0.25 * 340 =
  // 145.
  const body = useAnimatedStyle(() => ({
    height: interpolate(progress.get(), [0, 1], [noticeHeight.get(), rulesHeight.get()]),
  }));

  // Throughout this function and its callback, `isExpanded` is the state before the press, so
  // false means that the box is now opening.
  const toggle = () => {
    if (isExpanded) onChange(false);
    setExpanded(!isExpanded);
    progress.set(
      withTiming(isExpanded ? 0 : 1, undefined, (isFinished) => {
        // `isFinished` is false when another press interrupts the animation, so a box closed
        // halfway never reports true. The callback runs on the UI thread and has to hand
        // `onChange` over to the JS thread. Reporting only now matters to PageWithRules: before
        // the box has grown, the page may be too short to scroll to the rules.
        if (isFinished && !isExpanded) scheduleOnRN(onChange, true);
      }),
    );
  };

  // The inner Pressable takes a press on the title, so `toggle` runs once for it and not twice.
  // The rules lie over the notice even while transparent, hence `pointerEvents` is 'none' until
  // they are expanded.
  return (
    // Screen readers get the title as the button, so that they can also reach the links.
    <Pressable testID="TermsAndConditions" accessible={false} style={styles.box} onPress={toggle}>
      <Pressable role="button" aria-label={TITLE} aria-expanded={isExpanded} style={styles.title} onPress={toggle}>
        <Text size={16} weight="bold">
          {TITLE}
        </Text>
        <Animated.View style={chevron}>
          <Icon iconName="chevron-down" size={20} />
        </Animated.View>
      </Pressable>
      <Animated.View style={[styles.body, body]}>
        <Animated.View
          aria-hidden={isExpanded}
          style={[styles.layer, notice]}
          onLayout={({ nativeEvent }) => noticeHeight.set(nativeEvent.layout.height)}
        >
          <Text size={12} style={styles.text}>
            {SWEEPSTAKES_NOTICE}
          </Text>
        </Animated.View>
        <Animated.View
          aria-hidden={!isExpanded}
          pointerEvents={isExpanded ? 'auto' : 'none'}
          style={[styles.layer, rules]}
          onLayout={({ nativeEvent }) => rulesHeight.set(nativeEvent.layout.height)}
        >
          <LinkifiedText
            size={12}
            text={SWEEPSTAKES_RULES}
            handlers={[AppUtils.openTermsOfUse, AppUtils.openTermsOfUse]}
            style={styles.text}
          />
          <View style={styles.button}>
            <Button label="Read More" type="secondary" onPress={AppUtils.openSweepstakesRules} />
          </View>
        </Animated.View>
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: 150,
    marginBottom: 50,
    paddingTop: 10,
    paddingHorizontal: 15,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: AppTheme.colors.whiteOpacity(0.15),
  },
  title: { height: 40, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  body: { overflow: 'hidden' },
  layer: { position: 'absolute', top: 0, left: 0, right: 0 },
  text: { lineHeight: 17 },
  // The padding keeps the button's lower edge inside the measured height.
  button: { paddingTop: 20, paddingBottom: 2 },
});

import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/text/Text';

import { BubbleLayer } from './BubbleLayer';
import { FormValidators } from './FormValidators';

const MARGIN = 15;

const rules = [
  { text: 'at least 8 characters', check: (value: string) => FormValidators.isBetweenLength(value, 8, 256) },
  { text: 'at least 1 letter', check: FormValidators.containsLetter },
  { text: 'at least 1 number', check: FormValidators.containsNumber },
];

interface Props {
  readonly value: string;
  /** The screen position of the button that opened the tooltip. */
  readonly x: number;
  readonly y: number;
  readonly onClose: () => void;
}

/** The rules for a new password, ticked off as they are met. */
export function ValidationTooltip({ value, x, y, onClose }: Props) {
  const isAbove = y > 220;
  return (
    <BubbleLayer onClose={onClose}>
      <View style={[styles.bubble, { top: isAbove ? y - 140 : y + 40 }]}>
        <View style={[styles.pointer, { left: x - MARGIN }, isAbove ? styles.pointsDown : styles.pointsUp]}>
          <View style={styles.tip} />
        </View>
        <Text weight="bold">Password should contain</Text>
        {rules.map(({ text, check }) => {
          const { isValid } = check(value);
          return (
            <View key={text} aria-label={`${text}, ${isValid ? 'met' : 'not met'}`} style={styles.rule}>
              <Icon
                iconName={isValid ? 'outline-checkmark' : 'pending'}
                size={18}
                color={isValid ? 'tertiary' : 'secondaryParagraph'}
              />
              <Text color={isValid ? 'white' : 'secondaryParagraph'}>{text}</Text>
            </View>
          );
        })}
      </View>
    </BubbleLayer>
  );
}

const backgroundColor = AppTheme.colors.gameCardBackground;

const styles = StyleSheet.create({
  bubble: { position: 'absolute', left: MARGIN, right: MARGIN, padding: 10, gap: 5, borderRadius: 10, backgroundColor },
  rule: { height: 25, flexDirection: 'row', alignItems: 'center', gap: 10 },
  // Clips a rotated square to its tip, so the pointer is rounded like the bubble's corners.
  pointer: { position: 'absolute', width: 32, height: 20, overflow: 'hidden', alignItems: 'center' },
  pointsDown: { bottom: -15, transform: [{ scaleY: -1 }] },
  pointsUp: { top: -15 },
  tip: { top: 5.5, width: 30, height: 30, borderRadius: 4, backgroundColor, transform: [{ rotate: '45deg' }] },
});

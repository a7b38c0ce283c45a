import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { LinearTransition } from 'react-native-reanimated';

import { AppTheme } from '@/common/AppTheme';
import { useFieldError } from '@/ui/form/useFieldError';
import type { ValidationState } from '@/ui/form/ValidationState';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/text/Text';

const { goldGradient, primary, whiteOpacity } = AppTheme.colors;

interface Props {
  readonly validationState: ValidationState<boolean>;
  readonly onChange: (isTicked: boolean) => void;
  readonly name: string;
  /** The visible label. It may contain links. */
  readonly children: ReactNode;
}

export function CheckBox({ validationState, onChange, name, children }: Props) {
  const { value, isValid, validationError } = validationState;
  const error = value ? '' : validationError;
  const toggle = () => onChange(!value);
  const view = useFieldError('', error);
  return (
    <Animated.View ref={view} layout={LinearTransition} style={styles.column}>
      {/* Only the square is the checkbox: a screen reader cannot reach a link inside another control. */}
      <Pressable accessible={false} tabIndex={-1} style={styles.row} onPress={toggle}>
        <Pressable
          accessibilityRole="checkbox"
          aria-label={name}
          aria-checked={value}
          style={[styles.box, value ? styles.ticked : !isValid && styles.refused]}
          onPress={toggle}
        >
          {value && <Icon iconName="check" size={12} color="purple" />}
        </Pressable>
        <View style={styles.label}>{children}</View>
      </Pressable>
      {!!error && (
        <Text role="alert" size={12} color="primary">
          {error}
        </Text>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 5 },
  row: { flexDirection: 'row', gap: 10 },
  box: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: whiteOpacity(0.3),
  },
  ticked: { borderColor: goldGradient, backgroundColor: goldGradient },
  refused: { borderColor: primary },
  label: { flex: 1 },
});

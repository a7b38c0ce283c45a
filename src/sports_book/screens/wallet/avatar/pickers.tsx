/*
 * Controlled pickers for the pose, expression and background of an avatar. They hold no selection
 * themselves: selectedValue decides what is marked, and a tap reports the new value through
 * onSelect. Poses and expressions share one horizontal strip of round icons, fed by the code lists
 * of avatarLook, while backgrounds come from the store as two rows of gradient swatches.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import type { AvatarBackgroundGradient } from '@/model/social/users';
import { SocialSelectors } from '@/store/selectors/SocialSelectors';
import { Icon } from '@/ui/icons/Icon';
import type { IconName } from '@/ui/icons/IconName';

import { expressions, poses } from './avatarLook';

const { colors } = AppTheme;

/**
 * Shared by the icon strip and the swatch rows, so the sheet keeps its height when the user
 * switches tabs.
 */
const TAB_CONTENT_HEIGHT = 90;

interface Props {
  /**
   * Undefined, or a value that is not among the choices, leaves every choice unmarked.
   */
  readonly selectedValue: string | undefined;
  readonly onSelect: (value: string) => void;
}

/**
 * The empty code has no icon name of its own and maps to rpm-pose-default; a new pose code needs
 * an icon named after it.
 */
export const PosePicker = (props: Props) => (
  <GlyphPicker {...props} subject="pose" codes={poses} iconOf={(code) => `rpm-pose-${code || 'default'}`} />
);

export const ExpressionPicker = (props: Props) => (
  <GlyphPicker
    {...props}
    subject="expression"
    codes={expressions}
    iconOf={(code) => `rpm-expression-${code || 'default'}`}
  />
);

/**
 * Code is inferred from the list, so iconOf receives the exact literals and its template string
 * can be checked against IconName.
 */
interface GlyphPickerProps<Code> extends Props {
  readonly subject: 'pose' | 'expression';
  readonly codes: readonly Code[];
  readonly iconOf: (code: Code) => IconName;
}

const GlyphPicker = <Code extends string>({
  subject,
  codes,
  iconOf,
  selectedValue,
  onSelect,
}: GlyphPickerProps<Code>) => (
  <ScrollView
    horizontal
    nestedScrollEnabled
    showsHorizontalScrollIndicator={false}
    style={styles.strip}
    contentContainerStyle={styles.choices}
  >
    {codes.map((code) => {
      // The empty code is a real choice, so an empty selectedValue marks the default entry.
      const isSelected = code === selectedValue;
      // The spoken label is built from the code: power-stance becomes "power stance pose", and the
      // empty code "default pose". The replace changes just the first hyphen, which suffices for
      // the present codes.
      return (
        <TouchableOpacity
          key={code}
          accessibilityRole="radio"
          aria-label={`${(code || 'default').replace('-', ' ')} ${subject}`}
          aria-checked={isSelected}
          onPress={() => onSelect(code)}
        >
          <View style={[styles.circle, styles.choice, isSelected && styles.selectedChoice]}>
            <Icon iconName={iconOf(code)} size={60} />
          </View>
          {isSelected && (
            <View style={[styles.circle, styles.mark]}>
              <Icon iconName="filled-checkmark" size={16} />
            </View>
          )}
        </TouchableOpacity>
      );
    })}
  </ScrollView>
);

export function BackgroundPicker({ selectedValue, onSelect }: Props) {
  const gradients = useSelector(SocialSelectors.rpmBackgroundGradients);
  // With an odd count the second row gets the extra swatch: five gradients split into two and
  // three. A single gradient leaves the first row empty.
  const half = Math.floor(gradients.length / 2);
  return (
    <View style={styles.swatchRows}>
      {[gradients.slice(0, half), gradients.slice(half)].map((row, index) => (
        <View key={index} style={styles.swatches}>
          {row.map((gradient) => (
            <Swatch
              key={gradient.name}
              gradient={gradient}
              isSelected={gradient.name === selectedValue}
              onPress={() => onSelect(gradient.name)}
            />
          ))}
        </View>
      ))}
    </View>
  );
}

interface SwatchProps {
  readonly gradient: AvatarBackgroundGradient;
  readonly isSelected: boolean;
  readonly onPress: () => void;
}

function Swatch({ gradient, isSelected, onPress }: SwatchProps) {
  // LinearGradient's type asks for at least two colours, so missing ones are filled in. One colour
  // is used twice and gives a flat swatch; an empty list gives purpleLight twice.
  const [top = colors.purpleLight, next = top, ...rest] = gradient.colors;
  return (
    <TouchableOpacity accessibilityRole="radio" aria-label={gradient.name} aria-checked={isSelected} onPress={onPress}>
      <LinearGradient
        colors={[top, next, ...rest]}
        style={[styles.circle, styles.swatch, isSelected && styles.selectedSwatch]}
      >
        {isSelected && <Icon iconName="filled-checkmark" size={16} />}
      </LinearGradient>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center', borderRadius: 40 },
  strip: { flexGrow: 0, height: TAB_CONTENT_HEIGHT },
  choices: { alignItems: 'center', gap: 12, paddingHorizontal: 15 },
  choice: {
    width: 80,
    height: 80,
    borderWidth: 4,
    borderColor: colors.purpleLight,
    backgroundColor: colors.purpleLight,
  },
  selectedChoice: { borderColor: colors.white },
  mark: { position: 'absolute', top: 0, right: 0, width: 20, height: 20, backgroundColor: colors.purple },
  swatchRows: { height: TAB_CONTENT_HEIGHT, gap: 15, marginHorizontal: 15 },
  swatches: { flexDirection: 'row', justifyContent: 'space-around' },
  swatch: { width: 40, height: 40, borderRadius: 20 },
  selectedSwatch: { borderWidth: 2, borderColor: colors.white },
});

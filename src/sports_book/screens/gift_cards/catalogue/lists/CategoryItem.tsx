/*
 * Renders one category row and its loading counterpart. The raw name goes through two lookups, one
 * for the label and one for the picture. Both versions use the same row style, so the height of a
 * row doesn't change when the data arrives.
 */
import { Image } from 'expo-image';
import { Pressable, StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { categoryLabelOf } from '@/screens/gift_cards/catalogue/categoryLabelOf';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/text/Text';

import { categoryPictureOf } from './categoryPictureOf';
import { Placeholder } from './Placeholder';

/**
 * Diameter of the circle; its corner radius and the picture's sides are half of it, 17.5.
 */
const CIRCLE = 35;

interface Props {
  readonly name: string;
  readonly isLast: boolean;
  readonly onPress: () => void;
}

export function CategoryItem({ name, isLast, onPress }: Props) {
  const label = categoryLabelOf(name);
  // Undefined when the category has no picture; the circle is then drawn empty, so the labels stay
  // aligned.
  const picture = categoryPictureOf(name);
  return (
    <Pressable role="button" aria-label={label} style={styles.row} onPress={onPress}>
      <View style={styles.circle}>
        {picture !== undefined && <Image source={picture} contentFit="contain" style={styles.picture} />}
      </View>
      <Text size={16} color="purple" numberOfLines={1} style={styles.name}>
        {label}
      </Text>
      <Icon iconName="chevron-right" size={15} color="purple" />
      {!isLast && <View style={styles.separator} />}
    </Pressable>
  );
}

/**
 * The line is passed as a child, so it pulses with the row. It is absolutely positioned and takes
 * no space beside the circle and the bar.
 */
export const CategoryItemPlaceholder = ({ isLast }: Pick<Props, 'isLast'>) => (
  <Placeholder style={styles.row} pictureSize={30} textSize={{ width: 40, height: 18 }}>
    {!isLast && <View style={styles.separator} />}
  </Placeholder>
);

const styles = StyleSheet.create({
  row: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 10,
    backgroundColor: AppTheme.colors.white,
  },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: CIRCLE / 2,
    backgroundColor: AppTheme.colors.brightGray,
  },
  picture: { width: CIRCLE / 2, height: CIRCLE / 2 },
  name: { flex: 1 },
  separator: {
    position: 'absolute',
    left: 10,
    right: 0,
    bottom: 0,
    height: 1,
    backgroundColor: AppTheme.colors.lineColor,
  },
});

/*
 * Draws a score as a rounded pill, with an icon at its left end when the store has one. The icon
 * is laid over the pill's box rather than beside it, and extra left padding keeps the text clear
 * of it.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import { SocialSelectors } from '@/store/selectors/SocialSelectors';
import { Text } from '@/ui/text/Text';

const HEIGHT = 24;

const looks = {
  dark: { color: 'white', backgroundColor: AppTheme.colors.whiteOpacity(0.1) },
  light: { color: 'purple', backgroundColor: AppTheme.colors.purpleOpacity(0.1) },
} as const;

interface Props {
  readonly score: string;
  /** The background that the pill is shown on. */
  readonly contentType?: keyof typeof looks;
  /**
   * Sets the width alone. The height stays at 24, so at the default of 32 a square picture is
   * still drawn 24 by 24, against the left edge.
   */
  readonly iconSize?: number;
}

export function UserScore({ score, contentType = 'dark', iconSize = 32 }: Props) {
  const { scoreIcon } = useSelector(SocialSelectors.leaderboardIcons);
  const { color, backgroundColor } = looks[contentType];
  return (
    <View>
      {!!scoreIcon && (
        <Image
          source={{ uri: scoreIcon }}
          contentFit="contain"
          contentPosition="left"
          style={[styles.icon, { width: iconSize }]}
        />
      )}
      <View style={[styles.pill, { backgroundColor }, !!scoreIcon && styles.besideIcon]}>
        <Text aria-label={`${score} points`} size={12} weight="bold" color={color}>
          {score}
        </Text>
      </View>
    </View>
  );
}

/**
 * The left padding of 24 for the icon overrides the 10 that paddingHorizontal gives, and the right
 * side keeps its 10.
 */
const styles = StyleSheet.create({
  icon: { position: 'absolute', left: 0, bottom: 0, height: HEIGHT },
  pill: {
    height: HEIGHT,
    minWidth: 54,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRadius: 7,
  },
  besideIcon: { paddingLeft: HEIGHT },
});

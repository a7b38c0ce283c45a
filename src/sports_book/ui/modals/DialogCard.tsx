import { StyleSheet, View, type ViewProps } from 'react-native';

import { AppTheme } from '@/common/AppTheme';

const { colors } = AppTheme;

/** The raised panel of a dialog, as wide as its modal allows. */
export const DialogCard = ({ style, ...rest }: ViewProps) => <View {...rest} style={[styles.card, style]} />;

const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    gap: 20,
    padding: 10,
    borderRadius: 10,
    backgroundColor: colors.gameCardBackground,
    boxShadow: `0 16px 40px ${colors.blackOpacity(0.45)}, inset 0 1px 0 ${colors.whiteOpacity(0.12)}`,
  },
});

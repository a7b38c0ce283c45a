import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { UIConstants } from '@/common/codes/AppEnumerations';
import { gradientConfigOf } from '@/ui/text/gradientConfig';
import { GradientParagraph } from '@/ui/text/GradientParagraph';
import { Text } from '@/ui/text/Text';

const SIZE = 14;
const gold = gradientConfigOf(AppTheme.textGradients[UIConstants.CONST__333__QUARN_COINS], 1, SIZE / 2, SIZE);

interface Props {
  readonly question: string;
  readonly link: string;
  readonly onPress: () => void;
}

/** The link between the sign-in and sign-up screens. */
export const GoldLinkRow = ({ question, link, onPress }: Props) => (
  <View style={styles.row}>
    <Text>{question}</Text>
    <TouchableOpacity accessibilityRole="link" accessibilityLabel={link} hitSlop={15} onPress={() => onPress()}>
      <GradientParagraph text={link} size={SIZE} fontFamily="AvanttBold" gradientConfig={gold} />
    </TouchableOpacity>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5 },
});

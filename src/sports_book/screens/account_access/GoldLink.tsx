import { TouchableOpacity } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { UIConstants } from '@/common/codes/AppEnumerations';
import { gradientConfigOf } from '@/ui/text/gradientConfig';
import { GradientParagraph } from '@/ui/text/GradientParagraph';

const SIZE = 14;
const gold = gradientConfigOf(AppTheme.textGradients[UIConstants.CONST__333__QUARN_COINS], 1, SIZE / 2, SIZE);

export const GoldLink = ({ text, onPress }: { readonly text: string; readonly onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="link" accessibilityLabel={text} hitSlop={15} onPress={() => onPress()}>
    <GradientParagraph text={text} size={SIZE} fontFamily="AvanttBold" gradientConfig={gold} />
  </TouchableOpacity>
);

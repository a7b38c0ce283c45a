import { AppTheme } from '@/common/AppTheme';
import { GlowLine } from '@/ui/layout/GlowLine';
import { gradientConfigOf } from '@/ui/text/gradientConfig';
import { GradientParagraph } from '@/ui/text/GradientParagraph';
import { sizes, Text } from '@/ui/text/Text';

import { Specimen } from '../Specimen';

const { colors, textGradients, casinoGradients } = AppTheme;
const coins = (size: number) => gradientConfigOf(textGradients[333], 1, size / 2, size);
const cash = (size: number) => gradientConfigOf(textGradients[331], 1, size / 2, size);

export const Texts = () => (
  <>
    <Specimen title="Text" row>
      <Text>Body</Text>
      <Text weight="bold">
        Bold with a{' '}
        <Text weight="inherit" color="gold">
          run
        </Text>
      </Text>
      <Text font="headline" size={28}>
        Headline
      </Text>
      <Text font="headline" weight="bold" size={28}>
        Bold headline
      </Text>
    </Specimen>
    <Specimen title="Sizes" row>
      {sizes.map((size) => (
        <Text key={size} size={size}>
          {size}
        </Text>
      ))}
    </Specimen>
    <Specimen title="GradientParagraph">
      <GradientParagraph
        text="104,350 Quarn Coins"
        size={28}
        fontFamily="TungstenSemiBold"
        textAlign="left"
        gradientConfig={coins(28)}
      />
      <GradientParagraph
        text="124.50 Quarn Cash"
        size={28}
        fontFamily="TungstenSemiBold"
        textAlign="right"
        gradientConfig={cash(28)}
      />
      <GradientParagraph text="YOU WON" size={55} fontFamily="TungstenBold" gradientConfig={coins(55)} />
      <GradientParagraph text="YOU WON" size={55} fontFamily="TungstenBold" paintStyle={1} gradientConfig={coins(55)} />
      <GradientParagraph
        text={'TWO TIGHT\nLINES'}
        size={50}
        fontFamily="TungstenSemiBold"
        heightMultiplier={0.95}
        gradientConfig={gradientConfigOf(casinoGradients.orange, 1, 25, 48)}
      />
    </Specimen>
    <Specimen title="GlowLine">
      <GlowLine color={colors.cyan} />
      <GlowLine color={colors.gold} width={120} height={2} />
    </Specimen>
  </>
);

/*
 * Lays out the header variants, then whole screens that contain them. The first three headers sit
 * in a plain View, so the gap that Specimen puts between its children does not separate them. The
 * screens get a fixed height from Specimen, since they would otherwise have no bounded parent to
 * fill.
 */
import { View } from 'react-native';

import { HeaderButton } from '@/ui/screen/HeaderButton';
import { HeaderContainer } from '@/ui/screen/HeaderContainer';
import { HeaderTitle } from '@/ui/screen/HeaderTitle';
import { RegularHeader } from '@/ui/screen/RegularHeader';
import { RegularHeaderNoBack } from '@/ui/screen/RegularHeaderNoBack';
import { Screen } from '@/ui/screen/Screen';
import { TransparentRegularHeader } from '@/ui/screen/TransparentRegularHeader';
import { Text } from '@/ui/text/Text';

import { Specimen } from '../Specimen';

/**
 * The overlong title shows how a header copes when the text does not fit. In the scrolling screen,
 * twelve rows have eleven gaps of 15, which is 165, and the padding adds 30; that makes 195 before
 * any text, so the rows outgrow the 200-high frame and there is something to scroll. The index can
 * serve as key because the rows never change order.
 */
export const Headers = () => (
  <>
    <Specimen title="RegularHeader, RegularHeaderNoBack, HeaderContainer" edgeToEdge>
      <View>
        <RegularHeader title="A title that is much too long for the room that it has" />
        <RegularHeaderNoBack title="No way back" />
        <HeaderContainer backButtonType="cross" contentPosition="center">
          <HeaderTitle title="Centred" noMargin />
        </HeaderContainer>
      </View>
    </Specimen>
    <Specimen title="HeaderButton" row>
      <HeaderButton iconName="cog" />
      <HeaderButton iconName="cog" variant="semi-transparent" />
      <HeaderButton iconName="magnify" variant="flat" iconType="currency" />
      <HeaderButton iconName="chevron-down" containerSize={24} iconSize={12} />
    </Specimen>
    <Specimen title="Screen with the glow, TransparentRegularHeader" edgeToEdge height={400}>
      <Screen withHeaderGradient>
        <TransparentRegularHeader title="Sign In" />
      </Screen>
    </Specimen>
    <Specimen title="Screen that scrolls, with shadows and AppInfo" edgeToEdge height={200}>
      <Screen preset="scroll" withTopShadow withBottomShadow withAppInfo style={{ padding: 15, gap: 15 }}>
        {Array.from({ length: 12 }, (_, index) => (
          <Text key={index}>Row {index + 1}</Text>
        ))}
      </Screen>
    </Specimen>
  </>
);

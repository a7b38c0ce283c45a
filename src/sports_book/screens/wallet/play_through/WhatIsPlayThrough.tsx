import { type ReactNode, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Constants } from '@/common/config/Constants';
import { PlayThroughExplainedModal } from '@/screens/shop/shared/play_through/PlayThroughExplainedModal';
import { WhatIsItem } from '@/screens/shop/shared/play_through/WhatIsItem';
import type { ModalHandle } from '@/ui/modals/PortalModal';
import { Text } from '@/ui/text/Text';

const RULES: Record<string, ReactNode> = {
  '💪': 'Play-Through is the number of times you need to play your Quarn Cash before it can be redeemed and is displayed as a multiplier.',
  '👉': 'The lesser of your risk or net win (payout less risk) is credited towards completing play-through.',
  '📈': (
    <>
      Play-Through is tracked in independent<Text weight="bold"> Pods </Text>each time you obtain new Quarn Cash.
    </>
  ),
  '🗓️': 'Progress is always applied towards the oldest pods first so that you can redeem your Quarn Cash sooner.',
  '🤑': 'Once play-through is complete, the Quarn Cash balance from the Pod becomes redeemable.',
  '⛽': 'If your Quarn Cash balance in any Pod becomes 0, play-through is automatically cleared so that you immediately progress toward completing the next Pod.',
};

export function WhatIsPlayThrough() {
  const explainer = useRef<ModalHandle>(null);
  return (
    <View style={styles.block}>
      <Text accessibilityRole="header" size={16} weight="bold" style={styles.title}>
        What is Play-Through?
      </Text>
      {Object.entries(RULES).map(([emoji, text]) => (
        <WhatIsItem key={emoji} emoji={emoji} text={text} />
      ))}
      <Pressable
        role="link"
        hitSlop={Constants.hitSlops.small}
        style={styles.link}
        onPress={() => explainer.current?.show()}
      >
        <Text color="tertiary">Learn More</Text>
      </Pressable>
      <PlayThroughExplainedModal ref={explainer} onHide={() => explainer.current?.hide()} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 15, padding: 15, paddingBottom: 30 },
  title: { marginBottom: 5 },
  link: { alignSelf: 'flex-start', marginLeft: 28 },
});

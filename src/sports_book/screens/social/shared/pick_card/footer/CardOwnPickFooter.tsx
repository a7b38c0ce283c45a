import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { UIConstants } from '@/common/codes/AppEnumerations';
import type { Data__SB_Pick } from '@/model/picks/AdapterSBPick';
import { Icon } from '@/ui/icons/Icon';

import { FooterRow } from './FooterRow';
import { PickIdButton } from './PickIdButton';
import { PodDetails } from './PodDetails';
import { RiskAndPayout } from './RiskAndPayout';

interface Props {
  readonly pick: Data__SB_Pick;
}

/** The footer of one of the user's own picks. A cash pick can expand to show the pods that paid for it. */
export function CardOwnPickFooter({ pick }: Props) {
  if (UIConstants.isModeCash(pick.currency) && pick.play_through_data.pods.length > 0) {
    // Lists reuse a card for other picks; the key makes the panel start closed for each.
    return <FooterWithPods key={pick.id} pick={pick} />;
  }
  return (
    <FooterRow pick={pick}>
      <RiskAndPayout pick={pick} />
      <PickIdButton pick={pick} />
    </FooterRow>
  );
}

function FooterWithPods({ pick }: Props) {
  const [isExpanded, setExpanded] = useState(false);
  const turn = useAnimatedStyle(() => ({ transform: [{ rotate: withTiming(isExpanded ? '180deg' : '0deg') }] }));
  const chevron = (
    <Animated.View style={[styles.chevron, turn]}>
      <Icon iconName="chevron-down" size={12} color="purple" />
    </Animated.View>
  );

  return (
    <>
      <FooterRow pick={pick}>
        <Pressable role="button" aria-expanded={isExpanded} onPress={() => setExpanded((was) => !was)}>
          <RiskAndPayout pick={pick} afterRisk={chevron} />
        </Pressable>
        <PickIdButton pick={pick} />
      </FooterRow>
      <PodDetails pick={pick} isExpanded={isExpanded} />
    </>
  );
}

const styles = StyleSheet.create({ chevron: { marginLeft: 5 } });

import { type ReactNode, useRef } from 'react';
import { ScrollView, View } from 'react-native';

import { TermsAndConditions } from './TermsAndConditions';

/** A page that ends with the sweepstakes rules. It scrolls to them when they expand, and back when they collapse. */
export function PageWithRules({ children }: { readonly children: ReactNode }) {
  const scrollView = useRef<ScrollView>(null);
  const rulesTop = useRef(0);

  return (
    <ScrollView ref={scrollView} showsVerticalScrollIndicator={false}>
      <View onLayout={({ nativeEvent }) => (rulesTop.current = nativeEvent.layout.height)}>{children}</View>
      <TermsAndConditions
        onChange={(isExpanded) =>
          scrollView.current?.scrollTo({ y: isExpanded ? rulesTop.current : 0, animated: true })
        }
      />
    </ScrollView>
  );
}

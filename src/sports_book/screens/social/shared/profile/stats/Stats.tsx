import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useSocialUser } from '@/screens/social/shared/profile/useSocialUser';
import { useSpaceForTicketChip } from '@/ui/screen/useSpaceForTicketChip';
import { TabListEmpty } from '@/ui/tabs/TabListEmpty';
import { TabScrollView } from '@/ui/tabs/TabScrollView';

import { Section } from './Section';

/** The Stats tab of a profile. The server sends every figure as finished text; the host loads the profile. */
export function Stats({ userFKey }: { readonly userFKey: string }) {
  const sections = useSocialUser(userFKey)?.user_stats_response?.sections;
  const paddingBottom = useSpaceForTicketChip(useSafeAreaInsets().bottom + 20);
  return (
    <TabScrollView testID="Stats" contentContainerStyle={{ paddingBottom }}>
      {sections?.length ? (
        sections.map((section) => <Section key={section.name} section={section} />)
      ) : (
        <TabListEmpty type="stats" />
      )}
    </TabScrollView>
  );
}

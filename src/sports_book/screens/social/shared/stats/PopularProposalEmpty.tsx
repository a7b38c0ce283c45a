import { StyleSheet } from 'react-native';

import { CardContainer } from '@/ui/layout/CardContainer';
import { Text } from '@/ui/text/Text';

export const PopularProposalEmpty = ({ groupName }: { readonly groupName: string }) => (
  <CardContainer height={80} contentContainerStyle={styles.content}>
    <Text weight="bold" style={styles.text}>{`No ${groupName} at\nthe moment`}</Text>
  </CardContainer>
);

const styles = StyleSheet.create({
  content: { justifyContent: 'center', paddingHorizontal: 15 },
  text: { textAlign: 'center' },
});

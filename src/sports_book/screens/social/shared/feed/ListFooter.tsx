import { StyleSheet, View } from 'react-native';

import { Text } from '@/ui/text/Text';

export const ListFooter = ({ isLoading }: { readonly isLoading: boolean }) =>
  isLoading ? (
    <Text size={16} weight="bold" style={FeedListFooterStyles.label}>
      Loading More picks...
    </Text>
  ) : (
    <View style={FeedListFooterStyles.spacer} />
  );

const FeedListFooterStyles = StyleSheet.create({
  label: { marginVertical: 20, textAlign: 'center' },
  spacer: { height: 20 },
});

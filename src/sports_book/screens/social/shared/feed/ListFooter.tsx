import { StyleSheet, View } from 'react-native';

import { Text } from '@/ui/text/Text';

interface Props {
  readonly isLoading: boolean;
  readonly items?: 'picks' | 'users';
}

export const ListFooter = ({ isLoading, items = 'picks' }: Props) =>
  isLoading ? (
    <Text size={16} weight="bold" style={FeedListFooterStyles.label}>
      {`Loading More ${items}...`}
    </Text>
  ) : (
    <View style={FeedListFooterStyles.spacer} />
  );

const FeedListFooterStyles = StyleSheet.create({
  label: { marginVertical: 20, textAlign: 'center' },
  spacer: { height: 20 },
});

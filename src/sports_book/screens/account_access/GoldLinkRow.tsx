import { StyleSheet, View } from 'react-native';

import { Text } from '@/ui/text/Text';

import { GoldLink } from './GoldLink';

interface Props {
  readonly question: string;
  readonly link: string;
  readonly onPress: () => void;
}

/** The link between the sign-in and sign-up screens. */
export const GoldLinkRow = ({ question, link, onPress }: Props) => (
  <View style={styles.row}>
    <Text>{question}</Text>
    <GoldLink text={link} onPress={onPress} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5 },
});

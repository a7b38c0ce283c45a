import { StyleSheet } from 'react-native';

import { Text } from '@/ui/text/Text';

interface Props {
  readonly title: string;
  readonly noMargin?: boolean;
}

export const HeaderTitle = ({ title, noMargin }: Props) => (
  <Text
    accessibilityRole="header"
    font="headline"
    weight="bold"
    size={30}
    numberOfLines={1}
    adjustsFontSizeToFit
    minimumFontScale={0.75}
    style={[styles.title, !noMargin && styles.margin]}
  >
    {title}
  </Text>
);

const styles = StyleSheet.create({ title: { flexShrink: 1 }, margin: { marginLeft: 12 } });

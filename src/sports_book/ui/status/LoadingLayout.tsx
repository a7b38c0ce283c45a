import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { Text } from '@/ui/text/Text';

import { LoadingSpinner } from './LoadingSpinner';

export interface LoadingLayoutProps {
  readonly loadingContainerStyle?: StyleProp<ViewStyle>;
  readonly loadingLabelStyle?: StyleProp<TextStyle>;
  readonly testID?: string;
}

export const LoadingLayout = ({ loadingContainerStyle, loadingLabelStyle, testID }: LoadingLayoutProps) => (
  <View testID={testID} style={[styles.panel, loadingContainerStyle]}>
    <LoadingSpinner size="medium" testID={testID && `${testID}.LoadingSpinner`} />
    <Text color="secondaryParagraph" style={[styles.caption, loadingLabelStyle]}>
      Loading...
    </Text>
  </View>
);

const styles = StyleSheet.create({
  panel: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  caption: { marginTop: 20 },
});

import { Image, type ImageProps } from 'expo-image';
import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { Button } from '@/ui/controls/Button';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/text/Text';

import { type ErrorParams, requiresUpdate } from './errorParams';

export interface NetworkErrorLayoutProps {
  readonly onRefresh: () => void;
  readonly buttonLabel?: string;
  readonly errorParams?: ErrorParams;
  /** Replaces the warning icon. */
  readonly errorImageSource?: ImageProps['source'];
  readonly errorLayoutStyle?: {
    readonly container?: StyleProp<ViewStyle>;
    readonly image?: StyleProp<ImageStyle>;
    readonly title?: StyleProp<TextStyle>;
    readonly description?: StyleProp<TextStyle>;
  };
  readonly testID?: string;
}

export const NetworkErrorLayout = ({
  onRefresh,
  buttonLabel = 'Refresh',
  errorParams,
  errorImageSource,
  errorLayoutStyle: extra,
  testID,
}: NetworkErrorLayoutProps) => (
  <View testID={testID} style={[styles.panel, extra?.container]}>
    {errorImageSource ? (
      <Image source={errorImageSource} contentFit="contain" style={[styles.image, extra?.image]} />
    ) : (
      <Icon iconName="exclamation-triangle" size={60} />
    )}
    <Text accessibilityRole="header" size={22} weight="bold" style={[styles.title, extra?.title]}>
      {errorParams?.title || 'Network Error'}
    </Text>
    <Text size={16} color="secondaryParagraph" style={[styles.description, extra?.description]}>
      {errorParams?.description || 'Please, check your internet connection\nand try again.'}
    </Text>
    <Button
      testID={testID && `${testID}.RegularBaseButton`}
      preset="stretch"
      label={requiresUpdate(errorParams) ? 'Update' : buttonLabel}
      onPress={onRefresh}
    />
  </View>
);

const styles = StyleSheet.create({
  panel: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 15 },
  image: { width: 60, height: 60 },
  title: { marginTop: 10, textAlign: 'center' },
  description: { marginVertical: 20, lineHeight: 22, textAlign: 'center' },
});

import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppTheme, type ThemeColor } from '@/common/AppTheme';
import { RootNavigation } from '@/common/navigation/RootNavigation';

import { HeaderButton, type HeaderButtonVariant } from './HeaderButton';

const positions = StyleSheet.create({
  between: { justifyContent: 'space-between' },
  center: { justifyContent: 'center' },
  left: { justifyContent: 'flex-start' },
  right: { justifyContent: 'flex-end', marginRight: -20 },
});

interface Props {
  readonly backButtonType: 'cross' | 'chevron-left' | 'none';
  readonly backButtonVariant?: HeaderButtonVariant;
  readonly isBackButtonDisabled?: boolean;
  readonly contentPosition: keyof typeof positions;
  /** Called instead of going back. */
  readonly onBackPress?: () => void;
  readonly backgroundColor?: ThemeColor;
  readonly testID?: string;
  readonly children?: ReactNode;
}

/** The bar at the top of a screen. It extends under the status bar. */
export function HeaderContainer({
  backButtonType,
  contentPosition,
  backgroundColor = 'purple',
  testID,
  ...props
}: Props) {
  const { top } = useSafeAreaInsets();
  // Overlays render outside any screen, so they have no navigation context.
  const navigation = use(NavigationContext);
  const goBack = () => {
    if (!navigation) RootNavigation.goBack();
    // Somebody who presses twice in a busy app must not close the next screen too.
    else if (navigation.isFocused()) navigation.goBack();
  };
  const hasBackButton = backButtonType !== 'none';
  const bar = {
    height: AppTheme.HEADER_HEIGHT,
    paddingTop: Math.max(0, top - AppTheme.topInsetReduceHeightValue),
    backgroundColor: AppTheme.colors[backgroundColor],
  };

  return (
    <View testID={testID} style={[styles.bar, bar]}>
      {hasBackButton && (
        <HeaderButton
          testID={testID && `${testID}.headerButton`}
          iconName={backButtonType}
          variant={props.backButtonVariant}
          disabled={props.isBackButtonDisabled}
          onPress={props.onBackPress ?? goBack}
        />
      )}
      <View
        style={[
          styles.content,
          positions[contentPosition],
          hasBackButton && contentPosition === 'center' && styles.balanced,
        ]}
      >
        {props.children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12, zIndex: 3 },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  // Balances the width of the back button on the other side.
  balanced: { marginRight: 40 },
});

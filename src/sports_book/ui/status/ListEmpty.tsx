import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { ThemeColor } from '@/common/AppTheme';
import { Text } from '@/ui/text/Text';

import { emptyStates, type ListEmptyType } from './emptyStates';

interface Props {
  readonly type: ListEmptyType;
  readonly forceSetTitle?: ReactNode;
  /** White by default. */
  readonly descriptionColor?: ThemeColor;
  readonly containerStyle?: StyleProp<ViewStyle>;
  /** Rendered below the texts. */
  readonly children?: ReactNode;
}

/** What a list shows while it has no rows. */
export function ListEmpty({ type, forceSetTitle, descriptionColor, containerStyle, children }: Props) {
  const { picture, title, description } = emptyStates[type];
  return (
    <View style={[styles.panel, containerStyle]}>
      {!!picture && <Image source={picture} contentFit="contain" style={styles.picture} />}
      <Text size={18} weight="bold" color="secondaryParagraph" style={styles.title}>
        {forceSetTitle || title}
      </Text>
      {!!description && (
        <Text color={descriptionColor} style={styles.description}>
          {description}
        </Text>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1, justifyContent: 'center', gap: 10, paddingHorizontal: 15 },
  picture: { width: 150, height: 150, alignSelf: 'center' },
  title: { textAlign: 'center' },
  description: { lineHeight: 20, textAlign: 'center' },
});

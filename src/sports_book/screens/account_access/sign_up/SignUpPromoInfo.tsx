import { Image } from 'expo-image';
import { useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import type { ThemeColor } from '@/common/AppTheme';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { MarkdownUtils } from '@/ui/text/MarkdownUtils';
import { Text } from '@/ui/text/Text';

const tagColors = new Map<string, ThemeColor>([
  ['goldBoldText', 'goldGradient'],
  ['greenBoldText', 'greenGradient'],
]);

/** The least height for the large image, as a share of the width. */
const MIN_SHAPE = 0.8;

function toRun(part: string, index: number) {
  const tagged = MarkdownUtils.getParsedText(part);
  if (!tagged) return part;
  const color = tagColors.get(tagged.tag);
  return (
    color && (
      <Text key={index} weight="bold" color={color}>
        {tagged.value}
      </Text>
    )
  );
}

/** The server's offer to new players. The large image is behind the text and may overflow the top of the block. */
export function SignUpPromoInfo({ isSmallImage }: { readonly isSmallImage?: boolean }) {
  const promotion = useSelector(CoreSelectors.Miscellaneous.onboardingPromotion);
  const uri = isSmallImage ? promotion.promotion_image_resized_url : promotion.promotion_image_url;
  // An open keyboard leaves no room for the large image, which would slide under the header.
  const [isShort, setShort] = useState(false);
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setShort(layout.height < MIN_SHAPE * layout.width);

  return (
    <View
      testID="SignUpPromoInfo"
      onLayout={isSmallImage ? undefined : measure}
      style={[!isSmallImage && styles.filling, isShort && styles.clipped]}
    >
      {!!uri && !isShort && (
        <Image source={{ uri }} contentFit="contain" style={isSmallImage ? styles.small : styles.large} />
      )}
      <View style={styles.texts}>
        <Text accessibilityRole="header" size={20} weight="bold">
          {promotion.promotion_title}
        </Text>
        <Text style={styles.description}>{MarkdownUtils.getSplitText(promotion.promotion_description).map(toRun)}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  filling: { flex: 1, justifyContent: 'flex-end' },
  clipped: { overflow: 'hidden' },
  small: { width: '100%', height: 250 },
  large: { position: 'absolute', bottom: 0, width: '100%', aspectRatio: 1 / 2 },
  texts: { marginHorizontal: 15, gap: 15 },
  description: { lineHeight: 20 },
});

/*
 * Shows the configured banner picture as a link, or nothing while the picture or its target is
 * missing.
 */
import { Image } from 'expo-image';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useSelector } from 'react-redux';

import { AppUtils } from '@/store/AppUtils';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';

export function PromotionBanner() {
  const { bannerImgUrl, redirectUrl } = useSelector(CoreSelectors.Miscellaneous.globalBannerConfig);
  // An empty string counts as missing too, so a picture never appears without somewhere to go.
  if (!bannerImgUrl || !redirectUrl) return null;
  return (
    <TouchableOpacity
      accessibilityRole="link"
      accessibilityLabel="Promotion"
      onPress={() => void AppUtils.openUrlPreview(redirectUrl)}
      style={styles.target}
    >
      <Image source={{ uri: bannerImgUrl }} style={styles.picture} />
    </TouchableOpacity>
  );
}

/**
 * Only the ratio sets the height: on a screen 360 wide, the margins leave 330, so the picture is
 * 82.5 high.
 */
const styles = StyleSheet.create({
  target: { marginHorizontal: 15, marginVertical: 10 },
  picture: { aspectRatio: 4, borderRadius: 6 },
});

import { Image } from 'expo-image';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import type { Badge } from '@/model/social/badges';
import { SocialSelectors } from '@/store/selectors/SocialSelectors';
import { Button } from '@/ui/controls/Button';
import { ModalBase } from '@/ui/modals/ModalBase';
import type { ModalHandle } from '@/ui/modals/PortalModal';
import { Text } from '@/ui/text/Text';

import { BadgeBannerInfo } from './BadgeBannerInfo';
import { BadgeGrid } from './BadgeGrid';
import { BadgeImage } from './BadgeImage';

const convexLock = require('@/assets/pictures/convexLock.webp');

/** The badges that the user can still earn. A tap explains those of that arena. */
export function LockedBadgesList({ badges }: { readonly badges: readonly Badge[] }) {
  const sheet = useRef<ModalHandle>(null);
  const [tapped, setTapped] = useState<Badge>();
  const banners = useSelector(SocialSelectors.socialAuthenticatedUserBadgeBannerData);
  const banner = tapped && banners?.find(({ arena_code }) => arena_code === tapped.arena_code);

  return (
    <>
      <View style={styles.divider}>
        <View style={styles.line} />
        <Text accessibilityRole="header" size={12} color="secondaryParagraph">
          Available to Earn
        </Text>
        <View style={styles.line} />
      </View>
      <BadgeGrid
        badges={badges}
        labelOf={({ short }) => `${short}, locked`}
        renderBadge={({ image_url }) => (
          <>
            <BadgeImage uri={image_url} size="l" />
            <Image source={convexLock} style={styles.lock} />
          </>
        )}
        onPress={(badge) => {
          setTapped(badge);
          sheet.current?.show();
        }}
      />
      <ModalBase ref={sheet} contentContainerStyle={styles.sheet}>
        {banner && <BadgeBannerInfo banner={banner} />}
        <Button label="Got it" onPress={() => sheet.current?.hide()} />
      </ModalBase>
    </>
  );
}

const styles = StyleSheet.create({
  divider: { flexDirection: 'row', alignItems: 'center', gap: 15, marginTop: 20, marginHorizontal: 15 },
  line: { flex: 1, height: 1, backgroundColor: AppTheme.colors.secondaryParagraph },
  lock: { position: 'absolute', top: 10, right: 10, width: 35, height: 35, borderRadius: 3 },
  sheet: { paddingHorizontal: 15 },
});

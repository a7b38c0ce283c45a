import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

import { AppUtils } from '@/store/AppUtils';
import { NotificationGlowBackground } from '@/ui/notification/NotificationGlowBackground';
import type { NotificationPartProps } from '@/ui/notification/NotificationProvider';
import { NotificationTitle } from '@/ui/notification/NotificationTitle';
import { Text } from '@/ui/text/Text';

interface Props extends NotificationPartProps {
  readonly title: string;
  readonly subtitle?: string;
  /** Follows the subtitle in pink, before the XP icon. */
  readonly highlight: string;
  /** How far the picture is below the middle, as a share of the screen's height. */
  readonly pictureOffset: number;
}

/** The heading and the picture of a notice about earned XP. */
export const XPReward = ({ sharedValue, title, subtitle, highlight, pictureOffset }: Props) => (
  <>
    <NotificationTitle
      sharedValue={sharedValue}
      color="white"
      title={title}
      subtitle={subtitle}
      subtitleEnding={
        <Text size="inherit" weight="inherit" color="pink">
          {highlight}
        </Text>
      }
      withLogo
      withXPIcon
    />
    <NotificationGlowBackground
      sharedValue={sharedValue}
      containerStyle={{ top: AppUtils.deviceHeight * pictureOffset }}
    >
      <Image source={require('@/assets/pictures/pointsBig.webp')} contentFit="contain" style={styles.picture} />
    </NotificationGlowBackground>
  </>
);

const styles = StyleSheet.create({ picture: { width: '100%', height: '50%' } });

import { Image } from 'expo-image';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import type { Badge } from '@/model/social/badges';
import { SocialFeedAPI } from '@/server/social/SocialFeedAPI';
import { useOneAtATime } from '@/ui/hooks/useOneAtATime';
import { ModalBase } from '@/ui/modals/ModalBase';
import type { ModalHandle } from '@/ui/modals/PortalModal';
import { Text } from '@/ui/text/Text';

import { BadgeGrid } from './BadgeGrid';
import { BadgeImage } from './BadgeImage';
import { BadgeWins } from './BadgeWins';

const circleShadow = require('@/assets/pictures/wonBadge/circleShadow.webp');
const stand = require('@/assets/pictures/wonBadge/stand.webp');

interface Props {
  readonly badges: readonly Badge[];
  readonly userFkey: string;
}

export function WonBadgesList({ badges, userFkey }: Props) {
  const sheet = useRef<ModalHandle>(null);
  const [wins, setWins] = useState<readonly Badge[]>([]);

  const showWins = useOneAtATime(async ({ code }: Badge) => {
    const { response } = await SocialFeedAPI.safeBlockingGetBadgeExtendedInfo(userFkey, code);
    if (!response) return;
    setWins(response.badges);
    sheet.current?.show();
  });

  return (
    <>
      <BadgeGrid
        badges={badges}
        labelOf={({ short, count }) => (count > 1 ? `${short}, won ${count} times` : short)}
        renderBadge={(badge) => <WonBadge badge={badge} />}
        onPress={showWins}
      />
      <ModalBase ref={sheet}>
        <BadgeWins wins={wins} onDone={() => sheet.current?.hide()} />
      </ModalBase>
    </>
  );
}

const WonBadge = ({ badge: { image_url, count } }: { readonly badge: Badge }) => (
  <>
    <Image source={stand} contentFit="contain" style={[styles.base, styles.stand]} />
    <Image source={circleShadow} contentFit="contain" style={[styles.base, styles.shadow]} />
    <BadgeImage uri={image_url} size="l" />
    {count > 1 && <Text size={20} weight="bold" style={styles.count}>{`x${count}`}</Text>}
  </>
);

const styles = StyleSheet.create({
  base: { position: 'absolute', bottom: -20, height: 40 },
  stand: { width: '90%' },
  shadow: { width: 80 },
  count: { position: 'absolute', bottom: 5 },
});

import { Image } from 'expo-image';
import { type ComponentProps, type ReactNode, useState } from 'react';

import { Button } from '@/ui/controls/Button';
import { Footer } from '@/ui/notification/Footer';
import { NotificationContainer } from '@/ui/notification/NotificationContainer';
import { NotificationGlowBackground } from '@/ui/notification/NotificationGlowBackground';
import { NotificationLayer } from '@/ui/notification/NotificationLayer';
import { NotificationProvider } from '@/ui/notification/NotificationProvider';
import { NotificationSubmitButton } from '@/ui/notification/NotificationSubmitButton';
import { NotificationTitle } from '@/ui/notification/NotificationTitle';

import { Specimen } from '../Specimen';

interface Props extends Omit<ComponentProps<typeof NotificationTitle>, 'sharedValue'> {
  readonly label: string;
  readonly footer?: ReactNode;
}

function Opener({ label, footer, ...title }: Props) {
  const [isShown, setShown] = useState(false);
  return (
    <>
      <Button label={label} type="secondary" onPress={() => setShown(true)} />
      <NotificationLayer onBack={() => setShown(false)}>
        {isShown && (
          <NotificationProvider>
            {(sharedValue) => (
              <NotificationContainer sharedValue={sharedValue}>
                <NotificationTitle sharedValue={sharedValue} {...title} />
                <NotificationGlowBackground sharedValue={sharedValue}>
                  <Image source={require('@/assets/pictures/coinBag6.webp')} style={{ width: 250, height: 250 }} />
                </NotificationGlowBackground>
                <NotificationSubmitButton sharedValue={sharedValue} title="Done" onPress={() => setShown(false)}>
                  {footer}
                </NotificationSubmitButton>
              </NotificationContainer>
            )}
          </NotificationProvider>
        )}
      </NotificationLayer>
    </>
  );
}

export const RewardNotices = () => (
  <Specimen title="Full-screen notices">
    <Opener
      label="Purchase"
      title={'You purchased 25,000\nQuarn Coins'}
      withLogo
      footer={<Footer quarnCashAmount={500} />}
    />
    <Opener label="Bonus" title="Challenge completed" subtitle="1,500" subtitleEnding="!" withCoinIcon />
  </Specimen>
);

/*
 * Runs the brands request and tells its children whether it is still in flight; after an error it
 * replaces them with the title and a refresh layout.
 */
import { type ReactNode, useEffect, useState } from 'react';

import { SportsBookBIF } from '@/server/api/SportsBookBIF';
import { NetworkErrorLayout } from '@/ui/status/NetworkErrorLayout';

import { Title } from './Title';

interface Props {
  readonly children: (isLoading: boolean) => ReactNode;
}

/** Loads the catalogue into the store, where the category and search screens read it too. */
export function OffersHomeLoadingContainer({ children }: Props) {
  const [status, setStatus] = useState<'loading' | 'loaded' | 'failed'>('loading');

  // The status doubles as the trigger: refreshing sets it back to 'loading', which reruns this
  // effect and sends the request again.
  useEffect(() => {
    if (status !== 'loading') return;
    void SportsBookBIF.blocking_load_slide_card_brands().then(({ is_error }) =>
      setStatus(is_error ? 'failed' : 'loaded'),
    );
  }, [status]);

  if (status !== 'failed') return children(status === 'loading');
  return (
    <>
      <Title />
      <NetworkErrorLayout onRefresh={() => setStatus('loading')} />
    </>
  );
}

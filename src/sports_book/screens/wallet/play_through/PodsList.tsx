import { FlashList } from '@shopify/flash-list';
import { useRef, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { Data__QCM_PlayThroughPod as Pod } from '@/model/wallet/AdapterPlayThroughPod';
import { PlayThroughExplainedModal } from '@/screens/shop/shared/play_through/PlayThroughExplainedModal';
import { AppUtils } from '@/store/AppUtils';
import type { ModalHandle } from '@/ui/modals/PortalModal';
import { ListEmpty } from '@/ui/status/ListEmpty';

import { PlayThroughItem } from './PlayThroughItem';
import { PlayThroughPicksModal } from './PlayThroughPicksModal';

interface Props {
  readonly data: readonly Pod[];
  /** Renders all pods without a list, for use inside a card. */
  readonly isRawRenderer?: boolean;
  readonly onEndReached?: () => void;
}

const keyOf = (pod: Pod) => pod.pod_fkey;

/** Pod cards, and the two sheets that they open. The sheets are outside the rows, which are recycled. */
export function PodsList({ data, isRawRenderer, onEndReached }: Props) {
  const [focusedPod, setFocusedPod] = useState<Pod>();
  const picks = useRef<ModalHandle>(null);
  const explainer = useRef<ModalHandle>(null);
  const { bottom } = useSafeAreaInsets();

  function showPicks(pod: Pod) {
    setFocusedPod(pod);
    picks.current?.show();
  }

  const showExplainer = () => explainer.current?.show();
  const cardProps = {
    width: AppUtils.deviceWidth - (isRawRenderer ? 65 : 30),
    onPicksShow: showPicks,
    onLearnMore: showExplainer,
  };

  return (
    <>
      {data.length === 0 ? (
        <ListEmpty type="playThrough" containerStyle={isRawRenderer && inlineEmpty} />
      ) : isRawRenderer ? (
        data.map((pod) => <PlayThroughItem key={keyOf(pod)} playThroughPod={pod} {...cardProps} />)
      ) : (
        <FlashList
          data={data}
          keyExtractor={keyOf}
          renderItem={({ item }) => <PlayThroughItem playThroughPod={item} {...cardProps} />}
          onEndReached={onEndReached}
          onEndReachedThreshold={0.5}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={{ paddingTop: 15, paddingBottom: bottom }}
        />
      )}
      <PlayThroughPicksModal ref={picks} focusedPod={focusedPod} onHide={() => picks.current?.hide()} />
      <PlayThroughExplainedModal ref={explainer} onHide={() => explainer.current?.hide()} />
    </>
  );
}

const inlineEmpty = { flexBasis: 'auto', marginBottom: 15 } as const;

/*
 * Loads the picks of one pod and lists them in a sheet whose header shrinks while the content
 * scrolls. `PeekSheet` supplies the scroll offset to its render function, and `PodPicks` hands it
 * on to `ModalHeader`. The loading container calls `load`, which puts the picks into the state of
 * `PodPicks`. That state is dropped with its component when the pod's key changes, so another pod
 * starts with an empty list and its own request.
 */
import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Extrapolation, interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { AppTheme } from '@/common/AppTheme';
import { Logger } from '@/common/Logger';
import type { Data__SB_Pick } from '@/model/picks/AdapterSBPick';
import type { Data__QCM_PlayThroughPod as Pod } from '@/model/wallet/AdapterPlayThroughPod';
import { ActivityFeedList } from '@/screens/social/shared/feed/ActivityFeedList';
import { Card } from '@/screens/social/shared/pick_card/Card';
import { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import { AppUtils } from '@/store/AppUtils';
import { PEEK_HEIGHT, PeekSheet } from '@/ui/modals/PeekSheet';
import type { ModalHandle } from '@/ui/modals/PortalModal';
import { ListEmpty } from '@/ui/status/ListEmpty';
import { RegularLoadingContainer } from '@/ui/status/RegularLoadingContainer';

import { PodItemHeader } from './PodItemHeader';

const { colors } = AppTheme;

interface Props {
  readonly ref: Ref<ModalHandle>;
  /**
   * Undefined until a pod is chosen. The header row is then empty, and `load` sends no request.
   */
  readonly focusedPod?: Pod;
  readonly onHide: () => void;
}

interface ContentProps {
  readonly focusedPod?: Pod;
  /**
   * A Reanimated shared value: the header follows it on the UI thread, without a React render for
   * each scroll step.
   */
  readonly scrollOffset: SharedValue<number>;
}

/** The picks that were paid from one pod. */
export const PlayThroughPicksModal = ({ ref, focusedPod, onHide }: Props) => (
  <PeekSheet ref={ref} testID="PlayThroughPicksModal" stripLabel="Close picks" onStripPress={onHide}>
    {/* Each pod has its own state, so a late reply cannot show under another pod. */}
    {(scrollOffset) => <PodPicks key={focusedPod?.pod_fkey} focusedPod={focusedPod} scrollOffset={scrollOffset} />}
  </PeekSheet>
);

const renderCard = ({ item }: { item: Data__SB_Pick }) => <Card pick={item} isHeaderSimplified isOwnPickFooter />;

function PodPicks({ focusedPod, scrollOffset }: ContentProps) {
  const [picks, setPicks] = useState<readonly Data__SB_Pick[]>([]);

  // Returns the result to the loading container as well as storing the picks. A result without a
  // response leaves `picks` unchanged.
  async function load() {
    if (!focusedPod) {
      Logger.logMessage('[PlayThroughPicksModal.handleLoadPodPicks] Attempting to load a pod with a false value');
      return undefined;
    }
    const result = await PrivateCoreApi.safeBlockingGetPodPicksReport(focusedPod.pod_fkey);
    if (result.response) setPicks(result.response.picks);
    return result;
  }

  return (
    <RegularLoadingContainer onRequest={load}>
      <ModalHeader focusedPod={focusedPod} scrollOffset={scrollOffset} />
      <ActivityFeedList
        isRawRenderer
        data={picks}
        renderItem={renderCard}
        ListEmptyComponent={<ListEmpty type="myPicks" />}
      />
    </RegularLoadingContainer>
  );
}

function ModalHeader({ focusedPod, scrollOffset }: ContentProps) {
  const shrinking = useAnimatedStyle(() => {
    // Runs from 0 to 1 over the first `PEEK_HEIGHT` of scrolling. The clamp keeps a pull beyond
    // the top from enlarging the header and a long scroll from shrinking it further.
    const scrolled = interpolate(scrollOffset.get(), [0, PEEK_HEIGHT], [0, 1], Extrapolation.CLAMP);
    // At 0 the row is 90 high at full scale; halfway it is 79 high at 0.95, moved by -10; at 1 it
    // is 68 high at 0.9, moved by -20. Scaling works about the centre and draws the left edge
    // inwards, which the shift to the left makes up for.
    return { height: 90 - 22 * scrolled, transform: [{ scale: 1 - 0.1 * scrolled }, { translateX: -20 * scrolled }] };
  });
  return (
    <View style={styles.header}>
      <Animated.View style={[styles.headerRow, shrinking]}>
        {focusedPod && (
          <PodItemHeader
            size="big"
            imageSource={AppUtils.getPodItemConfig(focusedPod).ImageSource}
            podFkey={focusedPod.pod_fkey}
            createdStamp={focusedPod.created_stamp_millis}
          />
        )}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { borderBottomWidth: 1, borderColor: colors.whiteOpacity(0.1) },
  headerRow: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10 },
});

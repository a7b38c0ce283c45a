import { type Ref, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { Extrapolation, interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { AppTheme } from '@/common/AppTheme';
import { Logger } from '@/common/Logger';
import type { Data__SB_Pick } from '@/model/picks/AdapterSBPick';
import type { Data__QCM_PlayThroughPod as Pod } from '@/model/wallet/AdapterPlayThroughPod';
import { ActivityFeedList } from '@/screens/social/shared/feed/ActivityFeedList';
import { Card } from '@/screens/social/shared/pick_card/Card';
import { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import { AppUtils } from '@/store/AppUtils';
import { ModalBase } from '@/ui/modals/ModalBase';
import type { ModalHandle } from '@/ui/modals/PortalModal';
import { ListEmpty } from '@/ui/status/ListEmpty';
import { RegularLoadingContainer } from '@/ui/status/RegularLoadingContainer';

import { PodItemHeader } from './PodItemHeader';

const { colors } = AppTheme;

/** The transparent strip above the content. The header shrinks while it scrolls away. */
const STRIP_HEIGHT = 100;

interface Props {
  readonly ref: Ref<ModalHandle>;
  readonly focusedPod?: Pod;
  readonly onHide: () => void;
}

interface ContentProps {
  readonly focusedPod?: Pod;
  readonly scrollOffset: SharedValue<number>;
}

/** The picks that were paid from one pod. */
export const PlayThroughPicksModal = ({ ref, focusedPod, onHide }: Props) => (
  <ModalBase ref={ref} testID="PlayThroughPicksModal" fullHeight hidePullItem containerStyle={styles.sheet}>
    {(scrollProps, { scrollOffset, maxHeight }) => (
      <Animated.ScrollView
        {...scrollProps}
        style={styles.roundedTop}
        contentContainerStyle={{ minHeight: maxHeight + STRIP_HEIGHT }}
      >
        <View style={styles.belowContent} />
        <Pressable role="button" aria-label="Close picks" style={styles.strip} onPress={onHide} />
        <View style={[styles.content, styles.roundedTop]}>
          {/* Each pod has its own state, so a late reply cannot show under another pod. */}
          <PodPicks key={focusedPod?.pod_fkey} focusedPod={focusedPod} scrollOffset={scrollOffset} />
        </View>
      </Animated.ScrollView>
    )}
  </ModalBase>
);

const renderCard = ({ item }: { item: Data__SB_Pick }) => <Card pick={item} isHeaderSimplified isOwnPickFooter />;

function PodPicks({ focusedPod, scrollOffset }: ContentProps) {
  const [picks, setPicks] = useState<readonly Data__SB_Pick[]>([]);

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
    const scrolled = interpolate(scrollOffset.get(), [0, STRIP_HEIGHT], [0, 1], Extrapolation.CLAMP);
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
  sheet: { backgroundColor: colors.transparent },
  roundedTop: { borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  strip: { height: STRIP_HEIGHT },
  content: { flexGrow: 1, paddingBottom: 40, backgroundColor: colors.purple },
  // Fills the gap when the list is pulled past its end. Unlike a view, a shadow adds nothing to scroll to.
  belowContent: {
    position: 'absolute',
    top: '90%',
    bottom: 0,
    width: '100%',
    boxShadow: `0 400px 0 400px ${colors.purple}`,
  },
  header: { borderBottomWidth: 1, borderColor: colors.whiteOpacity(0.1) },
  headerRow: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10 },
});

/*
 * Draws one pod as a card: header, progress bar, a grid of values, a button for its picks and
 * sometimes a footer strip. The texts, the picture and the bar's colour come from
 * `AppUtils.getPodItemConfig`, so only the layout is decided here. The component is memoized,
 * which helps only while the parent passes the same pod object and the same two callbacks; a new
 * inline function from the parent would redraw every card.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Data__QCM_PlayThroughPod as Pod } from '@/model/wallet/AdapterPlayThroughPod';
import { AppUtils } from '@/store/AppUtils';
import { Button } from '@/ui/controls/Button';
import { Icon } from '@/ui/icons/Icon';
import { CardContainer } from '@/ui/layout/CardContainer';
import { ProgressBar } from '@/ui/status/ProgressBar';

import { PodItemCell, PodValue } from './PodItemCell';
import { PodItemHeader } from './PodItemHeader';

interface Props {
  readonly playThroughPod: Pod;
  /**
   * The outer width of the card. The progress bar gets 25 less, as the content's padding already
   * takes 10 on each side: a card of 350 has a bar of 325.
   */
  readonly width: number;
  /**
   * Receives the pod as an argument, so one function can serve all the cards of a list.
   */
  readonly onPicksShow: (pod: Pod) => void;
  readonly onLearnMore: () => void;
}

/** The card of one pod. */
export const PlayThroughItem = memo(function PlayThroughItem({ playThroughPod: pod, width, ...props }: Props) {
  const { onPicksShow, onLearnMore } = props;
  // An empty `footerLabel` means no footer. The `!!` matters in the JSX, since a bare empty string
  // would otherwise land in a `View`, outside any `Text`. An entry of `columns` may be empty too:
  // it becomes an empty `View` that keeps its place in the row, and therefore the keys there are
  // indexes.
  const { header, columns, footerLabel, ...config } = AppUtils.getPodItemConfig(pod);
  return (
    <View testID={`pod.${AppUtils.getPodId(pod.pod_fkey)}`} style={[styles.item, !!footerLabel && styles.withFooter]}>
      {!!footerLabel && <ItemFooter footerLabel={footerLabel} width={width} />}
      <CardContainer width={width} containerStyle={styles.frame} contentContainerStyle={styles.content}>
        <View style={styles.titleRow}>
          <PodItemHeader
            size="small"
            imageSource={config.ImageSource}
            podFkey={pod.pod_fkey}
            createdStamp={pod.created_stamp_millis}
          />
          <View style={styles.headerColumns}>
            {header.map((cell) => (
              <PodItemCell key={cell.title} podCell={cell} isRow onLearnMore={onLearnMore} />
            ))}
          </View>
        </View>
        <ProgressBar
          progressInPercent={config.progressInPercents}
          progressLabel={config.progressLabel}
          activeColor={config.progressBarColor}
          barWidth={width - 25}
        />
        <View style={styles.details}>
          {columns.map((cell, index) =>
            cell ? <PodItemCell key={index} podCell={cell} onLearnMore={onLearnMore} /> : <View key={index} />,
          )}
        </View>
        <Button
          label="View Picks"
          size="small"
          type="secondary"
          color="tertiary"
          containerStyle={styles.button}
          onPress={() => onPicksShow(pod)}
        />
      </CardContainer>
    </View>
  );
});

/** A second frame behind the card. Only the strip with its text shows below the card. */
const ItemFooter = ({ footerLabel, width }: { readonly footerLabel: string; readonly width: number }) => (
  <CardContainer
    width={width}
    height={52}
    containerStyle={[styles.frame, styles.footer]}
    contentContainerStyle={styles.footerContent}
  >
    <PodValue value={footerLabel} infoIcon={<Icon iconName="info" size={10} color="white" />} />
  </CardContainer>
);

/**
 * The footer frame is 52 high and starts 10 above the item's bottom edge, while `withFooter` ends
 * the card 35 above that edge. So 35 - 10 = 25 of the frame stays visible, and the rest lies
 * behind the card, which is rendered later and so drawn on top. Change these numbers together.
 */
const styles = StyleSheet.create({
  item: { alignSelf: 'center', paddingBottom: 15 },
  withFooter: { paddingBottom: 35 },
  frame: { marginHorizontal: 0, marginBottom: 0 },
  content: { padding: 10 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 5, paddingRight: 5 },
  headerColumns: { alignItems: 'flex-end', gap: 3 },
  details: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 10, rowGap: 5 },
  button: { marginTop: 10 },
  footer: { position: 'absolute', left: 0, bottom: 10 },
  footerContent: { justifyContent: 'flex-end', paddingHorizontal: 10, paddingBottom: 5 },
});

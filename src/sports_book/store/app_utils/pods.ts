import { CashAmountFormatters } from '@/common/AmountFormatters';
import {
  PlayThroughPodCredibleState,
  PlayThroughPodPlayableState,
  PlayThroughPodProgressState,
} from '@/common/codes/ServerEnumerations';
import type { Data__QCM_PlayThroughPod as Pod } from '@/model/wallet/AdapterPlayThroughPod';

const podCompleted: number = require('@/assets/pictures/podCompleted.webp');
const podFailed: number = require('@/assets/pictures/podFailed.webp');

enum PodState {
  Reversed = 0,
  CompletedWithPlayableCash = 1,
  CompletedWithCashInPicks = 2,
  CompletedWithBoth = 3,
  Completed = 4,
  Closed = 5,
  InProgress = 6,
}

/** In a value and in the footer, "qcIcon" and "infoIcon" are placeholders for the cash icon and an info button. */
export interface PodCell {
  readonly title: string;
  readonly value: string;
  readonly infoText?: string;
  readonly isLearnMoreVisible?: boolean;
}

export interface PodItemConfig {
  readonly header: readonly [PodCell, PodCell];
  /** Null is an empty column. */
  readonly columns: readonly (PodCell | null)[];
  readonly progressLabel: string;
  readonly progressInPercents: number;
  readonly progressBarColor: 'primary' | 'tertiary';
  readonly ImageSource: number;
  readonly footerLabel?: string;
}

const { toQuarnCash } = CashAmountFormatters;

export function getPodState(pod: Pod): PodState {
  if (pod.credible_state === PlayThroughPodCredibleState.CONST_43209_REVERSED) return PodState.Reversed;
  if (pod.progress_state !== PlayThroughPodProgressState.CONST_43409_TARGET_REACHED) {
    return pod.playable_state === PlayThroughPodPlayableState.CONST_43308_CLOSED
      ? PodState.Closed
      : PodState.InProgress;
  }
  const hasCashInPicks = pod.r_5012_v5_locked_in_picks_quarn_cash !== 0;
  if (pod.r_5011_v5_playable_quarn_cash !== 0) {
    return hasCashInPicks ? PodState.CompletedWithBoth : PodState.CompletedWithPlayableCash;
  }
  return hasCashInPicks ? PodState.CompletedWithCashInPicks : PodState.Completed;
}

export function getPodProgressInPercents(pod: Pod): number {
  // Multiplied first: 29 / 100 * 100 falls just short of 29.
  const percents = (pod.r_7003_play_through_progress * 100) / pod.r_7002_play_through_target;
  return Number.isFinite(percents) ? Math.min(Math.trunc(percents), 100) : 0;
}

export const getPodMultiplier = (percents: number) => percents / 100;

export const getPodId = (podKey: string) =>
  podKey.replace(
    podKey.startsWith('qobj')
      ? 'qobj__sb_qc_play_through_pod__'
      : 'system__redeemable_qc_pod_for__qobj__sb_user_profile__',
    '',
  );

const cellsOf = (pod: Pod) =>
  ({
    promoOffer: { title: 'Promo Offer', value: `qcIcon ${toQuarnCash(pod.r_7001_initial_quarn_cash)}` },
    playThrough: { title: 'Play-Through', value: `${getPodMultiplier(pod.r_7022_initial_multiplier_in_percents)}x` },
    available: {
      title: 'Available',
      value: `qcIcon ${toQuarnCash(pod.r_5011_v5_playable_quarn_cash)} infoIcon`,
      infoText: 'Pending Quarn Cash available for play.',
    },
    inPicks: {
      title: 'In Picks',
      value: `qcIcon ${toQuarnCash(pod.r_5012_v5_locked_in_picks_quarn_cash)} infoIcon`,
      infoText: 'Pending Quarn Cash locked in active picks.',
    },
    playProgress: {
      title: 'Play Progress',
      value: `${toQuarnCash(pod.r_7003_play_through_progress)} out of ${toQuarnCash(pod.r_7002_play_through_target)} infoIcon`,
      infoText:
        'Play progress is tracked in real time as you place picks. Each time you submit a new pick, the lesser of your risk or net win (payout less risk) is the amount credited towards completing your play-through requirement.',
      isLearnMoreVisible: true,
    },
  }) satisfies Record<string, PodCell>;

export function getPodItemConfig(pod: Pod): PodItemConfig {
  const { promoOffer, playThrough, available, inPicks, playProgress } = cellsOf(pod);
  const percents = getPodProgressInPercents(pod);
  const footerLabel = `Transferred to your Redeemable Balance: qcIcon ${toQuarnCash(pod.r_5014_v5_transferred_quarn_cash)}`;
  const unfinished = { progressLabel: `${percents}%`, progressInPercents: percents, ImageSource: podFailed };
  const completed = {
    progressLabel: 'Play-Through Completed',
    progressInPercents: 100,
    progressBarColor: 'tertiary',
    ImageSource: podCompleted,
    footerLabel,
  } as const;

  const layouts: Record<PodState, Omit<PodItemConfig, 'header'>> = {
    [PodState.Reversed]: {
      columns: [],
      progressLabel: 'Pods Suspended or Expired',
      progressInPercents: 0,
      progressBarColor: 'primary',
      ImageSource: podFailed,
      footerLabel: 'infoIcon Contact support for details !',
    },
    [PodState.CompletedWithPlayableCash]: { ...completed, columns: [available], ImageSource: podFailed },
    [PodState.CompletedWithCashInPicks]: { ...completed, columns: [inPicks] },
    [PodState.CompletedWithBoth]: { ...completed, columns: [available, inPicks, null] },
    [PodState.Completed]: { ...completed, columns: [] },
    [PodState.Closed]: { ...unfinished, columns: [], progressBarColor: 'primary', footerLabel },
    [PodState.InProgress]: { ...unfinished, columns: [playProgress, available, inPicks], progressBarColor: 'tertiary' },
  };
  return { header: [promoOffer, playThrough], ...layouts[getPodState(pod)] };
}

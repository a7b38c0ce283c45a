import { AdapterPlayThroughPod } from '@/model/wallet/AdapterPlayThroughPod';
import { wirePod, type WirePod } from '@test/fixtures/wallet';

import { getPodId, getPodItemConfig, getPodProgressInPercents } from './pods';

const pod = (changes: Partial<WirePod>) => AdapterPlayThroughPod.decode(wirePod(changes), 'pod');
const completed = (playable: number, inPicks: number): Partial<WirePod> => ({
  progress_state: 43009,
  r_5011_v5_playable_quarn_cash: playable,
  r_5012_v5_locked_in_picks_quarn_cash: inPicks,
});
const DONE = 'Play-Through Completed';
const TRANSFER = 'Transferred to your Redeemable Balance: qcIcon 0.00';

test.each<[string, Partial<WirePod>, (string | undefined)[], string, string, string, string | undefined]>([
  [
    'reversed',
    { ...completed(1, 1), credible_state: 42309 },
    [],
    'Pods Suspended or Expired',
    'primary',
    'podFailed',
    'infoIcon Contact support for details !',
  ],
  ['done, cash left', completed(1, 0), ['Available'], DONE, 'tertiary', 'podFailed', TRANSFER],
  ['done, cash in picks', completed(0, 1), ['In Picks'], DONE, 'tertiary', 'podCompleted', TRANSFER],
  ['done, both', completed(1, 1), ['Available', 'In Picks', undefined], DONE, 'tertiary', 'podCompleted', TRANSFER],
  ['done, empty', completed(0, 0), [], DONE, 'tertiary', 'podCompleted', TRANSFER],
  ['closed', { playable_state: 42302 }, [], '25%', 'primary', 'podFailed', TRANSFER],
  ['open', {}, ['Play Progress', 'Available', 'In Picks'], '25%', 'tertiary', 'podFailed', undefined],
])('the card of a pod that is %s', (_, changes, titles, progressLabel, progressBarColor, picture, footer) => {
  const card = getPodItemConfig(pod(changes));

  expect(card.header.map(({ value }) => value)).toEqual(['qcIcon 10.00', '1.5x']);
  expect(card.columns.map((cell) => cell?.title)).toEqual(titles);
  expect(card).toMatchObject({ progressLabel, progressBarColor, ImageSource: expect.stringContaining(picture) });
  expect(card.footerLabel).toBe(footer);
});

test.each([
  [199, 200, 99],
  [29, 100, 29],
  [300, 200, 100],
  [5, 0, 0],
])('%i of %i is %i percent', (r_7003_play_through_progress, r_7002_play_through_target, percents) => {
  expect(getPodProgressInPercents(pod({ r_7003_play_through_progress, r_7002_play_through_target }))).toBe(percents);
});

test.each([
  ['qobj__sb_qc_play_through_pod__7', '7'],
  ['system__redeemable_qc_pod_for__qobj__sb_user_profile__42', '42'],
  ['qobj__other__3', 'qobj__other__3'],
])('%s is shown as %s', (key, id) => {
  expect(getPodId(key)).toBe(id);
});

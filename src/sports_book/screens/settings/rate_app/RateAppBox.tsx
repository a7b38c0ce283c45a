import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import { UserActionOnRateUsNag } from '@/common/codes/AppEnumerations';
import { requestStoreReview } from '@/common/device/storeReview';
import { AppUIShowModalDialogAction } from '@/store/actions/appUI';
import { AppStore } from '@/store/AppStore';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { Button } from '@/ui/controls/Button';
import { useNonAuthedPlaqueHeight } from '@/ui/screen/useNonAuthedPlaqueHeight';
import { CHIP_SPACE } from '@/ui/screen/useSpaceForTicketChip';
import { Text } from '@/ui/text/Text';

import { rateUsRecord } from './rateUsRecord';

const { colors, BOTTOM_TAB_BAR_HEIGHT } = AppTheme;

const questions = {
  enjoy: { text: 'Do you enjoy Quarn ?', refusal: UserActionOnRateUsNag.ACTION_145_DECLINED_ENJOY },
  rate: { text: 'Great! Would you\nrate the app ?', refusal: UserActionOnRateUsNag.ACTION_146_DECLINED_RATE },
} as const;

async function openStorePrompt() {
  const errorText = await requestStoreReview();
  if (errorText) AppUIShowModalDialogAction.dispatchShowErrorDialog('Unable to process Rate action', errorText);
}

/**
 * Asks for a rating as soon as it mounts, and stays until it is answered. Mount it when the profile first asks for a
 * rating and never unmount it, so that it asks once per run.
 */
export function RateAppBox() {
  const [reason] = useState(() => SportsBookSelectors.getMayDisplayRateUsDebugReason(AppStore.staticGetState()));
  const [question, setQuestion] = useState<keyof typeof questions | null>('enjoy');
  const bottom = useSafeAreaInsets().bottom + useNonAuthedPlaqueHeight();
  const hasTicket = useSelector(SportsBookSelectors.getCartItemsCount) > 0;
  useEffect(() => rateUsRecord.addDisplay(reason), [reason]);
  if (!question) return null;

  const { text, refusal } = questions[question];

  function answer(code: UserActionOnRateUsNag) {
    setQuestion(null);
    rateUsRecord.addAnswer(code, reason);
  }

  function agree() {
    if (question === 'enjoy') return setQuestion('rate');
    answer(UserActionOnRateUsNag.ACTION_147_AGREED_TO_RATE);
    void openStorePrompt();
  }

  const look = { color: 'custom', height: 35, labelStyle: styles.label } as const;
  return (
    <View
      testID="RateAppBox"
      style={[styles.bar, { bottom: BOTTOM_TAB_BAR_HEIGHT + bottom + (hasTicket ? CHIP_SPACE : 10) }]}
    >
      <Text aria-live="polite" weight="bold" style={styles.question}>
        {text}
      </Text>
      <View style={styles.buttons}>
        <Button {...look} label="No" containerStyle={styles.no} onPress={() => answer(refusal)} />
        <Button {...look} label="Yes" containerStyle={styles.yes} onPress={agree} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    zIndex: 1,
    left: '2.5%',
    width: '95%',
    height: 60,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: colors.purple,
    boxShadow: `0 6px 18px ${colors.blackOpacity(0.5)}, inset 0 0 0 1px ${colors.whiteOpacity(0.15)}`,
  },
  question: { flex: 1 },
  buttons: { flex: 1, flexDirection: 'row', gap: 10 },
  no: { flex: 6, backgroundColor: colors.white },
  yes: { flex: 4, backgroundColor: colors.white },
  label: { fontSize: 13, color: colors.purple },
});

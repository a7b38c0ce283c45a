import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { UserActionOnRateUsNag } from '@/common/codes/AppEnumerations';
import { requestStoreReview } from '@/common/device/storeReview';
import { MemoryStorage } from '@/common/storage/MemoryStorage';
import { AppUIShowModalDialogAction } from '@/store/actions/appUI';
import { AppStore } from '@/store/AppStore';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { Button } from '@/ui/controls/Button';
import { ratingBarHeight } from '@/ui/screen/ratingBarHeight';
import { Text } from '@/ui/text/Text';

import { rateUsRecord } from './rateUsRecord';

const { colors } = AppTheme;

const BAR_HEIGHT = 60;
const MARGIN = 10;

const questions = {
  enjoy: { text: 'Do you enjoy Quarn ?', refusal: UserActionOnRateUsNag.ACTION_145_DECLINED_ENJOY },
  rate: { text: 'Great! Would you\nrate the app ?', refusal: UserActionOnRateUsNag.ACTION_146_DECLINED_RATE },
} as const;

async function openStorePrompt() {
  const errorText = await requestStoreReview();
  if (errorText) AppUIShowModalDialogAction.dispatchShowErrorDialog('Unable to process Rate action', errorText);
}

/**
 * Asks for a rating, once per run. It stays until the user answers or logs out, and takes its space from the screen
 * above, so that it covers nothing. Mount it when the profile first asks for a rating.
 */
export function RateAppBox() {
  const [isDue] = useState(() => !MemoryStorage.wasRatingAsked);
  return isDue && <Questions />;
}

function Questions() {
  const [reason] = useState(() => SportsBookSelectors.getMayDisplayRateUsDebugReason(AppStore.staticGetState()));
  const [question, setQuestion] = useState<keyof typeof questions | null>('enjoy');
  useEffect(() => {
    MemoryStorage.wasRatingAsked = true;
    rateUsRecord.addDisplay(reason);
  }, [reason]);

  const isOpen = question !== null;
  useEffect(() => {
    ratingBarHeight.set(isOpen ? BAR_HEIGHT + 2 * MARGIN : 0);
    return () => ratingBarHeight.set(0);
  }, [isOpen]);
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
    <View testID="RateAppBox" style={styles.bar}>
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
    // Above the avatar, which is higher than the tab bar.
    zIndex: 1,
    alignSelf: 'center',
    width: '95%',
    height: BAR_HEIGHT,
    marginVertical: MARGIN,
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

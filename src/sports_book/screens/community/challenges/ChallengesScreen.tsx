import type { Dayjs } from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import { DateFormatters } from '@/common/time/DateFormatters';
import { TimeUtils } from '@/common/time/TimeUtils';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { SelectDate } from '@/ui/form/calendar/SelectDate';
import { useReloadWhileOpen } from '@/ui/hooks/useReloadWhileOpen';
import { Icon } from '@/ui/icons/Icon';
import { LabelSeparator } from '@/ui/layout/LabelSeparator';
import { Screen } from '@/ui/screen/Screen';
import { useNonAuthedPlaqueHeight } from '@/ui/screen/useNonAuthedPlaqueHeight';
import { RegularLoadingContainer } from '@/ui/status/RegularLoadingContainer';
import { useRequestOnFocus } from '@/ui/status/useRequestOnFocus';

import { ChallengesHeader } from './ChallengesHeader';
import { ChallengesList } from './ChallengesList';
import { useChallengesOfDay } from './useChallengesOfDay';

export function ChallengesScreen() {
  const isAuthenticated = useSelector(AppSelectors.isAuthenticated);
  const paddingBottom = useNonAuthedPlaqueHeight();
  const { shown, defaultDay, pick, load } = useChallengesOfDay();
  const [container, reload] = useRequestOnFocus();
  useReloadWhileOpen('challenges', reload);

  function changeDay(day: string) {
    pick(day);
    reload();
  }

  return (
    <>
      <Screen
        testID="ChallengesScreen"
        preset="scroll"
        withBottomShadow={isAuthenticated}
        style={[styles.content, { paddingBottom }]}
      >
        {shown && <ChallengesHeader challenges={shown.challenges} isAuthenticated={isAuthenticated} />}
        <RegularLoadingContainer
          ref={container}
          skipInitialRequest
          isRequestBackground={!!shown}
          errorLayoutStyle={errorStyles}
          onRequest={load}
        >
          {shown && (
            <>
              <Separator selectedDate={shown.date} />
              <ChallengesList data={shown.challenges} />
            </>
          )}
        </RegularLoadingContainer>
      </Screen>
      {isAuthenticated && (
        <View style={styles.footer}>
          {/* The key moves the bar's date on after midnight, as long as no day is picked. */}
          <SelectDate key={defaultDay} shouldDisplayDate shouldHideOnDateChange onDateChange={changeDay} />
        </View>
      )}
    </>
  );
}

function Separator({ selectedDate }: { readonly selectedDate: Dayjs }) {
  const day = TimeUtils.isToday(selectedDate.unix()) ? "Today's" : DateFormatters.formatReportVisualDate(selectedDate);
  return (
    <View style={styles.separator}>
      <Icon iconName="flag" size={13} style={styles.flag} />
      <LabelSeparator label={`${day} Challenges`} containerStyle={styles.label} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingTop: 15, paddingHorizontal: 15 },
  footer: { backgroundColor: AppTheme.colors.gameCardBackground },
  separator: { flexDirection: 'row', gap: 7 },
  flag: { marginTop: 1 },
  label: { flex: 1, width: 'auto', paddingTop: 0 },
});

const errorStyles = StyleSheet.create({ container: { paddingHorizontal: 0, paddingBottom: 15 } });

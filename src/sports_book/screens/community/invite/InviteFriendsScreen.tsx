import { useRef, useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import type { AdapterQCMGetReferralReportResponse } from '@/model/wallet/AdapterQCMGetReferralReportResponse';
import { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { Icon } from '@/ui/icons/Icon';
import type { ModalHandle } from '@/ui/modals/PortalModal';
import { RegularHeader } from '@/ui/screen/RegularHeader';
import { Screen } from '@/ui/screen/Screen';
import { RegularLoadingContainer } from '@/ui/status/RegularLoadingContainer';
import { Text } from '@/ui/text/Text';

import { InviteActions } from './InviteActions';
import { InvitedFriendsList } from './InvitedFriendsList';
import { InviteFriendsDescModal } from './InviteFriendsDescModal';
import { InviteFriendsNonAuthedScreen } from './InviteFriendsNonAuthedScreen';
import { TopTitle } from './TopTitle';

type Report = ReturnType<typeof AdapterQCMGetReferralReportResponse.decode>;

export function InviteFriendsScreen() {
  const isAuthenticated = useSelector(AppSelectors.isAuthenticated);
  return (
    <>
      <RegularHeader title="Invite Friends" />
      {isAuthenticated ? <Invitation /> : <InviteFriendsNonAuthedScreen />}
    </>
  );
}

function Invitation() {
  const [report, setReport] = useState<Report | null>(null);
  const explainer = useRef<ModalHandle>(null);

  async function load() {
    const result = await PrivateCoreApi.safeBlockingGetReferralReport();
    setReport(result.response);
    return result;
  }

  return (
    <Screen testID="InviteFriendsScreen" withTopShadow withBottomShadow>
      <RegularLoadingContainer onRequest={load}>
        {report && (
          <InvitedFriendsList referralData={report.data} totalAmount={report.total_rewards_cash_in_cents}>
            <TopTitle />
            <InviteActions />
            <HowItWorksPlaque onPress={() => explainer.current?.show()} />
          </InvitedFriendsList>
        )}
      </RegularLoadingContainer>
      <InviteFriendsDescModal ref={explainer} />
    </Screen>
  );
}

const HowItWorksPlaque = ({ onPress }: { readonly onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" hitSlop={5} style={styles.plaque} onPress={onPress}>
    <Icon iconName="info" size={13} style={styles.dimmed} />
    <Text size={12} style={[styles.dimmed, styles.question]}>
      How does it work ?
    </Text>
    <Icon iconName="chevron-right" size={12} style={styles.dimmed} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  plaque: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 35,
    paddingHorizontal: 15,
    backgroundColor: AppTheme.colors.whiteOpacity(0.05),
  },
  dimmed: { opacity: 0.5 },
  question: { flex: 1 },
});

import { useSelector } from 'react-redux';

import { RootNavigation } from '@/common/navigation/RootNavigation';
import type { ScreenProps } from '@/common/navigation/routes';
import { PersonaVerificationWebView } from '@/screens/account_access/identity/PersonaVerificationWebView';
import { ProfileVerificationUtils } from '@/screens/account_access/shared/ProfileVerificationUtils';
import { SuccessOverlay } from '@/screens/account_access/SuccessOverlay';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { RegularHeader } from '@/ui/screen/RegularHeader';
import { Screen } from '@/ui/screen/Screen';

import { LegacyPersonalDetailsVerification } from './LegacyPersonalDetailsVerification';

/** The profile's status decides whether the details are entered in the app's form or on the vendor's page. */
export function VerifyPersonalDetailsScreen({ route }: ScreenProps<'VerifyPersonalDetailsScreen'>) {
  const status = useSelector(SportsBookSelectors.getPersonalDetailsVerificationStatus);

  if (ProfileVerificationUtils.isPersonalDetailsVerified(status)) {
    return <SuccessOverlay subtitle={'Personal Details are\nVerified'} onPress={RootNavigation.popToTop} />;
  }
  return (
    <>
      <RegularHeader title="Edit Account Details" />
      <Screen testID="VerifyPersonalDetailsScreen" withTopShadow>
        {ProfileVerificationUtils.isPersonalDetailsRequireCoreValidation(status) ? (
          <PersonaVerificationWebView {...route.params} />
        ) : (
          <LegacyPersonalDetailsVerification />
        )}
      </Screen>
    </>
  );
}

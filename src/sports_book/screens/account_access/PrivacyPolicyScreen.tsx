import { AppUtils } from '@/store/AppUtils';
import { RegularHeader } from '@/ui/screen/RegularHeader';
import { Screen } from '@/ui/screen/Screen';

import { NavRow } from './shared/NavRow';

export const PrivacyPolicyScreen = () => (
  <>
    <RegularHeader title="Policies, Rules and Agreements" />
    <Screen testID="PrivacyPolicyScreen" withTopShadow>
      <NavRow title="Terms of Use" onPress={AppUtils.openTermsOfUse} />
      <NavRow title="Sweepstakes Rules" onPress={AppUtils.openSweepstakesRules} />
      <NavRow title="Privacy Policy" noBorder onPress={AppUtils.openPrivacyPolicy} />
    </Screen>
  </>
);

import { Constants } from '@/common/Constants';
import { AppUtils } from '@/store/AppUtils';
import { RegularHeader } from '@/ui/RegularHeader';
import { Screen } from '@/ui/Screen';

import { NavRow } from './shared/NavRow';

const { termsOfUse, sweepstakes, privacyPolicy } = Constants.remoteUrls;

export const PrivacyPolicyScreen = () => (
  <>
    <RegularHeader title="Policies, Rules and Agreements" />
    <Screen testID="PrivacyPolicyScreen" withTopShadow>
      <NavRow title="Terms of Use" onPress={() => AppUtils.openUrlPreview(termsOfUse)} />
      <NavRow title="Sweepstakes Rules" onPress={() => AppUtils.openUrlPreview(sweepstakes)} />
      <NavRow title="Privacy Policy" noBorder onPress={() => AppUtils.openUrlPreview(privacyPolicy)} />
    </Screen>
  </>
);

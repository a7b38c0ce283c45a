import { Constants } from '@/common/config/Constants';
import type { ScreenProps } from '@/common/navigation/routes';
import { RegularHeader } from '@/ui/screen/RegularHeader';
import { Screen } from '@/ui/screen/Screen';
import { WebFlowPage } from '@/ui/screen/WebFlowPage';

import { endBankTransfer } from './webPaymentEnds';

const { mazoomaPayment, mazoomaCashOut } = Constants.webviewCatchSuffixes;

/** The bank vendor's page: pays for a bundle ("cashIn") or registers an account for a redemption ("cashOut"). */
export const MazoomaBankAccountScreen = ({ route: { params } }: ScreenProps<'MazoomaBankAccountScreen'>) => (
  <>
    <RegularHeader title="Instant Bank Transfer" />
    <Screen testID="MazoomaBankAccountScreen">
      <WebFlowPage
        url={params.redirectUri}
        endMarkers={[mazoomaPayment, mazoomaCashOut]}
        onEnd={(url) => endBankTransfer(url, params)}
      />
    </Screen>
  </>
);

import { Constants } from '@/common/config/Constants';
import type { ScreenProps } from '@/common/navigation/routes';
import { RegularHeader } from '@/ui/screen/RegularHeader';
import { Screen } from '@/ui/screen/Screen';
import { WebFlowPage } from '@/ui/screen/WebFlowPage';

import { endCardPayment } from './webPaymentEnds';

export const PaysafeScreen = ({ route: { params } }: ScreenProps<'PaysafeScreen'>) => (
  <>
    <RegularHeader title="Pay with Card" />
    <Screen testID="PaysafeScreen">
      <WebFlowPage
        url={params.url}
        endMarkers={[Constants.webviewCatchSuffixes.paysafe]}
        onEnd={(url) => endCardPayment(url, params)}
      />
    </Screen>
  </>
);

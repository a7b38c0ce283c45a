import { Constants } from '@/common/config/Constants';
import type { ScreenProps } from '@/common/navigation/routes';
import { RegularHeader } from '@/ui/screen/RegularHeader';
import { Screen } from '@/ui/screen/Screen';
import { WebFlowPage } from '@/ui/screen/WebFlowPage';

import { endRegistration, hasRegistrationOutcome } from './endRegistration';

const pages = {
  fiservBank: { title: 'New Bank Transfer', pageType: 'ach' },
  fiservCard: { title: 'New Debit Card', pageType: 'debit' },
} as const;

/** An empty URL stays empty, so that `WebFlowPage` shows its error. */
const withPageType = (url: string, pageType: string) =>
  url && `${url}${url.includes('?') ? '&' : '?'}page_type=${pageType}`;

/** The payout vendor's page. Registering an account or a card there also books the redemption that opened it. */
export function FiservPaymentScreen({ route: { params } }: ScreenProps<'FiservPaymentScreen'>) {
  const { title, pageType } = pages[params.provider];
  return (
    <>
      <RegularHeader title={title} />
      <Screen testID="FiservPaymentScreen" withTopShadow>
        <WebFlowPage
          url={withPageType(params.redirectUri, pageType)}
          endMarkers={[Constants.webviewCatchSuffixes.fiserv]}
          hasOutcome={hasRegistrationOutcome}
          onEnd={endRegistration}
        />
      </Screen>
    </>
  );
}

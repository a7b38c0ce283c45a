import { Constants } from '@/common/config/Constants';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import type { VerificationPage } from '@/screens/account_access/routes';
import { WebFlowPage } from '@/ui/screen/WebFlowPage';

/** The identity vendor's page. Its end means only that the check was submitted, so the waiting page follows. */
export function PersonaVerificationWebView({ verificationUrl, verificationMode }: VerificationPage) {
  function awaitResult() {
    RootNavigation.popToTop();
    RootNavigation.navigate('VerifyIdentityPendingScreen', { verificationMode });
  }
  return (
    <WebFlowPage url={verificationUrl} endMarkers={[Constants.webviewCatchSuffixes.persona]} onEnd={awaitResult} />
  );
}

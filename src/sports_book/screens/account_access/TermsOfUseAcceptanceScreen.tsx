import { useState } from 'react';

import { AppTheme } from '@/common/AppTheme';
import { Constants } from '@/common/config/Constants';
import { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import { useOneAtATime } from '@/ui/hooks/useOneAtATime';
import { RegularHeaderNoBack } from '@/ui/screen/RegularHeaderNoBack';
import { Screen } from '@/ui/screen/Screen';
import { WebFlowPage } from '@/ui/screen/WebFlowPage';
import { NetworkErrorLayout } from '@/ui/status/NetworkErrorLayout';
import { RegularLoadingContainer } from '@/ui/status/RegularLoadingContainer';

import { resumeSignIn } from './resumeSignIn';

/** The user accepts the terms on the server's web page. When that page finishes, the app resumes the sign-in. */
export function TermsOfUseAcceptanceScreen() {
  const [url, setUrl] = useState('');
  const [hasSignInFailed, setSignInFailed] = useState(false);
  // This screen has no back button, so it must offer a refresh when the page fails to load.
  const [hasPageFailed, setPageFailed] = useState(false);

  async function handleInitiateTOUSession() {
    const result = await PrivateCoreApi.safeBlockingInitiateTOUSession();
    if (result.response) setUrl(result.response.tou_session_enter_url);
    return result;
  }

  const goOn = useOneAtATime(async () => {
    if (!(await resumeSignIn())) setSignInFailed(true);
  });

  return (
    <>
      <RegularHeaderNoBack title="Terms Of Use" />
      <Screen testID="TermsOfUseAcceptanceScreen" withTopShadow>
        {hasSignInFailed || hasPageFailed ? (
          <NetworkErrorLayout onRefresh={hasSignInFailed ? goOn : () => setPageFailed(false)} />
        ) : (
          <RegularLoadingContainer onRequest={handleInitiateTOUSession}>
            <WebFlowPage
              url={url}
              userAgent="quarn-native"
              backgroundColor={AppTheme.colors.purple}
              endMarkers={[Constants.webviewCatchSuffixes.tou]}
              onEnd={goOn}
              onLoadFailure={() => setPageFailed(true)}
            />
          </RegularLoadingContainer>
        )}
      </Screen>
    </>
  );
}

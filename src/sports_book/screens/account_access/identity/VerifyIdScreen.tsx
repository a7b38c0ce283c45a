import { useState } from 'react';

import { backFromHere } from '@/common/navigation/backFromHere';
import type { ScreenProps } from '@/common/navigation/routes';
import { SuccessOverlay } from '@/screens/account_access/SuccessOverlay';
import { RegularHeader } from '@/ui/screen/RegularHeader';
import { Screen } from '@/ui/screen/Screen';

import { PersonaVerificationWebView } from './PersonaVerificationWebView';
import { useIsAttained } from './useIsAttained';

/** The vendor's page for the ID check and the VIP check. */
export function VerifyIdScreen({ route }: ScreenProps<'VerifyIdScreen'>) {
  const [goBack] = useState(backFromHere);
  if (useIsAttained(route.params.verificationMode)) {
    return <SuccessOverlay subtitle={'Identity\nVerified'} onPress={goBack} />;
  }
  return (
    <>
      <RegularHeader title="Verify My ID" />
      <Screen testID="VerifyIdScreen" withTopShadow>
        <PersonaVerificationWebView {...route.params} />
      </Screen>
    </>
  );
}

import { RootNavigation } from '@/common/navigation/RootNavigation';
import type { ScreenProps } from '@/common/navigation/routes';
import { ProfileVerificationUtils } from '@/screens/account_access/shared/ProfileVerificationUtils';
import { useOneAtATime } from '@/ui/hooks/useOneAtATime';

import { IdentityPage } from './IdentityPage';

const descriptions: Readonly<Record<string, string>> = {
  withdrawal:
    'In order to process your first prize redemption we are required to verify your account. This is a one time process and takes only a few minutes.',
  placePick:
    'We need to verify your identity before you start playing to ensure your eligibility. This process only takes about a minute.',
};

const FOR_PURCHASE =
  'In order to process your purchase we need to verify your identity. The process takes about a minute.';

/** Explains why a redemption, a pick or a purchase needs a verification, and starts it. */
export function VerifyIdentityHomeScreen({ route }: ScreenProps<'VerifyIdentityHomeScreen'>) {
  const { type } = route.params;
  const start = useOneAtATime(async () => {
    if (type === 'withdrawal') RootNavigation.navigate('VerifyIdentityStatusScreen');
    else await ProfileVerificationUtils.handlePersonalDetailsVerification();
  });

  return (
    <IdentityPage
      testID="VerifyIdentityHomeScreen"
      header="Verify Identity"
      animation="phone"
      title="Verify Your Identity"
      description={descriptions[type] ?? FOR_PURCHASE}
      buttonTitle="Let's start"
      onSubmit={start}
    />
  );
}

/*
 * Explains why verification is needed, offers a button that starts it, and lists the ways to get
 * cash above the sweepstakes rules. The button's handler reads the identity status from the store
 * and either shows the pending screen or starts the verification of personal details. Header only
 * draws the introduction and gets that handler as a prop.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { IdentityVerificationMode } from '@/common/codes/verificationModes';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { ProfileVerificationUtils } from '@/screens/account_access/shared/ProfileVerificationUtils';
import { AppUtils } from '@/store/AppUtils';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { Button } from '@/ui/controls/Button';
import { useOneAtATime } from '@/ui/hooks/useOneAtATime';
import { ImageIcons } from '@/ui/icons/ImageIcons';
import { LinkifiedText } from '@/ui/text/LinkifiedText';
import { MarkdownUtils } from '@/ui/text/MarkdownUtils';
import { Text } from '@/ui/text/Text';

import { PageWithRules } from './PageWithRules';
import { WaysToGetQuarnCash } from './WaysToGetQuarnCash';

/**
 * The text has one `<link>` span, matching the single handler that Header passes with it. Keep the
 * two in step when adding a link.
 */
const DESCRIPTION =
  'Complete your Quarn account verification to become eligible to play for prizes. Quarn Cash can always be obtained for free and can be used to participate in our promotional games for the chance to win real money prizes. We need to verify your identity prior to your entry to confirm your eligibility. See our <link>Sweepstakes Rules</link> for full details and eligibility conditions.';

/** The cash page of a user whose personal details are not verified. */
export function UnverifiedState() {
  const identity = useSelector(SportsBookSelectors.getIdentityVerificationStatus);
  const verify = useOneAtATime(async () => {
    // While an identity check is pending, the user is sent to the screen for that state and no new
    // verification is started.
    if (ProfileVerificationUtils.checkIsIdentityVerificationPending(identity)) {
      const verificationMode = IdentityVerificationMode.CONST_3_PERSONAL_DETAILS;
      RootNavigation.navigate('VerifyIdentityPendingScreen', { verificationMode });
    } else {
      // Awaited so that the callback's promise stays open until the verification settles. Without
      // it, the callback would count as done at once, and a failure would not reach
      // `useOneAtATime`.
      await ProfileVerificationUtils.handlePersonalDetailsVerification();
    }
  });

  return (
    <PageWithRules>
      <Header onPress={verify} />
      <WaysToGetQuarnCash />
    </PageWithRules>
  );
}

/**
 * JSX drops line breaks next to an element, so the spaces around the highlighted amount are
 * written inside its string. `<bag>` is a token that is replaced with the icon.
 */
const Header = ({ onPress }: { readonly onPress: () => void }) => (
  <View style={styles.header}>
    <Text accessibilityRole="header" size={22} weight="bold" style={styles.headline}>
      Complete Account Verification And Claim Up to
      <Text size="inherit" weight="inherit" color="tertiary">
        {' 500 FREE Quarn Cash '}
      </Text>
      {MarkdownUtils.toTextWithIcons('<bag> now', { '<bag>': <ImageIcons.quarnCashBagIcon width={25} height={25} /> })}
    </Text>
    <LinkifiedText text={DESCRIPTION} handlers={[AppUtils.openSweepstakesRules]} style={styles.description} />
    <Button label="Verify My Account" color="tertiary" onPress={onPress} />
  </View>
);

/**
 * The headline's line height of 30 leaves room for the 25-high bag icon within the line.
 */
const styles = StyleSheet.create({
  header: { gap: 15, padding: 15 },
  headline: { lineHeight: 30 },
  description: { marginBottom: 5, lineHeight: 20 },
});

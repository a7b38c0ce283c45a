import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppUtils } from '@/store/AppUtils';
import { LinkifiedText } from '@/ui/text/LinkifiedText';

import { CheckBox } from './CheckBox';

const TEXT =
  'I accept the <link>Terms of Use </link>, <link>Privacy Policy</link> and <link>Sweepstakes Rules</link> of Quarn Inc.';

export const TermsCheckBox = (props: Omit<ComponentProps<typeof CheckBox>, 'name' | 'children'>) => (
  <View style={styles.spaced}>
    <CheckBox {...props} name={TEXT.replace(/<.*?>/g, '')}>
      <LinkifiedText
        text={TEXT}
        linkColor="goldGradient"
        handlers={[AppUtils.openTermsOfUse, AppUtils.openPrivacyPolicy, AppUtils.openSweepstakesRules]}
        style={styles.text}
      />
    </CheckBox>
  </View>
);

const styles = StyleSheet.create({ spaced: { marginVertical: 10 }, text: { lineHeight: 20 } });

import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import { AppsflyerAttribution } from '@/server/analytics/AppsflyerAttribution';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { CopyButton } from '@/ui/controls/CopyButton';
import { LabelSeparator } from '@/ui/layout/LabelSeparator';
import { Text } from '@/ui/text/Text';

const { colors } = AppTheme;

/** The referral code and the invite link. The link's row stays empty if no link can be made. */
export function InviteActions() {
  const code = useSelector(SportsBookSelectors.getBonusCode);
  const [link, setLink] = useState('');

  useEffect(() => {
    void AppsflyerAttribution.generateInviteLink().then((generated) => setLink(generated ?? ''));
  }, []);

  return (
    <>
      <LabelSeparator label="Invite Friends" containerStyle={styles.heading} />
      <LinearGradient
        colors={[colors.gameCardBackground, colors.gameCardFooter]}
        end={{ x: 1, y: 1 }}
        style={styles.band}
      >
        <InviteSingleAction title="My Referral Code" label={code} />
        <ActionsSeparator />
        <InviteSingleAction title="My Referral Link" label={link} />
      </LinearGradient>
    </>
  );
}

const InviteSingleAction = ({ title, label }: { readonly title: string; readonly label: string }) => (
  <View testID={title} style={[styles.row, styles.action]}>
    <View style={styles.texts}>
      <Text size={13} color="secondaryParagraph">
        {title}
      </Text>
      <Text size={16} weight="bold" numberOfLines={1} adjustsFontSizeToFit style={styles.value}>
        {label}
      </Text>
    </View>
    <CopyButton value={label} />
  </View>
);

const ActionsSeparator = () => (
  <View style={styles.row}>
    <View style={styles.line} />
    <Text size={12} color="secondaryParagraph">
      OR
    </Text>
    <View style={styles.line} />
  </View>
);

const styles = StyleSheet.create({
  heading: { paddingHorizontal: 15 },
  band: { paddingHorizontal: 15, paddingVertical: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  action: { height: 62 },
  texts: { flex: 1, gap: 5 },
  value: { minHeight: 20 },
  line: { flex: 1, height: 1, backgroundColor: colors.whiteOpacity(0.2) },
});

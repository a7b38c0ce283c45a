import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { IconGlow } from '@/ui/icons/IconGlow';
import type { IconName } from '@/ui/icons/IconName';
import { Spacing } from '@/ui/layout/Spacing';
import { RegularHeader } from '@/ui/screen/RegularHeader';
import { Screen } from '@/ui/screen/Screen';
import { Disclaimer } from '@/ui/status/Disclaimer';
import { LinkifiedText } from '@/ui/text/LinkifiedText';
import { Text } from '@/ui/text/Text';

const faintWhite = AppTheme.colors.whiteOpacity(0.1);

/** The day of an ISO date, or any other text unchanged. Parsing it would shift a UTC midnight to the day before. */
const dayOf = (date: string) => /^\d{4}-\d\d-\d\d/.exec(date)?.[0] ?? date;

/** The details that the server holds for a verified user. Only support can change them. */
export function PersonalDetailsScreen() {
  const details = useSelector(SportsBookSelectors.getProfilePersonalDetails);
  return (
    <>
      <RegularHeader title="View Account Details" />
      <Screen testID="PersonalDetailsScreen" preset="scroll" withTopShadow applyBottomInset style={styles.content}>
        <DetailRow iconName="user-outline" label="First Name" value={details.first_name} />
        <DetailRow label="Last Name" value={details.last_name} />
        <Separator />
        <DetailRow iconName="calendar" label="Date Of Birth" value={dayOf(details.date_of_birth)} />
        <Separator />
        <DetailRow iconName="map" label="Country" value={details.country_state} />
        <DetailRow label="City" value={details.city} />
        <Separator />
        <DetailRow iconName="pin" label="Address" value={details.address_1} />
        <DetailRow label="Additional Address" value={details.address_2 || '-'} />
        <DetailRow label="ZIP Code" value={details.zip_code} />
        <Spacing top={10} bottom={15}>
          <Disclaimer
            backgroundColor={faintWhite}
            disclaimer={
              <LinkifiedText
                text="The account details cannot be changed. If any of your details are incorrect, please <link>Contact Us</link>"
                size="inherit"
                color="inherit"
                linkColor="goldGradientLight"
                handlers={[() => RootNavigation.navigate('ContactUsScreen')]}
              />
            }
          />
        </Spacing>
      </Screen>
    </>
  );
}

interface DetailRowProps {
  readonly label: string;
  readonly value: string;
  readonly iconName?: IconName;
}

const DetailRow = ({ label, value, iconName }: DetailRowProps) => (
  <View accessible aria-label={`${label}: ${value}`} style={styles.row}>
    <View style={styles.icon}>
      {!!iconName && <IconGlow iconName={iconName} size={15} glowColor="white" isGlowVisible />}
    </View>
    <View style={styles.texts}>
      <Text weight="bold" style={styles.value}>
        {value}
      </Text>
      <Text size={12} color="secondaryParagraph">
        {label}
      </Text>
    </View>
  </View>
);

const Separator = () => <View style={styles.separator} />;

const styles = StyleSheet.create({
  content: { paddingTop: 15, paddingHorizontal: 15 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 8 },
  icon: { width: 30, height: 30, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, gap: 2 },
  // An empty value keeps its line.
  value: { minHeight: 18, lineHeight: 18 },
  separator: { height: 1, marginVertical: 5, backgroundColor: faintWhite },
});

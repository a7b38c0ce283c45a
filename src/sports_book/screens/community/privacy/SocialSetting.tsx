import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import type { SocialUser } from '@/model/social/users';
import { SocialFeedAPI } from '@/server/social/SocialFeedAPI';
import { SocialSelectors } from '@/store/selectors/SocialSelectors';
import { useNewestState } from '@/ui/hooks/useNewestState';
import { RegularHeader } from '@/ui/screen/RegularHeader';
import { Screen } from '@/ui/screen/Screen';
import { RegularLoadingContainer } from '@/ui/status/RegularLoadingContainer';
import { Text } from '@/ui/text/Text';

import { type RadioOption, RadioSelect } from './RadioSelect';

interface Props<Field extends keyof SocialUser> {
  readonly title: string;
  readonly heading: string;
  readonly explanation: string;
  readonly field: Field;
  readonly options: readonly RadioOption<SocialUser[Field]>[];
  readonly send: (value: SocialUser[Field]) => void;
}

/**
 * A screen that changes one field of the own social profile. The selection follows the stored profile until the user
 * changes it, and then stays even if the update fails.
 */
export function SocialSetting<Field extends keyof SocialUser>({ field, options, send, ...texts }: Props<Field>) {
  const stored = useSelector(SocialSelectors.socialMyProfile);
  const { user_fkey, username } = useSelector(SocialSelectors.combinedAuthenticatedUserProfile);
  const [chosen, setChosen, getChosen] = useNewestState<SocialUser[Field] | undefined>(undefined);
  const selected = chosen ?? stored?.[field];

  function handleSelect(value: SocialUser[Field]) {
    if (value === (getChosen() ?? stored?.[field])) return;
    setChosen(value);
    send(value);
  }

  return (
    <>
      <RegularHeader title={texts.title} />
      <Screen style={styles.content}>
        <RegularLoadingContainer
          isRequestBackground={!!stored}
          onRequest={() => SocialFeedAPI.safeBackgroundGetUserProfile(user_fkey, username)}
        >
          <Text accessibilityRole="header" size={24} weight="bold">
            {texts.heading}
          </Text>
          <Text size={16} style={styles.explanation}>
            {texts.explanation}
          </Text>
          <RadioSelect data={options} selectedItem={selected} onSelect={handleSelect} />
        </RegularLoadingContainer>
      </Screen>
    </>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 15, paddingTop: 20 },
  explanation: { marginTop: 10, marginBottom: 15, lineHeight: 22 },
});

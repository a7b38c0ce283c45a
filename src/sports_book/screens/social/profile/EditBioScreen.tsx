import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { SocialFeedAPI } from '@/server/social/SocialFeedAPI';
import { SocialSelectors } from '@/store/selectors/SocialSelectors';
import { Button } from '@/ui/controls/Button';
import { FormValidationUtils } from '@/ui/form/FormValidationUtils';
import { LegacyInput } from '@/ui/form/legacy/LegacyInput';
import { useValidatedInputState } from '@/ui/form/useValidatedInputState';
import { useOneAtATime } from '@/ui/hooks/useOneAtATime';
import { RegularHeader } from '@/ui/screen/RegularHeader';
import { Screen } from '@/ui/screen/Screen';

export function EditBioScreen() {
  const navigation = useNavigation();
  const storedBio = useSelector(SocialSelectors.socialMyProfile)?.bio ?? '';
  const [bio, setBio, validateBio] = useValidatedInputState(storedBio, FormValidationUtils.validateProfileBio);

  const save = useOneAtATime(async () => {
    const { isValid, value } = validateBio();
    if (!isValid) return;
    const { error } = await SocialFeedAPI.safeBlockingUpdateProfileBio(value);
    // Android's back button may have closed the screen during the request.
    if (!error && navigation.isFocused()) navigation.goBack();
  });

  return (
    <>
      <RegularHeader title="Edit Bio" />
      <Screen keyboardSafe keyboardOffset="big" withTopShadow style={styles.screen}>
        <LegacyInput.TextArea
          autoFocus
          placeholder="Enter your bio"
          maxLength={160}
          validationState={bio}
          onChangeText={setBio}
          onBlur={validateBio}
        />
        <Button preset="stickBottom" label="Save" onPress={save} />
      </Screen>
    </>
  );
}

const styles = StyleSheet.create({ screen: { paddingTop: 20 } });

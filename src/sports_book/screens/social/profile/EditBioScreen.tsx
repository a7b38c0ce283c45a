import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { backFromHere } from '@/common/navigation/backFromHere';
import { SocialFeedAPI } from '@/server/social/SocialFeedAPI';
import { SocialSelectors } from '@/store/selectors/SocialSelectors';
import { Button } from '@/ui/controls/Button';
import { type FormHandle, FormScrollView } from '@/ui/form/FormScrollView';
import { FormValidationUtils } from '@/ui/form/FormValidationUtils';
import { LegacyInput } from '@/ui/form/legacy/LegacyInput';
import { useValidatedInputState } from '@/ui/form/useValidatedInputState';
import { useOneAtATime } from '@/ui/hooks/useOneAtATime';
import { RegularHeader } from '@/ui/screen/RegularHeader';
import { Screen } from '@/ui/screen/Screen';

export function EditBioScreen() {
  const storedBio = useSelector(SocialSelectors.socialMyProfile)?.bio ?? '';
  const [bio, setBio, validateBio] = useValidatedInputState(storedBio, FormValidationUtils.validateProfileBio);

  const form = useRef<FormHandle>(null);

  const save = useOneAtATime(async () => {
    const { isValid, value } = validateBio();
    if (!isValid) return form.current?.showErrors();
    const goBack = backFromHere();
    const { error } = await SocialFeedAPI.safeBlockingUpdateProfileBio(value);
    if (!error) goBack();
  });

  return (
    <>
      <RegularHeader title="Edit Bio" />
      <Screen keyboardSafe keyboardOffset="big" withTopShadow style={styles.screen}>
        {/* The screen itself makes room for the keyboard. */}
        <FormScrollView form={form} enabled={false}>
          <LegacyInput.TextArea
            autoFocus
            placeholder="Enter your bio"
            maxLength={160}
            validationState={bio}
            onChangeText={setBio}
            onBlur={validateBio}
          />
        </FormScrollView>
        <Button preset="stickBottom" label="Save" onPress={save} />
      </Screen>
    </>
  );
}

const styles = StyleSheet.create({ screen: { paddingTop: 20 } });

import { useState } from 'react';
import { Modal, StyleSheet, View } from 'react-native';

import { SwitchToggle } from '@/screens/settings/dev_tools/SwitchToggle';
import { AppProfileUtils } from '@/server/api/AppProfileUtils';
import { prodProfile } from '@/server/api/profiles/AppProfile';
import { AppUtils } from '@/store/AppUtils';
import { Button } from '@/ui/controls/Button';
import { FormValidationUtils } from '@/ui/form/FormValidationUtils';
import { LegacyInput } from '@/ui/form/legacy/LegacyInput';
import type { LegacyRegularTextProps } from '@/ui/form/legacy/LegacyRegularText';
import { useValidatedInputState } from '@/ui/form/useValidatedInputState';
import { areAllValid } from '@/ui/form/ValidationState';
import { HeaderButton } from '@/ui/screen/HeaderButton';
import { Screen } from '@/ui/screen/Screen';
import { Text } from '@/ui/text/Text';

const { validateUsername, validateBaseURL, validateNetworkDelay } = FormValidationUtils;

const CODE_LENGTH = 10;
const CREDENTIALS_LABEL = 'Should Core use prod credentials';
const URL_KEYBOARD = { keyboardType: 'url', autoCapitalize: 'none' } as const;

interface Props {
  readonly isVisible: boolean;
  readonly onClose: () => void;
  /** Called with the code of the profile, which is already stored. */
  readonly onSave: (appProfileCode: string) => void;
}

/** The form for a new server profile. It starts with the values of the production profile. */
export function AddAppProfileModal({ isVisible, onClose, onSave }: Props) {
  const prod = prodProfile();
  const initialDelay = String(prod.inject_network_delay_in_millis);
  const [name, setName, checkName] = useValidatedInputState('', validateUsername);
  const [coreUrl, setCoreUrl, checkCoreUrl] = useValidatedInputState(prod.base_url, validateBaseURL);
  const [socialUrl, setSocialUrl, checkSocialUrl] = useValidatedInputState(
    prod.social_server_base_url,
    validateBaseURL,
  );
  const [delay, setDelay, checkDelay] = useValidatedInputState(initialDelay, validateNetworkDelay);
  const [usesProdCredentials, setUsesProdCredentials] = useState(true);

  const reset = () => {
    setName('');
    setCoreUrl(prod.base_url);
    setSocialUrl(prod.social_server_base_url);
    setDelay(initialDelay);
    setUsesProdCredentials(true);
  };
  const close = () => {
    onClose();
    reset();
  };
  const save = () => {
    const checked = { name: checkName(), core: checkCoreUrl(), social: checkSocialUrl(), delay: checkDelay() };
    if (!areAllValid(Object.values(checked))) return;
    const { appProfileCode } = AppProfileUtils.addNewAppProfile(usesProdCredentials, {
      appProfileCode: AppUtils.randomString(CODE_LENGTH),
      visualName: checked.name.value,
      base_url: checked.core.value,
      social_server_base_url: checked.social.value,
      inject_network_delay_in_millis: Number(checked.delay.value) * 1000,
    });
    onSave(appProfileCode);
    reset();
  };

  return (
    <Modal visible={isVisible} animationType="slide" presentationStyle="pageSheet" onRequestClose={close}>
      {/* The sheet starts below the status bar on iOS, and fills the screen on Android. */}
      <Screen preset="scroll" keyboardSafe applyBottomInset applyTopInset={AppUtils.isPlatformAndroid}>
        <View style={styles.form}>
          <HeaderButton iconName="cross" variant="flat" onPress={close} />
          <Field label="Visual Name" validationState={name} onChangeText={setName} onBlur={checkName} />
          <Field
            {...URL_KEYBOARD}
            label="Base Core URL (should end with /)"
            validationState={coreUrl}
            onChangeText={setCoreUrl}
            onBlur={checkCoreUrl}
          />
          <Field
            {...URL_KEYBOARD}
            label="Base Social URL (should end with /)"
            validationState={socialUrl}
            onChangeText={setSocialUrl}
            onBlur={checkSocialUrl}
          />
          <Field
            label="Network delay for all requests (In Seconds)"
            keyboardType="number-pad"
            validationState={delay}
            onChangeText={setDelay}
            onBlur={checkDelay}
          />
          <View style={styles.row}>
            <Text weight="bold" style={styles.rowLabel}>
              {CREDENTIALS_LABEL}
            </Text>
            <SwitchToggle
              testID="AddAppProfileModal.SwitchToggle"
              label={CREDENTIALS_LABEL}
              isActive={usesProdCredentials}
              onPress={() => setUsesProdCredentials(!usesProdCredentials)}
            />
          </View>
          <Button testID="AddAppProfileModal.BaseRegularButton" label="Save" onPress={save} />
        </View>
      </Screen>
    </Modal>
  );
}

/** The message is written out because the field's own tooltip would open behind the native modal. */
const Field = ({ label, ...props }: LegacyRegularTextProps & { readonly label: string }) => (
  <View style={styles.field}>
    <Text weight="bold">{label}</Text>
    <LegacyInput.RegularText {...props} placeholder={label} autoCorrect={false} />
    <Text size={12} color="primary" aria-live="polite" style={styles.message}>
      {props.validationState.validationError}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  form: { gap: 10, padding: 15 },
  field: { gap: 5 },
  // Reserved, so that a message that appears on blur does not move the button under the finger.
  message: { minHeight: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 10 },
  rowLabel: { flex: 1 },
});

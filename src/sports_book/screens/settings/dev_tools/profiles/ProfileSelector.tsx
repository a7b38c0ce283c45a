import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { AppConfig } from '@/common/config/AppConfig';
import { DevConstants } from '@/common/config/DevConstants';
import { AppProfileUtils } from '@/server/api/AppProfileUtils';
import { PublicCoreApi } from '@/server/api/PublicCoreApi';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { Button } from '@/ui/controls/Button';
import { LegacyInput } from '@/ui/form/legacy/LegacyInput';
import { untouched } from '@/ui/form/ValidationState';
import { WarningSubtitle } from '@/ui/status/WarningSubtitle';
import { Text } from '@/ui/text/Text';

import { AddAppProfileModal } from './AddAppProfileModal';

const RESTART_NOTE =
  'IMPORTANT NOTE: AFTER PROFILE SELECT MAKE SURE TO AUTHENTICATE AND RESTART THE APP. ' +
  'WITHOUT THAT – THE DATA MAY BE CORRUPTED + APP MAY BEHAVE NOT AS EXPECTED.';

/** Why the profile cannot be changed now, if it cannot. */
function refusalOf(isAuthenticated: boolean) {
  if (!DevConstants.enableProfileSelect) {
    return (
      `APP IS RAN WITH A DEFAULT APP PROFILE: ${AppConfig.defaultServerCode}. ` +
      'Profile select is not available. Re-run without passing a default server.'
    );
  }
  return isAuthenticated ? 'PROFILE CHANGE IS ALLOWED ONLY FOR NON-AUTHENTICATED USERS.' : undefined;
}

const readOptions = () =>
  AppProfileUtils.getAllAppProfiles().map(({ appProfileCode, visualName }) => ({
    value: appProfileCode,
    label: visualName,
  }));

interface Props {
  readonly testID: string;
}

/** Chooses the servers that the app talks to. */
export function ProfileSelector({ testID }: Props) {
  const refusal = refusalOf(useSelector(AppSelectors.isAuthenticated));
  return (
    <View testID={testID} style={styles.panel}>
      {refusal ? <WarningSubtitle subtitle={refusal} color="white" /> : <ProfileChoice testID={testID} />}
    </View>
  );
}

function ProfileChoice({ testID }: Props) {
  const [options, setOptions] = useState(readOptions);
  const [code, setCode] = useState(AppProfileUtils.coreServerProfileCode);
  const [isAdding, setAdding] = useState(false);

  const choose = (chosen: string) => {
    AppProfileUtils.selectCurrentAppProfile(chosen);
    setCode(chosen);
    // The reply installs the endpoints and the location settings of the new server.
    void PublicCoreApi.safeBackgroundPingRequest();
  };
  const chooseAdded = (added: string) => {
    setOptions(readOptions());
    choose(added);
    setAdding(false);
  };

  return (
    <>
      <LegacyInput.Select
        testID={`${testID}.Select`}
        placeholder="Select App Profile"
        data={options}
        validationState={untouched(code)}
        onSelect={(chosen) => () => choose(chosen)}
      />
      <Button testID="ProfileSelector.button" label="Add New Profile" onPress={() => setAdding(true)} />
      <Text size={18} weight="bold" color="primary">
        {RESTART_NOTE}
      </Text>
      <AddAppProfileModal isVisible={isAdding} onClose={() => setAdding(false)} onSave={chooseAdded} />
    </>
  );
}

const styles = StyleSheet.create({ panel: { gap: 15, paddingTop: 20, paddingHorizontal: 15 } });

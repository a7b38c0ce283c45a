/*
 * Lists build, server and connection facts as label and value rows. The sources are plain objects
 * and not store state, so a timer reads them again every half second and a change of endpoint or
 * health shows up without any event. The device ID row also carries a button that copies the ID.
 */
import { TouchableOpacity } from 'react-native';

import { AppConfig } from '@/common/config/AppConfig';
import { Constants } from '@/common/config/Constants';
import { PersistentStorage } from '@/common/storage/PersistentStorage';
import { Title } from '@/screens/settings/dev_tools/Title';
import { AppProfileUtils } from '@/server/api/AppProfileUtils';
import { CoreApiUrlManager } from '@/server/api/CoreApiUrlManager';
import { TorvelBackend } from '@/server/live/TorvelBackend';
import { TorvelHealthMonitor } from '@/server/live/TorvelHealthMonitor';
import { AppUtils } from '@/store/AppUtils';
import { copyWithSnackBar } from '@/ui/controls/copyWithSnackBar';
import { usePolledValue } from '@/ui/hooks/usePolledValue';
import { Icon } from '@/ui/icons/Icon';

import { Row } from './Row';

const READ_PERIOD_MILLIS = 500;
/**
 * Serves both as the key in the rows and as the test for the copy button, so renaming the label
 * cannot separate the two.
 */
const DEVICE_ID = 'Device ID';

/**
 * Shared by the row and the copy button, so the copied text has the same form as the shown one,
 * platform prefix included.
 */
const deviceId = () => `${AppUtils.isPlatformAndroid ? 'android' : 'ios'}.${PersistentStorage.cachedDeviceId}`;

/**
 * Key order is display order, and each label doubles as the React key, so labels must stay unique.
 * An empty endpoint is spelled out as "Empty" to keep the row from looking broken.
 */
const readRows = () => ({
  Environment: AppConfig.env,
  'Build Mode': 'Release',
  'App Version': AppConfig.marketingVersion,
  'Capability Number': AppConfig.capabilityNumber,
  'Core Base Public URL': CoreApiUrlManager.nextPublicEndpoint,
  'Core Base Private URL': CoreApiUrlManager.nextPrivateEndpoint,
  'Core Base Torvel Sync URL': CoreApiUrlManager.nextTorvelPublicEndpoint,
  'Social Base URL': AppProfileUtils.socialServerBaseUrl,
  'Torvel Async Endpoint': TorvelBackend.currentTorvelEndpoint || 'Empty',
  'Is Torvel using GZIP ?': TorvelBackend.isGzipEnabled ? 'Yes' : 'No',
  'Torvel Health State': TorvelHealthMonitor.getHealthStateName(),
  'Injected Delay To All Servers': AppProfileUtils.injectedDelayToAllServers,
  'Profile Name': AppProfileUtils.coreServerVisualName,
  [DEVICE_ID]: deviceId(),
});

/** The build, the servers in use and the live connection. */
export function General() {
  const rows = usePolledValue(readRows, READ_PERIOD_MILLIS);
  return (
    <>
      <Title title="General:" />
      {Object.entries(rows).map(([label, value]) => (
        <Row key={label} label={label} value={value} accessory={label === DEVICE_ID && <CopyDeviceId />} />
      ))}
    </>
  );
}

/**
 * Builds the ID at the moment of the press instead of taking it from the last poll.
 */
const CopyDeviceId = () => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel="Copy Device ID"
    hitSlop={Constants.hitSlops.medium}
    onPress={() => copyWithSnackBar(deviceId(), 'Copied Device ID')}
  >
    <Icon iconName="copy" size={16} />
  </TouchableOpacity>
);

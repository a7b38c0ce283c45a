import { logFailure } from '@/common/async/logFailure';
import { resultWithin } from '@/common/async/resultWithin';
import { CommonLocationManager } from '@/common/CommonLocationManager';
import { AppConfig } from '@/common/config/AppConfig';
import { DevConstants } from '@/common/config/DevConstants';
import { geolocation, type Position } from '@/common/device/geolocation';
import { QuarnException } from '@/common/errors/QuarnException';
import { listOf, record } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';
import { HttpClient } from '@/server/api/http/HttpClient';
import { ServerSettings } from '@/server/api/profiles/ServerSettings';

import { answeredCheck, failedCheck, NO_POSITION_MESSAGE } from './checkRecords';

const POSITION_TIMEOUT_MILLIS = 10000;
const STATE_LEVEL = 'administrative_area_level_1';
/** The IP service also returns its errors as text in a successful response. */
const REGION_CODE = /^[A-Z\d]{1,3}$/;

const addressComponent = record({ short_name: Check.assertOptionalString, types: listOf(Check.assertOptionalString) });
const geocodingReply = record({
  status: Check.assertNonEmptyString,
  results: listOf(record({ address_components: listOf(addressComponent) })),
});

async function regionOfIpAddress() {
  const { data } = await HttpClient.send(ServerSettings.url('APP_IP_API_URL'), {
    method: 'GET',
    url: 'region_code/',
    params: { key: AppConfig.ipApiKey },
    responseType: 'text',
  });
  return String(data).trim();
}

async function regionOfPosition({ latitude, longitude }: Position) {
  const { data } = await HttpClient.send(ServerSettings.url('APP_GOOGLE_DECODING_URL'), {
    method: 'GET',
    url: 'json',
    params: {
      key: AppConfig.googleDecodingKey,
      latlng: `${latitude},${longitude}`,
      language: 'en',
      result_type: STATE_LEVEL,
    },
  });
  const { status, results } = geocodingReply(data, 'geocoding');
  const components = status === 'OK' ? results.flatMap((result) => result.address_components) : [];
  return components.findLast(({ types }) => types.includes(STATE_LEVEL))?.short_name ?? '';
}

/** The location checks used when the vendor is "internal". One that finds no region throws and keeps the mode. */
export const LegacyLocationManager = {
  async verifyLocationByIp() {
    try {
      const region = DevConstants.enforceLegacyIPDetectedState || (await regionOfIpAddress());
      if (!REGION_CODE.test(region)) throw new Error('no region code in the reply');
      CommonLocationManager.setModeByRegionCode(region);
      CommonLocationManager.setIpCheckResult(answeredCheck(region));
      return region;
    } catch (failure) {
      CommonLocationManager.setIpCheckResult(failedCheck(failure));
      throw new QuarnException(QuarnException.ERROR_9998__VALIDATE_IP_ADDRESS_FAILURE, 'IP address check failed');
    }
  },

  async verifyLocationByPhysicalLocation() {
    if ((await logFailure('requestPermission', geolocation.requestPermission)) !== 'GRANTED_FOREGROUND') {
      throw new QuarnException(QuarnException.ERROR_9997__PERMISSION_PHYSICAL_LOCATION_FAILURE, NO_POSITION_MESSAGE);
    }
    const position = await resultWithin(POSITION_TIMEOUT_MILLIS, geolocation.getPosition()).catch(() => undefined);
    if (!position) {
      throw new QuarnException(QuarnException.ERROR_9996__COORDINATES_PHYSICAL_LOCATION_FAILURE, NO_POSITION_MESSAGE);
    }
    const found = DevConstants.enforceLegacyGeoDetectedState || (await regionOfPosition(position).catch(() => ''));
    const region = found === 'error' ? '' : found;
    CommonLocationManager.setGeocodeCheckResult(answeredCheck(region));
    if (!region) {
      throw new QuarnException(
        QuarnException.ERROR_9995__GOOGLE_API_GEOCODE_PHYSICAL_LOCATION_FAILURE,
        'Unable to get your physical location.',
      );
    }
    CommonLocationManager.setModeByRegionCode(region);
  },
};

import { createHash } from 'node:crypto';

import { AppUIModesManager } from '@/common/AppUIModesManager';
import { CommonLocationManager } from '@/common/CommonLocationManager';
import { DevConstants } from '@/common/config/DevConstants';
import { geolocation } from '@/common/device/geolocation';
import { simulatedLocation } from '@/common/device/simulatedLocation.web';
import { MixPanelGeneral } from '@/server/analytics/MixPanelGeneral';
import { PublicCoreApi } from '@/server/api/PublicCoreApi';
import { AppStore } from '@/store/AppStore';
import { connectApp, finish } from '@test/connectApp';
import { type NetworkCall, replaceNetwork } from '@test/replaceNetwork';

import { CoreLocationManager } from './CoreLocationManager';
import { LegacyLocationManager } from './LegacyLocationManager';
import type { LocalServer } from '../../../../local_server/LocalServer';

let server: LocalServer;
let calls: NetworkCall[];

beforeEach(async () => {
  jest.restoreAllMocks();
  jest.spyOn(DevConstants, 'enforceLegacyIPDetectedState', 'get').mockReturnValue('');
  jest.spyOn(DevConstants, 'enforceLegacyGeoDetectedState', 'get').mockReturnValue('');
  ({ server, calls } = await connectApp({ phone: null }));
  server.restrictions.push({ usa_state_code: 'UT', restriction_code: 15099, restriction_message: 'Something new.' });
  await PublicCoreApi.executeNonBlockingPingRequest();
  calls.length = 0;
  simulatedLocation.access = 'granted';
  CommonLocationManager.setModeByRegionCode('ID');
});

describe('the Radar check', () => {
  test.each([
    ['TX', 2, 'successGetRegionCode'],
    ['ID', 2, 'successGetRegionCode'],
    ['UT', 2, 'successGetRegionCode'],
    ['', 2, 'unableToParseRegionCode'],
  ])('in "%s" returns status %d, and both location fields of the header report it', async (state, status, meta) => {
    server.location.state = state;
    expect((await CoreLocationManager.init(false)).status).toBe(status);
    expect(CommonLocationManager.debugSourceInfo).toBe(
      `origin=ipApi|regionCode=${state}|meta=${meta}|origin=googleApi|regionCode=${state}|meta=${meta}`,
    );
  });

  test('a state where the app is unavailable returns debug info for support', async () => {
    server.location.state = 'WA';
    const digest = createHash('sha256').update('unknown_device_id').digest('hex');
    expect(await CoreLocationManager.init(true)).toEqual({
      status: 0,
      debugInfo: `1.0.0/WA/i/${digest.slice(0, 5)}/ce_id/0/1/1/1/1`,
    });
  });

  test.each([
    ['DENIED', 1],
    ['NOT_DETERMINED', 3],
  ] as const)('permission %s returns status %d without a request', async (permission, status) => {
    jest.spyOn(geolocation, 'getPermission').mockResolvedValue(permission);
    expect(await CoreLocationManager.init(true)).toEqual({ status, debugInfo: '' });
    expect(calls).toEqual([]);
  });

  test.each([
    ['silent', 'timeout'],
    ['failing', 'error'],
  ])('a %s service throws, is tracked as "%s", and changes no mode', async (access, counted) => {
    const track = jest.spyOn(MixPanelGeneral, 'trackLocationCheckStatus');
    simulatedLocation.access = access;
    await expect(finish(CoreLocationManager.init(true))).rejects.toThrow();
    expect(track.mock.calls).toEqual([[counted]]);
    expect([calls, AppUIModesManager.isExcludedMode]).toEqual([[], true]);
    expect(AppStore.staticGetState().coreAppUI.isModalProgressIndicatorVisible).toBe(false);
  });
});

describe('the GPS check', () => {
  const state = (short_name: string) => ({ short_name, types: ['political', 'administrative_area_level_1'] });
  const geocodeAs = (body: object) => replaceNetwork(async () => ({ status: 200, body }));

  test('takes the last state that the reply names', async () => {
    const country = { short_name: 'US', types: ['country'] };
    geocodeAs({
      status: 'OK',
      results: [[state('TX')], [state('WA'), country]].map((it) => ({ address_components: it })),
    });
    await LegacyLocationManager.verifyLocationByPhysicalLocation();
    expect([CommonLocationManager.geocodeCheckResult.regionCode, AppUIModesManager.isDisabledMode]).toEqual([
      'WA',
      true,
    ]);
  });

  test.each([
    ['a denied permission', () => (simulatedLocation.access = 'denied'), 9997],
    [
      'a permission request that throws',
      () => jest.spyOn(geolocation, 'requestPermission').mockRejectedValue(new Error()),
      9997,
    ],
    ['no position', () => (simulatedLocation.access = 'failing'), 9996],
    ['no position in time', () => (simulatedLocation.access = 'silent'), 9996],
    ['no reply', () => server.faults.add({ kind: 'lostRequest' }), 9995],
    ['a bad status', () => geocodeAs({ status: 'DENIED', results: [{ address_components: [state('TX')] }] }), 9995],
  ])('%s fails and changes no mode', async (_, arrange, error_code) => {
    arrange();
    await expect(finish(LegacyLocationManager.verifyLocationByPhysicalLocation())).rejects.toMatchObject({
      error_code,
    });
    expect([CommonLocationManager.lastSetRegionCode, AppUIModesManager.isExcludedMode]).toEqual(['ID', true]);
  });
});

import type { LocationCheck } from '@/common/CommonLocationManager';

export const NO_POSITION_MESSAGE =
  'Unable to get your physical location.\n\nPlease, go to settings and grant the permission.';

export const answeredCheck = (regionCode: string): LocationCheck => ({
  isPassed: true,
  regionCode,
  meta: regionCode ? 'successGetRegionCode' : 'unableToParseRegionCode',
});

export const failedCheck = (failure: unknown): LocationCheck => ({
  isPassed: true,
  regionCode: '',
  meta: `unknownRegionCode.${failure instanceof Error ? failure.message : failure}`,
});

import type { Data__QCM_USAStateRestriction } from '@/model/config/AdapterQCMPingResponse';

import { AppUIModesManager } from './AppUIModesManager';

export interface LocationCheck {
  /** Whether a check from this source has been recorded, regardless of its result. */
  readonly isPassed: boolean;
  readonly regionCode: string;
  readonly meta: string;
}

const NOT_CHECKED: LocationCheck = { isPassed: false, regionCode: '', meta: '' };

const describe = (origin: string, { regionCode, meta }: LocationCheck) =>
  `origin=${origin}|regionCode=${regionCode}|meta=${meta}`;

/** The device's detected region, which is sent to the server in every request header. */
export class CommonLocationManager {
  static lastSetRegionCode = '';
  static ipCheckResult = NOT_CHECKED;
  static geocodeCheckResult = NOT_CHECKED;
  private static vendor = 'radar';
  private static restrictions: readonly Data__QCM_USAStateRestriction[] = [];

  static get isRadarLocationVendor() {
    return this.vendor === 'radar';
  }

  static get isInternalLocationVendor() {
    return this.vendor === 'internal';
  }

  static get debugSourceInfo() {
    return `${describe('ipApi', this.ipCheckResult)}|${describe('googleApi', this.geocodeCheckResult)}`;
  }

  /** The first non-empty list is cached for the life of the process. */
  static setCachedLocalUSAStatesRestrictions(restrictions: readonly Data__QCM_USAStateRestriction[]) {
    if (this.restrictions.length === 0) this.restrictions = restrictions;
  }

  static setLocationVendor(vendor: string) {
    this.vendor = vendor;
  }

  /** A state that is not in the table is unrestricted. */
  static setModeByRegionCode(regionCode: string) {
    this.lastSetRegionCode = regionCode;
    const restriction = this.restrictions.find(({ usa_state_code }) => usa_state_code === regionCode);
    AppUIModesManager.setLocalAppUIMode(
      restriction?.restriction_code ?? null,
      restriction?.restriction_message ?? null,
    );
  }

  static setIpCheckResult(check: LocationCheck) {
    this.ipCheckResult = check;
  }

  static setGeocodeCheckResult(check: LocationCheck) {
    this.geocodeCheckResult = check;
  }
}

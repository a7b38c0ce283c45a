import type { Data__QCM_USAStateRestriction } from '@/model/config/AdapterQCMPingResponse';

import { AppUIModesManager } from './AppUIModesManager';

export interface LocationCheck {
  /** Whether a check of this source has been recorded, whatever it found. */
  readonly isPassed: boolean;
  readonly regionCode: string;
  readonly meta: string;
}

const NOT_CHECKED: LocationCheck = { isPassed: false, regionCode: '', meta: '' };

const describe = (origin: string, { regionCode, meta }: LocationCheck) =>
  `origin=${origin}|regionCode=${regionCode}|meta=${meta}`;

/** What is known of the device's region. Every request header tells it to the server. */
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

  /** The first list that names a state stays for the life of the process. */
  static setCachedLocalUSAStatesRestrictions(restrictions: readonly Data__QCM_USAStateRestriction[]) {
    if (this.restrictions.length === 0) this.restrictions = restrictions;
  }

  static setLocationVendor(vendor: string) {
    this.vendor = vendor;
  }

  /** Access is normal in a state that the table does not name. */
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

export enum LocationCheckStatus {
  CONST_0_NOT_AVAILABLE_HERE = 0,
  CONST_1_PERMISSION_DENIED = 1,
  /** Both before a check and after one that passed. */
  CONST_2_TO_RUN_OR_PASSED = 2,
  CONST_3_PERMISSION_UNDECIDED = 3,
}

export interface LocationState {
  readonly status: LocationCheckStatus;
  /** For the support, where the app is not available; else empty. */
  readonly debugInfo: string;
}

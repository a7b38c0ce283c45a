export enum LocationCheckStatus {
  CONST_0_NOT_AVAILABLE_HERE = 0,
  CONST_1_PERMISSION_DENIED = 1,
  /** Used both before a check has run and after it has passed. */
  CONST_2_TO_RUN_OR_PASSED = 2,
  CONST_3_PERMISSION_UNDECIDED = 3,
}

export interface LocationState {
  readonly status: LocationCheckStatus;
  /** Details for support when the app is not available in the region; otherwise empty. */
  readonly debugInfo: string;
}

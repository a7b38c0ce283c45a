/** Why the phone screens were opened. */
export enum PhoneVerificationMode {
  CONST_0_VERIFY_SIGNED_IN_USER = 0,
  CONST_1_REQUIRED_AFTER_SIGN_UP = 1,
  CONST_2_SIGN_IN = 2,
  CONST_2_5_SECOND_FACTOR = 2.5,
  CONST_3_REQUIRED_AFTER_SIGN_IN = 3,
}

/** The level of an identity check; sent to the server as `verification_mode`. */
export enum IdentityVerificationMode {
  /** Never sent to the server; means that either verified level is accepted. */
  CONST_0_ANY_LEVEL = 0,
  CONST_1_IDENTITY_DOCUMENT = 1,
  CONST_2_VIP = 2,
  CONST_3_PERSONAL_DETAILS = 3,
}

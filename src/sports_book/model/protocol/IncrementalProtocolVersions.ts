export class IncrementalProtocolVersions {
  /** The newest configuration accepted from a sports-book reply. It outlasts a sign-out. */
  static config_version = 0;
}

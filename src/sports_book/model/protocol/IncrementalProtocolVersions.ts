export class IncrementalProtocolVersions {
  /** The newest configuration version accepted from a sports-book reply. It is not reset on sign-out. */
  static config_version = 0;
}

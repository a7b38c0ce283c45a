/** The mode in which to request the fantasy snapshot; chosen by the server. */
export enum PollFantasyRequestMode {
  CONST_12301_DEFAULT = 12301,
  CONST_12302_EMPTY_RESPONSE = 12302,
}

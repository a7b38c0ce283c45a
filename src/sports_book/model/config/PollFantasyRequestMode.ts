/** The server says in which mode it wants the fantasy snapshot asked for. */
export enum PollFantasyRequestMode {
  CONST_12301_DEFAULT = 12301,
  CONST_12302_EMPTY_RESPONSE = 12302,
}

/** How much of the ticket is on screen. */
export enum TicketType {
  HIDDEN = -1,
  QUICK_PICK = 0,
  FULL_HEIGHT = 1,
  MINIMIZED = 2,
}

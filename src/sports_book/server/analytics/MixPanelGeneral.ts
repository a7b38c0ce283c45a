interface FantasyPollRecord {
  readonly callCounter: number;
  readonly responseTimeInMs: number;
  readonly responseSizeInBytes: number;
  readonly responseStatus: 'success' | number;
}

/** The app's analytics events. No service is connected yet, so they go nowhere. */
export const MixPanelGeneral = {
  trackFantasyPollRequest(_record: FantasyPollRecord) {},
};

import { AppStateManager } from '@/common/AppStateManager';
import { AppUtilsCore } from '@/common/AppUtilsCore';
import { Logger } from '@/common/Logger';
import type { PollFantasyRequestMode } from '@/model/config/PollFantasyRequestMode';
import { MixPanelGeneral } from '@/server/analytics/MixPanelGeneral';
import { PublicCoreApi } from '@/server/api/PublicCoreApi';

const TIMER_KEY = 'fantasyTempMonitor';

let callCounter = 0;
/** The first poll after launch is delayed by a random time, so that not all phones ask at once. */
let needsStartDelay = true;
/** From a change until the end of the next poll, further changes are ignored. */
let isChangeLocked = false;

async function measureSnapshot(mode: PollFantasyRequestMode) {
  const number = ++callCounter;
  const start = Date.now();
  const { response, error } = await PublicCoreApi.safeBackgroundGetFantasyFeedSnapshot(mode);
  const responseTimeInMs = Date.now() - start;
  MixPanelGeneral.trackFantasyPollRequest({
    callCounter: number,
    responseTimeInMs,
    responseSizeInBytes: response ? new TextEncoder().encode(JSON.stringify(response.data)).length : 0,
    responseStatus: error && !response ? error.errorCode : 'success',
  });
}

function startTimer(period: number, mode: PollFantasyRequestMode) {
  const interval = needsStartDelay ? AppUtilsCore.randomInt(0, period) : period;
  AppStateManager.initInterval(() => void poll(period, mode), interval, TIMER_KEY);
}

async function poll(period: number, mode: PollFantasyRequestMode) {
  const isFirst = needsStartDelay;
  needsStartDelay = false;
  if (isFirst) AppStateManager.clearSingleInterval(TIMER_KEY);
  try {
    await measureSnapshot(mode);
  } finally {
    if (isFirst) startTimer(period, mode);
    isChangeLocked = false;
  }
}

/** Polls the fantasy snapshot at the period set by the server, only to report its response time and size. */
export const FantasyTempMonitor = {
  /** A period of 0 or less ends the polling. */
  onChange(period: number, mode: PollFantasyRequestMode) {
    if (isChangeLocked) return;
    try {
      AppStateManager.clearSingleInterval(TIMER_KEY);
      if (period > 0) startTimer(period, mode);
      isChangeLocked = period > 0;
    } catch (error) {
      Logger.warnHandledAny('FantasyTemMonitor.onChange', error);
    }
  },
};

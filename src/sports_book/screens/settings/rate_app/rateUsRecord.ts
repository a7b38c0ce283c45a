import type { UserActionOnRateUsNag } from '@/common/codes/AppEnumerations';
import { PersistentStorage } from '@/common/storage/PersistentStorage';
import { ServerClock } from '@/common/time/ServerClock';
import { SportsBookBIF } from '@/server/api/SportsBookBIF';

const serverSeconds = () => Math.trunc(ServerClock.get_latest_known_server_utc_stamp_millis() / 1000);

/** A failed upload is not repeated: the stored record also travels with the next sign-in. */
const upload = () => void SportsBookBIF.background_rate_us_data(PersistentStorage.getRateUsNagData());

/** Stores what the user was asked and answered, and tells the server, which decides when to ask again. */
export const rateUsRecord = {
  addDisplay(reason: string) {
    PersistentStorage.onRateUsDisplayed(serverSeconds(), reason);
    upload();
  },

  addAnswer(answer: UserActionOnRateUsNag, reason: string) {
    PersistentStorage.onRateUsAction(serverSeconds(), answer, reason);
    upload();
  },
};

import { PublicCoreApi } from '@/server/api/PublicCoreApi';

import { LogUploaderPersistentStorage } from './LogUploaderPersistentStorage';

const REFLUSH_DELAY_MILLIS = 20000;

const queue = new LogUploaderPersistentStorage();
let isFlushing = false;
let reflushTimer: ReturnType<typeof setTimeout> | undefined;

/** A running flush also uploads the lines logged while it runs. */
async function flush() {
  if (isFlushing) return;
  clearTimeout(reflushTimer);
  isFlushing = true;
  try {
    for (;;) {
      const [lineCount, snippet] = queue.getNextSnippetForUpload();
      if (lineCount === 0) return;
      const { error } = await PublicCoreApi.safeBackgroundUploadMobileLog(snippet);
      if (error) break;
      queue.removeOldest(lineCount);
    }
    reflushTimer = setTimeout(flush, REFLUSH_DELAY_MILLIS);
  } finally {
    isFlushing = false;
  }
}

/** Uploads the log to the core server. A line stays on the device until the server has it. */
export const LogUploader = {
  init() {
    queue.init();
    return flush();
  },

  logg(line: string) {
    queue.append(line);
    void flush();
  },
};

import { platformName } from './platform';
import type * as native from './textMessage';

/** Places the banner in the status bar area, so that it does not cover the screen's title. */
const fit = { ios: 'top: 4px; padding: 8px 12px', android: 'top: 1px; padding: 1px 12px' };

const BANNER = `position: fixed; ${fit[platformName]}; left: 8px; right: 8px; z-index: 9999; border-radius: 12px;
  background: #f2f2f7; color: #111; font: 14px system-ui, sans-serif; pointer-events: none`;

/** Fetches the text at `url` and shows it like an SMS notification. Returns a function that hides it. */
export const showTextMessage: typeof native.showTextMessage = (url) => {
  const banner = Object.assign(document.createElement('div'), { role: 'status' });
  banner.style.cssText = BANNER;
  const reading = new AbortController();
  fetch(url, { signal: reading.signal })
    .then((reply) => (reply.ok ? reply.text() : ''))
    .then((text) => {
      if (!text || reading.signal.aborted) return;
      banner.textContent = `Messages: ${text}`;
      document.body.append(banner);
    })
    // Safe to ignore: the local server also prints the code in its terminal.
    .catch(() => {});
  return () => {
    reading.abort();
    banner.remove();
  };
};

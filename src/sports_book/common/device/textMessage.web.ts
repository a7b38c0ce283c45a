import { platformName } from './platform';
import type * as onThePhone from './textMessage';

/** It lies in the room of the status bar, clear of the screen's title. */
const fit = { ios: 'top: 4px; padding: 8px 12px', android: 'top: 1px; padding: 1px 12px' };

const BANNER = `position: fixed; ${fit[platformName]}; left: 8px; right: 8px; z-index: 9999; border-radius: 12px;
  background: #f2f2f7; color: #111; font: 14px system-ui, sans-serif; pointer-events: none`;

/** Shows the text at this address as a phone shows a message, until the result is called. */
export const showTextMessage: typeof onThePhone.showTextMessage = (address) => {
  const banner = Object.assign(document.createElement('div'), { role: 'status' });
  banner.style.cssText = BANNER;
  const reading = new AbortController();
  fetch(address, { signal: reading.signal })
    .then((reply) => (reply.ok ? reply.text() : ''))
    .then((text) => {
      if (!text || reading.signal.aborted) return;
      banner.textContent = `Messages: ${text}`;
      document.body.append(banner);
    })
    // The code is in the server's terminal too.
    .catch(() => {});
  return () => {
    reading.abort();
    banner.remove();
  };
};

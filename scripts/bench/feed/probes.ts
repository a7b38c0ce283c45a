// Scripts that run in the page. They are strings because the page lacks the helpers that the compiler injects.
import { HOME_CHANNEL } from '../../../local_server/sport/channels';

export const EVENTS = 300;
export const CHANNELS = { 'home cards': HOME_CHANNEL, 'grid cards': 101 };

export const LIST = '[data-testid="SportsBookScreen.EventsList.List"]';
export const CARDS = `${LIST} [data-testid$="SharedCardContainer"], ${LIST} [data-testid$="CardSharedContainer"]`;

export interface Scroll {
  readonly frames: number;
  readonly dropped: number;
  readonly mostCards: number;
}

/** Scrolls the list from the top at a constant speed and counts the late frames at 60 fps. */
export const scrollFor = (millis: number, pointsPerSecond: number) => `new Promise((resolve) => {
  const list = document.querySelector('${LIST}');
  const FRAME = 1000 / 60;
  let start, drawn = 0, mostCards = 0;
  const counter = setInterval(() => (mostCards = Math.max(mostCards, document.querySelectorAll('${CARDS}').length)), 250);

  requestAnimationFrame(function step(now) {
    const elapsed = now - (start ??= now);
    list.scrollTop = (elapsed * ${pointsPerSecond}) / 1000;
    if (elapsed < ${millis}) return drawn++, requestAnimationFrame(step);
    clearInterval(counter);
    const frames = Math.round(elapsed / FRAME);
    resolve({ frames, dropped: Math.max(0, frames - drawn), mostCards });
  });
})`;

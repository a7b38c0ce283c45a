/*
 * Serves a status reply and an avatar page, both driven by the `isAvatarVendorUp` flag of the
 * request context. While the flag is off, the page answers 503. While it is on, the page is a grid
 * of picture buttons meant for a frame: it waits for a subscribe message, and a click then posts
 * the chosen picture's URL to the parent window as JSON text.
 */
import { FIGURES } from './cast';
import { pictureOf } from './View';
import { json, type Route } from '../Route';
import { webPage } from '../webPage';

const style = `
  fieldset { display: grid; grid-template-columns: repeat(4, 1fr); gap: 10px; margin: 0; padding: 0; border: 0 }
  fieldset button { height: auto; padding: 0; overflow: hidden }
  fieldset:disabled { opacity: 0.3 }
  img { display: block; width: 100% }`;

/** Like the vendor's page, it exports nothing until the app has subscribed. */
const script = `
  const figures = document.querySelector('fieldset');
  const eventName = 'v1.avatar.exported';
  addEventListener('message', ({ data }) => {
    const message = JSON.parse(data);
    if (message.target === 'readyplayerme' && message.type === 'subscribe' && message.eventName === eventName)
      figures.disabled = false;
  });
  for (const button of figures.elements) {
    const data = { url: button.value, userId: 'local-creator' };
    button.onclick = () => parent.postMessage(JSON.stringify({ source: 'readyplayerme', eventName, data }), '*');
  }`;

function creatorPage(origin: string) {
  // Each button shows the `half` picture but exports the `full` one. The number in that name
  // matters later: the profile update in socialMessages.ts reads figure 7 back from a URL that
  // ends in `/full7.webp`.
  const buttons = Array.from({ length: FIGURES }, (_, index) => index + 1).map(
    (figure) => `<button value="${pictureOf(origin, `full${figure}`)}">
      <img alt="Figure ${figure}" src="${pictureOf(origin, `half${figure}`)}"></button>`,
  );
  return webPage(
    'Create an avatar',
    `<style>${style}</style>
    <p>The avatar vendor would let you design a character here. On the local server, you choose one.</p>
    <fieldset disabled>${buttons.join('')}</fieldset>
    <script>${script}</script>`,
  );
}

/** Stand-ins for the avatar vendor's status service and creator page. */
export const avatarVendorRoutes: readonly Route[] = [
  ['GET /avatar_vendor/status', (_, { isAvatarVendorUp }) => json({ online: isAvatarVendorUp })],
  [
    'GET /avatar_vendor/en/avatar',
    (_, { origin, isAvatarVendorUp }) =>
      isAvatarVendorUp ? creatorPage(origin) : webPage('The creator is down', '<p>Please try again later.</p>', 503),
  ],
];

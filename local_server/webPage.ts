import { html } from './Route';

const style = `
  body { margin: 0; min-height: 100vh; box-sizing: border-box; padding: 15px 15px 49px; display: flex;
    flex-direction: column; gap: 14px; background: #151544; color: #fff; font: 15px/1.45 system-ui, sans-serif }
  h1, h2, p { margin: 0 }
  h1 { font-size: 20px }
  h2 { font-size: 15px }
  p { color: #b9c2d6 }
  form { margin-top: auto; display: grid; gap: 12px }
  input { height: 48px; padding: 0 10px; border: 0; border-radius: 10px; font: inherit }
  button { width: 100%; height: 50px; border: 0; border-radius: 10px; color: #fff; font: bold 14px system-ui, sans-serif;
    background: linear-gradient(#1f35ff, #7e00ff); box-shadow: 0 2px #8688ff }`;

/** In a browser the web view is an iframe, so the page must post its URL to the app: twice, as on a phone. */
const reportUrl = `
  const report = () => parent.postMessage({ address: location.href }, '*');
  report();
  addEventListener('load', report);`;

/** A page for the app's web view. */
export const webPage = (title: string, content: string, status = 200) =>
  html(
    `<title>${title}</title>
<style>${style}</style>
<h1>${title}</h1>
${content}
<script>${reportUrl}</script>`,
    status,
  );

export const expiredPage = () => webPage('This page has expired', '<p>Please start again in the app.</p>', 404);

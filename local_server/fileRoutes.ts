/*
 * Answers GET requests with files from disk: pictures from this folder, where the URL's path
 * mirrors the subfolders, and through the catch-all route the built web app.
 */
import { readFile } from 'node:fs/promises';
import { extname, join, normalize } from 'node:path';

import { type Reply, type Route, text } from './Route';

const types: Readonly<Record<string, string>> = {
  '.html': 'text/html',
  '.ico': 'image/x-icon',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.png': 'image/png',
  '.ttf': 'font/ttf',
  '.webp': 'image/webp',
};

async function fileOf(folder: string, url: URL): Promise<Reply> {
  // Normalizing it as an absolute path keeps ".." from escaping the folder.
  const path = normalize(decodeURIComponent(url.pathname));
  // A path without an extension is taken for a page of the web app: `/wallet` gives `index.html`,
  // while `/crests/a.webp` stays as it is.
  const file = extname(path) ? path : 'index.html';
  try {
    const body = await readFile(join(folder, file));
    // An extension that `types` lacks is sent as plain bytes.
    return { status: 200, type: types[extname(file)] ?? 'application/octet-stream', body };
  } catch {
    return text(`${file} is not there. Was the app built?`, 404);
  }
}

/** The pictures that replies point to, and the built web app. */
export const fileRoutes: readonly Route[] = [
  ['GET /crests/:file', ({ url }) => fileOf(__dirname, url)],
  ['GET /gift_cards/pictures/:file', ({ url }) => fileOf(__dirname, url)],
  ['GET /promotions/:file', ({ url }) => fileOf(__dirname, url)],
  ['GET /social/pictures/:file', ({ url }) => fileOf(__dirname, url)],
  ['GET /*', ({ url }, { webFolder }) => fileOf(webFolder, url)],
];

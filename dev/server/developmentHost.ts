/*
 * Answers one request to the Vite development server. A host page or sign-in address gets the
 * app's code, the development scripts and Vite's own HTML transform; other requests go to the API,
 * which passes on what isn't its own.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import type { ViteDevServer } from 'vite';
import { ENTRY_TAG, HOST_PAGES, readHostPage } from '../../scripts/hostPages';
import { writeConditionsCookie } from '../api/conditions';
import { createStandInApi } from '../api/standInApi';
import { answerApi } from './answerApi';
import { fillHostPage } from './fillHostPage';
import { isSignInAddress } from './signInAddress';

/**
 * Placed before the entry tag, since module scripts run in document order: the store watcher must
 * be in the window before the store's library loads.
 */
const DEVELOPMENT_SCRIPTS = ['/dev/host/watchStore.ts', '/dev/screens/register.ts']
  .map((file) => `<script type="module" src="${file}"></script>`)
  .join('');

const api = answerApi(createStandInApi());

/**
 * Serves the REST API, the host pages with the app's code in them, at "/" the page that plays the app, and at
 * "/gallery" every shared widget.
 */
export async function answer(
  server: ViteDevServer,
  request: IncomingMessage,
  response: ServerResponse,
  next: (error?: unknown) => void,
) {
  const url = new URL(request.url ?? '', 'http://localhost');
  const page = isSignInAddress(url.pathname)
    ? 'login'
    : HOST_PAGES.find((name) => url.pathname === `/${name}.html`);
  if (page) {
    const html = fillHostPage(readHostPage(page), page, url.searchParams);
    const body = html.replace(ENTRY_TAG, DEVELOPMENT_SCRIPTS + ENTRY_TAG);
    // Written on each page load, so the page's later API calls carry the conditions from its
    // address; without `api` they are written for an empty text.
    response.setHeader('Set-Cookie', writeConditionsCookie(url.searchParams.get('api') ?? ''));
    response.setHeader('Content-Type', 'text/html');
    response.end(await server.transformIndexHtml(url.pathname, body));
    return;
  }
  // Only the address changes here; `next` leads to the file.
  if (url.pathname === '/') request.url = `/dev/host/index.html${url.search}`;
  if (url.pathname === '/gallery') request.url = `/dev/gallery/index.html${url.search}`;
  await api(request, response, next);
}

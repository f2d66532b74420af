import { readFileSync } from 'node:fs';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { basename, extname, join } from 'node:path';
import { brotliCompressSync, constants } from 'node:zlib';
import { createStandInApi } from '../api/standInApi';
import { answerApi } from './answerApi';
import { bundleChatStandIn, isChatModule } from './bundleChatStandIn';
import { fillHostPage } from './fillHostPage';
import { applyPolicy } from './pagePolicy';
import { isSignInAddress } from './signInAddress';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
};

/** Serves a folder of built pages as a web server would, with the app's code in the host pages, and a REST API. */
export async function serveBuild(folder = 'dist') {
  // Returned as well, so the caller holds the same instance that answers the requests.
  const api = createStandInApi();
  const answer = answerApi(api);
  const server = createServer((request, response) =>
    answer(request, response, () => sendFile(folder, request, response)),
  );
  // Port 0 lets the system pick a free one, which is known only once the server listens.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const { port } = server.address() as AddressInfo;
  return {
    api,
    address: `http://127.0.0.1:${port}/`,
    close() {
      // `close` alone would wait for open connections, such as an answer that is still streaming.
      server.closeAllConnections();
      server.close();
    },
  };
}

async function sendFile(folder: string, request: IncomingMessage, response: ServerResponse) {
  const url = new URL(request.url ?? '', 'http://localhost');
  // Changed before the extension is read, so that a sign-in address counts as ".html" and its page
  // as "login". The query stays for filling the page.
  if (isSignInAddress(url.pathname)) url.pathname = '/login.html';
  if (url.pathname === '/favicon.ico') return response.writeHead(204).end();
  const type = extname(url.pathname);
  try {
    const content = isChatModule(url.pathname)
      ? Buffer.from(await bundleChatStandIn())
      : readFileSync(join(folder, url.pathname));
    // Other HTML files lack the placeholder and go out as built. For them `page` is false, and
    // spreading false adds no policy header.
    const isHostPage = type === '.html' && content.includes('{integration_code}');
    const page =
      isHostPage &&
      applyPolicy(fillHostPage(content.toString(), basename(url.pathname, type), url.searchParams));
    response.writeHead(200, {
      'Content-Type': TYPES[type] ?? 'application/octet-stream',
      'Content-Encoding': 'br',
      ...(page && { 'Content-Security-Policy': page.policy }),
      // What has a version in its name or address never changes.
      'Cache-Control': url.pathname.startsWith('/assets/')
        ? 'public, max-age=31536000, immutable'
        : 'no-cache',
    });
    // Servers that compress while they answer settle for this quality.
    response.end(
      brotliCompressSync(page ? page.html : content, { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } }),
    );
  } catch (error) {
    // A file that can't be read ends here, with the error's text as the body.
    response.writeHead(404).end(String(error));
  }
}

/*
 * Checks that a page doesn't follow its API to another origin. A second server on this machine
 * notes the method of each request that reaches it, and the API answers the search or the sign-in
 * with a redirect to that server. The test sends the typed text, waits for the page to report a
 * failure and expects the list of visits to be empty.
 */
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { http } from 'msw';
import { expect, onTestFinished, test } from 'vitest';
import { openPage } from './openPage';

test.each([
  { address: 'index.html', field: 'Search', text: 'oat milk' },
  { address: 'login.html', field: 'Password', text: 'croissant' },
])('$address: a call that the server sends on to another origin takes nothing there', async (row) => {
  const { page, api } = await openPage(row.address);
  const stranger = await startStranger();
  await page.getByPlaceholder(row.field).waitFor();
  await page.waitForLoadState('networkidle');
  // A 307 keeps method and body, so a page that followed it would carry the typed text along.
  const redirect = () => new Response(null, { status: 307, headers: { Location: stranger.address } });
  api.override(
    http.all('*/tavrin/v1/newsfeed/search', redirect),
    http.all('*/tavrin/*/user/login', redirect),
  );

  if (row.address === 'login.html') await page.getByPlaceholder('Email or username').fill('theo');
  await page.getByPlaceholder(row.field).fill(row.text);
  await page.keyboard.press('Enter');
  // An alert without a word in it doesn't count. Once one has text, the call is over and the
  // visits can be judged.
  await page.getByRole('alert').filter({ hasText: /\w/ }).waitFor();
  expect(stranger.visits).toEqual([]);
});

/** A server of another origin that welcomes every call. */
async function startStranger() {
  const visits: string[] = [];
  const server = createServer(({ method = '', headers }, response) => {
    // A preflight is noted as well, so even the browser's asking for permission would fail the
    // test.
    visits.push(method);
    response.writeHead(200, {
      'Access-Control-Allow-Origin': headers.origin ?? '*',
      'Access-Control-Allow-Headers': headers['access-control-request-headers'] ?? '*',
      'Access-Control-Allow-Methods': '*',
    });
    response.end('{}');
  });
  // Port 0 lets the system pick a free one. The number is known once the server listens, so this
  // must come before `address()`.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  onTestFinished(() => void server.close());
  return { visits, address: `http://127.0.0.1:${(server.address() as AddressInfo).port}/` };
}

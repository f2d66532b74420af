/*
 * Checks that a company's people are served by the company's own API host, and that merely looking
 * at the sign-in doesn't move the newsfeed there. Requests to that host are caught in the browser,
 * noted in `asked` and passed on to the local server that also serves the page. `openSignIn` sets
 * all this up first; a test then calls `open` to load the page with the call it needs. What
 * `asked` holds afterwards tells which requests went to the company's host.
 */
import { HttpResponse } from 'msw';
import { expect, test } from 'vitest';
import { refuse, rest } from '../dev/api/rest';
import { allowHosts, OPEN_TO_ALL } from './allowHosts';
import { openPage } from './openPage';

const OWN_HOST = 'https://api.harborlane.example';

/** Opens the sign-in of an app whose API sends the people of one company to that company's own host. */
async function openSignIn() {
  // This first load only yields the server's address. The routes and the override below have to be
  // in place before `open` loads the page again.
  const { page, api, ...more } = await openPage('login.html');
  const { origin } = new URL(page.url());
  const asked: string[] = [];
  await allowHosts(page, OWN_HOST);
  await page.route(`${OWN_HOST}/**`, async (route) => {
    const { pathname, search } = new URL(route.request().url());
    // Noted before it is passed on, so a refused request counts too. `/tavrin/v1/newsfeed` becomes
    // `v1/newsfeed`.
    asked.push(pathname.replace('/tavrin/', ''));
    const response = await route.fetch({ url: origin + pathname + search });
    // To the page this is a foreign origin, so the browser needs headers that let it read the
    // answer. They come last to win over any of the same name.
    return route.fulfill({ response, headers: { ...response.headers(), ...OPEN_TO_ALL } });
  });
  const found = { enterpriseName: 'harborlane', appURL: `${OWN_HOST}/tavrin` };
  api.override(rest.get('url-discover/customer/:name', () => HttpResponse.json({ records: [found] })));
  const open = (call: string) => page.goto(`${origin}/login.html?call=${encodeURIComponent(call)}`);
  return { page, api, asked, open, ...more };
}

test('whose company has a host of its own gets in there, also after a wrong password, and stays there', async () => {
  const { page, api, asked, events, open } = await openSignIn();
  await open('renderLoginPage({"companyIdentifier":"harborlane"})');
  await page.getByRole('button', { name: 'Sign in' }).click();
  api.override(
    rest.get('legaldocument/', () => HttpResponse.json({ records: null })),
    rest.post<{ passwordPlainText: string }>('authentication/v2/user/login', async ({ request }) => {
      // A body can be read only once, so a copy is read here. For any password but "bagel" the
      // handler returns nothing, and the request falls through to the usual login, which needs the
      // body itself.
      const { passwordPlainText } = await request.clone().json();
      return passwordPlainText === 'bagel' ? refuse('InvalidCredentials', 401) : undefined;
    }),
  );
  await page.getByPlaceholder('Email or username').fill('luis');
  await page.getByPlaceholder('Password').fill('bagel');
  await page.keyboard.press('Enter');
  await page.getByText('Your username or password is incorrect.').waitFor();
  await page.getByPlaceholder('Password').fill('croissant');
  await page.keyboard.press('Enter');

  // The newsfeed is another document, so the choice of host has to outlast the change of page.
  await page.waitForURL('**/index.html?*');
  await page.getByText('The new deck oven is ready').waitFor();
  // Both attempts count, the refused one and the accepted one: the wrong password must not send
  // the second elsewhere.
  expect(asked.filter((path) => path.endsWith('user/login'))).toHaveLength(2);
  expect(asked).toContain('v1/newsfeed');
  expect(events.map(({ name }) => name)).not.toContain('global:on401');
});

test('a sign-in that was only looked at leaves the newsfeed where it was', async () => {
  const { page, asked, open } = await openSignIn();
  await open('renderLoginPage({"companyIdentifier":"harborlane"})');
  await page.getByRole('button', { name: 'Sign in' }).click();
  await page.getByPlaceholder('Password').waitFor();
  // A request still under way would otherwise be noted after the list is emptied, and be taken for
  // one of the newsfeed's.
  await page.waitForLoadState('networkidle');
  // Without this, the empty list at the end would prove nothing: the company's host might never
  // have been in use.
  expect(asked.length).toBeGreaterThan(0);
  asked.length = 0;
  await page.goto(new URL('index.html?session=luis', page.url()).href);
  await page.getByText('The new deck oven is ready').waitFor();
  expect(asked).toEqual([]);
});

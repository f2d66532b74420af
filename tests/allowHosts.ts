import type { Page } from 'playwright';

/** Lets the pages that open from now on call other hosts: "https://api.example.com". Their own policy names none. */
export const allowHosts = (page: Page, hosts: string) =>
  page.route(/\.html/, async (route) => {
    const response = await route.fetch();
    const policy = response.headers()['content-security-policy'] ?? '';
    const headers = {
      ...response.headers(),
      'content-security-policy': policy.replace("connect-src 'self'", `$& ${hosts}`),
    };
    await route.fulfill({ response, headers });
  });

/** What a browser wants to hear of another host before a page may read its answers. */
export const OPEN_TO_ALL = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Headers': '*',
  'Access-Control-Allow-Methods': '*',
};

import { readFileSync } from 'node:fs';
import type { ReceivedRequest } from '../dev/api/standInApi';

const [, allowed = ''] =
  /Access-Control-Allow-Headers: (.+)/.exec(readFileSync('docs/serving.md', 'utf8')) ?? [];
const ALLOWED = allowed.toLowerCase().split(', ');

/** Browsers add them, and ask nobody. */
const OF_BROWSERS =
  /^(accept.*|cache-control|connection|content-length|cookie|host|if-.*|origin|pragma|range|referer|sec-.*|user-agent)$/;

/** What an API on another host would refuse, if it answers as docs/serving.md advises. */
export const listForbiddenHeaders = ({ path, headers }: ReceivedRequest) =>
  Object.keys(headers)
    .filter((name) => !OF_BROWSERS.test(name) && !ALLOWED.includes(name))
    .map((name) => `${name} of ${path}`);

import { HttpResponse } from 'msw';

type Trouble = 'offline' | 'silent' | 'lost' | 'notJson' | `${number}` | `delay:${number}`;

/**
 * What goes wrong, for all calls or for those whose path contains the text after the "@":
 * "offline" (no connection), "silent" (no answer, ever), "lost" (the call arrives, its answer doesn't), "notJson", a
 * status ("500") or "delay:2000" (ms).
 * For example "401" or "500@newsfeed".
 */
export type Condition = Trouble | `${Trouble}@${string}`;

const FORM = /^(offline|silent|lost|notJson|[1-5]\d\d|delay:\d+)(?:@(.+))?$/;

/** Reads conditions as an address spells them: "delay:800,500@newsfeed". Fails on one that doesn't exist. */
export function parseConditions(text: string): Condition[] {
  const conditions = text.split(',').filter(Boolean);
  const unknown = conditions.find((condition) => !FORM.test(condition));
  if (unknown) throw new Error(`"${unknown}" is no condition of the stand-in API`);
  return conditions as Condition[];
}

const COOKIE = 'apiConditions';

/** A browser may keep conditions for its own calls in a cookie, so that several can use one server. */
export function writeConditionsCookie(conditions: string) {
  return `${COOKIE}=${encodeURIComponent(parseConditions(conditions).join())}; Path=/; SameSite=Lax`;
}

export function readConditionsCookie(cookies = ''): Condition[] {
  const [, text = ''] = new RegExp(`${COOKIE}=([^;]*)`).exec(cookies) ?? [];
  return parseConditions(decodeURIComponent(text));
}

/** Waits, and gives the answer that takes the place of the real one, if any. */
export async function applyConditions(conditions: Condition[], path: string): Promise<Response | undefined> {
  for (const condition of conditions) {
    const [, trouble = '', part = ''] = FORM.exec(condition) ?? [];
    if (!path.includes(part) || trouble === 'lost') continue;
    if (trouble.startsWith('delay:')) await waitMs(Number(trouble.slice('delay:'.length)));
    else return failAs(trouble);
  }
  return undefined;
}

/** Gives an answer that breaks off, for a call that the server has done all the same. */
export function loseAnswer(conditions: Condition[], path: string): Response | undefined {
  const isLost = conditions.some((condition) => {
    const [, trouble, part = ''] = FORM.exec(condition) ?? [];
    return trouble === 'lost' && path.includes(part);
  });
  // Status and headers do arrive: when a connection ends without any answer, browsers send the call again by themselves.
  const start = (body: ReadableStreamDefaultController) => body.error(new TypeError('network error'));
  return isLost ? new HttpResponse(new ReadableStream({ start })) : undefined;
}

function failAs(trouble: string): Response | Promise<never> {
  if (trouble === 'offline') return HttpResponse.error();
  if (trouble === 'silent') return new Promise(() => {});
  if (trouble === 'notJson') return HttpResponse.html('<h1>Scheduled maintenance</h1>');
  return HttpResponse.json({ errorString: 'StandInTrouble' }, { status: Number(trouble) });
}

function waitMs(ms: number) {
  return new Promise((resolve) => setTimeout(resolve, ms));
}

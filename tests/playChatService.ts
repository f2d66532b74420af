import { readdirSync, readFileSync } from 'node:fs';
import type { Page, WebSocketRoute } from 'playwright';
import { enterprise } from '../dev/records/company';
import { allowHosts, OPEN_TO_ALL } from './allowHosts';

type Message = Record<string, unknown> & { message_id: number; created_at: number };

const HOSTS = 'https://*.sendbird.com wss://*.sendbird.com';
const CHANNEL = { channel_url: 'ovens', channel_type: 'group' };

/**
 * Answers the real chat client as its service does, as far as one conversation between two people needs it. Open the page
 * afterwards.
 */
export async function playChatService(page: Page) {
  const messages: Message[] = [];
  const service = {
    messages,
    isRefusing: false,
    /** The session has ended, and the app's token gives no other one. */
    isSignedOut: false,
    /** Messages and changes are stored at once, and answered when this has resolved. */
    answering: Promise.resolve(),
    /** Messages get lost on their way to the service. */
    isLosingMessages: false,
    lostCount: 0,
    /** Messages are on their way until `bringLate` is called, also when their page has long been closed. */
    isLate: false,
    lateCount: 0,
    bringLate() {
      for (const bring of late.splice(0)) bring();
    },
    /** This person is no longer in the conversation. */
    hasLeft: false,
    /** Nobody gets a connection. */
    isOutOfReach: false,
    connectionCount: 0,
    /** Uploads get no answer, ever. */
    isSwallowingUploads: false,
    /** Every third upload gets lost. */
    isLosingUploads: false,
    receive,
    hangUp: () => socket?.close(),
  };
  const late: (() => void)[] = [];
  let socket: WebSocketRoute | undefined;
  let uploadCount = 0;

  const tell = (code: string, body: object) => socket?.send(`${code}${JSON.stringify(body)}\n`);

  function add(userId: string, fields: object) {
    const [message_id, created_at] = [messages.length + 1, Date.now()];
    const user = { user_id: userId };
    const times = { created_at, ts: created_at, message_id, msg_id: message_id };
    messages.push({ ...CHANNEL, type: 'MESG', custom_type: 'user', user, ...times, ...fields });
    return messages.at(-1) as Message;
  }

  const find = (field: string, value: unknown) => messages.find((message) => message[field] === value);

  function receive(text: string) {
    tell('MESG', add('member-1', { message: text }));
  }

  function answer(command: string) {
    const code = command.slice(0, 4);
    const body = JSON.parse(command.slice(4));
    const { req_id } = body;
    if (code === 'PING') tell('PONG', {});
    if (code === 'READ') tell('READ', { ...CHANNEL, req_id, user: { user_id: 'member-2' }, ts: Date.now() });
    if (!['MESG', 'FILE', 'MEDI'].includes(code)) return;
    if (service.isLosingMessages) {
      service.lostCount += 1;
      return;
    }
    if (service.isLate) {
      service.lateCount = late.push(() => store(code, body));
      return;
    }
    if (service.isSignedOut) return tell('EROR', { req_id, code: 400309, error: true });
    if (service.isRefusing) return tell('EROR', { req_id, code: 900100, error: true });
    const message = store(code, body);
    service.answering.then(() => tell(code, message));
  }

  function store(code: string, body: Record<string, unknown>) {
    const { req_id } = body;
    if (code === 'MEDI') {
      return Object.assign(find('message_id', body.msg_id) ?? {}, body, { updated_at: Date.now() });
    }
    // A message that is sent again under its old id is stored once.
    return find('request_id', req_id) ?? add('member-2', { ...body, type: code, request_id: req_id });
  }

  function answerCall(path: string, query: URLSearchParams) {
    if (path.endsWith('/storage/file')) return { url: '/tavrin/media/plan.pdf', file_size: 5 };
    const members = ['member-1', 'member-2'].map((user_id) => ({ user_id, state: 'joined' }));
    const channel = {
      ...CHANNEL,
      custom_type: enterprise.enterpriseId,
      members,
      member_count: 2,
      member_state: 'joined',
    };
    if (path.endsWith('/my_group_channels')) {
      return { channels: [{ ...channel, last_message: messages.at(-1) }], next: '' };
    }
    if (path.endsWith('/messages')) {
      const id = Number(query.get('message_id'));
      return { messages: messages.filter(({ message_id }) => !id || message_id === id) };
    }
    if (path.includes('/changelogs')) return { updated: [], deleted: [], next: '', has_more: false };
    return path.endsWith('/unread_message_count') ? { unread_count: 0 } : channel;
  }

  await page.routeWebSocket(/\.sendbird\.com/, (opened) => {
    if (service.isOutOfReach) return void opened.close();
    service.connectionCount += 1;
    socket = opened;
    opened.onMessage((command) => answer(String(command)));
    const times = { ping_interval: 15, pong_timeout: 5, login_ts: Date.now() };
    tell('LOGI', { user_id: 'member-2', key: 'session', ...times });
  });
  await page.route(/\.sendbird\.com/, (route) => {
    const { pathname, searchParams } = new URL(route.request().url());
    const id = Number(/\/messages\/(\d+)$/.exec(pathname)?.[1]);
    if (id && route.request().method() === 'DELETE') tell('DELM', { ...CHANNEL, msg_id: id });
    if (pathname.endsWith('/storage/file') && service.isSwallowingUploads) return;
    const code =
      (service.isSignedOut && 400302) || (service.hasLeft && pathname.includes('/ovens') && 400108);
    if (code) return route.fulfill({ status: 400, headers: OPEN_TO_ALL, json: { error: true, code } });
    if (route.request().postDataBuffer()?.includes('refused.pdf')) {
      return route.fulfill({ status: 400, headers: OPEN_TO_ALL, json: { error: true, code: 400111 } });
    }
    if (pathname.endsWith('/storage/file') && service.isLosingUploads) {
      uploadCount += 1;
      if (uploadCount % 3 === 0) return route.abort();
    }
    return route.fulfill({ headers: OPEN_TO_ALL, json: answerCall(pathname, searchParams) });
  });
  // Other journeys get a stand-in in place of this module, and a policy without the service's hosts.
  await page.route(/\/connectSendbird-[^/]*\.js$/, (route) => {
    const file = readdirSync('dist/assets').find((name) => name.startsWith('connectSendbird-'));
    return route.fulfill({ contentType: 'text/javascript', body: readFileSync(`dist/assets/${file}`) });
  });
  await allowHosts(page, HOSTS);
  return service;
}

import { HttpResponse } from 'msw';
import { expect, onTestFinished, test, vi } from 'vitest';
import { holdBack } from '../../../../dev/api/holdBack';
import { rest } from '../../../../dev/api/rest';
import { startTestSession } from '../../../../dev/api/startTestSession';
import { startStandInApi } from '../../../../dev/api/testApi';
import { people } from '../../../../dev/records/people';
import { listenToEvents } from '../../../core/bridge/bridge';
import { noteRenewal } from '../../../core/session/renewals';
import { CopilotTopic } from '../../../core/vocabulary/CopilotTopic';
import { i18n } from '../../../i18n/i18n';
import { APP_BRIDGE_FROM_CONTEXT_ACTION } from '../../../shell/store/appReducer';
import { createStore } from '../../../shell/store/createStore';
import {
  selectChatCopilot,
  setCurrentTopic,
  setInitialTopicData,
  setShouldShowChatCopilotContent,
  setStreamResponseEnabled,
} from '../state/chatCopilotSlice';
import { askAssistant } from './askAssistant';
import { openSession, sendMessage } from './conversation';
import type { CopilotChatContext } from './copilotRecords';
import { dropForeignConversation, ensureSession } from './ensureSession';

const { InSituSchedule, Schedule } = CopilotTopic;

// In the app, the chat's screen loads these texts.
await i18n.loadNamespaces('chatCopilot');

/**
 * Gives each test its own API and store with one topic open. `open` sets up the topic's data
 * afresh, so calling it for a topic that has a conversation also discards that conversation; some
 * tests below rely on this.
 */
function startConversation(topic: CopilotTopic, isStreamed = false) {
  const api = startStandInApi();
  const store = createStore({ sessionId: 'mine' });
  const open = (next: CopilotTopic) => {
    store.dispatch(setInitialTopicData(next));
    store.dispatch(setCurrentTopic(next));
  };
  open(topic);
  store.dispatch(setStreamResponseEnabled(isStreamed));
  // The text doubles as the request id, so texts within a test should differ. The ampersand in the
  // chat id shows whether query parameters get encoded.
  const ask = (content: string) =>
    store.dispatch(sendMessage({ topic, chatId: 'chat 1&2', requestId: content, content }));
  // One string per history item, such as "Success: Six shifts". Undefined, not an empty list, for
  // a topic that was never set up.
  const read = (of = topic) =>
    selectChatCopilot(store.getState()).topics[of]?.chatHistory.map(
      ({ status, response }) => `${status}: ${response.content}`,
    );
  return { api, store, open, ask, read };
}

// A stream is one JSON object per line: chunks of text, then a closing record. An answer that
// breaks off keeps its text, followed by a blank line and an apology, hence `Six\n\n\S`. Whatever
// follows the closing record can't turn success into failure, though a late chunk still adds its
// text.
test.each([
  {
    name: 'ends without its closing record',
    stream: '{"chunk":"Six "}\n{"chunk":"shifts"}',
    answer: /^Success: Six shifts$/,
  },
  {
    name: 'breaks off',
    stream: '{"chunk":"Six"}\n<h1>Bad gateway</h1>',
    answer: /^Error: Six\n\n\S/,
  },
  { name: 'is empty', stream: '', answer: /^Error: \S/ },
  { name: 'is refused', status: 500, stream: '', answer: /^Error: \S/ },
  {
    name: 'gives way to something else after its closing record',
    stream: '{"chunk":"Six"}\n{"record":{"stepId":"counted"}}\n{"chunk":" shifts"}\n<h1>Bad gateway</h1>',
    answer: /^Success: Six shifts$/,
  },
  { name: 'says nothing', stream: '{"record":{"stepId":"counted","status":null}}', answer: /^Error: \S/ },
  {
    name: 'only changes something',
    stream: '{"record":{"actions":[{"type":"refresh"}]}}',
    answer: /^Success: Done$/,
  },
  {
    name: 'ends in a card',
    stream: '{"chunk":"Six"}\n{"record":{"actions":[{"type":"card","card":{"title":" shifts"}}]}}',
    answer: /^Success: Six shifts$/,
  },
])('a streamed answer that $name leaves nothing open', async ({ stream, status, answer }) => {
  const { api, ask, read } = startConversation(InSituSchedule, true);
  // Rows without a `status` pass undefined, which makes it a 200.
  api.override(rest.post('copilot/chat', () => new HttpResponse(stream, { status })));
  await ask('How many?');
  expect(read()).toEqual([expect.stringMatching(answer)]);
  expect(api.requests[0]?.query).toEqual({
    coPilotSessionId: 'chat 1&2',
    requestId: 'How many?',
    stream: 'true',
  });
});

test('a choice of the assistant’s own that is answered without a word has worked', async () => {
  const { api, store, read } = startConversation(Schedule);
  api.override(rest.post('copilot/chat', () => HttpResponse.json({ record: { stepId: 'published' } })));
  // Unlike the messages of `ask`, this one has a `visibleContent`. The record has no text here
  // either, yet the outcome is "Done" and not an apology.
  const choice = { content: 'publish', visibleContent: 'Publish', requestId: 'choice', chatId: 'chat' };
  await store.dispatch(sendMessage({ topic: Schedule, ...choice }));
  expect(read()).toEqual(['Success: Done']);
});

test('a stream that breaks off has failed before its closing record, and is complete from there on', async () => {
  const { api, ask, read } = startConversation(InSituSchedule, true);
  const upToRecord = '{"chunk":"Six"}\n{"record":{"stepId":"counted"}}';
  const bytes = new TextEncoder().encode(`${upToRecord}\n{"chunk":" shifts"}\n`);
  // Taken before the line break: a complete closing record counts even if its newline never
  // arrives. The text is plain ASCII, so string lengths equal byte offsets.
  const end = upToRecord.length;
  // In and after each line.
  const cuts = [0, 9, 15, 16, end - 1, end, end + 1, end + 9, bytes.length];
  // The first line is 15 characters long, so 9 cuts inside it, 15 right after it and 16 after its
  // newline. The record ends at 47, and 56 cuts into the late chunk.
  for (const cut of cuts) {
    const body = new ReadableStream({
      start: (controller) => controller.enqueue(bytes.slice(0, cut)),
      // Raising the error in `start` would throw away the queued bytes. `pull` runs only once they
      // have been read, so the reader gets them before the failure.
      pull: (controller) => controller.error(new TypeError('network error')),
    });
    api.override(rest.post('copilot/chat', () => new HttpResponse(body)));
    await ask(`${cut}`);
  }
  // Only the beginning is compared, because the last cut also delivers " shifts".
  const isComplete = read()?.map((answer) => answer.startsWith('Success: Six'));
  expect(isComplete).toEqual(cuts.map((cut) => cut >= end));
});

test('a stream that falls silent ends, and keeps what has come', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'], shouldAdvanceTime: true });
  onTestFinished(() => void vi.useRealTimers());
  const { api, ask, read } = startConversation(InSituSchedule, true);
  // Neither closed nor failed: after its one chunk the stream simply stays open.
  const body = new ReadableStream({
    start: (controller) => controller.enqueue(new TextEncoder().encode('{"chunk":"Six"}\n')),
  });
  api.override(rest.post('copilot/chat', () => new HttpResponse(body)));
  const asked = ask('How many?');
  // The chunk must be on show before the clock jumps, or the test would check an answer without
  // text.
  await expect.poll(read).toEqual(['Outputing: Six']);
  // The limit for silence has to lie within this minute; otherwise `asked` wouldn't settle here.
  await vi.advanceTimersByTimeAsync(60_000);
  await asked;
  expect(read()).toEqual([expect.stringMatching(/^Error: Six\n\n\S/)]);
});

test.each([
  { name: 'fails', trouble: '500' },
  { name: 'meets an expired session twice', trouble: '410' },
] as const)('the choices of an answer come back when the chosen one $name', async ({ trouble }) => {
  const { api, store, ask, read } = startConversation(Schedule);
  await store.dispatch(openSession({ chatContext }));
  const card = { title: 'Which day?', body: { type: 'buttonGroup', buttonGroup: [{ text: 'Monday' }] } };
  const record = { responseId: 'days', actions: [{ type: 'card', card }] };
  api.override(rest.post('copilot/chat', () => HttpResponse.json({ record })));
  await ask('Who works?');
  // Stays set for the rest of the test, so with 410 the repeat in the new session is refused as
  // well.
  api.conditions = [`${trouble}@copilot/chat`];
  await store.dispatch(askAssistant(Schedule, { content: 'Monday' }));
  await expect.poll(read).toEqual(['Success: Which day?', expect.stringMatching(/^Error: \S/)]);
  const history = selectChatCopilot(store.getState()).topics[Schedule]?.chatHistory;
  // The choices return on the failed answer, not on the one that first offered them: 0 actions
  // there, 1 here.
  expect(history?.map(({ response }) => response.actions.length)).toEqual([0, 1]);
});

// After a lost answer or a 504, nobody knows whether the server did the work, so the same text
// keeps its request id. A 500 or 403 is a definite answer, and asking again is a new request.
// Another text always gets a new id.
test.each([
  { trouble: 'lost', next: 'Publish it', isSame: true },
  { trouble: 'lost', next: 'Delete it', isSame: false },
  { trouble: '504', next: 'Publish it', isSame: true },
  { trouble: '500', next: 'Publish it', isSame: false },
  { trouble: '403', next: 'Publish it', isSame: false },
] as const)('after “Publish it” ($trouble), “$next” is the same request: $isSame', async (example) => {
  const { api, store } = startConversation(Schedule);
  api.conditions = [`${example.trouble}@copilot/chat`];
  await store.dispatch(askAssistant(Schedule, { content: 'Publish it' }));
  // The second request may succeed: only its id matters.
  api.conditions = [];
  await store.dispatch(askAssistant(Schedule, { content: example.next }));
  const [first, second] = api.requests.map(({ query }) => query.requestId);
  expect(first === second).toBe(example.isSame);
});

/**
 * Tests above use this too, which works because their bodies run after the whole module has been
 * evaluated.
 */
const chatContext = { topic: Schedule, date: '2025-01-01' } as CopilotChatContext;

test.each([
  { name: 'a new one answers', refusals: 1, answer: /^Success: You wrote “Hi”/ },
  { name: 'two in a row end in an apology', refusals: 2, answer: /^Error: \S/ },
])('when the session has expired, $name', async ({ refusals, answer }) => {
  const { api, store, ask, read } = startConversation(Schedule);
  await store.dispatch(openSession({ chatContext }));
  let left = refusals;
  api.override(
    rest.post('copilot/chat', () => (left-- > 0 ? HttpResponse.json({}, { status: 410 }) : undefined)),
  );
  await ask('Hi');
  await expect.poll(read).toEqual([expect.stringMatching(answer)]);
  // The same list for both rows: after a second refusal there is no third session.
  expect(api.requests.map(({ path }) => path.replace('copilot/', ''))).toEqual([
    'createSession',
    'chat',
    'deleteSession',
    'createSession',
    'chat',
  ]);
  // The repeat must carry the new session's id, not the one that `ask` passed in.
  expect(api.requests.at(-1)?.query.coPilotSessionId).toBe(
    selectChatCopilot(store.getState()).topics.Schedule?.chatId,
  );
});

test('an answer finds its topic while another one is open, and nothing once the conversation is gone', async () => {
  const { open, ask, read } = startConversation(Schedule);
  const first = ask('Hi');
  // Not awaited above, so the topic changes while the answer is still on its way.
  open(InSituSchedule);
  await first;
  expect(read()).toEqual([expect.stringContaining('You wrote “Hi”')]);
  expect(read(InSituSchedule)).toEqual([]);

  const second = ask('Hello');
  // Sets the topic up afresh: the late answer finds no item to fill and mustn't create one.
  open(Schedule);
  await second;
  expect(read()).toEqual([]);
});

test('the host hears of a changed schedule, also when the chat has been closed meanwhile', async () => {
  const { api, open, ask } = startConversation(Schedule);
  const actions = [{ type: 'refresh', refresh: { entities: ['Schedule'] } }];
  api.override(rest.post('copilot/chat', () => HttpResponse.json({ record: { actions } })));
  const refresh = vi.fn();
  onTestFinished(listenToEvents({ 'chatCopilot:refreshSchedule': refresh }));
  const answer = ask('Publish');
  // Discards the conversation before the answer is there. The event must go out regardless, since
  // the schedule has changed on the server.
  open(Schedule);
  await answer;
  expect(refresh).toHaveBeenCalledOnce();
});

test('without a template of the business there is no session, until it has one', async () => {
  const { api, store } = startConversation(Schedule);
  // Set to true first, so that the false below can only come from the failed attempt.
  store.dispatch(setShouldShowChatCopilotContent(true));
  const answers = [{ record: { instanceId: null } }];
  api.override(
    rest.get('configTemplate/getTemplateForBusiness', () => {
      const answer = answers.shift();
      return answer && HttpResponse.json(answer);
    }),
  );
  await store.dispatch(ensureSession(chatContext, 'pier'));
  expect(selectChatCopilot(store.getState()).topics.Schedule?.shouldShowChatCopilotContent).toBe(false);
  await store.dispatch(ensureSession(chatContext, 'pier'));
  expect(selectChatCopilot(store.getState()).topics.Schedule).toMatchObject({
    chatId: expect.stringMatching(/./),
    chatContext: { configTemplateInstanceId: 'template-1' },
  });
});

test('of two shifts that are opened one after the other, the later one is edited, however late the first has a session', async () => {
  const { api, store } = startConversation(Schedule);
  // Makes the order certain without timers: whatever awaits `held` stops until `release` is
  // called.
  const { held, release } = holdBack();
  api.override(
    rest.post<{ context: CopilotChatContext }>('copilot/createSession', async ({ request }) => {
      // The shift's id becomes the session's id, so the final state tells whose session won.
      const { shiftId: id } = (await request.json()).context;
      if (id === 'first') await held;
      return HttpResponse.json({ record: { id } });
    }),
  );
  const first = store.dispatch(openSession({ chatContext: { ...chatContext, shiftId: 'first' } }));
  await store.dispatch(openSession({ chatContext: { ...chatContext, shiftId: 'second' } }));
  release();
  await first;
  // The first session arrives last and must change neither the chat id nor the context.
  expect(selectChatCopilot(store.getState()).topics.Schedule).toMatchObject({
    chatId: 'second',
    chatContext: { shiftId: 'second' },
  });
});

// As above, but the delay comes one step earlier, while the template is fetched and before any
// session is asked for.
test('the shift that was opened last is edited, though the settings came late for the first one', async () => {
  const { api, store } = startConversation(Schedule);
  const { held, release } = holdBack();
  api.override(
    rest.get('configTemplate/getTemplateForBusiness', async ({ request }) => {
      // The business id is part of the address, so only the first call waits.
      if (request.url.includes('slow')) await held;
      return HttpResponse.json({ record: { instanceId: 'template-1' } });
    }),
    rest.post<{ context: CopilotChatContext }>('copilot/createSession', async ({ request }) =>
      HttpResponse.json({ record: { id: (await request.json()).context.shiftId } }),
    ),
  );
  const first = store.dispatch(ensureSession({ ...chatContext, shiftId: 'first' }, 'slow'));
  await store.dispatch(ensureSession({ ...chatContext, shiftId: 'second' }, 'pier'));
  release();
  await first;
  expect(selectChatCopilot(store.getState()).topics.Schedule).toMatchObject({ chatId: 'second' });
});

test('a renewed session keeps its conversation, somebody else begins another, and no id is stored', async () => {
  startStandInApi();
  const [{ sessionId = '' } = {}, other] = people;
  const session = startTestSession({ sessionId });
  const store = createStore(session.getState(), session.calls);
  store.dispatch(setInitialTopicData(Schedule));
  store.dispatch(setCurrentTopic(Schedule));
  await store.dispatch(openSession({ chatContext }));
  // Hands the session's current state to the store, has a foreign conversation dropped, and tells
  // whether the chat id survived.
  const hasConversation = () => {
    store.dispatch({ type: APP_BRIDGE_FROM_CONTEXT_ACTION, payload: session.getState() });
    store.dispatch(dropForeignConversation());
    return Boolean(selectChatCopilot(store.getState()).topics.Schedule?.chatId);
  };
  await noteRenewal(sessionId, 'renewed');
  expect(hasConversation()).toBe(true);
  // A second renewal in a row: the link to the conversation has to hold across both.
  await noteRenewal('renewed', 'renewed again');
  expect(hasConversation()).toBe(true);
  const stored = JSON.stringify(selectChatCopilot(store.getState()));
  // Checking for "renewed" also covers "renewed again", which contains it.
  for (const id of [sessionId, 'renewed']) expect(stored).not.toContain(id);
  // This id was never noted as a renewal, so it counts as somebody else.
  session.setSessionId(other?.sessionId ?? '');
  expect(hasConversation()).toBe(false);
});

test('a refused session answers what waits for it, and says so', async () => {
  const { api, store, ask, read } = startConversation(Schedule);
  api.override(rest.post('copilot/chat', () => HttpResponse.json({}, { status: 410 })));
  store.dispatch(setShouldShowChatCopilotContent(true));
  await store.dispatch(openSession({ chatContext }));
  // Replaced only now, because the first session has to succeed. The 410 on the chat then leads to
  // a new session, and that one is refused.
  api.override(
    rest.post('copilot/createSession', () =>
      HttpResponse.json({ record: { error: 'Closed' } }, { status: 403 }),
    ),
  );
  await ask('Hi');
  // The waiting question gets the server's own words instead of a general apology.
  await expect.poll(read).toEqual(['Error: Closed']);
  expect(selectChatCopilot(store.getState()).topics.Schedule).toMatchObject({
    chatId: null,
    shouldShowChatCopilotContent: false,
  });
});

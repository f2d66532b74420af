/*
 * Plays the server of the assistant. Session and chat requests each settle on a text, and
 * `answerMessage` wraps it in a record and sends it whole or in pieces. Chat asks `findReply`
 * first and falls back to a stock sentence. Registering and unregistering change the caller's
 * acknowledged topics.
 */
import { HttpResponse } from 'msw';
import { answerStream } from '../../api/answerStream';
import { findCaller, type HandlerSet, rest } from '../../api/rest';
import { findReply } from './replies';

interface SentMessage {
  /** What to answer or, in Base64, to translate. */
  content?: unknown;
}

/** The writing assistant, translations and the chat assistant. With `stream=true` an answer comes word by word. */
export const copilotHandlers: HandlerSet = (records) => [
  rest.post<SentMessage>('copilot/createSession', async ({ request }) => {
    const { content } = await request.json();
    const id = `chat-${crypto.randomUUID()}`;
    // Without content the session opens with an empty response. Otherwise the content must be
    // valid Base64, or `atob` throws.
    return answerMessage(request, content ? `🌍 ${decodeBase64(String(content))}` : '', { id, chatId: id });
  }),
  rest.post<SentMessage>('copilot/chat', async ({ request }) => {
    const { content } = await request.json();
    const reply = findReply(request.headers.get('copilotTopic'), content);
    // The reply is also passed as extra fields, so that its `stepId` and `actions` reach the
    // record.
    if (reply) return answerMessage(request, reply.response, reply);
    // Form data arrives as an object, so only a text that isn't empty is quoted.
    const question = typeof content === 'string' && content ? `You wrote “${content}”. ` : '';
    return answerMessage(
      request,
      `${question}Here’s a crisp idea: free croissants at six 🥐 for the early crew.`,
    );
  }),
  rest.get('copilot/chat/fakeStream', () => HttpResponse.json({})),
  rest.post('copilot/chatVoice', () => HttpResponse.json({ record: { response: 'Who works tomorrow?' } })),
  rest.post('copilot/deleteSession', () => HttpResponse.json({})),
  rest.put('copilot/chat/recordRating', () => HttpResponse.json({})),
  rest.post('copilot/register', ({ request }) => {
    findCaller(records, request).acknowledgedTopics.push(request.headers.get('coPilotTopic') ?? '');
    return HttpResponse.json({});
  }),
  rest.delete('copilot/register', ({ request }) => {
    findCaller(records, request).acknowledgedTopics = [];
    return HttpResponse.json({});
  }),
  rest.get('configTemplate/getTemplateForBusiness', () =>
    HttpResponse.json({
      record: {
        instanceId: 'template-1',
        params: ['enableCopilot', 'enableScheduleAssistantChat'].map((name) => ({
          name,
          booleanValue: true,
        })),
      },
    }),
  ),
];

function answerMessage(request: Request, response = '', fields: object = {}) {
  const { searchParams } = new URL(request.url);
  const requestId = searchParams.get('requestId');
  const record = {
    requestId,
    responseId: `reply-${crypto.randomUUID()}`,
    format: 'text',
    response,
    ...fields,
  };
  // Any value other than exactly "true" gets the whole record as plain JSON.
  if (searchParams.get('stream') !== 'true') return HttpResponse.json({ record });
  // Splits behind each space and so keeps it: "Who works tomorrow?" becomes "Who ", "works " and
  // "tomorrow?", which join to the same text again. The full record follows as the last item.
  const words = response.split(/(?<= )/).map((chunk) => ({ chunk }));
  return answerStream([...words, { record }]);
}

function decodeBase64(text: string) {
  // `atob` gives one character per byte, so the bytes have to be read as UTF-8 afterwards: "w6k="
  // becomes two bytes, then the single letter "é".
  return new TextDecoder().decode(Uint8Array.from(atob(text), (letter) => letter.charCodeAt(0)));
}

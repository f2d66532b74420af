import { HttpResponse } from 'msw';
import { expect, onTestFinished, test } from 'vitest';
import { rest } from '../../../../dev/api/rest';
import { startStandInApi } from '../../../../dev/api/testApi';
import { createStore } from '../../../shell/store/createStore';
import { writingAssistantApi } from './writingAssistantApi';

const question = { copilotId: 'chat', requestId: 'one', content: '<p>Hi</p>', attributes: [] };

test.each([
  {
    name: 'broken inside lines and characters, and without a last line end',
    stream: '{"chunk":"Grü"}\n\n{"chunk":"ße 🥐"}\n{"record":{"requestId":"r","response":""}}',
    reply: {
      responseText: 'Grüße 🥐',
      response: { requestId: 'r', response: 'Grüße 🥐' },
      isStreamDone: true,
    },
  },
  {
    name: 'that breaks off into something else',
    stream: '{"chunk":"Hello"}\n<h1>Bad gateway</h1>\n',
    reply: { responseText: 'Hello', hasFailed: true },
  },
  { name: 'that is refused', status: 500, stream: '', reply: { hasFailed: true } },
])('an answer $name', async ({ stream, status, reply }) => {
  const api = startStandInApi();
  api.override(rest.post('copilot/chat', () => new HttpResponse(sendByteByByte(stream), { status })));
  const store = createStore({ sessionId: 'mine' });
  const { chatWithChunkedStream } = writingAssistantApi.endpoints;
  // The subscription keeps the cache entry in use while the stream is read; the stream ends when
  // its entry is removed.
  const subscription = store.dispatch(chatWithChunkedStream.initiate(question));
  onTestFinished(() => subscription.unsubscribe());
  const readReply = () => chatWithChunkedStream.select(question)(store.getState() as never).data;
  // The reply grows bit by bit, so this polls until it has its final form.
  await expect.poll(() => readReply()).toEqual(reply);

  await store.dispatch(chatWithChunkedStream.initiate(question, { forceRefetch: true, subscribe: false }));
  expect(readReply()).toEqual(reply);
  // The list must have exactly one request, so a second stream would fail here. The content
  // arrives without its paragraph tags.
  expect(api.requests).toMatchObject([
    { body: { content: 'Hi' }, headers: { copilottopic: 'Communications' } },
  ]);
});

function sendByteByByte(text: string) {
  const bytes = new TextEncoder().encode(text);
  return new ReadableStream({
    start(controller) {
      // In UTF-8 "ü" takes two bytes and the croissant four, so pieces also end in the middle of a
      // character.
      for (const byte of bytes) controller.enqueue(new Uint8Array([byte]));
      controller.close();
    },
  });
}

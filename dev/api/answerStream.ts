import { HttpResponse } from 'msw';

const PIECE_BYTES = 23;
const PAUSE_MS = 10;

/** One JSON record a line, sent as a weak signal delivers it: cut anywhere, also inside a line or a character. */
export function answerStream(lines: object[]) {
  const bytes = new TextEncoder().encode(lines.map((line) => JSON.stringify(line)).join('\n'));
  let sent = 0;
  const body = new ReadableStream({
    async pull(controller) {
      await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
      controller.enqueue(bytes.slice(sent, sent + PIECE_BYTES));
      sent += PIECE_BYTES;
      if (sent >= bytes.length) controller.close();
    },
  });
  return new HttpResponse(body, { headers: { 'Content-Type': 'application/x-ndjson' } });
}

import { getApiBase, NO_REDIRECT } from '../../../core/rest/apiBase';
import { buildQuery } from '../../../core/rest/buildQuery';
import { buildAppHeaders } from '../../../core/store/buildAppHeaders';
import type { RootState } from '../../../core/store/rootState';
import type { CopilotReply } from './copilotRecords';

/** One line of a streamed answer: further text, or the closing record. */
interface CopilotStreamLine {
  chunk?: string;
  record?: CopilotReply;
}

/** What arrived together: further text, the closing record, or both. */
export interface ReplyPart {
  text: string;
  record?: CopilotReply;
}

export interface ReplyRequest {
  /** Below the API's base. */
  path: string;
  params?: Record<string, string | null | undefined>;
  topic: string;
  body: unknown;
  signal?: AbortSignal;
}

/** Asks the assistant and yields the answer while it is being written. Fails when the stream does. */
export async function* streamReply(
  app: RootState['app'],
  { path, params, topic, body, signal }: ReplyRequest,
) {
  const response = await fetch(
    `${getApiBase(app.apiPath)}${path}?${buildQuery({ ...params, stream: true })}`,
    {
      ...NO_REDIRECT,
      method: 'POST',
      headers: {
        ...buildAppHeaders(app),
        copilotTopic: topic,
        Accept: 'application/x-ndjson',
        'Content-Type': 'application/json',
      },
      body: JSON.stringify(body),
      signal,
    },
  );
  const { ok, status } = response;
  if (!ok) throw Object.assign(new Error(`HTTP error! status: ${status}`), { status });
  if (!response.body) throw new Error('No readable stream');
  for await (const lines of readLines(response.body)) {
    if (lines.length) yield joinLines(lines);
  }
}

/** The lines that each piece of the stream completes. Pieces end anywhere, even inside a character. */
async function* readLines(body: ReadableStream<Uint8Array>) {
  const reader = body.getReader();
  const decoder = new TextDecoder();
  let unfinished = '';
  try {
    for (;;) {
      const { done, value } = await reader.read();
      const lines = (unfinished + decoder.decode(value, { stream: !done })).split('\n');
      // The last line may lack its end.
      unfinished = done ? '' : (lines.pop() ?? '');
      yield lines.filter((line) => line.trim());
      if (done) return;
    }
  } finally {
    // Whoever stops listening half-way needn't pay for the rest.
    reader.cancel().catch(() => {});
  }
}

function joinLines(lines: string[]): ReplyPart {
  const parsed = lines.map((line) => JSON.parse(line) as CopilotStreamLine);
  return {
    text: parsed.map(({ chunk = '' }) => chunk).join(''),
    record: parsed.findLast(({ chunk, record }) => !chunk && record)?.record,
  };
}

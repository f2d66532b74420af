import { failAfter } from '../../../core/platform/failAfter';
import type { CopilotReply } from './copilotRecords';
import { type EndpointStore, LONGEST_WAIT_MS, openStream, type ReplyRequest } from './openStream';
import { readReply } from './readReply';

/** One line of a streamed answer: further text, or the closing record. */
interface CopilotStreamLine {
  chunk?: string | null;
  record?: CopilotReply | null;
}

/** What arrived together: further text, the closing record, or both. */
export interface ReplyPart {
  text: string;
  record?: CopilotReply;
}

/**
 * Asks the assistant and yields the answer while it is being written. Fails when the stream does or falls silent,
 * unless the closing record has come: then nothing is missing.
 */
export async function* streamReply(store: EndpointStore, request: ReplyRequest) {
  const stream = await openStream(store, request);
  let isComplete = false;
  try {
    for await (const lines of readLines(stream)) {
      const { isBroken, ...part } = joinLines(lines);
      isComplete ||= Boolean(part.record);
      if (part.text || part.record) yield part;
      if (isBroken) throw new Error('No line of an answer');
    }
  } catch (error) {
    if (!isComplete) throw error;
  }
}

/** The lines that each piece of the stream completes. Pieces end anywhere, even inside a character. */
async function* readLines(body: ReadableStream<Uint8Array>) {
  const reader = body.getReader();
  const decoder = new TextDecoder();
  let unfinished = '';
  try {
    for (;;) {
      const { done, value } = await failAfter(LONGEST_WAIT_MS, reader.read());
      const lines = (unfinished + decoder.decode(value, { stream: !done })).split('\n');
      // The last line of the stream may lack its line break.
      unfinished = done ? '' : (lines.pop() ?? '');
      yield lines.filter((line) => line.trim());
      if (done) return;
    }
  } catch (error) {
    // The stream may have broken off just behind a whole line.
    if (unfinished.trim()) yield [unfinished];
    throw error;
  } finally {
    // Ends the download when nobody reads on: phones pay for their data.
    reader.cancel().catch(() => {});
  }
}

/** What the lines say, up to one that is none: a gateway's page, or what was cut off. */
function joinLines(lines: string[]): ReplyPart & { isBroken: boolean } {
  const parsed = lines.map(parseLine);
  const isBroken = parsed.includes(undefined);
  const readable = isBroken ? parsed.slice(0, parsed.indexOf(undefined)) : parsed;
  return {
    isBroken,
    text: readable.map((line) => line?.chunk ?? '').join(''),
    record: readReply(readable.findLast((line) => !line?.chunk && line?.record)?.record),
  };
}

function parseLine(line: string): CopilotStreamLine | undefined {
  try {
    return JSON.parse(line) ?? undefined;
  } catch {
    return undefined;
  }
}

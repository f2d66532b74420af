import type { StoreDispatch } from '../../../core/store/hooks';
import type { CopilotReply } from '../../assistant/api/copilotRecords';
import type { EndpointStore, ReplyRequest } from '../../assistant/api/openStream';
import { streamReply } from '../../assistant/api/streamReply';

/** An answer of the assistant while it is being written. */
export interface StreamedReply {
  /** All the text so far. */
  responseText?: string;
  /** The closing record, with the whole text as its `response`. */
  response?: CopilotReply;
  isStreamDone?: boolean;
  /** The stream broke off: nothing more will come. */
  hasFailed?: boolean;
}

/** After this, an answer that has stopped counts as broken off. */
const LONGEST_SILENCE_MS = 25_000;

interface CacheEntry extends EndpointStore {
  dispatch: StoreDispatch;
  updateCachedData: (change: (reply: StreamedReply) => void) => void;
  cacheDataLoaded: Promise<unknown>;
  cacheEntryRemoved: Promise<void>;
}

/**
 * The parts of a query that fills its cache entry from a stream. The same question asked again shows the same
 * entry and starts no second stream. When nobody looks at the entry any more, the stream ends with it.
 */
export function streamedQuery<Question>(
  buildRequest: (question: Question) => Omit<ReplyRequest, 'signal'>,
  handleFailure?: (error: unknown, dispatch: StoreDispatch) => void,
) {
  return {
    // An entry needs data before the stream can add to it.
    queryFn: () => ({ data: {} as StreamedReply }),
    merge: () => undefined,
    async onCacheEntryAdded(question: Question, entry: CacheEntry) {
      const controller = new AbortController();
      entry.cacheEntryRemoved.then(() => controller.abort());
      await entry.cacheDataLoaded;
      const request = { ...buildRequest(question), signal: controller.signal };
      const waitOn = () => setTimeout(() => controller.abort(), LONGEST_SILENCE_MS);
      let silence = waitOn();
      try {
        for await (const { text, record } of streamReply(entry, request)) {
          clearTimeout(silence);
          silence = waitOn();
          entry.updateCachedData((reply) => {
            if (text) reply.responseText = (reply.responseText ?? '') + text;
            if (record) reply.response = { ...record, response: reply.responseText };
          });
        }
        entry.updateCachedData((reply) => {
          reply.isStreamDone = true;
        });
      } catch (error) {
        entry.updateCachedData((reply) => {
          reply.hasFailed = true;
        });
        handleFailure?.(error, entry.dispatch);
      }
      clearTimeout(silence);
    },
  };
}

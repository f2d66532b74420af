/*
 * Adds the assistant's endpoints to the shared `communicationApi`: a session is created, messages
 * go out under its id, answers are rated, and the session is deleted. Chat and translation each
 * come twice, as a mutation that delivers the answer whole and as a query that streams it, with
 * the same body. Creating a session puts its id into the store and deleting clears it, yet a
 * message carries the id that its caller passes as `copilotId`. Translation goes through
 * `createSession` as well, but leaves the stored id alone.
 */
import { CopilotTopic } from '../../../core/vocabulary/CopilotTopic';
import { removeTags } from '../../../ui/text/stripTags';
import type { CopilotReply } from '../../assistant/api/copilotRecords';
import { isSessionGone } from '../../assistant/api/isSessionGone';
import type { ChatContext } from '../../assistant/shared/buildChatContext';
import type { CopilotAttributeName, TranslationCategory } from '../shared/writingHelpVocabulary';
import { noteForgottenSession, setCopilotId } from '../state/writingSessionSlice';
import { communicationApi, leaveToCaller } from './communicationApi';
import { type StreamedReply, streamedQuery } from './streamedQuery';

export interface CopilotAttribute {
  name: CopilotAttributeName;
  value: unknown;
}

interface ChatMessage {
  /** "Communications" when absent. */
  copilotTopic?: string;
  /**
   * Goes into the `coPilotSessionId` parameter; the endpoints don't read it from the store
   * themselves.
   */
  copilotId: string;
  /** A new one for each message. */
  requestId: string;
  /** Its tags are removed, except for a translation. */
  content: string;
  /** The answer that this message asks to change. */
  parentRequestId?: string;
  attributes: CopilotAttribute[];
  isTranslate?: boolean;
}

interface Translation {
  /** The HTML to translate, as Base64 of its UTF-8 bytes. */
  message: string;
  /**
   * The category has no field of its own in the request: it travels inside `context`, which is
   * sent as it is.
   */
  context: ChatContext & { translationCategory: TranslationCategory };
  /** A new number asks again after a failure, which would be remembered otherwise. */
  attempt?: number;
}

interface Rating {
  copilotTopic?: string;
  copilotId: string;
  requestId: string;
  /**
   * The scores are nullable but not optional: a `null` stays in a JSON body, where `undefined`
   * would drop out.
   */
  rating: number | null;
  helpful: number | null;
  honest: number | null;
  harmless: number | null;
  comment: string | null;
  content?: string;
}

/**
 * The `copilotTopic` of both translation endpoints, whatever topic their `context` names.
 */
const TRANSLATION = 'Translation';

/** The assistant that writes and translates posts, comments and announcements. */
export const writingAssistantApi = communicationApi.injectEndpoints({
  endpoints: (build) => ({
    /** Puts the id of the session into the store, for the messages that follow. */
    createCopilotSession: build.mutation<{ chatId?: string } | undefined, ChatContext>({
      query: (context) => ({
        url: '/copilot/createSession',
        method: 'POST',
        headers: { copilotTopic: context.topic },
        body: { context },
      }),
      // Both the answer and its `record` may be absent. The result is `undefined` then, and the
      // store gets `null` for an id.
      transformResponse: (answer?: { record?: { chatId?: string } }) => answer?.record,
      onQueryStarted(_, { dispatch, queryFulfilled }) {
        // The id is known only once the request has succeeded. The second argument takes the
        // rejection, so a failure stores nothing here and the old id stays.
        queryFulfilled.then(({ data }) => dispatch(setCopilotId(data?.chatId ?? null)), leaveToCaller);
      },
    }),
    deleteCopilotSession: build.mutation<unknown, string>({
      query: (coPilotSessionId) => ({
        url: '/copilot/deleteSession',
        method: 'POST',
        params: { coPilotSessionId },
        headers: { copilotTopic: CopilotTopic.Communications },
      }),
      // Clears the id as the request starts, not when it succeeds, so the store forgets the
      // session even if the server fails to delete it.
      onQueryStarted: (_, { dispatch }) => void dispatch(setCopilotId(null)),
    }),
    sendCopilotMessage: build.mutation<CopilotReply, ChatMessage>({
      query: (message) => ({
        url: '/copilot/chat',
        method: 'POST',
        params: { coPilotSessionId: message.copilotId, requestId: message.requestId },
        headers: { copilotTopic: message.copilotTopic ?? CopilotTopic.Communications },
        body: describeMessage(message),
      }),
      transformResponse: (answer: { record: CopilotReply }) => answer.record,
    }),
    chatWithChunkedStream: build.query<StreamedReply, ChatMessage>(
      streamedQuery(
        (message) => ({
          path: 'copilot/chat',
          params: { coPilotSessionId: message.copilotId, requestId: message.requestId },
          topic: message.copilotTopic ?? CopilotTopic.Communications,
          body: describeMessage(message),
        }),
        (error, dispatch) => isSessionGone(error) && dispatch(noteForgottenSession()),
      ),
    ),
    translateMessage: build.mutation<CopilotReply, Translation>({
      // `attempt` isn't sent, here or in the streamed version. It matters only as part of a
      // query's argument, which decides whether a remembered result is used again.
      query: ({ context, message }) => ({
        url: '/copilot/createSession',
        method: 'POST',
        headers: { copilotTopic: TRANSLATION },
        body: { context, content: message },
      }),
      transformResponse: (answer: { record: CopilotReply }) => answer.record,
    }),
    translateMessageWithChunkedStream: build.query<StreamedReply, Translation>(
      streamedQuery(({ context, message }) => ({
        path: 'copilot/createSession',
        topic: TRANSLATION,
        body: { context, content: message },
      })),
    ),
    recordCopilotRating: build.mutation<unknown, Rating>({
      // What isn't named here, the scores and the comment, stays together in `rating` and becomes
      // the body. The default gives `removeTags` a string when no content is passed.
      query: ({ copilotTopic, copilotId, requestId, content = '', ...rating }) => ({
        url: '/copilot/chat/recordRating',
        method: 'PUT',
        params: { coPilotSessionId: copilotId, requestId },
        headers: { copilotTopic: copilotTopic ?? CopilotTopic.Communications },
        body: { ...rating, content: removeTags(content) },
      }),
    }),
  }),
});

export const {
  useCreateCopilotSessionMutation,
  useDeleteCopilotSessionMutation,
  useSendCopilotMessageMutation,
  useLazyChatWithChunkedStreamQuery,
  useTranslateMessageMutation,
  useLazyTranslateMessageWithChunkedStreamQuery,
  useRecordCopilotRatingMutation,
} = writingAssistantApi;

/**
 * Builds the body for both ways to chat, so that a streamed message and a plain one can't differ.
 * For example, "one<br>two" becomes two lines, but stays as it is with `isTranslate`, because a
 * translation needs its HTML.
 */
function describeMessage({ content, isTranslate, attributes, parentRequestId }: ChatMessage) {
  // Without its tag, a line break would join the words around it.
  const text = isTranslate ? content : removeTags(content.replaceAll('<br>', '\n'));
  return { content: text, attributes, parentRequestId };
}

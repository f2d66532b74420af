import { formatIsoDate } from '../../../core/dates/formatDates';
import { isRefusal } from '../../../core/rest/createApiClient';
import { nameSignIn } from '../../../core/session/keptRenewals';
import type { CallSession } from '../../../core/store/callSession';
import { ServerErrorStatus } from '../../../core/store/errorStatus';
import type { StoreDispatch } from '../../../core/store/hooks';
import type { RootState } from '../../../core/store/rootState';
import { CopilotMessageStatus } from '../../../core/vocabulary/CopilotMessageStatus';
import { CopilotReplyActionType } from '../../../core/vocabulary/CopilotReplyActionType';
import type { CopilotTopic } from '../../../core/vocabulary/CopilotTopic';
import { i18n } from '../../../i18n/i18n';
import {
  addHistoryItem,
  findAwaited,
  removeActionsFromHistoryItem,
  selectChatCopilot,
  setChatContext,
  setChatId,
  setShouldShowChatCopilotContent,
  setStepId,
  setUserSessionIdChat,
  updateHistoryItemPending,
  updateIsFirstMessageReceived,
} from '../state/chatCopilotSlice';
import { isOpen } from '../state/chatCopilotState';
import { conversationApi } from './conversationApi';
import type { CopilotChatContext, CopilotReply, CopilotSendArgs } from './copilotRecords';
import { SUBMITTING } from './formRecords';
import { isSessionGone } from './isSessionGone';
import { raiseRefreshEvents } from './raiseRefreshEvents';

interface NewSession {
  chatContext: CopilotChatContext;
  fieldName?: string;
  /** From `beginOpening`, where the opening has begun before. */
  isNewest?: () => boolean;
}

/** What a thunk of the conversation is. The last argument knows the screen's session. */
export type Step<Result = Promise<void>> = (
  dispatch: StoreDispatch,
  getState: () => RootState,
  session?: CallSession,
) => Result;

const { chatCreate, chatDelete, chatSendMessageText, chatWithChunkedStream } = conversationApi.endpoints;

/** The conversation holds every answer; the API layer needn't keep another copy. */
const untracked = { track: false };

/** Puts a message into its topic's conversation and, in time, an answer beside it: the assistant's, or what went wrong. */
export function sendMessage(message: CopilotSendArgs): Step {
  return async (dispatch, getState) => {
    const { topic, fieldName, responseWithActions } = message;
    const choices = message.choices ?? findChoices(getState(), message);
    if (responseWithActions?.responseId) dispatch(removeActionsFromHistoryItem(responseWithActions, topic));
    if (!findAwaited(getState(), message)) dispatch(addHistoryItem({ ...message, choices }, topic));

    const isStreamed =
      selectChatCopilot(getState()).topics[topic]?.isStreamResponseEnabled && !message.formContent;
    const { initiate } = isStreamed ? chatWithChunkedStream : chatSendMessageText;
    const { data, error } = await dispatch(initiate(message, untracked));
    // What has changed has changed, also for somebody who has closed the chat meanwhile.
    const isHostTold = raiseRefreshEvents(data?.actions);
    const exchange = findAwaited(getState(), message);
    if (!exchange) return;

    if (data && saysSomething(data, message)) {
      const response = data.response?.trim() ? data.response : describeSuccess(data);
      const answer = { status: CopilotMessageStatus.Success, fieldName, ...data, response };
      dispatch(setStepId(data.stepId || null, topic));
      dispatch(updateHistoryItemPending(answer, topic));
      if (isHostTold) {
        const actionTypes = [CopilotReplyActionType.Refresh];
        const responseId = data.responseId ?? exchange.response.id;
        dispatch(removeActionsFromHistoryItem({ responseId, isTitleResponse: true, actionTypes }, topic));
      }
    } else if (isSessionGone(error) && !message.isSentAgain) {
      dispatch(renewSession(message));
    } else {
      // What somebody has begun to read stays.
      const response = [exchange.response.content, explain(error, message)].filter(Boolean).join('\n\n');
      const failure = {
        status: CopilotMessageStatus.Error,
        fieldName,
        response,
        actions: choices,
        isUnsettled: isAnswerLost(error),
      };
      dispatch(updateHistoryItemPending(failure, topic));
    }
    dispatch(updateIsFirstMessageReceived(undefined, topic));
  };
}

/**
 * Whether the next try means the same request, and keeps its id. After a failure of the server's own, which a gateway's isn't,
 * it needs another one: the server may take none twice.
 */
function isAnswerLost(error: unknown) {
  const { status } = (error ?? {}) as { status?: unknown };
  return Boolean(error) && !isRefusal(error) && status !== ServerErrorStatus.InternalServiceError;
}

/**
 * A form that was taken needs no words, nor does one of the assistant's own choices, as to publish a shift: whoever is told
 * that it failed publishes twice. A question without any has no answer.
 */
const saysSomething = (
  { response, actions }: CopilotReply,
  { formContent, visibleContent }: CopilotSendArgs,
) => Boolean(response?.trim() || actions?.length || formContent || visibleContent);

/** For an answer that has nothing to show: whoever has published a shift wants to know that it worked. */
const describeSuccess = ({ actions = [] }: CopilotReply) =>
  actions.some(({ type }) => type !== CopilotReplyActionType.Refresh) ? undefined : i18n.t('global:done');

function findChoices(state: RootState, { topic, responseWithActions }: CopilotSendArgs) {
  const history = selectChatCopilot(state).topics[topic]?.chatHistory ?? [];
  const offer = history.findLast(({ response }) => response.id === responseWithActions?.responseId);
  // A title would take the place of what went wrong.
  return offer?.response.actions.flatMap(({ type, card }) =>
    card?.body ? { type, card: { ...card, title: undefined } } : [],
  );
}

/** By topic, who has asked last for a session. */
const newest = new Map<string, object>();

/** Begins an opening of the topic. Tells from then on whether no other has begun since: that one may be about another shift. */
export function beginOpening(topic: string) {
  const opening = {};
  newest.set(topic, opening);
  return () => newest.get(topic) === opening;
}

/**
 * Begins a session on the server and sends what waits for one. Of two openings, the later one counts, whichever session is
 * there first.
 */
export function openSession({ chatContext, fieldName, isNewest }: NewSession): Step {
  return async (dispatch, getState) => {
    const topic = chatContext.topic as CopilotTopic;
    const isWanted = isNewest ?? beginOpening(topic);
    const { sessionId = '' } = getState().app;
    const { data: chatId, error } = await dispatch(chatCreate.initiate({ chatContext }, untracked));
    if (!isWanted()) {
      if (chatId) dispatch(chatDelete.initiate({ chatId, topic }, untracked));
    } else if (chatId) {
      dispatch(setChatId({ chatId, fieldName }, topic));
      dispatch(setChatContext(chatContext, topic));
      dispatch(setUserSessionIdChat(nameSignIn(sessionId), topic));
      dispatch(sendWaitingMessages(topic));
    } else {
      const response = explain(error);
      dispatch(updateHistoryItemPending({ status: CopilotMessageStatus.Error, fieldName, response }, topic));
      dispatch(setChatId({ chatId: null, fieldName }, topic));
      dispatch(hideChat(topic));
    }
  };
}

/** There is no session to be had. Whoever has closed the chat meanwhile needn't hear of it. */
export function hideChat(topic: CopilotTopic): Step<void> {
  return (dispatch, getState) => {
    const isShown = selectChatCopilot(getState()).topics[topic]?.shouldShowChatCopilotContent;
    if (isShown) dispatch(setShouldShowChatCopilotContent(false, topic));
  };
}

/** Asks again what an expired session or an earlier page has left without an answer. */
export function sendWaitingMessages(topic: CopilotTopic): Step {
  return async (dispatch, getState) => {
    const { chatId, chatHistory = [] } = selectChatCopilot(getState()).topics[topic] ?? {};
    const calls = dispatch(conversationApi.util.getRunningMutationsThunk());
    const underWay = calls.map(({ arg }) => (arg.originalArgs as Partial<CopilotSendArgs>).requestId);
    for (const { message } of chatHistory.filter(isOpen)) {
      if (!message || underWay.includes(message.requestId)) continue;
      // Only a message that has met an expired session gets a new one: a second such answer ends it.
      dispatch(sendMessage({ ...message, chatId, isSentAgain: chatId !== message.chatId }));
    }
  };
}

/** The server has let the session expire: the next one takes over, and answers the message. */
export function renewSession({ topic, chatId }: Pick<CopilotSendArgs, 'topic' | 'chatId'>): Step {
  return async (dispatch, getState) => {
    if (chatId) dispatch(chatDelete.initiate({ chatId, topic }, untracked));
    const context = selectChatCopilot(getState()).topics[topic]?.chatContext;
    if (!context) return;
    const chatContext = { ...context, date: formatIsoDate(new Date()) };
    await dispatch(openSession({ chatContext }));
  };
}

/** The server's own words, if it has any. */
function explain(error: unknown, { formContent }: Partial<CopilotSendArgs> = {}) {
  const { data } = (error ?? {}) as { data?: { record?: { error?: string } } };
  // Whoever hears no more than that it failed creates a shift twice.
  const mayBeSaved = isAnswerLost(error) && SUBMITTING.includes(formContent?.button ?? '');
  const words = mayBeSaved
    ? i18n.t('chatCopilot:changes-may-have-been-saved')
    : i18n.t('chatCopilot:default-error-message');
  return data?.record?.error || words;
}

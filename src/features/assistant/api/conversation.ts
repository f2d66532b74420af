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

/** A thunk of the conversation. Its last argument knows the screen's session. */
export type Step<Result = Promise<void>> = (
  dispatch: StoreDispatch,
  getState: () => RootState,
  session?: CallSession,
) => Result;

const { chatCreate, chatDelete, chatSendMessageText, chatWithChunkedStream } = conversationApi.endpoints;

/** The conversation holds every answer; the API layer needn't keep another copy. */
const untracked = { track: false };

/** Puts a message into its topic's conversation and, in time, the assistant's answer beside it, or what went wrong. */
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
    // The host hears of a change also when somebody has closed the chat meanwhile.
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
      // The part of an answer that has come stays: somebody may be reading it.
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
 * Whether the server may have done what it was asked, and only its answer got lost. The next try then keeps the
 * request's id. After a failure of the server itself, unlike a gateway's, it needs another id: the server may take none
 * twice.
 */
function isAnswerLost(error: unknown) {
  const { status } = (error ?? {}) as { status?: unknown };
  return Boolean(error) && !isRefusal(error) && status !== ServerErrorStatus.InternalServiceError;
}

/**
 * Whether a reply answers the message. A question needs words or actions. A form doesn't, nor does a choice that the
 * assistant has offered, such as to publish a shift: people who are told that it failed publish twice.
 */
const saysSomething = (
  { response, actions }: CopilotReply,
  { formContent, visibleContent }: CopilotSendArgs,
) => Boolean(response?.trim() || actions?.length || formContent || visibleContent);

/** For an answer that has nothing to show: people who have published a shift want to know that it worked. */
const describeSuccess = ({ actions = [] }: CopilotReply) =>
  actions.some(({ type }) => type !== CopilotReplyActionType.Refresh) ? undefined : i18n.t('global:done');

function findChoices(state: RootState, { topic, responseWithActions }: CopilotSendArgs) {
  const history = selectChatCopilot(state).topics[topic]?.chatHistory ?? [];
  const offer = history.findLast(({ response }) => response.id === responseWithActions?.responseId);
  // Without its title, which would take the place of what went wrong.
  return offer?.response.actions.flatMap(({ type, card }) =>
    card?.body ? { type, card: { ...card, title: undefined } } : [],
  );
}

/** By topic, the opening that has begun last. */
const newest = new Map<string, object>();

/**
 * Begins an opening of the topic. The returned function tells whether it is still the last one: the next may be about
 * another shift.
 */
export function beginOpening(topic: string) {
  const opening = {};
  newest.set(topic, opening);
  return () => newest.get(topic) === opening;
}

/**
 * Begins a session on the server and sends what waits for one. Of two openings, the later one counts, whichever session
 * is there first.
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

/** Says that there is no session to be had, unless somebody has closed the chat meanwhile. */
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
      // A message that has met an expired session is sent once more, in a new one. It fails when that has expired, too.
      dispatch(sendMessage({ ...message, chatId, isSentAgain: chatId !== message.chatId }));
    }
  };
}

/** Opens another session in place of an expired one. It answers the messages that are still waiting. */
export function renewSession({ topic, chatId }: Pick<CopilotSendArgs, 'topic' | 'chatId'>): Step {
  return async (dispatch, getState) => {
    if (chatId) dispatch(chatDelete.initiate({ chatId, topic }, untracked));
    const context = selectChatCopilot(getState()).topics[topic]?.chatContext;
    if (!context) return;
    const chatContext = { ...context, date: formatIsoDate(new Date()) };
    await dispatch(openSession({ chatContext }));
  };
}

/** What went wrong, in the server's own words if it has any. */
function explain(error: unknown, { formContent }: Partial<CopilotSendArgs> = {}) {
  const { data } = (error ?? {}) as { data?: { record?: { error?: string } } };
  // People who only read that it failed create a shift twice.
  const mayBeSaved = isAnswerLost(error) && SUBMITTING.includes(formContent?.button ?? '');
  const words = mayBeSaved
    ? i18n.t('chatCopilot:changes-may-have-been-saved')
    : i18n.t('chatCopilot:default-error-message');
  return data?.record?.error || words;
}

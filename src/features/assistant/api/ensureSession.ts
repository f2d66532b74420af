import { nameSignIn } from '../../../core/session/keptRenewals';
import { ConfigTemplateType } from '../../../core/vocabulary/ConfigTemplateType';
import type { CopilotTopic } from '../../../core/vocabulary/CopilotTopic';
import { isDeepEqual } from '../../../ui/forms/isDeepEqual';
import { clearChat, selectChatCopilot } from '../state/chatCopilotSlice';
import { businessTemplateApi } from './businessTemplateApi';
import { beginOpening, hideChat, openSession, type Step } from './conversation';
import type { CopilotChatContext } from './copilotRecords';

const { getBusinessTemplate } = businessTemplateApi.endpoints;

/**
 * Opens a session for this context, unless the topic has one. A failure hides the chat's content. Nothing happens when
 * the topic has been opened anew meanwhile.
 */
export function ensureSession(
  context: Omit<CopilotChatContext, 'configTemplateInstanceId'>,
  businessId = '',
): Step {
  return async (dispatch, getState) => {
    const topic = context.topic as CopilotTopic;
    const isNewest = beginOpening(topic);
    const question = { businessId, templateType: ConfigTemplateType.Copilot };
    const template = await dispatch(getBusinessTemplate.initiate(question, { subscribe: false }));
    if (!isNewest()) return;
    const configTemplateInstanceId = template.data?.instanceId;
    if (!configTemplateInstanceId) return dispatch(hideChat(topic));

    const chatContext = { ...context, configTemplateInstanceId };
    const known = selectChatCopilot(getState()).topics[topic];
    if (!known?.chatId || !isDeepEqual(known.chatContext, chatContext))
      await dispatch(openSession({ chatContext, isNewest }));
  };
}

/** Throws the open topic's conversation away when somebody has signed in since it began. */
export function dropForeignConversation(): Step<void> {
  return (dispatch, getState) => {
    const { topics, currentTopic } = selectChatCopilot(getState());
    const known = topics[currentTopic]?.userSessionIdChat;
    if (known && known !== nameSignIn(getState().app.sessionId)) dispatch(clearChat());
  };
}

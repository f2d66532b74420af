import { CopilotRate } from '../../../core/vocabulary/CopilotRate';
import type { CopilotTopic } from '../../../core/vocabulary/CopilotTopic';
import type { CopilotFeedback } from '../shared/copilotVocabulary';
import {
  selectChatCopilot,
  setStepId,
  updateHistoryItemRate,
  updateLastHistoryFormActions,
} from '../state/chatCopilotSlice';
import { findCurrent } from '../state/chatCopilotState';
import { chatCopilotApi } from './chatCopilotApi';
import type { CopilotReply } from './copilotRecords';
import type { FormContent } from './formRecords';
import { readReply } from './readReply';

/** Which conversation, and which message or answer in it. */
interface Place {
  topic: CopilotTopic;
  chatId?: string | null;
  requestId: string;
}

/** What can be done beside talking: speaking, filling in forms, rating answers and seeing their pictures. */
export const answersApi = chatCopilotApi.injectEndpoints({
  endpoints: (build) => ({
    refreshForm: build.mutation<CopilotReply | undefined, Place & { formContent: FormContent }>({
      query: ({ formContent: content, ...place }) => ({
        ...describeCall('/copilot/chat', place),
        method: 'POST',
        body: { content, stepId: 'refreshForm' },
      }),
      transformResponse: (answer: { record?: CopilotReply }) => readReply(answer.record),
      async onQueryStarted({ topic }, { dispatch, getState, queryFulfilled }) {
        const findForm = () => findCurrent(selectChatCopilot(getState()).topics[topic]?.chatHistory)?.id;
        const changed = findForm();
        const data = await queryFulfilled.then((answer) => answer.data, ignoreFailure);
        // Another form may have taken its place in the meantime.
        if (!data?.actions?.length || findForm() !== changed) return;
        dispatch(setStepId(data.stepId || null, topic));
        dispatch(updateLastHistoryFormActions(data, topic));
      },
    }),
    /** Gives what was said as a text. */
    chatSendMessageVoice: build.mutation<string | undefined, Place & { recording: Blob }>({
      query: ({ recording, ...place }) => ({
        ...describeCall('/copilot/chatVoice', place),
        method: 'POST',
        body: describeRecording(recording),
      }),
      transformResponse: (answer: { record?: CopilotReply }) => readReply(answer.record)?.response,
    }),
    /** Shows the rating at once, and takes it back when that fails. `requestId` is the answer's `responseId`. */
    chatRecordRate: build.mutation<unknown, Place & { body: CopilotFeedback }>({
      query: ({ body, ...place }) => ({
        ...describeCall('/copilot/chat/recordRating', place),
        method: 'PUT',
        body,
      }),
      onQueryStarted({ topic, requestId: id, body }, { dispatch, getState, queryFulfilled }) {
        const { topics } = selectChatCopilot(getState());
        const rated = topics[topic]?.chatHistory.find(({ response }) => response.id === id);
        const show = (rate = CopilotRate.Default) => dispatch(updateHistoryItemRate({ id, rate }, topic));
        show(RATES[body.rating]);
        queryFulfilled.catch(() => show(rated?.response.rate));
      },
    }),
    /** Gives a local address of the picture. */
    loadImage: build.query<string, string>({
      query: (url) => ({ url, readAnswer: async (response) => URL.createObjectURL(await response.blob()) }),
      keepUnusedDataFor: Number.POSITIVE_INFINITY,
    }),
  }),
});

export const { useRefreshFormMutation, useChatRecordRateMutation, useLoadImageQuery } = answersApi;

const RATES: Partial<Record<number, CopilotRate>> = { 1: CopilotRate.Liked, [-1]: CopilotRate.Disliked };

const ignoreFailure = () => undefined;

const describeCall = (url: string, { topic, chatId, requestId }: Place) => ({
  url,
  params: { coPilotSessionId: chatId, requestId },
  headers: { copilotTopic: topic },
});

/** The file is named after its type alone: "audio/mp3;codecs=opus" becomes "audio.mp3". */
function describeRecording(recording: Blob) {
  const [type = ''] = recording.type.split(';');
  const form = new FormData();
  form.append('file', recording, type.replace('/', '.'));
  return form;
}

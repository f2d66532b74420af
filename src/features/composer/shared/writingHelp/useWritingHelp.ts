import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useForm, useFormContext, useWatch } from 'react-hook-form';
import type { CopilotTopic } from '../../../../core/vocabulary/CopilotTopic';
import { useSnackbarMessage } from '../../../../ui/feedback/useSnackbarMessage';
import {
  type CopilotAttribute,
  useRecordCopilotRatingMutation,
} from '../../../content/api/writingAssistantApi';
import {
  CopilotMessageAction,
  CopilotMessageLength,
  CopilotMessageTone,
} from '../../../content/shared/writingHelpVocabulary';
import type { ComposerFields } from '../composerFields';
import { hasText } from '../findMessageProblem';
import type { CopilotRequest } from './useSendCopilotMessage';

interface WritingHelpOptions {
  topic: CopilotTopic;
  /** From `useWritingSession`. Without one there is no help. */
  copilotId: string | null;
  /** What the assistant is told about the text, asked for with each request. */
  describe: () => { postCategory: string; extraAttributes?: CopilotAttribute[] };
}

/** What the author wants to have written. */
export interface DraftWishes {
  prompt: string;
  copilotMessageTone: CopilotMessageTone;
  copilotMessageLength: CopilotMessageLength;
}

/** A text of the assistant, as the editor stores it. */
export interface WrittenDraft {
  html: string;
  /** Names the answer. Without it nobody can rate it. */
  requestId?: string;
}

interface TakenDraft extends WrittenDraft {
  /** What the draft has replaced. */
  earlierHtml: string;
}

export type WritingHelp = ReturnType<typeof useWritingHelp>;

/**
 * Has the composer's message written or improved by the assistant. Call it inside the composer's form and hand the
 * result to `HelpedMessage`, `WritingHelpMenu` and the editor. Send nothing while `isBusy`.
 */
export function useWritingHelp({ topic, copilotId, describe }: WritingHelpOptions) {
  const { control, getValues } = useFormContext<ComposerFields>();
  const wishes = useForm<DraftWishes>({
    defaultValues: {
      prompt: '',
      copilotMessageTone: CopilotMessageTone.Casual,
      copilotMessageLength: CopilotMessageLength.Short,
    },
  });
  const showMessage = useSnackbarMessage();
  const [recordRating] = useRecordCopilotRatingMutation();
  const [isAsking, setAsking] = useState(false);
  const [request, setRequest] = useState<CopilotRequest>();
  const [isWriting, setWriting] = useState(false);
  const [draft, setDraft] = useState<TakenDraft>();
  const [incomingHtml, setIncomingHtml] = useState('');
  const firstAnswerId = useRef<string>(undefined);

  const hasMessage = useWatch({ control, name: 'message', compute: hasText });
  const forgetPrompt = useEffectEvent(() => !isAsking && wishes.resetField('prompt'));
  useEffect(() => {
    if (!hasMessage) forgetPrompt();
  }, [hasMessage]);

  function ask(action: CopilotMessageAction, copilotMessage: string) {
    if (!copilotId || request) return;
    const { prompt, ...manner } = wishes.getValues();
    setRequest({
      copilotId,
      copilotTopic: topic,
      action,
      copilotMessage,
      parentRequestId: firstAnswerId.current,
      ...manner,
      ...describe(),
    });
  }

  function release() {
    setRequest(undefined);
    setWriting(false);
  }

  return {
    topic,
    copilotId,
    wishes,
    hasMessage,
    isAsking,
    setAsking,
    request,
    isBusy: request !== undefined,
    isWriting,
    draft,
    generate: () => ask(CopilotMessageAction.Generate, wishes.getValues('prompt')),
    improve: () => ask(CopilotMessageAction.Improve, getValues('message')),
    startWriting() {
      setWriting(true);
      setAsking(false);
    },
    release,
    /** Without a draft, the text stays as it was. */
    finish(written?: WrittenDraft) {
      release();
      if (!written) return showMessage('error');
      firstAnswerId.current ??= written.requestId;
      setDraft({ ...written, earlierHtml: getValues('message') });
      setIncomingHtml(written.html);
    },
    undo: () => draft && setIncomingHtml(draft.earlierHtml),
    /** For the editor of the message. */
    editor: {
      disabled: request !== undefined,
      copilotTextResponse: incomingHtml,
      setCopilotTextResponse: setIncomingHtml,
    },
    /** Tells the assistant what has become of its draft. */
    async recordSentText(content: string) {
      if (!copilotId || !draft?.requestId) return;
      const noOpinion = { rating: null, helpful: null, honest: null, harmless: null, comment: null };
      await recordRating({
        copilotTopic: topic,
        copilotId,
        requestId: draft.requestId,
        ...noOpinion,
        content,
      });
    },
  };
}

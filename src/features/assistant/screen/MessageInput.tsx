/*
 * A form that takes a question as typed text or as speech and sends it to the assistant. The
 * parent, through the ref, and the voice hook share one `write` function that puts a text into the
 * field. Sending clears the field, waits for the request, then reads the store to decide whether
 * the question has to come back. During a recording a box replaces the field, and sending is
 * disabled then as well as while an answer is under way.
 */
import styled from '@emotion/styled';
import { type Ref, useCallback, useImperativeHandle } from 'react';
import { useStore } from 'react-redux';
import { useIsConsole } from '../../../core/session/AppContext';
import { useStoreDispatch } from '../../../core/store/hooks';
import type { RootState } from '../../../core/store/rootState';
import { CopilotMessageStatus } from '../../../core/vocabulary/CopilotMessageStatus';
import { CopilotTopic } from '../../../core/vocabulary/CopilotTopic';
import { useTexts } from '../../../i18n/useTexts';
import { IconButton } from '../../../ui/buttons/IconButton';
import { StyledTextField } from '../../../ui/forms/StyledTextField';
import { useDraftForm } from '../../../ui/forms/useDraftForm';
import { useSkipFirstEffect } from '../../../ui/forms/useSkipFirstEffect';
import { SendIcon } from '../../../ui/icons/SendIcon';
import { askAssistant } from '../api/askAssistant';
import { MicrophoneIcon } from '../shared/copilotIcons';
import { COPILOT_COLOR, COPILOT_ID_PREFIX } from '../shared/copilotVocabulary';
import { selectChatCopilot } from '../state/chatCopilotSlice';
import { useIsAnswering } from './copilotHooks';
import { RecordingBox } from './RecordingBox';
import { CopilotVoiceState, useVoiceQuestion } from './useVoiceQuestion';

export interface MessageInputHandle {
  /** Replaces what is in the input, for the person to send. */
  write: (text: string) => void;
}

interface MessageInputProps {
  ref: Ref<MessageInputHandle>;
  topic: CopilotTopic;
  /** Keeps what somebody has typed until the input is shown again. */
  hidden: boolean;
}

const { Error: Failed, Initial, Started } = CopilotVoiceState;

/** A question, typed or spoken. Give it the topic as its key, too: each topic has a draft of its own. */
export function MessageInput({ ref, topic, hidden }: MessageInputProps) {
  const { t } = useTexts(['chatCopilot', 'global']);
  const dispatch = useStoreDispatch();
  const isConsole = useIsConsole();
  // `send` needs the state as it is after its wait. A value selected during render would still be
  // the one from before the question.
  const { getState } = useStore<RootState>();
  const { register, handleSubmit, reset, setValue, setFocus, getValues } = useDraftForm(
    `question ${topic}`,
    { defaultValues: { content: '' }, mode: 'onChange' },
    true,
  );
  // Validates and marks the field as changed, so a written text counts like a typed one.
  const write = useCallback(
    (text: string) => setValue('content', text, { shouldDirty: true, shouldValidate: true }),
    [setValue],
  );
  useImperativeHandle(ref, () => ({ write }), [write]);

  const voice = useVoiceQuestion(topic, write);
  // A failed recording brings the text field back, with the problem as its placeholder.
  const isTyping = voice.state === Initial || voice.state === Failed;
  // The hook has to stay on the left: after `!isTyping ||` it would be skipped in some renders,
  // which React doesn't allow.
  const isBusy = useIsAnswering() || !isTyping;
  // Brings the focus back to the field after an answer or a recording. While the recording box is
  // shown there is no field to focus, hence the check.
  useSkipFirstEffect(() => {
    if (isTyping) setFocus('content');
  }, [isBusy, isTyping, setFocus]);

  async function send({ content }: { content: string }) {
    // Cleared before the wait, so the next question can be typed in the meantime.
    reset();
    await dispatch(askAssistant(topic, { content }));
    // After a failure, the question is in the input again. A conversation that has gone with its session is one, too.
    const last = selectChatCopilot(getState()).topics[topic]?.chatHistory.at(-1);
    const hasFailed = !last || last.status === CopilotMessageStatus.Error;
    // If "Who is ill?" fails and the field is still empty, the question is written back. If
    // something new has been typed by then, that text stays and the old question is dropped.
    if (hasFailed && !getValues('content')) write(content);
  }
  // The ref is taken out of the rest because the text field wants it as `inputRef`, not among the
  // spread props.
  const { ref: inputRef, ...input } = register('content', {
    // A text of nothing but spaces trims to an empty one and is invalid, so `send` isn't called
    // for it.
    validate: (content) => Boolean(content.trim()),
    onChange: voice.forgetError,
  });
  const problem = voice.state === Failed && t('voice-input-failed-please-try-again-later');
  const placeholder =
    problem ||
    (topic === CopilotTopic.InSituSchedule && t('in-situ-schedule-input-placeholder')) ||
    t('input-placeholder');
  return (
    <Row hidden={hidden} onSubmit={handleSubmit(send)}>
      {isTyping ? (
        <StyledTextField
          {...input}
          inputRef={inputRef}
          id={`${COPILOT_ID_PREFIX}_AskMeAnything_field`}
          fullWidth
          autoComplete="off"
          // On a phone the keyboard would cover the answer.
          autoFocus={isConsole}
          placeholder={placeholder}
          error={Boolean(problem)}
          // The placeholder names the problem, unless a text hides it.
          helperText={getValues('content') && problem}
          slotProps={{
            htmlInput: { 'aria-label': placeholder, enterKeyHint: 'send' },
            input: {
              endAdornment: (
                <InputButton
                  id={`${COPILOT_ID_PREFIX}_Record_btn`}
                  aria-label={t('speak')}
                  onClick={voice.start}
                >
                  <MicrophoneIcon />
                </InputButton>
              ),
            },
          }}
        />
      ) : (
        <RecordingBox isListening={voice.state === Started} stop={voice.stop} />
      )}
      <InputButton
        type="submit"
        id={`${COPILOT_ID_PREFIX}_Send_btn`}
        aria-label={t('global:send')}
        disabled={isBusy}
      >
        <SendIcon size={24} />
      </InputButton>
    </Row>
  );
}

/**
 * `display: flex` outranks the browser's own rule for `hidden`, so without the last line a hidden
 * form would stay visible.
 */
const Row = styled.form({
  display: 'flex',
  alignItems: 'center',
  marginBottom: 8,
  '&[hidden]': { display: 'none' },
});

const InputButton = styled(IconButton)(({ theme }) => ({
  color: COPILOT_COLOR,
  '&:disabled': { color: theme.colors.buttonSupport },
}));

import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { useUnmountAwareForm } from '../../../ui/forms/useUnmountAwareForm';
import { CopilotFeedbackPanel } from './CopilotFeedbackPanel';
import { COPILOT_FEEDBACK_DEFAULTS, type CopilotFeedback } from './copilotVocabulary';

interface AnswerFeedbackProps {
  send: (feedback: CopilotFeedback) => Promise<{ error?: unknown }>;
  close: () => void;
  /** Without a comment, for the composers. */
  isFromNewsFeed?: boolean;
}

/** Asks why an answer was bad. The form lives only as long as the panel: without one, there is nothing to lose. */
export function AnswerFeedback({ send, close, isFromNewsFeed }: AnswerFeedbackProps) {
  const { control, handleSubmit } = useUnmountAwareForm<CopilotFeedback>({
    defaultValues: { ...COPILOT_FEEDBACK_DEFAULTS, rating: -1 },
  });
  const showMessage = useSnackbarMessage();
  const submit = handleSubmit(async (feedback) => {
    const { error } = await send(feedback);
    if (error) showMessage('error');
    else close();
  });
  return (
    <CopilotFeedbackPanel
      open
      control={control}
      isFromNewsFeed={isFromNewsFeed}
      onClose={close}
      onSubmit={submit}
    />
  );
}

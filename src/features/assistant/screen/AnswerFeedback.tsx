import { useUnmountAwareForm } from '../../../ui/forms/useUnmountAwareForm';
import { CopilotFeedbackPanel } from '../shared/CopilotFeedbackPanel';
import { COPILOT_FEEDBACK_DEFAULTS, type CopilotFeedback } from '../shared/copilotVocabulary';

interface AnswerFeedbackProps {
  send: (feedback: CopilotFeedback) => void;
  close: () => void;
}

/** Asks why an answer was bad. The form lives no longer than the panel: only then can anything be lost with it. */
export function AnswerFeedback({ send, close }: AnswerFeedbackProps) {
  const { control, handleSubmit } = useUnmountAwareForm<CopilotFeedback>({
    defaultValues: { ...COPILOT_FEEDBACK_DEFAULTS, rating: -1 },
  });
  const submit = handleSubmit((feedback) => {
    send(feedback);
    close();
  });
  return <CopilotFeedbackPanel open control={control} onClose={close} onSubmit={submit} />;
}

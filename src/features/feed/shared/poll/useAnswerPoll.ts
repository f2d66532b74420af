import { useState } from 'react';
import { useAppContext } from '../../../../core/session/AppContext';
import { useSnackbarMessage } from '../../../../ui/feedback/useSnackbarMessage';
import { useUnmountAwareForm } from '../../../../ui/forms/useUnmountAwareForm';
import { type PollValue, readPollValues, writePollAnswers } from './pollAnswers';
import type { Poll } from './pollRecords';

/** The form of a poll. Once the server has the answers, it counts as answered for good. */
export function useAnswerPoll(poll: Poll, onAnswer?: (answered: Pick<Poll, 'questions'>) => void) {
  const { api, getAppState } = useAppContext();
  const showMessage = useSnackbarMessage();
  const [hasSent, setHasSent] = useState(false);
  const form = useUnmountAwareForm<Record<string, PollValue>>({
    defaultValues: readPollValues(poll),
    mode: 'onChange',
  });

  async function send(values: Record<string, PollValue>) {
    const workerId = getAppState().profile?.memberId;
    if (!workerId) return;
    const questions = (poll.questions ?? []).map((question) => ({
      ...question,
      answers: writePollAnswers(question, values[question.questionId] ?? ''),
    }));
    const answers = questions.flatMap(({ questionId: pollQuestionId, answers: given }) =>
      given.map((answer) => ({ workerId, pollQuestionId, ...answer })),
    );
    try {
      await api.post('polls/survey', { record: { pollId: poll.pollId, workerId, answers } });
    } catch {
      showMessage('error');
      return;
    }
    form.reset(values);
    setHasSent(true);
    onAnswer?.({ questions });
  }

  return {
    control: form.control,
    submit: form.handleSubmit(send),
    isSending: form.formState.isSubmitting,
    isAnswered: hasSent || Array.isArray(poll.questions?.[0]?.answers),
  };
}

import { useState } from 'react';
import { useAppContext } from '../../../../core/session/AppContext';
import { useSnackbarMessage } from '../../../../ui/feedback/useSnackbarMessage';
import { useUnmountAwareForm } from '../../../../ui/forms/useUnmountAwareForm';
import { type PollFields, readPollFields, writePollAnswers } from './pollAnswers';
import type { Poll } from './pollRecords';

/** The form of a poll. Once the server has the answers, it counts as answered for good. */
export function useAnswerPoll(poll: Poll, onAnswer?: (answered: Pick<Poll, 'questions'>) => void) {
  const { api, getAppState } = useAppContext();
  const showMessage = useSnackbarMessage();
  const [hasSent, setHasSent] = useState(false);
  const form = useUnmountAwareForm<PollFields>({
    defaultValues: readPollFields(poll),
    mode: 'onChange',
  });

  async function send(fields: PollFields) {
    const workerId = getAppState().profile?.memberId;
    if (!workerId) return;
    const questions = (poll.questions ?? []).map((question, index) => ({
      ...question,
      answers: writePollAnswers(question, fields.values[index] ?? ''),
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
    form.reset(fields);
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

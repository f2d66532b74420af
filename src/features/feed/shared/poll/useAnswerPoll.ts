import { useEffect, useState } from 'react';
import { useAppContext, useCurrentProfile } from '../../../../core/session/AppContext';
import { useSnackbarMessage } from '../../../../ui/feedback/useSnackbarMessage';
import { useDraftForm } from '../../../../ui/forms/useDraftForm';
import { type PollFields, readPollFields, writePollAnswers } from './pollAnswers';
import { hasAnswers, type Poll } from './pollRecords';

/** The form of a poll. Once the server has the answers, it counts as answered for good. */
export function useAnswerPoll(poll: Poll, onAnswer?: (answered: Pick<Poll, 'questions'>) => void) {
  const { api } = useAppContext();
  const workerId = useCurrentProfile()?.memberId;
  const showMessage = useSnackbarMessage();
  const [hasSent, setHasSent] = useState(false);
  // What has been chosen outlives the form: a poll shows in the list and alone, too.
  const form = useDraftForm<PollFields>(
    `poll ${poll.pollId}`,
    { defaultValues: readPollFields(poll), mode: 'onChange' },
    true,
  );
  const { reset } = form;
  // Somebody may have chosen here and answered on another device.
  useEffect(() => {
    if (hasAnswers(poll)) reset(readPollFields(poll));
  }, [poll, reset]);

  async function send(fields: PollFields) {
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
    reset(fields);
    setHasSent(true);
    onAnswer?.({ questions });
  }

  return {
    control: form.control,
    submit: form.handleSubmit(send),
    isSending: form.formState.isSubmitting,
    isAnswered: hasSent || hasAnswers(poll),
  };
}

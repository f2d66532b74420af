import { useEffect, useState } from 'react';
import { readReason } from '../../../../core/rest/readReason';
import { sendOnce } from '../../../../core/rest/sendOnce';
import { useAppContext, useCurrentProfile } from '../../../../core/session/AppContext';
import { useAttempt } from '../../../../ui/feedback/useAttempt';
import { useSnackbarMessage } from '../../../../ui/feedback/useSnackbarMessage';
import { useDraftForm } from '../../../../ui/forms/useDraftForm';
import { type PollFields, readPollFields, writePollAnswers } from './pollAnswers';
import { hasAnswers, type Poll } from './pollRecords';

export interface AnswerPollOptions {
  poll: Poll;
  /** Asks the server for the poll as it is now. */
  fetchPoll: () => Promise<Poll | null | undefined>;
  /** Gets the questions with the viewer's answers, once the server has them. */
  onAnswer?: (answered: Pick<Poll, 'questions'>) => void;
}

/** The form of a poll. Once the server has the answers, it counts as answered for good. */
export function useAnswerPoll({ poll, fetchPoll, onAnswer }: AnswerPollOptions) {
  const { api } = useAppContext();
  const workerId = useCurrentProfile()?.memberId;
  const showMessage = useSnackbarMessage();
  const [hasSent, setHasSent] = useState(false);
  // What has been chosen outlives the form: the list and the opened post each have one for the same poll.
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

  async function findAnswered() {
    const stored = await fetchPoll();
    return stored && hasAnswers(stored) ? stored.questions : undefined;
  }

  async function answer({ values }: PollFields) {
    const questions = (poll.questions ?? []).map((question, index) => ({
      ...question,
      answers: writePollAnswers(question, values[index] ?? ''),
    }));
    const answers = questions.flatMap(({ questionId: pollQuestionId, answers: given }) =>
      given.map((one) => ({ workerId, pollQuestionId, ...one })),
    );
    await api.post('polls/survey', { record: { pollId: poll.pollId, workerId, answers } });
    return questions;
  }

  const send = useAttempt(async (fields: PollFields) => {
    if (!workerId) return;
    try {
      // The name leaves out what was chosen: whatever that is at the second try, everybody answers a poll once.
      const name = `answer of ${workerId} to poll ${poll.pollId}`;
      const questions = await sendOnce({
        name,
        sent: undefined,
        noteBefore: () => undefined,
        send: () => answer(fields),
        findArrived: findAnswered,
      });
      reset(readPollFields({ questions }));
      setHasSent(true);
      onAnswer?.({ questions });
    } catch (error) {
      // The server may say why, such as that the survey has closed.
      showMessage('error', readReason(error));
    }
  });

  return {
    control: form.control,
    submit: form.handleSubmit(send),
    isSending: form.formState.isSubmitting,
    isAnswered: hasSent || hasAnswers(poll),
  };
}

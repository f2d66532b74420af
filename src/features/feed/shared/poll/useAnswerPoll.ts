import { useEffect, useMemo, useState } from 'react';
import { useForm } from 'react-hook-form';
import { useAppContext, useCurrentProfile } from '../../../../core/session/AppContext';
import { useSnackbarMessage } from '../../../../ui/feedback/useSnackbarMessage';
import { isDeepEqual } from '../../../../ui/forms/isDeepEqual';
import { useUnmountAnswer } from '../../../../ui/forms/useUnmountAnswer';
import { type PollFields, readPollFields, writePollAnswers } from './pollAnswers';
import { hasAnswers, type Poll } from './pollRecords';

/** What people have chosen and not sent. It outlives the form: a poll shows in the list and alone, too. */
const drafts = new Map<string, PollFields>();

/** The form of a poll. Once the server has the answers, it counts as answered for good. */
export function useAnswerPoll(poll: Poll, onAnswer?: (answered: Pick<Poll, 'questions'>) => void) {
  const { api } = useAppContext();
  const workerId = useCurrentProfile()?.memberId;
  const showMessage = useSnackbarMessage();
  const [hasSent, setHasSent] = useState(false);
  const [stored] = useState(() => readPollFields(poll));
  const draftId = `${workerId} ${poll.pollId}`;
  const form = useForm<PollFields>({ defaultValues: drafts.get(draftId) ?? stored, mode: 'onChange' });

  const { subscribe } = form;
  useEffect(
    () =>
      subscribe({
        formState: { values: true },
        callback({ name, values }) {
          if (!name) return;
          if (isDeepEqual(values, stored)) drafts.delete(draftId);
          else drafts.set(draftId, structuredClone(values));
        },
      }),
    [subscribe, stored, draftId],
  );
  const isDirty = useMemo(
    () => ({
      get current() {
        return drafts.has(draftId);
      },
    }),
    [draftId],
  );
  useUnmountAnswer(isDirty, true);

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
    form.reset(fields);
    drafts.delete(draftId);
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

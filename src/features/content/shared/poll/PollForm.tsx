/*
 * Lays out the questions of a poll in their order and ends with a button to submit or, once
 * answered, a confirmation. Validation, sending and the question of whether the viewer has
 * answered lie in `useAnswerPoll`, whose `control` ties each row to its field. Results come from a
 * separate hook, are loaded on request and reach their row by question id.
 */
import styled from '@emotion/styled';
import { useTexts } from '../../../../i18n/useTexts';
import { Button } from '../../../../ui/buttons/Button';
import { ListItems } from '../../../../ui/feedback/ListItems';
import { CheckCircleIcon } from '../../../../ui/icons/CheckCircleIcon';
import { InfoIcon } from '../../../../ui/icons/InfoIcon';
import { PollQuestionRow } from './PollQuestionRow';
import type { PollOwnerType } from './pollRecords';
import { type AnswerPollOptions, useAnswerPoll } from './useAnswerPoll';
import { usePollResults } from './usePollResults';

interface PollFormProps extends AnswerPollOptions {
  /** Numbers the questions. */
  questionNumber?: boolean;
  type?: PollOwnerType;
  /** Offers the results after answering. */
  showResults?: boolean;
  /** Nothing can be sent. */
  disabled?: boolean;
}

/** A poll to answer. Afterwards it shows the answers, and on request what everybody has answered. */
export function PollForm({
  poll,
  fetchPoll,
  onAnswer,
  questionNumber = false,
  type = 'Post',
  showResults = false,
  disabled = false,
}: PollFormProps) {
  const { t } = useTexts(['feed', 'global']);
  // `isAnswered` is also true from the start for a poll that arrives with answers; the form then
  // opens locked.
  const { control, submit, isSending, isAnswered } = useAnswerPoll({ poll, fetchPoll, onAnswer });
  const { results, isLoading, load } = usePollResults(poll.pollId, type);
  // Sorts a copy, because `sort` works in place and the poll's own order decides which field
  // belongs to which question. A missing order counts as 0, and equal ones keep their places:
  // orders 2, none and 1 show the second question first, then the third, then the first.
  const questions = [...(poll.questions ?? [])].sort(
    (one, other) => (one.questionOrder ?? 0) - (other.questionOrder ?? 0),
  );

  // `noValidate` leaves the checking to the form's own rules. A row's number counts the sorted
  // list, but its index is the place in the poll: the question shown first may have number 1 and
  // index 2. `indexOf` finds it there because the copy holds the same objects. The results button
  // needs `type="button"`, or it would submit the form, and it stays disabled once results are
  // there.
  return (
    <form onSubmit={submit} noValidate>
      <ListItems items={questions} keyOf={({ questionId }) => questionId}>
        {(question) => (
          <PollQuestionRow
            number={questionNumber ? questions.indexOf(question) + 1 : undefined}
            question={question}
            index={poll.questions?.indexOf(question) ?? 0}
            control={control}
            results={results?.find(({ questionId }) => questionId === question.questionId)}
            disabled={isAnswered}
          />
        )}
      </ListItems>
      {isAnswered ? (
        <Bottom>
          <Notice role="status">
            <CheckCircleIcon /> {t('global:survey-response-sent')}
          </Notice>
          {showResults && (
            <Button
              outlined
              type="button"
              label={t('global:show-results')}
              disabled={disabled || isLoading || Boolean(results)}
              onClick={load}
            />
          )}
        </Bottom>
      ) : (
        <Bottom>
          {poll.anonymous && (
            <Notice>
              <InfoIcon size={20} /> {t('anonymous-survey')}
            </Notice>
          )}
          <Submit primary type="submit" label={t('global:submit')} disabled={disabled || isSending} />
        </Bottom>
      )}
    </form>
  );
}

const Bottom = styled.div({
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: 12,
  '& button': { minHeight: 44 },
});

const Notice = styled.span({ display: 'flex', alignItems: 'center', gap: 8, fontSize: '0.875rem' });

/**
 * Keeps the button at the end of the line when no notice stands before it.
 */
const Submit = styled(Button)({ marginInlineStart: 'auto' });

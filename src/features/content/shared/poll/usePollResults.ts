/*
 * Fetches a poll's answers through the session's `api`, passes them through the record readers and
 * keeps them in the state of the calling component. A failure shows a warning and leaves earlier
 * results as they were.
 */
import { useState } from 'react';
import { callPath } from '../../../../core/rest/callPath';
import { readAmounts, readRecords } from '../../../../core/rest/readRecords';
import { useAppContext } from '../../../../core/session/AppContext';
import { useTexts } from '../../../../i18n/useTexts';
import { useWarningSnackbar } from '../../../../ui/feedback/useWarningSnackbar';
import type { PollOwnerType, PollQuestionResult } from './pollRecords';

/** What all people have answered, once `load` has been called. */
export function usePollResults(pollId: string, type: PollOwnerType) {
  const { t } = useTexts('feed');
  const { api } = useAppContext();
  const showWarning = useWarningSnackbar();
  const [isLoading, setIsLoading] = useState(false);
  const [results, setResults] = useState<PollQuestionResult[]>();

  async function load() {
    setIsLoading(true);
    try {
      const path = callPath`polls/${pollId}/results`;
      const { records } = await api.get<{ records?: PollQuestionResult[] | null }>(path, { type });
      // Thrown only to reach the catch below, so an answer without `records` warns like a failed
      // request. An empty list passes this check.
      if (!records) throw new Error('The answer holds no results');
      setResults(readRecords(records).map((result) => readAmounts(result, 'result')));
    } catch {
      showWarning(t('poll-unable-to-load-results'), 'error');
    }
    // Reached after success and failure alike, since the catch swallows the error.
    setIsLoading(false);
  }
  return { results, isLoading, load };
}

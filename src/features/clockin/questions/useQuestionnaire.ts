/*
 * Brings the questionnaire with the wanted id into the store, which holds one at a time, and hands
 * it out together with the state of its loading. Components that use the hook read the same entry,
 * so a screen and its gate agree.
 */
import { useCallback, useEffect } from 'react';
import { shareRequest } from '../../../core/rest/shareRequest';
import { useAppContext } from '../../../core/session/AppContext';
import { useStoreDispatch, useStoreSelector } from '../../../core/store/hooks';
import { FetchingStatus } from '../../../core/vocabulary/FetchingStatus';
import { fetchQuestionnaire } from '../api/clockinCalls';
import {
  questionnaireFetchFailure,
  questionnaireFetchInit,
  questionnaireFetchSuccess,
  selectQuestionnaire,
} from '../state/questionnaireSlice';

/**
 * A questionnaire. It loads unless it is the one in the store. After a failure `reload` asks again, and tells whether
 * it is there now.
 */
export function useQuestionnaire(questionnaireId?: string) {
  const { api } = useAppContext();
  const dispatch = useStoreDispatch();
  const { questionnaire, fetchingStatus } = useStoreSelector(selectQuestionnaire);
  // A missing id must not count as ready: it would equal the missing id of a store that has
  // nothing loaded.
  const isReady = Boolean(questionnaireId) && questionnaire.questionnaireId === questionnaireId;

  // This resolves to false on a failure and doesn't reject, so the effect below can call it
  // without waiting.
  const reload = useCallback(async () => {
    if (!questionnaireId) return false;
    dispatch(questionnaireFetchInit());
    try {
      const load = () => fetchQuestionnaire(api, questionnaireId);
      dispatch(questionnaireFetchSuccess(await shareRequest(api, `questionnaire ${questionnaireId}`, load)));
      return true;
    } catch {
      dispatch(questionnaireFetchFailure());
      return false;
    }
  }, [api, questionnaireId, dispatch]);

  // A failure changes neither `isReady` nor `reload`, so it doesn't set off another attempt by
  // itself.
  useEffect(() => {
    if (!isReady) reload();
  }, [isReady, reload]);

  return {
    ...(isReady ? questionnaire : {}),
    isReady,
    isLoading: fetchingStatus === FetchingStatus.Fetching,
    hasFailed: fetchingStatus === FetchingStatus.Failure,
    reload,
  };
}

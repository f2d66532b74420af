import { useLayoutEffect, useState } from 'react';
import { useStoreDispatch } from '../../../core/store/hooks';
import { clearAnswers } from '../state/clearAnswers';
import { clocksClear } from '../state/clocksSlice';
import { clearQuestionnaireAssociations } from '../state/questionnaireAssociationsSlice';
import { clearQuestionnaire } from '../state/questionnaireSlice';

const CLEAR_ALL = [clocksClear, clearAnswers, clearQuestionnaire, clearQuestionnaireAssociations];

/**
 * Forgets what an earlier action has left in the store, and tells when that is done. An app may keep its web view, and
 * the next punch has nothing to do with the clocks and answers of the last.
 */
export function useFreshStart() {
  const dispatch = useStoreDispatch();
  const [isFresh, setIsFresh] = useState(false);
  useLayoutEffect(() => {
    for (const clear of CLEAR_ALL) dispatch(clear());
    setIsFresh(true);
  }, [dispatch]);
  return isFresh;
}

import { useStoreSelector } from '../../../core/store/hooks';
import { selectConsents } from '../state/consentsSlice';
import { selectQuestionnaireAssociations } from '../state/questionnaireAssociationsSlice';

/** What the checks have kept for the question about a changed schedule. */
export const useScheduleChangeConsentData = () => useStoreSelector(selectConsents).scheduleChangeConsentData;

/** What the checks have kept for the question about a short rest between two shifts. */
export const useClopeningConsentData = () => useStoreSelector(selectConsents).clopeningConsentData;

/** What the worker has answered at a location: just now, or earlier today where that needs a manager. */
export function useQuestionnaireAnswers(businessId = '') {
  return useStoreSelector(selectQuestionnaireAssociations).answersRecord[businessId] ?? {};
}

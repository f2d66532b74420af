import { useStoreSelector } from '../../../core/store/hooks';
import { selectConsents } from '../state/consentsSlice';
import { selectMealWaiver } from '../state/mealWaiverSlice';
import { selectQuestionnaireAssociations } from '../state/questionnaireAssociationsSlice';

const isFilled = (record: object) => Object.keys(record).length > 0;

/** What the checks have kept for the question about a changed schedule. It is active when the question is due. */
export function useScheduleChangeConsentData() {
  const data = useStoreSelector(selectConsents).scheduleChangeConsentData;
  return { ...data, isActive: isFilled(data) };
}

/** What the checks have kept for the question about a short rest between two shifts. */
export function useClopeningConsentData() {
  const data = useStoreSelector(selectConsents).clopeningConsentData;
  return { ...data, isActive: isFilled(data) };
}

export const useMealWaiver = () => useStoreSelector(selectMealWaiver);

/** Today's answers that need a manager. They are active, though maybe empty, once the location has been asked for them. */
export function useQuestionnaireAnswers(businessId?: string) {
  const { answersRecord } = useStoreSelector(selectQuestionnaireAssociations);
  const answers = businessId ? answersRecord[businessId] : undefined;
  return { ...answers, isActive: Boolean(answers) };
}

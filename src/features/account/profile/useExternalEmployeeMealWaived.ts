import { useQuietAnswer } from '../../../core/rest/useQuietAnswer';
import { getWorkerDetails } from '../../person/api/profileCalls';

/** Whether the worker has agreed to go without meal breaks. Undefined until it is known. */
export function useExternalEmployeeMealWaived() {
  const details = useQuietAnswer(getWorkerDetails);
  return details && (details.externalEmployee?.mealWaived ?? false);
}

import { useEffect, useState } from 'react';
import { useAppContext } from '../../../core/session/AppContext';
import { getWorkerDetails } from '../../person/api/profileCalls';

/** Whether the worker has agreed to go without meal breaks. Undefined until it is known. */
export function useExternalEmployeeMealWaived() {
  const { quietApi } = useAppContext();
  const [isMealWaived, setIsMealWaived] = useState<boolean>();
  useEffect(() => {
    getWorkerDetails(quietApi)
      .then(({ externalEmployee }) => setIsMealWaived(externalEmployee?.mealWaived ?? false))
      .catch(() => {});
  }, [quietApi]);
  return isMealWaived;
}

import { useAppContext } from '../../../core/session/AppContext';
import { useStoreSelector } from '../../../core/store/hooks';
import { postConsents } from '../api/clockinCalls';
import { useSubmit } from './useSubmit';

/** Sends the consents that the worker has given on the way to a punch, with the id of that punch. */
export function useSubmitConsents() {
  const { api } = useAppContext();
  const { consents } = useStoreSelector((state) => state.consents);
  const isActive = consents.length > 0;
  const submission = useSubmit(async (clockRecordId: string | null) => {
    const records = consents.map((consent) => ({ ...consent, clockRecordId }));
    if (isActive) await postConsents(api, records);
  });
  return { ...submission, isActive };
}

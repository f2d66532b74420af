import { useAppContext } from '../../../core/session/AppContext';
import { useStoreSelector } from '../../../core/store/hooks';
import { postConsents } from '../api/clockinCalls';
import { type ConsentRecord, replaceConsent, selectConsents } from '../state/consentsSlice';
import { useCallState } from './useCallState';

/**
 * Sends the consents that the worker has given on the way to a punch that won't be made. `latest` goes with them without
 * being stored before.
 */
export function useSubmitConsents() {
  const { quietApi } = useAppContext();
  const { consents } = useStoreSelector(selectConsents);
  return useCallState(async (latest?: ConsentRecord) => {
    const given = latest ? replaceConsent(consents, latest) : consents;
    if (given.length)
      await postConsents(
        quietApi,
        given.map((consent) => ({ ...consent, clockRecordId: null })),
      );
  });
}

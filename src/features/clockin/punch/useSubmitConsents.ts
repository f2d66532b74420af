import { useAppContext } from '../../../core/session/AppContext';
import { useStoreSelector } from '../../../core/store/hooks';
import { type ConsentRecord, replaceConsent, selectConsents } from '../state/consentsSlice';
import { sendFollowUps } from './followUps';
import { useCallState } from './useCallState';

/** Sends the consents that the worker has given on the way to a punch that won't be made, with their `latest` answer. */
export function useSubmitConsents() {
  const { quietApi } = useAppContext();
  const { consents } = useStoreSelector(selectConsents);
  return useCallState((latest: ConsentRecord) =>
    sendFollowUps(quietApi, { consents: replaceConsent(consents, latest) }, null),
  );
}

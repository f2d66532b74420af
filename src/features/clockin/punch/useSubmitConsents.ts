import { useAppContext } from '../../../core/session/AppContext';
import { useStoreSelector } from '../../../core/store/hooks';
import { type ConsentRecord, replaceConsent, selectConsents } from '../state/consentsSlice';
import { sendFollowUps } from './followUps';
import { useCallState } from './useCallState';

/** Sends the consents of a worker who doesn't go on to the punch, with their `latest` answer. */
export function useSubmitConsents() {
  const { quietApi } = useAppContext();
  const { consents } = useStoreSelector(selectConsents);
  return useCallState((latest: ConsentRecord) =>
    sendFollowUps(quietApi, { consents: replaceConsent(consents, latest) }, null),
  );
}

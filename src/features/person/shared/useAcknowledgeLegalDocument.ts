import { acknowledgeLegalDocument } from '../api/legalDocumentCalls';
import { useSignInApi } from './signInApi';

/**
 * Accepts terms in the name of the person. Terms without an id are accepted without a call. Works inside and outside the
 * sign-in app.
 */
export function useAcknowledgeLegalDocument() {
  const api = useSignInApi();
  return async (legalDocId?: string) => {
    if (legalDocId) await acknowledgeLegalDocument(api, legalDocId);
  };
}

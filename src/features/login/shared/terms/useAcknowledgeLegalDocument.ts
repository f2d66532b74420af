import { acknowledgeLegalDocument } from '../../api/legalDocumentCalls';
import { useSignInApi } from '../../context/LoginStateContext';

/** Accepts terms in the name of the person. Works inside and outside the sign-in app. */
export function useAcknowledgeLegalDocument() {
  const api = useSignInApi();
  return (legalDocId: string) => acknowledgeLegalDocument(api, legalDocId);
}

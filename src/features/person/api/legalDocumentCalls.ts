import type { ApiClient } from '../../../core/rest/ApiClient';
import { callPath } from '../../../core/rest/callPath';
import { readRecords } from '../../../core/rest/readRecords';
import { PERSONAL_HEADERS } from '../../../core/rest/sessionHeaders';

/** `content` is HTML; `objectId` says which version somebody accepts, where the server keeps a record of that. */
export interface LegalDocument {
  objectId: string;
  content: string;
}

interface TermsRequest {
  /** The person has never accepted any terms. */
  initial: boolean;
  country?: string | null;
}

/** The documents of one type that the person has yet to accept. `initial`: they have never accepted any. */
export async function getLegalDocuments(
  api: ApiClient,
  initial: boolean,
  query: { type: string; country?: string },
) {
  const { records } = await api.get<{ records?: LegalDocument[] | null }>(
    `legaldocument/${initial ? 'initial' : ''}`,
    query,
    { ...PERSONAL_HEADERS, ...(initial && { sessionId: '' }) },
  );
  // A document without id and text is left out: nobody could ever accept it.
  return readRecords(records).filter(({ objectId, content }) => objectId || content);
}

/** The terms that somebody has yet to accept, if there are any. */
export async function getTermsOfUse(api: ApiClient, { initial, country }: TermsRequest) {
  const [terms] = await getLegalDocuments(api, initial, { type: 'TermsOfUse', country: country || 'US' });
  return terms;
}

export function acknowledgeLegalDocument(api: ApiClient, legalDocId: string) {
  const path = callPath`legaldocument/${legalDocId}/acknowledge`;
  return api.post(path, undefined, PERSONAL_HEADERS);
}

import type { ApiClient } from '../../../core/rest/ApiClient';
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

/** What there is to accept of one type. `initial`: the person has never accepted any of it. */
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
  return records;
}

/** The terms that somebody has yet to accept, if there are any. Fails on an answer that doesn't say. */
export async function getTermsOfUse(api: ApiClient, { initial, country }: TermsRequest) {
  const records = await getLegalDocuments(api, initial, { type: 'TermsOfUse', country: country || 'US' });
  if (!records) throw new Error('The answer has no list of legal documents');
  const [terms] = records;
  if (records.length && !terms?.objectId && !terms?.content) {
    throw new Error('The answer has an empty legal document');
  }
  return terms;
}

export function acknowledgeLegalDocument(api: ApiClient, legalDocId: string) {
  const path = `legaldocument/${encodeURIComponent(legalDocId)}/acknowledge`;
  return api.post(path, undefined, PERSONAL_HEADERS);
}

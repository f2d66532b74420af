import { getCurrentLanguage } from '../../i18n/currentLanguage';
import type { AppState } from '../session/sessionRecords';
import type { CallHeaders } from './ApiClient';
import { getDeviceId } from './deviceId';

/** What a request needs to know of the session. */
export type SessionFields = Partial<
  Pick<
    AppState,
    'sessionId' | 'locationId' | 'enterpriseId' | 'includeLocationHeaders' | 'appVersion' | 'deviceId'
  >
>;

/** The headers that every request to the API carries. */
export function buildSessionHeaders(session: SessionFields): Record<string, string> {
  const { sessionId, includeLocationHeaders = true } = session;
  // Hosts pass null for what they don't have, which would go out as a text.
  const [locationId, enterpriseId] = [session.locationId ?? '', session.enterpriseId ?? ''];
  return {
    ...(sessionId && { sessionId }),
    ...(includeLocationHeaders && { locationId, enterpriseId }),
    Accept: 'application/json',
    'x-tav-ktimestamp': String(Date.now()),
    'X-Tav-App-Ver': session.appVersion ?? '',
    'x-tav-deviceId': session.deviceId ?? getDeviceId(),
    language: getCurrentLanguage(),
  };
}

/** For requests about the person, whatever the job: they must not name the session's location or enterprise. */
export const PERSONAL_HEADERS = { enterpriseId: '', locationId: '' };

/** Puts a call's own headers over the session's. An empty text counts as a value; an absent one changes nothing. */
export function applyHeaders(headers: Record<string, string>, ownHeaders: CallHeaders = {}) {
  const result = new Headers();
  for (const [name, value] of [...Object.entries(headers), ...Object.entries(ownHeaders)]) {
    if (value !== undefined && value !== null) result.set(name, escapeHeader(value));
  }
  return result;
}

/** Encodes what no header can carry: the browser would refuse to send the call. */
const escapeHeader = (value: string) =>
  String(value)
    .replace(/\p{Surrogate}/gu, '')
    .replace(/[^\t -~\x80-\xff]/gu, encodeURIComponent);

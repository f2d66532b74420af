import { getApiBase, TIMEOUT_MS } from '../../../core/rest/apiBase';
import { buildAppHeaders } from '../../../core/store/buildAppHeaders';
import type { RootState } from '../../../core/store/rootState';

/** Loads a picture that an answer names. Only the API learns of the session; any other server has to do without. */
export async function fetchImage(imageUrl: string, app: RootState['app']) {
  const base = new URL(getApiBase(app.apiPath), location.href);
  const url = new URL(imageUrl.replace(/^\//, ''), base);
  const isOurs = url.origin === base.origin;
  const response = await fetch(url, {
    signal: AbortSignal.timeout(TIMEOUT_MS),
    ...(isOurs ? { headers: buildAppHeaders(app) } : { credentials: 'omit', referrerPolicy: 'no-referrer' }),
  });
  if (!response.ok) throw new Error(`No picture: ${response.status}`);
  return response.blob();
}

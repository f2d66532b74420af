import { NO_REDIRECT } from '../rest/apiBase';
import { isTried } from './pageScreens';
import { isRenewed, noteRenewal, recallLatestSession } from './renewals';

/**
 * `fetch` for every call to the API. The server renews a session now and then, and may refuse the old one at once: so a
 * call goes out in the newest session, and again when that has just been renewed. A new session that the answer names
 * counts on all screens from then on. Afterwards, the request's header says which session the answer is about.
 */
export async function fetchInSession(request: Request): Promise<Response> {
  const given = request.headers.get('sessionId');
  if (!given) return fetch(request, NO_REDIRECT);
  // The server of a company that somebody only looks at can't renew the session that they have at home. Asked at once,
  // for they may look elsewhere by the time it answers.
  const canRenew = !isTried(request.url, given);
  const sent = await recallLatestSession(given);
  request.headers.set('sessionId', sent);
  // A request's body can be sent once.
  const response = await fetch(request.clone(), NO_REDIRECT);
  if (response.status === 401) return (await isRenewed(sent)) ? fetchInSession(request) : response;
  const received = response.headers.get('sessionId');
  if (received && canRenew) await noteRenewal(sent, received);
  return response;
}

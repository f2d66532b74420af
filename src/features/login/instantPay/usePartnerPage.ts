/*
 * Fetches the partner's sign-in page in three steps that build on each other: the pay state gives
 * the partner's app id, the id gives a token, and both go into the request for the HTML. A failure
 * in any step rejects the load, which `useLoad` handles.
 */
import { useCallback } from 'react';
import { useLoad } from '../../../core/rest/useLoad';
import { useAppContext, useAppState } from '../../../core/session/AppContext';
import { fetchPartnerSsoPage } from '../../person/api/instantPayCalls';
import {
  useGeneratePartnerAppTokenMutation,
  useLazyGetTavrinPayStateQuery,
} from '../../person/api/tavrinPayApi';
import { useSignInApi } from '../../person/shared/signInApi';
import { useEnterpriseProfile } from '../context/LoginStateContext';

/** The page with which the partner signs the worker in, as HTML. */
export function usePartnerPage() {
  const { getAppState } = useAppContext();
  const api = useSignInApi();
  const profile = useEnterpriseProfile();
  const { enterpriseData } = useAppState();
  // The profile's name comes first, then the enterprise data's, then an empty text.
  const enterpriseName = profile?.name ?? enterpriseData?.name ?? '';
  const [getPayState] = useLazyGetTavrinPayStateQuery();
  const [generateToken] = useGeneratePartnerAppTokenMutation();

  const load = useCallback(
    async (signal: AbortSignal) => {
      // The pages before this one have mostly asked, and the store has the answer. One without a partner may be old.
      const known = await getPayState('', true).unwrap();
      // A cached answer without an app id is asked for again, this time from the server, before
      // the lack of a partner counts as an error.
      const { app } = known.app?.externalAppId ? known : await getPayState('').unwrap();
      if (!app?.externalAppId) throw new Error('The enterprise has no instant-pay partner');
      const { authToken } = await generateToken(app.externalAppId).unwrap();
      // The calls above don't take the signal, so a load that was aborted meanwhile stops here,
      // before the page is requested.
      signal.throwIfAborted();
      return fetchPartnerSsoPage(api, {
        appId: app.externalAppId,
        enterpriseName,
        token: authToken,
        sessionId: getAppState().sessionId ?? '',
        pageRedirection: 'DynamicOnboarding',
      });
    },
    [api, enterpriseName, generateToken, getAppState, getPayState],
  );
  const { data: html = '', ...loading } = useLoad(load);
  return { html, ...loading };
}

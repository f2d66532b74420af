import { useCallback, useState } from 'react';
import { useLoadState } from '../../../core/rest/useLoad';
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
  const enterpriseName = profile?.name ?? enterpriseData?.name ?? '';
  const [getPayState] = useLazyGetTavrinPayStateQuery();
  const [generateToken] = useGeneratePartnerAppTokenMutation();
  const [html, setHtml] = useState('');

  const load = useCallback(
    async (signal: AbortSignal) => {
      // The pages before this one have asked already, unless they were long ago.
      const known = await getPayState('', true).unwrap();
      const { app } = known.app?.externalAppId ? known : await getPayState('').unwrap();
      if (!app?.externalAppId) throw new Error('The enterprise has no instant-pay partner');
      const { authToken } = await generateToken(app.externalAppId).unwrap();
      if (signal.aborted) return;
      const page = await fetchPartnerSsoPage(api, {
        appId: app.externalAppId,
        enterpriseName,
        token: authToken,
        sessionId: getAppState().sessionId ?? '',
        pageRedirection: 'DynamicOnboarding',
      });
      if (!signal.aborted) setHtml(page);
    },
    [api, enterpriseName, generateToken, getAppState, getPayState],
  );
  return { html, ...useLoadState(true, load) };
}

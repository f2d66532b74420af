import { useCallback } from 'react';
import { useLoad } from '../../../core/rest/useLoad';
import { useAppContext, useCurrentProfile } from '../../../core/session/AppContext';
import { getTermsOfUse } from '../../person/api/legalDocumentCalls';

/** The terms of the person's country. Loaded without a `value`, there is nothing to accept. */
export function useTermsOfUseDocument() {
  const { quietApi } = useAppContext();
  const country = useCurrentProfile()?.country;
  const load = useCallback(() => getTermsOfUse(quietApi, { initial: false, country }), [quietApi, country]);
  const { data: value, ...loading } = useLoad(load);
  return { value, ...loading };
}

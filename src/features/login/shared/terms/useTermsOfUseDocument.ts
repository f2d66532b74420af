/*
 * Loads the terms at mount and again when the API or the country changes, because `load` is then a
 * new function and the effect depends on it.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { useAppContext, useCurrentProfile } from '../../../../core/session/AppContext';
import { getTermsOfUse, type LegalDocument } from '../../api/legalDocumentCalls';

/** The terms of the person's country. Without a `value` once `loading` is over, nobody can agree: load again. */
export function useTermsOfUseDocument() {
  const { quietApi } = useAppContext();
  const country = useCurrentProfile()?.country;
  const [state, setState] = useState<{ value?: LegalDocument; loading: boolean }>({ loading: true });
  // Number of the newest attempt. If attempt 1 answers after attempt 2 has begun, 1 is not 2 and
  // its answer is dropped.
  const latest = useRef(0);

  const load = useCallback(async () => {
    const attempt = ++latest.current;
    setState({ loading: true });
    const value = await getTermsOfUse(quietApi, { initial: false, country }).catch(() => undefined);
    if (attempt === latest.current) setState({ value, loading: false });
  }, [quietApi, country]);

  useEffect(() => {
    load();
  }, [load]);

  return { ...state, load };
}

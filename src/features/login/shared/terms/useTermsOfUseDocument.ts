import { useEffect, useState } from 'react';
import { useAppContext, useCurrentProfile } from '../../../../core/session/AppContext';
import { getTermsOfUse, type LegalDocument } from '../../api/legalDocumentCalls';

interface TermsState {
  /** Absent when there is nothing to accept. */
  value?: LegalDocument;
  /** Why the terms could not be loaded. */
  error?: unknown;
  loading: boolean;
}

/** The terms of the person's country. */
export function useTermsOfUseDocument() {
  const { api } = useAppContext();
  const country = useCurrentProfile()?.country;
  const [state, setState] = useState<TermsState>({ loading: true });

  useEffect(() => {
    let isWanted = true;
    const finish = (result: Omit<TermsState, 'loading'>) =>
      isWanted && setState({ ...result, loading: false });
    getTermsOfUse(api, { initial: false, country }).then(
      (value) => finish({ value }),
      (error) => finish({ error }),
    );
    return () => {
      isWanted = false;
    };
  }, [api, country]);

  return state;
}

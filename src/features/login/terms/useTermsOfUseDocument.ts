import { useCallback, useState } from 'react';
import { useLoadState } from '../../../core/rest/useLoad';
import { useAppContext, useCurrentProfile } from '../../../core/session/AppContext';
import { getTermsOfUse, type LegalDocument } from '../../person/api/legalDocumentCalls';

/** The terms of the person's country. Loaded without a `value`, there is nothing to accept. */
export function useTermsOfUseDocument() {
  const { quietApi } = useAppContext();
  const country = useCurrentProfile()?.country;
  const [value, setValue] = useState<LegalDocument>();
  const load = useCallback(
    async (signal: AbortSignal) => {
      const terms = await getTermsOfUse(quietApi, { initial: false, country });
      if (!signal.aborted) setValue(terms);
    },
    [quietApi, country],
  );
  return { value, ...useLoadState(true, load) };
}

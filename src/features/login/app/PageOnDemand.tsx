import { useState } from 'react';
import { nameLoadFailure } from '../../../core/session/appErrors';
import { i18n } from '../../../i18n/i18n';
import { loadPart, takePart } from '../../../loading/arrivedParts';
import { retryBriefly } from '../../../loading/retryBriefly';
import { useKeepLoading } from '../../../loading/useKeepLoading';
import type { LoginPages } from '../context/LoginPages';
import { PageProgress } from '../layout/PageProgress';
import { LoginErrorPage } from './LoginErrorPage';

type LoadPage = LoginPages[string];

/** A page whose code is still to load. When the signal is gone it can be tried again: nothing entered so far is lost. */
export function PageOnDemand({ load }: { load: LoadPage }) {
  const [Page, setPage] = useState(() => takePart(load));
  const { hasFailed, tryAgain } = useKeepLoading(async () => {
    const page = await retryBriefly(() => loadPart(load));
    setPage(() => page);
  }, !Page);

  if (Page) return <Page />;
  if (!hasFailed) return <PageProgress />;
  return <LoginErrorPage message={i18n.t(nameLoadFailure())} reload={tryAgain} />;
}

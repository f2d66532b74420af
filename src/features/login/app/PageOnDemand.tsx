import { type ComponentType, useEffect, useState } from 'react';
import { tryAgain } from '../../../core/platform/tryAgain';
import { useKeepLoading } from '../../../core/platform/useKeepLoading';
import { nameLoadFailure } from '../../../core/session/appErrors';
import { i18n } from '../../../i18n/i18n';
import { retryBriefly } from '../../../i18n/retryBriefly';
import type { LoginPages } from '../context/LoginPages';
import { PageProgress } from '../layout/PageProgress';
import { LoginErrorPage } from './LoginErrorPage';

type LoadPage = LoginPages[string];

const loaded = new Map<LoadPage, ComponentType>();

/** A page whose code is still to load. When the signal is gone it can be tried again: nothing entered so far is lost. */
export function PageOnDemand({ load }: { load: LoadPage }) {
  const [Page, setPage] = useState(() => loaded.get(load));
  const [failure, setFailure] = useState<object>();

  async function open() {
    try {
      const page = await retryBriefly(load);
      loaded.set(load, page);
      setPage(() => page);
    } catch {
      setFailure({});
    }
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: a page is opened once; the address brings another one.
  useEffect(() => {
    if (!Page) open();
  }, []);
  useKeepLoading(failure, open);

  if (Page) return <Page />;
  if (!failure) return <PageProgress />;
  return <LoginErrorPage message={i18n.t(nameLoadFailure())} reload={() => tryAgain(open)} />;
}

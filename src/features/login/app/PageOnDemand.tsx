import { type ComponentType, useEffect, useState } from 'react';
import { retryBriefly } from '../../../i18n/retryBriefly';
import type { LoginPages } from '../context/LoginPages';
import { PageProgress } from '../layout/PageProgress';
import { LoginErrorPage } from './LoginErrorPage';

type LoadPage = LoginPages[string];

const loaded = new Map<LoadPage, ComponentType>();

/** A page whose code is still to load. When the signal is gone it can be tried again: nothing entered so far is lost. */
export function PageOnDemand({ load }: { load: LoadPage }) {
  const [Page, setPage] = useState(() => loaded.get(load));
  const [hasFailed, setHasFailed] = useState(false);

  async function open() {
    try {
      const page = await retryBriefly(load);
      loaded.set(load, page);
      setPage(() => page);
    } catch {
      setHasFailed(true);
    }
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: a page is opened once; the address brings another one.
  useEffect(() => {
    if (!Page) open();
  }, []);

  if (Page) return <Page />;
  return hasFailed ? <LoginErrorPage reload={open} /> : <PageProgress />;
}

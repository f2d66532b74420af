import type { ReactNode } from 'react';
import { useLoginState } from '../context/LoginStateContext';
import { PageProgress } from './PageProgress';

/** Shows progress in place of a page while a sign-in completes. When it fails, all that was typed is still there. */
export function LoggingInCover({ children }: { children: ReactNode }) {
  const { isLoggingIn = false } = useLoginState();
  return (
    <>
      {isLoggingIn && <PageProgress />}
      <div hidden={isLoggingIn}>{children}</div>
    </>
  );
}

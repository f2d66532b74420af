/*
 * Draws a centred error view in the login layout and decides from the login state, the path and
 * the history whether to offer a way back. Trying again is up to the caller: the error boundary
 * clears its error or reloads the document, and a page on demand loads its code once more.
 */
import type { ReactNode } from 'react';
import { useLocation, useNavigate } from 'react-router';
import { useTexts } from '../../../i18n/useTexts';
import { ErrorView } from '../../../ui/feedback/ErrorView';
import { useHasPageBefore } from '../../../ui/navigation/useHasPageBefore';
import { LoginRoutes } from '../context/LoginRoutes';
import { useLoginState } from '../context/LoginStateContext';
import { AuthPageContent } from '../layout/AuthPageContent';
import { AuthPageLayout } from '../layout/AuthPageLayout';

interface LoginErrorPageProps {
  /** Without it, the page says that the connection is lost. */
  message?: ReactNode;
  reload: () => unknown;
}

export function LoginErrorPage({ message, reload }: LoginErrorPageProps) {
  const { t } = useTexts('global');
  const { urlEnterpriseName } = useLoginState();
  const { pathname } = useLocation();
  const hasPageBefore = useHasPageBefore();
  const navigate = useNavigate();
  // With `urlEnterpriseName` the start page redirects to the login page, which then counts as the
  // first one and gets no back button.
  const isFirstPage = pathname === (urlEnterpriseName ? LoginRoutes.Login : LoginRoutes.Main);
  return (
    <AuthPageLayout onBack={isFirstPage || !hasPageBefore() ? undefined : () => navigate(-1)}>
      <AuthPageContent isCentred>
        <ErrorView
          height="auto"
          message={message ?? t('please-check-your-internet-connection-and-try-again')}
          reload={reload}
        />
      </AuthPageContent>
    </AuthPageLayout>
  );
}

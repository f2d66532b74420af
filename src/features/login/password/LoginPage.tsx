/*
 * Puts the sign-in page together from the company header, the password form and the other ways in,
 * all under a cover, and hooks in the checks that follow a login.
 */
import { usePageTitle } from '../../../core/bridge/usePageTitle';
import { useHasSession } from '../../../core/session/AppContext';
import { useLoginStateContext } from '../context/LoginStateContext';
import { EnterpriseHeader } from '../enterprise/EnterpriseHeader';
import { AuthPageContent } from '../layout/AuthPageContent';
import { AuthPageLayout } from '../layout/AuthPageLayout';
import { LoggingInCover } from '../layout/LoggingInCover';
import { useOnceWhen } from '../session/useOnceWhen';
import { usePostLoginChecks } from '../session/usePostLoginChecks';
import { LoginForm } from './LoginForm';
import { OtherWaysIn } from './OtherWaysIn';

export function LoginPage() {
  usePageTitle('');
  usePostLoginChecks();
  // Bound to there being no session. Whoever comes back from the code step has none, and what is
  // left of that attempt must not reach the calls of the next person.
  useOnceWhen(!useHasSession(), useLoginStateContext().leaveAttempt);
  return (
    <LoggingInCover>
      <AuthPageLayout>
        <AuthPageContent id="login-page">
          <EnterpriseHeader />
          <LoginForm />
          <OtherWaysIn />
        </AuthPageContent>
      </AuthPageLayout>
    </LoggingInCover>
  );
}

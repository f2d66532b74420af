import { usePageTitle } from '../../../core/bridge/usePageTitle';
import { useLoginState } from '../context/LoginStateContext';
import { EnterpriseHeader } from '../enterprise/EnterpriseHeader';
import { AuthPageContent } from '../layout/AuthPageContent';
import { AuthPageLayout } from '../layout/AuthPageLayout';
import { PageProgress } from '../layout/PageProgress';
import { usePostLoginChecks } from '../session/usePostLoginChecks';
import { LoginForm } from './LoginForm';
import { OtherWaysIn } from './OtherWaysIn';

export function LoginPage() {
  const { isLoggingIn = false } = useLoginState();
  usePageTitle('');
  usePostLoginChecks();
  return (
    <>
      {isLoggingIn && <PageProgress />}
      {/* When the sign-in fails, all that was typed is still there. */}
      <div hidden={isLoggingIn}>
        <AuthPageLayout>
          <AuthPageContent id="login-page">
            <EnterpriseHeader />
            <LoginForm />
            <OtherWaysIn />
          </AuthPageContent>
        </AuthPageLayout>
      </div>
    </>
  );
}

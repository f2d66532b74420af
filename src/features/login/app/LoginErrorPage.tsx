import { useLocation, useNavigate } from 'react-router';
import { ErrorView } from '../../../ui/feedback/ErrorView';
import { useHasPageBefore } from '../../../ui/navigation/useHasPageBefore';
import { describeFailure } from '../context/describeFailure';
import { LoginRoutes } from '../context/LoginRoutes';
import { useLoginState } from '../context/LoginStateContext';
import { AuthPageContent } from '../layout/AuthPageContent';
import { AuthPageLayout } from '../layout/AuthPageLayout';

export function LoginErrorPage({ error }: { error: unknown }) {
  const message = describeFailure(error, 'auth:an-unexpected-error-occurred');
  const { urlEnterpriseName } = useLoginState();
  const { pathname } = useLocation();
  const hasPageBefore = useHasPageBefore();
  const navigate = useNavigate();
  const isFirstPage = pathname === (urlEnterpriseName ? LoginRoutes.Login : LoginRoutes.Main);
  return (
    <AuthPageLayout onBack={isFirstPage || !hasPageBefore() ? undefined : () => navigate(-1)}>
      <AuthPageContent isCentred>
        <ErrorView height="auto" message={message} reload={() => location.reload()} />
      </AuthPageContent>
    </AuthPageLayout>
  );
}

import { ErrorView } from '../../../ui/feedback/ErrorView';
import { describeFailure } from '../context/describeFailure';
import { AuthPageContent } from '../layout/AuthPageContent';
import { AuthPageLayout } from '../layout/AuthPageLayout';

export function LoginErrorPage({ error }: { error: unknown }) {
  const message = describeFailure(error, 'auth:an-unexpected-error-occurred');
  return (
    <AuthPageLayout>
      <AuthPageContent isCentred>
        <ErrorView height="auto" message={message} reload={() => location.reload()} />
      </AuthPageContent>
    </AuthPageLayout>
  );
}

import { Loader } from '../../../ui/feedback/Loader';
import { AuthPageContent } from './AuthPageContent';
import { AuthPageLayout } from './AuthPageLayout';

/** Fills the page while a sign-in is on its way. */
export function PageProgress() {
  return (
    <AuthPageLayout>
      <AuthPageContent isCentred>
        <Loader blocking={false} />
      </AuthPageContent>
    </AuthPageLayout>
  );
}

import { Loader } from '../../../ui/feedback/Loader';
import { AuthPageContent } from './AuthPageContent';
import { AuthPageLayout } from './AuthPageLayout';
import type { AuthPageMode } from './AuthPageMode';

/** Fills the page while a sign-in is on its way. */
export function PageProgress({ mode }: { mode?: AuthPageMode }) {
  return (
    <AuthPageLayout mode={mode}>
      <AuthPageContent isCentred>
        <Loader blocking={false} />
      </AuthPageContent>
    </AuthPageLayout>
  );
}

import { Route, Routes, useLocation } from 'react-router';
import { LoginRoutes } from '../context/LoginRoutes';
import { LoginPage } from '../password/LoginPage';
import { LoginErrorBoundary } from './LoginErrorBoundary';
import { PageOnDemand } from './PageOnDemand';
import { PageVisit } from './PageVisit';
import { StartRoutePage } from './StartRoutePage';
import { useReturnFromEndedSession } from './useReturnFromEndedSession';

/** Loads on demand: the list of the other pages is longer than the code of the start page and the login page. */
export const loadOtherPages = async () => (await import('./OtherPages')).OtherPages;

export function LoginRouteSwitch() {
  const { key } = useLocation();
  useReturnFromEndedSession();
  return (
    <LoginErrorBoundary key={key}>
      <PageVisit>
        <Routes>
          <Route path={LoginRoutes.Main} element={<StartRoutePage />} />
          <Route path={LoginRoutes.Login} element={<LoginPage />} />
          <Route path="*" element={<PageOnDemand load={loadOtherPages} />} />
        </Routes>
      </PageVisit>
    </LoginErrorBoundary>
  );
}

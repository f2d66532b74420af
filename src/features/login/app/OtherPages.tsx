import { Navigate, Route, Routes, useLocation } from 'react-router';
import { useHasSession } from '../../../core/session/AppContext';
import { LoginRoutes } from '../context/LoginRoutes';
import { loginPages } from '../pages';
import { PageOnDemand } from './PageOnDemand';

/**
 * Pages that are of no use without a session: they lead to the login page when it ends, and when somebody opens or
 * reloads their address without one.
 */
const PAGES_OF_A_SESSION: string[] = [
  LoginRoutes.SetupTavrinProfile,
  LoginRoutes.EnhanceTavrinProfile,
  LoginRoutes.MergeSsoAndTavrinProfiles,
  LoginRoutes.FeatureEnablement,
  LoginRoutes.NotificationCenter,
  LoginRoutes.OnboardingSuccess,
  LoginRoutes.RereruzIdaIntroduction,
  LoginRoutes.TwoFactorAuthenticationNew,
  LoginRoutes.EnterVerificationCode,
  LoginRoutes.WagestreamIframe,
];

/** An address without a page leads to the login page. */
export function OtherPages() {
  const hasSession = useHasSession();
  const { pathname } = useLocation();
  const needsSession = PAGES_OF_A_SESSION.some((page) => pathname.startsWith(page));
  if (needsSession && !hasSession) return <Navigate to={LoginRoutes.Login} replace />;
  return (
    <Routes>
      {Object.entries(loginPages).map(([path, load]) => (
        <Route key={path} path={path} element={<PageOnDemand load={load} />} />
      ))}
      <Route path="*" element={<Navigate to={LoginRoutes.Login} replace />} />
    </Routes>
  );
}

import { lazy, Suspense } from 'react';
import { Navigate, Route, Routes, useLocation } from 'react-router';
import { LoginRoutes } from '../context/LoginRoutes';
import { PageProgress } from '../layout/PageProgress';
import { LoginPage } from '../password/LoginPage';
import { HaltedLoginPage } from './HaltedLoginPage';
import { LoginErrorBoundary } from './LoginErrorBoundary';
import { StartRoutePage } from './StartRoutePage';

const UpdatedTermsPage = lazy(async () => ({
  default: (await import('../terms/UpdatedTermsPage')).UpdatedTermsPage,
}));

/** An address without a page leads to the login page. */
export function LoginRouteSwitch() {
  const { key } = useLocation();
  return (
    <LoginErrorBoundary key={key}>
      <Suspense fallback={<PageProgress />}>
        <Routes>
          <Route path={LoginRoutes.Main} element={<StartRoutePage />} />
          <Route path={LoginRoutes.Login} element={<LoginPage />} />
          <Route path={LoginRoutes.UpdatedTermsOfService} element={<UpdatedTermsPage />} />
          <Route
            path={LoginRoutes.PasswordExpired}
            element={
              <HaltedLoginPage
                titleKey="auth:password-expiration.your-password-has-expired"
                adviceKey="auth:password-expiration.ask-for-a-new-password"
              />
            }
          />
          <Route
            path={LoginRoutes.TwoFactorAuthentication}
            element={
              <HaltedLoginPage
                titleKey="auth:2FA.two-factor-authentication"
                adviceKey="auth:2FA.use-a-known-device"
              />
            }
          />
          <Route
            path={LoginRoutes.VerifyEmail}
            element={
              <HaltedLoginPage
                titleKey="global:please-verify-your-email"
                adviceKey="auth:please-go-to-your-inbox"
              />
            }
          />
          <Route path="*" element={<Navigate to={LoginRoutes.Login} replace />} />
        </Routes>
      </Suspense>
    </LoginErrorBoundary>
  );
}

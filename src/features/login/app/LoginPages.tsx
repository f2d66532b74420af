/*
 * Maps the sign-in addresses to their pages, inside an error boundary and a suspense boundary.
 * While the code of the terms page loads, the progress page stands in for it; a failed load or a
 * page that throws ends in the error page.
 */
import { lazy, Suspense } from 'react';
import { Navigate, Route, Routes, useLocation } from 'react-router';
import { LOGIN_ROUTES } from '../context/loginRoutes';
import { PageProgress } from '../layout/PageProgress';
import { LoginPage } from '../password/LoginPage';
import { HaltedLoginPage } from './HaltedLoginPage';
import { LoginErrorBoundary } from './LoginErrorBoundary';
import { StartPage } from './StartPage';

/**
 * `lazy` expects a module with a default export, so the named one is wrapped. It has to stay
 * outside the component: created during a render, it would be a new type each time and lose the
 * page's state.
 */
const UpdatedTermsPage = lazy(async () => ({
  default: (await import('../terms/UpdatedTermsPage')).UpdatedTermsPage,
}));

/** An address without a page leads to the login page. */
export function LoginPages() {
  // Each navigation brings a new key, even to the same path. The boundary is then mounted anew,
  // which drops a caught error and the state of the page before.
  const { key } = useLocation();
  return (
    <LoginErrorBoundary key={key}>
      <Suspense fallback={<PageProgress />}>
        <Routes>
          <Route path={LOGIN_ROUTES.main} element={<StartPage />} />
          <Route path={LOGIN_ROUTES.login} element={<LoginPage />} />
          <Route path={LOGIN_ROUTES.updatedTermsOfService} element={<UpdatedTermsPage />} />
          <Route
            path={LOGIN_ROUTES.passwordExpired}
            element={
              <HaltedLoginPage
                titleKey="auth:password-expiration.your-password-has-expired"
                adviceKey="auth:password-expiration.ask-for-a-new-password"
              />
            }
          />
          <Route
            path={LOGIN_ROUTES.twoFactorAuthentication}
            element={
              <HaltedLoginPage
                titleKey="auth:2FA.two-factor-authentication"
                adviceKey="auth:2FA.use-a-known-device"
              />
            }
          />
          <Route
            path={LOGIN_ROUTES.verifyEmail}
            element={
              <HaltedLoginPage
                titleKey="global:please-verify-your-email"
                adviceKey="auth:please-go-to-your-inbox"
              />
            }
          />
          <Route path="*" element={<Navigate to={LOGIN_ROUTES.login} replace />} />
        </Routes>
      </Suspense>
    </LoginErrorBoundary>
  );
}

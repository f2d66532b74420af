import { Navigate, Route, Routes, useLocation } from 'react-router';
import { LoginRoutes } from '../context/LoginRoutes';
import { loginPages } from '../pages';
import { LoginPage } from '../password/LoginPage';
import { LoginErrorBoundary } from './LoginErrorBoundary';
import { PageOnDemand } from './PageOnDemand';
import { StartRoutePage } from './StartRoutePage';

/** An address without a page leads to the login page. */
export function LoginRouteSwitch() {
  const { key } = useLocation();
  return (
    <LoginErrorBoundary key={key}>
      <Routes>
        <Route path={LoginRoutes.Main} element={<StartRoutePage />} />
        <Route path={LoginRoutes.Login} element={<LoginPage />} />
        {Object.entries(loginPages).map(([path, load]) => (
          <Route key={path} path={path} element={<PageOnDemand load={load} />} />
        ))}
        <Route path="*" element={<Navigate to={LoginRoutes.Login} replace />} />
      </Routes>
    </LoginErrorBoundary>
  );
}

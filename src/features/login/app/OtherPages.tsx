import { Navigate, Route, Routes } from 'react-router';
import { LoginRoutes } from '../context/LoginRoutes';
import { loginPages } from '../pages';
import { PageOnDemand } from './PageOnDemand';

/** An address without a page leads to the login page. */
export function OtherPages() {
  return (
    <Routes>
      {Object.entries(loginPages).map(([path, load]) => (
        <Route key={path} path={path} element={<PageOnDemand load={load} />} />
      ))}
      <Route path="*" element={<Navigate to={LoginRoutes.Login} replace />} />
    </Routes>
  );
}

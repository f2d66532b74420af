import { useNavigate } from 'react-router';
import { LoginRoutes } from '../context/LoginRoutes';
import { NotificationConsentPage } from './NotificationConsentPage';

/** The notifications as a step of the sign-in app. */
export function NotificationCenterPage() {
  const navigate = useNavigate();
  return <NotificationConsentPage showSuccess={() => navigate(LoginRoutes.OnboardingSuccess)} />;
}

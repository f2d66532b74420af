/*
 * Holds the steps of the deletion as routes in a router of their own, with paths from
 * `DeleteAccountRoute`. `DeleteAccountSection` mounts it only while the deletion is open, so a
 * page that was left halfway is not returned to.
 */
import { Route, Routes } from 'react-router';
import { FlowRouter } from '../../../ui/navigation/FlowRouter';
import { useSecurityCenterState } from '../state/securityCenterSlice';
import { AccountDeletedPage } from './AccountDeletedPage';
import { DeleteAccountMainPage } from './DeleteAccountMainPage';
import { DeleteAccountRoute } from './DeleteAccountRoute';
import { DeleteAccountTwoFactorPage } from './DeleteAccountTwoFactorPage';
import { UnableToDeleteAccountPage } from './UnableToDeleteAccountPage';

/** The pages of the deletion: begins with the first one each time, or with the last once the account has gone. */
export function DeleteAccountFlow() {
  // The flag comes from the store and so outlasts this component: opened again after a deletion,
  // the flow doesn't offer to delete once more.
  const { isAccountDeleted } = useSecurityCenterState();
  const { AccountDeleted, DeleteAccountMain } = DeleteAccountRoute;
  return (
    <FlowRouter initialRoute={isAccountDeleted ? AccountDeleted : DeleteAccountMain}>
      <Routes>
        <Route path={DeleteAccountMain} element={<DeleteAccountMainPage />} />
        <Route path={DeleteAccountRoute.UnableToDeleteAccount} element={<UnableToDeleteAccountPage />} />
        <Route path={DeleteAccountRoute.TwoFactorAuthentication} element={<DeleteAccountTwoFactorPage />} />
        <Route path={AccountDeleted} element={<AccountDeletedPage />} />
      </Routes>
    </FlowRouter>
  );
}

import { Route, Routes } from 'react-router';
import { FlowRouter } from '../../../ui/navigation/FlowRouter';
import { AccountDeletedPage } from './AccountDeletedPage';
import { DeleteAccountMainPage } from './DeleteAccountMainPage';
import { DeleteAccountRoute } from './DeleteAccountRoute';
import { DeleteAccountTwoFactorPage } from './DeleteAccountTwoFactorPage';
import { UnableToDeleteAccountPage } from './UnableToDeleteAccountPage';

/** Starts on its first page each time it is opened. */
export const DeleteAccountFlow = () => (
  <FlowRouter initialRoute={DeleteAccountRoute.DeleteAccountMain}>
    <Routes>
      <Route path={DeleteAccountRoute.DeleteAccountMain} element={<DeleteAccountMainPage />} />
      <Route path={DeleteAccountRoute.UnableToDeleteAccount} element={<UnableToDeleteAccountPage />} />
      <Route path={DeleteAccountRoute.TwoFactorAuthentication} element={<DeleteAccountTwoFactorPage />} />
      <Route path={DeleteAccountRoute.AccountDeleted} element={<AccountDeletedPage />} />
    </Routes>
  </FlowRouter>
);

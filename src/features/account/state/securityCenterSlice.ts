import { createSlice } from '@reduxjs/toolkit';
import { fieldSetter } from '../../../core/store/fieldSetter';
import type { IdpType } from '../../../core/vocabulary/IdpType';

declare module '../../../core/store/rootState' {
  interface RootState {
    securityCenter: SecurityCenterState;
  }
}

interface SecurityCenterState {
  showDeleteAccountModal: boolean;
  showChangePasswordModal: boolean;
  isLoading: boolean;
  isAccountDeleted: boolean;
  /** The provider whose disconnection waits for a confirmation. */
  idpToDisconnect?: IdpType;
}

const initialState: SecurityCenterState = {
  showDeleteAccountModal: false,
  showChangePasswordModal: false,
  isLoading: false,
  isAccountDeleted: false,
};

const set = fieldSetter<SecurityCenterState>();

export const securityCenterSlice = createSlice({
  name: 'securityCenterSlice',
  initialState,
  reducers: {
    setShowDeleteAccountModal: set('showDeleteAccountModal'),
    setShowChangePasswordModal: set('showChangePasswordModal'),
    setIdpToDisconnect: set('idpToDisconnect'),
    setIsLoading: set('isLoading'),
    setIsAccountDeleted: set('isAccountDeleted'),
  },
});

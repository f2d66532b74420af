import { bindActionCreators, createSlice } from '@reduxjs/toolkit';
import { useMemo } from 'react';
import { fieldSetter } from '../../../core/store/fieldSetter';
import { useStoreDispatch, useStoreSelector } from '../../../core/store/hooks';
import { clearScreenState } from '../../../core/store/useClearOnUnmount';
import type { IdpType } from '../../../core/vocabulary/IdpType';

declare module '../../../core/store/rootState' {
  interface RootState {
    securityCenter: SecurityCenterState;
  }
}

interface SecurityCenterState {
  showDeleteAccountModal: boolean;
  showChangePasswordModal: boolean;
  /** The person is being signed out. */
  isLoading: boolean;
  isAccountDeleted: boolean;
  /** The provider whose disconnection waits for a confirmation. */
  idpToDisconnect?: IdpType.Google | IdpType.Apple;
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
  extraReducers: (builder) => builder.addCase(clearScreenState, () => initialState),
});

export const useSecurityCenterState = () => useStoreSelector(({ securityCenter }) => securityCenter);

export function useSecurityCenterActions() {
  const dispatch = useStoreDispatch();
  return useMemo(() => bindActionCreators(securityCenterSlice.actions, dispatch), [dispatch]);
}

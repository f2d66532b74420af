/*
 * Holds what the security screen shares between its components: which dialog is open, which
 * provider is about to be disconnected, and whether a sign-out or deletion has happened.
 * Components read it with `useSecurityCenterState` and change it with the setters from
 * `useSecurityCenterActions`.
 */
import { bindActionCreators, createSlice } from '@reduxjs/toolkit';
import { useMemo } from 'react';
import { fieldSetter } from '../../../core/store/fieldSetter';
import { useStoreDispatch, useStoreSelector } from '../../../core/store/hooks';
import { joinStore } from '../../../core/store/joinStore';
import { clearScreenState } from '../../../core/store/useClearOnUnmount';
import type { IdpType } from '../../../core/vocabulary/IdpType';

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

/**
 * The state lives under `securityCenter`, while the action types begin with
 * `securityCenterSlice/`.
 */
const securityCenterSlice = createSlice({
  name: 'securityCenterSlice',
  reducerPath: 'securityCenter',
  initialState,
  reducers: {
    setShowDeleteAccountModal: set('showDeleteAccountModal'),
    setShowChangePasswordModal: set('showChangePasswordModal'),
    setIdpToDisconnect: set('idpToDisconnect'),
    setIsLoading: set('isLoading'),
    setIsAccountDeleted: set('isAccountDeleted'),
  },
  // Returning the initial object replaces the whole state, so `idpToDisconnect`, which it lacks,
  // is gone as well.
  extraReducers: (builder) => builder.addCase(clearScreenState, () => initialState),
});

export const selectSecurityCenter = joinStore(securityCenterSlice);

export const useSecurityCenterState = () => useStoreSelector(selectSecurityCenter);

export function useSecurityCenterActions() {
  const dispatch = useStoreDispatch();
  // The bound actions stay the same objects from render to render as long as `dispatch` does, so
  // effects can depend on them.
  return useMemo(() => bindActionCreators(securityCenterSlice.actions, dispatch), [dispatch]);
}

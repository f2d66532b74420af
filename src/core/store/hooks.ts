/*
 * Binds the hooks of react-redux to this store's types, so that components can dispatch thunks and
 * select state without annotating either.
 */
import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';
import type { CallSession } from './callSession';
import type { RootState } from './rootState';

export type StoreDispatch = ThunkDispatch<RootState, CallSession | undefined, UnknownAction>;

export const useStoreDispatch = useDispatch.withTypes<StoreDispatch>();
export const useStoreSelector = useSelector.withTypes<RootState>();

import { createAction } from '@reduxjs/toolkit';
import { useEffect } from 'react';
import { useStoreDispatch } from './hooks';

/** Empties what belongs to one screen only: the roster and the notifications centre. */
export const clearScreenState = createAction('App/clear');

export function useClearOnUnmount() {
  const dispatch = useStoreDispatch();
  useEffect(
    () => () => {
      dispatch(clearScreenState());
    },
    [dispatch],
  );
}

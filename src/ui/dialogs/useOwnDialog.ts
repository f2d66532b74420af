import { useCallback, useEffect, useRef } from 'react';
import { type OpenDialog, useOpenDialog } from './useOpenDialog';

/**
 * Gives an `openDialog` for dialogs that only the calling component has a use for: they close when it goes, and while
 * one is open or on its way, no second one opens.
 */
export function useOwnDialog(): OpenDialog {
  const openDialog = useOpenDialog();
  const life = useRef<AbortController>(null);
  const isBusy = useRef(false);
  useEffect(() => {
    const controller = new AbortController();
    life.current = controller;
    return () => controller.abort();
  }, []);

  return useCallback(
    async (load, props) => {
      if (isBusy.current) return undefined;
      isBusy.current = true;
      const answer = await openDialog(load, props, life.current?.signal);
      isBusy.current = false;
      return answer;
    },
    [openDialog],
  );
}

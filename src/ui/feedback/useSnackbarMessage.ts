import type { VariantType } from 'notistack';
import { useCallback } from 'react';
import { useAppContext } from '../../core/session/AppContext';
import { CONNECTION_LOST } from '../../core/session/appErrors';
import { i18n } from '../../i18n/i18n';
import { showSnackbar } from './showSnackbar';

/**
 * Gives a function that shows a message. Without a text, it says that something has worked or gone wrong, and whether
 * the connection is to blame.
 */
export function useSnackbarMessage(autoHideMs?: number) {
  const { isCutOff } = useAppContext();
  return useCallback(
    (variant: VariantType, message?: string) => {
      const failureKey = isCutOff?.() ? CONNECTION_LOST : 'global:something-went-wrong';
      const standardKey = variant === 'success' ? 'global:success' : failureKey;
      showSnackbar(message || i18n.t(standardKey), { variant, autoHideDuration: autoHideMs });
    },
    [autoHideMs, isCutOff],
  );
}

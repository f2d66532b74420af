import type { VariantType } from 'notistack';
import { useCallback } from 'react';
import { useAppContext } from '../../core/session/AppContext';
import { CONNECTION_LOST } from '../../core/session/appErrors';
import { i18n } from '../../i18n/i18n';
import { showSnackbar } from './showSnackbar';

/** Shows a message; without a text it says that it worked, or that it didn't: for lack of a connection, if that is why. */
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
